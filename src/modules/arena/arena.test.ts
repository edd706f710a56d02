/*
 * Feeds server messages through one GameLine and checks what ArenaModel, a red point and the
 * opened window make of them; duelText and rankRows are called directly. beforeAll loads small
 * tables, logs in and sets the controller up. The model is a single instance shared by the tests,
 * so its state carries over, and the first test must meet it still empty.
 */
import { beforeAll, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ArenaCtrl } from "./ArenaCtrl";
import { ArenaModel } from "./ArenaModel";
import { duelText } from "./duelText";
import * as messages from "./messages";
import { BANDS, rankRows } from "./rankBands";

const [HONOUR, INGOT] = [92340001, 90240001];
const line = new GameLine();
const show = [7, 1, 2, 3, null, null, null, null, null, null, null, 0, 0] as const;
/**
 * The id serves as the name too, and the rank is the only other thing that differs between rows.
 */
const opponent = (id: number, rank: number): messages.Opponent => [id, 1, `${id}`, 10, rank, show];

beforeAll(async () => {
  await useTables({
    arena: [{ first: 1, last: 100, win: [[HONOUR, 5]], lose: [[HONOUR, 2]], bonusItem: INGOT }],
    item_material: [{ id: HONOUR }, { id: INGOT }],
  });
  line.logIn();
  ArenaCtrl.instance.setup();
});

it("puts the opponents in the order of their ranks and the player behind them", () => {
  const model = ArenaModel.instance;
  expect(model.getTimeInfo()).toEqual([0, 0]);
  const sent = [5, 3, 9, 1, 7, 4].map((rank, i) => opponent(i, rank));
  // The times hold a total of 5 and 3 left, which getTimeInfo gives back as [3, 5].
  line.say(messages.arena, [[0, 5, 3, 0, 18], sent]);
  // Rank 4 is the player's own row: it stands last, though by number it would come third.
  expect(model.objs?.map((row) => row[4])).toEqual([1, 3, 5, 7, 9, 4]);
  expect([model.getTimeInfo(), RedPointCtrl.instance.getRPProperty("arenaRP")]).toEqual([[3, 5], true]);
  // The sixth row is left out, and with it the player's own.
  line.say(messages.opponentsChanged, [sent.slice(0, 5)]);
  expect(model.ownRow).toBeNull();
});

it("lists what a duel has brought by the new rank, with the bonus for a better best one", async () => {
  // The spy records the call and keeps the window from really opening.
  const open = vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});
  // Rank 40 lies in the only band, 1 to 100, and beats the best of 50; the 30 is the bonus
  // expected below.
  line.say(messages.duelJudged, [true, 0, 40, 50, false, 30]);
  // The result has code of its own to load.
  await vi.waitFor(() => expect(open).toHaveBeenCalled(), 20_000);
  const model = ArenaModel.instance;
  expect([open.mock.calls[0]?.[0], model.getResultAwards(true)]).toEqual([
    2836,
    [
      [HONOUR, 5],
      [INGOT, 30],
    ],
  ]);
  // Rank 101 is beyond the table, so even the items for losing are not found.
  line.say(messages.duelJudged, [false, 0, 101, 50, false, 0]);
  expect(model.getResultAwards(false)).toEqual([]);
});

// The outcome is told from the challenger's side: when the player was challenged and won, the
// sentence says 失败. A rank of 20 after 12 is a fall by 8.
it.each([
  [true, true, 20, 20, "甲挑战您失败，排名不变。"],
  [true, false, 20, 12, "甲挑战您成功，排名下降8。"],
  [false, true, 12, 20, "您挑战甲成功，排名上升8。"],
  [false, false, 12, 12, "您挑战甲失败，排名不变。"],
])("tells a duel: challenged %s, won %s", (wasChallenged, hasWon, rank, before, text) => {
  const html = duelText([0, "甲", wasChallenged, hasWon, rank, before, 0]);
  // Tags are stripped, so that only the words are compared and not the colours.
  expect(html.replace(/<[^>]*>/g, "")).toBe(text);
});

it("names the three best, and the ranks behind them by bands", () => {
  // Three named rows and nine bands make twelve, so index 11 is the last band; the second row has
  // no leader and keeps an empty name.
  const rows = rankRows([[1, "甲"]], BANDS);
  expect([rows.length, rows[0]?.name, rows[1]?.name, rows[11]]).toEqual([
    12,
    "甲",
    "",
    { rank: 2001, name: "第2001-10000名" },
  ]);
});
