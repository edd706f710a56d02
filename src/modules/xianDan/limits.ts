import { BlendCfg } from "../config/BlendCfg";
import { XianDanCfg } from "../config/XianDanCfg";

/** How many elixirs of a kind can be taken a day, by VIP level. */
const PER_DAY = 901302;

type Limit = readonly [rankId: number, limit: number];

const limitsOf = (itemId: number): readonly Limit[] => XianDanCfg.instance.getCfgById(itemId)?.limits ?? [];

/** How many of an elixir a rank can take in all. */
export const limitAt = (itemId: number, rankId: number): number => {
  const limits = limitsOf(itemId);
  return (limits.findLast(([from]) => from <= rankId) ?? limits[0])?.[1] ?? 0;
};

/** The next rank that can take more. */
export const nextLimit = (itemId: number, rankId: number): Limit | null =>
  limitsOf(itemId)
    .slice(1)
    .find(([from]) => from > rankId) ?? null;

export function dailyLimit(vipLevel: number): number {
  const byLevel = BlendCfg.instance.getIntParam(PER_DAY) ?? [];
  return byLevel[Math.min(vipLevel, byLevel.length - 1)] ?? 0;
}
