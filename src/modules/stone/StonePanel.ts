/*
 * Runs the gem page: it keeps the chosen pit, draws parts, pits, master and dialog from
 * StoneModel, and sends the one-key request. Server data, bag changes and taps come in as events
 * and end in update(), which redraws the whole page, so no handler patches single views. The
 * chosen part lives in the `parts` widget and the pit here; both must be settled before the
 * drawing begins. After a successful request StoneCtrl sends an effect event, and the page plays
 * the success effect over the pit.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { alert } from "../common/alerts";
import { creatEff } from "../common/creatEff";
import { gotoVip } from "../common/vip";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import type { PartFace } from "../widgets/EquipParts";
import { EXCLUSIVE_PIT, INLAY, NOTHING, RAISE, REPLACE, typeOfPit } from "./gemActions";
import { MasterFrame } from "./MasterFrame";
import { StoneCtrl } from "./StoneCtrl";
import { StoneModel } from "./StoneModel";
import { StoneViewUI } from "./ui/StoneViewUI";

/**
 * The place of the gem master in `masters`, so the order of that list matters here.
 */
const GEM_MASTER = 0;
const COMPOSE = 27;
const WAYS = 106;
const ONE_KEY_GUIDE = 34;
const LAST_LIGHT = 15;
const SUCCESS = "activate";
const LAST_SUCCESS = 11;
const LABELS: Readonly<Record<number, string>> = {
  [NOTHING]: "一键镶嵌",
  [INLAY]: "一键镶嵌",
  [REPLACE]: "一键替换",
  [RAISE]: "一键升级",
};

/** Fills the pits of equipment with gems. */
export class StonePanel extends StoneViewUI {
  private readonly glow = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly success = creatEff(null, SUCCESS, LAST_SUCCESS, 0, false);
  private master: MasterFrame | null = null;
  /**
   * Starts at the first pit that needs no privilege.
   */
  private pit = 1;
  /**
   * Whether this opening has already picked its starting part; later redraws then leave the
   * player's choice alone.
   */
  private isChosen = false;

  private get model(): StoneModel {
    return StoneModel.instance;
  }

  private get pits() {
    // The place in this list is the pit's number, which gemIn(), typeOfPit() and the success
    // effect rely on.
    return [this.pit_0, this.pit_1, this.pit_2, this.pit_3, this.pit_4];
  }

