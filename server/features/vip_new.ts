import { PrivilegeCfg } from "../../src/modules/config/PrivilegeCfg";
import {
  askFreeVip,
  claimFreeVip,
  type FreeVipState,
  freeVip,
  freeVipChanged,
  freeVipClaimed,
} from "../../src/modules/vip_new/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { onGate, passedGates } from "./gates";
import { onPayment, paidSince } from "./recharge";
import { settingOf } from "./settings";
import { claimLevel, vipLevel } from "./vip";

/** Levels are stored with this added. */
const FREE_SERIES = 50;
/** The player hides his paid level from others; they are told of one that is so much higher. */
const [HIDES_SVIP, HIDDEN] = [921, 100];

const gifts = rolePart("vip_new", () => ({ claimed: [] as number[] }));

/** The better of what was paid and of the tombs that were opened; both only grow. */
function storedLevel(player: Player): number {
  const cfg = PrivilegeCfg.instance;
  const [yuan, tombs, highest] = [paidSince(player), passedGates(player), cfg.getVipFMaxLevel()];
  let level = FREE_SERIES;
  const isReached = (next: number): boolean =>
    yuan >= (cfg.getCfgByType(next - 1)?.need ?? Number.POSITIVE_INFINITY) ||
    tombs >= (cfg.getCfgByType(next)?.tomb ?? Number.POSITIVE_INFINITY);
  while (level < highest && isReached(level + 1)) level++;
  return level;
}

/** As others see them: the paid level and the free one. */
export const shownVips = (player: Player): readonly [svip: number, vip: number] => [
  vipLevel(player) + (vipLevel(player) > 0 && settingOf(player, HIDES_SVIP) === 1 ? HIDDEN : 0),
  storedLevel(player) - FREE_SERIES,
];

const stateOf = (player: Player): FreeVipState => [storedLevel(player), paidSince(player), gifts(player).claimed];
const tell = (player: Player): void => player.send(freeVipChanged, stateOf(player));

answer(askFreeVip, (player) => player.send(freeVip, stateOf(player)));
keepsTold(tell);
// The paid level is told before: only one of the two has its rise shown.
onPayment.push(tell);
onGate.push(tell);

answer(claimFreeVip, (player, [level]) => {
  const code = level > FREE_SERIES ? claimLevel(player, level, storedLevel(player), gifts(player).claimed) : REFUSED;
  player.send(freeVipClaimed, [code]);
  if (code === 0) tell(player);
});

veteran((player) => {
  gifts(player).claimed = [51, 52, 53, 54];
});
