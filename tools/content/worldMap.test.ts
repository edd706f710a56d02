/*
 * Runs closePockets on a small drawn map, whose signs become cell values and back, and expects one
 * region to stay open.
 */
import { expect, it } from "vitest";
import { closePockets } from "./worldMap";

it("leaves open only what can be reached: no gap between rocks, no corner to corner, not round the map's side", () => {
  const drawn = ["..#.", ".2##", "..#.", "##.."];
  const walk = Uint8Array.from(drawn.join(""), (sign) => [".", "#", "2"].indexOf(sign));
  const closed = Array.from(closePockets(walk, 4), (cell) => ".#2"[cell]).join("");
  expect(closed.match(/.{4}/g)).toEqual(["..##", ".2##", "..##", "####"]);
});
