/*
 * Shows the crests of one position as a row of cards, and the chosen crest with its main star-sign
 * and eight sub-signs. Choosing a position in `headGroup` fills the list, and the list's select
 * event paints the detail below. Data events run the same path again and move on to a position
 * with a red point, while bag changes only refresh the cards. Raising goes through `PartnerCtrl`,
 * either from the tip of one sign or from the button for the crest.
 */
import { GlobalData } from "../../base/GlobalData";
import { getIconById, getItemQualityById } from "../common/items";
import { plainHeads } from "../companion/heads";
import { POSITIONS } from "../config/CompanionCfg";
import { WindowManager } from "../core/WindowManager";
import { type Upgrade, upgradeTip } from "../growthDialogs/liveTips";
import { isOffered } from "../main/entries";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CustomList } from "../widgets/CustomList";
import { PartnerCtrl } from "./PartnerCtrl";
import { type FortuneCard, PartnerFortuneCardItem } from "./PartnerFortuneCardItem";
import { FORTUNE_RED_POINTS, PartnerModel } from "./PartnerModel";
import { PartnerFortuneUI } from "./ui/PartnerFortuneUI";

const ATTRIBUTES = 510;
/** Where what star-signs eat comes from. */
const SOURCE = 391;
const CARD_STEP = 166;
const MAIN = 0;
const MAIN_QUALITY = 7;

/** Crests of star-signs: a main one in the middle that never gets above those around it. */
export class PartnerFortune extends PartnerFortuneUI {
  /**
   * Created with the instance but put on stage in `initialize`; the width of 630 is what the cards
   * are centred in.
   */
  private readonly list = CustomList.create<CustomList<FortuneCard>>(
    "h",
    45,
    920,
    630,
    215,
    PartnerFortuneCardItem,
    16,
  );

  private get model(): PartnerModel {
    return PartnerModel.instance;
  }

  /**
   * 0 stands for no selection, and the handlers below do nothing then.
   */
  private get crestId(): number {
    return this.list.selectedData?.id ?? 0;
  }

