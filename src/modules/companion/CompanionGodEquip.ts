/*
 * Shows the members of one position as cards and, for the chosen one, the figure, the power, the
 * suit and the three or four pieces of equipment. Subclasses supply the position and the way to
 * choose it. Data events lead to `updateViewData`, which rebuilds the cards and picks one; the
 * list's select event then fills the rest through `selectItem`. Clicks only send requests through
 * the controller, whose replies come back as events. Nothing is drawn until both members and
 * positions are there.
 */
import { GlobalData } from "../../base/GlobalData";
import { getIconById, getItemQualityById } from "../common/items";
import { getIconGradeByQuality } from "../common/qualityPictures";
import { type Member, POSITIONS } from "../config/CompanionCfg";
import { WindowManager } from "../core/WindowManager";
import { type Upgrade, upgradeTip } from "../growthDialogs/liveTips";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { AvatarClip } from "../widgets/AvatarClip";
import { CardItem, type CardVO } from "../widgets/CardItem";
import { CustomListNew } from "../widgets/CustomListNew";
import type { CompanionCtrl } from "./CompanionCtrl";
import type { EquipSlot } from "./EquipSlot";
import { CompanionGodEquipUI } from "./ui/CompanionGodEquipUI";

const ATTRIBUTES = 510;
/**
 * Sent in place of a slot number to raise all pieces at once; real slots count from 1.
 */
const ALL_SLOTS = 0;
/**
 * Its presence in the configuration decides between the box with three pieces and the one with
 * four.
 */
const FOURTH_SLOT = 4;
const LIST = { x: 45, y: 915, width: 634, height: 220, gap: 3 } as const;
/**
 * Room that one card takes when the row is centred; it has to follow any change to the card width
 * or `LIST.gap`.
 */
const CARD_STEP = 159;
const MODEL = { x: 348, y: 737 } as const;
const LOCKED_ALPHA = 0.55;

type Card = CardVO<Member>;

/** Everybody of a position as cards; the pieces of who is chosen are fed with items until they rise. */
export abstract class CompanionGodEquip extends CompanionGodEquipUI {
  protected readonly list = CustomListNew.create<CustomListNew<Card>>(
    "h",
    LIST.x,
    LIST.y,
    LIST.width,
    LIST.height,
    CardItem,
    LIST.gap,
  );
  private readonly model = AvatarClip.create();
  /**
   * Member whose figure stands there now, 0 for none; spares a reset when the same one is drawn
   * again.
   */
  private shownId = 0;

