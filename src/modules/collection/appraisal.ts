import { BOUND_INGOT } from "../player/currencies";

/** What one payment costs that shortens an appraisal. */
export const SPEED_UP_PRICE = [BOUND_INGOT, 10] as const;

/** What every appraisal teaches; levels cost it. */
export const APPRAISAL_POINTS = 11630010;

const HOUR_MS = 3_600_000;
const SAVED_PER_LEVEL = 0.05;

/** The share of an appraisal's time that a level saves. */
export const savedAt = (level: number): number => (level - 1) * SAVED_PER_LEVEL;

export const appraisalMs = (hours: number, level: number): number => Math.round(hours * HOUR_MS * (1 - savedAt(level)));
