/*
 * Shows the weekly milestones as claimable rows, with today's count at the foot. The rows are
 * built from the settings and VoideModel at each read, and VOIDE_UPDATE is named as the event that
 * changes them. Watching itself happens in another window, which the buttons open.
 */
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { VoideCtrl } from "./VoideCtrl";
import { VoideModel } from "./VoideModel";

const VIDEOS = 28163;
const watch = (): void => WindowManager.instance.open(VIDEOS);
const [REACHED, OPEN] = ["#2be45e", "#ef432c"];

/** What the videos of a week bring, one milestone after the other. */
export class VoideListView extends ClaimPage {
  protected readonly title = "观影有礼";
  protected readonly about = "每周累计观影\n好礼逐一领取";
  protected readonly changes = ["VOIDE_UPDATE"] as const;

  protected override ask(): void {
    VoideCtrl.instance.ReqAdvertisementInfo();
  }

  protected get rows(): readonly Claimable[] {
    const { weekCount, rewardId } = VoideModel.instance;
    return DataCfg.rows("advertisement_week").map(({ id, times, award }) => {
      // With 5 videos this week, rewardId 1, and milestones 1, 2 and 3 at 3, 5 and 10 videos, the
      // states are claimed, ready and notYet. This needs ids that rise in the order of claiming.
      const isReached = weekCount >= times;
      const count = `<span style='color:${isReached ? REACHED : OPEN}'>（${weekCount}/${times}）</span>`;
      return {
        id,
        rewards: award,
        text: `每周累计观影达到${times}次${count}`,
        state: rewardId >= id ? ClaimState.claimed : isReached ? ClaimState.ready : ClaimState.notYet,
        // The request names no milestone, so the row's id plays no part in what is claimed.
        claim: () => VoideCtrl.instance.ReqAdvertisementReward(),
        go: ["前往", watch],
      };
    });
  }

  protected override get foot(): ClaimFoot {
    const { getTimes, mostADay } = VoideModel.instance;
    return { text: `今日已观影${getTimes}/${mostADay}次`, button: ["观看视频", watch] };
  }
}
