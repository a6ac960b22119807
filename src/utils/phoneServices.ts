import { device } from '../platform/device'
import { lensEngineStub } from './lensEngineStub'

export enum mapsType {
  NON,
  GMS,
  HMS,
  IOS,
}

// Screens need the answer synchronously while they render, so the phone is asked when this module
// loads.
let lacksGoogleServices = false
void device.hasGoogleServices().then(
  (has) => {
    lacksGoogleServices = !has
  },
  () => {},
)

/** Whether this is an Android phone with Huawei's services instead of Google's. */
export function getIsHuaweiSync() {
  const isHuawei = device.os === 'android' && lacksGoogleServices
  if (isHuawei) void lensEngineStub.setApiKey()
  return isHuawei
}

/** The classic registration treats every phone as one with Google's services. */
export const getIsHuawei = async () => false

export async function getAvailableMapService() {
  if (device.os !== 'android') return mapsType.IOS
  try {
    return (await device.hasGoogleServices()) ? mapsType.GMS : mapsType.HMS
  } catch {
    return mapsType.NON
  }
}
