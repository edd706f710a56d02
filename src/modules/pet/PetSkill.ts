/*
 * Shows the skills of one chosen pet and lets the player lock some, roll the others anew, and keep
 * or drop the result. A tab picks the position, a card picks the pet, and `selectPetItem` draws
 * its record; the events of the tabs and cards carry control from one step to the next. Requests
 * go out through PetCtrl, and the window is drawn again when the model's list changes. Locks that
 * the player taps live in the cells alone until a roll sends them.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { alert } from "../common/alerts";
import { centerChainArr } from "../common/arrange";
import { getIconById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import type { Member } from "../config/CompanionCfg";
import { DataCfg } from "../config/DataCfg";
import { PetCfg } from "../config/PetCfg";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BtnGroup } from "../widgets/BtnGroup";
import { CardItem, type CardVO } from "../widgets/CardItem";
import { CustomList } from "../widgets/CustomList";
import type { PetRecord } from "./messages";
import { PetCtrl } from "./PetCtrl";
import { PetModel, ROLL_COSTS, SKILL_RED_POINTS } from "./PetModel";
import { PetSkillItem, type SkillCells } from "./PetSkillItem";
import { PetSkillUI } from "./ui/PetSkillUI";

const COMPARE = 526;
const LOCK_COST = 62003;
const [PLAIN, BETTER] = [0, 1] as const;
const PER_LINE = 4;

/**
 * A missing parameter gives [0, 0], so callers needn't test for null.
 */
const costOf = (parameter: number): readonly [itemId: number, count: number] => {
  const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(parameter) ?? [];
  return [itemId, count];
};

