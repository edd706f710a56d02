/*
 * Drives the claim list, the lap spin and the ticker as a player would meet them, with taps on the
 * stage and a timer that is moved on by hand. What the rows call ends in three shared spies, whose
 * counts grow through the first test, so the order of its steps matters. Each test builds its own
 * widget and reads the outcome from what is shown or called.
 */
import { expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { type Claimable, ClaimState } from "./Claimable";
import { ClaimList } from "./ClaimList";
import type { ClaimRow } from "./ClaimRow";
import { LapSpin } from "./LapSpin";
import { Ticker } from "./Ticker";

const claim = vi.fn();
const go = vi.fn();
const share = vi.fn();
/**
 * The text is just the id, and `claim` hands the id to the shared spy, so that its calls tell
 * which row was claimed. `more` is spread last and can replace any of these.
 */
const row = (id: number, state: ClaimState, more: Partial<Claimable> = {}): Claimable => ({
  id,
  text: `${id}`,
  rewards: [],
  state,
  claim: () => claim(id),
  ...more,
});

it("puts what can be claimed first, and claims it once for two taps", () => {
  const list = Stage.instance.addChild(ClaimList.create());
  list.rows = [
    row(1, ClaimState.claimed),
    row(2, ClaimState.notYet, { lock: "VIP5可领取", go: ["前往", go] }),
    row(3, ClaimState.notYet, { progress: [7, 5] }),
    row(4, ClaimState.notYet, { go: ["前往", go] }),
    row(5, ClaimState.ready),
    row(6, ClaimState.notYet, { early: "当前等级不足！" }),
  ];
  const rows = list.list.cells as ClaimRow[];
  // Sums up the right side of a row by the first part that is visible: the button's label, else
  // the stamp, else the text of the lock.
  const look = (cell: ClaimRow): unknown => [
    cell.data?.id,
    cell.btn.visible ? cell.btn.label : cell.stampImg.visible ? "stamp" : cell.lockTxt.text,
  ];
  // The ready row comes first, then the unlocked ones that are not yet ready, then the locked one,
  // and the claimed one last. Rows 3, 4 and 6 keep the order they were given in.
  expect(rows.map(look)).toEqual([
    [5, "领取"],
    [3, "stamp"],
    [4, "前往"],
    [6, "领取"],
    [2, "VIP5可领取"],
    [1, "stamp"],
  ]);
  // By the order above these are rows 5, 4 and 6: one to claim, one that leads elsewhere, and one
  // that only says why it is too early.
  const [first, , third, early] = rows;
  const said = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  for (const cell of [first, first, third, early]) if (cell) tap(cell.btn);
  expect([claim.mock.calls, go.mock.calls.length, said.mock.calls]).toEqual([[[5]], 1, [["当前等级不足！", true]]]);
  // The server has refused it.
  timer.advance(1000);
  // The row is still ready, so a second later the same button claims again and the count goes from
  // 1 to 2.
  if (first) tap(first.btn);
  expect(claim).toHaveBeenCalledTimes(2);
  list.rows = [row(1, ClaimState.claimed, { link: ["点击分享", share] })];
  const [done] = list.list.cells as ClaimRow[];
  if (done) tap(done.linkTxt);
  expect(share).toHaveBeenCalledTimes(1);
  list.rows = [];
  expect(list.emptyBox.visible).toBe(true);
  list.destroy();
});

it("runs its laps and stops at every prize, or at once when it is skipped", () => {
  const shown: number[] = [];
  const spin = new LapSpin({ count: 12, from: 5, slowFrom: 7 }, (cell) => shown.push(cell));
  const ended = vi.fn();
  for (let target = 0; target < 12; target++) {
    spin.run(target, ended);
    // Long enough for a run to any of the 12 cells to end. Each run starts where the one before
    // has stopped.
    timer.advance(12_000);
    expect([shown.at(-1), spin.isRunning, ended.mock.calls.length]).toEqual([target, false, target + 1]);
  }
  spin.run(3, ended);
  spin.skip();
  // The second skip finds nothing running and must not report an end again: 12 runs and one skip
  // make 13.
  spin.skip();
  expect([shown.at(-1), ended.mock.calls.length]).toEqual([3, 13]);
});

it("lets lines rise at 60 pixels a second, each 8 pixels below the one before, over and over", () => {
  const ticker = Stage.instance.addChild(new Ticker());
  ticker.size(300, 100);
  // The ticker was put on the stage without texts and did not start; setting them now sets it
  // going.
  ticker.texts = ["一", "二"];
  const lines = (): string[] =>
    Array.from({ length: ticker.numChildren }, (_, i) => (ticker.getChildAt(i) as unknown as Line).plainText);
  timer.advance(1000);
  const [first, second] = [0, 1].map((i) => ticker.getChildAt(i) as unknown as Line);
  // The first line is laid at 100 + 8 and rises 60 in a second, to 48. The precision of -0.5
  // allows about 1.6 pixels, since the line is laid in one frame and moves only from the next.
  expect(first?.y).toBeCloseTo(108 - 60, -0.5);
  expect((second?.y ?? 0) - (first?.y ?? 0) - (first?.height ?? 0)).toBeCloseTo(8);
  timer.advance(3000);
  // A text can be in the field twice at once, so the set drops repeats before the comparison.
  expect([...new Set(lines())].sort()).toEqual(["一", "二"]);
  ticker.destroy();
});

interface Line {
  readonly plainText: string;
  readonly y: number;
  readonly height: number;
}
