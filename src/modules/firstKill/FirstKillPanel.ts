/*
 * Shows the bosses in two tabs, the player's own kills and those of the server, with the rewards
 * of the chosen boss and one button. A change of tab, a pick in the strip and both first kill
 * events all end in freshUI, which rebuilds the page from FirstkillModel. On the way showOwn or
 * showServer sets the claim flags. The button reads them on the next press, so it does what the
 * last refresh decided.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { centerChainArr } from "../common/arrange";
import { formatItemData } from "../common/items";
import { ClasSsceneTempleBossCfg } from "../config/ClasSsceneTempleBossCfg";
import { FirstKillCfg } from "../config/FirstKillCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";
import { WindowManager } from "../core/WindowManager";
import type { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { BtnGroup } from "../widgets/BtnGroup";
import { BossStage } from "../zongzi/BossStage";
import { FirstKillCtrl } from "./FirstKillCtrl";
import { AT_HOME } from "./FirstKillItem";
import { countsOnServer, FirstkillModel } from "./FirstkillModel";
import { AS_KILLER, OF_SERVER, OWN } from "./messages";
import type { KilledBoss } from "./ui/FirstKillItemUI";
import { FirstKillViewUI } from "./ui/FirstKillViewUI";

type Row = RowOf<"first_kill">;

/**
 * NONE is the index while no tab is chosen yet; freshUI answers it by choosing the personal one.
 */
const [PERSONAL, NONE] = [0, -1];
/**
 * Window ids that goBoss opens.
 */
const [LAIR, HOME] = [400, 80];
const WIDTH = 720;
const ROWS_EACH = 3;

/** The rewards for being the first to kill a boss, for oneself and on the server. */
export class FirstKillPanel extends FirstKillViewUI {
  private readonly _btns = new BtnGroup();
  private stage: BossStage | null = null;
  private _data: readonly Row[] = [];
  private _index = 0;
  /**
   * Asks the next refresh to scroll to the chosen boss. freshUI clears it, so picking a boss by
   * hand doesn't move the strip.
   */
  private _auto = true;
  /**
   * Boss id now on the stage, so that a refresh for the same boss doesn't select its model again.
   */
  private modelOf = 0;
  /** What one press on the button claims. */
  private _type1 = false;
  /**
   * This one is the killer's reward, while _type1 is the player's own and _type3 that of the
   * server.
   */
  private _type2 = false;
  private _type3 = false;

  protected override initialize(): void {
    super.initialize();
    this.stage = new BossStage(this, this.conAvatar);
    this._btns.setBtns(this.ownBtn, this.otherBtn);
    this.list.selectEnable = true;
    this.list.selectHandler = (index) => {
      this._index = index;
      this.freshUI();
    };
  }

