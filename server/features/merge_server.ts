/*
 * Runs the activities that are renewed every week: packs, a wheel, a hunt with rebates and a
 * ranking, and a challenge that guilds work on together. What a player does in the week is kept in
 * own, and what a guild reaches in efforts, which effortOf clears at its first use in a new week.
 * Buying and drawing check the function and the room in the bag before anything is paid. Deeds
 * reach the guild through a pair of hooks, one before and one after the deed, and earned rewards
 * that nobody took are collected for a letter.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { MILESTONE, TASK } from "../../src/modules/config/familyTables";
import * as messages from "../../src/modules/merge_server/messages";
import { INGOT } from "../../src/modules/player/currencies";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { eachPerson, personOf } from "../game/people";
import { weekPart, weeks } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_FEW, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { worldPart } from "../game/World";
import { countOf, give, hasRoom, spend } from "./bag";
import { beforeDeed, doneSince, onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { type Guild, guildOf, guilds } from "./guilds";
import { pick, winsOf, won } from "./lottery";
import { paysPlaces } from "./paysPlaces";
import { pay } from "./purse";
import { rankings } from "./rankedBy";
import { tellsWithActivities } from "./schedule";
import { ALL_SERVERS } from "./standings";
import { sendsUnclaimed } from "./unclaimed";

type Items = readonly (readonly [itemId: number, count: number])[];
const [CHALLENGE, HUNT, WHEEL, GIFTS] = [902474, 902468, 902470, 902472];
/** The bag opens a window of the hunt's own for these gains. */
const FROM_HUNT = 350;
const SILENT = 0;
const left = (): number => weeks().end - clock.now();

/** All of it begins anew with each week. */
const own = weekPart("mergeServer", () => ({
  /** He has been there while it ran. */
  isThere: false,
  gifts: {} as Record<number, number>,
  wish: 0,
  special: 0,
  big: [] as number[],
  luck: 0,
  won: {} as Record<number, number>,
  draws: 0,
  rebates: [] as number[],
  claimed: [] as number[],
}));

// ---- packs

const tellGifts = (player: Player): void => {
  // Object keys are strings, so the ids are turned back into numbers for the message.
  const bought = Object.entries(own(player).gifts).map(([id, times]) => [Number(id), times] as const);
  player.send(messages.gifts, [left(), bought]);
};
answer(messages.askGifts, tellGifts);

answer(messages.buyGift, (player, [id]) => {
  const row = DataCfg.getCfgById("merge_gift", id);
  const { gifts } = own(player);
  const sell = (): number => {
    if (!row || !isFunctionOpen(player, GIFTS)) return REFUSED;
    if ((gifts[id] ?? 0) >= row.limit) return SOLD_OUT;
    if (!hasRoom(player, row.award)) return NO_ROOM;
    // A pack with a price of 0 is given without payment, but still counts towards its limit.
    if (row.price > 0 && !pay(player, [[INGOT, row.price]])) return TOO_POOR;
    gifts[id] = (gifts[id] ?? 0) + 1;
    give(player, row.award, TOLD);
    return 0;
  };
  player.send(messages.giftBought, [sell()]);
});

// ---- the wheel

const PRICES = 773001;
/**
 * Leads from the number of turns to the place of their price in the list: one turn takes the first
 * price, ten turns the second. Another number has no entry and is refused.
 */
const WAYS: Readonly<Record<number, number>> = { 1: 0, 10: 1 };
const wishes = (): Items => DataCfg.rows("merge_xunbao")[0]?.specialAward ?? [];

const tellTurn = (player: Player): void => player.send(messages.turn, [left(), own(player).wish]);
answer(messages.askTurn, tellTurn);
answer(messages.chooseWish, (player, [itemId]) => {
  // An item that isn't offered leaves the earlier wish in place, and the reply shows the wish that
  // holds.
  if (wishes().some(([id]) => id === itemId)) own(player).wish = itemId;
  tellTurn(player);
});

