/*
 * Shows another player's card on three tabs, with a list of pages on the second. setOpenParam
 * notes who is wanted, takes over a matching card from ChatModel and asks for a fresh one if it
 * was given an id. cardArrived picks up the answer, and updateView redraws for it as well as for a
 * change of tab or page. The drawing methods read the OtherPlayer tuple by position, so a change
 * to its order has to be followed here.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import type { Text } from "../../engine/text/Text";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { pownerNumToString } from "../common/numbers";
import { getIconPartnerType, PARTNER_TYPES } from "../common/partnerTypes";
import { MOST_SHOWN } from "../common/vip";
import { PartnerExItem } from "../companion/PartnerExItem";
import { DataCfg } from "../config/DataCfg";
import { DesignationCfg } from "../config/DesignationCfg";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { PANEL } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { AvatarClip } from "../widgets/AvatarClip";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import { dress } from "../widgets/dress";
import { CardButtonItem } from "./CardButtonItem";
import { CardFigure } from "./CardFigure";
import { CardMoreItem } from "./CardMoreItem";
import { ChatCtrl } from "./ChatCtrl";
import { ChatModel, type OtherPlayer } from "./ChatModel";
import { CollectedCardItem } from "./CollectedCardItem";
import { collectedCards } from "./collectedCards";
import { InfoLine } from "./InfoLine";
import { OtherPlayerInfoUtil } from "./OtherPlayerInfoUtil";
import type { CardButton } from "./ui/CardButtonUI";
import type { MoreRow } from "./ui/CardMoreItemUI";
import type { InfoRow } from "./ui/InfoLineUI";
import { OtherPlayerInfoAlertUI } from "./ui/OtherPlayerInfoAlertUI";

const TITLES = ["基础信息", "外观信息", "更多信息"];
/**
 * Tab numbers, in the order in which setBtns gets the buttons. TITLES and the boxes in updateView
 * follow the same order.
 */
const [BASE, SKIN] = [0, 1];
const FEMALE = 2;
/**
 * Equipment slots in one column. There are two columns, so the parts run from 1 to 10.
 */
const PARTS = 5;
/**
 * These index both card[7] and the tables of OtherPlayerInfoUtil.
 */
const [MOUNT, SKY_EYE] = [5, 6];
const MODEL_SCALE = 0.75;
/** Mount and sky eye, spirit companion and pet, the partners in battle. */
const FIGURE_PLACES = [
  [10, 20],
  [255, 20],
  [40, 300],
  [254, 300],
  [-10, 664],
  [135, 664],
  [280, 664],
] as const;
const COMPARISON = 901726;
const LISTS = 2656;
const RUNES = 2657;

const itemIcon = (id: number): string => `resources/icon/item/${id}.png`;
/** The pages of what he has collected show one kind each. */
const SKIN_PAGES: readonly (CardButton & { readonly kind?: number })[] = [
  { name: "名片信息", icon: "chat/icon_liaotian_mingpian.png" },
  { name: "外展总览", icon: itemIcon(159500031) },
  { name: "典藏神武", icon: itemIcon(155700152), kind: 1 },
  { name: "典藏背饰", icon: itemIcon(15650008), kind: 2 },
  { name: "典藏天眼", icon: itemIcon(15840013), kind: 6 },
  { name: "典藏纹身", icon: itemIcon(91140001), kind: 4 },
  { name: "典藏时装", icon: itemIcon(1001), kind: 3 },
  { name: "典藏座驾", icon: itemIcon(15430001), kind: 5 },
];

interface MoreButton extends CardButton {
  /** How many he has. */
  readonly count: (card: OtherPlayer) => number;
  /** "" when it can always be looked at. */
  readonly refusal: string;
}
/**
 * The place in this array counts: it is handed to the LISTS window, and RUNES_PLACE points into
 * it. A new order has to keep both in step.
 */
