/** Whether the player's role fights by itself in the open field, and whether its mind works at all. */
export const switches = { isOpenAutoFight: true, execute: true };
