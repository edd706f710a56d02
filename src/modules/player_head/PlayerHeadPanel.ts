/*
 * Shows the pieces of one kind and group, with buttons to get, raise or wear the chosen one. A
 * choice runs down a chain of events: the kind picks a group, the group fills the list, and the
 * list's selection draws the piece. Clicks go to PlayerHeadCtrl, and the result returns as
 * PLAYER_HEAD_UPDATE, which redraws everything but the order of the list. Kinds and groups count
 * from 1, while the button groups count from 0, hence the many steps of one.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import { openBagItemTip } from "../bag/BagUtil";
import { centerChainArr } from "../common/arrange";
import { showAttrGroups } from "../common/attrGroups";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getIconById } from "../common/items";
import { worthOf } from "../common/worth";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import { State } from "./messages";
import { PlayerHeadCtrl } from "./PlayerHeadCtrl";
import { PlayerHeadItem } from "./PlayerHeadItem";
import { PlayerHeadModel } from "./PlayerHeadModel";
import { pictureOf } from "./pictureOf";
import { attrsAt, GROUPS, type Piece, piecesOf } from "./pieces";
import { PlayerHeadViewUI } from "./ui/PlayerHeadViewUI";

/**
 * Indexed by kind, `_type`, and not by the group within it.
 */
const GROUP_NAMES = ["", "头像属性", "头像框属性", "聊天框属性"];
const [WIDTH, GAP] = [720, 10];
const LAST_LIGHT = 15;

/** Heads, frames around them, and frames around what the player says. */
export class PlayerHeadPanel extends PlayerHeadViewUI {
  private readonly kinds = new BtnGroup();
  private readonly groups = new BtnGroup();
  private readonly list = CustomList.create("v", 0, 0, 646, 324, PlayerHeadItem, 8, 5) as CustomList<Piece>;
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  /**
   * The kind, from 1; it outlives closing, so the panel can open where it was left.
   */
  private _type = 1;
  /**
   * Index of the group's button, from 0; the group itself is one more.
   */
  private _stype = 0;
  /** Whether something can be done for the chosen piece. */
  private wasLit = false;

