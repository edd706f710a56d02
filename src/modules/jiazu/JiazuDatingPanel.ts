/*
 * Shows the player's guild with its level, power and members, and offers the actions that the
 * player's office allows. Guild events redraw the whole view from JiazuModel. A tap on a member
 * arrives as an event, is remembered as the chosen one and opens a box, whose buttons then act on
 * that member through JiazuCtrl. Pressing elsewhere hides the boxes.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { escapeHtml } from "../../engine/html/escapeHtml";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { showCard } from "../chat/showCard";
import { alert } from "../common/alerts";
import { pownerNumToString } from "../common/numbers";
import { FamilyLevelConfig } from "../config/familyTables";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import type { Member } from "./messages";
import { showEmblem } from "./showEmblem";
import { JiazuDatingViewUI } from "./ui/JiazuDatingViewUI";

const [CREATION, APPLICATIONS, RANKS, SEAT, ACTIVITIES, LEVEL_REWARDS] = [2433, 901801, 901802, 901803, 901804, 901805];
/** The goals by which a guild earns its name: a page and a function of the same number. */
const NAMING = 902275;
const NEED_AT_THE_TOP = 90_000_000;
const BAR = 332;
/** Boxes open to the left of the finger, and stay on the screen. */
const [BOX_LEFT, LOWEST] = [132, 980];
/**
 * The empty id is what makes a row draw itself as a free place and ignore taps.
 */
const vacant: Member = [["", "", 0, 0, 0, 0, 0], 0, 0, 0, 0, 0, 0, 0];

/** The player's guild and its members, with what their offices allow. */
export class JiazuDatingPanel extends JiazuDatingViewUI {
  /**
   * Stays set when the boxes are hidden; each tap on a member replaces it before a box opens.
   */
  private chosen: Member | null = null;

