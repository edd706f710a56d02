/*
 * Lists the rewards by range of places, for receivers on one side and their helpers on the other.
 * Everything comes from the ranking tables, so the rows are built on opening without a request;
 * `SendRankId` decides which half's table is used.
 */
import { RankEmailCfg } from "../config/RankEmailCfg";
import { showRankPlace } from "../widgets/showRankPlace";
import { ActivityCizhouFlowerGameModel } from "./ActivityCizhouFlowerGameModel";
import { type FlowerReward, FlowerRewardsUI, FlowerRewardUI } from "./ui/FlowerDialogsUI";

const [FIRST, OTHER] = ["common/img_claim_ready.png", "common/img_claim_row.png"];
/** The last range has no end to speak of. */
const OPEN_END = 1000;

/**
 * `[1]` gives "1", `[4, 10]` gives "4-10", and `[51, 1000]` gives "51+". An empty range gives "0".
 */
function rangeText([first = 0, last = first]: readonly number[]): string {
  if (last >= OPEN_END) return `${first}+`;
  return first === last ? `${first}` : `${first}-${last}`;
}

class RewardRow extends FlowerRewardUI {
  override setData(row: FlowerReward | null): void {
    super.setData(row);
    if (!row) return;
    const [places, own, helper] = row;
    // Only a range that begins with place 1 gets the highlighted ground.
    this.groundImg.skin = places[0] === 1 ? FIRST : OTHER;
    showRankPlace(rangeText(places), this.rankImg, this.rankTxt);
    this.ownList.array = own.map(([id, count]) => [id, count, 0, null]);
    this.helperList.array = helper.map(([id, count]) => [id, count, 0, null]);
  }
}

/** What the places of the ranking bring receivers, and those who help them most. */
export class ActivityCizhouFlowerRewardDialog extends FlowerRewardsUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = RewardRow;
  }

  override onOpened(): void {
    super.onOpened();
    const model = ActivityCizhouFlowerGameModel.instance;
    const helpers = model.getHelperRank();
    // The two tables are joined by row index, not by range, so both must list their ranges in the
    // same order; a receiver row without a partner gets an empty helper list.
    this.list.array = RankEmailCfg.instance
      .getRankCfgByType(model.SendRankId)
      .map(({ rankRange, rewards }, i): FlowerReward => [rankRange, rewards, helpers[i]?.rewards ?? []]);
  }
}
