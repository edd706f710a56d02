/*
 * Shows one clan member with power, contribution and online state. Tapping the head opens his
 * card. Choosing the member raises an event with his data and leaves the reaction to whoever
 * listens, and a renaming updates the name without a new list.
 */
import { GlobalData } from "../../base/GlobalData";
import { showCard } from "../chat/showCard";
import { pownerNumToString } from "../common/numbers";
import { type Member, Post } from "./messages";
import { renamed, showHead, showOnline } from "./showMember";
import { FactionMemberItemUI } from "./ui/FactionMemberItemUI";

/** A member of the clan. */
export class FactionMemberItem extends FactionMemberItemUI {
  protected override initialize(): void {
    super.initialize();
    this.head.on("click", this, () => showCard(this.data?.[7]?.[0] ?? 0));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RENAME_NAME_UPDATE", this, this.rename);
  }

  override setData(member: Member | null): void {
    super.setData(member);
    if (!member) return;
    const [, contribution, , , post, base, , , , , , , isOnline, lastLogout] = member;
    showHead(this.head, member);
    this.nameTxt.text = base?.[2] ?? "";
    // A member can come without base data; name and power then stay empty instead of failing.
    this.fightTxt.text = base ? `战力:${pownerNumToString(base[8])}` : "";
    this.contributionTxt.text = `${contribution}`;
    this.postImg.visible = post === Post.leader;
    showOnline(this.stateTxt, isOnline, lastLogout);
  }

  selectOpratorHandler(): void {
    // A member is an array itself, so it is wrapped in another one to travel as a single argument.
    if (this.data) GlobalData.dispatcher.event("FACTION_MEMBER_OPERATOR", [this.data]);
  }

  private rename(): void {
    this.nameTxt.text = renamed(this.data) ?? this.nameTxt.text;
  }
}
