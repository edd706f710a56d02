/*
 * Lets married players fight a boss for each kind of trial, level by level, or take an award again
 * without a fight. A request to enter notes the kind, the copy picks it up when its run is set up,
 * and the end of the fight turns the boss's remaining life into an award, a used attempt and
 * progress. Both ways draw on the same attempts and read the same stands, but a sweep leaves the
 * stand as it was.
 */
import { SceneMarriageTraitCfg } from "../../src/modules/config/SceneMarriageTraitCfg";
import { TRIAL_MAP } from "../../src/modules/marriage/contest/maps";
import * as messages from "../../src/modules/marriage/messages";
import { CoupleFight } from "../fights/CoupleFight";
import { type Player, rolePart } from "../game/Player";
import { days, renew } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { copy, fightsIn, type Run, STILL_FIGHTING } from "./copies";
import { isFunctionOpen } from "./functions";
import { LISTED } from "./gains";
import { partnerOf, trials } from "./marriage";
import { go, isOnField } from "./scene";
import { tellContests } from "./sparring";

const FUNCTION = 901753;
const SCENE_TYPE = 90;
const FIGHT_MS = 90_000;
/**
 * Per kind and day, shared by fights and sweeps.
 */
const ATTEMPTS = 1;

const Refusal = { single: 17106, elsewhere: 17113, noAttempts: 17114, noRecord: 17115 } as const;

/** The level that a trial is at, and the least that was left of its boss. */
interface Stand {
  /**
   * Counts from 1; the level before it has been beaten.
   */
  level: number;
  /**
   * A share: 1 is an untouched boss, 0 a fallen one. It starts at 1 again with each new level.
   */
  life: number;
  /**
   * Set when the boss of the last level falls; the level then stays where it is.
   */
  topped: boolean;
}

const record = rolePart("coupleTrials", () => ({
  stands: {} as Record<number, Stand>,
  day: "",
  used: {} as Record<number, number>,
}));

const kinds = (): readonly number[] => SceneMarriageTraitCfg.instance.getIds();
const levelsOf = (kind: number): number => SceneMarriageTraitCfg.instance.getCfgsByShowid(kind)?.length ?? 0;
/**
 * Stores the first stand as it is asked for, so callers may change what they get and it is kept.
 */
const standOf = (player: Player, kind: number): Stand =>
  (record(player).stands[kind] ??= { level: 1, life: 1, topped: false });

/**
 * Hands out the stored object itself, as the callers write their new count into it.
 */
function usedToday(player: Player): Record<number, number> {
  return renew(record(player), "day", days(), { used: {} }).used;
}

const attemptsLeft = (player: Player, kind: number): number => ATTEMPTS - (usedToday(player)[kind] ?? 0);

trials.of = (player) =>
  kinds().map((kind): messages.Trial => {
    const { level, life, topped } = standOf(player, kind);
    return [kind, life, level, Number(topped), attemptsLeft(player, kind)];
  });

/**
 * 0 means that nothing speaks against it, which lets callers chain further checks with ||.
 */
