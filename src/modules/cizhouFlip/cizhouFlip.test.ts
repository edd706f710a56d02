/*
 * Runs the flip controller without a server: `publish` is stubbed, subscribed handlers are caught
 * in a map by message id, and replies are fed in by hand while the engine timer is moved forward.
 */
import { expect, it, vi } from "vitest";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { ActivityGameFlipCtl } from "./ActivityGameFlipCtl";
import { board, flipped } from "./messages";

it("goes on by itself with one card at a time, however many were turned, and also after a lost line", () => {
  vi.spyOn(Channel.instance, "publish").mockReturnValue();
  const heard = new Map<number, (body: never) => void>();
  vi.spyOn(Channel.instance, "subscribe").mockImplementation((id, caller, handler) => {
    heard.set(id, handler.bind(caller) as (body: never) => void);
    return Channel.instance;
  });
  const next = vi.fn();
  GlobalData.dispatcher.on("ActivityMiniGame_FlipNormalReward", null, next);
  new ActivityGameFlipCtl().setup();
  // Three replies land before the timer moves, yet only one event may follow.
  for (let i = 0; i < 3; i++) heard.get(flipped)?.([0, [], 0] as never);
  timer.advance(3000);
  expect(next).toHaveBeenCalledTimes(1);
  // A board reply alone, with no flip before it, has to bring the second event.
  heard.get(board)?.([1, 1, 0, 0, null, [], [], 9] as never);
  timer.advance(3000);
  expect(next).toHaveBeenCalledTimes(2);
});
