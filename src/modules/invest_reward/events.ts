/**
 * Adds the investment event, which carries no data, and one red point for each plan to the shared
 * types.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    INVEST_REWARD_UPDATE: [];
  }

  interface RedPoints {
    investLoginRP: boolean;
    investRecruitRP: boolean;
    investGrowthRP: boolean;
  }
}
