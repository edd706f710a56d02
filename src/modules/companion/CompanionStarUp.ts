/*
 * Shows the members of one position as a row of cards, and for the selected card the model, power,
 * stars, skills and the price of the next star. Events of the server and the bag lead to a
 * refresh, which may first turn to another position, then rebuilds the cards from the model and
 * selects one; the list's select event has the details drawn. Until both the members and the
 * positions have come, refreshes do nothing. The page changes no companion data itself: a tap
 * sends a request or opens the awakening dialog, and the next events bring the result.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { openBagItemTip } from "../bag/BagUtil";
import { chatFacts } from "../chat/facts";
import { getPropCountById } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getIconById, getNameById } from "../common/items";
import { getIconGradeByQuality } from "../common/qualityPictures";
import { type Member, POSITIONS } from "../config/CompanionCfg";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import type { SkillTipInfo } from "../skill/SkillTipInfo";
import { AvatarClip } from "../widgets/AvatarClip";
import { CardItem, type CardVO } from "../widgets/CardItem";
import { CustomListNew } from "../widgets/CustomListNew";
import type { CompanionCtrl } from "./CompanionCtrl";
import { showStars } from "./stars";
import { CompanionStarUI } from "./ui/CompanionStarUI";

const ATTRIBUTES = 510;
/**
 * The highest index that select shows without scrolling to it.
 */
const IN_VIEW = 3;
const LIST = { x: 45, width: 634, height: 220, gap: 3 } as const;
const CARD_STEP = 159;
const ENOUGH = "#2be45c";
const SHORT = "#ff7462";
const GOOD_TEXT = "#b8bfc9";

/** What only one of the two pages has. */
export interface StarPage {
  readonly ground: string;
  readonly place: readonly [x: number, y: number];
  readonly listY: number;
  /** Where the name, the power and the row with the price stand. */
  readonly lines: readonly [name: number, power: number, price: number];
  /**
   * Opened when a star costs pieces instead of an item; it is handed the card and the server's
   * record of the member.
   */
  readonly awakeDialog: number;
  /** How the chat calls what is shared. */
  readonly shareKind: number;
}

/**
 * The star on a card is the one from when cardOf made it, so cards have to be rebuilt after the
 * members change.
 */
type Card = CardVO<Member>;

/** Everybody of a position as cards; who is chosen can be activated or given a star. */
export abstract class CompanionStarUp extends CompanionStarUI {
  /**
   * The y stays 0 here because a subclass may not have filled page yet while this initialiser
   * runs; initialize sets it.
   */
  protected readonly list = CustomListNew.create<CustomListNew<Card>>(
    "h",
    LIST.x,
    0,
    LIST.width,
    LIST.height,
    CardItem,
    LIST.gap,
  );
  private readonly model = AvatarClip.create();
  /**
   * The occ drawn last, 0 for nobody. It lets selectItem tell a new choice from a mere redraw.
   */
  private shownId = 0;
  /** Whom the item wakes with which the page was opened. */
  private asked = 0;

  protected abstract get ctrl(): CompanionCtrl;
  protected abstract readonly page: StarPage;
  /** The chosen position. */
  protected abstract get type(): number;
  /**
   * Called at each refresh, even with the position that is already chosen. refreshGroupDate draws
   * no cards itself, so the cards of the new position depend on what is done here.
   */
  protected abstract choose(type: number): void;
  /** Draws what positions are chosen with. */
  protected abstract showPositions(): void;
  protected abstract onInfoClick(card: Card): void;

