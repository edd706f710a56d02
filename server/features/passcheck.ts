/*
 * Runs the battle passes: it works out which levels a player has reached, sends him the state,
 * sells the gold token and pays the awards. Nothing stores a reached level; levelOf derives it on
 * demand from gates, player level or deeds, and awardsOf joins it with the claims that were kept.
 * Requests, purchases and the hooks for gates, attributes and deeds all end in tell, which also
 * remembers how many levels it sent, so that tellNews can stay silent until there are more. Claims
 * and the letters for unclaimed awards both take their gains from dueOf.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { AwardState } from "../../src/modules/pass_token/messages";
import { type BattlePass, battlePasses, TOMB_PASS } from "../../src/modules/passcheck/battlePasses";
import * as messages from "../../src/modules/passcheck/messages";
import { summed } from "../../src/utils/summed";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { monthPart, months } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { onAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { beforeDeed, doneSince, onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { LISTED } from "./gains";
import { onGate, passedGates } from "./gates";
import { growth } from "./player";
import { sells, timesBought } from "./recharge";
import { sendsUnclaimed } from "./unclaimed";

/** The levels whose awards were claimed, by pass. */
type Claimed = Record<number, { normal: number[]; extra: number[] }>;

/**
 * Claims of passes that aren't monthly stay here. Monthly passes use the same shape in the part
 * below, and claimedOf chooses between the two.
 */
const lasting = rolePart("passcheck", () => ({ claimed: {} as Claimed }));
/** What had been done when the month began for the player. */
const ofMonth = monthPart("passcheckMonth", () => ({
  claimed: {} as Claimed,
  before: null as Record<string, number> | null,
}));

const DEEDS = ["boss", "copy"];
/**
 * The first call in a month stores the totals so far, and later calls return that same record.
 * With 3 bosses killed before and 2 after, doneSince gives 2 for the month. If the record were
 * first made after a deed, that deed would be missing from the count.
 */
function before(player: Player): Record<string, number> {
  const month = ofMonth(player);
  return (month.before ??= Object.fromEntries(DEEDS.map((name) => [name, doneSince(player, name)])));
}
// Nothing that is done may come before the month has begun.
beforeDeed.push(before);

const thisMonth = (name: string) => (player: Player) => doneSince(player, name, before(player)[name]);
/**
 * A pass without an entry here counts as level 0 in awardsOf and tell, so no level above 0 can be
 * claimed from it.
 */
const levelOf: Readonly<Record<number, (player: Player) => number>> = {
  [TOMB_PASS]: passedGates,
  185001: (player) => growth(player).level,
  186001: thisMonth("boss"),
  423001: thisMonth("copy"),
};

const passOf = (id: number): BattlePass | undefined => battlePasses.find((pass) => pass.id === id);
const rowsOf = (id: number) => DataCfg.rows("pass_level").filter(({ passId }) => passId === id);

/**
 * Makes the entry on first use and returns the stored object itself, not a copy: claim pushes into
 * its lists and the veteran setup replaces one of them.
 */
function claimedOf(player: Player, { id, isMonthly }: BattlePass): Claimed[number] {
  const { claimed } = isMonthly ? ofMonth(player) : lasting(player);
  return (claimed[id] ??= { normal: [], extra: [] });
}

/**
 * The token is a purchase whose index is the pass id. A monthly pass counts purchases since the
 * month began, so its token lapses with the month; for other passes one purchase lasts for good.
 */
const hasToken = (player: Player, { id, isMonthly }: BattlePass): boolean =>
  timesBought(player, id, isMonthly ? months.begin : 0) > 0;

/**
 * Gives one [level, plain state, extra state] for each level reached. At 36, with rows for 25, 30
 * and 35, that makes three entries. An empty award list shows as claimed, so nothing ever waits
 * there. The extra state is claimable even without the token; dueOf is what holds it back.
 */
function awardsOf(player: Player, pass: BattlePass): messages.PassAward[] {
  const reached = levelOf[pass.id]?.(player) ?? 0;
  const { normal, extra } = claimedOf(player, pass);
  const stateOf = (list: readonly number[], level: number): number =>
    list.includes(level) ? AwardState.claimed : AwardState.claimable;
  return rowsOf(pass.id)
    .filter(({ level }) => level <= reached)
    .map(({ level, award, extraAward }) => [
      level,
      award.length > 0 ? stateOf(normal, level) : AwardState.claimed,
      extraAward.length > 0 ? stateOf(extra, level) : AwardState.claimed,
    ]);
}

/** How many levels of each pass the player has heard of. */
const told = new WeakMap<Player, Map<number, number>>();