answer(messages.drawTurn, (player, [times]) => {
  const refuse = (code: number): void => player.send(messages.turnDrawn, [code, [], []]);
  const way = WAYS[times];
  // The index -1 finds nothing in an array, so an unknown number of turns has no price instead of
  // somebody else's.
  const price = BlendCfg.instance.getIntParam(PRICES)?.[way ?? -1];
  const wish = wishes().find(([id]) => id === own(player).wish);
  if (way === undefined || price === undefined || !wish || !isFunctionOpen(player, WHEEL)) return refuse(REFUSED);
  const rows = DataCfg.rows("merge_turn");
  // Drawn before the payment, because the room in the bag is checked for these very prizes. On a
  // refusal they are dropped, and nothing has been changed.
  const drawn = Array.from({ length: times }, () => pick(rows)).filter((row) => row !== null);
  // One field has nothing of its own: it brings the wish.
  const prizes = drawn.flatMap(({ reward }): Items => (reward.length > 0 ? reward : [wish]));
  if (!hasRoom(player, prizes)) return refuse(NO_ROOM);
  if (!pay(player, [[INGOT, price]])) return refuse(TOO_POOR);
  give(player, prizes, SILENT);
  // The row is found by identity, so drawn must hold the table's own rows and not copies of them.
  player.send(messages.turnDrawn, [0, drawn.map((row) => rows.indexOf(row)), prizes]);
});

// ---- the hunt

const [LOTTERY, POINTS_EACH, MOST_DRAWS, RANKING] = ["mergeHunt", 10, 10, 35];
const huntRows = () => DataCfg.rows("merge_xunbao");
/**
 * The offer comes from the last row whose list isn't empty; without such a row there is nothing to
 * choose.
 */
const candidates = (kind: "specialAward" | "bigAward") =>
  huntRows().findLast((row) => row[kind].length > 0)?.[kind] ?? [];
const best = (): number[] => [...candidates("specialAward"), ...candidates("bigAward")].map(([id]) => id);
const keyOf = (): readonly [itemId: number, count: number] => {
  const [itemId = 0, count = 1] = DataCfg.getCfgById("merge_xunbao_oper", 1)?.condition ?? [];
  return [itemId, count];
};
const isUsedUp = (player: Player, itemId: number): boolean => {
  // The third entry of a big prize is its limit for the week, and 0 means none. With a limit of 2,
  // the prize is used up after two wins.
  const [, , limit = 0] = candidates("bigAward").find(([id]) => id === itemId) ?? [];
  return limit > 0 && (own(player).won[itemId] ?? 0) >= limit;
};

function tellHunt(player: Player): void {
  // Renamed here because won is also the imported function that reports prizes to the lottery.
  const { special, big, luck, won: times } = own(player);
  const wins = Object.entries(times).map(([id, count]) => [Number(id), count] as const);
  player.send(messages.hunt, [left(), special, big, luck, wins]);
}
answer(messages.askHunt, tellHunt);
answer(messages.askHuntLog, (player) => {
  player.send(messages.huntLog, [winsOf(player, LOTTERY, best()).map(([name, itemId]) => [name, itemId] as const)]);
});

answer(messages.chooseSpecial, (player, [itemId]) => {
  const isOffered = candidates("specialAward").some(([id]) => id === itemId) && isFunctionOpen(player, HUNT);
  if (isOffered) own(player).special = itemId;
  player.send(messages.specialChosen, [isOffered ? 0 : REFUSED]);
});
answer(messages.chooseBig, (player, [itemIds]) => {
  const known = candidates("bigAward").map(([id]) => id);
  // The comparison of sizes refuses a list that names a prize twice. A refused choice leaves the
  // earlier one as it was.
  const isFit =
    new Set(itemIds).size === itemIds.length && itemIds.every((id) => known.includes(id) && !isUsedUp(player, id));
  const isOffered = isFit && itemIds.length > 0 && isFunctionOpen(player, HUNT);
  if (isOffered) own(player).big = [...itemIds];
  player.send(messages.bigChosen, [isOffered ? 0 : REFUSED]);
});

const BIG_WEIGHT = 15;