  protected override initialize(): void {
    super.initialize();
    this.list.selectEnable = true;
    this.list.fadeInTween = false;
    this.itemPanel.addChild(this.list);
    this.kinds.setBtns(this.headPageBtn1, this.headPageBtn2, this.headPageBtn3);
    this.groups.setBtns(this.headTypeBtn1, this.headTypeBtn2, this.headTypeBtn3);
    this.compPower.setShowBtnAtt(false);
    this.selbattlepowerTxt.setShowBtnAtt(false);
    // The light lies on the activate button as its child and must not catch the clicks meant for
    // it.
    this.light.pos(0, -9).mouseEnabled = false;
    this.activateBtn.addChild(this.light);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "PLAYER_HEAD_UPDATE", this, this.updatRp);
    this.addAutoListener(dispatcher, "PLAYER_HEAD_OPENUPDATE", this, this.updateOpenList);
    this.addAutoListener(this.kinds, "change", this, this.kindChosen);
    this.addAutoListener(this.groups, "change", this, this.groupChosen);
    this.addAutoListener(this.list, "select", this, this.selectHeadItem);
    this.addAutoListener(this.attrBtn, "click", this, this.showAttributes);
    this.addAutoListener(this.activateBtn, "click", this, () => this.BtnUpHandler());
    this.addAutoListener(this.upBtn, "click", this, () => this.BtnUpHandler());
    this.addAutoListener(this.useBtn, "click", this, this.BtnUseHandler);
    this.addAutoListener(this.costtipsBtn, "click", this, this.BtnCostItemTipsHandler);
  }

  override onOpened(): void {
    super.onOpened();
    this.light.play();
    // Opens at the first kind with something to do, else at the last one shown. Red kinds [2, 3]
    // give index 1.
    this.kinds.selectedIndex = (PlayerHeadModel.instance._redArry[0] ?? this._type) - 1;
  }

  protected override onCloseed(): void {
    this.light.stop();
    super.onCloseed();
  }

  /**
   * The button groups are helpers that were never added to the view, so they are destroyed by
   * hand, and before it.
   */
  protected override onDestroy(): void {
    this.kinds.destroy();
    this.groups.destroy();
    super.onDestroy();
  }

  /**
   * Reaches numbered fields of the layout: `at("headTypeBtn", 2)` is `headTypeBtn2`. The cast
   * hides the names from the type checker, so renaming such a field in the layout breaks this only
   * at run time.
   */
  private at<T extends Sprite>(name: string, i: number): T {
    return (this as unknown as Readonly<Record<string, T>>)[`${name}${i}`] as T;
  }

  private get selected(): Piece | null {
    return this.list.selectedData;
  }

  // ---- kinds and groups

  private kindChosen(): void {
    this._type = this.kinds.selectedIndex + 1;
    // Takes the first group that has pieces. When none has, `findIndex` gives -1, which is raised
    // to 0. The index serves as a button's index, so GROUPS must be in the order of the buttons.
    this.groups.selectedIndex = Math.max(
      0,
      GROUPS.findIndex((group) => piecesOf(this._type, group).length > 0),
    );
  }

  private groupChosen(): void {
    this._stype = this.groups.selectedIndex;
    this.updateList();
  }

  /**
   * Other pieces mean a new order, so the list is filled again and the choice returns to its first
   * entry.
   */
  private updateOpenList(): void {
    this.updateList();
  }

  private updateList(): void {
    this.updateData();
    this.list.datas = this.overSort(piecesOf(this._type, this._stype + 1));
    // The chosen piece isn't drawn here; that is left to the list's select event.
    this.list.selectedIndex = 0;
    this.drawDots();
  }

  /** What can be had or raised comes first, then what the player has. */
  private overSort(pieces: readonly Piece[]): Piece[] {
    const model = PlayerHeadModel.instance;
    // The worn piece leads with 0, then come those to get or raise with 1, other owned ones with 2
    // and the rest with 3.
    const rank = (id: number): number => {
      const record = model.getShowDatabyid(id);
      return record[1] === State.worn ? 0 : model.checkRed(record) ? 1 : record[1] >= State.owned ? 2 : 3;
    };
    // Sorts a copy, as sorting in place would reorder the array that `piecesOf` gave. Equal ranks
    // go by id.
    return [...pieces].sort((a, b) => rank(a.id) - rank(b.id) || a.id - b.id);
  }

  private updateData(): void {
    for (const group of GROUPS) {
      const [owned, total] = PlayerHeadModel.instance.getJjinDu(this._type, group);
      const button = this.at<Button>("headTypeBtn", group);
      const pieces = piecesOf(this._type, group);
      button.visible = total > 0;
      // A group with a single piece keeps the label of the layout.
      if (pieces.length > 1) button.label = pieces[0]?.groupName ?? "";
      this.at<Text>("txtTitleNum", group).text = `${owned}/${total}`;
    }
    // Read after the loop has set who is visible, so that the buttons left are centred without
    // holes.
    const shown = GROUPS.map((group) => this.at<Button>("headTypeBtn", group)).filter(({ visible }) => visible);
    centerChainArr(WIDTH, shown, GAP);
  }

  private drawDots(): void {
    const model = PlayerHeadModel.instance;
    for (const i of GROUPS) {
      this.at("GuoupRP_", i).visible = model.isRpOfType(this._type, i);
      // Here the same numbers stand for kinds, as `_redArry` holds kinds, while the line above
      // asks about groups of the current kind.
      this.at("red_", i).visible = model._redArry.includes(i);
    }
  }

  /** When nothing more can be done for the chosen piece, the next one is chosen. */
  private updatRp(): void {
    // Kept aside because `selectHeadItem` overwrites the field. The choice moves on only if the
    // piece was lit and has just ceased to be; one that was dark before stays chosen, even if
    // another is lit.
    const { wasLit } = this;
    this.drawDots();
    this.updateData();
    this.selectHeadItem();
    const lit = this.list.datas.findIndex(isLit);
    if (wasLit && !this.wasLit && lit >= 0) this.list.selectedIndex = lit;
  }

  // ---- the chosen piece

  private selectHeadItem(): void {
    const model = PlayerHeadModel.instance;
    // The worth of the whole kind is shown even when no piece is chosen, hence before the return.
    const all = worthOf(model.getAttr(this._type));
    this.compPower.setValue(all);
    const piece = this.selected;
    this.wasLit = !!piece && isLit(piece);
    if (!piece) return;
    const record = model.getShowDatabyid(piece.id);
    const [, state, level] = record;
    const isTop = level >= piece.topLevel;
    this.shownImg.skin = pictureOf(this._type, piece);
    this.nameTxt.text = `${piece.groupName} ${state >= State.owned ? `${level}级` : "未拥有"}`;
    // The second set holds the next level's attributes and is empty at the top, where there is no
    // next level.
    this.attrLines.setRows({ 0: attrsAt(piece, level) }, { 0: isTop ? [] : attrsAt(piece, level + 1) }, 0);
    // A piece at level 0 shows the worth it would have at level 1.
    this.selbattlepowerTxt.setValue(worthOf(attrsAt(piece, Math.max(1, level))));
    const isOwned = state >= State.owned;
    // Getting and raising exclude each other: an unowned piece shows the activate button, lit once
    // it can be paid for, and an owned one the use and raise buttons. This relies on `State.owned`
    // and `State.worn` being the highest states.
    this.activateBtn.visible = !isOwned;
    this.activateBtn.gray = state === State.locked;
    this.light.visible = state === State.obtainable;
    this.useBtn.visible = this.upBtn.visible = isOwned;
    this.useBtn.gray = state === State.worn;
    this.useBtn.label = state === State.worn ? "使用中" : "使用";
    this.upBtn.gray = isTop;
    this.showCost(piece, isTop);
  }

  /**
   * Holding 3 of 5 shows 3/5 in red, 5 of 5 in green. At the top level a note replaces the
   * numbers.
   */
  private showCost({ cost: [item = 0, count = 0] }: Piece, isTop: boolean): void {
    const held = getPropCountById(item);
    this.costtipsBtn.skin = getIconById(item, true);
    this.costTxt.text = isTop ? "已满级" : `${held}/${count}`;
    this.costTxt.color = isTop ? "#ffd592" : held >= count ? "#2be45c" : "#ff7462";
  }

  private showAttributes(): void {
    const datas = PlayerHeadModel.instance.getAttr(this._type);
    showAttrGroups({ title: "属性", wheight: 634, datas: [{ gname: GROUP_NAMES[this._type] ?? "", datas }] });
  }

  /**
   * Both the activate and the raise button end here. Just the top level is checked; any other
   * refusal comes back as a code that PlayerHeadCtrl reports.
   */
  private BtnUpHandler(): void {
    const piece = this.selected;
    if (!piece) return;
    const level = PlayerHeadModel.instance.getShowDatabyid(piece.id)[2];
    if (level >= piece.topLevel) SystemNoticeManager.instance.addNotice("已满级", true);
    else PlayerHeadCtrl.instance.activate(this._type, piece.id);
  }

  private BtnUseHandler(): void {
    const piece = this.selected;
    // `selectHeadItem` turns the button gray for the worn piece, so that one isn't sent again.
    if (piece && !this.useBtn.gray) PlayerHeadCtrl.instance.wear(this._type, piece.id);
  }

  private BtnCostItemTipsHandler(): void {
    const [item = 0] = this.selected?.cost ?? [];
    // Shaped like an ItemRecord with unique id 0, an item that is only shown and not held.
    if (item > 0) openBagItemTip([item, 1, 0, null]);
  }
}

/**
 * Stricter than `checkRed`, which doesn't look at the state: a locked piece is never lit.
 */
function isLit({ id }: Piece): boolean {
  const record = PlayerHeadModel.instance.getShowDatabyid(id);
  return record[1] > State.locked && PlayerHeadModel.instance.checkRed(record);
}