  /**
   * The order matters: the box at index 0 belongs to slot 1, since slot 0 is the main sign and has
   * its own picture.
   */
  private get boxes() {
    return [this.box1, this.box2, this.box3, this.box4, this.box5, this.box6, this.box7, this.box8];
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.list.selectEnable = true;
    this.addChild(this.list);
    this.compPower.setAttCallBack(() => this.onViewClick());
    for (const [i, box] of this.boxes.entries()) box.btn.on("click", this, this.openFortuneTip, [i + 1]);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PARTNER_FORTUNE_LIST", this, this.refreshGroupData);
    this.addAutoListener(GlobalData.dispatcher, "PARTNER_FORTUNE_UP", this, this.onFortuneUpHandler);
    // The refresh is put off with `callLater` instead of running inside the bag event.
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, () => this.callLater(this.bagChanged));
    this.addAutoListener(this.list, "select", this, this.selectFortuneItem);
    this.addAutoListener(this.txtGet, "click", this, () => WindowManager.instance.openByActionId(SOURCE));
    this.addAutoListener(this.xingsuImg, "click", this, this.openFortuneTip, [MAIN]);
    this.addAutoListener(this.upBtn, "click", this, this.onUpClick);
  }

  override onOpened(): void {
    super.onOpened();
    // Draws what the model already holds, then asks for fresh data; the answer fires
    // `PARTNER_FORTUNE_LIST` and draws once more.
    this.refreshGroupData();
    PartnerCtrl.instance.getPartnerFortune();
  }

  // ---- the position

  private refreshGroupData(): void {
    this.headGroup.setData({
      selectIndexFuc: (type) => this.updateViewData(type),
      headVOList: plainHeads(FORTUNE_RED_POINTS),
    });
    this.onFortuneUpHandler();
  }

  /** Goes on with the first position that has something to do. */
  private onFortuneUpHandler(): void {
    // Positions count from 1 and the red points from 0, so position 2 reads
    // `FORTUNE_RED_POINTS[1]`. If none is lit, the selected position stays.
    const lit = POSITIONS.find((type) => RedPointCtrl.instance.getRPProperty(FORTUNE_RED_POINTS[type - 1] ?? ""));
    if (lit) this.headGroup.curSelectIndex = lit;
  }

  /**
   * Rebuilds the cards of a position, lowest quality first, and decides which one is selected.
   */
  private updateViewData(type: number): void {
    this.bg.skin = `partner_fortune/bg_xingwen_${type}.png`;
    const cards = this.model
      .getPartnerFortuneList(type)
      .map((crestId) => this.cardOf(crestId))
      .sort((a, b) => a.quality - b.quality);
    // Has to be read before `datas` is replaced, because it comes from the card selected in the
    // old list.
    const before = this.crestId;
    // Centres a short row. At a width of 630, three cards leave (630 - 498) / 2 = 66 on the left;
    // four would give a negative gap, which becomes 0.
    this.list.startXGap = Math.max(0, (this.list.width - cards.length * CARD_STEP) / 2);
    this.list.datas = cards;
    // A card with a red point wins, then the crest selected before. If neither is found the index
    // is -1 and is raised to 0, the first card.
    const wanted = cards.findIndex(({ showDot }) => showDot);
    const index = wanted >= 0 ? wanted : cards.findIndex(({ id }) => id === before);
    this.list.selectedIndex = Math.max(0, index);
    this.list.scrollToIndex(this.list.selectedIndex);
    upgradeTip.refresh();
  }

  /** New items change what can be raised, not what the player looks at. */
  private bagChanged(): void {
    const { selectedIndex } = this.list;
    // Cards are rebuilt from their ids in the order they have, so the saved index still means the
    // same crest.
    this.list.datas = this.list.datas.map(({ id }) => this.cardOf(id));
    this.list.selectedIndex = selectedIndex;
    upgradeTip.refresh();
  }

  private cardOf(crestId: number): FortuneCard {
    const row = this.model.cfg.getFortuneCfg(crestId, MAIN);
    // With sub-signs at 3, 3, 4 and 5 the card gets level 3 and the text （2/4）: two of four are
    // already past the common level. The card turns gray while that level is 0.
    const [lowest, above, count] = this.model.getFortuneLowLvl(crestId);
    const hasNews = this.model.checkPartnerCanUpFortune(crestId);
    return PartnerFortuneCardItem.GetItemVO(
      crestId,
      row?.quality ?? 0,
      lowest,
      `（${above}/${count}）`,
      row,
      lowest === 0,
      false,
      hasNews,
    );
  }

  // ---- the crest

  private selectFortuneItem(): void {
    const { crestId, model } = this;
    if (!crestId) return;
    this.xingsuImg.skin = `resources/ui/head/img_xingwen_xingsu_${crestId}.png`;
    // A sign the player has no entry for yields `undefined`, which differs from level 0 and is
    // needed for `isWhole` below.
    const levels = this.boxes.map((box, i) => {
      const level = model.getFortuneData(crestId, i + 1)?.level;
      box.show(level, model.checkPartnerCanUpFortuneSlot(crestId, i + 1));
      return level;
    });
    const main = model.getFortuneData(crestId, MAIN);
    this.xingsuLvlObj.visible = main !== null;
    this.xingsuLvlTxt.text = main ? `${main.level}级` : "";
    // Gray both without an entry and at level 0, whereas the level label only needs an entry.
    this.xingsuImg.gray = !main?.level;
    this.xingsuDot.visible = model.checkPartnerCanUpFortuneSlot(crestId, MAIN);
    const isWhole = levels.every((level) => level !== undefined);
    // The button for the whole crest appears only when all eight sub-signs have an entry and some
    // sign, main or sub, can rise. Until then signs are raised one by one from their tips.
    this.upBtn.visible = this.btnDot.visible = isWhole && model.checkPartnerCanUpFortune(crestId, true);
    // The link to the source takes turns with the button, and shows only if that source is on
    // offer.
    this.txtGet.visible = !this.upBtn.visible && isOffered(SOURCE);
    const { power } = model.getPartnerPowerAttrFortune(crestId);
    this.compPower.setValue(power);
    this.compPower.setShowBtnAtt(power !== 0);
  }

  private openFortuneTip(slot: number): void {
    const { crestId } = this;
    // The tip gets a function, not a finished value, so `upgradeTip.refresh` can work it out anew
    // after a raise or a bag change. Crest and slot stay those of the click.
    if (crestId) upgradeTip.show(() => this.getFortuneTipData(crestId, slot));
  }

  private getFortuneTipData(crestId: number, slot: number): Upgrade | null {
    const { model } = this;
    const row = model.cfg.getFortuneCfg(crestId, slot);
    if (!row) return null;
    // A sign without an entry counts as level 0 with nothing paid, which makes the step below read
    // as an activation.
    const { level = 0, curCount = 0, fighting = 0 } = model.getFortuneData(crestId, slot) ?? {};
    const { costItemId, needCount, suitName, name } = row;
    const isMain = slot === MAIN;
    // The config row's level is the top one; once it is reached no cost is given.
    const isFull = level >= row.level;
    // The main sign borrows the icon of the item that slot 1 eats and has a fixed quality;
    // sub-signs take both from their own cost item. In `progress`, a needed count of 0 becomes 1
    // so that the total is never 0.
    return {
      icon: getIconById(isMain ? (model.cfg.getFortuneCfg(crestId, 1)?.costItemId ?? 0) : costItemId),
      title: isMain ? `${suitName}星纹` : `${suitName}星纹·${name}`,
      quality: isMain ? MAIN_QUALITY : getItemQualityById(costItemId),
      power: fighting,
      attrs: model.getPartnerFortuneTipDataByID(crestId, slot),
      progress: [curCount, needCount || 1],
      step: {
        label: level > 0 ? "升级" : "激活",
        cost: isFull ? null : [costItemId, needCount],
        isFull,
        showDot: model.checkPartnerCanUpFortuneSlot(crestId, slot),
        // The slot's conditions are checked again in the controller when the step is taken.
        take: () => PartnerCtrl.instance.upPartnerFortune(crestId, slot),
      },
    };
  }

  // ---- what the player does

  /** Sub-signs come first; when none can rise it is the main one's turn. */
  private onUpClick(): void {
    const { crestId } = this;
    if (crestId) {
      // While a sub-sign can rise the request is automatic for the crest; otherwise the flag is
      // false and slot 0 names the main sign alone.
      PartnerCtrl.instance.upPartnerFortune(crestId, MAIN, this.model.checkPartnerCanUpFortune(crestId, false));
    }
  }

  private onViewClick(): void {
    const { crestId } = this;
    if (!crestId) return;
    const { attr } = this.model.getPartnerPowerAttrFortune(crestId);
    WindowManager.instance.openDialog(ATTRIBUTES, ["星纹属性", attr, null]);
  }
}
