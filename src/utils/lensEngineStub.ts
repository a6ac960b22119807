const nothing = async (..._ignored: unknown[]) => {}

/**
 * Replaces the camera engine of phones without Google's services, which is not part of this client.
 */
export const lensEngineStub = {
  close: nothing,
  createLensEngine: nothing,
  doZoom: nothing,
  photograph: nothing,
  release: nothing,
  runWithView: nothing,
  setApiKey: nothing,
  showImagePicker: () => true,
}
