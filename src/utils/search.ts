/** Whether one of a row's texts contains what is searched for, in capitals or not. */
export const contains = (texts: unknown[], search: string) =>
  texts.some((text) => text != null && String(text).toLowerCase().includes(search.toLowerCase()))
