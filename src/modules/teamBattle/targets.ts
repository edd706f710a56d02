/** The map of the copy that a team fights wave by wave, its ranking, and what gives one more entry. */
export const [WAVE_COPY, WAVE_RANK, WAVE_TICKET] = [2091, 134217728, 20730009];
export const FIVE_ELEMENTS = 5001;
