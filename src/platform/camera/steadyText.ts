export const steadyText = () => (text: string) => text
