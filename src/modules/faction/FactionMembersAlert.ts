/*
 * Shows the vice leader, up to two guardians and the members of the clan, read from FactionModel
 * on each redraw. Opening sends a request through FactionCtrl and draws at once what the model
 * already holds; the model's events and a change of tab then lead back to showMembers. Two lists
 * share the same place and the same members, and the player's post together with the chosen tab
 * decides which one is seen.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import { BlendCfg } from "../config/BlendCfg";
import { FactionCfg } from "../config/FactionCfg";
import { WindowManager } from "../core/WindowManager";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import { FactionCtrl } from "./FactionCtrl";
import { FactionMemberItem } from "./FactionMemberItem";
import { FactionMemberOperaItem } from "./FactionMemberOperaItem";
import { FactionModel } from "./FactionModel";
import { managed } from "./managed";
import { type Member, Post } from "./messages";
import { ADMIT, mayAs, RIGHTS } from "./rules";
import { FactionMembersAlertUI } from "./ui/FactionMembersAlertUI";

const [ACTIONS, POST_RIGHTS, APPLICANTS] = [901845, 901846, 901844];
const MANAGE = 1;
const GAP = 6;

/** The members of the clan, those with an office above all others. */
export class FactionMembersAlert extends FactionMembersAlertUI {
  private readonly tabs = new BtnGroup<Button>();
  /**
   * Index 0 is the plain list and index 1 the one for managing; showMembers picks between them by
   * this order.
   */
  private readonly lists = [FactionMemberItem, FactionMemberOperaItem].map(
    (row) => CustomList.create("v", 0, 0, 620, 530, row, GAP) as CustomList<Member>,
  );

  protected override initialize(): void {
    super.initialize();
    for (const list of this.lists) this.listBox.addChild(list);
    this.tabs.setBtns(this.membersBtn, this.manageBtn);
    // Chosen before the change listener is attached, so this first choice does not run showMembers
    // while the dialog is still being built.
    this.tabs.selectedIndex = 0;
    this.tabs.on("change", this, this.showMembers);
    const { instance: windows } = WindowManager;
    this.rightsBtn.on("click", this, () => windows.openDialog(POST_RIGHTS));
    this.applicantsBtn.on("click", this, () => {
      // It comes back when the other one closes.
      this.close();
      windows.openDialog(APPLICANTS);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "JIUMEN_MEMBER_UPDATE", this, this.showMembers);
    this.addAutoListener(dispatcher, "FACTION_INFO", this, this.showMembers);
    this.addAutoListener(dispatcher, "FACTION_MEMBER_OPERATOR", this, (member: Member) =>
      WindowManager.instance.openDialog(ACTIONS, managed(member)),
    );
    this.addAutoRegisteRedPoint(this.applicantsRP, ["factionApplyJoinRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    FactionCtrl.instance.ninedoorReqMemberInfo();
    this.showMembers();
  }

  protected override onDestroy(): void {
    this.tabs.destroy();
    super.onDestroy();
  }

  private showMembers(): void {
    const { post, lv, ninedoorMemberInfo } = FactionModel.instance;
    // Before the first answer the model holds null, and the empty defaults let the dialog draw
    // vacant offices and a count of 0.
    const [offices = [], online = [], away = []] = ninedoorMemberInfo ?? [];
    const guardians = offices.filter((member) => member[4] === Post.guardian);
    this.office0.data = [FactionModel.instance.getNineDoorFuCaptainInfo(), -1];
    // The second value tells a card its place among the guardians, and the vice leader's card gets
    // -1. With one guardian, office1 receives him with 0 and office2 receives null with 1.
    for (const [i, card] of [this.office1, this.office2].entries()) card.data = [guardians[i] ?? null, i];

    const isOfficer = post === Post.leader || post === Post.viceLeader;
    this.manageBtn.visible = isOfficer;
    this.applicantsBtn.visible = mayAs(BlendCfg.instance.getIntParam(RIGHTS) ?? [], post, ADMIT);
    // The tab alone is not enough: a player who loses his office while the manage tab is chosen
    // falls back to list 0 at the next redraw.
    const shown = isOfficer && this.tabs.selectedIndex === MANAGE ? 1 : 0;
    const all = [...online, ...away];
    for (const [i, list] of this.lists.entries()) {
      list.visible = i === shown;
      // The hidden list keeps its old rows; a change of tab runs this method again and fills it
      // then.
      if (list.visible) list.datas = all;
    }
    this.countTxt.text = `人数 ${all.length}/${FactionCfg.instance.getCfgByLv(lv)?.mostMembers ?? 0}`;
  }
}
