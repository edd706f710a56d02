/*
 * Runs a player's tomb: adventures found while clearing waves, anecdotes that follow one another,
 * awards given once, and a small shop. Its lasting state is in the `tomb` part, while progress and
 * readiness are worked out by `infoOf` from deeds, gates and the clock whenever they are told. A
 * fight goes from `begin`, which notes the adventure and enters a lair, to `settle`, which ends it
 * and names its rewards. Timers only send news when a wait is over; the stored end time decides
 * whether it is.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/vaultlogs/messages";
import { staminaOffer } from "../../src/modules/vaultlogs/stamina";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, renew } from "../game/periods";
import { NO_BOUND_INGOTS, NO_ROOM, REFUSED, SOLD_OUT, TOO_POOR } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { copy, type Run, type Settlement } from "./copies";
import { doneSince, onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { onGate, passedGates, takeChapterAward, waitingChapters } from "./gates";
import { growth, openDay } from "./player";
import { amountOf, pay } from "./purse";
import { enterScene, isOnField } from "./scene";
import { onWave } from "./waves";

const NOTES = 18200;
const SHOP = 149;
const [DEN, NEST, TREASURE_CAVE] = [18, 19, 20];
const POINTS = 92740001;

const MOST_EVENTS = 4;
const NEXT_EVENT_MS = 10 * 60_000;
const STAMINA = 20;
const FIGHT_MS = 90_000;
const HARVEST_MS = 45_000;
const PACK = 5;
/** Of the lords in a lair there is one for so many levels of players. */
const TIER = 10;

const [GIFT, TASK, WAIT] = [0, 1, 5];
const GONE = 11061;
const TIRED = 11062;

/** Both begin to count what has been done when they come, and say when they end once they run. */
interface Begun {
  readonly before: number;
  end: number;
}
interface Happening extends Begun {
  readonly key: number;
  readonly childId: number;
}

/**
 * Keys begin at 1, so a `fightsFor` of 0 finds no event. A `nextEvent` of 0 lies in the past, so a
 * new player need not wait for his first adventure.
 */
const tomb = rolePart("tomb", () => ({
  events: [] as readonly Happening[],
  nextKey: 1,
  nextEvent: 0,
  stamina: STAMINA,
  bought: 0,
  day: "",
  hints: [] as readonly number[],
  anecdotes: {} as Record<number, Begun & { isClaimed?: boolean }>,
  /** What the tomb has kept and given up. */
  finals: [] as number[],
  /** The adventure that the player is fighting for. */
  fightsFor: 0,
}));

const childOf = ({ childId }: Happening) => DataCfg.getCfgById("adventure_child", childId);
const taskOf = (id: number) => DataCfg.getCfgById("adventure_strange_task", id);

// ---- what the player is told

function eventOf(player: Player, event: Happening): messages.AdventureEvent {
  const { type = GIFT, taskId = 0 } = childOf(event) ?? {};
  const { deed = "", need = 0 } = DataCfg.getCfgById("adventure_task", taskId) ?? {};
  // Capped at `need`: with 12 deeds before, 15 now and 5 needed, 3 are done; at 20 it stays at 5.
  const done = type === TASK ? Math.min(need, doneSince(player, deed, event.before)) : 0;
  // A gift is ready at once, a task when its count is reached, anything with a time when that has
  // passed. `end > 0` keeps a wait that was never started from looking finished. An adventure to
  // be fought for meets none of these, so `claimEvent` refuses it.
  const isReady = type === GIFT || (type === TASK && done >= need) || (event.end > 0 && event.end <= clock.now());
  return [event.key, type, event.childId, event.end, isReady ? 1 : 0, done, need, taskId];
}

/** What has been unlocked, step after step: the next one begins when the one before is claimed. */
function anecdotesOf(player: Player): messages.Anecdote[] {
  const { anecdotes } = tomb(player);
  const told: messages.Anecdote[] = [];
  const waiting = new Set<number>();
  // The order of the table is the order of the story: the first unclaimed row of a group holds
  // back the later ones of that group, while other groups go on.
  for (const { id, group, unlockLevel, deed, need, ms } of DataCfg.rows("adventure_strange_task")) {
    if (passedGates(player) < unlockLevel || waiting.has(group)) continue;
    // Made when the step is first told, so deeds done earlier do not count. `startAnecdote`
    // refuses a step that has no record yet.
    const own = (anecdotes[id] ??= { before: deed ? doneSince(player, deed) : 0, end: 0 });
    const done = ms > 0 ? 0 : Math.min(need, doneSince(player, deed, own.before));
    // A step with a time looks at the clock alone and shows 0 done; the others look at the deed
    // alone.
    const isDone = ms > 0 ? own.end > 0 && own.end <= clock.now() : done >= need;
    const state = own.isClaimed ? messages.CLAIMED : isDone ? messages.READY : messages.OPEN;
    if (state !== messages.CLAIMED) waiting.add(group);
    told.push([id, done, state, own.end]);
  }
  return told;
}

