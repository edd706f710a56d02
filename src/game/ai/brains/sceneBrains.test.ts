/*
 * Plays the scene brains in a small simulated world: a test enters a scene, places units, lets the
 * clock run and checks where the role stands, whom it strikes and what it triggers. Each test must
 * call enter first, because that sets the shared role and starts the record of its skill targets.
 * The record is emptied before each test, and the world and the spies are cleared away after it.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
  addMonster,
  addNpc,
  addPlayer,
  cellOf,
  enterWorld,
  leaveWorld,
  OWN_ID,
  passUntil,
  type Sketch,
} from "../../../../test/world";
import { GlobalData } from "../../../base/GlobalData";
import { timer } from "../../../engine/time/Timer";
import { bossDungeonFacts } from "../../../modules/bossDungeon/facts";
import { jiazuFacts } from "../../../modules/jiazu/facts";
import { Joystick } from "../../../modules/joystick/Joystick";
import { zombieFacts } from "../../../modules/mini_game_unit2/facts";
import { PlayerModel } from "../../../modules/player/PlayerModel";
import { xianfuFacts } from "../../../modules/xianfu/facts";
import { SKILL1, STAND } from "../../avatar/AvatarConst";
import { MONSTER, type Role } from "../../entity/Role";
import { GameCenter } from "../../GameCenter";
import { NpcModel } from "../../npc/NpcModel";
import { LocomotorComponent } from "../../roles/LocomotorComponent";
import { MonsterAvatarComponent } from "../../roles/MonsterAvatarComponent";
import { SwimsuitAvatarComponent } from "../../roles/SwimsuitAvatarComponent";
import { DEAD } from "../../roles/status";
import { FamilyBrainComponentPlayer } from "./FamilyBrainComponentPlayer";
import { ZombieHumanBrainComponent } from "./ZombieHumanBrainComponent";
import { ZombieMonsterBrainComponent } from "./ZombieMonsterBrainComponent";

const [NPC_ROW, POINT] = [50, 3];
const tables = { npc: [{ id: NPC_ROW }] };
let own: Role;
let casts: number[];

async function enter(at: readonly [number, number], sketch: Sketch): Promise<void> {
  own = await enterWorld(at, { tables, ...sketch });
  // The listener looks up casts at each event, so a test may put a fresh array in its place
  // midway.
  own.on("useSkill", null, (target: number) => casts.push(target));
}

const select = (kind: number, id = -1): void => PlayerModel.instance.selectTarget(kind, id);

/**
 * Hands back a reader instead of a number, so that a test can ask again after time has passed.
 */
function npcAt(id: number, at: readonly [number, number]): () => number {
  const triggered = vi.fn();
  addNpc(id, at, NPC_ROW).on("trigger", null, triggered);
  return () => triggered.mock.calls.length;
}

beforeEach(() => {
  casts = [];
});
afterEach(() => {
  // One test has already left the world by itself when this runs, so leaving twice must do no
  // harm.
  leaveWorld();
  vi.restoreAllMocks();
});

it("goes on the estate to where something happens, and to the NPC that the player chooses", async () => {
  await enter([10, 10], { scene: { type: 15 }, spawns: [[POINT, 40, 40]] });
  addMonster(8, [12, 10]);
  addMonster(9, [45, 45]);
  const triggered = npcAt(30, [10, 40]);
  timer.advance(1000);
  expect(cellOf(own)).toEqual([10, 10]);
  vi.spyOn(xianfuFacts, "eventArea").mockReturnValue(POINT);
  passUntil(() => casts.length > 0);
  // The list holds 9 alone, so monster 8, only two cells from the start, was never struck on the
  // way.
  expect(casts).toEqual([9]);
  select(3, NPC_ROW);
  passUntil(() => triggered() > 0);
});

