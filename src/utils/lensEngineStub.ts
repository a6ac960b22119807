const nothing = async (..._ignored: unknown[]) => {}

/** Stands in for the camera engine of phones without Google's services, which this app lacks. */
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
