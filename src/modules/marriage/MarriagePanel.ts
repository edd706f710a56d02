/*
 * Shows the player and the partner as two models side by side and opens the windows that belong to
 * a marriage. Each marriage or draw update redraws the panel from MarriageModel, while the
 * partner's online state comes by a path of its own: showPartner asks for the card, and
 * updateState shows it when OTHER_PLAYER_INFO arrives. The day's gift also runs by itself, from
 * the button through the greeting and the lights to the claim.
 */
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { Sprite } from "../../engine/display/Sprite";
import { BagModel } from "../bag/BagModel";
import { ChatCtrl } from "../chat/ChatCtrl";
import { ChatModel } from "../chat/ChatModel";
import { ChatChannel, Kind, virtualItem } from "../chat/messages";
import { ruleHelp } from "../common/alerts";
import { CustomClip } from "../common/CustomClip";
import { msToDayHourMin } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { LayerManager } from "../layer/LayerManager";
import { MainCtrl } from "../main/MainCtrl";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { AvatarClip } from "../widgets/AvatarClip";
import { dress, dressAsPlayer } from "../widgets/dress";
import { MarriageModel } from "./MarriageModel";
import type { ShowRow } from "./messages";
import { MarriageViewUI } from "./ui/MarriageViewUI";

const MARRIAGE = 400;
const RING_RANK = 401;
const OFFER = 29000;
const [CHAT, SEEKERS, DIVORCE, CHILDREN, DRAW, RANK, SKINS] = [150, 2471, 2473, 2480, 2485, 2486, 2487];
const RULES = 20076;
const P = { petals: 88005, charms: 88006 } as const;
const MALE = 1;
const NOBODY = "暂无伴侣";
const [MY_X, PARTNER_X, FEET] = [220, 500, 640];
const MODELS_PLACE = 3;
const STATE_MARGIN = 30;
/** What the couple's chat hears when the day's gift is taken, and the lights that go with it. */
const GREETINGS = [539, 540, 541];
const LIGHTS = 5;
const LIGHTS_TOP = 120;

/**
 * A whole number from 0 to count - 1: oneOf(3) gives 0, 1 or 2, which fits an index.
 */
const oneOf = (count: number): number => Math.floor(Math.random() * count);

/** The couple side by side, and all ways that lead on from here. */
export class MarriagePanel extends MarriageViewUI {
  private readonly me = AvatarClip.create(1024, 1024, 1024);
  private readonly partner = AvatarClip.create(1024, 1024, 1024);
  /** The partner whose card is on its way or here. */
  private asked = 0;
  /** The lights before the day's gift still rise. */
  private isTaking = false;

  private get warSlots() {
    return [this.childheadItem_1, this.childheadItem_2, this.childheadItem_3, this.childheadItem_4];
  }

