/*
 * Jade is given for ingots that were paid for, up to a cap for each day, and prayers turn into
 * fortune and into things that wait in a bag of their own. Payments and hunts reach this code
 * through the hooks onPayment and onHunt, which change the player's parts and tell him. The
 * fortune grows with each draw and is claimed step by step along the jade_fortune table. Things in
 * the prayer bag move to the player's own only when he takes them out.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { RechargeCfg } from "../../src/modules/config/RechargeCfg";
import { TreasureCfg } from "../../src/modules/config/TreasureCfg";
import { INGOT } from "../../src/modules/player/currencies";
import { hunts, PRAYERS } from "../../src/modules/treasure/hunts";
import * as messages from "../../src/modules/zxian_yu/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { dayPart } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom, itemsIn, stow, takeHeld } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { onHunt } from "./hunts";
import { onPayment } from "./recharge";

const JADE = 94142501;
const JADE_PAGE = 233;
const [REFRESH_PRICE, DAILY_CAP] = [902503, 902504];
const INGOTS_EACH = 10;
const BAG = hunts[PRAYERS]?.bag ?? 0;

/**
 * A parameter that is missing reads as 0; for the daily cap that means no jade at all.
 */
const param = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;

// ---- jade comes with ingots that are paid for

const today = dayPart("jade", () => ({ gained: 0 }));
const tell = (player: Player): void =>
  player.send(messages.jadeState, [today(player).gained, param(DAILY_CAP), param(REFRESH_PRICE)]);
keepsTold(tell);
answer(messages.askJade, tell);

onPayment.push((player, index) => {
  const rewards = RechargeCfg.instance.getRecharCfgByIndex(index)?.rewards ?? [];
  const ingots = rewards.reduce((sum, [itemId, count]) => (itemId === INGOT ? sum + count : sum), 0);
  const part = today(player);
  // Each payment is rounded down by itself and then cut to what is left of the day. With a cap of
  // 100 and 95 gained, 250 ingots would make 25 jade but bring 5.
  const jade = Math.min(Math.floor(ingots / INGOTS_EACH), param(DAILY_CAP) - part.gained);
  // This also catches a cap that is already reached, where the rest is 0 or less.
  if (jade <= 0 || !isFunctionOpen(player, JADE_PAGE)) return;
  part.gained += jade;
  give(player, [[JADE, jade]], TOLD);
  tell(player);
});

// ---- each prayer adds to the fortune

const kept = rolePart("jadeFortune", () => ({ fortune: 0, claimed: 0 }));
const steps = () => DataCfg.rows("jade_fortune");

function tellFortune(player: Player): void {
  const { fortune, claimed } = kept(player);
  const rewards = steps().map((step) => step.rewards);
  // The number of claimed rewards is also the index of the next step, so this sends what the next
  // reward needs.
  player.send(messages.fortuneState, [fortune, steps()[claimed]?.need ?? 0, claimed, rewards]);
}
keepsTold(tellFortune);
answer(messages.askFortune, tellFortune);
onHunt.push((player, type, draws) => {
  if (type !== PRAYERS) return;
  kept(player).fortune += draws;
  tellFortune(player);
});

/** After the last reward the fortune begins anew, with what is left of it. */
function claim(player: Player): number {
  const part = kept(player);
  const step = steps()[part.claimed];
  // The needs are measured against the whole fortune of the round, as a claim before the last one
  // takes nothing off.
  if (!step || part.fortune < step.need) return REFUSED;
  if (!hasRoom(player, step.rewards)) return NO_ROOM;
  part.claimed++;
  // With needs of 8 and 20 and a fortune of 25, the first claim leaves 25 and the second starts a
  // new round with 5.
  if (part.claimed === steps().length) Object.assign(part, { claimed: 0, fortune: part.fortune - step.need });
  give(player, step.rewards, TOLD);
  return 0;
}
answer(messages.claimFortune, (player) => {
  player.send(messages.fortuneClaimed, [claim(player)]);
  // The state is sent after a refusal too, which sets right a client that was out of step.
  tellFortune(player);
});

// ---- what prayers have brought lies in a bag of its own

answer(messages.takeOut, (player, uids) => {
  // Ids that aren't in the bag are passed over; the request is refused only if none is found.
  const wanted = itemsIn(player, BAG).filter(([, , uid]) => uids.includes(uid));
  const items = wanted.map(([id, count]) => [id, count] as const);
  let code: number = wanted.length === 0 ? REFUSED : hasRoom(player, items) ? 0 : NO_ROOM;
  // Room is checked before anything is taken, and things are given only after they were taken.
  // Another order could lose them or give them twice.
  if (
    code === 0 &&
    !takeHeld(
      player,
      BAG,
      wanted.map(([, , uid]) => uid),
      () => true,
    )
  )
    code = REFUSED;
  if (code === 0) give(player, items, TOLD);
  player.send(messages.takenOut, [code]);
});

/** Two rewards of his fortune are claimed, and a dozen things wait to be taken out. */
veteran((player) => {
  Object.assign(kept(player), { fortune: 80, claimed: 2 });
  today(player).gained = 60;
  const pool = TreasureCfg.instance.getPool(PRAYERS);
  // Stowed straight into the prayer bag, past the player's own, so that there is something to take
  // out.
  stow(
    player,
    BAG,
    pool.slice(0, 12).map(({ itemId, count }) => [itemId, count] as const),
  );
});
