/**
 * Types the default export of lucide's icon modules as a `Drawing`, the shape `IconLines` takes.
 */
declare module 'lucide/dist/esm/icons/*.mjs' {
  // Imported inline because a top-level import would make this a module and turn the wildcard
  // declaration into an augmentation.
  const drawing: import('../shared/components/content/Icon').Drawing
  export default drawing
}
