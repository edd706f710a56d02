/** Colours a piece of HTML. */
export const formatHtmlStrByColor = (colour: string, text: string | number): string =>
  `<span style='color:${colour}'>${text}</span>`;
