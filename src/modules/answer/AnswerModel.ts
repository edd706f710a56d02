import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import type { hanging, question, quizRewards } from "./messages";

/** Where a player stands: to the left, to the right, or on neither side. */
export const Side = { neither: 0, left: 1, right: 2 } as const;
export type Side = (typeof Side)[keyof typeof Side];

type Rewards = Replied<typeof quizRewards>[0];
/** The choices stand above the ranking, which may be folded. */
const [ABOVE_RANKING, ABOVE_FOLDED] = [424, 322];

/** The quiz of the guilds, as far as the server has told it. */
export class AnswerModel {
  static get instance(): AnswerModel {
    return ModulesUtil.getInstance(AnswerModel);
  }

  question: Replied<typeof question> | null = null;
  isRankingFolded = false;
  private hangs: Replied<typeof hanging> = [false, 0, 0];
  private readonly rewards = new Map<number, number>();
  private side: Side = Side.neither;
  /** Sends the player's role to a side; its own scene knows how. */
  goTo: (side: Side) => void = () => {};

  // ---- what the server tells

  set FamilyQuestionInfo(info: Replied<typeof question>) {
    this.question = info;
    GlobalData.dispatcher.event("FAMILY_QUESTION_INFO");
  }

  set FamilyQuestionMemeInfo(info: Replied<typeof hanging>) {
    this.hangs = info;
    GlobalData.dispatcher.event("FAMILY_QUESTION_MEMBERINFO");
  }

  set FamilyQuestionRewardsInfo([items]: Replied<typeof quizRewards>) {
    for (const [id, count] of items) this.rewards.set(id, (this.rewards.get(id) ?? 0) + count);
    GlobalData.dispatcher.event("FamilyQuestionRewardsInfo");
    GlobalData.dispatcher.event("ZD_ITEM_REWARD", [items]);
  }

  /** Another quiz begins with nothing. */
  forget(): void {
    this.question = null;
    this.hangs = [false, 0, 0];
    this.side = Side.neither;
    this.rewards.clear();
  }

  // ---- where the player stands

  get getSide(): Side {
    return this.side;
  }

  arrive(side: Side): void {
    if (this.side === side) return;
    this.side = side;
    GlobalData.dispatcher.event("FamilyQuestionArriveSide");
  }

  chooseAnswer(side: Side): void {
    this.goTo(side);
  }

  // ---- what the views ask

  get getEndTime(): number {
    return this.question?.[7] ?? 0;
  }

  get getHangTime(): Replied<typeof hanging> {
    return this.hangs;
  }

  get getQuestionProgressInfo(): readonly [asked: number, all: number] {
    return [this.question?.[5] ?? 0, this.question?.[6] ?? 0];
  }

  get getBottmStartValue(): number {
    return this.isRankingFolded ? ABOVE_FOLDED : ABOVE_RANKING;
  }

  getRewardList(_kind: 0): Rewards {
    return [...this.rewards];
  }
}
