import { copyMonsterId } from "./copyMonster";

/** Whoever comes to a trial meets monsters of his own tier: one for every five levels, made for the middle one of these. */
export const TIERS = 16;
const LEVELS = 5;
export const tierOf = (level: number): number => Math.min(TIERS, Math.ceil(Math.max(1, level) / LEVELS));
export const strengthOf = (tier: number): number => tier * LEVELS - 2;

/** The guardians of the eight gates, in the order of the compass. */
export const GATES = ["休门", "生门", "伤门", "杜门", "景门", "死门", "惊门", "开门"] as const;

export const goldRat = (tier: number): number => copyMonsterId(2051, tier);
export const goldToad = (tier: number): number => copyMonsterId(2051, tier, true);
export const gateGuardian = (tier: number, gate: number): number => copyMonsterId(2061, tier * 10 + gate);
export const leech = (tier: number): number => copyMonsterId(2391, tier);
export const bloodSoul = (tier: number): number => copyMonsterId(2391, tier, true);