/** Rolls the skills of a pet anew; the player decides what stays. */
export class PetSkill extends PetSkillUI {
  private readonly groups = new BtnGroup();
  readonly cells = CustomList.create<CustomList<number>>("v", 46, 300, 628, 300, PetSkillItem, 20, PER_LINE);
  private readonly cards = CustomList.create<CustomList<CardVO<Member>>>("h", 40, 734, 640, 224, CardItem, 14);

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.compPower.setShowBtnAtt(false);
    this.cards.selectEnable = true;
    this.addChildren(this.cells, this.cards);
    this.groups.setBtns(this.btnGroup1, this.btnGroup2, this.btnGroup3);
    this.btn1.on("click", this, this.normalRefresh);
    this.btn2.on("click", this, this.advanceRefresh);
    this.btnCompare.on("click", this, this.compareHandler);
    this.btnRevert.on("click", this, this.revertHandler);
    this.btnReplace.on("click", this, this.replaceHandler);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.groups, "change", this, this.refreshGroupData);
    this.addAutoListener(this.cards, "select", this, this.selectPetItem);
    // A new list rebuilds the cards too, since powers, stars and owned pets may have changed.
    this.addAutoListener(dispatcher, "PET_LIST", this, this.refreshGroupData);
    this.addAutoListener(dispatcher, "PET_REFRESH_SKILL", this, this.refreshSkillList);
    this.addAutoListener(dispatcher, "PET_SKILL_ITEM_CLICK", this, this.onLockChangedHandler);
    // Only the costs are redrawn here. `selectPetItem` would set the locks back to those in the
    // record and lose what the player has just tapped.
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.showCosts);
  }

  override onOpened(): void {
    super.onOpened();
    // The answer comes later, so the window is first drawn from what the model already holds.
    PetCtrl.instance.getPetDataReq();
    this.forgetReminders();
    this.refreshGroupData();
  }

  protected override onDestroy(): void {
    // The group isn't added as a child of the window, so it is destroyed by hand.
    this.groups.destroy();
    super.onDestroy();
  }

  /** Whoever has looked here isn't reminded before the next login. */
  private forgetReminders(): void {
    const redPoints = RedPointCtrl.instance;
    // If nothing was lit, the player hasn't been reminded yet: `firstLogin` stays true and the
    // points can still light up later.
    if (!SKILL_RED_POINTS.some((name) => redPoints.getRPProperty(name))) return;
    // Without this the next `checkSkillRP` could light the points again.
    PetModel.instance.firstLogin = false;
    for (const name of SKILL_RED_POINTS) redPoints.setRPProperty(name, false);
  }

  // ---- whose skills

  private get pet(): PetRecord | null {
    // Looked up in the model at each access, so it gives the newest record; handlers read it once
    // and work on that.
    const card = this.cards.selectedData;
    return card && PetModel.instance.getPetDataByPetID(card.data.occ);
  }

  private refreshGroupData(): void {
    // One list for each position, in the order of the tabs, with the pets that the player doesn't
    // have left out.
    const owned = PetCfg.instance
      .getCfgPetsArr()
      .map((members) => members.filter(({ occ }) => PetModel.instance.getPetDataByPetID(occ) !== null));
    // On the first call no tab is chosen. Choosing one fires "change", which runs this method
    // again, so this call ends here. With no pets at all `findIndex` gives -1 and the first tab is
    // taken.
    if (this.groups.selectedIndex < 0) {
      const first = owned.findIndex((members) => members.length > 0);
      this.groups.selectedIndex = Math.max(0, first);
      return;
    }
    // Has to be read before the cards are replaced below, so that the same pet can be selected
    // again.
    const before = this.cards.selectedData?.data.occ;
    // Pets with a star come before those without, then the higher quality, then the higher star. A
    // pet of quality 3 with one star thus stands before one of quality 5 with none.
    const cards = (owned[this.groups.selectedIndex] ?? [])
      .map((row) => {
        const star = PetModel.instance.getPetStar(row.occ);
        return CardItem.GetItemVO(row.quality, star, row.headHalf, star === 0, false, row);
      })
      .sort((a, b) => Math.sign(b.star) - Math.sign(a.star) || b.quality - a.quality || b.star - a.star);
    const hasPets = cards.length > 0;
    const { compPower, iconGrade, vTipObj, btn1, btn2, costGroupObj, btnCompare, btnRevert, btnReplace } = this;
    const parts = [compPower, iconGrade, vTipObj, btn1, btn2, costGroupObj, btnCompare, btnRevert, btnReplace];
    for (const part of parts) part.visible = hasPets;
    // Stays only if the tab has no pets; otherwise the selection below leads to `selectPetItem`,
    // which writes its own title.
    this.txtTitle.text = "无已激活宠物";
    this.cells.datas = [];
    this.cards.datas = cards;
    if (!hasPets) return;
    // If the former pet isn't among these cards, as after a change of tab, -1 becomes 0 and the
    // first card is taken.
    const index = Math.max(
      0,
      cards.findIndex(({ data }) => data.occ === before),
    );
    this.cards.selectedIndex = index;
    this.cards.scrollToIndex(index);
  }

  // ---- its skills

  private refreshSkillList(): void {
    this.selectPetItem();
  }

  private selectPetItem(): void {
    const { pet } = this;
    const row = pet && DataCfg.getCfgById("pet", pet[0]);
    if (!pet || !row) return;
    const [, , , , , , skills, power, rolled, rolledPower, locked] = pet;
    const isRolled = rolled.length > 0;
    // While a roll waits for a decision the window shows the rolled skills and their power in
    // place of the current ones.
    const shown = isRolled ? rolled : skills;
    const shownPower = isRolled ? rolledPower : power;
    // Comes before `datas`, because a cell reads the pet from it when it picks the grade icon. The
    // last flag forbids changing locks while a roll waits.
    this.cells.setExternalData([pet, isRolled, !isRolled] satisfies SkillCells);
    // Fills up to the pet's number of cells with 0, which draws an empty cell: four skills in six
    // cells give two zeros at the end.
    this.cells.datas = Array.from({ length: row.randSkillCount }, (_, cell) => shown[cell] ?? 0);
    for (const button of [this.btnCompare, this.btnRevert, this.btnReplace]) button.disabled = !isRolled;
    // Comes after `datas`, because `setData` unlocks a cell. The record counts cells from 1, hence
    // `i + 1`.
    for (const [i, cell] of this.lockable.entries()) cell.setLockState(locked?.includes(i + 1) ?? false);
    this.compPower.setValue(shownPower);
    this.txtTitle.text = isRolled ? "新技能" : "当前技能";
    this.iconGrade.skin = shown.length > 0 ? PetCfg.GetGradeIcon(row.quality, shownPower) : "";
    this.showCosts();
    this.updataLockState(locked ?? []);
  }

  private showCosts(): void {
    // The index of the cost is also the ending of the group's name: costGroup0 for the normal
    // roll, costGroup1 for the better one.
    for (const [kind, parameter] of ROLL_COSTS.entries()) {
      const group = this.costGroupObj.getChildByName(`costGroup${kind}`);
      const [itemId, count] = costOf(parameter);
      const text = group?.getChildByName("costTxt");
      const item = group?.getChildByName("costItem");
      // With 3 held and 5 needed the text reads 3/5 in the warning colour; exactly enough counts
      // as enough.
      const held = BagModel.instance.getItemCountById(itemId);
      if (text && "text" in text)
        Object.assign(text, { text: `${held}/${count}`, color: held < count ? "#ff7462" : "#ffffff" });
      if (!(item instanceof BaseItem)) continue;
      item.dataSource = [itemId, 0, 0, null];
      item.hideAll();
    }
  }

  // ---- locks

  private get lockable(): PetSkillItem[] {
    // Cut to the length of the data, so items beyond it don't count as cells.
    return this.cells.items.filter((item) => item instanceof PetSkillItem).slice(0, this.cells.datas.length);
  }

  /**
   * Counts from 1 as the server does: locks on the first and third cell give [1, 3].
   */
  getLockList(): number[] {
    return this.lockable.flatMap((cell, i) => (cell.getLockState() ? [i + 1] : []));
  }

  private updataLockState(locked: readonly number[]): void {
    // The extra cost grows with the number of locks: at 1 item a lock, three locks show 3.
    const [itemId, count] = costOf(LOCK_COST);
    const hasLocks = locked.length > 0;
    this.tipTxt1.text = hasLocks ? `已锁定${locked.length}个技能，洗练额外消耗` : "点击";
    this.tipImg.skin = hasLocks ? getIconById(itemId) : "pet/icon_weisuo.png";
    this.tipTxt2.text = hasLocks ? `${count * locked.length}` : "可锁定技能，锁定技能洗练时不被更改。";
    centerChainArr(this.hTipObj.width, [this.tipTxt1, this.tipImg, this.tipTxt2], 4);
  }

  private onLockChangedHandler(cell: PetSkillItem): void {
    const tell = (reason: string): void => SystemNoticeManager.instance.addNotice(reason, true);
    const locked = this.getLockList();
    // Locks can't change while a roll waits. Otherwise one cell has to stay free: with four cells
    // and three locked, 3 >= 4 - 1 refuses the fourth. Unlocking isn't held up by this limit.
    if (!cell.canSwitchlockState) tell("请先还原或者替换后再锁定技能");
    else if (!cell.getLockState() && locked.length >= this.cells.datas.length - 1) tell("无法锁定所有技能");
    else {
      // Nothing is sent here; the server hears of the locks with the next roll.
      cell.setLockState(!cell.getLockState());
      this.updataLockState(this.getLockList());
    }
  }

  // ---- rolling

  private normalRefresh(): void {
    this.roll(PLAIN);
  }

  private advanceRefresh(): void {
    this.roll(BETTER);
  }

  private roll(kind: typeof PLAIN | typeof BETTER): void {
    const { pet } = this;
    if (!pet || !BagModel.instance.checkItemEnough(...costOf(ROLL_COSTS[kind]))) return;
    // The pet is fixed when the button is tapped, but the locks are read when the request goes
    // out, which may be after the question.
    const send = (): void => PetCtrl.instance.refreshPetSkill(pet[0], this.getLockList(), kind);
    // A new roll gives up the one that waits, so the player is asked if that one is stronger: 620
    // against 500 asks, 480 doesn't.
    if (PetModel.instance.checkPetSkillPower(pet[0]) > 0) alert("提示", "当前技能战力更高是否继续洗练？", [send]);
    else send();
  }

  private replaceHandler(): void {
    const { pet } = this;
    if (!pet) return;
    const send = (): void => PetCtrl.instance.replacePetSkill(pet[0]);
    // The other way round from `roll`: here a weaker result is the loss, so 480 against 500 asks.
    if (PetModel.instance.checkPetSkillPower(pet[0]) < 0) alert("提示", "当前技能战力更低是否继续替换？", [send]);
    else send();
  }

  private revertHandler(): void {
    if (this.pet) PetCtrl.instance.revertPetSkill(this.pet[0]);
  }

  private compareHandler(): void {
    const { pet } = this;
    // Hands over the locks as they stand in the cells; without rolled skills there is nothing to
    // compare.
    if (pet && pet[8].length > 0) WindowManager.instance.openDialog(COMPARE, [pet, this.getLockList()]);
  }
}
