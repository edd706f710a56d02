/*
 * Sends a beast to the far side of a pond, moves the date on by hand and checks its cell at each
 * step until it stands on its aim.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { RowOf } from "../../content/table";
import type { Cell } from "../../src/game/map/cells";
import type { MapBlock } from "../../src/game/map/mapBlock";
import { Beast } from "./Beast";
import { Grid } from "./Grid";

const SIZE = 20;
/**
 * (0x70 & 112) >> 4 is 7, above the 5 that Grid still lets pass, so such a cell is not free.
 */
const WATER = 0x70;
/**
 * Rows 0 to 2 and 17 to 19 stay dry, the only ways round.
 */
const isPond = ({ x, y }: Cell): boolean => x >= 8 && x <= 11 && y >= 3 && y <= 16;

const cells = Uint8Array.from({ length: SIZE * SIZE }, (_, i) =>
  isPond({ x: i % SIZE, y: Math.floor(i / SIZE) }) ? WATER : 0,
);
const sizes = { cols: SIZE, rows: SIZE, cellWidth: 32, cellHeight: 24, width: SIZE * 32, height: SIZE * 24 };

afterEach(() => vi.useRealTimers());

test("walks round a pond", () => {
  vi.useFakeTimers({ now: 0, toFake: ["Date"] });
  const grid = new Grid({ ...sizes, cells } as unknown as MapBlock);
  const row = { life: 10, speed: 100 } as unknown as RowOf<"monster">;
  const beast = new Beast(row, 100, grid, { x: 5, y: 10 }, null);
  const aim = { x: 14, y: 10 };
  beast.goTo(aim);
  for (let ms = 0; beast.isWalking || beast.goOn(); ms += 100) {
    vi.setSystemTime(ms);
    expect(isPond(beast.cell)).toBe(false);
  }
  expect(beast.cell).toEqual(aim);
});