/** Luck grows with each draw; at its top the chosen special prize comes, and it begins anew. */
function drawOne(player: Player): readonly [itemId: number, count: number] | null {
  const part = own(player);
  const top = huntRows().at(-1)?.grade[1] ?? 1;
  // Rebates and the ranking are reckoned from this number, so a draw must count whatever it
  // brings.
  part.draws++;
  // Luck rises before it is compared: if the top is 100, a draw at 99 reaches it, brings the
  // special prize without any weights and leaves luck at 0.
  if (++part.luck >= top) {
    part.luck = 0;
    const special = candidates("specialAward").find(([id]) => id === part.special);
    return special ? [special[0], special[1]] : null;
  }
  // Both bounds belong to the grade, and the first row that fits is taken.
  const grade = huntRows().find(({ grade: [least = 0, most = 0] }) => least <= part.luck && part.luck <= most);
  const usual = (grade?.award ?? []).map(([itemId, count, weight]) => ({ itemId, count, weight }));
  // Chosen prizes join the usual ones until they are used up. Their third entry is a limit and not
  // a weight, so they all get BIG_WEIGHT.
  const big = candidates("bigAward")
    .filter(([id]) => part.big.includes(id) && !isUsedUp(player, id))
    .map(([itemId, count]) => ({ itemId, count, weight: BIG_WEIGHT }));
  const row = pick([...usual, ...big]);
  return row ? [row.itemId, row.count] : null;
}

answer(messages.drawHunt, (player, [times]) => {
  const part = own(player);
  const [key, count] = keyOf();
  const draw = (): readonly [number, Items] => {
    // One chosen big prize that can still be won is enough; if all of them are used up, the player
    // has to choose again.
    const isChosen = part.special > 0 && part.big.some((id) => !isUsedUp(player, id));
    if (times < 1 || times > MOST_DRAWS || !isChosen || !isFunctionOpen(player, HUNT)) return [REFUSED, []];
    // What will be drawn isn't known before the keys are spent, so the room is checked with the
    // first of the best prizes, one of each.
    const largest = best().map((id): readonly [number, number] => [id, 1]);
    if (!hasRoom(player, largest.slice(0, times))) return [NO_ROOM, []];
    if (!spend(player, [[key, count * times]])) return [TOO_FEW, []];
    // The draws run one after another on the same luck. The special prize can come in the middle
    // of ten, and the rest then go on from 0.
    const prizes = Array.from({ length: times }, () => drawOne(player)).filter((prize) => prize !== null);
    for (const [id] of prizes) if (best().includes(id)) part.won[id] = (part.won[id] ?? 0) + 1;
    give(player, prizes, FROM_HUNT);
    won(player, LOTTERY, best(), prizes);
    return [0, prizes];
  };
  player.send(messages.huntDrawn, [...draw()]);
});

const rebateRows = () => DataCfg.rows("merge_rebate");
function rebateState(player: Player, { id, need }: { readonly id: number; readonly need: number }): ClaimState {
  if (own(player).rebates.includes(id)) return ClaimState.claimed;
  // Draws aren't used up by a claim: with 40 draws, every rebate that needs 40 or fewer is ready
  // until it is claimed.
  return own(player).draws >= need ? ClaimState.ready : ClaimState.notYet;
}
const tellRebate = (player: Player): void =>
  player.send(messages.huntRebate, [rebateRows().map((row) => [row.id, rebateState(player, row)] as const)]);
answer(messages.askHuntRebate, tellRebate);
answer(messages.claimHuntRebate, (player, [id]) => {
  const row = rebateRows().find((one) => one.id === id);
  const isDue = row && isFunctionOpen(player, HUNT) && rebateState(player, row) === ClaimState.ready;
  const code = !isDue ? REFUSED : hasRoom(player, row.award) ? 0 : NO_ROOM;
  if (row && code === 0) {
    own(player).rebates.push(id);
    give(player, row.award, TOLD);
  }
  player.send(messages.huntRebateClaimed, [code]);
});

