import { createAsyncThunk } from '@reduxjs/toolkit'

/** Announces the holder's devices. The store keeps none of them. */
export const fillDevicesLogin = createAsyncThunk(
  'Devices/fillDevicesLogin',
  async (data: { devices: unknown[] }) => ({ data }),
)
