/*
 * Lists the sign-in rows whose range of stars includes the star passed on opening, ordered by day.
 */
import { DataCfg } from "../config/DataCfg";
import { GuangHuanSignRewardShowUI } from "./ui/GuangHuanSignRewardShowUI";

/** What signing in brings at a star of the halo. */
export class GuangHuanSignRewardShow extends GuangHuanSignRewardShowUI {
  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = true;
  }

  protected override setOpenParam(param: readonly number[] | null): void {
    const [star = 0] = param ?? [];
    // Both ends belong to the range. A missing upper end becomes the star itself, so [30] fits 30
    // and above.
    const isMeant = ([lowest = 0, highest = star]: readonly number[]): boolean => star >= lowest && star <= highest;
    const rows = DataCfg.rows("protagonist_sign_in").filter(({ levelRange }) => isMeant(levelRange));
    this.list.array = [...rows].sort((a, b) => a.day - b.day);
  }
}
