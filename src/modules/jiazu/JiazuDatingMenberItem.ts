/*
 * Draws one place of the member list, either a member or, where the id is empty, a free place. A
 * tap on a member goes out through the dispatcher with its stage position, and JiazuDatingPanel
 * opens the fitting box there.
 */
import { GlobalData } from "../../base/GlobalData";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { pownerNumToString } from "../common/numbers";
import { JiazuModel } from "./JiazuModel";
import type { Member } from "./messages";
import { onlineText } from "./onlineText";
import { JiazuDatingMenberItemUI } from "./ui/JiazuDatingMenberItemUI";

const LEADER_MARK = 70;
const NAME_X = 124;

/** A member, or a place that is still free. */
export class JiazuDatingMenberItem extends JiazuDatingMenberItemUI {
  protected override initialize(): void {
    super.initialize();
    // The head takes no pointer events, so a tap on it counts for the whole row.
    this.compHead.mouseEnabled = false;
    this.on("click", this, this.tapped);
  }

  override setData(member: Member | null): void {
    super.setData(member);
    if (!member) return;
    const [[id, name, occ, icon, frame, svip, vip], power, online, lastSeen, merit] = member;
    const isThere = id !== "";
    this.vacantTxt.visible = !isThere;
    for (const part of [this.compHead, this.nameTxt, this.powerTxt, this.onlineTxt, this.meritTxt])
      part.visible = isThere;
    this.imgLeader.visible = JiazuModel.instance.isZuZhang(member);
    if (!isThere) return;
    // Set from the fixed start each time rather than shifted, so redrawing doesn't add up: 194
    // beside the leader's mark, 124 without it.
    this.nameTxt.x = NAME_X + (this.imgLeader.visible ? LEADER_MARK : 0);
    this.nameTxt.text = name;
    this.powerTxt.text = `战力：${pownerNumToString(power)}`;
    this.meritTxt.text = `本周功勋：${merit}`;
    this.onlineTxt.text = onlineText(online, lastSeen);
    this.onlineTxt.color = online ? "#2be45e" : "#8795a3";
    this.compHead.setHeadIcon(icon, occ);
    this.compHead.setHeadBg(frame);
    this.compHead.setVip(vip, svip);
  }

  private tapped({ stageX, stageY }: PointerInfo): void {
    // Free places and rows without data stay silent.
    if (this.data && this.data[0][0] !== "") {
      GlobalData.dispatcher.event("JIAZU_CHENGYUAN_OPR", [this.data, stageX, stageY]);
    }
  }
}
