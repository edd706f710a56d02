/*
 * Runs the draws of a festival: stones, wishes that fill bags, prayers with a daily lock, and
 * trials with tasks. The edition a player is in picks the table rows. Luck, bag fill and incense
 * are kept for the week and the lock's tries for the day, while its digits belong to the whole
 * world. A draw takes the gathered luck, stores what comes back and, if it succeeded, sends the
 * new state before its own answer.
 */
import { festivalItems } from "../../content/festivals";
import type { RowOf } from "../../content/table";
import * as messages from "../../src/modules/cizhouDraw/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import type { Player } from "../game/Player";
import { dayPart, days, weekPart, weeks } from "../game/periods";
import { NO_ROOM, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { worldPart } from "../game/World";
import { give, hasRoom } from "./bag";
import { deed } from "./deeds";
import { festivalDraw } from "./festivalDraws";
import { FestivalTasks, taskInfo } from "./festivalTasks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { luck, winsOf, won } from "./lottery";
import { editionOf, tellsWithActivities } from "./schedule";
import { sendsUnclaimed } from "./unclaimed";

const [STONES, WISHES, GOD, TRIALS] = [86003, 86002, 86004, 902244];

/** What the draws have gathered for a player this week: luck by kind of stone, bags in percent, incense. */
const gathered = weekPart("festivalDraws", () => ({
  luck: {} as Record<number, number>,
  bags: {} as Record<number, number>,
  incense: 0,
}));

/** The latest wins of the best prizes, those of all players or the player's own. */
const winsFor = (player: Player, kind: string, best: readonly number[], own = false): messages.Win[] =>
  winsOf(player, kind, best)
    .filter(([name]) => !own || name === player.role.name)
    .map(([name, id, count]) => [name, [[id, count]]]);

// ---- stones

const stonesFor = (player: Player): readonly RowOf<"operation_game_egg">[] =>
  DataCfg.rows("operation_game_egg").filter(({ templateId }) => templateId === editionOf(player));

function tellStones(player: Player): void {
  // Kinds not drawn this week have no entry and show 0.
  const values = stonesFor(player).map(({ id }) => [id, gathered(player).luck[id] ?? 0] as const);
  player.send(messages.eggs, [editionOf(player), 0, weeks().end, values]);
}
tellsWithActivities(STONES, tellStones);

function tellStoneWins(player: Player): void {
  // Each row names its own best prizes; the wins of all kinds are shown in one list.
  const best = stonesFor(player).flatMap(({ bigaward }) => bigaward.map(([id]) => id));
  player.send(messages.wins, [winsFor(player, "festivalEgg", best), 0]);
}
answer(messages.askWins, (player) => isFunctionOpen(player, STONES) && tellStoneWins(player));

answer(messages.drawEgg, (player, [kind, times]) => {
  const row = stonesFor(player).find(({ id }) => id === kind);
  // Checked before the draw, so nothing is spent on a kind that isn't in this edition.
  if (!row || !isFunctionOpen(player, STONES)) {
    player.send(messages.eggDrawn, [REFUSED, times, []]);
    return;
  }
  const part = gathered(player).luck;
  const drawn = festivalDraw(player, { kind: "festivalEgg", row, times, luck: [part[kind] ?? 0, row.luckyPool] });
  // Stored whatever the code is, so a failed draw must hand back a usable luck as well.
  part[kind] = drawn.luck;
  if (drawn.code === 0) {
    tellStones(player);
    tellStoneWins(player);
  }
  player.send(messages.eggDrawn, [drawn.code, times, drawn.rewards]);
});

// ---- wishes

const FULL = 100;
/** How much of a bag a wish may fill, in percent; the later bags fill more slowly. */
const [FILL, SLOWER] = [12, 4];

const bagsFor = (player: Player): readonly RowOf<"operation_game_bottle">[] =>
  DataCfg.rows("operation_game_bottle").filter(({ templateId }) => templateId === editionOf(player));

const bestOf = (bags: readonly RowOf<"operation_game_bottle">[]): readonly number[] =>
  bags.flatMap(({ bigaward }) => bigaward.map(([id]) => id));

function tellWishes(player: Player): void {
  const bags = bagsFor(player);
  const values = bags.map(({ id }) => [id, gathered(player).bags[id] ?? 0] as const);
  player.send(messages.wishes, [editionOf(player), 0, weeks().end, values]);
  player.send(messages.wishWins, [winsFor(player, "festivalWish", bestOf(bags))]);
}
tellsWithActivities(WISHES, tellWishes);
answer(messages.askWishes, (player) => isFunctionOpen(player, WISHES) && tellWishes(player));

answer(messages.drawWish, (player, [times]) => {
  const bags = bagsFor(player);
  const [first] = bags;
  if (!first || !isFunctionOpen(player, WISHES)) {
    player.send(messages.wishDrawn, [REFUSED, times, []]);
    return;
  }
  // The first bag's row stands for all of them. Its best prizes are taken out, since those come
  // from opening full bags and not from the draw itself.
  const drawn = festivalDraw(player, { kind: "festivalWish", row: { ...first, bigaward: [] }, times });
  if (drawn.code === 0) {
    const filled = gathered(player).bags;
    for (let i = 0; i < times; i++) {
      // Each wish fills one bag at random: with three bags a roll of 0.5 gives 1.5 and so place 1,
      // which gains 12 - 4 = 8 percent. Place 0 gains 12 and place 2 gains 4.
      const place = Math.floor(luck.roll() * bags.length);
      const bag = bags[place];
      if (bag) filled[bag.id] = (filled[bag.id] ?? 0) + FILL - SLOWER * place;
    }
    tellWishes(player);
  }
  player.send(messages.wishDrawn, [drawn.code, times, drawn.rewards]);
});

// Who hasn't chosen in time gets the first of a full bag's prizes.
sendsUnclaimed(weeks(), "盛典福袋", (player) =>
  bagsFor(player).flatMap(({ id, bigaward: [first] }) => {
    // Only whole bags count: 250 percent makes 2, so the first prize comes twice and the other 50
    // percent bring nothing.
    const full = Math.floor((gathered(player).bags[id] ?? 0) / FULL);
    return first && full > 0 ? [[first[0], first[1] * full] as const] : [];
  }),
);

function openBag(player: Player, id: number, itemId: number, count: number): number {
  const bag = bagsFor(player).find((one) => one.id === id);
  const prize = bag?.bigaward.find(([item]) => item === itemId);
  const filled = gathered(player).bags;
  // What remains after opening: 250 percent less 2 bags leaves 50. A negative rest means too few
  // full bags, and a count below 1 is refused because it would not empty anything.
  const left = (filled[id] ?? 0) - FULL * count;
  if (!prize || count < 1 || left < 0 || !isFunctionOpen(player, WISHES)) return REFUSED;
  const reward = [[prize[0], prize[1] * count]] as const;
  // Comes before the fill is taken, so a full bag of items costs the player nothing.
  if (!hasRoom(player, reward)) return NO_ROOM;
  filled[id] = left;
  give(player, reward, TOLD);
  // Under the same name as the draws, and before tellWishes, so that the list sent there can show
  // this win.
  won(player, "festivalWish", bestOf(bagsFor(player)), reward);
  tellWishes(player);
  return 0;
}
answer(messages.openBag, (player, [id, itemId, count]) => {
  player.send(messages.bagOpened, [openBag(player, id, itemId, count)]);
});

// ---- the god, and the lock whose digits all players know together

const [DIGITS, TRIES] = [4, 10];
const tried = dayPart("festivalLock", () => ({ times: 0, isOpen: false }));
const secret = worldPart("festivalLock", () => ({ day: "", digits: [] as number[] }));

function digitsOfToday(): readonly number[] {
  // Made by the first call of a day and kept with the day's name. Everyone who asks later that day
  // gets the same digits.
  const part = secret();
  if (part.day !== days().name) {
    // The remainder turns a 10 into 0, should a roll ever reach 1; a roll of 0.73 gives 7. Digits
    // may repeat.
    const digits = Array.from({ length: DIGITS }, () => Math.floor(luck.roll() * 10) % 10);
    Object.assign(part, { day: days().name, digits });
  }
  return part.digits;
}

/** Each player knows one of them. */
function clueOf({ id }: Player): messages.Clue {
  // Four players with consecutive ids know the whole lock together. Id 1007 leaves 3, so that
  // player gets the last digit, shown as place 4.
  const place = id % DIGITS;
  return [place + 1, digitsOfToday()[place] ?? 0];
}

const godFor = (player: Player): RowOf<"operation_game_god"> | null =>
  DataCfg.getCfgById("operation_game_god", editionOf(player));

function tellGod(player: Player): void {
  const { times, isOpen } = tried(player);
  // An open lock shows no tries left, however few were used.
  player.send(messages.god, [editionOf(player), gathered(player).incense, isOpen ? 0 : TRIES - times]);
}
tellsWithActivities(GOD, tellGod);
answer(messages.askGod, (player) => isFunctionOpen(player, GOD) && tellGod(player));

const [OF_ALL, OWN] = [0, 1];
function tellGodWins(player: Player, kind: number): void {
  const best = godFor(player)?.bigaward.map(([id]) => id) ?? [];
  player.send(messages.godWins, [kind, winsFor(player, "festivalGod", best, kind === OWN)]);
}
answer(messages.askGodWins, (player, [kind]) => tellGodWins(player, kind));

answer(messages.pray, (player, [, times]) => {
  const row = godFor(player);
  if (!row || !isFunctionOpen(player, GOD)) {
    player.send(messages.prayed, [REFUSED, []]);
    return;
  }
  const part = gathered(player);
  const drawn = festivalDraw(player, { kind: "festivalGod", row, times, luck: [part.incense, row.luckyPool] });
  // One number for the whole edition, unlike the stones, which gather luck by kind.
  part.incense = drawn.luck;
  if (drawn.code === 0) {
    tellGod(player);
    // A win can belong in both lists, so both are sent again.
    for (const kind of [OF_ALL, OWN]) tellGodWins(player, kind);
  }
  player.send(messages.prayed, [drawn.code, drawn.rewards]);
});

/** To who opens the lock of the day. */
const { stones, wish, incense } = festivalItems;
const LOCK_BRINGS = [
  [stones[2], 2],
  [wish, 5],
  [incense, 10],
] as const;

answer(messages.tryLock, (player, digits) => {
  const part = tried(player);
  // A closed function, an open lock and used up tries all get the same answer.
  if (!isFunctionOpen(player, GOD) || part.isOpen || part.times >= TRIES) {
    player.send(messages.lockTried, [NOTHING_LEFT, 0]);
    return;
  }
  // Counts digits that are right in their own place: for 1 2 3 4, a guess of 1 3 2 4 has 2. Right
  // digits elsewhere give no hint.
  const right = digitsOfToday().filter((digit, i) => digit === digits[i]).length;
  const opens = right === DIGITS;
  // Returns before the try is counted, so the player can make room and enter the same digits
  // again.
  if (opens && !hasRoom(player, LOCK_BRINGS)) {
    player.send(messages.lockTried, [NO_ROOM, right]);
    return;
  }
  part.times++;
  part.isOpen = opens;
  if (opens) give(player, LOCK_BRINGS, TOLD);
  tellGod(player);
  player.send(messages.lockTried, [0, right]);
});

// ---- trials

const shared = deed("festivalShare");
const hasShared = dayPart("festivalShare", () => ({ isDone: false }));
const trials = new FestivalTasks({
  name: "festivalTrials",
  funcId: TRIALS,
  title: "天神历练",
  rows: () => DataCfg.rows("operation_god_task"),
});

function tellTrials(player: Player): void {
  const infos = trials.records(player).map((record) => {
    // A task whose row is gone is shown with a need of 0.
    return [record[0], taskInfo(record, DataCfg.getCfgById("operation_god_task", record[0])?.need ?? 0)] as const;
  });
  player.send(messages.trials, [infos, weeks().end, clueOf(player)]);
}
tellsWithActivities(TRIALS, tellTrials);
trials.onProgress(tellTrials);
answer(messages.askTrials, (player) => isFunctionOpen(player, TRIALS) && tellTrials(player));
answer(messages.claimTrial, (player, [taskId]) => {
  // The client names a task by its taskID, while dueOf wants the id of the row. An unknown task is
  // passed on as null, and pay decides the code.
  const row = trials.rowsFor(player).find(({ taskID }) => taskID === taskId);
  const code = trials.pay(player, [row ? trials.dueOf(player, row.id) : null]);
  if (code === 0) tellTrials(player);
  player.send(messages.trialClaimed, [code]);
});
answer(messages.clueShared, (player) => {
  // Only the first share of a day counts as a deed, but later ones are still answered with 0.
  const isFirst = isFunctionOpen(player, TRIALS) && !hasShared(player).isDone;
  if (isFirst) {
    hasShared(player).isDone = true;
    shared(player);
  }
  player.send(messages.shareCounted, [0]);
});

veteran((player) => {
  const part = gathered(player);
  // Close to the end of the pool: one of 200 starts at 170.
  for (const { id, luckyPool } of stonesFor(player)) part.luck[id] = Math.floor(luckyPool * 0.85);
  part.incense = 260;
  const tickets = [...stones, wish, incense].map((id) => [id, 120] as const);
  give(player, tickets, 0);
  if (player.role.account === BACHELOR) return;
  // By place in the table: the first bag can be opened twice, the next two are only partly filled,
  // and further ones are empty.
  for (const [i, { id }] of bagsFor(player).entries()) part.bags[id] = [250, 60, 35][i] ?? 0;
});
