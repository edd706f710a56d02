/*
 * Lets clan members call a demon for a ticket, strike their own or other people's demons, and take
 * the reward once their own is dead. Each person holds at most one demon, which stays until its
 * owner takes the reward. Blows are counted by day, while the life they take adds to a weekly
 * score that feeds the ranking and its prizes. Handlers change this state first, then send a
 * result code, and mostly send the list of demons after it.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { DEMON_RANK, DEMON_TICKET } from "../../src/modules/jiumen_zhenyao/demons";
import * as messages from "../../src/modules/jiumen_zhenyao/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { eachPerson, people, personOf } from "../game/people";
import { dayPart, weekPart, weeks } from "../game/periods";
import { NOTHING_LEFT, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { World } from "../game/World";
import { fightAttributes } from "./attributes";
import { give, spend } from "./bag";
import { ripenTickets } from "./clanTickets";
import { clans } from "./faction";
import { LISTED, TOLD } from "./gains";
import { paysPlaces } from "./paysPlaces";
import { growth } from "./player";
import { rankings } from "./rankedBy";

const BLOWS_A_DAY = 10;
const SAMPLES = 10;
/** Sample people call another demon some time after the last one. */
const REST_MS = 10 * 60_000;
const WHOLE = 100;
/** What a blow against a demon as strong as the player takes, and within which bounds. */
const [USUAL, LEAST, MOST] = [25, 8, 60];

/** A demon is as strong as the one who has called it. */
interface Called {
  kind: number;
  level: number;
  life: number;
  /**
   * Stays 0 while the demon lives; callers uses it to time the rest of sample people.
   */
  diedAt: number;
}
const kept = rolePart("clanDemon", () => ({ demon: null as Called | null }));
const today = dayPart("clanDemons", () => ({ calls: 0, blows: 0 }));
const thisWeek = weekPart("clanDemonRank", () => ({ score: 0 }));

rankings.set(DEMON_RANK, (player) => thisWeek(player).score);
paysPlaces({ rankType: DEMON_RANK, period: weeks() });

/**
 * Never below 1, so that the ratio in a fight can't divide by zero.
 */
const powerOf = (person: Player): number => Math.max(1, fightAttributes(person).convertFight());

/**
 * Replaces whatever demon the person had, at full life. The level is fixed at this moment and
 * doesn't follow the caller's later growth. An empty table falls back to kind 1.
 */
function call(person: Player): void {
  const kinds = DataCfg.rows("ninedoor_demon");
  const { kind = 1 } = kinds[Math.floor(Math.random() * kinds.length)] ?? {};
  kept(person).demon = { kind, level: growth(person).level, life: WHOLE, diedAt: 0 };
}

/**
 * Null without a demon. The last entry is the life, which tell reads by its position to leave out
 * dead demons.
 */
function entryOf(person: Player): messages.Demon | null {
  const { demon } = kept(person);
  return demon && [person.id, person.id, person.role.name, demon.level, demon.kind, demon.life];
}

/**
 * Listing has a side effect: sample people without a demon, or whose demon has been dead for more
 * than ten minutes, call a new one here. No timer does it, so a demon that died at 12:00 is
 * replaced by the first listing after 12:10.
 */
function callers({ role: { serverId } }: Player): Player[] {
  const samples = people(serverId).slice(0, SAMPLES);
  for (const person of samples) {
    const { demon } = kept(person);
    if (!demon || (demon.life <= 0 && clock.now() - demon.diedAt > REST_MS)) call(person);
  }
  const { store } = World.instance;
  const players = store.roles.filter((role) => role.serverId === serverId).map((role) => World.instance.take(role));
  return [...players, ...samples];
}

