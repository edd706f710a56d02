/*
 * Plays a quiz of two questions against a simulated server and checks the texts, the messages
 * sent, the red dot and the closing of the function. The intro panel comes first, then the
 * question dialog gets a wrong answer, the right one on the second try, and the right one to
 * question 2.
 */
import "../../../test/views";
import { expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { answerQuestion, questionAnswered, quizProgress } from "./messages";
import { PreventFoolAlert } from "./PreventFoolAlert";
import { PreventFoolCtrl } from "./PreventFoolCtrl";
import { PreventFoolPanel } from "./PreventFoolPanel";

const SECOND = 1000;

it("asks one question after the other, a wrong one again, and ends with the last", async () => {
  await useTables({
    action_open: [{ id: 247 }],
    prevent_fool: [1, 2].map((id) => ({ id, question: `问${id}`, answerA: "是", answerB: "否", right: id })),
  });
  // open is replaced and only records its call, so the dialog is put on the stage by hand below;
  // setActionOpen is watched but still runs.
  const open = vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});
  const close = vi.spyOn(FuncOpenModel.instance, "setActionOpen");
  const line = new GameLine();
  line.logIn();
  PreventFoolCtrl.instance.setup();
  // The dialog needs progress before it opens, since it closes itself without a question.
  line.say(quizProgress, [1]);
  const isLit = (): boolean => RedPointCtrl.instance.getRPProperty("preventFoolRP");
  const lit = [isLit()];

  const intro = Stage.instance.addChild(PreventFoolPanel.create());
  intro.onOpened();
  tap(intro.btn);
  expect(open).toHaveBeenCalledWith(901725);
  intro.removeSelf();

  const view = Stage.instance.addChild(PreventFoolAlert.create());
  view.onOpened();
  const seen: unknown[] = [];
  const answer = (button: typeof view.answerA, right: number, next: number): void => {
    tap(button);
    // The second tap must send nothing, which the list of sent answers proves below.
    tap(button);
    const question = line.askedFor(answerQuestion).at(-1)?.[0] ?? 0;
    line.say(questionAnswered, [0, question, right]);
    // After a wrong answer next equals question, and no new progress is sent.
    if (next > question) line.say(quizProgress, [next]);
    seen.push([view.question.text, view.tipTxt.visible, view.secondTxt.text]);
    // Five ticks take the countdown from 5 to 0, so the next question stands before the next tap.
    for (let i = 0; i < 5; i++) timer.advance(SECOND);
  };
  answer(view.answerB, 1, 1);
  answer(view.answerA, 1, 2);
  answer(view.answerB, 2, 3);
  expect(seen).toEqual([
    ["问1", true, "5秒后重新作答"],
    ["问1", false, "5秒后跳转下一题"],
    ["问2", false, "5秒后跳转下一题"],
  ]);
  expect(line.askedFor(answerQuestion)).toEqual([
    [1, 2],
    [1, 1],
    [2, 2],
  ]);
  lit.push(isLit());
  expect([lit, close.mock.calls]).toEqual([[true, false], [[247, 2]]]);
});
