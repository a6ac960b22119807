declare module 'lucide/dist/esm/icons/*.mjs' {
  const drawing: import('../shared/components/Icon').Drawing
  export default drawing
}
