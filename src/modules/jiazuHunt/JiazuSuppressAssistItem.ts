/*
 * Shows a guild member with the gifts that member can still take today, and sends one when the
 * button is tapped. At the limit the button gives way to a notice.
 */
import { pownerNumToString } from "../common/numbers";
import { JiazuCtrl } from "../jiazu/JiazuCtrl";
import { JiazuModel } from "../jiazu/JiazuModel";
import type { Member } from "../jiazu/messages";
import { onlineText } from "../jiazu/onlineText";
import { GIFTS_TAKEN } from "../jiazu/params";
import { JiazuAssistItemUI } from "./ui/JiazuAssistItemUI";

/** A member to whom the player can give one more hunt. */
export class JiazuSuppressAssistItem extends JiazuAssistItemUI {
  protected override initialize(): void {
    super.initialize();
    this.btnSend.on("click", this, this.send);
  }

  override setData(member: Member | null): void {
    super.setData(member);
    if (!member) return;
    // Fields are taken by position: the first is a nested tuple on the person, and the fifth is
    // skipped. That tuple has svip before vip, while setVip takes vip first.
    const [[, name, occ, icon, frame, svip, vip], power, online, lastSeen, , received] = member;
    const isFull = received >= GIFTS_TAKEN;
    this.compHead.setHeadIcon(icon, occ);
    this.compHead.setHeadBg(frame);
    this.compHead.setVip(vip, svip);
    this.imgLeader.visible = JiazuModel.instance.isZuZhang(member);
    this.txtName.text = name;
    this.numPower.value = pownerNumToString(power);
    this.txtOnline.text = onlineText(online, lastSeen);
    // Shows what is left, not what was received: with a limit of 3 and 1 received it reads 2/3.
    this.txtRemainedTime.text = `${GIFTS_TAKEN - received}/${GIFTS_TAKEN}`;
    this.btnSend.visible = !isFull;
    this.txtFull.visible = isFull;
  }

  private send(): void {
    const [id, name] = this.data?.[0] ?? ["", ""];
    if (id !== "") JiazuCtrl.instance.familyGiveHuntCountReq(id, name);
  }
}
