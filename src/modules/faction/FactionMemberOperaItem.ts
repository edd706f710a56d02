/*
 * Shows one clan member in the managing list, with post, contribution and a button for what can be
 * done with him. The button only raises FACTION_MEMBER_OPERATOR with the member's data; the item
 * itself changes nothing in the clan.
 */
import { GlobalData } from "../../base/GlobalData";
import { pownerNumToString } from "../common/numbers";
import { FactionModel } from "./FactionModel";
import { actionsFor } from "./memberActions";
import type { Member } from "./messages";
import { postNames } from "./posts";
import { renamed, showHead } from "./showMember";
import { FactionMemberOperaItemUI } from "./ui/FactionMemberOperaItemUI";

/** A member as who manages the clan sees him. */
export class FactionMemberOperaItem extends FactionMemberOperaItemUI {
  protected override initialize(): void {
    super.initialize();
    this.btn.on("click", this, () => {
      if (this.data) GlobalData.dispatcher.event("FACTION_MEMBER_OPERATOR", [this.data]);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RENAME_NAME_UPDATE", this, this.rename);
  }

  override setData(member: Member | null): void {
    super.setData(member);
    if (!member) return;
    const [id, contribution, , , post, base] = member;
    showHead(this.head, member);
    this.nameTxt.text = base?.[2] ?? "";
    this.fightTxt.text = `战力:${pownerNumToString(base?.[8])}`;
    this.postTxt.text = postNames[post] ?? "";
    this.contributionTxt.text = `贡献 ${contribution}`;
    // Depends on the player's own post as well as the member's. FactionMemberOperaPanel asks the
    // same function for its buttons, so whoever allows no action gets no button here. The post is
    // read when the item is filled, and a later change shows with the next filling.
    this.btn.visible = actionsFor(FactionModel.instance.post, post, id).length > 0;
  }

  private rename(): void {
    this.nameTxt.text = renamed(this.data) ?? this.nameTxt.text;
  }
}
