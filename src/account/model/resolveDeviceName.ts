const systems: Readonly<Record<string, string>> = {
  android: 'Android device',
  darwin: 'Mac',
  linux: 'Linux computer',
  win32: 'Windows computer',
}

/** What the musician calls a device, without what only its network needs. */
export function resolveDeviceName({
  platform,
  deviceName,
}: {
  platform: string
  deviceName: string
}): string {
  const name = deviceName.trim().replace(/(?:\.(?:local|lan|home|localdomain|fritz\.box))+$/i, '')
  return name && name.toLowerCase() !== 'localhost' ? name : (systems[platform] ?? 'Computer')
}
