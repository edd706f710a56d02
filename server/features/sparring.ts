/*
 * Runs the fights of couples: runs that end at the third loss, the search for opponents, the fight
 * itself, boxes for wins and a weekly ranking. A ticket opens a run by setting the losses to 0. A
 * search then puts opponents into matches, waits through two timers and sends the player to the
 * map, where the copy takes the entry out and builds the fight from it. Winning and losing write
 * into the record that recordOf renews, and the ranking reads its scores.
 */
import { sparringBrings } from "../../content/rows/coupleContests";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { COUPLE_RANKS, SPARRING_MAP } from "../../src/modules/marriage/contest/maps";
import * as messages from "../../src/modules/marriage/messages";
import { CoupleFight } from "../fights/CoupleFight";
import { showRow } from "../game/card";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people } from "../game/people";
import { renew, weeks } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { World } from "../game/World";
import { fightAttributes } from "./attributes";
import { give, hasRoom, spend } from "./bag";
import { copy, type Wave } from "./copies";
import { isFunctionOpen } from "./functions";
import { LISTED } from "./gains";
import { partnerOf, trials } from "./marriage";
import { paysPlaces } from "./paysPlaces";
import { go, isOnField } from "./scene";

const FUNCTION = 901752;
const FRESH_AT = 5;
const SCENE_TYPE = 38;
const FIGHT_MS = 120_000;
const LIGHTS = 3;
/**
 * The waits follow one another: opponents are shown after 2400 ms, and the player is sent off 2200
 * ms later, 4600 ms after asking.
 */
const [SEARCH_MS, MEET_MS] = [2400, 2200];
/** Opponents are a little weaker than the couple, and not always the same. */
const [FAIR, CHOICE] = [0.85, 4];
const EACH_RIVAL = 3;
const P = { ticket: 88004, forWin: 90022, forLoss: 90023 } as const;

const Refusal = { single: 17106, noLights: 17111, running: 17112, elsewhere: 17113, noTicket: 17116 } as const;

/**
 * Losses at LIGHTS mean that no run is open, which is why a new record starts there and not at 0.
 * Level, wins and taken boxes outlast the week.
 */
const record = rolePart("sparring", () => ({
  week: "",
  score: 0,
  level: 0,
  winsOfRun: 0,
  losses: LIGHTS,
  wins: 0,
  taken: [] as number[],
}));

const param = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;
const powerOf = (person: Player): number => fightAttributes(person).convertFight();

/** A new week begins without score and run. */
const recordOf = (player: Pick<Player, "role">): ReturnType<typeof record> =>
  renew(record(player), "week", weeks(FRESH_AT), { score: 0, winsOfRun: 0, losses: LIGHTS });

/** How far the player has come in what couples fight for. */
export function tellContests(player: Player): void {
  const { level, winsOfRun, losses, wins, taken } = recordOf(player);
  const boxes = taken.map((id) => [id, messages.BoxState.taken] as const);
  player.send(messages.contests, [[level, winsOfRun, losses, wins, boxes], trials.of(player)]);
}

answer(messages.askContests, tellContests);
keepsTold(tellContests);

// ---- a run of three lights

answer(messages.joinSparring, (player) => player.send(messages.sparringJoined, [join(player)]));

function join(player: Player): number {
  const own = recordOf(player);
  if (!isFunctionOpen(player, FUNCTION)) return REFUSED;
  if (!partnerOf(player)) return Refusal.single;
  if (own.losses < LIGHTS) return Refusal.running;
  // Paid last, when nothing after it can refuse; placed earlier, a refused run would still cost a
  // ticket.
  if (!spend(player, [[param(P.ticket), 1]])) return Refusal.noTicket;
  // The wins go back to 0 together with the losses, because their sum decides when the guard
  // comes.
  Object.assign(own, { winsOfRun: 0, losses: 0 });
  tellContests(player);
  return 0;
}

/** Whom somebody is about to fight; the way there is open to nobody else. */
const matches = new Map<number, Wave>();