function infoOf(player: Player): messages.TombInfo {
  // Must come before the values are read below, or stamina would be told as it stood the day
  // before.
  renewStamina(player);
  const { events, nextEvent, stamina } = tomb(player);
  const passed = passedGates(player);
  const waiting = waitingChapters(player);
  const chapters = DataCfg.rows("scene_copy_lanyuanchuangguan").filter(
    ({ level, chapterReward }) => level <= passed && chapterReward.length > 0,
  );
  return [
    events.map((event) => eventOf(player, event)),
    nextEvent,
    stamina,
    amountOf(player, POINTS),
    anecdotesOf(player),
    passed,
    chapters.map(({ level }) => [level, waiting.includes(level) ? 0 : 1]),
    DataCfg.rows("final_mystic").map(({ id }) => [id, tomb(player).finals.includes(id) ? 2 : 0]),
  ];
}

/** What is done and what is ready, as it was told last. */
const told = new WeakMap<Player, string>();

function tell(player: Player): void {
  const info = infoOf(player);
  told.set(player, signOf(info));
  player.send(messages.infoChanged, info);
}

/**
 * Holds just events and anecdotes, the two parts that deeds move. Their counts are in it, so each
 * bit of progress is told, while a change in points or stamina alone is not.
 */
const signOf = ([events, , , , anecdotes]: messages.TombInfo): string => JSON.stringify([events, anecdotes]);

onDeed.push((player) => {
  // The cheaper checks stand first, because `infoOf` walks through several tables and this runs
  // after every deed.
  if (player.session && isFunctionOpen(player, NOTES) && signOf(infoOf(player)) !== told.get(player)) tell(player);
});
// A passed gate can unlock an anecdote or a chapter award.
onGate.push(tell);

keepsTold((player) => {
  if (isFunctionOpen(player, NOTES)) tell(player);
});

answer(messages.askInfo, (player) => {
  const info = infoOf(player);
  told.set(player, signOf(info));
  player.send(messages.info, info);
});

/** Nobody has to ask whether a wait is over. */
const tellAt = (player: Player, end: number): void => void clock.after(end - clock.now(), () => tell(player));

onEntry((player) => {
  const { events, anecdotes } = tomb(player);
  // Waits that are over need no timer: their state follows from the clock when the info is next
  // worked out.
  for (const { end } of [...events, ...Object.values(anecdotes)]) if (end > clock.now()) tellAt(player, end);
});

// ---- adventures

function renewStamina(player: Player): void {
  renew(tomb(player), "day", days(), { stamina: STAMINA, bought: 0 });
}

/** Who clears the field comes upon something from time to time. */
onWave.push(({ player }) => {
  const part = tomb(player);
  if (!isFunctionOpen(player, NOTES) || part.events.length >= MOST_EVENTS || clock.now() < part.nextEvent) return;
  // An adventure that is still open cannot be found a second time.
  const known = part.events.map(({ childId }) => childId);
  const free = DataCfg.rows("adventure_child").filter(({ id }) => !known.includes(id));
  // `Math.random` stays below 1, so the index stays inside the list: 6 free rows and 0.5 give
  // index 3. An empty list gives undefined, and nothing is found.
  const found = free[Math.floor(Math.random() * free.length)];
  if (!found) return;
  const event = happen(player, found.id);
  // Set before `tell`, since the info carries this time.
  part.nextEvent = clock.now() + NEXT_EVENT_MS;
  tell(player);
  player.send(messages.eventChanged, [eventOf(player, event), messages.REPLACED, 1]);
});

function happen(player: Player, childId: number): Happening {
  const part = tomb(player);
  const { taskId = 0 } = DataCfg.getCfgById("adventure_child", childId) ?? {};
  const deed = DataCfg.getCfgById("adventure_task", taskId)?.deed;
  const event = { key: part.nextKey++, childId, before: deed ? doneSince(player, deed) : 0, end: 0 };
  // The list is replaced and not changed in place, as its readonly type asks, so whoever is
  // walking the old one is not disturbed.
  part.events = [...part.events, event];
  return event;
}

answer(messages.buyStamina, (player) => player.send(messages.staminaBought, [buyStamina(player)]));

function buyStamina(player: Player): number {
  renewStamina(player);
  const part = tomb(player);
  // Checked before `pay`, so that nothing is taken once the day's purchases are used up.
  if (part.bought >= staminaOffer.perDay) return SOLD_OUT;
  if (!pay(player, [staminaOffer.price])) return NO_BOUND_INGOTS;
  part.bought++;
  part.stamina += staminaOffer.gain;
  tell(player);
  return 0;
}