function tell(player: Player, pass: BattlePass): void {
  const awards = awardsOf(player, pass);
  const known = told.get(player) ?? new Map<number, number>();
  // The number of reached levels is stored with every message, whatever caused it. Without this
  // tellNews would repeat levels that a reply has already shown.
  told.set(player, known.set(pass.id, awards.length));
  const progress = [[pass.id, levelOf[pass.id]?.(player) ?? 0, 0] as const];
  const end = pass.isMonthly ? months.end : 0;
  player.send(messages.battlePass, [progress, awards, hasToken(player, pass), pass.id, end]);
}

/** Tells of a pass whenever another of its levels is reached. */
function tellNews(player: Player): void {
  if (!player.session) return;
  for (const pass of battlePasses) {
    const known = told.get(player)?.get(pass.id);
    // Only passes that were told before are followed. Going from 3 reached levels to 4 sends one
    // message, and as tell then stores 4, further deeds within that level send nothing.
    if (known !== undefined && awardsOf(player, pass).length > known) tell(player, pass);
  }
}
onGate.push(tellNews);
onAttributes.push(tellNews);
onDeed.push((player, name) => {
  if (DEEDS.includes(name)) tellNews(player);
});
keepsTold((player) => {
  for (const pass of battlePasses) tell(player, pass);
});

/** Passes that don't run are asked for, too. */
answer(messages.askBattlePass, (player, [id]) => {
  const pass = passOf(id);
  if (pass) tell(player, pass);
  else player.send(messages.battlePass, [[], [], false, id, 0]);
});

sells((index) => passOf(index) !== undefined, {
  refusal(player, index) {
    const pass = passOf(index);
    // A held token blocks a second purchase, and 0 lets it go ahead. For a monthly pass the sale
    // opens again once the month has turned.
    return pass && hasToken(player, pass) ? SOLD_OUT : 0;
  },
  bought(player, index) {
    const pass = passOf(index);
    if (pass) tell(player, pass);
  },
});

/** The levels that wait, without and with the gold token, and all that they bring. */
function dueOf(player: Player, pass: BattlePass) {
  const awards = awardsOf(player, pass);
  // The place is the position in an award entry: 1 for the plain state, 2 for the extra one.
  const due = (place: 1 | 2): number[] =>
    awards.filter((award) => award[place] === AwardState.claimable).map(([level]) => level);
  // Extras wait unseen until the token is bought, and then those of all levels reached so far fall
  // due together, even where the plain awards were claimed long ago.
  const [normal, extra] = [due(1), hasToken(player, pass) ? due(2) : []];
  const gains = rowsOf(pass.id).flatMap(({ level, award, extraAward }) => [
    ...(normal.includes(level) ? award : []),
    ...(extra.includes(level) ? extraAward : []),
  ]);
  return { normal, extra, gains: summed(gains) };
}
// Only monthly passes need letters, since their claims end with the month. Where the function
// isn't open for the player, the list is empty.
for (const pass of battlePasses.filter(({ isMonthly }) => isMonthly)) {
  sendsUnclaimed(months, pass.name, (player) => (isFunctionOpen(player, pass.funcId) ? dueOf(player, pass).gains : []));
}

function claim(player: Player, pass: BattlePass): number {
  // The levels and the gains come from one reading, so exactly the levels that are paid get marked
  // below.
  const { normal, extra, gains } = dueOf(player, pass);
  if (gains.length === 0 || !isFunctionOpen(player, pass.funcId)) return REFUSED;
  // Checked before anything is marked: a full bag leaves the claims as they were, and the player
  // can try again.
  if (!hasRoom(player, gains)) return NO_ROOM;
  const claimed = claimedOf(player, pass);
  // Marked before giving, so anything that giving sets off already finds these levels claimed.
  claimed.normal.push(...normal);
  claimed.extra.push(...extra);
  give(player, gains, LISTED);
  return 0;
}

answer(messages.claimBattlePass, (player, [id]) => {
  const pass = passOf(id);
  const code = pass ? claim(player, pass) : REFUSED;
  if (pass && code === 0) tell(player, pass);
  player.send(messages.battlePassClaimed, [code]);
});

/** Some levels of the tomb wait for him. */
veteran((player) => {
  const tomb = passOf(TOMB_PASS);
  if (!tomb) return;
  const reached = rowsOf(tomb.id).filter(({ level }) => level <= passedGates(player));
  // All reached levels but the last three in table order are marked as claimed. With five reached,
  // two are marked and three wait; with three or fewer, none is marked.
  claimedOf(player, tomb).normal = reached.slice(0, -3).map(({ level }) => level);
  // A start below zero puts the month's count ahead: with no copies done yet, 0 - (-37) makes 37.
  before(player).copy = -37;
  before(player).boss = -12;
});
