/*
 * Checks the claiming of preview rewards by sending real requests to one player in a small world,
 * before and after his level rises, and compares the codes of the answers and the stones in his
 * bag.
 */
import { expect, it, vi } from "vitest";
import { claimPreviewReward } from "../../src/modules/preview/messages";
import { useTables } from "../../tools/tables/useTables";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { countOf } from "./bag";
import { growth } from "./player";
import "./preview";

const STONE = 10120001;

it("rewards each announced function once, as soon as it is open", async () => {
  const reward = [[STONE, 2]] as const;
  await useTables({
    blend: [{ id: 10001, numbers: [5] }],
    item_material: [{ id: STONE, stack: 20 }],
    action_open: [
      { id: 46, openCond: [[[1, 2]]] },
      { id: 47, openCond: [[[2, 5]]] },
    ],
    action_preview: [46, 47, 48].map((funcId) => ({ funcId, reward })),
  });
  const player = World.open(null).take(
    World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }),
  );
  const send = vi.spyOn(player, "send");
  // Gives back the first field of the last message sent, which is the answer's code.
  const claim = (funcId: number): unknown => {
    dispatch({ player } as Session, claimPreviewReward, [funcId]);
    return send.mock.lastCall?.[1]?.[0];
  };
  const answers = [claim(46)];
  growth(player).level = 2;
  // At level 2 function 46 pays once, 47 still waits for its condition, 48 has no opening row and
  // 49 no preview.
  answers.push(claim(46), claim(46), claim(47), claim(48), claim(49));
  expect([answers, countOf(player, STONE)]).toEqual([[10001, 0, 10001, 10001, 10001, 10001], 2]);
});
