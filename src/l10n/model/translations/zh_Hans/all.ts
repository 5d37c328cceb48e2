/** The script that a system asks for by name; it reads as zh. */
export {}
