import { uuid } from 'expo'

/** A random id (UUID version 4). */
export const newId = () => uuid.v4()
