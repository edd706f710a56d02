/*
 * Opens the guild's windows from pictures on one screen and shows its name, emblem and red points.
 * On opening, showGuild first draws what JiazuModel already holds, and then three requests ask for
 * the guild list, the player's record and the guild itself. The update event redraws the screen,
 * while leaving or disbanding the guild closes it.
 */
import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import { showEmblem } from "./showEmblem";
import { JiazuViewUI } from "./ui/JiazuViewUI";

const ABOUT = 31016;
/**
 * These are window ids for WindowManager. The red points below go by function ids, which are
 * separate numbers.
 */
const [HALL, HUNT, TASKS, DONATION, LETTERS] = [2431, 2440, 2437, 2438, 227];

/** Where a member comes in: from here all services of the guild are reached. */
export class JiazuPanel extends JiazuViewUI {
  protected override initialize(): void {
    super.initialize();
    const ways = [
      [this.img_dating, HALL],
      [this.img_zhenyao, HUNT],
      [this.img_gongfeng, TASKS],
      [this.img_juanxian, DONATION],
      [this.img_zouzi, LETTERS],
    ] as const;
    // Each handler keeps its own windowId, as const gives every round of the loop a new one.
    for (const [image, windowId] of ways) image.on("click", this, () => WindowManager.instance.open(windowId));
    const { style } = this.txtDescNvshen;
    Object.assign(style, {
      font: "SimHei",
      fontSize: 24,
      color: "#d8e4e0",
      align: "center",
      valign: "middle",
      leading: 8,
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "JIAZU_HURT_RES", this, this.showGuild);
    this.addAutoListener(dispatcher, "JIAZU_QUIT_RES", this, this.close);
    this.addAutoListener(dispatcher, "JIAZU_JIESAN_RES", this, this.close);
    // The ids 470, 85031 and 85021 must equal those that JiazuModel registers in redDotInit, or
    // the points would not follow its names.
    this.addAutoRegisteRedPointByFuncID(this.img_red_dating, 470);
    this.addAutoRegisteRedPointByFuncID(this.red_juanxian, 85031);
    this.addAutoRegisteRedPointByFuncIDs(this.red_gongfeng, [85021, 622]);
    this.addAutoRegisteRedPointByFuncID(this.img_red_hunt, 85040);
  }

  override onOpened(): void {
    super.onOpened();
    this.txtDescNvshen.innerHTML = BlendCfg.instance.getStringParam(ABOUT)?.[0] ?? "";
    // Checked at each opening, so the picture appears once its window can be opened.
    this.img_zouzi.visible = WindowManager.instance.canOpen(LETTERS);
    this.showGuild();
    const ctrl = JiazuCtrl.instance;
    ctrl.familyListReq();
    ctrl.familyUserReq();
    ctrl.familySelfReq();
  }

  private showGuild(): void {
    const { selfFamilyInfo } = JiazuModel.instance;
    this.nameTxt.text = selfFamilyInfo?.[1] ?? "";
    showEmblem(this, selfFamilyInfo);
  }
}
