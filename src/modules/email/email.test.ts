/*
 * Plays the server's side through GameLine and checks what the mail module asks for, keeps and
 * shows. The first test follows mails from the list of uuids to the red point, the second takes
 * gifts in the detail panel and goes on to the next mail. Before each test the tables, the model,
 * the stage and the clock are set afresh, so nothing carries over.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { ModulesUtil } from "../common/ModulesUtil";
import { COPPER } from "../player/currencies";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { EmailCtrl } from "./EmailCtrl";
import { EmailDetailPanel } from "./EmailDetailPanel";
import { EmailModel } from "./EmailModel";
import * as messages from "./messages";

const HOUR = 3_600_000;
let line: GameLine;

/**
 * The keys of own are positions in the Mail tuple, as in { 6: items } or { 9: template, 10: params
 * }. The title equals the uuid unless it is replaced.
 */
const mail = (uuid: string, hoursAgo: number, own: Partial<Record<number, unknown>> = {}): messages.Mail =>
  Object.assign(
    [uuid, uuid, "好", 0, GlobalData.serverTime - hoursAgo * HOUR, messages.UNREAD, [], 0, 0, 0, []],
    own,
  ) as unknown as messages.Mail;
const gifts = { 6: [[COPPER, 500, 0, null]] };

beforeEach(async () => {
  await useTables({
    blend: [{ id: 901792, numbers: [15] }],
    email: [{ id: 1, title: "来信", content: "<b>#0#</b>：第#1#名" }],
  });
  ModulesUtil.clearInstance(EmailModel);
  Stage.instance.removeChildren();
  // With the clock standing still, ages such as "1天前" come out the same on each run.
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(Date.UTC(2026, 4, 3));
  line = new GameLine();
  line.logIn();
  EmailCtrl.instance.setup();
});

it("fetches the mails that it doesn't know, shows them until they run out, and lights for what is new", () => {
  line.say(messages.mailBox, [["old", "gift", "note"]]);
  expect(line.askedFor(messages.fetchMail)).toEqual([["old"], ["gift"], ["note"]]);
  // The mails come in another order than asked, to show the sorting. "old" was sent one hour more
  // than 15 days ago and so drops out of the list.
  line.say(messages.mails, [[mail("note", 2), mail("gift", 1, gifts), mail("old", 15 * 24 + 1)]]);
  expect(EmailModel.instance.mails.map(([uuid]) => uuid)).toEqual(["gift", "note"]);
  EmailCtrl.instance.readEmail("note");
  // Taken now, before the gifts are gone: "note" is read, but "gift" still keeps the point lit.
  const isLit = [RedPointCtrl.instance.getRPProperty("emailRP")];
  line.say(messages.mailStates, [[["gift", messages.TAKEN]]]);
  expect([...isLit, RedPointCtrl.instance.getRPProperty("emailRP")]).toEqual([true, false]);
});

it("takes gifts with one request, also after a lost line, and goes on to the next mail", () => {
  // Sent 30 hours ago, hence "1天前" below. The tags in its parameter must appear as plain
  // characters.
  line.say(messages.newMail, [mail("below", 30, { 9: 1, 10: ["<i>霁月</i>", 3] })]);
  line.say(messages.newMail, [mail("gift", 1, gifts)]);
  const view = Stage.instance.addChild(EmailDetailPanel.create());
  view.setOpenParamInterface("gift");
  view.onOpened();
  // Taps twice to show that the second tap sends nothing while the first request is open.
  const presses = (): number => {
    tap(view.getBtn);
    tap(view.getBtn);
    return line.askedFor(messages.takeMail).length;
  };
  const asked = [presses()];
  // A new login has to free the button again, so the count goes from 1 to 2.
  line.logIn();
  asked.push(presses());
  expect(asked).toEqual([1, 2]);
  line.say(messages.mailStates, [[["gift", messages.TAKEN]]]);
  line.say(messages.mailTaken, [0]);
  expect([view.getBtn.visible, view.nextBtn.visible]).toEqual([false, true]);
  tap(view.nextBtn);
  expect([view.emailTxt.plainText, view.emailTime.text, view.nextBtn.visible]).toEqual([
    "<i>霁月</i>：第3名",
    "1天前",
    false,
  ]);
});
