/*
 * Turns the shared ranking page into that of the festival by answering its questions: which
 * ranking, what its value is called, what a place demands and when it ends. Each getter reads the
 * models at the moment the page asks, so no state is kept here that could grow stale.
 */
import { bigNumToString } from "../common/numbers";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { ActivityCizhouModel, FAMILY_RANK } from "./ActivityCizhouModel";
import { CrossRankPage } from "./CrossRankPage";

/** Texts of the edition. */
const [VALUE_NAME, OF_FIRST, OF_OTHERS] = [2, 3, 4];

/** The ranking of the festival, by the points of its edition. */
export class CizhouRankPnl extends CrossRankPage {
  protected readonly title = "盛典排行";

  protected get rankType(): number {
    return ActivityCizhouModel.instance.familyRankType;
  }

  protected get valueName(): string {
    return ActivityCizhouModel.instance.getActivitySpecialDesc(FAMILY_RANK, VALUE_NAME) || "积分";
  }

  /**
   * A string returned here replaces the sentence that the row of a vacant place would otherwise
   * build itself.
   */
  protected override asks(condition: number): string {
    return ActivityCizhouModel.instance.getActivityFormatStr(FAMILY_RANK, OF_OTHERS, bigNumToString(condition));
  }

  protected override asksOfFirst(condition: number): string {
    return ActivityCizhouModel.instance.getActivityFormatStr(FAMILY_RANK, OF_FIRST, bigNumToString(condition));
  }

  protected get end(): number {
    return ActivityOpenModel.instance.getEndTime(FAMILY_RANK);
  }
}
