/*
 * Runs a quiz that is answered strictly in order. Each role keeps the number of the question it is
 * at, and only the right choice for that question pays its award and moves the role on. A wrong
 * choice leaves it there to try again.
 */
import { PreventFoolCfg } from "../../src/modules/config/PreventFoolCfg";
import {
  answerQuestion,
  askQuiz,
  questionAnswered,
  quizProgress,
} from "../../src/modules/prevent_fool_question/messages";
import { rolePart } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";

const QUIZ = 247;

const progress = rolePart("quiz", () => ({ question: 1 }));

answer(askQuiz, (player) => player.send(quizProgress, [progress(player).question]));

answer(answerQuestion, (player, [question, choice]) => {
  const part = progress(player);
  const row = PreventFoolCfg.instance.getCfgById(question);
  if (!row || question !== part.question || !isFunctionOpen(player, QUIZ)) {
    player.send(questionAnswered, [REFUSED, question, 0]);
    return;
  }
  const isRight = choice === row.right;
  if (isRight) {
    part.question++;
    give(player, row.award, TOLD);
  }
  // A wrong choice gets code 0 too; only REFUSED means that the answer didn't count.
  player.send(questionAnswered, [0, question, row.right]);
  if (isRight) player.send(quizProgress, [part.question]);
});
