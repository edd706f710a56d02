/*
 * Turns the awards in InvitationModel into rows that can be claimed. ask requests the list; its
 * reply is stored in the model, which then fires the event named in changes. Claiming and sharing
 * both go through InvitationCtrl, so the page itself changes no award state.
 */
import { DataCfg } from "../config/DataCfg";
import type { Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { InvitationCtrl } from "./InvitationCtrl";
import { InvitationModel } from "./InvitationModel";

/** What shares and invited friends bring. */
export class InviteAwardPage extends ClaimPage {
  protected readonly title = "邀请奖励";
  protected readonly about = "邀请好友一同下墓\n人越多，奖励越丰厚";
  protected readonly changes = ["Invitationgift_CHANGE"] as const;

  protected override ask(): void {
    InvitationCtrl.instance.getInviteData();
  }

  protected get rows(): readonly Claimable[] {
    return InvitationModel.instance.awards.flatMap(([id, state, progress]): Claimable[] => {
      const row = DataCfg.getCfgById("invite_award", id);
      // The empty array lets flatMap drop an award that the table doesn't know, instead of leaving
      // a gap in the list.
      if (!row) return [];
      const { text, need, rewards } = row;
      return [
        {
          id,
          text,
          rewards,
          progress: [progress, need],
          state: state as ClaimState,
          // The claim sends the award's id; the new state arrives with the list that the
          // controller requests after the reply.
          claim: () => InvitationCtrl.instance.getInviteAward(id),
          go: ["邀请", () => InvitationCtrl.instance.share()],
        },
      ];
    });
  }

  protected override get foot(): ClaimFoot {
    return { button: ["分享游戏", () => InvitationCtrl.instance.share()] };
  }
}
