/**
 * Builds the path of a book's picture, so 3 gives resources/icon/shenqi/3.png.
 */
export const bookPicture = (book: number): string => `resources/icon/shenqi/${book}.png`;
