import { beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import zombies from "../../content/rows/mini_game_unit2";
import games from "../../content/rows/miniGame";
import river from "../../content/rows/shooting_game";
import skills from "../../content/rows/skills";
import { goTo } from "../../src/game/scene/messages";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import { BRONZE_GATE, SHOOTING, ZOMBIES } from "../../src/modules/miniGame/games";
import { passLevel } from "../../src/modules/miniGame/messages";
import type { Body } from "../../src/net/codec";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { passedLevels } from "./miniGame";
import { visitOf } from "./scene";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, ALLEY, RIVER, COURT] = [1001, 2361, 2362, 2363];

beforeEach(async () => {
  const levels = [...games.mini_game_lv, ...river.mini_game_lv];
  const scene = [{ id: FIELD }, ...games.scene, ...river.scene];
  const blend = [{ id: 10303, numbers: [10_000] }];
  await useTables({ ...zombies, scene, blend, mini_game_lv: levels }, attributes, skills);
});

function login(): Player {
  const player = World.instance.take(World.instance.store.create({ account: "甲", serverId: 3, name: "甲", sex: 1 }));
  player.session = { player, isInScene: false, send: () => {} } as unknown as Session;
  for (const id of [askTime, mapLoaded]) dispatch(player.session, id, null as Body);
  return player;
}

it("lets everybody where a level is played that he has reached, and counts each level once", () => {
  World.open(null);
  const player = login();
  const { session } = player;
  if (!session) throw new Error("gone");
  const after = (mapId: number, game: number, level: number): number | undefined => {
    for (const [to, params] of [
      [0, []],
      [mapId, [game, level]],
    ] as const) {
      dispatch(session, goTo, [to, 1, params, [0, 0]]);
      dispatch(session, mapLoaded, null as Body);
    }
    return visitOf(player)?.room.sceneId;
  };
  expect([after(RIVER, SHOOTING, 1), after(RIVER, SHOOTING, 3), after(COURT, BRONZE_GATE, 1)]).toEqual([
    RIVER,
    RIVER,
    COURT,
  ]);
  expect([after(RIVER, SHOOTING, 4), after(RIVER, ZOMBIES, 1), after(ALLEY, ZOMBIES, 2)]).toEqual([
    FIELD,
    FIELD,
    FIELD,
  ]);
  for (const level of [2, 1, 1]) dispatch(session, passLevel, [ZOMBIES, level]);
  expect([passedLevels(player, ZOMBIES), after(ALLEY, ZOMBIES, 2)]).toEqual([1, ALLEY]);
});
