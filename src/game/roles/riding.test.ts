/*
 * Drives another player through four moves by setting the properties that the server would send,
 * and reads the resulting action from his avatar after one frame.
 */
import { afterEach, expect, test } from "vitest";
import { addPlayer, enterWorld, leaveWorld } from "../../../test/world";
import { timer } from "../../engine/time/Timer";
import { RIDE, RUN, STAND } from "../avatar/AvatarConst";
import { MOVE } from "./status";

const MOTO = 50001;

afterEach(leaveWorld);

test("other players ride as the server says, and stand on their feet when they have arrived", async () => {
  await enterWorld([10, 20], { tables: { exterior: [{ id: MOTO, path: "vehicle/1", isMoto: 1 }] } });
  const { property } = addPlayer(7, [12, 20], { exterior: [1, 0, 0, MOTO, 0, 0], speed: 300 });
  const go = (isRide: boolean, x: number): number | undefined => {
    property.set("isRide", isRide);
    property.set("desPos", { x, y: 20 });
    property.set("status", MOVE);
    property.event("status", MOVE);
    timer.advance(16);
    return property.get("avatar")?.action;
  };
  // The calls run from left to right, each starting where the last one left him. MOTO is worn
  // throughout, so isRide alone switches between RUN and RIDE.
  expect([go(false, 20), go(true, 24), go(false, 28), go(true, 14)]).toEqual([RUN, RIDE, RUN, RIDE]);
  for (let ms = 0; ms < 3000; ms += 50) timer.advance(50);
  expect(property.get("avatar")?.action).toBe(STAND);
});
