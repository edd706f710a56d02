/*
 * Fits the shared ranking page to the carnival: the model picks the ranking and the end by the
 * edition that runs.
 */
import { CrossRankPage } from "../activity_cizhou/CrossRankPage";
import { CarnivalModel } from "./CarnivalModel";

const SECOND = 1000;

/** Who has collected most points in the carnival. */
export class CarnivalRankPage extends CrossRankPage {
  protected readonly title = "寻访排行";

  protected get rankType(): number {
    return CarnivalModel.instance.getRankType();
  }

  protected get valueName(): string {
    return "积分";
  }

  protected get end(): number {
    // The model holds seconds; this makes milliseconds of them.
    return CarnivalModel.instance.end * SECOND;
  }
}
