/*
 * Checks the arrow's visibility, angle and column for places right, left and below the role, and
 * that Over hides it.
 */
import { afterAll, expect, test, vi } from "vitest";
import { enterWorld, leaveWorld } from "../../../test/world";
import type { Node } from "../../engine/display/Node";
import type { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { LayerManager } from "../../modules/layer/LayerManager";
import { GameCenter } from "../GameCenter";
import { MapUtils } from "../map/MapUtils";
import { CameraComponent } from "../world/CameraComponent";
import { GuideArrowCtrl } from "./GuideArrowCtrl";

afterAll(leaveWorld);

test("the arrow points from the role to a place beside the screen, and goes when that comes into sight", async () => {
  await enterWorld([30, 30]);
  const { view } = GameCenter.instance.world.getComponent(CameraComponent) ?? {};
  view?.reset({ x: 0, y: 0, width: MapUtils.mapWidth, height: MapUtils.mapHeight });
  let arrow: Sprite | undefined;
  // The spy catches the container that setup hands to the layer, so it has to be in place before
  // setup runs.
  vi.spyOn(LayerManager.instance, "addToMidUILayer").mockImplementation((node: Node) => {
    arrow = node as Sprite;
  });
  const guide = GuideArrowCtrl.instance;
  guide.setup();
  const pointTo = (column: number, row: number): (number | boolean | undefined)[] => {
    guide.Enter(MapUtils.getRealPosition(column, row));
    // The camera first turns to the role.
    for (let frame = 0; frame < 3; frame++) timer.advance(16);
    return [arrow?.visible, arrow && Math.round(arrow.rotation), arrow && Math.round(arrow.x)];
  };
  // A column is 32 pixels wide, a row 24 high.
  expect(pointTo(45, 50)).toEqual([true, 45, 540]);
  // 15 columns left are 480 pixels and 20 rows up are 480 too, hence -135 degrees. The arrow sits
  // at a quarter of the view's width, 180 of 720; on the right that was 540.
  expect(pointTo(15, 10)).toEqual([true, -135, 180]);
  // Column 34 is only 128 pixels right of the role, inside the view. That the place lies 720
  // pixels further down doesn't count.
  expect(pointTo(34, 60)[0]).toBe(false);
  guide.Over();
  expect(arrow?.visible).toBe(false);
});
