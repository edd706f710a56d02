/*
 * Checks that the layouts place and measure items in a grid, and that a victory report without an
 * answer is sent again on the next setup. Block records the position it is given, and the second
 * test replaces the channel's publish with a spy and reads the reports from its calls.
 */
import { expect, it, vi } from "vitest";
import { Channel } from "../../net/Channel";
import { AdaptLayout } from "../mini_game_unit2/AdaptLayout";
import { MiniGameCtrl } from "../miniGame/MiniGameCtrl";
import { passLevel } from "../miniGame/messages";
import type { LayoutItem } from "./Layout";
import { SimpleLayout } from "./SimpleLayout";

class Block implements LayoutItem {
  x = 0;
  y = 0;
  private size = 1;
  /**
   * The size follows the scale, so the positions show whether scaling came before measuring.
   */
  getWidth = (): number => 100 * this.size;
  getHeight = (): number => 50 * this.size;
  setPosX(x: number): void {
    this.x = x;
  }
  setPosY(y: number): void {
    this.y = y;
  }
  scale(x: number): void {
    this.size = x;
  }
}

const blocks = (count: number): Block[] => Array.from({ length: count }, () => new Block());
const places = (items: readonly Block[]): string => items.map(({ x, y }) => `${x},${y}`).join(" ");

it("places things in rows and measures at the last one", () => {
  const five = blocks(5);
  const grid = new SimpleLayout(10, 5, 3).addItems(...five) as SimpleLayout;
  grid.updateLayout();
  // The width is that of the last row, 110 + 100, and not the 320 of the full one; the height is
  // 55 + 50.
  expect([places(five), grid.getWidth(), grid.getHeight()]).toEqual(["0,0 110,0 220,0 0,55 110,55", 210, 105]);

  const [a, b, behind] = blocks(3) as [Block, Block, Block];
  // The null ends the placing: behind keeps 0,0 instead of moving to 100, and the width is
  // measured at b, 50 + 50.
  const scaled = new AdaptLayout(0, 0, 0, 0, 0.5).addItems(a, b, null, behind);
  scaled.updateLayout();
  expect([places([a, b, behind]), scaled.getWidth()]).toEqual(["0,0 50,0 0,0", 100]);
});

it("tells of a victory again that the server has not answered before the line was lost", () => {
  const sent = vi.spyOn(Channel.instance, "publish").mockReturnValue();
  const reports = (): unknown[] => sent.mock.calls.filter(([id]) => id === passLevel).map(([, body]) => body);
  const game = new MiniGameCtrl();
  game.setup();
  game.gamePassLevelReq(3, 2);
  // A second setup plays the return after a lost line and repeats the open report.
  game.setup();
  // Who reports it himself after his return doesn't report it twice.
  game.gamePassLevelReq(3, 2);
  expect(reports()).toEqual([
    [3, 2],
    [3, 2],
  ]);
  // Once answered, the report is forgotten, so another setup leaves the count at two.
  game.gamePassLevelReply([0]);
  game.setup();
  expect(reports()).toHaveLength(2);
});
