/*
 * Tests gift codes, milestones, the quiz, likes, hall messages and feedback by their messages. A
 * request goes through dispatch to the handlers that game/features brings in, and whatever the
 * player's session sends lands in heard, from which answers picks by message id. Tables, player
 * and heard are set up anew before each test.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { codeRedeemed, redeemCode } from "../../src/modules/announcement/messages";
import { ANSWERED, askFeedback, feedbackList, feedbackSent, sendFeedback } from "../../src/modules/feed_back/messages";
import { COPPER } from "../../src/modules/player/currencies";
import { answerQuestion, questionAnswered, quizProgress } from "../../src/modules/prevent_fool_question/messages";
import { hall, sendToHall, sentToHall } from "../../src/modules/rankingList/hallMessages";
import { claimMilestones, like, liked, milestonesClaimed } from "../../src/modules/rankingList/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { growth } from "./player";
import "../game/features";

/**
 * Stands for the same rankType in the rank_top row and in the claim, so the two must agree.
 */
const TOMB = 16777216;
let player: Player;
let heard: (readonly [id: number, body: Body])[];

const ask = <T extends Body>(id: MessageId<T>, body: T): void =>
  void dispatch({ player } as unknown as Session, id, body);
const answers = (id: number): unknown[] => heard.filter(([known]) => known === id).map(([, body]) => body);

beforeEach(async () => {
  // The sums expected below rest on these rows: 100 copper for each right answer, 10 for the
  // milestone.
  await useTables({
    action_open: [{ id: 247 }],
    blend: [
      { id: 29201, numbers: [1] },
      { id: 240001, texts: ["佩服"] },
    ],
    item_material: [{ id: 10120001, stack: 20 }],
    hall_shame_message: [{ kind: 1, addVale: 5 }],
    prevent_fool: [1, 2].map((id) => ({ id, right: 2, award: [[COPPER, 100]] as const })),
    rank_sign: [{ id: 1 }, { id: 2 }, { id: 3 }, { id: 4 }],
    rank_top: [{ id: 1, rankType: TOMB, value: 1, award: [[COPPER, 10]] }],
  });
  player = World.open(null).take(World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  heard = [];
  // Put in after the player has been taken into the world, so nothing sent during that step is in
  // heard.
  player.session = { send: (id: number, body: Body) => void heard.push([id, body]) } as unknown as Session;
});

it("gives everything once: gift codes, milestones, answers of the quiz", () => {
  // An unknown code gives 44201. The second is accepted in spite of its spaces and small letters,
  // and the third counts as the same code, already used: 44202.
  const codes = ["没有", " jiumen666 ", "JIUMEN666"];
  for (const code of codes) ask(redeemCode, [code]);
  expect(answers(codeRedeemed)).toEqual([
    [[], 44201],
    [expect.any(Array), 0],
    [[], 44202],
  ]);

  // Read after the codes, so that what they pay stays out of the difference.
  const copper = growth(player).copper;
  for (let i = 0; i < 2; i++) ask(claimMilestones, [0, TOMB]);
  for (const [question, choice] of [
    [1, 1],
    [1, 2],
    [1, 2],
    [2, 2],
  ] as const)
    ask(answerQuestion, [question, choice]);
  expect(answers(milestonesClaimed).map((body) => (body as [number])[0])).toEqual([0, 44302]);
  expect(answers(questionAnswered).map((body) => (body as [number])[0])).toEqual([0, 0, 10001, 0]);
  // One milestone and two right answers make 10 + 2 × 100 = 210. The wrong first answer costs
  // nothing and brings no progress; each right one tells the number of the next question.
  expect([growth(player).copper - copper, answers(quizProgress)]).toEqual([210, [[2], [3]]]);
});

it("counts likes and messages by the day", () => {
  const [best] = people(3);
  // The last number of each answer is how many likes are left. A second like in category 1 takes
  // none, three categories use them up, and the fourth gets the same code as the repetition.
  for (const category of [1, 1, 2, 3, 4, 9]) ask(like, [category, best?.id ?? 0]);
  expect(answers(liked)).toEqual([
    [0, 1, 2],
    [44301, 1, 2],
    [0, 2, 1],
    [0, 3, 0],
    [44301, 4, 0],
    [10001, 9, 0],
  ]);
  for (let i = 0; i < 2; i++) ask(sendToHall, [0, 4, 1, 1]);
  expect(answers(sentToHall)).toEqual([[0], [44303]]);
  expect(answers(hall)).toEqual([[1, expect.arrayContaining([4])]]);
});

it("answers feedback of the right length", () => {
  let answerNow = (): void => {};
  // Keeps the delayed callback instead of waiting, so that the test decides when the reply comes.
  // A later call would replace the one kept.
  vi.spyOn(clock, "after").mockImplementation((_, run) => {
    answerNow = run;
    return () => {};
  });
  // One character is too short and gives 44203; eight are enough.
  for (const text of ["短", "机关可以再多一些"]) ask(sendFeedback, [0, text]);
  answerNow();
  ask(askFeedback, null);
  expect(answers(feedbackSent)).toEqual([[44203], [0]]);
  expect(answers(feedbackList)).toEqual([
    [[[expect.any(String), "机关可以再多一些", expect.any(String), expect.any(Number), ANSWERED]]],
  ]);
});
