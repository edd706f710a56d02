/** The cell of the place that a role keeps an eye on. */
export type PatrolTarget = () => readonly [column: number, row: number] | null;
