/** The functions of the spirit companion's pages; its entry stands for all of them. */
export const [ENTRY, TASKS, RANK, SKINS] = [314, 315, 316, 317] as const;
export const [TALENTS, GOD_SOULS, ARTEFACTS] = [3181, 3182, 3183] as const;

export const PAGES: readonly number[] = [TASKS, RANK, SKINS, TALENTS, GOD_SOULS, ARTEFACTS];