  protected override initialize(): void {
    super.initialize();
    const { masterImg: frame, levTxt: title, progressBar: bar, nowLevImg: value, redImg: dot } = this;
    this.master = new MasterFrame({ frame, title, bar, value, dot }, GEM_MASTER);
    this.glow.pos(0, -9).scale(1.08, 1);
    this.glow.mouseEnabled = this.success.mouseEnabled = false;
    this.oneKeyBtn.addChild(this.glow);
    this.success.visible = false;
    this.addChild(this.success);
    this.success.on("complete", this, () => (this.success.visible = false));
    this.parts.faceOf = (part) => this.faceOf(part);
    this.vipTxt.text = `SVIP${this.model.vipLevel}专属`;
    this.compPower.setShowBtnAtt(false);
    this.regGuideSpr(ONE_KEY_GUIDE, this.oneKeyBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "STONE_UPDATA", this, this.update);
    this.addAutoListener(dispatcher, "VIP_UPDATE", this, this.update);
    this.addAutoListener(dispatcher, "UP_MASTER", this, this.showMaster);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateLater);
    this.addAutoListener(dispatcher, "SELECT_PIT", this, this.selectPit);
    this.addAutoListener(dispatcher, "UP_EFFECT", this, this.celebrate);
    this.addAutoListener(dispatcher, "ONEKEY_UP_EFFECT", this, this.celebrateOneKey);
    this.addAutoListener(this.parts, "change", this, this.update);
    for (const [pit, view] of this.pits.entries()) this.addAutoListener(view, "click", this, this.pitTapped, [pit]);
    this.addAutoListener(this.maskImg, "click", this, this.maskImgHandler);
    this.addAutoListener(this.oneKeyBtn, "click", this, this.oneKeyHandler);
    this.addAutoListener(this.compoundTxt, "click", this, this.compound);
    this.addAutoListener(this.getTxt, "click", this, this.showWays);
  }

  override onOpened(): void {
    super.onOpened();
    this.isChosen = false;
    this.update();
  }

  private updateLater(): void {
    this.callLater(this.update);
  }

  private faceOf(part: number): PartFace {
    // The level is the sum over the five pits: gems of level 3 and 2 give "5级", and a part without
    // gems shows no text.
    const level = this.model.levelOf(part);
    return { text: level > 0 ? `${level}级` : "", hasDot: this.model.actionFor(part).action !== NOTHING };
  }

  private update(): void {
    // Has to run first, since it may change both the part and the pit that the lines below draw.
    this.searchOne();
    const part = this.parts.selected;
    // Part 0 stands for no selection, which leaves the glow off and the label at its default.
    const { action } = part > 0 ? this.model.actionFor(part) : { action: NOTHING };
    this.parts.refresh();
    this.showMaster();
    this.compPower.setValue(this.model.otherValue[2]);
    this.updataStonePit();
    this.dialog.show(part, this.pit);
    this.oneKeyBtn.label = LABELS[action] ?? "";
    this.glow.visible = action !== NOTHING;
    if (this.glow.visible) this.glow.play();
    else this.glow.stop();
  }

  private showMaster(): void {
    this.master?.show();
  }

  /** Begins with a part that has an empty pit for a gem of the bag, else with one that has anything to do. */
  private searchOne(): void {
    const { parts } = this.parts;
    // Without parts the flag stays unset, so a later update tries again once there are some.
    if (this.isChosen || parts.length === 0) return;
    // Set before the selection below: update() also listens for "change" on the parts, and a
    // nested run must not search again.
    this.isChosen = true;
    const actions = parts.map((part) => this.model.actionFor(part));
    // findIndex gives -1 when no part has anything to do, and Math.max turns that into the first
    // part. Actions of nothing, RAISE and INLAY choose place 2; nothing, RAISE and REPLACE choose
    // place 1, since without an empty pit to fill the first part with any action wins.
    const place = Math.max(
      0,
      actions.some(({ action }) => action === INLAY)
        ? actions.findIndex(({ action }) => action === INLAY)
        : actions.findIndex(({ action }) => action !== NOTHING),
    );
    const { action, pit } = actions[place] ?? { action: NOTHING, pit: 0 };
    // The pit moves only with a real action; otherwise the last chosen one stays.
    if (action !== NOTHING) this.pit = pit;
    this.parts.select(parts[place] ?? 0);
  }

  private updataStonePit(): void {
    const part = this.parts.selected;
    for (const [pit, view] of this.pits.entries()) {
      const gemId = this.model.gemIn(part, pit);
      const isOpen = pit !== EXCLUSIVE_PIT || this.model.vipIsOpen;
      // bestFor() returns a gem only if its level is higher: over a gem of level 2, one of level 3
      // counts and another of level 2 gives 0. An empty pit counts as level 0.
      const best = isOpen ? this.model.bestFor(typeOfPit(pit), gemId) : 0;
      view.show({ gemId, canFill: best > 0, canRise: isOpen && this.model.check(gemId), isChosen: pit === this.pit });
    }
    // Comes after the loop, because show() turns on the add mark of an empty pit and this turns it
    // off again for the closed one.
    this.vipPitHandler();
  }

  private vipPitHandler(): void {
    const isClosed = !this.model.vipIsOpen;
    const isReviewed = DeviceInfoManager.isIOSShenhe();
    // When isIOSShenhe() is true, the mask and both SVIP marks stay hidden even though the pit is
    // still closed.
    this.maskImg.visible = isClosed && !isReviewed;
    this.imgVip.visible = this.vipTxt.visible = !isReviewed;
    this.pit_0.hintTxt.text = isClosed ? "" : "可镶嵌";
    if (isClosed) this.pit_0.addImg.visible = this.pit_0.redImg.visible = false;
  }

  private pitTapped(pit: number): void {
    // Goes through the global event instead of calling selectPit() directly, so a pit chosen
    // elsewhere by the same event takes the same path.
    GlobalData.dispatcher.event("SELECT_PIT", [pit]);
  }

  private selectPit(pit: number): void {
    this.pit = pit;
    this.update();
  }

  private maskImgHandler(): void {
    alert("温馨提示", `专属宝石栏需要SVIP${this.model.vipLevel}开启,是否前往提升？`, [gotoVip]);
  }

  private oneKeyHandler(): void {
    // Only the part is sent; the server's answer names the action and the pit, so the label on the
    // button is a forecast from local data.
    if (this.parts.selected > 0) StoneCtrl.instance.oneKeyHandler([this.parts.selected]);
  }

  private compound(): void {
    WindowManager.instance.openByActionId(COMPOSE);
  }

  /** Where gems for the chosen pit come from. */
  private showWays(): void {
    // The first table row of the pit's type stands for the whole type. Pit 0 looks for type 5, the
    // other pits for their own number.
    const gem = DataCfg.rows("stone").find(({ type }) => type === typeOfPit(this.pit));
    if (gem) WindowManager.instance.openDialog(WAYS, [gem.id, 1]);
  }

  private celebrate(): void {
    const view = this.pits[this.pit];
    if (!view) return;
    // Moves the effect 130 left of and above the pit's centre: a pit at x 100 with width 80 puts
    // it at 100 + 40 - 130 = 10.
    this.success.pos(view.x + view.width / 2 - 130, view.y + view.height / 2 - 130);
    this.success.visible = true;
    this.success.play(0);
  }

  private celebrateOneKey(): void {
    // The server may have worked on another pit than the chosen one, so that pit is selected and
    // redrawn before celebrate() takes its position from this.pit.
    this.selectPit(this.model.oneKeyPit);
    this.celebrate();
  }
}
