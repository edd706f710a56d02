import type { Content } from "../table";

export default {
  effect2d: [
    { id: 1, path: "hit" },
    { id: 5, path: "heal", loop: 1 },
    { id: 2, path: "levelUp" },
    { id: 3, path: "portal", loop: 1 },
    { id: 4, path: "heal", offsetY: 20 },
    { id: 10, type: 1, childEffIds: [[1, 4]] },
    {
      id: 11,
      type: 1,
      childEffIds: [[5]],
      data: '{"hNum":8,"vNum":5,"hDistance":180,"hSpeed":0.5,"vAngle":2.6,"vDistance":150,"time":6000,"hRandom":60}',
    },
  ],
} satisfies Content;