const habits = rolePart("mergeHabits", () => ({ points: 0 }));
eachPerson((person, place) => {
  // Place 0 gets 900 points and place 10 gets 600; from place 30 on it is 0.
  habits(person).points = Math.max(0, 900 - 30 * place);
});
// Whoever has no such points is ranked by his draws: 40 draws give 400.
rankings.set(RANKING, (player) => habits(player).points || own(player).draws * POINTS_EACH);
paysPlaces({ rankType: RANKING, period: weeks(), together: [ALL_SERVERS] });

// ---- the challenge of the guilds

interface Effort {
  /** By tasks. */
  readonly counts: Record<number, number>;
  /** By members. */
  readonly members: Record<number, number>;
}
const efforts = worldPart("mergeChallenge", () => ({ week: 0, guilds: {} as Record<string, Effort> }));
const done = rolePart("mergeDeeds", () => ({ counted: {} as Record<string, number> }));

function effortOf({ id }: Guild): Effort {
  const part = efforts();
  // The first use in a new week drops the efforts of all guilds at once, so they should be reached
  // through here and not straight from efforts.
  if (part.week !== weeks().begin) Object.assign(part, { week: weeks().begin, guilds: {} });
  return (part.guilds[id] ??= { counts: {}, members: {} });
}
const rowsOf = (kind: number) => DataCfg.rows("family_challenge").filter((row) => row.kind === kind);
const countOfTask = (guild: Guild, id: number): number => effortOf(guild).counts[id] ?? 0;

/** The guilds of the server's own people work on, the first ones most. */
const HOUR = 3_600_000;
function pointsOf(guild: Guild): number {
  // A task brings its points when its target is reached, and nothing before that. The server's own
  // people add a point an hour each: 10.5 hours with three of them give 31, rounded down.
  const reached = rowsOf(TASK).filter(({ id, target }) => countOfTask(guild, id) >= target);
  const hours = (clock.now() - weeks().begin) / HOUR;
  const others = guild.members.filter(({ id }) => (personOf(id)?.role.account ?? "") === "").length;
  return reached.reduce((sum, { specialReward }) => sum + specialReward, 0) + Math.floor(hours * others);
}

beforeDeed.push((player) => {
  const { counted } = done(player);
  // Notes the total before the deed is counted, so that the very first deed already shows as
  // progress. A number noted earlier is kept.
  if (isFunctionOpen(player, CHALLENGE)) for (const { deed } of rowsOf(TASK)) counted[deed] ??= doneSince(player, deed);
});
onDeed.push((player, name) => {
  const tasks = rowsOf(TASK).filter(({ deed }) => deed === name);
  if (tasks.length === 0 || !isFunctionOpen(player, CHALLENGE)) return;
  const { counted } = done(player);
  const all = doneSince(player, name);
  // With 120 noted and 150 done now, 30 are new. Without a noted number the difference is 0.
  const more = all - (counted[name] ?? all);
  // Moved on even for somebody without a guild, so what he does alone isn't credited to a guild he
  // joins later.
  counted[name] = all;
  const guild = guildOf(player);
  if (!guild || more <= 0) return;
  const { counts, members } = effortOf(guild);
  for (const { id, target, specialReward } of tasks) {
    const before = countOfTask(guild, id);
    // The member is credited just with what the guild could still use. At 90 of 100, 30 more fill
    // the last 10, and with a specialReward of 50 he gets 10 * 50 / 100 = 5 points.
    counts[id] = Math.min(target, before + more);
    members[player.id] = (members[player.id] ?? 0) + ((counts[id] - before) * specialReward) / target;
  }
  if (player.session) tellChallenge(player);
});

function tellChallenge(player: Player): void {
  const guild = guildOf(player);
  const counts = guild ? rowsOf(TASK).map(({ id }) => [id, countOfTask(guild, id)] as const) : [];
  player.send(messages.challenge, [
    left(),
    guild?.name ?? "",
    guild ? pointsOf(guild) : 0,
    own(player).claimed,
    counts,
  ]);
}
answer(messages.askChallenge, tellChallenge);

