/*
 * Sends animals out for a price and pays out what they bring home. A trip is little more than an
 * end time in the player's record: `send` charges for it and sets it, `records` compares it with
 * the clock to work out a state, and `welcome` hands over the reward and puts it back to 0.
 * `finish` sells the remaining wait but gives no reward, so `welcome` still has to follow.
 * Whatever changes an animal is told to the client first, and the answer with the result code goes
 * out after it.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { XianfuAnimalCfg, XianfuTravelCfg } from "../../src/modules/config/estateTables";
import { BOUND_INGOT, EXPERIENCE } from "../../src/modules/player/currencies";
import * as messages from "../../src/modules/xianfu/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, renew } from "../game/periods";
import { NO_BOUND_INGOTS, NO_ROOM, NOTHING_LEFT, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { countOf, give, hasRoom } from "./bag";
import { deed } from "./deeds";
import { levelOf, onEstate, useUp } from "./estate";
import { effectOf } from "./estateLuck";
import { pay } from "./purse";

/** The spirit animals that live on the estate, and their trips. */

type Items = readonly (readonly [itemId: number, count: number])[];

const FROM_ESTATE = 4;
const MINUTE = 60_000;
const [PRICE, TRIPS_A_DAY] = [27005, 27007];
const [CHEAPER, WISER, MORE_TRIPS] = [4, 5, 6];
/** What lucky animals find, compared with others. */
const LUCKY = 2;

/** `end` 0: at home. */
const fresh = () => ({ site: 0, end: 0, isLucky: false, day: "", trips: 0 });
const animals = rolePart("animals", (): Record<number, ReturnType<typeof fresh>> => ({}));

const travelled = deed("estateTrip");
const param = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;

/**
 * Null means an unknown id or an animal above the estate's level; callers refuse it or leave it
 * out. The record is made on first use, so an animal without one counts as at home. Just `trips`
 * is handed to `renew` for the new day, so a journey can run on past midnight.
 */
function animalOf(player: Player, id: number): ReturnType<typeof fresh> | null {
  const row = XianfuAnimalCfg.instance.getCfgById(id);
  if (!row || levelOf(player) < row.level) return null;
  const animal = (animals(player)[id] ??= fresh());
  return renew(animal, "day", days(), { trips: 0 });
}

function records(player: Player, ids: readonly number[] = XianfuAnimalCfg.instance.ids): messages.Animal[] {
  return ids.flatMap((id): messages.Animal[] => {
    const animal = animalOf(player, id);
    if (!animal) return [];
    const { site, end, trips } = animal;
    // An end equal to the present moment counts as back, the same limit that `welcome` applies.
    const state = end === 0 ? messages.AT_HOME : end > clock.now() ? messages.AWAY : messages.BACK;
    return [[XianfuAnimalCfg.instance.getCfgById(id)?.exterior ?? 0, id, null, state, end, site, trips]];
  });
}

const tell = (player: Player, ...ids: readonly number[]): void =>
  player.send(messages.animalsChanged, [records(player, ids)]);
const tellAll = (player: Player): void => tell(player, ...XianfuAnimalCfg.instance.ids);

answer(messages.askAnimal, (player, [id]) => player.send(messages.animals, [records(player, [id])]));
onEstate.push(tellAll);
keepsTold(tellAll);

answer(messages.sendAnimal, (player, [id, site]) => player.send(messages.animalSent, [send(player, id, site)]));

function send(player: Player, id: number, site: number): number {
  const animal = animalOf(player, id);
  const row = XianfuTravelCfg.instance.getCfgById(site);
  // An animal that is back but not yet welcomed still has its `end` set, so its finds must be
  // taken before it can leave again.
  if (!animal || !row || animal.end > 0) return REFUSED;
  if (animal.trips >= param(TRIPS_A_DAY) + effectOf(player, MORE_TRIPS)) return NOTHING_LEFT;
  const [food = 0, amount = 0] = row.cost;
  const [gear = 0] = row.item;
  const [charm = 0] = row.luckyItem;
  // The charm is optional: it is used up when the player holds one, and the trip goes ahead
  // without it otherwise.
  const isLucky = charm > 0 && countOf(player, charm) > 0;
  // The discount is a percentage and touches the food alone. With an amount of 55 and an effect of
  // 10, 49.5 is rounded down to 49.
  const costs: Items = [
    [food, Math.floor(amount * (1 - effectOf(player, CHEAPER) * 0.01))],
    ...(gear > 0 ? [[gear, 1] as const] : []),
    ...(isLucky ? [[charm, 1] as const] : []),
  ];
  if (!useUp(player, costs)) return TOO_FEW;
  // Written after the price is paid, so a failed payment leaves the animal at home. `isLucky` has
  // to be remembered because the charm is gone by the time the finds are rolled.
  Object.assign(animal, { site, isLucky, end: clock.now() + row.duration, trips: animal.trips + 1 });
  tell(player, id);
  travelled(player);
  return 0;
}

