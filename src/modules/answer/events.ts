export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    FAMILY_QUESTION_INFO: [];
    FAMILY_QUESTION_MEMBERINFO: [];
    FamilyQuestionRewardsInfo: [];
    /** The player stands on another side now. */
    FamilyQuestionArriveSide: [];
    ZD_ITEM_REWARD: [items: readonly (readonly [itemId: number, count: number])[]];
    /** What stands at the bottom of the quiz has changed its height. */
    ZD_ANSWER_PANEL_OPEN: [];
  }

  interface RedPoints {
    answerRP: boolean;
  }
}
