/** Every skin can be refined in three ways. */
export const REFINE_KINDS = [1, 2, 3] as const;
