/*
 * Runs the bathing party: every second in the scene counts against the player's time for the day,
 * brings copper and experience at intervals, and may send a soap to catch. What belongs to the day
 * or the party, such as time bathed, catches and winnings, is kept in the day part, while the soap
 * now on its way lives in a map that is emptied on leaving. Entering sets up the bath, and the
 * ticks and catches need it. A player goes home when his time is used up or the party ends.
 */
import { REFINING_STONE } from "../../content/plan/economy";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { copyEnded, fightBegins } from "../../src/modules/dungeon/messages";
import * as messages from "../../src/modules/kunlun/messages";
import { COPPER, EXPERIENCE, incomeOfItem } from "../../src/modules/player/currencies";
import { incomes } from "../../src/modules/player/messages";
import { summed } from "../../src/utils/summed";
import { clock } from "../game/clock";
import { eachSecond } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart } from "../game/periods";
import { NOT_OPEN } from "../game/refusals";
import { answer } from "../game/requests";
import { World } from "../game/World";
import { Room } from "../scene/Room";
import { give } from "./bag";
import { isFunctionOpen } from "./functions";
import { LISTED } from "./gains";
import { growth } from "./player";
import { ground, visitOf } from "./scene";
import { eachHalfHour, isOpen, leadOut, timedScene } from "./timedScenes";

type Items = readonly (readonly [itemId: number, count: number])[];

const [FUNCTION, SCENE_TYPE] = [144, 22];
const MINUTE = 60_000;
const LASTS_MS = 10 * MINUTE;
const hours = eachHalfHour(10, LASTS_MS);
const P = { longest: 30001, catches: 30002, bar: 30004, buff: 30006, speed: 30009 } as const;
const parameter = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;

/** Gains of this source rise over the party. */
const PARTY = 93;
const GAINS_MS = 10_000;
/** Between two soaps. */
const SOAP_MS = 8000;
const TOLERANCE_MS = 150;
const DOUBLE_MS = MINUTE;
/** Units of the bar. */
const RANGE = 18;

/** How long he has bathed, and what he has had of the last party, whether he stayed there or not. */
const today = dayPart("kunlun", () => ({ bathedMs: 0, party: 0, caught: 0, buffEnd: 0, won: [] as Items }));

/** The soap that somebody has before him. */
interface Bath {
  start: number;
  soapAt: number;
  isTaken: boolean;
  nextGain: number;
}
const baths = new Map<Player, Bath>();

const isIn = (player: Player): boolean =>
  SceneCfg.instance.getSceneType(visitOf(player)?.room.sceneId ?? 0) === SCENE_TYPE;
const leftOf = (player: Player): number => Math.max(0, parameter(P.longest) - today(player).bathedMs);

function tell(player: Player, bath: Bath, begins = false): void {
  // The client gets a moment, not a duration: now plus what is left of the day's bathing time.
  const end = clock.now() + leftOf(player);
  const { buffEnd, caught } = today(player);
  player.send(messages.partyState, [end, buffEnd, caught, bath.start, RANGE, begins]);
}

/** The bag takes them silently: the party shows them in its own way. */
function reward(player: Player, items: Items): void {
  give(player, items, LISTED);
  player.send(incomes, [items.map(([id, count]) => incomeOfItem(id, count)), PARTY]);
  // Winnings are added up here so that askDrops and the closing message can show the whole party.
  today(player).won = summed([...today(player).won, ...items]);
}

/**
 * At level 50 a single share is 400 * 50 = 20,000 copper and 5 * 50 * 50 = 12,500 experience.
 * Copper grows with the level, experience with its square.
 */
const worth = (player: Player, times: number): Items => {
  const { level } = growth(player);
  return [
    [COPPER, 400 * level * times],
    [EXPERIENCE, 5 * level ** 2 * times],
  ];
};

function sendSoap(player: Player, bath: Bath, now: number): void {
  // Gives 25 to 69, so the excellent stretch ends at 87 at the latest. A soap that nobody caught
  // is simply replaced.
  bath.start = 25 + Math.floor(Math.random() * 45);
  Object.assign(bath, { soapAt: now, isTaken: false });
  tell(player, bath, true);
}

/** Whoever has bathed long enough today leaves with what he has got. */
function sendHome(player: Player): void {
  baths.delete(player);
  player.send(copyEnded, [true, today(player).won, []]);
  leadOut(SCENE_TYPE, [player]);
}

