/*
 * Offers the actions that the player's post allows on one member, and sends the chosen one.
 * Opening fills the buttons from actionsFor, and a tap finds its action again by the button's
 * index, so the order of the buttons and of the actions has to stay the same. Dismissal and the
 * transfer of leadership ask for consent first; other appointments are sent at once.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { alert } from "../common/alerts";
import { COLOR_RED } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { setSVIPandVIP } from "../common/vip";
import { dressButton } from "./buttonLooks";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import type { ManagedMember } from "./managed";
import { actionsFor } from "./memberActions";
import { Post } from "./messages";
import { postNames } from "./posts";
import type { MemberAction } from "./rules";
import { FactionMemberOperaViewUI, FIRST_BUTTON } from "./ui/FactionMemberOperaViewUI";

const STEP = 50;
const BELOW = 20;
const BESIDE_CENTRE = 60;
const VIP_X = 92;
const [YELLOW, BROWN] = ["#ffd592", "#c98a4b"];

/** The posts that a member can be given, and his end in the clan. */
export class FactionMemberOperaPanel extends FactionMemberOperaViewUI {
  private member: ManagedMember | null = null;
  private actions: readonly MemberAction[] = [];

  private get buttons() {
    // The order counts: the position here is the index into the actions. A fifth action would find
    // no button.
    return [this.btn0, this.btn1, this.btn2, this.btn3];
  }

  protected override initialize(): void {
    super.initialize();
    for (const [i, button] of this.buttons.entries()) button.on("click", this, this.tapped, [i]);
  }

  override onOpened(): void {
    super.onOpened();
    this.x += BESIDE_CENTRE;
  }

  protected override setOpenParam(member: ManagedMember | null): void {
    this.member = member;
    if (!member) return;
    // This tuple is laid out differently from the Member of the lists: the name comes first and
    // the id second.
    const [name, id, , , , post, , , , svip, freeVip] = member;
    this.nameTxt.text = name;
    setSVIPandVIP(freeVip, svip, this.vipImg, this.vipNum);
    this.vipNum.x = VIP_X;
    this.actions = actionsFor(FactionModel.instance.post, post, id);
    for (const [i, button] of this.buttons.entries()) {
      const action = this.actions[i];
      // Compared with undefined because a post is a number, and a post of 0 would fail a plain
      // truth test.
      button.visible = action !== undefined;
      button.y = FIRST_BUTTON + STEP * i;
      if (action === "dismiss") dressButton(button, "secondary", "踢出帮会");
      else if (action === Post.leader) dressButton(button, "secondary", "转移盟主");
      else if (action !== undefined) dressButton(button, "primary", `任命为${postNames[action]}`);
    }
    // Three actions make the last index 2, so the height grows by 100 beyond the first button.
    // Without any action it stays at 0, which leaves room for one button.
    const last = Math.max(0, this.actions.length - 1);
    this.height = FIRST_BUTTON + STEP * last + this.btn0.height + BELOW;
    if (this.bgImg) this.bgImg.height = this.height;
  }

  private tapped(index: number): void {
    const action = this.actions[index];
    // Action and member are taken before the panel closes, so the callbacks below keep their own
    // copy of name and id.
    const [name = "", id = 0] = this.member ?? [];
    this.close();
    if (action === "dismiss") {
      // The name is escaped because players choose it and the alert's text is built as HTML.
      const who = formatHtmlStrByColor(BROWN, escapeHtml(name));
      const text = `是否确定将${who}${formatHtmlStrByColor(COLOR_RED, "踢出帮会")}?`;
      alert("踢出帮会", text, [() => FactionCtrl.instance.kick([id])], []);
    } else if (action === Post.leader) {
      const loss = formatHtmlStrByColor(COLOR_RED, "失去帮会控制权");
      const text = `转移后您将${loss},是否将盟主转移给${formatHtmlStrByColor(YELLOW, escapeHtml(name))}?`;
      // Nothing is sent until the player agrees, since he gives up his own control of the clan
      // with it.
      alert("转移盟主", text, [() => FactionCtrl.instance.SetPosition([id, Post.leader])], []);
    } else if (action !== undefined) FactionCtrl.instance.SetPosition([id, action]);
  }
}