function tell(player: Player): void {
  const clan = clans.of(player);
  const others = callers(player).filter((person) => person !== player);
  // For a player without a clan nobody counts as a fellow, so all demons land in the first list.
  // Dead ones are dropped here, while the player's own is sent whatever its life, since a dead one
  // is still to be claimed.
  const entries = (isFellow: boolean): messages.Demon[] =>
    others
      .filter((person) => (clan !== null && clans.of(person) === clan) === isFellow)
      .map(entryOf)
      .filter((entry) => entry !== null && entry[5] > 0) as messages.Demon[];
  player.send(messages.demons, [entryOf(player), entries(false), [], today(player).calls, entries(true)]);
}
answer(messages.askDemons, (player) => {
  ripenTickets(player);
  tell(player);
});

answer(messages.callDemon, (player) => {
  // A dead demon still blocks a new call until its reward has been taken. The ticket is only spent
  // once this holds.
  const isFree = clans.of(player) && !kept(player).demon;
  const code = !isFree ? REFUSED : spend(player, [[DEMON_TICKET, 1]]) ? 0 : TOO_FEW;
  if (code === 0) {
    call(player);
    today(player).calls++;
  }
  player.send(messages.demonCalled, [code]);
  tell(player);
});

answer(messages.fightDemon, (player, [id]) => {
  const owner = personOf(id);
  const demon = owner && kept(owner).demon;
  const own = today(player);
  // Owner and player must be on the same server, but not in the same clan, and the owner may be
  // the player.
  const isThere = demon && demon.life > 0 && clans.of(player) && owner.role.serverId === player.role.serverId;
  const code = !isThere ? REFUSED : own.blows >= BLOWS_A_DAY ? NOTHING_LEFT : 0;
  if (code !== 0 || !demon || !owner) {
    player.send(messages.demonFought, [code || REFUSED, null, 0]);
    return;
  }
  const ratio = powerOf(player) / powerOf(owner);
  // Twice the owner's power takes 50, three times would take 75 but is held to 60, and a tenth
  // gives 3, raised to 8. The life left caps it last, so life never drops below 0 and the score
  // counts only what was really taken.
  const taken = Math.min(demon.life, Math.max(LEAST, Math.min(MOST, Math.round(USUAL * ratio))));
  demon.life -= taken;
  if (demon.life <= 0) demon.diedAt = clock.now();
  own.blows++;
  thisWeek(player).score += taken;
  give(player, DataCfg.getCfgById("ninedoor_demon", demon.kind)?.blow ?? [], LISTED);
  // Only sent, never stored: how the player comes out of the fight, from 5 to 95. A ratio of 2
  // gives 88, a ratio of 0.25 would give 0 and is raised to 5.
  const ownLife = Math.max(5, Math.min(95, Math.round(WHOLE - USUAL / ratio)));
  player.send(messages.demonFought, [0, entryOf(owner), ownLife]);
  // The owner sees the loss at once if online; the attacker gets just the fight's answer.
  if (owner !== player && owner.session) tell(owner);
});

answer(messages.takeDemon, (player, [id]) => {
  const own = kept(player);
  const isDead = id === player.id && own.demon !== null && own.demon.life <= 0;
  if (isDead && own.demon) {
    // The reward is looked up before the demon is cleared, because its kind is gone afterwards.
    // Clearing it is also what keeps a second request from being paid.
    const { reward = [] } = DataCfg.getCfgById("ninedoor_demon", own.demon.kind) ?? {};
    own.demon = null;
    give(player, reward, TOLD);
  }
  player.send(messages.demonTaken, [isDead ? 0 : REFUSED]);
  tell(player);
});

eachPerson((person, place) => {
  // Place 0 scores 900, place 29 scores 30, and from place 30 on the floor of 20 applies.
  thisWeek(person).score = Math.max(20, 900 - 30 * place);
  call(person);
  const { demon } = kept(person);
  // Spreads the wounds: place 5 gives 85 % 80 = 5 and so a life of 95. The remainder is at most
  // 79, so at least 21 is left and none starts dead.
  if (demon) demon.life = WHOLE - ((place * 17) % 80);
});

veteran((player) => {
  if (player.role.account === BACHELOR) return;
  kept(player).demon = { kind: 2, level: growth(player).level, life: 40, diedAt: 0 };
  thisWeek(player).score = 430;
});
