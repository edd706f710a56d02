/*
 * Lets several players fight over bosses in one world and checks who owns them, who is rewarded
 * and what each player is told. come brings a player to a map through the usual requests, blow and
 * kill strike through the scene's own fight code, and told gathers the messages of everybody in
 * order. Time is faked, so gathering, endings and returns happen only when a test moves the clock.
 * The handlers under test are registered by the plain imports.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bag from "../../content/rows/bag";
import bosses from "../../content/rows/bosses";
import items from "../../content/rows/items";
import privileges from "../../content/rows/privileges";
import skills from "../../content/rows/skills";
import { enterView, gather, goTo, leaveView, type Npc } from "../../src/game/scene/messages";
import { openTimesChanged } from "../../src/modules/bossHome/messages";
import { MonsterCfg } from "../../src/modules/config/MonsterCfg";
import * as messages from "../../src/modules/dungeon/messages";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import { pickRewards } from "../../src/modules/sheng_yu/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { hit, strike } from "../scene/fight";
import { countOf, itemsIn } from "./bag";
import "./bossRivals";
import "./bossScenes";
import "./bossSpoils";
import "./coffins";
import "./joinAwards";
import { waitsAlone, wonInField } from "./bosses";
import { growth } from "./player";
import { visitOf } from "./scene";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, LAND, SEA, HOME, DOMAIN] = [1001, 2101, 2111, 2121, 2351];
const [NORMAL, GEM, SPOILS] = [9001, 31850001, 7];
/**
 * The flag in the list of bosses is false while the boss lives.
 */
const [ALIVE, COMES_BACK_MS] = [false, 300_000];

let told: (readonly [to: string, id: number, body: Body])[] = [];
/**
 * The bodies of one kind of message that one player got, oldest first.
 */
const heard = <T extends Body>(to: string, id: MessageId<T>): T[] =>
  told.filter(([name, known]) => name === to && known === id).map(([, , body]) => body as T);

beforeEach(async () => {
  vi.useFakeTimers();
  const action_open = [20, 41, 42, 901200].map((id) => ({ id }));
  await useTables({ scene: [{ id: FIELD }], action_open }, attributes, skills, bag, items, privileges, bosses);
  World.open(null);
  told = [];
});
afterEach(() => void vi.useRealTimers());

const ask = (player: Player, id: number, body: Body = null): void => void dispatch(player.session as Session, id, body);

/**
 * Creates a role with a recording session and takes it into the map. Without hasWon the player
 * counts as one who has not yet beaten the first boss of the field.
 */
function come(name: string, mapId: number, level = 1, hasWon = true): Player {
  const player = World.instance.take(World.instance.store.create({ account: name, serverId: 3, name, sex: 1 }));
  const send = (id: number, body: Body): void => void told.push([name, id, body]);
  player.session = { player, isInScene: false, send } as unknown as Session;
  growth(player).level = 60;
  if (hasWon) wonInField(player);
  for (const id of [askTime, mapLoaded]) ask(player, id);
  ask(player, goTo, [mapId, level, [], [0, 0]]);
  // Reported a second time, now for the map that goTo led to.
  ask(player, mapLoaded);
  // The bosses stand in their places with the next tick.
  vi.advanceTimersByTime(200);
  return player;
}

/** Where he is, and the first boss of the place. */
function at(player: Player) {
  const visit = visitOf(player);
  const beast = [...(visit?.room.beasts.values() ?? [])][0];
  if (!visit || !beast) throw new Error("nobody is there");
  return { ...visit, beast };
}

function blow(player: Player, isLast = false): void {
  const { room, fighter, beast } = at(player);
  // With one life left the next hit kills, whatever the attack is.
  if (isLast) beast.life = 1;
  // Standing on the boss's own cell rules out distance as a reason to miss.
  fighter.cell = beast.cell;
  hit(room, fighter, NORMAL, 100, [beast]);
}

function kill(killer: Player, dead: Player): void {
  const [{ room, fighter }, other] = [at(killer), at(dead)];
  other.fighter.life = 1;
  fighter.cell = other.fighter.cell;
  // Clears the time of the last cast, so that a blow struck just before doesn't hold this one
  // back.
  fighter.lastCast = 0;
  strike(room, fighter, NORMAL, dead.id);
}

it("who strikes first owns a boss at home, until somebody kills him; the coffin is for its owner alone", () => {
  const [a, b] = [come("甲", HOME), come("乙", HOME)];
  blow(a);
  blow(b);
  const owners = () => heard("乙", messages.ownersChanged).map(([list]) => list[0]?.[2]);
  // The second blow brings no message, as the owner stays the same.
  expect(owners()).toEqual(["甲"]);
  kill(b, a);
  expect(owners()).toEqual(["甲", "乙"]);
  blow(b, true);
  const coffinsOf = (name: string): readonly Npc[] => heard(name, enterView).flatMap((view) => view[3]);
  // The sixth field of a coffin is its owner's id. The other player isn't even shown the coffin.
  expect([coffinsOf("甲"), coffinsOf("乙").map(([, , , , , owner]) => owner)]).toEqual([[], [b.id]]);
  const [[coffin = 0] = []] = coffinsOf("乙");
  // Both reach for the same coffin, but only its owner gets anything from it.
  ask(a, gather, [coffin, 0]);
  ask(b, gather, [coffin, 0]);
  vi.advanceTimersByTime(5000);
  expect(heard("乙", openTimesChanged)).toEqual([[[4, 5]]]);
  expect([heard("乙", leaveView).flat(2).includes(coffin), itemsIn(a, SPOILS)]).toEqual([true, []]);
  // The contents go to the spoils bag first; pickRewards then moves them into the ordinary one.
  expect(itemsIn(b, SPOILS).some(([id]) => id === GEM)).toBe(true);
  ask(b, pickRewards);
  expect([itemsIn(b, SPOILS), countOf(b, GEM) > 0]).toEqual([[], true]);
});