const MORE: readonly MoreButton[] = [
  {
    name: "缘戒",
    icon: "chat/icon_liaotian_yuanjie.png",
    // The card is taken apart by position, here its entry 20; a missing entry counts as 0.
    count: ({ 20: rings }) => rings?.[1].length ?? 0,
    refusal: "该玩家尚未激活任何缘戒",
  },
  {
    name: "福娃",
    icon: "chat/icon_liaotian_zinv.png",
    count: ({ 9: children }) => children?.[2].length ?? 0,
    refusal: "该玩家尚未激活任何福娃",
  },
  {
    name: "灵宝",
    icon: "fuwen/icon_fuwen_fuwen.png",
    // Entries whose second number is 0 don't count: [[1, 0], [2, 55]] gives 1.
    count: ({ 22: runes }) => runes?.filter(([, rune]) => rune > 0).length ?? 0,
    refusal: "",
  },
  {
    name: "通灵",
    icon: "chat/icon_liaotian_tongling.png",
    count: ({ 8: spirits }) => spirits?.[2].length ?? 0,
    refusal: "该玩家尚未激活任何通灵",
  },
];
/**
 * The place of 灵宝 in MORE, which opens the RUNES window instead of LISTS.
 */
const RUNES_PLACE = 2;

type Figure = Parameters<CardFigure["show"]>;

/** On a page it stands whole; in the world it has a half on each side of its rider. */
function wholeModel(kind: number, showId: number): number {
  // The skin's row at level 0 turns the shown id into a model id, and ExteriorCfg may turn that
  // into another. Each step falls back on the id it was given, so an id that neither knows comes
  // back unchanged.
  const row = OtherPlayerInfoUtil.systems[kind]?.skins.instance.getHuanhuaCfgByIdAndLev(showId, 0);
  const modelId = row?.modelId ?? showId;
  return ExteriorCfg.instance.getShowID(modelId) ?? modelId;
}

const refuse = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);

/** Another player's card: how he stands, what he wears, and ways to the rest of him. */
export class OtherPlayerInfoAlert extends OtherPlayerInfoAlertUI {
  private readonly tabs = new BtnGroup();
  private readonly role = AvatarClip.create();
  /**
   * One figure for each place, under the same index; drawFigures relies on that.
   */
  private readonly figures = FIGURE_PLACES.map(() => CardFigure.create());
  private readonly partnerCells = [1, 2, 3].map(() => PartnerExItem.create());
  /**
   * Slots by part number, made by drawEquipment when first needed and then reused for later cards.
   */
  private readonly equipment = new Map<number, BaseItem>();
  private readonly infos = CustomList.create<CustomList<InfoRow>>("v", 0, 0, 612, 120, InfoLine, 0, 2);
  private readonly listBtn = CustomList.create<CustomList<CardButton>>("v", 0, 0, 150, 908, CardButtonItem, 8);
  private readonly more = CustomList.create<CustomList<MoreRow>>("v", 0, 0, 640, 900, CardMoreItem, 12);
  private readonly cards = CustomList.create("v", 0, 0, 484, 868, CollectedCardItem, 8, 3);
  /** Whom the player wants to see. */
  private wanted = 0;
  /** His card, once it has come. Other views ask for cards too, which pass by. */
  private card: OtherPlayer | null = null;

