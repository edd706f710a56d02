const LONGEST = 6;
const FORBIDDEN = /[^a-zA-Z0-9\u4e00-\u9fa5]/;

/** Latin letters, digits and ideographs; a role's name has up to 6. */
export const isValidName = (name: string | null | undefined, longest = LONGEST): boolean =>
  !!name && name.length <= longest && !FORBIDDEN.test(name);