answer(messages.findOpponents, (player) => {
  const { losses, level } = recordOf(player);
  const isFree = isOnField(player) && !matches.has(player.id);
  const code = !partnerOf(player)
    ? Refusal.single
    : losses >= LIGHTS
      ? Refusal.noLights
      : isFree
        ? 0
        : Refusal.elsewhere;
  player.send(messages.searchStarted, [code]);
  if (code !== 0) return;
  const opponents = opponentsOf(player);
  // Stored before the waits, so that a second request meanwhile is refused and starts no second
  // pair of timers.
  matches.set(player.id, opponents);
  // The player may leave during the waits, so session and field are looked at again at the end. If
  // he is gone, his match is dropped and he can search anew.
  clock.after(SEARCH_MS, () => {
    const couple = opponents.filter((foe) => typeof foe !== "number");
    const match = couple.length > 0 ? messages.Match.couple : messages.Match.monster;
    const rows = couple.map((person): messages.Opponent => [0, 0, 0, 0, showRow(person)]);
    player.send(messages.opponentsFound, [match, rows, level]);
    clock.after(MEET_MS, () => {
      if (player.session && isOnField(player))
        go(player, { mapId: SPARRING_MAP, level: 1, params: [], cell: { x: 0, y: 0 } });
      else matches.delete(player.id);
    });
  });
});

/** Another couple of about the same power; now and then who guards the bridge. */
function opponentsOf(player: Player): Wave {
  const { level, winsOfRun, losses } = recordOf(player);
  const rows = DataCfg.rows("scene_marriage_sparring");
  // The level rises with each win and has no upper limit, so beyond the table its last guard
  // stays: with 10 rows, level 11 reads index 9.
  const guard = rows[Math.min(level, rows.length - 1)]?.occ ?? 0;
  // Counts the fights already decided in this run. After 2 or 5 of them the remainder is 2, so
  // each third fight is against the guard.
  if ((winsOfRun + losses) % EACH_RIVAL === EACH_RIVAL - 1) return [guard];
  const partner = partnerOf(player);
  // Powers of 1000 and 600 average 800, and 0.85 of that makes 680 the power to look for in each
  // opponent.
  const fair = ((powerOf(player) + (partner ? powerOf(partner) : 0)) / 2) * FAIR;
  const distance = (person: Player): number => Math.abs(powerOf(person) - fair);
  const near = (sex: number): Player | undefined => {
    const all = people(player.role.serverId).filter((person) => person.role.sex === sex && person !== partner);
    // Draws one of the four nearest. With fewer candidates the index can miss; the couple is then
    // incomplete and the guard takes its place.
    return all.sort((a, b) => distance(a) - distance(b))[Math.floor(Math.random() * CHOICE)];
  };
  const couple = [near(1), near(2)].filter((person) => person !== undefined);
  return couple.length === 2 ? couple : [guard];
}

copy([SCENE_TYPE], {
  ms: FIGHT_MS,
  mayEnter: (player) => (matches.has(player.id) ? 0 : REFUSED),
  course(run) {
    const { leader } = run;
    const opponents = matches.get(leader.id) ?? [];
    // Taken out as the fight is built, so that one search gives one fight.
    matches.delete(leader.id);
    return new CoupleFight(run, partnerOf(leader), opponents, (player, damage) =>
      player.send(messages.sparringDamage, [damage]),
    );
  },
  won(player) {
    const own = recordOf(player);
    own.wins++;
    own.winsOfRun++;
    own.level++;
    own.score += param(P.forWin);
    tellContests(player);
    return { rewards: sparringBrings.fight };
  },
  lost(player) {
    const own = recordOf(player);
    // If the week turns during a fight, recordOf has just set the losses to LIGHTS; the cap then
    // keeps them at 3 instead of 4.
    own.losses = Math.min(LIGHTS, own.losses + 1);
    own.score += param(P.forLoss);
    tellContests(player);
    return { rewards: [] };
  },
});

// ---- boxes along the wins

