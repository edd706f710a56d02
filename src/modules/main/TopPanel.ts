/*
 * Fills the top of the main screen with the player's name, level, head, fight value, VIP badge and
 * purse, and with the heads of his pet and partners. Opening paints everything once; after that,
 * dispatcher events repaint the parts they concern from the models and facts. Companions take two
 * steps: showCompanions sets which slots stand and whose head they have, and followCompanions
 * later ties each slot to a role in the scene. Layout depends on the view's width and on whether a
 * full screen covers the main one, and is worked out again when either changes.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import { GameCenter } from "../../game/GameCenter";
import { SceneRoleModel } from "../../game/scene/SceneRoleModel";
import { openLackPropAlert } from "../bag/BagUtil";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { gotoVip, setSVIPandVIP, vipWindow } from "../common/vip";
import { isCovered } from "../core/isCovered";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { partnerFacts } from "../partner/facts";
import { petFacts } from "../pet/facts";
import { BOUND_INGOT, COPPER, INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { playerHeadFacts } from "../player_head/facts";
import { actionPreviewCtrl } from "../preview/actionPreviewCtrl";
import { specialAniPoin } from "../preview/actionPreviewModel";
import { vipFacts } from "../vip/facts";
import { vipNewFacts } from "../vip_new/facts";
import { isOffered, setFlyTarget } from "./entries";
import { MainCtrl } from "./MainCtrl";
import { TopViewUI } from "./ui/TopViewUI";

const ABOVE_PANELS = 9;
const TOP_UP = 2662;
const RECHARGE = 111;
const ROLE = 101;
const VIP = 47;
const [PARTNERS, PETS] = [300, 310];
/** How far inside its group the head stands. */
const HEAD = 119;
const WIDTH = 720;
/** Up to here an amount shows all its digits; from there on no decimals. */
const ALL_DIGITS = 99_999;
const ONLY_WHOLE = 10_000_000;
const RED_THEME = 2;

