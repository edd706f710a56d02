import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import { openLackPropAlert } from "../bag/BagUtil";
import { setHeadIcon, setHeadIconMask } from "../common/heads";
import { getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { BOUND_INGOT, COPPER, INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { specialAniPoin } from "../preview/actionPreviewModel";
import { setFlyTarget } from "./entries";
import { MainCtrl } from "./MainCtrl";
import { isCovered } from "./MainPanel";
import { TopViewUI } from "./ui/TopViewUI";

const ABOVE_PANELS = 9;
const TOP_UP = 2662;
const RECHARGE = 111;
/** How far inside its group the head stands. */
const HEAD = 119;
const WIDTH = 720;
const HEAD_RADIUS = 49;
/** Up to here an amount shows all its digits; from there on no decimals. */
const ALL_DIGITS = 99_999;
const ONLY_WHOLE = 10_000_000;

/** Who the player is and what is in his purse; the purse also stands above full screens. */
export class TopPanel extends TopViewUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = ABOVE_PANELS;
    this.top = DeviceInfoManager.getTopSafeValue();
    this.goldIcon.skin = getIconById(COPPER, true);
    this.bindIcon.skin = getIconById(BOUND_INGOT, true);
    this.diamondIcon.skin = getIconById(INGOT, true);
    this.conPower.setShowBtnAtt(false);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const refreshes = [
      ["PLAYER_BASE_ATTR_UPDATE", this.updateAll],
      ["PLAYER_UPDATE_MONEY", this.baseAttrUpdate],
      ["PLAYER_UPDATE_NAME", this.updateName],
      ["PLAYER_UPDATE_LEVEL", this.updateLvl],
      ["PLAYER_UPDATE_OCC", this.occUpdate],
      ["PLAYER_HEAD_UPDATE", this.occUpdate],
      ["PLAYER_UPDATE_FIGHT", this.updateFight],
      ["RESIZE_UI", this.setActionPreviewPos],
      ["ACTION_PREVIEW_RESIZE_UI", this.setActionPreviewPos],
    ] as const;
    for (const [event, handler] of refreshes) this.addAutoListener(dispatcher, event, this, handler);
    this.addAutoListener(this.btnGold, "click", this, () => openLackPropAlert(COPPER, 1));
    this.addAutoListener(this.btnBind, "click", this, this.btnBindHandler);
    this.addAutoListener(this.btnDiamond, "click", this, () => WindowManager.instance.open(RECHARGE));
  }

  override onOpened(): void {
    super.onOpened();
    this.updateAll();
    this.setActionPreviewPos();
  }

  /** The purse stays over full screens, the head goes. */
  protected override onUpdateMainUIVisible(): void {
    const covered = isCovered();
    this.visible = !MainCtrl.instance.isTaskHideMainUI;
    this.headContainer.visible = this.shadeImg.visible = !covered;
  }

  private updateAll(): void {
    this.baseAttrUpdate();
    this.updateName();
    this.updateLvl();
    this.occUpdate();
    this.updateFight();
  }

  private baseAttrUpdate(): void {
    const hasRecharge = WindowManager.instance.getWindowConfigById(RECHARGE) !== null;
    const isReview = DeviceInfoManager.isIOSShenhe();
    this.showAmount(this.goldTxt, this.btnGold, COPPER, true);
    this.showAmount(this.bindTxt, this.btnBind, BOUND_INGOT, hasRecharge);
    this.showAmount(this.diamondTxt, this.btnDiamond, INGOT, hasRecharge && !isReview);
  }

  private showAmount(text: Text, more: Button, currency: number, canGetMore: boolean): void {
    const amount = PlayerModel.instance.getCurrencyById(currency, false);
    text.text = bigNumToString(amount, amount > ALL_DIGITS && amount < ONLY_WHOLE);
    text.width = canGetMore ? 56 : 78;
    more.visible = canGetMore;
  }

  private updateName(): void {
    this.nameTxt.text = PlayerModel.instance.roleName;
  }

  private updateLvl(): void {
    this.levelTxt.text = `${PlayerModel.instance.level}`;
  }

  private occUpdate(): void {
    setHeadIcon(this.headImg, PlayerModel.instance.occ, 0, false);
    setHeadIconMask(this.headImg, HEAD_RADIUS, HEAD_RADIUS, HEAD_RADIUS - 2);
  }

  private updateFight(): void {
    this.conPower.setValue(PlayerModel.instance.fight);
  }

  private btnBindHandler(): void {
    WindowManager.instance.open(TOP_UP, BOUND_INGOT);
  }

  private setActionPreviewPos(): void {
    setFlyTarget(this.imgGold, [specialAniPoin.cion]);
    setFlyTarget(this.imgBind, [specialAniPoin.yuanbao]);
    this.headContainer.left = -((CommonConfig.viewWidth - WIDTH) / 2 + HEAD);
  }
}
