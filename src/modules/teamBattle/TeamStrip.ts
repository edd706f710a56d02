import { NamedStrip } from "../widgets/NamedStrip";
import { INVITATIONS, MY_TEAM, REQUESTS, ROOMS } from "./teamWindows";

/** Leads from one page of the teams to the others. */
export class TeamStrip extends NamedStrip {
  protected readonly pages = [
    [ROOMS, "队伍列表", ""],
    [MY_TEAM, "我的队伍", ""],
    [REQUESTS, "入队申请", "teamJoinRP"],
    [INVITATIONS, "组队邀请", "teamInviteRP"],
  ] as const;
}
