/*
 * Checks that MoonCtrl repeats an uncounted victory after the connection number changes, and stops
 * once a try is gone. The channel is stubbed, so the test plays the server itself.
 */
import { expect, it, vi } from "vitest";
import { Channel } from "../../net/Channel";
import { MoonCtrl } from "./MoonCtrl";
import { type GameData, game, levelPassed } from "./messages";

it("reports a victory again whose report was lost with the line, and no other", () => {
  const sent = vi.spyOn(Channel.instance, "publish").mockReturnValue();
  const line = vi.spyOn(Channel.instance, "connection", "get").mockReturnValue(1);
  const reports = (): unknown[] => sent.mock.calls.filter(([id]) => id === levelPassed).map(([, body]) => body);
  // Keeps the handlers that setup subscribes, so that hears can call the one for game data.
  const heard = new Map<number, (body: never) => void>();
  vi.spyOn(Channel.instance, "subscribe").mockImplementation((id, caller, handler) => {
    heard.set(id, handler.bind(caller) as (body: never) => void);
    return Channel.instance;
  });
  const hears = (triesLeft: number): void => heard.get(game)?.([0, 0, 0, triesLeft, 0, []] as GameData as never);
  const moon = new MoonCtrl();
  moon.setup();
  hears(5);
  moon.AvtivtyMiniGamePass(3, 420, false);
  hears(5);
  expect(reports()).toHaveLength(1);
  // A new line with still 5 tries means the report was lost, so it goes out again.
  line.mockReturnValue(2);
  hears(5);
  expect(reports()).toEqual([
    [3, 420, false],
    [3, 420, false],
  ]);
  hears(4);
  line.mockReturnValue(3);
  hears(4);
  expect(reports()).toHaveLength(2);
});
