/*
 * Feeds server messages into a world built by enterWorld and looks at what models, spies and event
 * listeners have received. Records are built by place as in messages, and whole lists are
 * compared, so a missing call fails as surely as one too many. The zombie test sends no messages:
 * it calls ZombieUnits and the lives of SceneUnits directly, because that game runs on the client.
 */
import { afterEach, expect, test, vi } from "vitest";
import { addMonster, addPlayer, enterWorld, hearServer, leaveWorld, OWN_ID } from "../../../test/world";
import type { GameEvent } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { bossDungeonFacts } from "../../modules/bossDungeon/facts";
import { jiazuFacts } from "../../modules/jiazu/facts";
import { zombieFacts } from "../../modules/mini_game_unit2/facts";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { targetChoosers } from "../ai/targetChoosers";
import { PartType } from "../avatar/AvatarConst";
import { GameCenter } from "../GameCenter";
import type { Follower, Human, Monster, ShowRecord } from "./messages";
import * as messages from "./messages";
import { SceneCtrl } from "./SceneCtrl";
import { SceneRoleModel } from "./SceneRoleModel";
import { SceneUnits } from "./SceneUnits";
import { ZombieUnits } from "./ZombieUnits";

const BOMB = 5902;
const [HIT, REMEDY] = [1, 7];
const [RIVAL, FRIEND, BOSS] = [7, 8, 9];

/**
 * Gives back an array that goes on filling: the test keeps it, sends its messages and reads it at
 * the end. Only the first argument is kept, and an event without data adds undefined, so the
 * length still counts it.
 */
const heard = (event: GameEvent): unknown[] => {
  const calls: unknown[] = [];
  GlobalData.dispatcher.on(event, calls, (...[data]: readonly unknown[]) => calls.push(data));
  return calls;
};

/**
 * Fills all places with 0 before naming a few, so the record has its full length. Life is 5 of 5
 * even for a dead one; the dead flag alone makes the difference.
 */
function human(id: number, name: string, dead = 0): Human {
  const show: (string | number)[] = new Array(messages.SHOWN_FIELDS).fill(0);
  show[0] = id;
  show[1] = 1;
  show[messages.SHOWN.name] = name;
  show[messages.SHOWN.fight] = 500;
  return [300, 5, 5, [12, 20], [12, 20], show as unknown as ShowRecord, 0, dead, 0];
}

// Guests, choosers and the last boss are shared by all tests here; a guest left in the list would
// hear the deaths of the next test.
afterEach(() => {
  leaveWorld();
  vi.restoreAllMocks();
  targetChoosers.clear();
  SceneCtrl.guests.length = 0;
  bossDungeonFacts.selectLastBoss = -1;
});

test("boss scenes hear who lives, who hits whom, and turn back to the boss when the chosen player goes", async () => {
  await enterWorld([10, 20], { scene: { type: 12 } });
  const say = hearServer();
  const [attackers, victims, chosen]: [unknown[], unknown[], unknown[]] = [[], [], []];
  bossDungeonFacts.selectLastBoss = BOSS;
  vi.spyOn(bossDungeonFacts, "setBeAttackId").mockImplementation((id) => void attackers.push(id));
  vi.spyOn(bossDungeonFacts, "setPlayAttackId").mockImplementation((id) => void victims.push(id));
  targetChoosers.set(12, (...target) => chosen.push(target));
  const changes = heard("BOSS_SHOW_PLAYER_INFO");

  // The second player comes in dead, so only the first is among the living. His revival then adds
  // him behind the other, which the order of the keys shows.
  say(messages.humansShown, [[human(RIVAL, "甲"), human(FRIEND, "乙", 1)], [], []]);
  expect([...SceneRoleModel.instance.living.values()]).toEqual([[RIVAL, "甲", 500]]);
  say(messages.someoneRevived, [FRIEND]);
  expect([...SceneRoleModel.instance.living.keys()]).toEqual([RIVAL, FRIEND]);

  const hurt = (target: number, source: number, type: number): messages.Hurt => [target, 9, 5, 4, type, 0, source, 0];
  // Of four hurts two count: the rival's blow on the own role gives an attacker, the own blow on
  // the friend a victim. The remedy is no attack, and the blow between the two others doesn't
  // concern the player.
  say(messages.lives, [
    [hurt(OWN_ID, RIVAL, HIT), hurt(FRIEND, OWN_ID, HIT), hurt(OWN_ID, FRIEND, REMEDY), hurt(RIVAL, FRIEND, HIT)],
  ]);
  expect([attackers, victims]).toEqual([[RIVAL], [FRIEND]]);

  say(messages.worldPos, [RIVAL, [40, 41]]);
  expect(SceneRoleModel.instance.playerCells.get(RIVAL)).toEqual({ x: 40, y: 41 });

  // The rival is the chosen target. When the friend leaves, nothing is chosen anew; when the rival
  // leaves, the chooser of scene type 12 is called with the boss.
  PlayerModel.instance.selectTarget(2, RIVAL);
  say(messages.leaveView, [[FRIEND]]);
  expect(chosen).toEqual([]);
  say(messages.leaveView, [[RIVAL]]);
  expect([chosen, changes.length]).toEqual([[[BOSS, true]], 3]);
});