/** Who the player is and what is in his purse; the purse also stands above full screens. */
export class TopPanel extends TopViewUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = ABOVE_PANELS;
    this.top = DeviceInfoManager.getTopSafeValue();
    this.goldIcon.skin = getIconById(COPPER, true);
    this.bindIcon.skin = getIconById(BOUND_INGOT, true);
    this.diamondIcon.skin = getIconById(INGOT, true);
    this.compHead.showVip(false);
    this.conPower.setShowBtnAtt(false);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const refreshes = [
      ["PLAYER_BASE_ATTR_UPDATE", this.updateAll],
      ["PLAYER_UPDATE_MONEY", this.baseAttrUpdate],
      ["ZXIANYU_UPDATE", this.baseAttrUpdate],
      ["PLAYER_UPDATE_NAME", this.updateName],
      ["PLAYER_UPDATE_LEVEL", this.updateLvl],
      ["PLAYER_BORN_LEV", this.updateLvl],
      ["PLAYER_UPDATE_OCC", this.occUpdate],
      ["PLAYER_HEAD_UPDATE", this.occUpdate],
      ["PLAYER_UPDATE_FIGHT", this.updateFight],
      ["VIP_UPDATE", this.vipShow],
      ["VIPF_UPDATE", this.vipShow],
      ["SCENE_ENTER", this.showCompanions],
      ["FUNC_OPEN_UPDATE", this.showCompanions],
      ["PARTNER_GROUP_DATA", this.showCompanions],
      ["PET_GROUP_DATA", this.showCompanions],
      ["SCENE_ADD_HUMANS", this.companionsCame],
      ["RESIZE_UI", this.setActionPreviewPos],
      ["ACTION_PREVIEW_RESIZE_UI", this.setActionPreviewPos],
    ] as const;
    for (const [event, handler] of refreshes) this.addAutoListener(dispatcher, event, this, handler);
    // Stands apart from the list because its handler takes the theme that the event brings, while
    // those above take nothing.
    this.addAutoListener(dispatcher, "UI_THEME_CHANGE", this, this.updateTheme);
    const gains = [
      ["PANEL_GET_ITEM_DIAMOND", INGOT, INGOT],
      ["PANEL_GET_ITEM_YUANBAO", BOUND_INGOT, specialAniPoin.yuanbao],
      ["PANEL_GET_ITEM_BLUEDIAMOND", COPPER, specialAniPoin.cion],
    ] as const;
    // One handler serves all three: each event is registered with its own currency and place. The
    // places are the keys under which setActionPreviewPos stores where the purse's icons are.
    for (const [event, currency, place] of gains) {
      this.addAutoListener(dispatcher, event, this, this.playGain, [currency, place]);
    }
    this.addAutoListener(this.btnGold, "click", this, () => openLackPropAlert(COPPER, 1));
    this.addAutoListener(this.btnBind, "click", this, this.btnBindHandler);
    this.addAutoListener(this.btnDiamond, "click", this, () => WindowManager.instance.open(RECHARGE));
    this.addAutoListener(this.vipBtn, "click", this, gotoVip);
    this.addAutoListener(this.compHead, "click", this, this.clickHeadHandler);
    for (const [slot, entry] of this.companionSlots) {
      this.addAutoListener(slot, "click", this, () => BottomTabCtrl.instance.openTabByFunc(entry));
    }
    this.addAutoRegisteRedPoint(this.vipDot_img, ["vipRP", "vipNewRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    // The handlers of the events are run by hand here, since what they show may have changed
    // before the panel opened and no event need follow.
    this.updateAll();
    this.setActionPreviewPos();
    this.vipShow();
    this.showCompanions();
    this.companionsCame();
    const shine = this.addEffect("power", "powershow");
    // Child 0 lies behind the rest of conPower, so the shine doesn't cover the number.
    this.conPower.addChildAt(shine.pos(-58, -68), 0);
  }

  /** The purse stays over full screens, which are narrower than some stages; the head goes. */
  protected override onUpdateMainUIVisible(): void {
    // A task that takes the screen hides the whole panel, a covering screen only the head and the
    // shade. The purse's place depends on isCovered too, so the layout has to be done again.
    const covered = isCovered();
    this.visible = !MainCtrl.instance.isTaskHideMainUI;
    this.headContainer.visible = this.shadeImg.visible = !covered;
    this.setActionPreviewPos();
  }

  /** By duty: the pet, then the partners. */
  private get companionSlots() {
    // showCompanions and followCompanions take the index of a row as its duty, so another order
    // would put the wrong head and role into a slot.
    return [
      [this.head4, PETS],
      [this.head1, PARTNERS],
      [this.head2, PARTNERS],
      [this.head3, PARTNERS],
    ] as const;
  }

  private updateAll(): void {
    this.baseAttrUpdate();
    this.updateName();
    this.updateLvl();
    this.occUpdate();
    this.updateFight();
  }

  private baseAttrUpdate(): void {
    const hasRecharge = WindowManager.instance.canOpen(RECHARGE);
    const isReview = DeviceInfoManager.isIOSShenhe();
    // Copper can be had without the recharge window, so its button always shows. Bound ingots need
    // that window, and ingots also need isIOSShenhe to be false.
    this.showAmount(this.goldTxt, this.btnGold, COPPER, true);
    this.showAmount(this.bindTxt, this.btnBind, BOUND_INGOT, hasRecharge);
    this.showAmount(this.diamondTxt, this.btnDiamond, INGOT, hasRecharge && !isReview);
  }

  private showAmount(text: Text, more: Button, currency: number, canGetMore: boolean): void {
    const amount = PlayerModel.instance.getCurrencyById(currency, false);
    // The flag is true only between the two limits: 100000 and 9999999 give true, 99999 and
    // 10000000 give false.
    text.text = bigNumToString(amount, amount > ALL_DIGITS && amount < ONLY_WHOLE);
    // The button takes its room from the text, which is 22 narrower beside it.
    text.width = canGetMore ? 62 : 84;
    more.visible = canGetMore;
  }

  private updateName(): void {
    this.nameTxt.text = PlayerModel.instance.roleName;
  }

  private updateLvl(): void {
    const { eraLevel, level } = PlayerModel.instance;
    // Era 2 and level 35 read 2转35; with era 0 it is just 35.
    this.levelTxt.text = eraLevel > 0 ? `${eraLevel}转${level}` : `${level}`;
  }

  private occUpdate(): void {
    this.compHead.setHeadIcon(playerHeadFacts.icon(), PlayerModel.instance.occ);
    this.compHead.setHeadBg(playerHeadFacts.frame());
  }

  private updateFight(): void {
    this.conPower.setValue(PlayerModel.instance.fight);
  }

  private vipShow(): void {
    const level = vipFacts.vipLevel();
    // Asked anew at each VIP event, so the badge can come or go while the panel is open. While it
    // is hidden, its skin and number stay as they were.
    const isShown = !DeviceInfoManager.isIOSShenhe() && WindowManager.instance.canOpen(vipWindow());
    this.vipBox.visible = isShown;
    if (!isShown) return;
    setSVIPandVIP(vipNewFacts.vipLevel(), level, this.vipBtn, this.vipNum);
    const [effect, x, y] = level >= 1 ? (["SvipShow", -61, -51] as const) : (["mainVip", -14, -11] as const);
    // The effect lies on the button and would otherwise catch the clicks meant for gotoVip.
    this.addEffect("vip", effect, this.vipBtn).pos(x, y).mouseEnabled = false;
  }

  /** Who fights beside the player, and who could. */
  private showCompanions(): void {
    for (const [duty, [slot, entry]] of this.companionSlots.entries()) {
      // A slot stands as soon as its function is open, filled or not. Its head comes from the
      // facts and so needn't wait for the role to be in the scene.
      slot.visible = FuncOpenModel.instance.getFuncIsOpen(entry);
      slot.data = duty === 0 ? petFacts.head() : partnerFacts.head(duty);
    }
  }

  /** They are made after the players to whom they belong. */
  private companionsCame(): void {
    this.callLater(this.followCompanions);
  }

  private followCompanions(): void {
    const followers = SceneRoleModel.instance.getFollowers(PlayerModel.instance.actorId);
    const roles = followers.map((id) => GameCenter.instance.getRole(id));
    // The pet goes to slot 0, and a partner to the slot of his groupType: with 2 he is followed by
    // head2. An id may have no role, hence the optional calls.
    for (const [duty, [slot]] of this.companionSlots.entries()) {
      const own = roles.find((role) =>
        duty === 0 ? role?.isPet() : role?.isPartner() && role.property.get("groupType") === duty,
      );
      // Null is passed on when nobody has this duty, so that the slot isn't left with a companion
      // who has gone.
      slot.follow(own ?? null);
    }
  }

  private updateTheme(theme: number): void {
    // Theme 2 alone has a floor of its own; any other number gets the common one.
    const skin = theme === RED_THEME ? "top/floor_zjm_qiandaihong.png" : "top/floor_zjm_qiandai.png";
    this.goldBg.skin = this.bindBg.skin = this.diamondBg.skin = skin;
  }

  private playGain(currency: number, place: number): void {
    actionPreviewCtrl.instance.playFlyAnim(getIconById(currency), place);
  }

  private clickHeadHandler(): void {
    // The head stays in view even when its function isn't offered, so this is checked at the
    // click.
    if (isOffered(ROLE)) BottomTabCtrl.instance.openTabByFunc(ROLE);
  }

  private btnBindHandler(): void {
    WindowManager.instance.open(TOP_UP, BOUND_INGOT);
  }

  private setActionPreviewPos(): void {
    // Half of what the view has beyond 720. At 800 it is 40: the head's left becomes -159 and the
    // purse's x 40. At 640 it is -40: the head's left becomes -79, while the purse stays at 0.
    const aside = (CommonConfig.viewWidth - WIDTH) / 2;
    this.shadeImg.width = CommonConfig.viewWidth;
    this.headContainer.left = -(aside + HEAD);
    this.purseBox.x = isCovered() ? 0 : Math.max(0, aside);
    // The targets come last because setFlyTarget stores a point on the stage, not the button;
    // taken before the moves above, it would be the old place.
    setFlyTarget(this.imgGold, [specialAniPoin.cion]);
    setFlyTarget(this.imgBind, [specialAniPoin.yuanbao]);
    setFlyTarget(this.imgDiamond, [INGOT]);
    setFlyTarget(this.vipBox, [VIP]);
  }
}
