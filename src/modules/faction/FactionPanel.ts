/*
 * Draws the clan's main page and leads from it to the clan's windows. Opening asks several
 * controllers for fresh data and draws the model's present state without waiting; FACTION_INFO and
 * JIUMEN_MEMBER_UPDATE run showClan again when news has come. The buttons are bound from one table
 * of windows, while the red points follow names that are lit elsewhere. Editing the name or the
 * notice is open to the leader alone.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Box } from "../../engine/ui/Box";
import { WindowManager } from "../core/WindowManager";
import { JiuMenZhenYaoCtrl } from "../jiumen_zhenyao/JiuMenZhenYaoCtrl";
import { noticeError } from "../notice/noticeError";
import { activities } from "./activities";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { postNames } from "./posts";
import { NAME, NOTICE } from "./rules";
import { FactionViewUI } from "./ui/FactionViewUI";

const [MEMBERS, EDIT] = [272, 327];
const [SKILLS, WHEEL, SHOP, OWN_BOXES, BOXES_TO_HELP, TASKS] = [295, 269, 443, 901848, 901849, 901852];
const [NO_RIGHT_TO_NOTICE, NO_RIGHT_TO_NAME] = [42629, 42630];
const VACANT = "虚位以待";
const BESIDE_NAME = 12;

/** The player's clan: who leads it, what it offers, and what its members do together. */
export class FactionPanel extends FactionViewUI {
  /**
   * Read in initialize after the base class has run; a new button needs a line here to get both
   * its visibility and its click.
   */
  private get ways(): readonly (readonly [button: Box, windowId: number])[] {
    return [
      [this.memberBtn, MEMBERS],
      [this.skillBtn, SKILLS],
      [this.wealBtn, WHEEL],
      [this.mallBtn, SHOP],
      [this.mineBtn, OWN_BOXES],
      [this.helpBtn, BOXES_TO_HELP],
      [this.taskBtn, TASKS],
    ];
  }

  protected override initialize(): void {
    super.initialize();
    this.power.setShowBtnAtt(false);
    for (const [button, windowId] of this.ways) {
      button.visible = WindowManager.instance.canOpen(windowId);
      button.on("click", this, () => WindowManager.instance.open(windowId));
    }
    // The array holds the arguments for edit: what is to be changed, and the error shown to a
    // player who is not the leader.
    this.noticeBtn.on("click", this, this.edit, [NOTICE, NO_RIGHT_TO_NOTICE]);
    this.nameBtn.on("click", this, this.edit, [NAME, NO_RIGHT_TO_NAME]);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FACTION_INFO", this, this.showClan);
    this.addAutoListener(GlobalData.dispatcher, "JIUMEN_MEMBER_UPDATE", this, this.showClan);
    this.addAutoRegisteRedPoint(this.memberRP, ["factionApplyJoinRP"]);
    this.addAutoRegisteRedPoint(this.skillRP, ["factionSkillRP"]);
    this.addAutoRegisteRedPoint(this.wealRP, ["factionDialRP"]);
    this.addAutoRegisteRedPoint(this.mineRP, ["mineBaozangListRP"]);
    this.addAutoRegisteRedPoint(this.helpRP, ["helpBaozangListRP"]);
    this.addAutoRegisteRedPoint(this.taskRP, ["factionHurtAwardRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    const { instance: ctrl } = FactionCtrl;
    ctrl.getBoxInfo();
    ctrl.getFactionCopyInfo();
    ctrl.ninedoorReqBaseInfo();
    ctrl.ninedoorReqMemberInfo();
    JiuMenZhenYaoCtrl.instance.c2sNinedoorBoxListReq();
    this.showClan();
    // Filtered once per opening, so an activity that starts or ends meanwhile changes the list at
    // the next opening.
    this.list.array = activities.filter(({ isOpen }) => isOpen());
  }

  protected override onCloseed(): void {
    // The members' window goes when this panel goes; the other windows opened from here are left
    // as they are.
    WindowManager.instance.close(MEMBERS);
    super.onCloseed();
  }

  private showClan(): void {
    const { instance: model } = FactionModel;
    const [clan = null, governor = null] = model.ninedoorIninfo ?? [];
    // The governor, his details or his name may each be absent, and any such gap shows the post as
    // vacant.
    this.captainTxt.text = governor?.[5]?.[2] ?? VACANT;
    this.fuCaptainTxt.text = model.getNineDoorFuCaptainInfo()?.[5]?.[2] ?? VACANT;
    this.postTxt.text = `职位：${postNames[model.post] ?? ""}`;
    this.contributionTxt.text = `贡献：${model.contribution}`;
    // Offices, post and contribution can be drawn without the clan's base data; name, notice and
    // power keep what they showed before.
    if (!clan) return;
    const [name, notice, , , , , power] = clan;
    this.nameTxt.text = name;
    // The width is measured after the new name is set, so the button follows it: a name at 100
    // that is 80 wide puts the button at 192.
    this.nameBtn.x = this.nameTxt.x + this.nameTxt.textWidth + BESIDE_NAME;
    this.noticeTxt.text = notice;
    this.power.setValue(power);
  }

  private edit(type: typeof NAME | typeof NOTICE, refusal: number): void {
    if (FactionModel.instance.isNineDoorLeader()) WindowManager.instance.openDialog(EDIT, [type]);
    else noticeError(refusal);
  }
}
