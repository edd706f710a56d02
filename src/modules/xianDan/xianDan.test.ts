/*
 * Plays the server's side of the elixir panel over a GameLine and checks what the panel asks,
 * offers and shows. Both tests share one panel and one line, set up once from small tables, so
 * what the first test reports still stands in the second. Dialogs and notices are replaced by
 * spies that do nothing but record their calls.
 */
import { afterAll, beforeAll, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { WindowManager } from "../core/WindowManager";
import { getHeldCount } from "../item/ownCounts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import * as messages from "./messages";
import { XianDanCtrl } from "./XianDanCtrl";
import { XianDanPanel } from "./XianDanPanel";

const [PILL, FINE_PILL, TONIC] = [13740031, 13740131, 13740034];
const line = new GameLine();
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation(() => {});
let panel: XianDanPanel;

beforeAll(async () => {
  const ids = [PILL, FINE_PILL, PILL + 1, PILL + 2, TONIC, TONIC + 1, TONIC + 2];
  // A total limit of 4 holds at every rank: below 101, `limitAt` falls back to the first entry.
  // The single daily number, 5, likewise serves all VIP levels, because `dailyLimit` stops at the
  // last entry.
  await useTables({
    action_open: [{ id: 901306 }],
    blend: [{ id: 901302, numbers: [5] }],
    attr_item: [{ id: 1, name: "攻击" }],
    item_material: ids.map((id) => ({ id, name: `${id}` })),
    xiandan: ids.map((id) => ({ id, attrs: [[1, 100]], limits: [[101, 4]] })),
    erorr_code: [
      { code: 41901, text: "今日已满" },
      { code: 41902, text: "全部已满" },
    ],
  });
  line.logIn();
  XianDanCtrl.instance.setup();
  panel = Stage.instance.addChild(XianDanPanel.create());
});
afterAll(() => useTables({}));

it("refuses, offers or takes, in this order", () => {
  tap(panel.btn);
  tap(panel.btn1);
  // With nothing held, both buttons offer the first pill instead of sending a request.
  expect(openDialog.mock.calls).toEqual([PILL, PILL].map((id) => [106, [id, 1]]));
  line.say(messages.elixirs, [[[FINE_PILL, 3]]]);
  // What can be taken comes first.
  expect([panel.pillList.datas, getHeldCount(FINE_PILL)]).toEqual([[FINE_PILL, PILL], 3]);
  tap(panel.btn1);
  tap(panel.btn);
  expect([line.askedFor(messages.takeOne), line.askedFor(messages.takeAll)]).toEqual([[[[FINE_PILL, 1]]], [[31]]]);
  // Five today reaches the daily limit, while FINE_PILL still has room at 3 of 4.
  line.say(messages.use, [31, 5, [[FINE_PILL, 3]]]);
  tap(panel.btn);
  // Now both pills are at 4 of 4 with today's count unchanged, so the second notice shows that the
  // total is checked before the day.
  line.say(messages.use, [31, 5, [PILL, FINE_PILL].map((id) => [id, 4] as const)]);
  tap(panel.btn);
  expect(notice.mock.calls.map(([text]) => text)).toEqual(["今日已满", "全部已满"]);
});

it("tells what a tonic has given so far", () => {
  panel.tonicBtn.event("mousedown", { stageX: 0, stageY: 0 });
  panel.tonicBtn.event("mouseup", { stageX: 0, stageY: 0 });
  line.say(messages.use, [34, 1, [[TONIC, 3]]]);
  expect([panel.tonicUsedTxt.text, panel.attrValue1.text, panel.attrSum1.text, panel.gradeTxt.text]).toEqual([
    "(3/4)瓶",
    "+100",
    "+300",
    "",
  ]);
});
