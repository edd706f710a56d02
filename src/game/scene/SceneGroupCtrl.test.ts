/*
 * Steers the role through a simulated world by taps, by its own hunt and by gates between
 * neighbouring maps. A world is entered before the controllers are set up, and time is then driven
 * by hand. Results are read from shared state, such as the aim of GroundTaps and the target of
 * PlayerModel.
 */
import { afterEach, expect, test, vi } from "vitest";
import { addMonster, addNpc, addPlayer, cellOf, enterWorld, leaveWorld, passUntil } from "../../../test/world";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { SceneCfg } from "../../modules/config/SceneCfg";
import { Joystick } from "../../modules/joystick/Joystick";
import { LayerManager } from "../../modules/layer/LayerManager";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { Channel } from "../../net/Channel";
import { GameCenter } from "../GameCenter";
import { MapUtils } from "../map/MapUtils";
import { CombatComponent } from "../roles/CombatComponent";
import { LocomotorComponent } from "../roles/LocomotorComponent";
import { CameraComponent } from "../world/CameraComponent";
import { GroundTaps } from "./GroundTaps";
import * as messages from "./messages";
import { SceneGroupCtrl } from "./SceneGroupCtrl";

const WEST = 77;
const EAST = 78;
const KEEPER = 6;

/**
 * EAST is offset by 1920 along x and guarded by KEEPER, so it stays closed until the server lists
 * it. WEST has no guard and is open from the start.
 */
const group = {
  scene: [{ id: EAST }],
  npc: [{ id: KEEPER, model: 1 }],
  scene_group: [
    { mapId: WEST, groupId: 1, neighbours: [EAST] },
    { mapId: EAST, groupId: 1, offsetX: 1920, unlockNpc: KEEPER, neighbours: [WEST] },
  ],
};

/** Taps a cell of the world on the screen. */
function tapCell(column: number, row: number, up = 0): void {
  const { x, y } = MapUtils.getRealPosition(column, row);
  // The world counts y the other way from the map, hence the minus. The lift by up makes the point
  // meet a figure's body instead of the ground under it.
  const point = GameCenter.instance.world.getComponent(CameraComponent)?.getUIPos({ x, y: -y + up });
  if (!point) throw new Error();
  Stage.instance.pointers.down(point.x, point.y);
  Stage.instance.pointers.up(point.x, point.y);
}

afterEach(() => {
  leaveWorld();
  vi.restoreAllMocks();
});

test("the role walks round a wall to where the player taps, speaks to whom he taps, and goes on by itself later", async () => {
  // The wall fills columns 14 and 15 from row 12 to row 27, so the straight way along row 20 is
  // blocked.
  const role = await enterWorld([10, 20], { walls: [[14, 12, 2, 16]], tables: group });
  GameCenter.isLoadScene = true;
  GroundTaps.instance.setup();
  LayerManager.instance.init();
  Joystick.instance.setup();
  timer.advance(16);
  tapCell(18, 20);
  expect(GroundTaps.instance.aim).not.toBeNull();
  const rows = new Set<number>();
  passUntil(() => {
    rows.add(cellOf(role)[1]);
    return GroundTaps.instance.aim === null;
  });
  expect(cellOf(role)).toEqual([18, 20]);
  expect(Math.min(...rows) < 12 || Math.max(...rows) > 27).toBe(true);

  addMonster(800, [34, 20]);
  // Nobody taps here: the role leaves column 18 for the monster on its own, and such a walk sets
  // no aim.
  passUntil(() => cellOf(role)[0] > 20);
  expect(GroundTaps.instance.aim).toBeNull();
  GameCenter.instance.leaveRole(800);

  const click = vi.fn();
  addNpc(900, [20, 24], KEEPER).on("click", null, click);
  tapCell(20, 24, 40);
  expect(click).toHaveBeenCalledOnce();
  expect([PlayerModel.instance.selectTargetType, PlayerModel.instance.selectTargetId]).toEqual([3, KEEPER]);
  tapCell(22, 20);
  expect(PlayerModel.instance.selectTargetType).toBe(1);

  PlayerModel.instance.selectTarget(2, -1);
  // The tap on cell 22, 20 began a walk, which must end first, or its aim would outlast the drag
  // below.
  role.getComponent(LocomotorComponent)?.stop();
  const { pointers } = Stage.instance;
  pointers.down(360, 640);
  pointers.move(400, 640);
  pointers.up(400, 640);
  expect(GroundTaps.instance.aim).toBeNull();
});

test("a tap on an enemy sends the role at him; once he has gone it hunts as before", async () => {
  const role = await enterWorld([10, 20]);
  GameCenter.isLoadScene = true;
  GroundTaps.instance.setup();
  const target = (): unknown => [PlayerModel.instance.selectTargetType, PlayerModel.instance.selectTargetId];
  addPlayer(700, [18, 20]);
  tapCell(18, 20, 40);
  // Outside pkMode 1 a tapped player does not become the target: the choice stays at type 1 with
  // -1, and the tap only starts a walk.
  expect([target(), GroundTaps.instance.aim]).toEqual([[1, -1], expect.anything()]);
  passUntil(() => GroundTaps.instance.aim === null);
  PlayerModel.instance.pkMode = 1;
  const rival = addPlayer(701, [24, 20]);
  tapCell(24, 20, 40);
  expect(target()).toEqual([2, 701]);
  passUntil(() => role.getComponent(CombatComponent)?.target === rival);
  GameCenter.instance.leaveRole(701);
  passUntil(() => PlayerModel.instance.selectTargetType === 1);
  expect(target()).toEqual([1, -1]);
});

test("a step into a gate leads to the next map once that is open", async () => {
  const sent = vi.spyOn(Channel.instance, "publish").mockReturnValue();
  const role = await enterWorld([58, 20], { mapId: WEST, gates: [[EAST, 63, 21, 4]], tables: group });
  SceneGroupCtrl.instance.setup();
  SceneGroupCtrl.instance.enterScene();
  const crossings = (): unknown[] => sent.mock.calls.flatMap(([id, body]) => (id === messages.goTo ? [body] : []));
  // This cell lies in the square of the gate at 63, 21. Two checks of 100 ms follow, but EAST is
  // still locked, so nothing is asked.
  role.publish("setCoordinate", 62, 20);
  timer.advance(200);
  expect(crossings()).toEqual([]);

  vi.spyOn(SceneGroupCtrl.instance, "isUnlockMap").mockReturnValue(true);
  timer.advance(200);
  // Two more checks pass, yet only one request goes out, because the first holds back others for
  // 3000 ms. Column 62 becomes 2, as the offset of 1920 equals 60 columns.
  expect(crossings()).toEqual([[EAST, 1, [], [2, 20]]]);
});

test("who is sent to another map of the land walks to the nearest gate that leads there", async () => {
  const gates = [4, 24, 44].map((row): [number, number, number, number] => [EAST, 63, row, 2]);
  const role = await enterWorld([40, 20], { mapId: WEST, gates, tables: group });
  expect([SceneCfg.instance.findGroupPath(WEST, EAST), SceneCfg.instance.findGroupPath(WEST, 99)]).toEqual([
    [WEST, EAST],
    [],
  ]);
  // The path starts with the next map, not the current one, because its first entry picks the
  // gates. They are about 28.0, 23.3 and 33.2 cells away, so row 24 wins.
  SceneGroupCtrl.instance.moveGroupPath([EAST]);
  passUntil(() => GroundTaps.instance.aim === null);
  expect(cellOf(role)).toEqual([63, 24]);
});
