import { int, none, reply, request, tuple } from "../../net/message";

export const askQuiz = request(2138922, none);
/** One above the last question when all have been answered. */
export const quizProgress = reply<readonly [question: number]>(16818986);
/** 1 for the first answer, 2 for the second. */
export const answerQuestion = request(2138923, tuple(int, int));
export const questionAnswered = reply<readonly [code: number, question: number, right: number]>(16818987);