const SECOND = 1000;
eachSecond.push(() => {
  const now = clock.now();
  for (const player of World.instance.online) {
    const bath = baths.get(player);
    // Time runs only for those who have a bath and are still in the scene.
    if (!bath || !isIn(player)) continue;
    const day = today(player);
    day.bathedMs += SECOND;
    if (now >= bath.nextGain) {
      bath.nextGain = now + GAINS_MS;
      // Gains are doubled while the buff lasts, judged at the moment of paying.
      reward(player, worth(player, day.buffEnd > now ? 2 : 1));
    }
    // The time is checked after the gain, so the last second can still pay, and nobody gets a new
    // soap while being sent home.
    if (leftOf(player) <= 0) sendHome(player);
    else if (day.caught < parameter(P.catches) && now - bath.soapAt >= SOAP_MS) sendSoap(player, bath, now);
  }
});

answer(messages.catchSoap, (player, [place]) => {
  const bath = baths.get(player);
  const day = today(player);
  // A soap can be caught once, and the count for the party is limited. Requests beyond that get no
  // answer.
  if (!bath || bath.isTaken || day.caught >= parameter(P.catches)) return;
  const passed = clock.now() - bath.soapAt;
  const [unitMs, length] = [parameter(P.speed), parameter(P.bar)];
  // The place is believed if it fits the time passed to within 150 ms and one unit. At 40 ms a
  // unit, place 50 means 2000 ms, so 2180 ms passes and 2200 ms does not.
  const isHonest = Math.abs(place * unitMs - passed) <= TOLERANCE_MS + unitMs;
  // The soap has run past the end of the bar. It is not marked as taken and the catch is not
  // counted.
  if (passed > unitMs * length + TOLERANCE_MS) return;
  bath.isTaken = true;
  day.caught++;
  // The line may be slow, but nobody says another place than the clock.
  const where = isHonest ? place : passed / unitMs;
  const isExcellent = where >= bath.start && where <= bath.start + RANGE;
  if (isExcellent) {
    const most = clock.now() + parameter(P.buff);
    // A minute is added to what remains, or to now if the buff has run out, but never beyond the
    // configured length from now. With 20 s left the buff then lasts 80 s, if the limit allows it.
    day.buffEnd = Math.min(most, Math.max(clock.now(), day.buffEnd) + DOUBLE_MS);
  }
  player.send(messages.soapCaught, [isExcellent ? messages.EXCELLENT : messages.NORMAL, day.caught]);
  tell(player, bath);
  reward(player, [[REFINING_STONE, isExcellent ? 4 : 2], ...worth(player, isExcellent ? 4 : 2)]);
});

answer(messages.askDrops, (player) => player.send(messages.drops, [today(player).won]));

timedScene(SCENE_TYPE, {
  hours,
  awaits: true,
  over(inside) {
    // Those whose time ran out earlier have lost their bath already, so they do not get the
    // closing message twice.
    for (const player of inside) if (baths.has(player)) sendHome(player);
    baths.clear();
  },
});

ground([SCENE_TYPE], {
  shared: "server",
  mayEnter: (player) => (isOpen(SCENE_TYPE) && isFunctionOpen(player, FUNCTION) && leftOf(player) > 0 ? 0 : NOT_OPEN),
});

Room.guests.push({
  entered(room, { player }) {
    if (SceneCfg.instance.getSceneType(room.sceneId) !== SCENE_TYPE) return;
    const now = clock.now();
    const [party, end] = hours(now);
    // Coming back to the same party keeps catches, buff and winnings. A new party clears them, but
    // not the time bathed, which counts for the whole day.
    if (today(player).party !== party) Object.assign(today(player), { party, caught: 0, buffEnd: 0, won: [] });
    // The bath starts with its soap marked as taken, so nothing can be caught yet. Setting the
    // soap back by half the interval brings the first one after about 4 seconds instead of 8.
    const bath = { start: 40, soapAt: now - SOAP_MS / 2, isTaken: true, nextGain: now + GAINS_MS };
    baths.set(player, bath);
    player.send(fightBegins, [end - now]);
    tell(player, bath);
  },
  left: (_room, { player }) => void baths.delete(player),
});
