/** What the server says that a role does. */
export const NO_STATUS = 0;
export const IDLE = 1;
export const STRUCK = 32;
export const MOVE = 64;
export const ATTACK_STATUS = 128;
export const DEAD = 1024;
export const REVIVED = 2048;
export const SHOW_STATUS = 4096;

/** Bits of "actorState". */
export const CONTROLLED = 8;
export const ONLY_COMMON = 16;