test("guests hear of deaths and drops, and of what the own role has killed", async () => {
  await enterWorld([10, 20]);
  const say = hearServer();
  const guest = { died: vi.fn(), finished: vi.fn(), dropped: vi.fn() };
  SceneCtrl.guests.push(guest);
  addMonster(21, [12, 20]);
  // Both deaths reach died, but finished is called once, with the 33 of this record, for the one
  // the own role has killed.
  const death = (killer: number): messages.Dead => [21, killer, 1, "甲", 33, 0, 0];
  say(messages.died, death(RIVAL));
  say(messages.died, death(OWN_ID));
  say(messages.dropped, [[12, 20], [[90000011, 5]], 0]);
  expect([guest.died.mock.calls.length, guest.finished.mock.calls, guest.dropped.mock.calls]).toEqual([
    2,
    [[33]],
    [[[[90000011, 5]]]],
  ]);
});

test("the bomb game hears how much of a life a bomb has taken", async () => {
  // The hurt names the skill as 5902 while bombSkill answers 59020001, so the two forms have to be
  // brought together before a bomb is recognised.
  await enterWorld([10, 20], { scene: { type: 61 }, tables: { skill_effect: [{ id: BOMB * 10_000, lifeKind: 1 }] } });
  const say = hearServer();
  vi.spyOn(jiazuFacts, "bombSkill").mockImplementation(() => BOMB * 10_000 + 1);
  const bombs = heard("JIZU_GAME_BOMB_HURT");
  addPlayer(RIVAL, [12, 20], { hp: [90, 300] });
  // 40 of 300 is 13.3 hundredths, told as 13. The next hurt has skill 0 and brings no event.
  say(messages.lives, [[[RIVAL, 300, 50, 40, HIT, BOMB, OWN_ID, 0]]]);
  say(messages.lives, [[[RIVAL, 300, 0, 50, HIT, 0, OWN_ID, 0]]]);
  expect(bombs).toEqual([[RIVAL, 13, OWN_ID, false]]);
});

test("zombies and their hunters come, are hit and go without the server", async () => {
  // Two errors are expected below, for the unknown monster type 404 and for the partner whose
  // owner has no weight record.
  vi.spyOn(console, "error").mockReturnValue();
  const own = await enterWorld([10, 20], { scene: { type: 32 } });
  const look = { res: 5, speed: 40, unitScale: 2, interval: 1000, name: "", hitEffect: "", dieEffect: "" };
  vi.spyOn(zombieFacts, "monster").mockImplementation((occ) => (occ === 3 ? { ...look, type: 1 } : null));
  vi.spyOn(zombieFacts, "avatar").mockReturnValue({ res: 6 });
  const zombies = new ZombieUnits();
  const zombie = (id: number, occ: number): Monster => [id, occ, 0, 80, 80, [12, 0], [12, 0], 90, 0, 0, 0];
  const partner = (id: number, owner: number): Follower => [id, id, 300, 1, 1, [9, 20], [9, 20], 270, 0, owner];
  // Without this record partner 42 would be refused just as 41 is.
  SceneRoleModel.instance.addUnitWeightingFactor([[OWN_ID, 1, 0, 0, 0]]);
  zombies.addZombieMonster([zombie(31, 404), zombie(32, 3)]);
  zombies.addZombiePartners([partner(41, 999), partner(42, OWN_ID)]);
  // 31 and 41 stay out, and those listed behind them have come in all the same.
  expect(GameCenter.instance.roleIds).toEqual([OWN_ID, 32, 42]);

  const hits = vi.fn();
  // Should the zombie be missing, the own role's properties are compared and the expectation below
  // fails.
  const { property } = GameCenter.instance.getRole(32) ?? own;
  GameCenter.instance.getRole(32)?.on("newhurt", null, hits);
  // The hurt has the maximum, 80, before the life left, 30; the hp property holds them the other
  // way round.
  new SceneUnits().lives.broadcastZombieHp([[[32, 80, 30, 50, 0, 3001, OWN_ID, 0]]]);
  expect([
    property.get("hp"),
    property.get("bossType"),
    property.get("avatar")?.getPartByType(PartType.body)?.scaleX,
  ]).toEqual([[30, 80], 1, 2]);
  expect(hits).toHaveBeenCalledExactlyOnceWith(OWN_ID, 3001, 50, 1, true);
  zombies.updateZombieExterior(42, 77);
  expect(GameCenter.instance.getRoleAvatar(42)?.clothes).toBe(77);
});
