import type { Human } from "./Human";

/** Skills that take more than time: what happens when they are cast. One that answers false doesn't let it happen. */
export const rites = new Map<number, (human: Human) => boolean>();
