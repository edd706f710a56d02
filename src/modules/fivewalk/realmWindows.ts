/** The entrance, and what stands in a run. */
export const [ENTRANCE, IN_RUN] = [901930, 2761];
/** Three pages of one tab. */
export const [SEALS, ARRAYS, BEASTS] = [2763, 2764, 2765];
export const [TOKENS, RANKS, TARGETS] = [2757, 2759, 2760];
export const [ELEMENT, PLACE, ATTRIBUTES, SKILL] = [2766, 2767, 2768, 2769];
