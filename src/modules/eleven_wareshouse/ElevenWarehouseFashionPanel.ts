/*
 * Lets the player choose a shelf, then one of its sets, and shows that set on a figure with its
 * three pieces, its power and its next step. The choice flows one way: the shelf gives the group,
 * the group gives the levels behind the buttons, and _selectedId names the one shown. updateView
 * redraws all of it from the model, after a choice as well as after news from the server. Requests
 * only go out from here; their results come back through ELEVEN_WAREHOUSE_UPDATE.
 */
import { GlobalData } from "../../base/GlobalData";
import { openBagItemTip } from "../bag/BagUtil";
import { centerChainArr } from "../common/arrange";
import { worthOf } from "../common/worth";
import { ElevenWarehouseCfg, type SetLevel } from "../config/ElevenWarehouseCfg";
import { WindowManager } from "../core/WindowManager";
import { AvatarClip } from "../widgets/AvatarClip";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import { ElevenWarehouseCtrl } from "./ElevenWarehouseCtrl";
import { ElevenWarehouseFashionItem } from "./ElevenWarehouseFashionItem";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { ElevenWarehouseUtil } from "./ElevenWarehouseUtil";
import { FINISHED, LIT, READY } from "./messages";
import type { SuitButton } from "./SuitButton";
import { levelOf, type Member, memberAs } from "./setMembers";
import { ElevenWarehouseFashionViewUI } from "./ui/ElevenWarehouseFashionViewUI";

const ATTRIBUTES = 8;
/**
 * Places of the pieces. The same number indexes the slots, the level's conditionParam and its jump
 * list, so the three must keep one order.
 */
const MEMBERS = [0, 1, 2];
/**
 * As the second value of a jump entry it means that no window leads to the piece.
 */
const NOWHERE = 500;
/** The server has lit the members by then. */
const LIT_MS = 500;
const SHELF_GAP = 16;
const [MODEL_X, MODEL_Y] = [360, 790];