answer(messages.claimSparringBox, (player) => {
  const own = recordOf(player);
  const box = DataCfg.rows("scene_marriage_sparring_award").find(
    ({ Id, winNum }) => winNum <= own.wins && !own.taken.includes(Id),
  );
  // A full bag still names the box in the answer but leaves it unclaimed, so it can be asked for
  // again.
  const code = !box ? REFUSED : hasRoom(player, box.award) ? 0 : NO_ROOM;
  if (box && code === 0) {
    own.taken.push(box.Id);
    give(player, box.award, LISTED);
    tellContests(player);
  }
  player.send(messages.sparringBoxClaimed, [code, box?.Id ?? 0]);
});

// ---- the couples of the week

interface Ranked {
  readonly couple: readonly Player[];
  readonly score: number;
}

/** Sample people who are strong are also strong as couples. Who is married to a player stands with him alone. */
function sampleCouples(serverId: number, players: readonly Player[]): Ranked[] {
  const taken = new Set(players.map(partnerOf));
  const free = people(serverId).filter((person) => !taken.has(person));
  const [men, women] = [1, 2].map((sex) => free.filter(({ role }) => role.sex === sex)) as [Player[], Player[]];
  // The first man stands with the first woman, and whoever has no counterpart is left out. Scores
  // fall from 360 by 25 a place: index 14 gets 10, and from index 15 on it is 5.
  return men.flatMap((man, i) => (women[i] ? [{ couple: [man, women[i]], score: Math.max(5, 360 - 25 * i) }] : []));
}

/** Of two players who are married to each other the better one counts. */
function realCouples(players: readonly Player[]): Ranked[] {
  const ranked = players.flatMap((person): Ranked[] => {
    const { score } = recordOf(person);
    const partner = score > 0 && partnerOf(person);
    return partner ? [{ couple: [person, partner], score }] : [];
  });
  return ranked.filter(
    ({ couple: [one, other], score }) =>
      !ranked.some((twin) => {
        const isTwin = twin.couple[0] === other && twin.couple[1] === one;
        // Scores of 300 and 240 leave the entry with 300. At equal scores the entry led by the
        // lower id stays; without this tie rule both would remain.
        return isTwin && (twin.score > score || (twin.score === score && (other?.id ?? 0) < (one?.id ?? 0)));
      }),
  );
}

function couplesOf(serverId: number): Ranked[] {
  const { store } = World.instance;
  const players = store.roles.filter((role) => role.serverId === serverId).map((role) => World.instance.take(role));
  return [...sampleCouples(serverId, players), ...realCouples(players)].sort((a, b) => b.score - a.score);
}

paysPlaces({
  rankType: COUPLE_RANKS,
  period: weeks(FRESH_AT),
  places: (_, serverIds) =>
    serverIds
      .flatMap(couplesOf)
      .flatMap(({ couple, score }, i) => couple.map((person) => ({ person, value: score, place: i + 1 }))),
});

answer(messages.askSparringRanks, (player) => {
  const all = couplesOf(player.role.serverId);
  const rows = all.map(({ couple, score }, i): messages.CoupleRank => {
    return [0, 0, score, 0, i + 1, couple.map(({ role }) => role.name)];
  });
  // A player without a place gets -1, which finds no row and is told as null.
  const own = all.findIndex(({ couple }) => couple.includes(player));
  const figures = (all[0]?.couple ?? []).map(showRow);
  player.send(messages.sparringRanks, [rows, figures, COUPLE_RANKS, rows[own] ?? null]);
});

onEntry((player) => void matches.delete(player.id));

/** In the middle of a run, with boxes that wait. */
veteran((player) => {
  if (player.role.account === BACHELOR) return;
  // Four wins and one loss make five decided fights, so the next opponent is the guard.
  Object.assign(recordOf(player), { score: 245, level: 11, winsOfRun: 4, losses: 1, wins: 12, taken: [1, 2] });
  give(player, [[param(P.ticket), 2]], 0);
});
