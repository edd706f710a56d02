/*
 * Tests how an AvatarClip places a look and how a PlayerFigure waits for its player's card. The
 * first test feeds table rows and reads the resulting scale and position; the second mocks
 * chatFacts and raises the event that announces a card.
 */
import { expect, test, vi } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { type CardTuple, chatFacts } from "../chat/facts";
import { AvatarClip } from "./AvatarClip";
import { PlayerFigure } from "./PlayerFigure";

test("each look stands as its own row wants it, but for what the view has set", async () => {
  await useTables({
    exterior: [
      { id: 1, path: "role/1", scale: 0.5, deviationX: 10, deviationY: 20 },
      { id: 2, path: "role/2", scale: 1.4, deviationX: 30, deviationY: 40 },
    ],
  });
  const clip = AvatarClip.create();
  // Only y is set by the view, so it must survive both looks, while x and the scale follow the
  // row.
  clip.avatarY = 7;
  const places = [1, 2].map((clothes) => {
    clip.reset(clothes);
    return [clip.scaleX, clip.avatar.x, clip.avatar.y];
  });
  // Row 1 gives scale 0.5 and x 10. Row 2 asks for 1.4, which is above 1 and so falls back to 1,
  // with x 30. Both keep y 7 instead of 20 and 40.
  expect(places).toEqual([
    [0.5, 10, 7],
    [1, 30, 7],
  ]);
  clip.destroy();
  // Leaves empty tables behind, so that these rows don't reach the next test.
  await useTables({});
});

test("a figure asks for its player's card once, and lets the cards of others pass", () => {
  const ask = vi.spyOn(chatFacts, "askPlayer").mockImplementation(() => {});
  const card = vi.spyOn(chatFacts, "card").mockReturnValue(null);
  // Makes the given player's card the current one, with the id first in its second part, and then
  // announces it.
  const told = (id: number): void => {
    card.mockReturnValue([0, [id, "", 1]] as unknown as CardTuple);
    GlobalData.dispatcher.event("OTHER_PLAYER_INFO");
  };
  const [figure, other] = [7, 8].map((id) => {
    const made = PlayerFigure.create();
    made.playerId = id;
    return Stage.instance.addChild(made);
  }) as [PlayerFigure, PlayerFigure];
  told(8);
  told(9);
  // The card of 8 shows only the second figure, and the card of 9 concerns neither. Each figure
  // has asked once, for its own player.
  expect([figure.visible, other.visible, ask.mock.calls]).toEqual([false, true, [[7], [8]]]);
  told(7);
  // Setting the same player again must not ask again: the count of requests stays at 2.
  figure.playerId = 7;
  expect([figure.visible, other.card?.[1][0], ask.mock.calls.length]).toEqual([true, 8, 2]);
  // Player 0 means nobody: the figure hides and lets go of its card.
  figure.playerId = 0;
  expect([figure.visible, figure.card]).toEqual([false, null]);
  for (const made of [figure, other]) made.destroy();
  vi.restoreAllMocks();
});
