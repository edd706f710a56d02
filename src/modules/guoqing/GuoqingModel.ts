/*
 * Holds the last feeding state from the server and derives from it the score, the next milestone
 * and the state of each reward. setState replaces that state, refreshes the red points and then
 * fires the events on which the windows redraw. Before the first state arrives, the getters fall
 * back to zero and to rewards not yet reached.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { FeedingRecord, FeedingState } from "./messages";

/**
 * Ready is 0, which is falsy: fall back with ?? and not ||, or rewards that can be claimed would
 * read as not yet reached.
 */
export const GrowthState = { ready: 0, notYet: 1, claimed: 2 } as const;
const [FEEDING, GROWTH, TEN] = [902260, 1, 10];

/** The festival's pet: what it eats and how it grows. */
export class GuoqingModel {
  static get instance(): GuoqingModel {
    return ModulesUtil.getInstance(GuoqingModel);
  }

  /** Which food is being eaten. */
  type = 0;
  logs: readonly FeedingRecord[] = [];
  private state: FeedingState | null = null;

  redDotInit(): void {
    for (const name of ["guoqingTargetUp", "guoqingFeedRP"] as const) {
      RedPointCtrl.instance.registerFuncIDProperty(FEEDING, name);
    }
  }

  get foods(): readonly RowOf<"operation_game_pet">[] {
    return DataCfg.rows("operation_game_pet");
  }

  get growthRewards(): readonly RowOf<"operation_pet_reward">[] {
    return DataCfg.rows("operation_pet_reward").filter(({ type }) => type === GROWTH);
  }

  get score(): number {
    return this.state?.[0] ?? 0;
  }

  /** What the rewards for growth compare with. */
  get curUp(): number {
    return this.score;
  }

  get taskEndTime(): number {
    return this.state?.[1] ?? 0;
  }

  getRoleState(rewardId: number): number {
    return this.state?.[2].find(([id]) => id === rewardId)?.[1] ?? GrowthState.notYet;
  }

  /** The first growth that hasn't been rewarded yet, else the last one. */
  get milestone(): number {
    // Sorted by id, which is taken to be the order of growth. With conditions 100, 300 and 600 and
    // the first claimed, this gives 300; with all claimed it stays at 600.
    const rows = [...this.growthRewards].sort((a, b) => a.id - b.id);
    const next = rows.find(({ id }) => this.getRoleState(id) !== GrowthState.claimed);
    return (next ?? rows.at(-1))?.condition ?? 0;
  }

  /** How often the button for many feeds, by what the player has. */
  timesOf({ cost: [price] }: RowOf<"operation_game_pet">): number {
    const [item, count] = price ?? [0, 1];
    // Holding 13 at a price of 2 pays for 6, so the result is 6. From 10 to 49 payable feeds give
    // 10, from 50 give 50, from 100 give 100. With nothing payable it is 10 as well, so the button
    // keeps a sensible label.
    const payable = Math.floor(getPropCountById(item) / Math.max(1, count));
    if (payable >= 100) return 100;
    if (payable >= 50) return 50;
    return payable > 0 && payable < TEN ? payable : TEN;
  }

  setState(state: FeedingState): void {
    // The state has to be in place before the dots and events below, since their readers go
    // through the getters.
    this.state = state;
    const waits = state[2].some(([, one]) => one === GrowthState.ready);
    RedPointCtrl.instance.setRPProperty("guoqingTargetUp", waits);
    this.checkFood();
    GlobalData.dispatcher.event("PET_DRAW_UPDATE");
    GlobalData.dispatcher.event("PET_REWARD_TARGET");
  }

  checkFood(): void {
    // Looks at the first cost of each food; a food without a cost doesn't light the dot.
    const hasFood = this.foods.some(({ cost: [price] }) => price && getPropCountById(price[0]) >= price[1]);
    RedPointCtrl.instance.setRPProperty("guoqingFeedRP", hasFood);
  }
}
