const LONGEST = 6;
const FORBIDDEN = /[^a-zA-Z0-9\u4e00-\u9fa5]/;

/** 1 to 6 Latin letters, digits and ideographs. */
export const isValidName = (name: string | null | undefined): boolean =>
  !!name && name.length <= LONGEST && !FORBIDDEN.test(name);
