import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bag from "../../content/rows/bag";
import bosses from "../../content/rows/bosses";
import items from "../../content/rows/items";
import playerRows from "../../content/rows/player";
import privileges from "../../content/rows/privileges";
import skills from "../../content/rows/skills";
import { goTo } from "../../src/game/scene/messages";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import type { Body } from "../../src/net/codec";
import { useTables } from "../../tools/tables/useTables";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import type { Fighter } from "../scene/Fighter";
import { strike } from "../scene/fight";
import { strengthens, tellAttributes } from "./attributes";
import "./bossFights";
import "./bossScenes";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { wonInField } from "./bosses";
import { growth } from "./player";
import { visitOf } from "./scene";
import { skillsOf } from "./skills";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, LAND] = [1001, 2101];
const [NORMAL, ACTIVE] = [9001, 2];
const NAMES = ["甲", "乙", "丙"];
const [LEVEL, GROWS_FROM] = [24, 14];
const REVIVED_MS = 400_000;

const grown = new WeakMap<Player, number>();
strengthens((player) => [1.25, 18, 0.45].map((gain, i) => [i + 1, Math.round(gain * (grown.get(player) ?? 0))]));

beforeEach(async () => {
  vi.useFakeTimers();
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  const action_open = [20, 41, 42, 901200].map((id) => ({ id }));
  await useTables(
    { scene: [{ id: FIELD }], action_open },
    attributes,
    skills,
    bag,
    items,
    privileges,
    bosses,
    playerRows,
  );
  World.open(null);
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const ask = (player: Player, id: number, body: Body = null): void => void dispatch(player.session as Session, id, body);

/** Comes to the first boss of the lands, with so much of the strength that it is a match for. */
function come(name: string, share: number): Player {
  const player = World.instance.take(World.instance.store.create({ account: name, serverId: 3, name, sex: 1 }));
  player.session = { player, isInScene: false, send: () => {} } as unknown as Session;
  growth(player).level = LEVEL;
  grown.set(player, share * (LEVEL ** 2 - GROWS_FROM ** 2));
  wonInField(player);
  tellAttributes(player);
  for (const id of [askTime, mapLoaded]) ask(player, id);
  ask(player, goTo, [LAND, 2, [], [0, 0]]);
  ask(player, mapLoaded);
  vi.advanceTimersByTime(200);
  return player;
}

/** They strike the boss until it or all of them have fallen. */
function fight(players: readonly Player[]): { readonly isWon: boolean; readonly seconds: number } {
  const start = clock.now();
  const visits = players.flatMap((player) => visitOf(player) ?? []);
  const [beast] = visits[0]?.room.beasts.values() ?? [];
  if (!beast) throw new Error("nobody is there");
  const fallen = new Set<Fighter>();
  while (!beast.isDead && fallen.size < players.length) {
    vi.advanceTimersByTime(700);
    for (const { room, fighter } of visits) {
      // They would rise again.
      if (fighter.isDead) fallen.add(fighter);
      if (fallen.has(fighter)) continue;
      const ready = skillsOf(fighter.player).findLast(
        ([id, of]) =>
          (fighter.coolDowns.get(id) ?? 0) <= clock.now() && SkillCfg.instance.getCfgClsByLV(id, of)?.kind === ACTIVE,
      );
      fighter.cell = beast.cell;
      strike(room, fighter, ready?.[0] ?? NORMAL, beast.id);
    }
  }
  return { isWon: beast.isDead, seconds: (clock.now() - start) / 1000 };
}

it("a shared boss feels how strong and how many they are: half as strong as it is one dies, three win", () => {
  const outcomes = [
    [1, 1],
    [1, 2],
    [1, 0.5],
    [3, 0.5],
  ].map(([count = 1, share = 1]) => {
    const players = NAMES.slice(0, count).map((name) => come(`${name}${count}${share}`, share));
    const outcome = fight(players);
    for (const player of players) ask(player, goTo, [0, 1, [], [0, 0]]);
    vi.advanceTimersByTime(REVIVED_MS);
    return outcome;
  });
  expect(outcomes.map(({ isWon }) => isWon)).toEqual([true, true, false, true]);
  const [alone = 0, twiceAsStrong = 0, , together = 0] = outcomes.map(({ seconds }) => seconds);
  expect(alone).toBeGreaterThan(80);
  expect(alone).toBeLessThan(120);
  expect(twiceAsStrong / alone).toBeLessThan(0.6);
  expect(together / alone).toBeLessThan(0.6);
});