it("an owner who leaves gives way to who has done most", () => {
  const [a, b] = [come("甲", DOMAIN), come("乙", DOMAIN)];
  blow(a);
  blow(b);
  // Map 0 takes him out of the place, and the ownership passes on at once.
  ask(a, goTo, [0, 1, [], [0, 0]]);
  expect(heard("乙", messages.ownersChanged).at(-1)?.[0][0]?.[1]).toBe(b.id);
  blow(b, true);
  // Here coffinLeft is told for a boss that MonsterCfg marks for a coffin, and the spoils are
  // there without any gathering.
  const lieInCoffins = heard("乙", messages.coffinLeft).map(([, occ]) =>
    MonsterCfg.instance.checkMonsterShowCoffin(occ),
  );
  expect([lieInCoffins, itemsIn(b, SPOILS).length > 0]).toEqual([[true], true]);
  // Whoever leaves takes his things with him.
  ask(b, goTo, [0, 1, [], [0, 0]]);
  expect([itemsIn(b, SPOILS), countOf(b, GEM) > 0]).toEqual([[], true]);
});

it("everybody who has helped gets his part of a boss of the field, and it comes back for all", () => {
  const [a, b, idler] = [come("甲", LAND), come("乙", LAND), come("丙", LAND)];
  blow(a);
  blow(b, true);
  // The end of the fight is told some time after the death, so the clock has to move on.
  vi.advanceTimersByTime(7000);
  const wins = [a, b, idler].map(({ role }) =>
    heard(role.name, messages.copyEnded).map(([won, got]) => [won, got.length]),
  );
  // Both fighters win four rewards each, whoever struck last; the idler, who never struck, hears
  // of no ending.
  expect(wins).toEqual([[[true, 4]], [[true, 4]], []]);
  // The list is led by the one who did more: the last blow met a boss with a single life left.
  expect(heard("甲", messages.mvpWin)[0]?.[1].map(([, name]) => name)).toEqual(["甲", "乙"]);
  expect(
    heard("甲", messages.bossTimes)
      .at(-1)?.[0]
      .find(([type]) => type === 4)?.[2],
  ).toBe(4);
  vi.advanceTimersByTime(COMES_BACK_MS);
  expect(heard("丙", messages.bosses).at(-1)?.[0][0]?.[2][0]).toBe(ALIVE);
  expect(at(idler).beast.isDead).toBe(false);
});

it("the first boss of the field waits for everybody alone, until he has won", () => {
  const others = come("甲", LAND);
  const [a, b] = [come("乙", LAND, 1, false), come("丙", LAND, 1, false)];
  // Three players on the same map stand in three rooms: the one who has won before is in the
  // shared one, and each newcomer has his own.
  expect(new Set([others, a, b].map((player) => at(player).room)).size).toBe(3);
  blow(a, true);
  vi.advanceTimersByTime(7000);
  const told = (name: string) => heard(name, messages.firstBoss).at(-1)?.[0];
  // Only the winner's own boss is dead. The other newcomer still waits alone, and the shared boss
  // is untouched.
  expect([heard("乙", messages.copyEnded).length, told("乙"), waitsAlone(b), at(others).beast.isDead]).toEqual([
    1,
    false,
    true,
    false,
  ]);
  ask(a, goTo, [0, 1, [], [0, 0]]);
  // Having won, he enters the shared room when he comes back.
  ask(a, goTo, [LAND, 1, [], [0, 0]]);
  expect(visitOf(a)?.room).toBe(at(others).room);
});

it("players of all servers meet over some bosses; who does enough has an award at once", () => {
  const a = come("甲", SEA);
  const states = () =>
    heard("甲", messages.joinAwards)
      .at(-1)?.[0]
      .map(([, state]) => state);
  expect(states()).toEqual([0, 0, 0]);
  const { room, fighter, beast } = at(a);
  // Ties the attack to the boss's life, so that one blow does a known share of it whatever the
  // tables say: enough for the first award, not for the second.
  vi.spyOn(fighter, "attack", "get").mockReturnValue(beast.maxLife / 40);
  hit(room, fighter, NORMAL, 100, [beast]);
  expect(states()).toEqual([1, 0, 0]);
  ask(a, messages.claimJoinAward);
  ask(a, messages.claimJoinAward);
  // The first claim succeeds and the second is refused. The state goes from 0, not reached, over
  // 1, ready, to 2, claimed.
  expect([heard("甲", messages.joinAwardClaimed), states()]).toEqual([
    [[0], [10001]],
    [2, 0, 0],
  ]);
});

it("a player who is alone at home meets a rival after a while, who goes when another player comes", () => {
  const a = come("甲", HOME);
  const { room, fighter } = at(a);
  // With so much life he can't fall to the rival while the clock runs.
  fighter.life = fighter.maxLife = 1e9;
  vi.advanceTimersByTime(21_000);
  // The rival is counted in room.led, which is empty again as soon as a second player has come.
  expect(room.led.size).toBe(1);
  come("乙", HOME);
  expect(room.led.size).toBe(0);
});