  protected override initialize(): void {
    super.initialize();
    const open = (windowId: number) => () => WindowManager.instance.open(windowId);
    this.img_shenqing.on("click", this, open(APPLICATIONS));
    this.img_paihang.on("click", this, open(RANKS));
    this.emblemBox.on("click", this, open(SEAT));
    this.btnJiazuRule.on("click", this, open(ACTIVITIES));
    this.btnJiazuReward.on("click", this, open(LEVEL_REWARDS));
    this.btnActivity.on("click", this, open(NAMING));
    // These act when pressed: a press anywhere else hides the open box.
    this.onPress(this.btn_caozuo, () => {
      // Read before hideBoxes, which would make it false every time; this way a second press
      // closes the box again.
      const isOpen = this.box_jzcaozuo.visible;
      this.hideBoxes();
      this.box_jzcaozuo.visible = !isOpen;
    });
    this.onPress(this.btn_gaiming, () => WindowManager.instance.openDialog(CREATION, "gaiming"));
    this.onPress(this.btn_jiesan, () => this.dissolve());
    this.onPress(this.btn_zzzhuanrang, () => this.handOver());
    this.onPress(this.btn_yichu, () => this.remove());
    this.onPress(this.btn_other, () => this.act());
    // Catches the presses that no button has stopped, including one on a member's row. The box for
    // that member opens with the later click, so it isn't hidden by its own press.
    this.on("mousedown", this, this.hideBoxes);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "JIAZU_CHENGYUAN_OPR", this, this.memberTapped);
    for (const event of [
      "JIAZU_HURT_RES",
      "JIAZU_TICHU_RES",
      "JIAZU_LIST_RES",
      "JIAZU_SHENPI_RES",
      "JIAZU_CREATE_RES",
    ] as const) {
      this.addAutoListener(dispatcher, event, this, this.show);
    }
    for (const event of ["JIAZU_QUIT_RES", "JIAZU_JIESAN_RES"] as const) {
      // After leaving or dissolving there is no guild left to show.
      this.addAutoListener(dispatcher, event, this, this.close);
    }
    this.addAutoListener(dispatcher, "ActivityFamilyNameInfo", this, this.showNaming);
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.showNaming);
    this.addAutoRegisteRedPoint(this.rpActivity, ["familyNameRP"]);
    this.addAutoRegisteRedPoint(this.img_rp_shenpi, ["jiazu_shenpilistRP"]);
    this.addAutoRegisteRedPoint(this.rpLevel, ["rp_jiazu_level"]);
    this.addAutoRegisteRedPoint(this.rpRule, ["jiazu_six_karma"]);
    // Asked for whenever the listeners are added; the answer raises JIAZU_LIST_RES, which redraws
    // the view.
    JiazuCtrl.instance.FamilyListReq();
  }

  override onOpened(): void {
    super.onOpened();
    this.hideBoxes();
    this.show();
    this.showNaming();
  }

  private showNaming(): void {
    this.btnActivity.visible = FuncOpenModel.instance.getFuncIsOpen(NAMING);
  }

  private onPress(button: Sprite, act: () => void): void {
    // Stopping the event keeps the panel's own mousedown from hiding the boxes. The other buttons
    // therefore hide them explicitly after acting, while btn_caozuo is left out because it would
    // close the box it has just opened.
    button.on("mousedown", this, (info: PointerInfo) => {
      info.stopPropagation();
      act();
      if (button !== this.btn_caozuo) this.hideBoxes();
    });
  }

  private hideBoxes(): void {
    for (const box of [this.box_jzcaozuo, this.box_cycaozuo, this.box_other]) box.visible = false;
  }

  private show(): void {
    const model = JiazuModel.instance;
    const { selfFamilyInfo: guild, selfFamilyMembers: members, addMaxnum } = model;
    // Without a guild the view stays as it was.
    if (!guild) return;
    const { 1: name, 5: level, 6: exp, 7: power, 8: count, 14: leader } = guild;
    // With || a nextExp of 0 falls back just as a missing row does, so the bar below never divides
    // by zero.
    const need = FamilyLevelConfig.instance.getConfigByLevel(level)?.nextExp || NEED_AT_THE_TOP;
    showEmblem(this, guild);
    this.txt_jiazuname.text = name;
    this.txt_lv.text = `Lv${level}`;
    this.txt_jindu.text = `${exp}/${need}`;
    // With 50 of 200 the bar is 83 wide; experience beyond the need is held at the full 332.
    this.img_jinduprg.width = Math.min(1, exp / need) * BAR;
    this.img_jinduprg.visible = exp > 0;
    this.txt_zzname.text = leader;
    this.txt_renshu.text = `${count}/${addMaxnum}`;
    this.fc_pingfennum.value = pownerNumToString(power);
    // With room for 30 and 28 members, two free places follow. The lower bound matters if members
    // outnumber the room, because Array throws on a negative length.
    const free = Math.max(0, addMaxnum - members.length);
    this.list_content.array = [...members, ...Array<Member>(free).fill(vacant)];
    this.img_shenqing.visible = this.btn_caozuo.visible = model.isSelfZuZhang();
  }

  // ---- what can be done with a member

  private memberTapped(member: Member, stageX: number, stageY: number): void {
    const model = JiazuModel.instance;
    this.chosen = member;
    this.hideBoxes();
    const [isSelf, leads] = [model.isSelf(member), model.isSelfZuZhang()];
    // A leader can't hand over to, remove or impeach themselves, so no box opens.
    if (isSelf && leads) return;
    const box = leads ? this.box_cycaozuo : this.box_other;
    // The label has to follow the same order of cases as act, or the button would do something
    // other than it says.
    this.btn_other.label = isSelf ? "退出帮会" : model.isZuZhang(member) ? "弹劾族长" : "查看信息";
    const { x, y } = this.globalToLocal({ x: stageX, y: stageY });
    // The tap is in stage coordinates and the box in the panel's, hence the conversion. A tap at x
    // 500 puts the box at 368, one at 100 at 0 instead of -32, and y goes no lower than 980.
    box.pos(Math.max(0, x - BOX_LEFT), Math.min(y, LOWEST));
    box.visible = true;
  }

  private act(): void {
    const { chosen } = this;
    if (!chosen) return;
    if (JiazuModel.instance.isSelf(chosen)) JiazuCtrl.instance.familyQuitReq();
    else if (JiazuModel.instance.isZuZhang(chosen)) JiazuCtrl.instance.familyImpeachReq();
    else showCard(Number(chosen[0][0]));
  }

  private ask(question: string, act: () => void): void {
    // The action hangs on the confirming button; the cancelling one has null and does nothing
    // further.
    alert("提示", question, [act], [null, "取消"]);
  }

  private dissolve(): void {
    this.ask("解散后帮会不可恢复，确定解散帮会吗？", () => JiazuCtrl.instance.familyDissolveReq());
  }

  private handOver(): void {
    const [id, name] = this.chosen?.[0] ?? ["", ""];
    // The id is fixed when the question is asked, so choosing another member meanwhile doesn't
    // redirect the answer.
    const act = (): void => JiazuCtrl.instance.FamilySetCaptainReq(Number(id));
    if (id !== "") this.ask(`确定将族长转让给<font color="#ffd592">${escapeHtml(name)}</font>吗？`, act);
  }

  private remove(): void {
    const [id, name] = this.chosen?.[0] ?? ["", ""];
    const act = (): void => JiazuCtrl.instance.familyKickReq(Number(id));
    // Without a chosen member the id is empty and nothing is asked. The name is escaped because
    // the question is markup.
    if (id !== "") this.ask(`确定将<font color="#ffd592">${escapeHtml(name)}</font>移出帮会吗？`, act);
  }
}
