/** The server's HTML as a page of its own: no script, no request but for pictures, no way out. */
export const pageOf = (html: string, dir: string) => `<!doctype html>
<html dir="${dir}">
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline'; img-src * data:">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base target="_blank">
<style>body { margin: 16px; color: #1e1e20; font: 15px/1.6 system-ui, sans-serif; overflow-wrap: anywhere } img, table { max-width: 100% }</style>
${html}`
