/**
 * Builds the path of a beast's picture from its img name.
 */
export const beastPicture = (img: string): string => `resources/icon/shenshouzhuangbei/${img}.png`;
