export type Position = { latitude: number; longitude: number }

/** Needs the permission "location". */
export type Location = { current(): Promise<Position> }