  protected override initialize(): void {
    super.initialize();
    const { page } = this;
    const [name, power, price] = page.lines;
    this.centerX = this.centerY = 0;
    this.bgImg.skin = page.ground;
    if (this.titleTxt) this.titleTxt.text = `${this.ctrl.model.kind.title}升星`;
    this.model.mouseEnabled = false;
    this.model.pos(...page.place);
    this.modelBox.addChild(this.model);
    this.list.y = page.listY;
    this.list.selectEnable = true;
    this.addChild(this.list);
    this.nameImg.y = this.nameTxt.y = name;
    this.compPower.y = this.compSHenjia.y = power;
    this.goTip.y = this.btnActive.y = this.fullImg.y = price;
    // The frame spans the price row and the list, whichever stands higher, with 12 above and 8
    // below. With the price at 700 and the list at 760, top is 688 and the list ends at 980, so
    // the height is 980 + 8 - 688 = 300, if the button doesn't reach lower.
    const top = Math.min(price, page.listY) - 12;
    this.frameImg.y = top;
    this.frameImg.height = Math.max(price + this.btnActive.height, page.listY + LIST.height) + 8 - top;
    this.goTxt.style.fontFamily = "SimHei";
    this.goTxt.style.fontSize = 24;
    this.goTxt.style.leading = 5;
    this.compPower.setAttCallBack(() => this.onViewClick());
    this.btnShare.handler = () => this.share();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { events } = this.ctrl.model.kind;
    // News of positions may turn the page to another one; news of members only redraws the one
    // that is chosen.
    this.addAutoListener(GlobalData.dispatcher, events.positions, this, this.refreshGroupDate);
    this.addAutoListener(GlobalData.dispatcher, events.members, this, this.redraw);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.bagChanged);
    this.addAutoListener(GlobalData.dispatcher, events.starRaised, this, this.onActiveHandler);
    this.addAutoListener(this.list, "select", this, this.selectItem);
    this.addAutoListener(this.btnActive, "click", this, this.onActiveClick);
    this.addAutoListener(this.btnInfo, "click", this, this.infoTapped);
    this.addAutoListener(this.costImg, "click", this, this.onTipClick);
  }

  protected override setOpenParam(itemId: unknown): void {
    const { cfg } = this.ctrl.model;
    const members = POSITIONS.flatMap((type) => this.ctrl.model.getMembersOf(type));
    // Without the test of itemId, a page opened with no item would match any member whose first
    // star has no item, since undefined equals undefined.
    this.asked = members.find(({ occ }) => itemId && cfg.getStarCfg(occ, 1)?.actItem[0] === itemId)?.occ ?? 0;
  }

  override onOpened(): void {
    super.onOpened();
    // Must come before the refresh: it makes the next selected member count as new, so the model
    // is loaded and greet runs at each opening.
    this.shownId = 0;
    this.refreshGroupDate();
  }

  // ---- the position

  /** Stays where there is something to do, else goes on to the first position that has something. */
  private refreshGroupDate(): void {
    if (!this.isReady) return;
    this.showPositions();
    // Each reason yields the current position if it holds there, else the first where it holds.
    // The earlier reason wins, even against staying: at position 2 with a star to raise, while
    // somebody at 3 can be activated, the page goes to 3.
    const found = this.reasons
      .map((has) => (has(this.type) ? this.type : POSITIONS.find(has)))
      .find((type) => type !== undefined);
    this.choose(found ?? this.type);
  }

  private get isReady(): boolean {
    const { model } = this.ctrl;
    // Asking for position 1 is enough: once any position has been told, the model answers with an
    // empty one for those it lacks.
    return model.members !== null && model.getGroupDataByGroup(1) !== null;
  }

  /** What leads to a position, the most urgent first. */
  protected get reasons(): readonly ((type: number) => boolean)[] {
    const { model } = this.ctrl;
    const isAsked = (type: number): boolean => model.getMembersOf(type).some(({ occ }) => occ === this.asked);
    return [
      isAsked,
      (type) => model.getItemsByGroups(type) !== null,
      (type) => model.getItemsCanUpStarGroups(type) !== null,
    ];
  }

  private redraw(): void {
    this.updateViewData(this.type);
  }

  /** New items change what can be paid, not whom the player looks at. */
  private bagChanged(): void {
    if (!this.isReady) return;
    const occ = this.list.selectedData?.data.occ;
    // The cards are sorted anew, so the same member may have another index and is looked up by
    // occ. With nobody selected this gives -1. It doesn't go through select, so the list isn't
    // scrolled.
    this.list.selectedIndex = this.showCards(this.type).findIndex(({ data }) => data.occ === occ);
  }

  // ---- the cards

  updateViewData(type: number): void {
    if (!this.isReady) return;
    const cards = this.showCards(type);
    const isAsked = (id: number): boolean => id === this.asked;
    // One index for each wish, -1 where no card fits; the first that isn't negative wins. If
    // nobody was asked for and the third card can take a star, [-1, 2] selects 2. With no hit the
    // first card is taken.
    const found = [isAsked, ...this.wanted].map((isWanted) => cards.findIndex(({ data }) => isWanted(data.occ)));
    this.select(found.find((index) => index >= 0) ?? 0);
    const card = this.list.selectedData;
    const { awakeDialog } = this.page;
    // The cards have just been replaced, so an open awakening dialog is given the new card and
    // record. This has to follow select, which decides whose they are.
    if (card && WindowManager.instance.isOpened(awakeDialog)) {
      WindowManager.instance.open(awakeDialog, [card, this.ctrl.model.getData(card.data.occ)]);
    }
  }

  private showCards(type: number): readonly Card[] {
    const { model } = this.ctrl;
    const isReadyAt = (card: Card, star: number): boolean => model.checkCanUpStar(card.data.occ, star);
    // Who can be activated now comes first (2), then the owned (1), then those who can't be paid
    // yet (0). Equal ranks go by quality, then by star, both from high to low.
    const rank = (card: Card): number => (card.star === 0 ? (isReadyAt(card, 1) ? 2 : 0) : 1);
    const cards = model
      .getMembersOf(type)
      .map((member) => this.cardOf(member))
      .sort((a, b) => rank(b) - rank(a) || b.quality - a.quality || b.star - a.star);
    // Centres a short row: three cards leave (634 - 477) / 2 = 78.5 on the left. Four take 636,
    // more than the width, so the gap is 0.
    this.list.startXGap = Math.max(0, (LIST.width - cards.length * CARD_STEP) / 2);
    this.list.datas = cards;
    return cards;
  }

  /** What beckons on a card, and what the page turns to: the most urgent first. */
  protected get wanted(): readonly ((id: number) => boolean)[] {
    const { model } = this.ctrl;
    // For who isn't owned the star is 0, so this asks for star 1, the activation. At the top star
    // there is no next row and the answer is false.
    return [(id) => model.checkCanUpStar(id, model.getStar(id) + 1)];
  }

  private cardOf(member: Member): Card {
    const star = this.ctrl.model.getStar(member.occ);
    const hasNews = this.wanted.some((isWanted) => isWanted(member.occ));
    return CardItem.GetItemVO(member.quality, star, member.headHalf, star === 0, false, member, hasNews, member.name);
  }

  private select(index: number): void {
    this.list.selectedIndex = index;
    // Cards 0 to 3 roughly fill the width, so for them the list goes back to its start; from 4 on
    // it scrolls to the card.
    this.list.scrollToIndex(index > IN_VIEW ? index : 0);
  }

  // ---- who is chosen

  protected selectItem(): void {
    const card = this.list.selectedData;
    if (!card) return;
    const { model } = this.ctrl;
    const { occ, name, quality, showId } = card.data;
    const isNew = occ !== this.shownId;
    // For who isn't owned, these are the values of the first star, so the page shows what an
    // activation would bring.
    const { power, attr } = model.getPowerAttrStar(occ);
    // A redraw of the same member, as after a change in the bag, keeps the model as it is.
    if (isNew) this.model.reset(showId);
    this.model.alpha = card.star > 0 ? 1 : 0.55;
    this.haloImg.skin = `ride/img_guanghuan_${quality}.png`;
    this.gradeImg.skin = getIconGradeByQuality(quality);
    this.nameTxt.text = name;
    this.compPower.setValue(power);
    this.compSHenjia.setValue(model.getItemTipInfo(occ)?.shenjia ?? 0);
    this.compSHenjia.visible = attr.length > 0;
    showStars([this.star1, this.star2, this.star3, this.star4, this.star5], card.star);
    this.btnShare.visible = card.star > 0 && chatFacts.canShowOff();
    this.showSkills(card);
    this.showPrice(card);
    if (isNew) this.greet(card);
    this.shownId = occ;
  }

  protected greet(_card: Card): void {}

  private showSkills({ data: { occ }, star }: Card): void {
    const skills = this.ctrl.model.cfg.getSkillList(occ);
    const icons = [this.skill1, this.skill2, this.skill3];
    const labels = [this.skillStar1, this.skillStar2, this.skillStar3];
    for (const [i, icon] of icons.entries()) {
      // Missing skills become id 0, which hides the icon. A skill from star 3 gets level 0 and a
      // label while the star is 2, and level 1 with no label from 3 on.
      const [id = 0, from = 0] = skills[i] ?? [];
      const label = labels[i];
      icon.visible = id > 0;
      if (label) label.text = id > 0 && star < from ? `${from}星习得` : "";
      if (id > 0) icon.setSkill([id, star >= from ? 1 : 0, 0], undefined, star >= from ? "" : `${from}星习得`);
    }
    const last = this.lastSkill(occ, star);
    this.skill4.visible = last !== null;
    this.skill4.skillInfo = last;
    this.skillStar4.text = last && last.skill[1] === 0 ? "觉醒" : "";
  }

  /** What only an awakening brings. */
  protected lastSkill(_id: number, _star: number): SkillTipInfo | null {
    return null;
  }

  /** What the next star takes: an item, or pieces that the player chooses. */
  private showPrice({ data: { occ }, star }: Card): void {
    const next = this.ctrl.model.cfg.getStarCfg(occ, star + 1);
    const [itemId = 0, count = 0] = next?.actItem ?? [];
    // No row for the next star means the top is reached: the full mark replaces the button and the
    // price.
    this.fullImg.visible = next === null;
    this.btnActive.visible = this.goTip.visible = next !== null;
    if (!next) return;
    this.btnActive.label = star === 0 ? "激活" : itemId > 0 ? "升星" : "觉醒";
    this.costImg.skin = itemId > 0 ? getIconById(itemId) : "partner_star/icon_juexing_suipian03.png";
    const held = getPropCountById(itemId);
    const amount = formatHtmlStrByColor(held >= count ? ENOUGH : SHORT, `${held}/${count}`);
    const name = formatHtmlStrByColor(getColorById(itemId), getNameById(itemId));
    // Adds up the pieces of all qualities: two of one and three of another are shown as 5.
    const pieces = next.awake.reduce((sum, [, each]) => sum + each, 0);
    this.goTxt.innerHTML =
      itemId > 0
        ? `${name}<br/>${amount}`
        : formatHtmlStrByColor(GOOD_TEXT, `投入${pieces}个${this.ctrl.model.kind.title}碎片<br/>觉醒至${star + 1}星`);
  }

  // ---- what the player does

  private onActiveClick(): void {
    const card = this.list.selectedData;
    const next = card && this.ctrl.model.cfg.getStarCfg(card.data.occ, card.star + 1);
    if (!card || !next) return;
    const { occ } = card.data;
    const [itemId = 0, count = 0] = next.actItem;
    // A star without an item is paid with pieces, which the player picks in the dialog; only a
    // star with an item is requested from here.
    if (itemId === 0) WindowManager.instance.openDialog(this.page.awakeDialog, [card, this.ctrl.model.getData(occ)]);
    else if (BagModel.instance.checkItemEnough(itemId, count)) this.ctrl.gartnerActReq(occ);
  }

  /** Whoever else can be activated comes next. */
  private onActiveHandler(_code: number, id: number): void {
    const { model } = this.ctrl;
    // The raised member is left out by id, since the card may still carry star 0 if the new list
    // hasn't been drawn.
    const next = this.list.datas.findIndex(
      ({ data: { occ }, star }) => occ !== id && star === 0 && model.checkCanUpStar(occ, 1),
    );
    if (next >= 0) this.select(next);
  }

  private infoTapped(): void {
    const card = this.list.selectedData;
    if (card) this.onInfoClick(card);
  }

  /** The item that activates somebody tells the most. */
  protected onTipClick(): void {
    // Takes the item of star 1 whatever the card's star, so the tip also works where the next star
    // costs pieces.
    const itemId = this.ctrl.model.cfg.getStarCfg(this.list.selectedData?.data.occ ?? 0, 1)?.actItem[0] ?? 0;
    if (itemId > 0) openBagItemTip([itemId, 1, 0, null]);
  }

  private onViewClick(): void {
    const card = this.list.selectedData;
    if (!card) return;
    const { attr, isActive } = this.ctrl.model.getPowerAttrStar(card.data.occ);
    WindowManager.instance.openDialog(ATTRIBUTES, [card.data.name, attr, isActive]);
  }

  private share(): void {
    const card = this.list.selectedData;
    if (!card) return;
    const { model } = this.ctrl;
    // This occ is the player's own; the member's is card.data.occ.
    const { occ, roleName } = PlayerModel.instance;
    const own = model.getPowerAttrStar(card.data.occ).power;
    const totals = [model.getTotalPower(), model.getTotalNum()] as const;
    chatFacts.showOff([this.page.shareKind, card.data.showId, card.star, occ, ...totals, occ, own], [roleName]);
  }
}
