/*
 * Defines the questionnaire's two requests and three replies by their message numbers. A
 * questionnaire is known by its text id, which the offer brings, the states repeat and the claim
 * sends back.
 */
import { none, reply, request, text, tuple } from "../../net/message";

export const askQuestionnaires = request(2117633, none);
export const claimQuestionnaire = request(2117634, tuple(text));
/** 1: the reward has been claimed. */
export const questionnaireStates =
  reply<readonly [states: readonly (readonly [id: string, claimed: number])[]]>(16802561);
export const questionnaireClaimed = reply<readonly [code: number]>(16802562);
/**
 * The rewards are pairs of item and count, and may be null.
 */
export const questionnaireOffered =
  reply<
    readonly [
      id: string,
      checkCode: string,
      isOffered: boolean,
      rewards: readonly (readonly [itemId: number, count: number])[] | null,
    ]
  >(16802564);
