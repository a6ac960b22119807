/** The largest picture the server takes. */
export const most = { width: 1000, height: 1500 }
