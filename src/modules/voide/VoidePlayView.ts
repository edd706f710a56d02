/*
 * Shows one row for each video allowed today, with the same reward on each. The daily number sets
 * how many rows there are, and the entries in VoideModel set their states. Claims and watching go
 * through VoideCtrl.
 */
import { BlendCfg } from "../config/BlendCfg";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { VoideCtrl } from "./VoideCtrl";
import { VoideModel } from "./VoideModel";

const REWARD = 902332;
const WAITS = 0;

/** The videos of a day, each with its reward. */
export class VoidePlayView extends ClaimPage {
  protected readonly title = "观看视频";
  protected readonly about = "每看完一个视频\n即可领取一份奖励";
  protected readonly changes = ["VOIDE_UPDATE"] as const;

  protected get rows(): readonly Claimable[] {
    const { arry, getTimes, mostADay } = VoideModel.instance;
    const reward = BlendCfg.instance.getIntParam(REWARD) ?? [];
    // The setting is a flat list of id and count in turn: [5, 10, 6, 2] becomes [[5, 10], [6, 2]].
    const rewards = reward.flatMap((id, i) => (i % 2 === 0 ? [[id, reward[i + 1] ?? 0]] : []));
    return Array.from({ length: mostADay }, (_, i): Claimable => {
      const id = i + 1;
      // Ids start at 1 while getTimes counts from 0: after 2 videos, the row with i = 2 and id 3
      // is the one that can be watched. A video without an entry is not yet claimable.
      const [, state] = arry.find(([of]) => of === id) ?? [];
      return {
        id,
        rewards,
        text: `今日第${id}个视频`,
        state: state === undefined ? ClaimState.notYet : state === WAITS ? ClaimState.ready : ClaimState.claimed,
        claim: () => VoideCtrl.instance.claimVideo(id),
        // One after the other.
        ...(i === getTimes ? { go: ["观看", () => VoideCtrl.instance.watch()] as const } : { lock: "先看完前一个" }),
      };
    });
  }
}