const find = (player: Player, key: number) => tomb(player).events.find((event) => event.key === key);

/** It is over: its row says what it has brought. */
function end(player: Player, event: Happening): void {
  const part = tomb(player);
  player.send(messages.eventChanged, [eventOf(player, event), messages.REMOVED, 0]);
  // Compares by identity, so `event` must be the very object from the list, as `find` returns it.
  part.events = part.events.filter((other) => other !== event);
}

answer(messages.challenge, (player, [key]) => player.send(messages.challenged, [begin(player, key)]));

/**
 * Starts a wait or leads into a lair, for one stamina either way. Every refusal returns before
 * `stamina--` and so costs nothing. The adventure stays on the list, so a lost fight can be tried
 * again for another stamina.
 */
function begin(player: Player, key: number): number {
  const part = tomb(player);
  const event = find(player, key);
  const row = event && childOf(event);
  if (!row) return GONE;
  // A wait that has been started cannot be started again, and a gift or task without a map has
  // nothing to begin.
  if (event.end > 0 || (row.type !== WAIT && row.mapId === 0)) return REFUSED;
  renewStamina(player);
  if (part.stamina === 0) return TIRED;
  if (row.type === WAIT) {
    event.end = clock.now() + row.ms;
    tellAt(player, event.end);
  } else {
    if (!isOnField(player)) return REFUSED;
    // `settle` is handed the player alone and finds the adventure by this key.
    part.fightsFor = key;
    // Levels 1 to 10 give tier 1, level 30 gives 3 and level 31 gives 4.
    enterScene(player, row.mapId, Math.ceil(growth(player).level / TIER));
  }
  part.stamina--;
  tell(player);
  return 0;
}

answer(messages.claimEvent, (player, [key]) => {
  const event = find(player, key);
  const rewards = (event && childOf(event)?.rewards) ?? [];
  // Place 4 of the event is its ready flag. Room is checked before anything changes, so with a
  // full bag the adventure stays and can be claimed later.
  const code = !event ? GONE : eventOf(player, event)[4] !== 1 ? REFUSED : hasRoom(player, rewards) ? 0 : NO_ROOM;
  if (event && code === 0) {
    // Taken off the list before the rewards go out, so whatever `give` sets off already finds it
    // gone.
    end(player, event);
    give(player, rewards, TOLD);
    tell(player);
  }
  player.send(messages.eventClaimed, [code]);
});

/** All who live in a lair, as strong as it is for a player of this level: its lord and those around him. */
function dwellersOf({ room: { sceneId }, level }: Run): readonly [lord: number | undefined, others: readonly number[]] {
  const all = DataCfg.rows("monster").filter(({ home }) => home === sceneId);
  const atLevel = (isLord: boolean): number | undefined => {
    // `>` binds tighter than `===`, so this compares "has a boss type" with `isLord`.
    const rows = all.filter(({ bossType }) => bossType > 0 === isLord);
    // The tier picks the row by its place in the table and stops at the last: of 5 rows, tier 3
    // takes the third and tier 8 the fifth. Without rows the index is -1 and the answer undefined.
    return rows[Math.min(level, rows.length) - 1]?.id;
  };
  const other = atLevel(false);
  return [atLevel(true), other ? Array.from({ length: PACK }, () => other) : []];
}

/** What an adventure has been fought for. */
function settle(player: Player): Settlement {
  // If the adventure is no longer there, the win brings no rewards.
  const event = find(player, tomb(player).fightsFor);
  const rewards = (event && childOf(event)?.rewards) ?? [];
  if (event) end(player, event);
  // The caller gets the rewards only when this returns, so telling waits a turn to let them be
  // counted in the points first.
  clock.after(0, () => tell(player));
  return { rewards };
}

// Only the adventure itself leads there.
const lair = { mayEnter: () => REFUSED, won: settle } as const;

copy([DEN, NEST], {
  ...lair,
  ms: FIGHT_MS,
  waves(run) {
    const [lord, others] = dwellersOf(run);
    // Two packs and then the lord alone; whichever of them the tables lack is left out.
    return [...(others.length > 0 ? [others, others] : []), ...(lord ? [[lord]] : [])];
  },
});

/** Whoever falls there leaves something; the time is all that ends it. */
copy([TREASURE_CAVE], { ...lair, ms: HARVEST_MS, isTrial: true, waves: (run) => [dwellersOf(run)[1]] });

// ---- anecdotes and awards

const stateOf = (player: Player, id: number) => anecdotesOf(player).find(([taskId]) => taskId === id)?.[2];