  protected override initialize(): void {
    super.initialize();
    this.tabs.setBtns(this.btnBase, this.btnSkin, this.btnMore);
    this.tabs.on("change", this, this.updateView);
    for (const list of [this.infos, this.listBtn, this.more, this.cards]) list.fadeInTween = false;
    this.baseinfoBox.addChild(this.infos);
    this.btnBox.addChild(this.listBtn);
    this.moreBox.addChild(this.more).pos(30, 8);
    this.cardBox.addChild(this.cards);
    this.listBtn.selectEnable = true;
    this.listBtn.datas = SKIN_PAGES;
    this.listBtn.on("select", this, this.updateView);
    this.more.selectEnable = true;
    this.more.on("select", this, this.onMoreBtnHandler);
    this.roleBox.addChild(this.role);
    for (const [i, cell] of this.partnerCells.entries()) {
      cell.scale(0.64, 0.64).pos(i * 72, 0);
      this.partnerPanel.addChild(cell);
    }
    // Each figure goes in at index 0, beneath those already there, so the one of the last place
    // ends up at the very back.
    for (const [i, [x, y]] of FIGURE_PLACES.entries()) {
      const figure = this.figures[i];
      // Names stand before the heads of who is below them.
      if (figure) this.figureBox.addChildAt(figure, 0).pos(x, y);
    }
    this.role.avatarScale = MODEL_SCALE;
    this.compPower.setShowBtnAtt(false);
    this.nameTxt.style.align = "center";
    this.nameTxt.style.fontSize = 28;
    this.nameTxt.style.bold = true;
    for (const html of [this.countHtml, this.fightHtml]) {
      html.style.fontSize = 24;
      html.style.leading = 14;
    }
    const systems = [
      [this.moneyCatImg, 13260002, 3801, "锦鲤未激活"],
      [this.fightTalismanImg, 13250003, 3781, "魂将未激活"],
      [this.glovesBtn, 13270004, 3861, "鬼玺未激活"],
    ] as const;
    for (const [item, id, windowId, refusal] of systems) {
      item.needTip = false;
      item.dataSource = [id, 0, 0, null];
      // The bound values arrive as the handler's parameters, so one method serves all three items.
      item.on("click", this, this.btnOpenCatHandler, [item, windowId, refusal]);
    }
    // The parameter picks what is compared: 0 here for power, 1 below for levels.
    this.powerImg.on("click", null, () => WindowManager.instance.openDialog(COMPARISON, 0));
    this.levelImg.on("click", null, () => WindowManager.instance.openDialog(COMPARISON, 1));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "OTHER_PLAYER_INFO", this, this.cardArrived);
  }

  /**
   * If the card of player 7 is held, opening with 7 takes it over at once and also asks for a
   * fresh one. Opening with 9 leaves card null until the answer comes. Opening with null settles
   * for player 7 and asks for nothing.
   */
  protected override setOpenParam(id: number | null): void {
    const known = ChatModel.instance.otherPlayerInfo;
    this.wanted = id || (known?.[1][0] ?? 0);
    this.card = known?.[1][0] === this.wanted ? known : null;
    if (id) ChatCtrl.instance.getChatDetailedInfo([id]);
  }

  override onOpened(): void {
    super.onOpened();
    this.listBtn.setSelectedIndex(0, false);
    this.tabs.selectedIndex = BASE;
  }

  protected override onDestroy(): void {
    // The group is never added to a box here, so it is destroyed by hand.
    this.tabs.destroy();
    super.onDestroy();
  }

  /** Nobody is left to be shown: the card has been cleared. */
  private cardArrived(): void {
    const card = ChatModel.instance.otherPlayerInfo;
    // A card of somebody else leaves this.card as it was, and the redraw below shows the same
    // player again.
    if (card?.[1][0] === this.wanted) this.card = card;
    if (card) this.updateView();
    else this.close();
  }

  private updateView(): void {
    const { card } = this;
    const tab = this.tabs.selectedIndex;
    this.txtTitle.text = TITLES[tab] ?? "";
    // Without a card all three boxes are hidden, though the title still follows the tab.
    for (const [i, box] of [this.baseBox, this.skinBox, this.moreBox].entries()) box.visible = !!card && i === tab;
    if (!card) return;
    if (tab === BASE) this.draw_base(card);
    else if (tab === SKIN) this.draw_fashion(card);
    else this.draw_more(card);
  }

  // ---- who he is

  private draw_base(card: OtherPlayer): void {
    const [, name, occ, level, rebirth, , , guild, fight, svip, , title, , , vip] = card[1];
    // The name is put into markup, so it is escaped first and the colour goes around it
    // afterwards.
    this.nameTxt.innerHTML = formatHtmlStrByColor("#ffe9b8", escapeHtml(name));
    const picture = title > 0 ? DesignationCfg.instance.getCfgById(title)?.picture : "";
    // The skin is written even without a picture, or the title of a card shown earlier would stay.
    this.titleImg.skin = picture ? `resources/icon/designation/${picture}.png` : "";
    // The first number under a kind is the id that is shown, and 0 stands for none. Only the
    // clothes have a fallback, which is the number of the occupation.
    const shown = (kind: number): number => card[7]?.[kind]?.[0] ?? 0;
    dress(this.role, {
      occ,
      clothes: shown(3) || occ,
      weapon: shown(1),
      wing: shown(2),
      tattoo: shown(4),
      dragon: card[14] ?? 0,
    });
    this.compPower.setValue(fight);
    this.compSHenjia.setValue(card[6] ?? 0);
    this.draw_rank(card[2]);
    this.draw_partner(card[3]);
    this.drawEquipment(card);
    // Gray is more than a look for these three: btnOpenCatHandler reads it to choose between the
    // refusal and the window.
    this.moneyCatImg.gray = !card[11];
    this.fightTalismanImg.gray = (card[12]?.length ?? 0) === 0;
    this.glovesBtn.gray = (card[13]?.length ?? 0) === 0;
    // Rebirth 3 at level 40 reads "3转40", and without a rebirth just "40". SVIP goes before VIP,
    // and one above MOST_SHOWN is hidden. The looks are added up over all entries, so counts of 2
    // and 5 give "7件".
    this.infos.datas = [
      ["等级", rebirth > 0 ? `${rebirth}转${level}` : `${level}`],
      ["情缘", card[15]?.[1] || "无"],
      ["帮会", guild || "无"],
      ["状态", card.IsOnline ? "在线" : "离线"],
      ["VIP", svip > MOST_SHOWN ? "已隐藏" : svip > 0 ? `SVIP${svip}` : vip > 0 ? `VIP${vip}` : "无"],
      ["外观", `${(card[16] ?? []).reduce((sum, [, count]) => sum + count, 0)}件`],
    ];
  }

  private draw_rank(ranks: readonly number[] | null): void {
    const texts: readonly Text[] = [this.rankTxt_1, this.rankTxt_2, this.rankTxt_3, this.rankTxt_4];
    // A rank of 0 is written as "-", just like a missing one.
    for (const [i, text] of texts.entries()) text.text = ranks?.[i] ? `${ranks[i]}` : "-";
  }

  /** One cell for each position in battle. */
  private draw_partner(partners: readonly number[] | null): void {
    // null hides the whole panel, while an array that is too short leaves single cells empty.
    this.partnerPanel.visible = partners !== null;
    if (!partners) return;
    for (const [i, cell] of this.partnerCells.entries()) {
      // An empty position is looked up as 0. If no row is found, the cell has no head and quality
      // 0 but keeps the type icon of its position, and those types count from 1.
      const row = DataCfg.getCfgById("partner", partners[i] ?? 0);
      cell.data = {
        headImg: row?.head ?? "",
        headImgShowGray: false,
        quality: row?.quality ?? 0,
        typeImg: getIconPartnerType(i + 1),
        lvlTxt: "",
        lvlBG: "",
        bgVisible: true,
      };
    }
  }

  private drawEquipment(card: OtherPlayer): void {
    for (let part = 1; part <= 2 * PARTS; part++) {
      // A part that isn't worn gives null, which hides its slot further down. The slot itself
      // stays in the map for the next card.
      const [, record = null] = card[4]?.find(([worn]) => worn === part) ?? [];
      let slot = this.equipment.get(part);
      if (!slot) {
        slot = BaseItem.create();
        // The remainder starts the rows again for the second column: part 1 stands at (34, 12),
        // part 5 at (34, 388) and part 6 at (584, 12).
        slot.scale(0.82, 0.82).pos(part <= PARTS ? 34 : 584, 12 + ((part - 1) % PARTS) * 94);
        this.equipment.set(part, this.equipBox.addChild(slot));
      }
      slot.occ = card[1][2];
      slot.visible = record !== null;
      slot.dataSource = record;
    }
  }

  private btnOpenCatHandler(item: BaseItem, windowId: number, refusal: string): void {
    if (item.gray) {
      refuse(refusal);
      return;
    }
    // Pages stand below dialogs.
    if (WindowManager.instance.getWindowConfigById(windowId)?.[1] === PANEL) this.close();
    WindowManager.instance.open(windowId);
  }

  // ---- what he wears

  private draw_fashion(card: OtherPlayer): void {
    // An index of -1, with nothing selected, counts as the first page.
    const index = Math.max(0, this.listBtn.selectedIndex);
    const { kind } = SKIN_PAGES[index] ?? {};
    this.figureBox.visible = index === 0;
    this.fashionAttrBox.visible = index === 1;
    // The first two pages have no kind, and it is the kind that tells a page of collected cards
    // from them.
    this.cardBox.visible = kind !== undefined;
    if (index === 0) this.drawFigures(card);
    else if (index === 1) this.drawSystems(card);
    else this.onSwitchBtnHandler(card, kind ?? 0);
    // Only onSwitchBtnHandler shows this text, so it has to be hidden again for the pages that
    // don't go through there.
    if (kind === undefined) this.emptyTxt.visible = false;
  }

  private drawFigures(card: OtherPlayer): void {
    const { names } = OtherPlayerInfoUtil;
    const worn = [MOUNT, SKY_EYE].map((kind): Figure => {
      const showId = card[7]?.[kind]?.[0] ?? 0;
      return [names[kind] ?? "", showId, wholeModel(kind, showId)];
    });
    // An id without a row gives 0 as its show id.
    const showIdOf = (table: "pet" | "partner", id = 0): number => DataCfg.getCfgById(table, id)?.showId ?? 0;
    const partners = PARTNER_TYPES.map((type, i): Figure => [type, showIdOf("partner", card[3]?.[i])]);
    const companions: Figure[] = [
      ["通灵", card[8]?.[0] ?? 0],
      ["神兽", showIdOf("pet", card[5] ?? 0)],
    ];
    // The order must match FIGURE_PLACES: mount and sky eye, the two companions, then the
    // partners. Anything beyond the last place is skipped.
    for (const [i, figure] of [...worn, ...companions, ...partners].entries()) this.figures[i]?.show(...figure);
  }

  private drawSystems(card: OtherPlayer): void {
    const { systems } = OtherPlayerInfoUtil;
    const lines = (card[16] ?? []).map(([funcId, count, fight]) => {
      // The system is searched for by its function id, and gaps in the table are passed over. A
      // function that matches none keeps its line under an empty name.
      const name = systems.find((system) => system?.skinFuncID === funcId)?.name ?? "";
      return { name, count, fight };
    });
    const write = (title: string, values: readonly string[]): string =>
      [formatHtmlStrByColor("#ffd592", title), ...values].join("<br/>");
    const value = (text: string | number): string => formatHtmlStrByColor("#2be45c", text);
    this.countHtml.innerHTML = write(
      "已激活外观",
      lines.map(({ name, count }) => `${name}：${value(`${count}件`)}`),
    );
    this.fightHtml.innerHTML = write(
      "外观战力",
      lines.map(({ name, fight }) => `${name}：${value(pownerNumToString(fight))}`),
    );
    // The height is read once the first block has its text, so the second starts 40 below it
    // however many lines there are.
    this.fightHtml.y = this.countHtml.contextHeight + 40;
  }

  /** All of one kind, asked for when somebody wants to see it. */
  private onSwitchBtnHandler(card: OtherPlayer, kind: number): void {
    const [id, , occ] = card[1];
    const known = ChatModel.instance.otherCollected;
    // What is held for another player must not appear under this one. The list is emptied and his
    // collection asked for; once ChatModel holds it, the next redraw gets past this test.
    if (known?.id !== id) {
      this.cards.datas = [];
      ChatCtrl.instance.askCollected(id);
      return;
    }
    // The second argument is true only for kind 1 on a card whose occupation is FEMALE.
    const owned = collectedCards(known.collected[kind] ?? [], kind === 1 && occ === FEMALE);
    this.cards.datas = owned;
    this.emptyTxt.visible = owned.length === 0;
    this.emptyTxt.text = `尚未激活任何${OtherPlayerInfoUtil.names[kind]}`;
  }

  // ---- more

  private draw_more(card: OtherPlayer): void {
    // The counts are worked out here for this card, so the rows get plain numbers instead of the
    // functions in MORE.
    this.more.datas = MORE.map(({ name, icon, count }) => ({ name, icon, count: count(card) }));
  }

  /** A row acts at each tap and never stays chosen. */
  private onMoreBtnHandler(): void {
    const { card } = this;
    // The index has to be read before the selection is cleared, as it would be -1 afterwards and
    // find no button.
    const index = this.more.selectedIndex;
    this.more.setSelectedIndex(-1, false);
    const button = MORE[index];
    if (!card || !button) return;
    // A count of 0 is turned away only where there is a refusal to show, so 灵宝 opens even when he
    // has none.
    if (button.refusal && button.count(card) === 0) refuse(button.refusal);
    else if (index === RUNES_PLACE) WindowManager.instance.open(RUNES, [card]);
    else WindowManager.instance.open(LISTS, [index, card]);
  }
}
