/*
 * Surveys and a rating each pay a role once, and the role's part remembers which have been paid. A
 * survey is asked for, offered and claimed by messages, with its reward given at once; the reward
 * for a rating comes by mail.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { reportRating } from "../../src/modules/rating/messages";
import {
  askQuestionnaires,
  claimQuestionnaire,
  questionnaireClaimed,
  questionnaireOffered,
  questionnaireStates,
} from "../../src/modules/wenjuan/messages";
import { pairsIn } from "../../src/utils/collections/pairs";
import { rolePart } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give } from "./bag";
import { sendMail } from "./mail";

const SILENT = 0;
const RATING = 190001;

/** What the host's survey asks at the moment. This machine has no such host, and no survey. */
export const surveys: {
  id: string;
  checkCode: string;
  rewards: readonly (readonly [item: number, count: number])[];
}[] = [];

const done = rolePart("hostRewards", () => ({ surveys: [] as string[], hasRated: false }));

answer(askQuestionnaires, (player) => {
  const claimed = done(player).surveys;
  player.send(questionnaireStates, [claimed.map((id) => [id, 1] as const)]);
  // Only the first unclaimed survey is offered; the next one has to wait for another request after
  // the claim.
  const open = surveys.find(({ id }) => !claimed.includes(id));
  if (open) player.send(questionnaireOffered, [open.id, open.checkCode, true, open.rewards]);
});

answer(claimQuestionnaire, (player, [id]) => {
  const survey = surveys.find((known) => known.id === id);
  const part = done(player);
  if (!survey || part.surveys.includes(id)) {
    player.send(questionnaireClaimed, [REFUSED]);
    return;
  }
  // Noted before the reward is given, so a repeated claim meets the refusal above.
  part.surveys.push(id);
  give(player, survey.rewards, SILENT);
  player.send(questionnaireClaimed, [0]);
});

answer(reportRating, (player) => {
  const part = done(player);
  // A second rating is passed over without any answer.
  if (part.hasRated) return;
  part.hasRated = true;
  // If the parameter is missing, the mail still goes out, with nothing attached.
  sendMail(player, "感谢评价", "感谢你的评价，这份谢礼请收下。", pairsIn(BlendCfg.instance.getIntParam(RATING) ?? []));
});