answer(messages.takeTripReward, (player, [id]) => player.send(messages.tripRewardTaken, welcome(player, id)));

function welcome(player: Player, id: number): readonly [code: number, items: Items] {
  const animal = animalOf(player, id);
  const row = XianfuTravelCfg.instance.getCfgById(animal?.site ?? 0);
  if (!animal || !row || animal.end === 0 || animal.end > clock.now()) return [REFUSED, []];
  const wisdom = 1 + effectOf(player, WISER) * 0.01;
  const luck = animal.isLucky ? LUCKY : 1;
  // Each find is rolled by itself, with its chance in percent. A chance of 30 becomes 60 for a
  // lucky animal, and from 50 upwards a lucky one is certain to find it.
  const items: Items = [
    ...row.reward.map(([item, count]) => [item, item === EXPERIENCE ? Math.floor(count * wisdom) : count] as const),
    ...row.finds.flatMap(([item = 0, count = 0, chance = 0]) =>
      Math.random() * 100 < chance * luck ? [[item, count] as const] : [],
    ),
  ];
  // With a full bag `end` stays as it is, so the animal goes on waiting and can be welcomed later.
  if (!hasRoom(player, items)) return [NO_ROOM, []];
  // `end` alone marks the trip as over; `site` keeps its old value until the next departure.
  animal.end = 0;
  give(player, items, FROM_ESTATE);
  tell(player, id);
  return [0, items];
}

answer(messages.finishTrip, (player, [id]) => player.send(messages.tripFinished, [finish(player, id)]));

function finish(player: Player, id: number): number {
  const animal = animalOf(player, id);
  if (!animal || animal.end === 0) return REFUSED;
  // Every minute begun is charged in full: 90 seconds left cost two minutes. For an animal that is
  // already back the count is held at 0, not below.
  const minutes = Math.max(0, Math.ceil((animal.end - clock.now()) / MINUTE));
  if (!pay(player, [[BOUND_INGOT, minutes * param(PRICE)]])) return NO_BOUND_INGOTS;
  // The smaller value keeps an end that has already passed from being moved forward.
  animal.end = Math.min(animal.end, clock.now());
  tell(player, id);
  return 0;
}

answer(messages.buyTravelItem, (player, [site, kind]) =>
  player.send(messages.travelItemBought, [buy(player, site, kind)]),
);

function buy(player: Player, site: number, kind: number): number {
  const row = XianfuTravelCfg.instance.getCfgById(site);
  // Both table entries read as item, currency and price. An unknown site or an empty entry leaves
  // the item at 0, which is refused below.
  const [item = 0, currency = 0, price = 0] = (kind === 0 ? row?.item : row?.luckyItem) ?? [];
  if (item === 0 || levelOf(player) === 0) return REFUSED;
  // Room is checked before payment, so nobody pays for something that doesn't fit.
  if (!hasRoom(player, [[item, 1]])) return NO_ROOM;
  if (!pay(player, [[currency, price]])) return NO_BOUND_INGOTS;
  give(player, [[item, 1]], FROM_ESTATE);
  return 0;
}

/** One is at home, one on its way, and one is back with its finds. */
veteran((player) => {
  const now = clock.now();
  // The records carry today's name so that their trips count towards today's limit.
  const day = days().name;
  const [, away = 0, back = 0] = XianfuAnimalCfg.instance.ids;
  animals(player)[away] = { site: 4, end: now + 40 * MINUTE, isLucky: true, day, trips: 2 };
  animals(player)[back] = { site: 2, end: now, isLucky: false, day, trips: 1 };
});