  protected override setOpenParam(): void {
    this._index = 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this._btns, "change", this, this.changeHandler);
    this.addAutoListener(this.goBtn, "click", this, this.goHandler);
    this.addAutoListener(dispatcher, "FIRST_SKILL_UPDATE", this, this.freshUI);
    this.addAutoListener(dispatcher, "FIRST_SKILL_GET", this, this.showNext);
    this.addAutoListener(this.leftBtn, "click", this, () => this.scroll(-ROWS_EACH));
    this.addAutoListener(this.rightBtn, "click", this, () => this.scroll(ROWS_EACH));
  }

  /**
   * Draws at once from what the model holds; the reply to the request brings FIRST_SKILL_UPDATE
   * and a second drawing.
   */
  override onOpened(): void {
    super.onOpened();
    FirstKillCtrl.instance.ReqFirstKillRecord();
    this.freshUI();
  }

  /**
   * The panel makes the button group itself, outside the layout, so it also has to destroy it.
   */
  protected override onDestroy(): void {
    this._btns.destroy();
    super.onDestroy();
  }

  private get isPersonal(): boolean {
    return this._btns.selectedIndex === PERSONAL;
  }

  // ---- the strip

  private changeHandler(): void {
    this._index = 0;
    this._auto = true;
    this.freshUI();
  }

  /**
   * Goes back to the front only if this tab still has something to claim, as order puts that
   * first. Otherwise the index stays.
   */
  private showNext(): void {
    const { _ownerData, _otherData } = FirstkillModel.instance;
    if ((this.isPersonal ? _ownerData : _otherData).length > 0) {
      this._index = 0;
      this._auto = true;
    }
    this.freshUI();
  }

  /**
   * Keeps the target within the strip: with 10 bosses and a start of 8, 8 + 3 = 11 becomes 9. For
   * an empty strip last is -1, which the outer max lifts to 0.
   */
  private scroll(by: number): void {
    const last = this._data.length - 1;
    this.list.scrollTo(Math.max(0, Math.min(last, this.list.startIndex + by)));
  }

  /** What can be claimed comes first, then what isn't killed yet. */
  private order({ bossId }: Row): number {
    const model = FirstkillModel.instance;
    const claimable = this.isPersonal ? model._ownerData : model._otherData;
    if (claimable.includes(bossId)) return 0;
    return this.isKilled(bossId) ? 2 : 1;
  }

  /**
   * The personal tab asks for the player's own kill, the server tab for a record by anyone, so one
   * boss can rank differently in the two.
   */
  private isKilled(bossId: number): boolean {
    const model = FirstkillModel.instance;
    return this.isPersonal ? model.checkKill(bossId) : model.checkBoss(bossId) !== null;
  }

  private freshUI(): void {
    // This pass stops here and relies on the group's change event, which leads through
    // changeHandler back to freshUI with a tab chosen.
    if (this._btns.selectedIndex === NONE) {
      this._btns.selectedIndex = PERSONAL;
      return;
    }
    const levelOf = ({ bossId }: Row): number => MonsterResCfg.instance.getCfgById(bossId)?.level ?? 0;
    const rows = FirstKillCfg.instance.getCfgs().filter((row) => this.isPersonal || countsOnServer(row));
    // Level decides only within one rank: a claimable boss of level 300 precedes an unkilled one
    // of level 100, because 0 - 1 is already not zero.
    this._data = [...rows].sort((a, b) => this.order(a) - this.order(b) || levelOf(a) - levelOf(b));
    this.list.array = this._data.map(
      (row): KilledBoss => ({ row, isKilled: this.isKilled(row.bossId), isClaimable: this.order(row) === 0 }),
    );
    this.list.selectedIndex = this._index;
    if (this._auto) this.list.scrollTo(this._index);
    this._auto = false;
    this.ownBox.visible = this.isPersonal;
    this.otherBox.visible = !this.isPersonal;
    this.tipTex.text = this.isPersonal ? "个人首杀奖励" : "首杀奖励";
    const row = this._data[this._index];
    // An empty strip ends here, with the details below untouched; goHandler makes the same check.
    if (!row) return;
    if (row.bossId !== this.modelOf) this.stage?.selectShowModel(row.bossId);
    this.modelOf = row.bossId;
    // Each tab sets only its own flags, so without this a press could claim what the other tab had
    // left behind.
    this._type1 = this._type2 = this._type3 = false;
    if (this.isPersonal) this.showOwn(row);
    else this.showServer(row);
    const { _ownerData, _otherData } = FirstkillModel.instance;
    this.rp1.visible = _ownerData.length > 0;
    this.rp2.visible = _otherData.length > 0;
  }

  // ---- the chosen boss

  private showOwn({ bossId, personalKill }: Row): void {
    const model = FirstkillModel.instance;
    showIn([this.item1, this.item2], personalKill, 20);
    // A boss without a claims entry counts as not taken. The third slot is the player's own
    // reward.
    const [, , isTaken] = model.checkAward(bossId) || [0, false, false];
    this._type1 = model.checkKill(bossId) && !isTaken;
    this.showButton(this._type1, isTaken);
  }

  /**
   * Shows the first killer and the rewards of the server. Without a record, the killer's details
   * give way to the text of a vacant place, and the button leads to the boss.
   */
  private showServer({ bossId, serviceKill, killAward }: Row): void {
    const model = FirstkillModel.instance;
    showIn([this.item3, this.item4, this.item5, this.item6], serviceKill, 10);
    showIn([this.item7], killAward, 10);
    const record = model.checkBoss(bossId);
    for (const node of [this.compHead, this.serverTex, this.nameTex, this.timeTex]) node.visible = record !== null;
    this.noTex.visible = record === null;
    if (!record) {
      this.showButton(false, false);
      return;
    }
    const [, , killerId, killer, icon, frame, occ, time, svip, vip] = record;
    // "S12.Lin" gives S12 and Lin. Without a full stop the whole text becomes the server and the
    // name stays empty.
    const [server = "", name = ""] = killer.split(".");
    this.serverTex.text = server;
    this.nameTex.text = name;
    this.timeTex.text = dayOf(time);
    this.compHead.setHeadIcon(icon, occ);
    this.compHead.setHeadBg(frame);
    this.compHead.setVip(vip, svip);
    const [, asKiller, , isTaken] = model.checkAward(bossId) || [0, false, false, false];
    // Needs the player's own id in the record, whereas the server's reward below is open to
    // everyone once a record exists.
    this._type2 = killerId === PlayerModel.instance.actorId && !asKiller;
    this._type3 = !isTaken;
    this.showButton(this._type3, isTaken);
  }

  /**
   * The mark for a taken reward and the button exclude each other; canClaim only chooses the
   * label.
   */
  private showButton(canClaim: boolean, isTaken: boolean): void {
    this.awardImg.visible = isTaken;
    this.goBtn.visible = !isTaken;
    this.goBtn.label = canClaim ? "领取" : "前往";
  }

  /**
   * One press can send two claims: a killer who has taken nothing yet asks for AS_KILLER and then
   * OF_SERVER.
   */
  private goHandler(): void {
    const row = this._data[this._index];
    if (!row) return;
    const { bossId } = row;
    const claim = (kind: number): void => FirstKillCtrl.instance.ReqFirstKillAward([bossId, kind]);
    if (this._type1) claim(OWN);
    if (this._type2) claim(AS_KILLER);
    if (this._type3) claim(OF_SERVER);
    if (!this._type1 && !this._type3) goBoss(row);
  }
}