function refusalOf(player: Player, kind: number): number {
  if (!kinds().includes(kind) || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  if (!partnerOf(player)) return Refusal.single;
  return attemptsLeft(player, kind) > 0 ? 0 : Refusal.noAttempts;
}

/**
 * The table is asked in percent: a boss left at 0.38 has lost 0.62, which looks up 62. Without a
 * row the award is empty.
 */
const awardFor = (level: number, lifeTaken: number) =>
  SceneMarriageTraitCfg.instance.getAwardCfg(level, lifeTaken * 100)?.award ?? [];

/**
 * Adds up the counts whatever the items are; it serves to compare two awards.
 */
const countIn = (award: readonly (readonly [itemId: number, count: number])[]): number =>
  award.reduce((sum, [, count]) => sum + count, 0);

// ---- a fight

/** Who is on his way into which trial. */
const entering = new Map<number, number>();
const fights = new WeakMap<Run, { readonly kind: number; readonly fight: CoupleFight }>();

answer(messages.enterTrial, (player, [kind]) => {
  const code = refusalOf(player, kind) || (isOnField(player) ? 0 : Refusal.elsewhere);
  // A refused entry is answered with the message for sweeps, with an empty award.
  if (code !== 0) {
    player.send(messages.trialSwept, [code, []]);
    return;
  }
  // Has to come before go, since mayEnter turns away whoever isn't noted here.
  entering.set(player.id, kind);
  go(player, { mapId: TRIAL_MAP, level: standOf(player, kind).level, params: [], cell: { x: 0, y: 0 } });
});

copy([SCENE_TYPE], {
  ms: FIGHT_MS,
  mayEnter: (player) => (entering.has(player.id) ? 0 : REFUSED),
  course(run) {
    const { leader } = run;
    const kind = entering.get(leader.id) ?? 1;
    // The note is good for one run; the next one needs a new request.
    entering.delete(leader.id);
    const boss = SceneMarriageTraitCfg.instance.getCfgByID(kind, standOf(leader, kind).level);
    const fight = new CoupleFight(run, partnerOf(leader), boss ? [boss.occ] : []);
    fights.set(run, { kind, fight });
    return fight;
  },
  // What was taken of the boss counts, however the fight ends.
  counts: (run) => (fights.get(run)?.fight.lifeLeft ?? 1) < 1,
  won(player, run) {
    const { kind, fight } = fights.get(run) ?? {};
    if (!kind || !fight) return { rewards: [] };
    const stand = standOf(player, kind);
    const left = fight.lifeLeft;
    // Worked out before the stand moves on, as it depends on the level just fought. It pays for
    // this fight's damage, not for the best so far.
    const rewards = awardFor(stand.level, 1 - left);
    // Comes to one more than is used: with none used, 1 - 1 + 1 = 1.
    usedToday(player)[kind] = ATTEMPTS - attemptsLeft(player, kind) + 1;
    // A worse fight doesn't undo a better one, and once topped the life stays 0.
    if (left > 0) stand.life = Math.min(stand.life, left);
    else if (stand.level < levelsOf(kind)) Object.assign(stand, { level: stand.level + 1, life: 1 });
    else Object.assign(stand, { life: 0, topped: true });
    tellContests(player);
    return { rewards };
  },
});

// ---- without a fight: what the best one has brought

answer(messages.sweepTrial, (player, [kind]) => {
  if (!kinds().includes(kind)) {
    player.send(messages.trialSwept, [REFUSED, []]);
    return;
  }
  const { level, life, topped } = standOf(player, kind);
  // A first scratch on the next boss is worth less than the one that has fallen.
  const reached = topped || life < 1 ? awardFor(level, topped ? 1 : 1 - life) : [];
  // At level 4 with 0.38 left, this is level 3 at 100 percent, set against level 4 at 62. The
  // larger total count wins, and a tie goes to the beaten level.
  const beaten = level > 1 ? awardFor(level - 1, 1) : [];
  const award = countIn(reached) > countIn(beaten) ? reached : beaten;
  // The first refusal that isn't 0 is the answer, so an empty award is reported before a full bag.
  const code =
    refusalOf(player, kind) ||
    (fightsIn(player, TRIAL_MAP) ? STILL_FIGHTING : 0) ||
    (award.length === 0 ? Refusal.noRecord : hasRoom(player, award) ? 0 : NO_ROOM);
  if (code === 0) {
    usedToday(player)[kind] = ATTEMPTS - attemptsLeft(player, kind) + 1;
    give(player, award, LISTED);
    tellContests(player);
  }
  player.send(messages.trialSwept, [code, code === 0 ? award : []]);
});

veteran((player) => {
  if (player.role.account === BACHELOR) return;
  record(player).stands = {
    1: { level: 4, life: 0.38, topped: false },
    2: { level: 3, life: 0.8, topped: false },
    3: { level: 1, life: 1, topped: false },
  };
});
