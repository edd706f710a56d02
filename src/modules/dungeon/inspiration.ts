import { goldNotEnoughAlert } from "../common/costs";
import { BlendCfg } from "../config/BlendCfg";
import { noticeError } from "../notice/noticeError";
import { BOUND_INGOT, COPPER } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { DungeonCtrl } from "./DungeonCtrl";
import { DungeonModel } from "./DungeonModel";
import { COPPER_INSPIRES, INGOT_INSPIRES, type Inspiration } from "./messages";

/** [how often with copper, how often with ingots] */
const MOST = 10318;
/** The same order: what one adds to the attack, in per cent. */
export const INSPIRED_BY = 901101;
const OVER = 2;

/** What an inspiration costs, and what is said when the player can't pay. */
const WAYS = {
  [COPPER_INSPIRES]: { price: 10304, currency: COPPER, tooPoor: 12106 },
  [INGOT_INSPIRES]: { price: 10305, currency: BOUND_INGOT, tooPoor: 12107 },
} as const;
export type Way = keyof typeof WAYS;

export const priceOf = (way: Way): number => BlendCfg.instance.getIntParam(WAYS[way].price)?.[0] ?? 0;
export const getMaxInspireTimes = (way: Way): number => BlendCfg.instance.getIntParam(MOST)?.[way - 1] ?? 0;

const canPay = (way: Way): boolean => PlayerModel.instance.getCurrencyById(WAYS[way].currency) >= priceOf(way);

/** How often the player has been inspired in this fight, and by what share his attack has grown; null once it is over. */
export function inspiredBy(ways: readonly Way[]): { readonly times: number; readonly share: number } | null {
  const { inspires } = DungeonModel.instance;
  if (inspires.some(([, , , state]) => state === OVER)) return null;
  const own = inspires.filter(([type]) => ways.includes(type as Way));
  const sum = (value: (entry: Inspiration) => number): number => own.reduce((total, entry) => total + value(entry), 0);
  return { times: sum(([, times]) => times), share: sum(([, , share]) => share) };
}

export function buyInspiration(way: Way): void {
  if (canPay(way)) {
    DungeonCtrl.instance.reqInspire(way);
    return;
  }
  noticeError(WAYS[way].tooPoor);
  if (way === INGOT_INSPIRES) goldNotEnoughAlert();
}

/** The role is inspired by itself as the player has chosen, as long as he can pay for it. Tells whether it was asked for. */
export function inspireByItself(): boolean {
  const { IconInspireLilian, IngotInspireLilian } = PlayerModel.instance;
  if (!DungeonModel.instance.isSingleInsprie) return false;
  const wanted = [...(IconInspireLilian ? [COPPER_INSPIRES] : []), ...(IngotInspireLilian ? [INGOT_INSPIRES] : [])];
  const next = (wanted as Way[]).find(
    (way) => canPay(way) && (inspiredBy([way])?.times ?? 0) < getMaxInspireTimes(way),
  );
  if (next) DungeonCtrl.instance.reqInspire(next);
  return next !== undefined;
}
