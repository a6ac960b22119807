import { createHash } from 'node:crypto'

/** The id of a record that is there from the start: the same after every reset. */
export const recordId = (name: string) =>
  String(createHash('sha256').update(name).digest().readUIntBE(0, 6))