  protected override initialize(): void {
    super.initialize();
    this.compPower.setShowBtnAtt(false);
    this.commonAd.funcId = OFFER;
    this.commonAd.init();
    for (const [model, x] of [
      [this.me, MY_X],
      [this.partner, PARTNER_X],
    ] as const) {
      model.pos(x, FEET);
      model.mouseEnabled = false;
      this.addChildAt(model, MODELS_PLACE);
    }
    // The circle has its centre at 50, 50 and a radius of 46; as a mask it cuts what proBox shows
    // to a ball.
    const ball = new Sprite();
    ball.graphics.drawCircle(50, 50, 46, "#ffffff");
    this.proBox.mask = ball;
    const open = (id: number) => () => WindowManager.instance.open(id);
    for (const button of [this.logBtn, this.addBtn]) button.on("click", this, open(SEEKERS));
    // The id is looked up at the click, since the partner may change after the handler is bound.
    this.divorceBtn.on("click", this, () =>
      WindowManager.instance.open(DIVORCE, MarriageModel.instance.partner?.[0] ?? 0),
    );
    this.childBtn.on("click", this, open(CHILDREN));
    this.childshopBox.on("click", this, open(DRAW));
    this.ringBtn.on("click", this, this.openRing);
    this.chatBtn.on("click", this, open(CHAT));
    this.arardBtn.on("click", this, this.takeDailyReward);
    this.helpBtn.on("click", this, () => ruleHelp(RULES));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "MARRIAGE_UPDATE", this, this.updateView);
    this.addAutoListener(dispatcher, "DRAW_RESFIELDS", this, this.updateView);
    this.addAutoListener(dispatcher, "OTHER_PLAYER_INFO", this, this.updateState);
    this.addAutoListener(dispatcher, "ON_ACTIVITY_DAILYREWARD", this, this.updateDailyReward);
    this.addAutoRegisteRedPoint(this.marriageRP, ["marriagebeList", "marriageItemList"]);
    this.addAutoRegisteRedPoint(this.childRP, ["childBattleRP", "childStarRP"]);
    this.addAutoRegisteRedPoint(this.ringRP, ["ringRankRP", "ringSkinRP"]);
  }

  /** The day's gift has a button of its own here. */
  override checkShowViewCompnent(): void {}

  override onOpened(): void {
    super.onOpened();
    // Forgetting who was asked makes each opening request a fresh card, as the partner may have
    // come or gone since.
    this.asked = 0;
    this.addEffect("ground", "jmBackground", this.bg2).scale(2, 2);
    this.updateView();
  }

  private updateView(): void {
    const { partner } = MarriageModel.instance;
    this.commonAd.updateView();
    this.compPower.setValue(MarriageModel.instance.AllDate?.[0] ?? 0);
    this.showMe();
    this.showPartner(partner);
    for (const [i, slot] of this.warSlots.entries()) slot.slotIndex = i;
    this.updateDailyReward();
    this.updateDraw();
  }

  private showMe(): void {
    this.mynameTxt.text = PlayerModel.instance.roleName;
    dressAsPlayer(this.me);
  }

  private showPartner(row: ShowRow | null): void {
    this.logBtn.visible = this.addBtn.visible = !row;
    this.divorceBtn.visible = this.partner.visible = !!row;
    this.rolenameTxt.text = row?.[5] || NOBODY;
    // A different partner, or none, clears the old state. For the same partner it stays, because
    // no new card is requested below.
    if (this.asked !== row?.[0]) this.showState("", false);
    if (!row) {
      const shade = PlayerModel.instance.occ === MALE ? 4 : 3;
      this.rolebgImg.skin = `qingyuan/img_qingyuan_ren${shade}.png`;
      return;
    }
    this.rolebgImg.skin = "";
    // The gaps skip what the panel doesn't need: clothes stands at index 7, dragon at 11 and
    // tattoo at 12. If clothes is 0, occ takes its place.
    const [id, occ, weapon, wing, , , , clothes, , , , dragon, tattoo] = row;
    dress(this.partner, { occ, clothes: clothes || occ, weapon, wing, tattoo, dragon });
    // The two look at each other.
    this.partner.scaleX = -Math.abs(this.partner.scaleX);
    // Each redraw passes here, so without this check each update would send another request for
    // the same card.
    if (this.asked === id) return;
    this.asked = id;
    ChatCtrl.instance.getChatDetailedInfo([id]);
  }

  /** The card that has come may be that of somebody else whom the player has looked at. */
  private updateState(): void {
    const { partner } = MarriageModel.instance;
    const card = ChatModel.instance.otherPlayerInfo;
    if (!partner || card?.[1]?.[0] !== partner[0]) return;
    // The card's time is in seconds and serverTime in milliseconds: 3600 against 7200000 leaves
    // 3600000, an hour away.
    const away = GlobalData.serverTime - card[25] * 1000;
    this.showState(card.IsOnline ? "在线" : `离线${msToDayHourMin(away, 1)}`, card.IsOnline);
  }

  private showState(text: string, isOnline: boolean): void {
    this.stateTxt.text = text;
    this.stateImg.visible = text !== "";
    this.stateImg.skin = isOnline ? "qingyuan/img_qy_zaixian.png" : "qingyuan/img_qy_lixian.png";
    // The text has to be set before it is measured. A text 90 wide gives a plate 120 wide that
    // starts at 440, so its middle is at the partner's 500.
    this.stateImg.width = this.stateTxt.textWidth + STATE_MARGIN;
    this.stateImg.x = PARTNER_X - this.stateImg.width / 2;
  }

  /** How near the player is to another child: so many petals, or one charm, are enough. */
  private updateDraw(): void {
    // The share of the needed count that is in the bag, where 1 means enough: 15 of 20 gives 0.75.
    const shareOf = (param: number): number => {
      const [itemId = 0, need = 1] = BlendCfg.instance.getIntParam(param) ?? [];
      return BagModel.instance.getItemCountById(itemId) / need;
    };
    // Enough charms fill the ball without any petals. Petals round down, so 199 of 200 shows 99%
    // and doesn't light the red point yet; more than enough stops at 100.
    const percent = shareOf(P.charms) >= 1 ? 100 : Math.min(100, Math.floor(shareOf(P.petals) * 100));
    this.proValClip.height = Math.max(1, percent);
    this.proValTxt.text = `${percent}%`;
    this.childShopRP.visible = percent === 100;
    if (percent === 100) {
      const light = this.addEffect("draw", "whirlpool", null);
      light.pos(-18, -32).scale(0.7, 0.7);
      // At index 0 the light lies behind everything else in the box.
      this.childshopBox.addChildAt(light, 0);
    } else this.removeEffect("draw");
  }

  private openRing(): void {
    const isLit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);
    // Lit points decide first, and the rank goes before the skins; with only ringSkinRP lit the
    // skins open. With neither lit it is the rank if its function is open, otherwise the skins.
    const isRank = isLit("ringRankRP") || (!isLit("ringSkinRP") && FuncOpenModel.instance.getFuncIsOpen(RING_RANK));
    WindowManager.instance.open(isRank ? RANK : SKINS);
  }

  // ---- the day's gift

  private updateDailyReward(): void {
    const isThere = MainCtrl.instance.checkHasLoginReward(MARRIAGE);
    this.arardBtn.visible = isThere && !this.isTaking && MarriageModel.instance.checkHasPartner();
  }

  /** The couple's chat hears of it, lights rise, then the gift comes. */
  private takeDailyReward(): void {
    // Set before the button is redrawn, so that it disappears at once and can't be clicked again
    // while the lights rise.
    this.isTaking = true;
    this.updateDailyReward();
    const greeting = GREETINGS[oneOf(GREETINGS.length)] ?? 0;
    ChatCtrl.instance.sendChatMessage([ChatChannel.marriage, Kind.broadcast, greeting, "", virtualItem, [], []]);
    // 1 + oneOf(5) picks a clip from marry1 to marry5.
    const lights = CustomClip.createClip(`marry${1 + oneOf(LIGHTS)}`, null, true, false);
    lights.scale(2, 2);
    lights.pos(0, LIGHTS_TOP);
    lights.on("complete", this, () => {
      lights.destroy();
      // Cleared before the claim goes out, so that a daily reward event after it is no longer held
      // back by this flag.
      this.isTaking = false;
      MainCtrl.instance.getActionLoginReward(MARRIAGE);
    });
    LayerManager.instance.addToEffectLayer(lights);
  }
}
