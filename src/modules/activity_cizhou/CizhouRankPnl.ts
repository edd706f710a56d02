import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { ActivityCizhouModel, FAMILY_RANK } from "./ActivityCizhouModel";
import { CrossRankPage } from "./CrossRankPage";

const VALUE_NAME = 2;

/** The ranking of the festival, by the points of its edition. */
export class CizhouRankPnl extends CrossRankPage {
  protected readonly title = "盛典排行";

  protected get rankType(): number {
    return ActivityCizhouModel.instance.familyRankType;
  }

  protected get valueName(): string {
    return ActivityCizhouModel.instance.getActivitySpecialDesc(FAMILY_RANK, VALUE_NAME) || "积分";
  }

  protected get end(): number {
    return ActivityOpenModel.instance.getEndTime(FAMILY_RANK);
  }
}
