import { expect, test } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { AvatarClip } from "./AvatarClip";

test("each look stands as its own row wants it, but for what the view has set", async () => {
  await useTables({
    exterior: [
      { id: 1, path: "role/1", scale: 0.5, deviationX: 10, deviationY: 20 },
      { id: 2, path: "role/2", scale: 1.4, deviationX: 30, deviationY: 40 },
    ],
  });
  const clip = AvatarClip.create();
  clip.avatarY = 7;
  const places = [1, 2].map((clothes) => {
    clip.reset(clothes);
    return [clip.scaleX, clip.avatar.x, clip.avatar.y];
  });
  expect(places).toEqual([
    [0.5, 10, 7],
    [1, 30, 7],
  ]);
  clip.destroy();
  await useTables({});
});
