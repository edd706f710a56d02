/*
 * Plays messages to a small world as the server would, and checks what becomes of the roles, their
 * properties and the nodes on the HUD. A test enters the world first, then gets its sender from
 * hearServer and sends messages in order. Before enterView it sets GameCenter.isLoadScene, since
 * the handler turns the message away otherwise. After each test the world is left and the spies
 * are restored.
 */
import { afterEach, expect, test, vi } from "vitest";
import { addMonster, addPlayer, enterWorld, hearServer, leaveWorld, OWN_ID } from "../../../test/world";
import type { Sprite } from "../../engine/display/Sprite";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { GameCenter } from "../GameCenter";
import type { Follower, Monster, Npc } from "./messages";
import * as messages from "./messages";

const RAT = 1;
const TRADER = 5;
const WOLF = 9;
const UNKNOWN = 404;

const monster = (id: number, kind: number): Monster => [id, kind, 100, 5, 5, [20, 20], [20, 20], 0, 1, 0, 0];
const npc = (id: number, kind: number): Npc => [id, kind, 1, 0, [22, 20], 0];
const partner = (id: number, kind: number): Follower => [id, kind, 100, 5, 5, [20, 20], [20, 20], 0, 0, OWN_ID];

afterEach(() => {
  leaveWorld();
  vi.restoreAllMocks();
});

test("who can't be shown keeps nobody else away", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  await enterWorld([10, 20], {
    tables: { npc: [{ id: TRADER, model: 1 }], partner: [{ occ: WOLF, name: "狼", res: 1 }] },
  });
  const say = hearServer();
  GameCenter.isLoadScene = true;
  // The own player's weight record has to be among these: both partners name OWN_ID as their
  // owner, and addFollower makes none without the owner's factor. The partner value 0 in it lets
  // 32 be made.
  const units = [
    [monster(11, UNKNOWN), monster(12, RAT)],
    [[OWN_ID, 1, 0, 0, 0]],
    [npc(21, UNKNOWN), npc(22, TRADER)],
    [partner(31, UNKNOWN), partner(32, WOLF)],
    [],
  ];
  say(messages.enterView, [0, ...units]);
  expect(GameCenter.instance.roleIds).toEqual([OWN_ID, 12, 22, 32]);
});

test("a list that the server leaves out is an empty one", async () => {
  await enterWorld([10, 20], { tables: { npc: [{ id: TRADER, model: 1 }] } });
  const say = hearServer();
  GameCenter.isLoadScene = true;
  // Two kinds of gap are tried at once: monsters and players are null and undefined, while
  // partners and pets are missing from the end.
  say(messages.enterView, [0, null, undefined, [npc(22, TRADER)]]);
  say(messages.humansShown, []);
  expect(GameCenter.instance.roleIds).toEqual([OWN_ID, 22]);
});

test("a blow with an unknown skill takes life, and those behind it still land", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  const own = await enterWorld([10, 20]);
  const say = hearServer();
  const hurts = vi.fn();
  own.on("hurt", null, hurts);
  addMonster(7, [12, 20]);
  const blow = (life: number, skill: number): unknown[] => [OWN_ID, 100, life, 10, 0, skill, 7, 0];
  // Both blows share one message, the unknown skill first, so life reaches 80 only if the second
  // is handled after it.
  say(messages.lives, [[blow(90, 404), blow(80, 9001)]]);
  expect(own.property.get("hp")).toEqual([80, 100]);
  expect(PlayerModel.instance.hp).toBe(80);
  expect(hurts.mock.calls.map(([source]) => source)).toEqual([7, 7]);
  expect([own.property.get("lastEnemy"), own.property.get("listEnemy")]).toEqual([7, [7]]);
  say(messages.leaveView, [[7]]);
  expect([own.property.get("lastEnemy"), own.property.get("listEnemy")]).toEqual([0, []]);
});

test("of a player whom a crowd hides neither name nor bar nor shadow stay", async () => {
  await enterWorld([10, 20]);
  const say = hearServer();
  const { world } = GameCenter.instance;
  const shown: Sprite[] = [];
  const shadows = vi.fn();
  world.on("addToHUD", null, (node: Sprite) => shown.push(node));
  world.on("castShadow", null, shadows);
  addPlayer(8, [12, 20], { name: "路人" });
  // The count has to be above one, or the later checks for none and for all visible would prove
  // little.
  const count = shown.length;
  const seen = (): number => shown.filter(({ visible }) => visible).length;
  expect([count > 1, seen()]).toEqual([true, count]);
  say(messages.factorsChanged, [[[8, 0, 0, 0, 0]]]);
  expect([seen(), shadows.mock.lastCall?.[0]]).toEqual([0, false]);
  say(messages.factorsChanged, [[[8, 1, 0, 0, 0]]]);
  expect([seen(), shadows.mock.lastCall?.[0]]).toEqual([count, true]);
});
