import { createAsyncThunk } from '@reduxjs/toolkit'

/** Dispatches the holder's devices. No reducer stores them. */
export const fillDevicesLogin = createAsyncThunk(
  'Devices/fillDevicesLogin',
  async (data: { devices: unknown[] }) => ({ data }),
)
