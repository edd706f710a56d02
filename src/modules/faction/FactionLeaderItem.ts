/*
 * Draws one seat of the clan's leadership, with its holder or as empty. The seat's index selects
 * title and background, and the member's base data decides whether there is anybody to show. Later
 * changes of name or occupation arrive as events and touch just the name or the head.
 */
import { GlobalData } from "../../base/GlobalData";
import { pownerNumToString } from "../common/numbers";
import { RenameModel } from "../rename/RenameModel";
import { FactionModel } from "./FactionModel";
import { renamed } from "./showMember";
import { FactionLeaderItemUI, type Office } from "./ui/FactionLeaderItemUI";

/**
 * Marks the vice governor's seat; any other index is drawn as the leader's.
 */
const VICE_GOVERNOR = -1;
const BADGE_SCALE = 0.6;

/** The holder of an office, or its empty seat. */
export class FactionLeaderItem extends FactionLeaderItemUI {
  protected override initialize(): void {
    super.initialize();
    this.head.vipBox.scale(BADGE_SCALE, BADGE_SCALE);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "RENAME_NAME_UPDATE", this, this.rename);
    this.addAutoListener(dispatcher, "RENAME_OCC_UPDATE", this, this.changeHead);
  }

  override setData(office: Office | null): void {
    super.setData(office);
    if (!office) return;
    const [member, index] = office;
    const [title, ground] = index === VICE_GOVERNOR ? ["副总督", "futidu"] : ["门主", "menzhu"];
    this.officeTxt.text = title;
    this.bgImg.skin = `jiumen/img_jiumen_${ground}.png`;
    const base = member?.[5];
    this.emptyTxt.visible = !base;
    // Visibility is set in both directions before the return below, so an item that is used again
    // for an empty seat does not keep showing its former holder.
    for (const part of [this.head, this.nameTxt, this.fightBox, this.stateTxt]) part.visible = !!base;
    if (!member || !base) return;
    const [, , name, occ, , svip, , , power, , freeVip, headIcon, headFrame] = base;
    this.head.setVip(freeVip, svip);
    this.head.setHeadIcon(headIcon, occ);
    this.head.setHeadBg(headFrame);
    this.nameTxt.text = name;
    this.fightNum.value = pownerNumToString(power);
    // The second list of the member information holds those who are online. Before that
    // information has arrived, everybody counts as offline.
    const isOnline = FactionModel.instance.ninedoorMemberInfo?.[1].some(([id]) => id === member[0]) ?? false;
    this.stateTxt.text = isOnline ? "在线" : "离线";
    this.stateTxt.color = isOnline ? "#50ff28" : "#c6c6c6";
  }

  private rename(): void {
    // When the renaming gives no new name for this member, the text keeps what it shows.
    this.nameTxt.text = renamed(this.data?.[0] ?? null) ?? this.nameTxt.text;
  }

  private changeHead(): void {
    const [member] = this.data ?? [];
    const [id, occ] = RenameModel.instance.updateOccReply ?? [];
    // Entry 11 is the same head icon that setData reads. An empty seat, a missing reply or another
    // player's change leaves the head alone.
    if (member?.[5] && occ !== undefined && id === member[0]) this.head.setHeadIcon(member[5][11], occ);
  }
}
