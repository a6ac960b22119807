/** Fills its parent with HTML from the server, which can't run scripts or access the client's data. */
export type HtmlViewProps = { html: string; title: string }