answer(messages.claimAnecdote, (player, [id]) => {
  const rewards = taskOf(id)?.rewards ?? [];
  const isReady = stateOf(player, id) === messages.READY;
  const code = !isReady ? REFUSED : hasRoom(player, rewards) ? 0 : NO_ROOM;
  const own = tomb(player).anecdotes[id];
  if (own && code === 0) {
    // Set before `tell`, which then finds the group free and brings in its next step.
    own.isClaimed = true;
    give(player, rewards, TOLD);
    tell(player);
  }
  player.send(messages.anecdoteClaimed, [code, id]);
});

answer(messages.startAnecdote, (player, [id]) => {
  const own = tomb(player).anecdotes[id];
  const ms = taskOf(id)?.ms ?? 0;
  // A running wait is still OPEN, so without `own.end === 0` a second start would push its end
  // further away.
  const mayStart = own !== undefined && stateOf(player, id) === messages.OPEN && ms > 0 && own.end === 0;
  if (mayStart) {
    own.end = clock.now() + ms;
    tellAt(player, own.end);
    tell(player);
  }
  player.send(messages.anecdoteStarted, [mayStart ? 0 : REFUSED, id]);
});

answer(messages.finishAnecdote, (player, [id]) => {
  const own = tomb(player).anecdotes[id];
  // Only a wait that is running can be cut short for a price; one not started or already over is
  // refused before `pay`.
  const runs = own !== undefined && own.end > clock.now();
  const code = !runs ? REFUSED : pay(player, taskOf(id)?.cost ?? []) ? 0 : NO_BOUND_INGOTS;
  if (own && code === 0) {
    // An end equal to now already counts as over. The timer from the start still fires later and
    // merely tells the info once more.
    own.end = clock.now();
    tell(player);
  }
  player.send(messages.anecdoteFinished, [code, id]);
});

answer(messages.claimAward, (player, [id, kind]) => {
  // A kind that is neither of the two finds no function, and the answer becomes REFUSED. A result
  // of 0 passes through `??` untouched.
  const take = { [messages.CHAPTER_AWARD]: takeChapterAward, [messages.FINAL_AWARD]: takeFinalAward }[kind];
  player.send(messages.awardClaimed, [take?.(player, id) ?? REFUSED, id, kind]);
});

function takeFinalAward(player: Player, id: number): number {
  const row = DataCfg.getCfgById("final_mystic", id);
  const { finals } = tomb(player);
  if (!row || finals.includes(id) || openDay(player) < row.day) return REFUSED;
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  // Noted before the award is given; this list is what makes each award come once.
  finals.push(id);
  give(player, row.rewards, TOLD);
  return 0;
}

// ---- the shop

answer(messages.setHints, (player, [ids]) => {
  // Ids that are not in the shop are dropped without a word.
  tomb(player).hints = ids.filter((id) => DataCfg.getCfgById("adventure_shop", id));
});
answer(messages.askHints, (player) => player.send(messages.hints, [tomb(player).hints]));

answer(messages.exchange, (player, [id]) => {
  // An unknown id falls back to item 0, which `isSold` then refuses.
  const { item: [itemId = 0, count = 0] = [], price: [currency = 0, price = 0] = [] } =
    DataCfg.getCfgById("adventure_shop", id) ?? {};
  const items = [[itemId, count]] as const;
  const isSold = itemId > 0 && isFunctionOpen(player, SHOP);
  // `pay` stands last because it takes the price: any other refusal must come before it.
  const code = !isSold ? REFUSED : !hasRoom(player, items) ? NO_ROOM : pay(player, [[currency, price]]) ? 0 : TOO_POOR;
  if (code === 0) {
    give(player, items, TOLD);
    tell(player);
  }
  player.send(messages.exchanged, [code]);
});

/** A gift, a task that is done, a wait that is over and one that runs; stories in all their states. */
veteran((player) => {
  const part = tomb(player);
  for (const { id, type } of DataCfg.rows("adventure_child")) {
    if (part.events.length === MOST_EVENTS) break;
    const event = happen(player, id);
    // `happen` has already added the event, so a length of 1 means the first one: that wait is
    // over at once, while later ones run four more minutes.
    if (type === WAIT) event.end = clock.now() + (part.events.length === 1 ? 0 : 4 * 60_000);
  }
  // Working out the anecdotes also makes the records that the loop below changes.
  const open = anecdotesOf(player).filter(([id]) => taskOf(id)?.ms);
  for (const [i, [id]] of open.entries()) {
    const own = part.anecdotes[id];
    // In turn: an end long past, so ready; 25 minutes still to run; not started. The fourth begins
    // again with the first.
    if (own) own.end = [1, clock.now() + 25 * 60_000, 0][i % 3] ?? 0;
  }
  part.hints = [1, 5];
});
