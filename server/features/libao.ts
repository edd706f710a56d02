/*
 * Sells packs that can be had a limited number of times in a day or a week. The uses are counted
 * in a part of the player that lasts for that period, chosen by the pack's cycle. Packs bought
 * with currency come through buy and packs paid for through the hooks given to sells; both ask
 * refusalOf first and end in take, which counts, gives and tells.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/libao/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart, days, weekPart, weeks } from "../game/periods";
import { NO_INGOTS, NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { pay } from "./purse";
import { sells } from "./recharge";

const FUNCTION = 902301;
const WEEKLY = 2;
/**
 * The counts and the end told to the player must both use this value, or the shown end would not
 * match the moment the counts start anew.
 */
const NEW_WEEK_AT = 5;

type Used = Record<number, number>;
const ofDay = dayPart("libaoDay", (): { used: Used } => ({ used: {} }));
const ofWeek = weekPart("libaoWeek", (): { used: Used } => ({ used: {} }), NEW_WEEK_AT);

const rows = () => DataCfg.rows("dayweek_gift");
type Pack = ReturnType<typeof rows>[number];
/**
 * Any cycle other than WEEKLY is counted by the day.
 */
const usedOf = (player: Player, { cycle }: Pack): Used => (cycle === WEEKLY ? ofWeek : ofDay)(player).used;

function tell(player: Player): void {
  const used = rows().map((pack) => [pack.id, usedOf(player, pack)[pack.id] ?? 0] as const);
  // The player gets the time left, not the moment of the end.
  const ends = [days().end, weeks(NEW_WEEK_AT).end].map((end) => end - clock.now());
  const isOpen = isFunctionOpen(player, FUNCTION);
  // While the function is closed the counts are still sent, but no pack is listed as on sale.
  player.send(messages.packs, [used, isOpen ? rows().map(({ id }) => id) : [], ends[0] ?? 0, ends[1] ?? 0]);
}
answer(messages.askPacks, tell);
keepsTold(tell);

/** Why the player can't have the pack; 0 when he can. */
function refusalOf(player: Player, pack: Pack): number {
  if (!isFunctionOpen(player, FUNCTION)) return REFUSED;
  // With a limit of 3, counts 0 to 2 pass and 3 is sold out.
  if ((usedOf(player, pack)[pack.id] ?? 0) >= pack.limit) return SOLD_OUT;
  return hasRoom(player, pack.rewards) ? 0 : NO_ROOM;
}

function take(player: Player, pack: Pack): void {
  const used = usedOf(player, pack);
  used[pack.id] = (used[pack.id] ?? 0) + 1;
  give(player, pack.rewards, TOLD);
  tell(player);
}

function buy(player: Player, id: number): number {
  const pack = rows().find((row) => row.id === id);
  // A pack tied to a recharge can't be had this way, whatever its cost says.
  if (!pack || pack.rechargeId > 0) return REFUSED;
  const code = refusalOf(player, pack);
  if (code !== 0) return code;
  // Paying comes last, since nothing after it may refuse. A costType of 0 makes the pack free.
  if (pack.costType > 0 && !pay(player, [[pack.costType, pack.cost]])) return NO_INGOTS;
  take(player, pack);
  return 0;
}
answer(messages.buyPack, (player, [id]) => player.send(messages.packBought, [buy(player, id)]));

/**
 * Index 0 has to be kept out: it would match the packs that have no recharge.
 */
const soldAs = (index: number): Pack | undefined =>
  index > 0 ? rows().find(({ rechargeId }) => rechargeId === index) : undefined;
sells((index) => soldAs(index) !== undefined, {
  refusal(player, index) {
    const pack = soldAs(index);
    return pack ? refusalOf(player, pack) : REFUSED;
  },
  bought(player, index) {
    const pack = soldAs(index);
    if (pack) take(player, pack);
  },
});
