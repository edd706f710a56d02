/**
 * Puts the sects' art folder before a bare file name.
 */
export const sectPicture = (name: string): string => `liuzhuanyangcheng/${name}`;
