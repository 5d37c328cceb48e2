/** Another musician's account, with which songs can be exchanged. */
export interface Connection {
  readonly id: string
  readonly userId: string
  readonly name: string
  readonly email: string | null
}
