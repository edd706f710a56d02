/** The setting of who wants to pass two gates at once. */
export const JUMP_SETTING = 26;