it("gathers one thing after the other, until the player chooses something else", async () => {
  await enter([10, 10], { scene: { type: 17 } });
  const [first, second] = [npcAt(30, [20, 10]), npcAt(31, [40, 10])];
  timer.advance(1000);
  expect(cellOf(own)).toEqual([10, 10]);
  select(3, NPC_ROW);
  passUntil(() => first() > 0);
  // With the flag on, five seconds add no trigger at either NPC. The first NPC is then taken away,
  // so only the second is left to go to once the flag drops.
  NpcModel.instance.isGathering = true;
  timer.advance(5000);
  GameCenter.instance.leaveRole(30);
  expect([first(), second()]).toEqual([1, 0]);
  NpcModel.instance.isGathering = false;
  passUntil(() => second() > 0);
  // Another kind of target ends the round: three more seconds leave the second NPC at one trigger.
  select(1);
  timer.advance(3000);
  expect(second()).toBe(1);
});

it("holds the chosen one of the five areas and strikes from there", async () => {
  await enter([10, 10], { scene: { type: 62 }, spawns: [[POINT, 30, 30]] });
  addMonster(8, [40, 30]);
  PlayerModel.instance.moveArea = POINT;
  select(0);
  // Less than 4 cells from the middle of the area counts as arrived: (27, 32) would do, at about
  // 3.6.
  passUntil(() => Math.hypot(cellOf(own)[0] - 30, cellOf(own)[1] - 30) < 4);
  timer.advance(1000);
  // With kind 0 chosen the monster, ten cells from the middle of the area, is left alone.
  expect(casts).toEqual([]);
  const stand = cellOf(own);
  select(1);
  timer.advance(1000);
  // Two strikes in a second from an unchanged cell: the role doesn't walk up to the monster.
  expect([casts, cellOf(own)]).toEqual([[8, 8], stand]);
});

it("fights in the war of the nine gates for the boss, and waits beside him for enemies", async () => {
  // The map id alone picks this brain, so the sketch needs no scene type.
  await enter([10, 10], { mapId: 2422, spawns: [[POINT, 50, 50]] });
  vi.spyOn(bossDungeonFacts, "selectTargetPos").mockReturnValue([50, 50]);
  vi.spyOn(bossDungeonFacts, "autoAtk").mockReturnValue(1);
  const boss = addMonster(9, [50, 50], { occ: 2, bossType: 1 });
  passUntil(() => casts.length > 0);
  expect(casts).toEqual([9]);
  GameCenter.instance.leaveRole(boss.id);
  PlayerModel.instance.pkMode = 1;
  select(2);
  timer.advance(5000);
  // Drops what was cast before, so the last check sees only what follows the other player's
  // arrival.
  casts = [];
  addPlayer(20, [40, 50]);
  passUntil(() => casts.length > 0);
  expect(casts).toEqual([20]);
});

it("dances at the bathing party and can't be led away", async () => {
  // The spy must be in place before the role enters, since the brain's setup already sets the
  // flag.
  const forbid = vi.spyOn(Joystick.instance, "forbid", "set");
  await enter([10, 10], { scene: { type: 22 } });
  const body = own.getComponent(SwimsuitAvatarComponent);
  if (!body) throw new Error("the role is dressed");
  // A wish for action 2 is played as SKILL1 + 1, and the field turns to -1 meanwhile. A second
  // later the field is 0 and the body stands again.
  body.action = 2;
  timer.advance(32);
  expect([body.action, body.getRoot().action]).toEqual([-1, SKILL1 + 1]);
  timer.advance(1000);
  expect([body.action, body.getRoot().action]).toEqual([0, STAND]);
  own.property.set("died", true);
  own.property.set("status", DEAD);
  expect(PlayerModel.instance.selectTargetType).toBe(0);
  // Leaves early, so that the teardown's call is on record for the check below.
  leaveWorld();
  expect(forbid.mock.calls).toEqual([[true], [false]]);
});

