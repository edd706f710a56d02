import { GlobalData } from "../../base/GlobalData";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { Invitable } from "./messages";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";

/** Where the rows of invitable players hold what. */
export const MemberInfoFields = {
  type: 0,
  id: 1,
  occ: 2,
  name: 3,
  fight: 4,
  headIcon: 5,
  headShot: 6,
  vipf: 7,
  vip: 8,
  mapTimes: 9,
} as const;

/** Calls somebody into the player's team, if there is room for him. Answers whether it has. */
export function invitePlayer(row: Invitable, isInAlready: string): boolean {
  const [type, id] = row;
  const { isFull, playerInfos } = TeamBattleModel.Instance;
  const isIn = playerInfos.some(([member]) => member === id);
  if (isFull || isIn) {
    SystemNoticeManager.instance.addNotice(isFull ? "当前队伍已满员" : isInAlready, true);
    if (!isFull) GlobalData.dispatcher.event("TEAM_COPY_CAN_INVITE_MEMBER_UPDATE");
    return false;
  }
  TeamBattleCtrl.instance.inviteJoinTeam(type, id);
  return true;
}