/** Suits of clothes, weapon and back: to be completed, admired and activated. */
export class ElevenWarehouseFashionPanel extends ElevenWarehouseFashionViewUI {
  private readonly shelves = CustomList.create<CustomList<number>>(
    "h",
    0,
    0,
    680,
    100,
    ElevenWarehouseFashionItem,
    SHELF_GAP,
  );
  private readonly buttons = new BtnGroup<SuitButton>();
  private readonly figure = AvatarClip.create();
  private _selectGroupId = 0;
  /**
   * Id of the chosen set, 0 until one is chosen. It outlives a change of window, and onOpened uses
   * that to go on with the same set.
   */
  private _selectedId = 0;

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.shelves.selectEnable = true;
    this.itemPanel.addChild(this.shelves);
    this.buttons.setBtns(this.btn1, this.btn2, this.btn3, this.btn4, this.btn5);
    this.conAvatar.addChild(this.figure);
    this.figure.pos(MODEL_X, MODEL_Y);
    // The figure stands among things to tap and must not catch the clicks itself.
    this.figure.mouseEnabled = false;
    this.compPower.setShowBtnAtt(false);
    Object.assign(this.requestTxt.style, { color: "#e6ebf0", fontSize: 22 });
    Object.assign(this.proTxt.style, { color: "#b8bfc9", fontSize: 22 });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.shelves, "select", this, this.selectView);
    this.addAutoListener(this.buttons, "change", this, this.onTabChangeHandler);
    this.addAutoListener(GlobalData.dispatcher, "ELEVEN_WAREHOUSE_UPDATE", this, this.updateView);
    this.addAutoListener(this.getBtn, "click", this, this.getBtnHandlerNew);
    for (const [place, { jumpImg, icon }] of this.slots.entries()) {
      this.addAutoListener(jumpImg, "click", this, this.jumpFunHandler, [place]);
      this.addAutoListener(icon, "click", this, this.showTipsFunHandler, [place]);
    }
  }

  /** Opens on the first shelf that has something to do; who comes back from another window goes on where he was. */
  override onOpened(): void {
    super.onOpened();
    // The shelves are filled already, so only the content is drawn again and the choice stays.
    if (this._selectedId > 0) {
      this.updateView();
      return;
    }
    const rows = ElevenWarehouseCfg.instance.getCfgByType(ElevenWarehouseUtil[0].data_type);
    // Several rows share a group. A Set drops the repeats and keeps the order of first sight: 1,
    // 1, 2 becomes 1, 2.
    const groups = [...new Set(rows.map(({ group }) => group))];
    const model = ElevenWarehouseModel.instance;
    this.shelves.datas = groups;
    // No red group gives -1, which Math.max turns into the first shelf. The view itself is filled
    // by selectView, on the list's "select".
    this.shelves.selectedIndex = Math.max(
      0,
      groups.findIndex((group) => model.isGroupRed(group)[0]),
    );
  }

  protected override onDestroy(): void {
    this.shelves.destroy();
    this.buttons.destroy();
    this.figure.destroy();
    super.onDestroy();
  }

  private get slots() {
    return [this.member1, this.member2, this.member3];
  }

  // ---- what is chosen

  private selectView(): void {
    // The group comes first, as selectDefaultGroup reads it, and the set comes before updateView,
    // which draws it.
    this._selectGroupId = this.shelves.selectedData ?? 0;
    this.selectDefaultGroup();
    this.updateView();
  }

  private onTabChangeHandler(): void {
    // The button's place is the place in shownLevels, since updateGroups fills the buttons from
    // the same list.
    const row = this.shownLevels[this.buttons.selectedIndex];
    if (!row) return;
    this._selectedId = row.Id;
    this.updateView();
  }

  /** The levels that the buttons stand for. */
  private get shownLevels(): SetLevel[] {
    const model = ElevenWarehouseModel.instance;
    // Sets without a current row drop out through the empty list, and the rest is cut to the
    // number of buttons.
    return model
      .getGroupItems(this._selectGroupId)
      .flatMap((setId) => model.getCurrentRow(setId) ?? [])
      .slice(0, this.buttons.btns.length);
  }

  /** A set that can be activated, else the last finished one, else the first. */
  selectDefaultGroup(): void {
    const model = ElevenWarehouseModel.instance;
    const inState = (wanted: number) => (row: SetLevel) => model.getRewardState(row.keyId) === wanted;
    const rows = this.shownLevels;
    // Searches from the front for a ready set but from the back for a finished one: with states
    // finished, finished, unfinished the second is chosen.
    const chosen = rows.find(inState(READY)) ?? rows.findLast(inState(FINISHED));
    // When no row fits, the first id of the group is taken, and 0 if the group is empty.
    this._selectedId = chosen?.Id ?? model.getGroupItems(this._selectGroupId)[0] ?? 0;
  }

  private get level(): SetLevel | null {
    return ElevenWarehouseModel.instance.getCurrentRow(this._selectedId);
  }

  // ---- what shows

  private updateView(): void {
    // Done before the check for a row, so that the buttons are right even when there is no level
    // to show.
    this.updateGroups();
    const row = this.level;
    if (!row) return;
    const model = ElevenWarehouseModel.instance;
    const state = model.getRewardState(row.keyId);
    const members = row.conditionParam.map((entry) => memberAs(row.Id, entry));
    for (const [place, member] of members.slice(0, MEMBERS.length).entries()) this.showMember(row, place, member);
    // The order of the entries decides which piece is worn where.
    const [clothes, weapon, back] = members;
    this.figure.reset(clothes?.id ?? 0, weapon?.id, back?.id);
    // A falsy value from the model means that the member is lit, so this counts the lit ones.
    const lit = members.filter(({ id }) => !model.getActiveprogressById3(row.keyId, id)).length;
    this.compPower.setValue(this.caculatePower(row, lit));
    this.showStep(row, state);
  }

  updateGroups(): void {
    const rows = this.shownLevels;
    for (const [place, button] of this.buttons.btns.entries()) {
      const row = rows[place];
      button.visible = !!row;
      if (row) button.show(row);
      // Without a row the left side is undefined, so a hidden button is never left selected.
      button.selected = row?.Id === this._selectedId;
    }
    // Only buttons in use are arranged, so hidden ones don't push the others off centre.
    centerChainArr(this.btnCon.width, this.buttons.btns.slice(0, rows.length), 8);
  }

  private showMember(row: SetLevel, place: number, { id, star: needed, funcId }: Member): void {
    const model = ElevenWarehouseModel.instance;
    // The model's value here is a state to compare with LIT, unlike the count of what is lacking
    // that updateView tests for falsy.
    const isLit = model.getActiveprogressById2(row.keyId, id) >= LIT;
    this.slots[place]?.show({
      itemId: itemOf(id),
      quality: model.getSkinCfg(id, needed)?.quality ?? 0,
      star: model.getFashionStarKv(funcId, id),
      needed,
      isLit,
      hasWay: row.jump[place]?.[1] !== NOWHERE,
    });
    const [lines, lamps] = [
      [this.lineImg1, this.lineImg2, this.lineImg3],
      [this.dianImg1, this.dianImg2, this.dianImg3],
    ];
    for (const image of [lines[place], lamps[place]]) if (image) image.gray = !isLit;
  }

  /** What the level asks for and gives; nothing is left to do at the last one. */
  private showStep(row: SetLevel, state: number): void {
    const model = ElevenWarehouseModel.instance;
    const isFinished = state === FINISHED;
    // Levels of a set are neighbours by key, so the one below is keyId - 1. A finished set has no
    // step to compare and shows its own row alone.
    const before = isFinished ? row : ElevenWarehouseCfg.instance.getCfgByKeyId(row.keyId - 1);
    const [cost] = row.costitem;
    const level = levelOf(row.keyId);
    // The star of the first piece stands for all three in the text below.
    const star = row.conditionParam[0]?.[1][1] ?? 0;
    this.attrLines.setRows(before, isFinished ? null : row, ATTRIBUTES);
    this.stateImg.skin = isFinished ? "common/img_common_yimanji.png" : "elevenWarehouse/img_weijihuo.png";
    // A ready level shows neither stamp, only the button.
    this.stateImg.visible = state !== READY;
    this.getBtn.visible = !isFinished;
    this.costSlot.visible = !isFinished && !!cost;
    if (cost) this.costSlot.setCost(cost);
    this.requestTxt.innerHTML = isFinished
      ? "整套外观已全部激活"
      : `三件均达<span style="color:#ffd592">${star}星</span>，可激活<span style="color:#ffd592">${level}阶</span>`;
    this.proTxt.innerHTML = `${row.groupname}　已集齐 ${model.getActiveprogressYigui(row.keyId) ?? 0}/${row.targetNum}`;
  }

  /** Lit members count as the level says, the others as the one before. */
  caculatePower(row: SetLevel, lit: number): number {
    const cfg = ElevenWarehouseCfg.instance;
    const before = cfg.getCfgByKeyId(row.keyId - 1);
    const isFinished =
      !cfg.getCfgByKeyId(row.keyId + 1) && ElevenWarehouseModel.instance.getRewardState(row.keyId) === FINISHED;
    // The attributes of a level count only once it is finished; until then those of the level
    // before apply, or none at the first.
    const active = isFinished ? row : before;
    // Never below 0, even if a level lists more than three lit members.
    const unlit = Math.max(0, MEMBERS.length - lit);
    // With fighting 100 here and 60 before, two lit pieces give 100 * 2 + 60 * 1 = 260, and the
    // worth of the active attributes is added.
    return row.fighting * lit + (before?.fighting ?? 0) * unlit + (active ? worthOf(active.attr) : 0);
  }

  // ---- what the player does

  /** Lights what he has and activates the level, or leads to the first piece that he lacks. */
  private getBtnHandlerNew(): void {
    const row = this.level;
    // Remembers whether a lighting request went out in this tap, which decides below if the level
    // has to wait.
    let hasLit = false;
    for (const place of MEMBERS) {
      const [entry, way] = [row?.conditionParam[place], row?.jump[place]];
      // An incomplete level stops here, but requests sent for earlier places stand.
      if (!row || !entry || !way) return;
      if (ElevenWarehouseModel.instance.getPro_yigui([entry]) > 0) {
        ElevenWarehouseCtrl.instance.ReqActiveElevenWarehouseParam(row.keyId, memberAs(row.Id, entry).id);
        hasLit = true;
      } else if (way[1] !== NOWHERE) {
        // Leaves without activating. If place 0 can be lit and place 1 is lacking, the tap lights
        // the first and opens the way to the second.
        this.jumpFunHandler(place);
        return;
      }
    }
    // The loop has returned already if there is no row; this check makes it known to TypeScript
    // for the functions below.
    if (!row) return;
    const raise = (): void => ElevenWarehouseCtrl.instance.ReqElevenWarehouseLevelUp(row.keyId);
    // After a lighting request the activation waits LIT_MS, because the level needs all its
    // members lit. With nothing lit in this tap it goes out at once.
    const raiseInTime = (): void => (hasLit ? this.timerOnce(LIT_MS, this, raise) : raise());
    // A level with a price hands the activation to the cost slot as a callback instead of sending
    // it directly.
    if (row.costitem.length > 0) this.costSlot.pay(raiseInTime);
    else raiseInTime();
  }

  private jumpFunHandler(place: number): void {
    const row = this.level;
    const [entry, way] = [row?.conditionParam[place], row?.jump[place]];
    if (!row || !entry || !way) return;
    const { id } = memberAs(row.Id, entry);
    // A piece that can be lit is lit instead of leading away, so the same tap serves both cases. A
    // piece that can't be lit and has no way does nothing.
    if (ElevenWarehouseModel.instance.getPro_yigui([entry]) > 0) {
      ElevenWarehouseCtrl.instance.ReqActiveElevenWarehouseParam(row.keyId, id);
    } else if (way[1] !== NOWHERE) WindowManager.instance.openByActionId(way[1] ?? 0, itemOf(id));
  }

  private showTipsFunHandler(place: number): void {
    const row = this.level;
    const entry = row?.conditionParam[place];
    // Opens a tip only for a place that has both a condition and a jump entry.
    if (row?.jump[place] && entry) openBagItemTip([itemOf(memberAs(row.Id, entry).id), 1, 0, null]);
  }
}

/** The item that brings a skin of the wardrobe; 0 for others. */
const itemOf = (showId: number): number => ElevenWarehouseModel.instance.getSkinCfg(showId, 0)?.items[0] ?? 0;