it("shoots at the nearest zombie with the best skill that is ready, and is hit by those who come close", async () => {
  const [shots, hits]: [unknown[], unknown[]] = [[], []];
  // Maps a skill id to the time when it is ready again. A skill put on cooldown at 1000 for 2000
  // ms is stored as 3000 and is blocked until the clock gets there; one without an entry counts as
  // 0 and is ready at once.
  const ready = new Map<number, number>();
  const skills = [3001, 3005, 3003].map((skillId) => ({ skillId, frequency: 2000 }));
  const row = { type: 0, res: 1, speed: 4, unitScale: 1, interval: 1000, name: "", hitEffect: "", dieEffect: "" };
  vi.spyOn(zombieFacts, "monster").mockReturnValue(row);
  vi.spyOn(zombieFacts, "addHurt").mockImplementation((target, attacker) => void hits.push([target, attacker]));
  vi.spyOn(zombieFacts, "skills").mockImplementation((unit) => (unit === OWN_ID ? skills : null));
  vi.spyOn(zombieFacts, "isSkillInCD").mockImplementation((id) => (ready.get(id) ?? 0) > timer.now);
  vi.spyOn(zombieFacts, "setClientCD").mockImplementation((id, ms) => void ready.set(id, timer.now + ms));
  await enter([30, 50], { scene: { type: 32 } });
  GameCenter.instance.world.on("launchBullet", null, (_: number, target: number, skill: number) => {
    shots.push([target, skill]);
  });
  // Put together by hand, so that it carries the zombie's brain and walks with the speed set here.
  const zombie = GameCenter.instance.createRole(8, MONSTER);
  zombie.property.set("speed", 4);
  zombie.addComponent(MonsterAvatarComponent, 5);
  zombie.addComponent(LocomotorComponent, false);
  zombie.addComponent(ZombieMonsterBrainComponent);
  zombie.enter();
  zombie.publish("setCoordinate", 30, 30);
  // These 1900 ms stay below the skills' frequency of 2000, and each of the three has fired once,
  // from the highest id down, although the list has them in another order.
  timer.advance(1900);
  expect([shots, hits]).toEqual([
    [
      [8, 3005],
      [8, 3003],
      [8, 3001],
    ],
    [[OWN_ID, 8]],
  ]);
  // The zombie has come close enough to hit, yet the role has not left its cell.
  expect(cellOf(own)).toEqual([30, 50]);
  // Both flags are static and would stay off for later tests. They are set back before the check,
  // so even a failing one leaves them on.
  ZombieMonsterBrainComponent.execute = ZombieHumanBrainComponent.execute = false;
  timer.advance(5000);
  ZombieMonsterBrainComponent.execute = ZombieHumanBrainComponent.execute = true;
  expect([shots.length, hits.length]).toEqual([3, 1]);
  own.property.set("died", true);
  // The brain listens to the status, so died is set first and already holds when the death event
  // is triggered.
  own.property.set("status", DEAD);
  timer.advance(5000);
  expect([shots.length, hits.length]).toEqual([3, 1]);
});

it("warns of who carries the bomb, wherever he goes", async () => {
  await enter([10, 10], { scene: { type: 61 }, tables: { skill: [{ id: 91020001 }] } });
  vi.spyOn(jiazuFacts, "bombSkill").mockReturnValue(91020001);
  const carrier = addPlayer(20, [30, 30]);
  // Reads the private field anew at each call, since the brain replaces its value during the test.
  const warning = (): { x: number; destroyed: boolean } | null =>
    (carrier.getComponent(FamilyBrainComponentPlayer) as unknown as { warning: never }).warning;
  expect(warning()).toBeNull();
  vi.spyOn(jiazuFacts, "carriesBomb").mockImplementation((id) => id === 20);
  // The brain learns of a new carrier through this event, so each change of the mocked fact is
  // followed by one.
  GlobalData.dispatcher.event("JIZU_GAME_BOMB_UPDATE");
  carrier.publish("setCoordinate", 35, 30);
  timer.advance(60_000);
  // After a minute and a move the warning still stands at the x of the carrier's avatar.
  expect(warning()).toMatchObject({ x: carrier.property.get("avatar")?.x, destroyed: false });
  vi.spyOn(jiazuFacts, "carriesBomb").mockReturnValue(false);
  GlobalData.dispatcher.event("JIZU_GAME_BOMB_UPDATE");
  expect(warning()).toBeNull();
});