/** Leads to where the boss is listed, if it is open to the player. */
function goBoss({ bossId, type }: Row): void {
  const { bornLev, eraLevel } = PlayerModel.instance;
  const home = SceneHomeBossCfg.instance.getCfgByBossId(bossId);
  const lair = ClasSsceneTempleBossCfg.instance.GetCfgByOcc(bossId);
  // A home boss asks for an era level of bornLev / 100, rounded down, and a VIP level: 350 needs
  // era 3. A lair boss compares the player's bornLev with its own eraLevel. A boss missing from
  // its table is refused too.
  const canGo =
    type === AT_HOME
      ? home && eraLevel >= Math.floor(home.bornLev / 100) && vipFacts.vipLevel() >= home.vip
      : lair && bornLev >= lair.eraLevel;
  if (canGo) WindowManager.instance.open(type === AT_HOME ? HOME : LAIR, bossId);
  else SystemNoticeManager.instance.addNotice("不满足挑战条件", true);
}

/**
 * Fills the slots in order and centres those in use. With 4 slots and 2 rewards the last two get
 * null and are hidden, so they don't shift the row. Rewards beyond the last slot aren't shown.
 */
function showIn(slots: readonly BaseItem[], rewards: Row["killAward"], gap: number): void {
  const items = formatItemData(rewards);
  for (const [i, slot] of slots.entries()) {
    slot.dataSource = items[i] ?? null;
    slot.visible = i < items.length;
  }
  centerChainArr(
    WIDTH,
    slots.filter(({ visible }) => visible),
    gap,
  );
}

/**
 * Takes milliseconds and gives the day in the local time zone. Months count from 0, hence the + 1:
 * the 5th of March gives 03 and 05.
 */
function dayOf(time: number): string {
  const date = new Date(time);
  const two = (value: number): string => `${value}`.padStart(2, "0");
  return `${date.getFullYear()}年${two(date.getMonth() + 1)}月${two(date.getDate())}日`;
}