  protected abstract get ctrl(): CompanionCtrl;
  protected abstract readonly ground: string;
  /** The chosen position. */
  protected abstract get type(): number;
  protected abstract choose(type: number): void;
  /** Draws what positions are chosen with, and shows the chosen one. */
  protected abstract showPositions(): void;

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.bgImg.skin = this.ground;
    this.model.mouseEnabled = false;
    this.model.pos(MODEL.x, MODEL.y);
    this.modelBox.addChild(this.model);
    this.list.selectEnable = true;
    this.addChild(this.list);
    this.compPower.setAttCallBack(() => this.onViewClick());
    // Both boxes get listeners once, since either may be shown later. The names count from 1, and
    // children without such a name are skipped by the `?.`.
    for (const box of [this.box3Skill, this.box4Skill]) {
      for (let slot = 1; slot <= box.numChildren; slot++) {
        box.getChildByName(`skillItem${slot}`)?.on("click", this, this.onEquipClick, [slot]);
      }
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    const { events } = this.ctrl.model.kind;
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, events.positions, this, this.refreshGroupData);
    this.addAutoListener(dispatcher, events.members, this, this.redraw);
    this.addAutoListener(dispatcher, events.equips, this, this.refreshEquipData);
    this.addAutoListener(dispatcher, events.equipRaised, this, this.refreshEquipUpRes);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.bagChanged);
    this.addAutoListener(this.list, "select", this, this.selectItem);
    this.addAutoListener(this.btnOneKey, "click", this, this.onOneKeyClick);
  }

  /**
   * Clearing `shownId` makes the figure load afresh. What the model already has is drawn first,
   * and the three requests then bring the current state through the events.
   */
  override onOpened(): void {
    super.onOpened();
    this.shownId = 0;
    this.refreshGroupData();
    this.ctrl.getGroupDataReq();
    this.ctrl.getDataReq();
    this.ctrl.getEquip();
  }

  // ---- the position

  protected refreshGroupData(): void {
    if (this.isReady) this.showPositions();
  }

  protected refreshEquipData(): void {
    this.redraw();
  }

  /** Something has risen: what comes next may stand elsewhere. */
  protected abstract refreshEquipUpRes(code: number): void;

  /**
   * Positions count from 1, the red points from 0, hence `type - 1`.
   */
  protected isLit(type: number): boolean {
    return RedPointCtrl.instance.getRPProperty(this.ctrl.model.kind.redPoints.equip[type - 1] ?? "");
  }

  protected get firstLit(): number | undefined {
    return POSITIONS.find((type) => this.isLit(type));
  }

  /**
   * Position 1 stands for all of them here: once it has data, the positions have been received.
   */
  private get isReady(): boolean {
    const { model } = this.ctrl;
    return model.members !== null && model.getGroupDataByGroup(1) !== null;
  }

  /** Another position begins with what can be done there. */
  protected showPosition(type: number): void {
    // Dropping the old choice first keeps its index from carrying over to the cards of another
    // position.
    this.list.setSelectedIndex(-1, false);
    this.updateViewData(type);
  }

  protected redraw(): void {
    this.updateViewData(this.type);
  }

  /** New items change what can be raised, not whom the player looks at. */
  private bagChanged(): void {
    if (!this.isReady) return;
    this.showCards(this.type);
    // An index of -1, when nothing was chosen, becomes the first card; otherwise the player's
    // choice stays, even if another card now has a dot.
    this.list.selectedIndex = Math.max(0, this.list.selectedIndex);
    upgradeTip.refresh();
  }

  // ---- the cards

  protected updateViewData(type: number): void {
    // Events can come before the data is complete; drawing is then left to a later one.
    if (!this.isReady) return;
    const cards = this.showCards(type);
    const kept = this.list.selectedIndex;
    const withNews = cards.findIndex(({ showDot }) => showDot);
    // Jumps to the first card with a dot unless the kept one has a dot itself. With dots on 2 and
    // 4, a kept 4 stays and a kept 3 goes to 2; without dots a kept -1 becomes 0.
    const index = withNews >= 0 && !cards[kept]?.showDot ? withNews : Math.max(0, kept);
    this.list.selectedIndex = index;
    this.list.scrollToIndex(index);
    upgradeTip.refresh();
  }

  /**
   * Owned members come first, then higher quality, then more stars, so an owned one of quality 3
   * stands before a missing one of quality 5. The sort works on the array made by `map` and leaves
   * the model's order alone.
   */
  private showCards(type: number): readonly Card[] {
    const { model } = this.ctrl;
    const cards = model
      .getMembersOf(type)
      .map((member): Card => {
        const star = model.getStar(member.occ);
        const hasNews = model.checkCanUpEquip(member.occ);
        const { quality, headHalf, name } = member;
        return CardItem.GetItemVO(quality, star, headHalf, star === 0, false, member, hasNews, name);
      })
      .sort((a, b) => Number(b.star > 0) - Number(a.star > 0) || b.quality - a.quality || b.star - a.star);
    // Centres a short row: 3 cards leave (634 - 477) / 2 = 78.5 on the left. From 4 cards on, 636
    // exceeds the width and the gap is 0.
    this.list.startXGap = Math.max(0, (LIST.width - cards.length * CARD_STEP) / 2);
    this.list.datas = cards;
    return cards;
  }

  // ---- who is chosen

  private selectItem(): void {
    const card = this.list.selectedData;
    if (!card) return;
    const { model } = this.ctrl;
    const { occ, name, quality, showId } = card.data;
    // Stars and equipment can change without a new figure, so only another member resets it.
    if (occ !== this.shownId) this.model.reset(showId);
    this.shownId = occ;
    // A member that is not owned is shown paler.
    this.model.alpha = card.star > 0 ? 1 : LOCKED_ALPHA;
    this.haloImg.skin = `ride/img_guanghuan_${quality}.png`;
    this.gradeImg.skin = getIconGradeByQuality(quality);
    this.nameTxt.text = name;
    this.compPower.setValue(model.getPowerAttrEquip(occ).power);
    this.btnOneKey.gray = !card.showDot;
    this.suitTxt.text = this.suitText(occ, card.star);
    this.showSlots(occ);
  }

  private showSlots(occ: number): void {
    const { model } = this.ctrl;
    const hasFour = model.cfg.getEquipCfg(occ, FOURTH_SLOT) !== null;
    this.box3Skill.visible = !hasFour;
    this.box4Skill.visible = hasFour;
    const box = hasFour ? this.box4Skill : this.box3Skill;
    for (const row of model.cfg.getEquipCfgs(occ)) {
      // The slot in the configuration picks the child by name, so the layout must name its pieces
      // `skillItem1` and up.
      const cell = box.getChildByName(`skillItem${row.slot}`) as EquipSlot | null;
      // A piece can only be news for an owned member, even if the items for it are there.
      const hasNews = model.getStar(occ) > 0 && model.checkCanUpEquipSlot(occ, row.slot);
      cell?.show(row, model.getEquip(occ, row.slot)?.star ?? 0, hasNews);
    }
  }

  /** All pieces together give something more, by the lowest of their stars. */
  private suitText(occ: number, star: number): string {
    const { model } = this.ctrl;
    if (star === 0) return `激活${model.kind.title}后可穿戴神装`;
    // A suit star of 0 means that some piece is still not activated. Below the top the text names
    // the next goal, so suit 3 asks for all pieces at 4.
    const [suit, isTop] = model.getEquipSuitStar(occ);
    if (suit === 0) return "全部神装激活后\n获得套装属性";
    return isTop ? `神装套装${suit}星\n已达最高` : `神装套装${suit}星\n全部升至${suit + 1}星可提升`;
  }

  private getEquipTipData(occ: number, slot: number): Upgrade | null {
    const { model } = this.ctrl;
    const row = model.cfg.getEquipCfg(occ, slot);
    if (!row) return null;
    // A piece never fed has no record and counts as star 0 with nothing put in.
    const { star = 0, curCount = 0, fighting = 0 } = model.getEquip(occ, slot) ?? {};
    const { costItemId, needCount } = row;
    // Here `row.star` is the highest star of the piece; once it is reached, the step has no cost.
    const isFull = star >= row.star;
    return {
      icon: getIconById(costItemId),
      title: row.equipName,
      quality: getItemQualityById(costItemId),
      power: fighting,
      star,
      attrs: model.getEquipTip(occ, slot),
      progress: [curCount, needCount],
      step: {
        label: star > 0 ? "升级" : "激活",
        cost: isFull ? null : [costItemId, needCount],
        isFull,
        showDot: model.getStar(occ) > 0 && model.checkCanUpEquipSlot(occ, slot),
        take: () => this.ctrl.upEquip(slot, occ),
      },
    };
  }

  // ---- what the player does

  private onEquipClick(slot: number): void {
    const occ = this.list.selectedData?.data.occ;
    // Passes a function instead of finished data, so the tip can be built again from the model
    // when `upgradeTip.refresh` is called after a change.
    if (occ) upgradeTip.show(() => this.getEquipTipData(occ, slot));
  }

  private onOneKeyClick(): void {
    const occ = this.list.selectedData?.data.occ;
    if (occ) this.ctrl.upEquip(ALL_SLOTS, occ);
  }

  private onViewClick(): void {
    // With no card chosen there is no `occ`, and nothing opens.
    const occ = this.list.selectedData?.data.occ;
    if (!occ) return;
    WindowManager.instance.openDialog(ATTRIBUTES, ["神装属性", this.ctrl.model.getPowerAttrEquip(occ).attr, null]);
  }
}