answer(messages.claimChallenge, (player, [id]) => {
  const guild = guildOf(player);
  const row = DataCfg.getCfgById("family_challenge", id);
  // For a milestone, specialReward is the number of points the guild must have; for a task, it is
  // what the task brings, and the count is compared with the target.
  const isReached =
    !!guild &&
    !!row &&
    (row.kind === MILESTONE ? pointsOf(guild) >= row.specialReward : countOfTask(guild, id) >= row.target);
  const isDue = isReached && !own(player).claimed.includes(id) && isFunctionOpen(player, CHALLENGE);
  const code = !isDue ? REFUSED : hasRoom(player, row?.reward ?? []) ? 0 : NO_ROOM;
  if (row && code === 0) {
    // Claims are kept by player, so each member takes the reward for himself.
    own(player).claimed.push(id);
    give(player, row.reward, TOLD);
  }
  player.send(messages.challengeClaimed, [code]);
});

answer(messages.askGuildPlaces, (player) => {
  // The points are worked out once for each guild before sorting, and the new array leaves the
  // guilds' own order alone.
  const all = [...guilds.on(player.role.serverId)].map((guild) => [guild.name, pointsOf(guild)] as const);
  const places = all
    .sort(([, a], [, b]) => b - a)
    .map(([name, points], i): messages.GuildPlace => [i + 1, name, points]);
  player.send(messages.guildPlaces, [places]);
});

answer(messages.askMemberPlaces, (player) => {
  const guild = guildOf(player);
  const hours = (clock.now() - weeks().begin) / HOUR;
  const members = (guild?.members ?? []).map(({ id }, i) => {
    const isSample = (personOf(id)?.role.account ?? "") === "";
    // For sample members the points are worked out for this list and stored nowhere: after 10
    // hours the first in the guild's list has 10 and the fifth 10 / (1 + 4 / 4) = 5.
    const points = isSample ? hours / (1 + i / 4) : guild ? (effortOf(guild).members[id] ?? 0) : 0;
    return { id, name: personOf(id)?.role.name ?? "", points: Math.round(points) };
  });
  // The filter sees rounded points, so a member with less than half a point isn't listed.
  const places = members
    .filter(({ points }) => points > 0)
    .sort((a, b) => b.points - a.points)
    .map(({ id, name, points }, i): messages.MemberPlace => [id, 0, name, 0, i + 1, points]);
  player.send(messages.memberPlaces, [places]);
});

/** What was reached together and not taken comes by letter when the week ends. */
sendsUnclaimed(weeks(), "合服盛典", (player) => {
  const guild = guildOf(player);
  const { claimed, rebates, isThere } = own(player);
  // Somebody who wasn't told of the activities during the week gets nothing, whatever his guild
  // has reached.
  if (!isThere) return [];
  // The conditions are those of claimChallenge and rebateState, and have to change along with
  // them.
  const reached = guild
    ? DataCfg.rows("family_challenge").filter(({ id, kind, specialReward, target }) => {
        if (claimed.includes(id)) return false;
        return kind === MILESTONE ? pointsOf(guild) >= specialReward : countOfTask(guild, id) >= target;
      })
    : [];
  const draws = rebateRows().filter((row) => !rebates.includes(row.id) && own(player).draws >= row.need);
  return [...reached.flatMap(({ reward }) => reward), ...draws.flatMap(({ award }) => award)];
});

tellsWithActivities(CHALLENGE, (player) => {
  // The mark that the letter at the end of the week asks for; it is set here, when the player is
  // told of the activities.
  own(player).isThere = true;
  for (const tell of [tellChallenge, tellHunt, tellRebate, tellTurn, tellGifts]) tell(player);
});

/** Both prizes are chosen, and he has keys for seven draws. */
veteran((player) => {
  const [key, count] = keyOf();
  const [special] = candidates("specialAward");
  const big = candidates("bigAward").slice(0, 2);
  Object.assign(own(player), { special: special?.[0] ?? 0, big: big.map(([id]) => id), luck: 40, draws: 40 });
  own(player).wish = special?.[0] ?? 0;
  // Fills the keys up and doesn't add to them blindly: at 2 keys a draw with 5 in the bag, 14 - 5
  // = 9 are given.
  const missing = 7 * count - countOf(player, key);
  if (missing > 0) give(player, [[key, missing]], SILENT);
});
