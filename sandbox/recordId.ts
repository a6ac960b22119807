import { createHash } from 'node:crypto'

/** The id of a seeded record. It is a hash of the name, so it is the same after every reset. */
export const recordId = (name: string) =>
  String(createHash('sha256').update(name).digest().readUIntBE(0, 6))
