/*
 * Lists the 2D effects, both single ones with a path and compound ones that refer to others by id.
 * The hits spread around a role are made from the eight directions above the table.
 */
import type { Content } from "../table";

/** A step ahead for each way that a role looks: north first, then clockwise. Right and up count. */
const ahead = [
  [0, 1],
  [0.7, 0.7],
  [1, 0],
  [0.7, -0.7],
  [0, -1],
  [-0.7, -0.7],
  [-1, 0],
  [-0.7, 0.7],
] as const;

/**
 * Effect 12 names ids 20 to 27, which the last rows create in the order of ahead, so both must
 * keep the same start. East, at place 2, becomes id 22 with offsets 70 and 40; south becomes 24
 * with 0 and -5.
 */
export default {
  effect2d: [
    { id: 1, path: "hit" },
    { id: 5, path: "heal", loop: 1 },
    { id: 2, path: "levelUp" },
    { id: 3, path: "portal", loop: 1 },
    { id: 4, path: "heal", offsetY: 20 },
    { id: 6, path: "slash1", hasDir: 1 },
    { id: 7, path: "slash2", hasDir: 1 },
    { id: 8, path: "slash3", hasDir: 1 },
    { id: 10, type: 1, childEffIds: [[1, 4]] },
    {
      id: 11,
      type: 1,
      childEffIds: [[5]],
      data: '{"hNum":8,"vNum":5,"hDistance":180,"hSpeed":0.5,"vAngle":2.6,"vDistance":150,"time":6000,"hRandom":60}',
    },
    { id: 12, type: 1, childEffIds: ahead.map((_, i) => [20 + i]) },
    ...ahead.map(([x, y], i) => ({
      id: 20 + i,
      path: "hit",
      offsetX: Math.round(70 * x),
      offsetY: Math.round(40 + 45 * y),
    })),
  ],
} satisfies Content;
