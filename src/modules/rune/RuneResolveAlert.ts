/*
 * Fills a two-column list with the bag's runes, keeps the sum of essence for the chosen ones up to
 * date, and hands the choice on to be resolved. The choice lives in RuneModel's resolveList, a map
 * from uid to units, which the rows write and this window reads. Filters reach the rows through
 * the setCheck event, and a tapped row reports back through updateResolveItems. A new list or a
 * changed filter therefore needs a fresh map first, then the rows' entries, then count().
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { getIconById } from "../common/items";
import { setFunBtnShow } from "../common/windowButtons";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { RuneCtrl } from "./RuneCtrl";
import { RuneModel } from "./RuneModel";
import { RuneResolveItem } from "./RuneResolveItem";
import { essenceOf, isOnlyForResolving, resolvable } from "./resolving";
import { isCoreRune, RUNE_BAG } from "./slots";
import { BAR_WINDOWS } from "./ui/parts";
import { RuneResolveViewUI } from "./ui/RuneResolveViewUI";

const ESSENCE = 91740001;
const COOL_DOWN = 23003;
/**
 * The number under which the feature's window list loads RuneHintResolveAlert; the two must agree.
 */
const WARNING = 148;
const SECOND = 1000;
const [AUTO, ...WITH_AUTO] = [0, 1, 2];

/** Breaks runes down into essence. */
export class RuneResolveAlert extends RuneResolveViewUI {
  /**
   * Milliseconds left to wait, where 1 or less means free. A table value of 3000 is stored as 3001
   * and falls through 2001 and 1001 to 1, where the timer stops.
   */
  private coolDown = 0;

  protected override initialize(): void {
    super.initialize();
    this.runeList.itemRender = RuneResolveItem;
    this.runeList.hCount = 2;
    this.runeList.spaceX = this.runeList.spaceY = 10;
    this.runeList.fadeInTween = false;
    this.propImg.skin = getIconById(ESSENCE, true);
    this.fjBtn.skin = "fuwen/btn_fuwen_fj_1.png";
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const [i, toggle] of this.toggles.entries()) this.addAutoListener(toggle, "click", this, () => this.turned(i));
    this.addAutoListener(this.oneKeyBtn, "click", this, this.resolve);
    this.addAutoListener(dispatcher, "updateResolveItems", this, this.count);
    this.addAutoListener(dispatcher, "RUNE_RESOLVE_SUCCEED", this, this.resolved);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.bagChanged);
  }

  override onOpened(): void {
    super.onOpened();
    setFunBtnShow([this.xqBtn, this.fjBtn, this.zlBtn], BAR_WINDOWS, this.btnFuncCon);
    for (const [i, toggle] of this.toggles.entries()) toggle.selected = RuneModel.instance.rflags.includes(i);
    this.timerLoop(SECOND, this, () => {
      if (this.coolDown > 1) this.coolDown -= SECOND;
    });
    this.build();
  }

  override onClosed(type?: string): void {
    this.coolDown = 0;
    super.onClosed(type);
  }

  private get toggles() {
    return [this.pitchBtn_0, this.pitchBtn_1, this.pitchBtn_2, this.pitchBtn_3, this.pitchBtn_4];
  }

  private build(): void {
    const model = RuneModel.instance;
    const isInlaid = (type: number): boolean =>
      !!(model.commonPitTypeRecode.get(type) || model.specialPitTypeRecode.get(type));
    const rows = resolvable(BagModel.instance.getItemsByBagId(RUNE_BAG) ?? [], isInlaid);
    // The map must be replaced before the rows get their data, because setData makes filtered rows
    // enter themselves into it. Later, their entries would be lost.
    model.resolveList = new Map();
    this.runeList.datas = rows;
    this.noImg.visible = rows.length === 0;
    this.count();
  }

  /** Some may have been resolved by themselves. */
  private bagChanged(): void {
    const shown = this.runeList.datas as readonly ItemRecord[];
    // Rebuilding drops choices made by hand, so an update that takes no shown uid away leaves the
    // list alone.
    if (shown.some(([, , uid]) => !BagModel.instance.getItemByBagIdUid(RUNE_BAG, uid))) this.build();
  }

  private count(): void {
    let sum = 0;
    for (const [uid, units] of RuneModel.instance.resolveList) {
      const record = units > 0 ? BagModel.instance.getItemByBagIdUid(RUNE_BAG, uid) : null;
      // What is only there to be resolved goes as a whole stack, so its record's count is used.
      // Other runes count by chosen units: 3 units yielding 2 each add 6.
      if (record) sum += essenceOf(record[0], isOnlyForResolving(record[0]) ? record[1] : units);
    }
    this.propTxt.text = `${sum}`;
  }

  /** A check box turns itself when it is tapped; the automatic one takes the plain colours along. */
  private turned(index: number): void {
    const model = RuneModel.instance;
    const isOn = this.toggles[index]?.selected ?? false;
    // Taking the index out before adding it keeps a flag from being listed twice.
    const others = model.rflags.filter((flag) => flag !== index);
    model.rflags = isOn ? [...others, index] : others;
    model.resolveList = new Map();
    GlobalData.dispatcher.event("setCheck");
    RuneCtrl.instance.setResolveRuneFlag([model.rflags]);
    this.count();
    if (index !== AUTO || !isOn) return;
    RuneCtrl.instance.autoResolveRune();
    // Setting selected by code brings no click, so turned() is called by hand. From no filters, a
    // tap on the automatic one gives [0], then [0, 1], then [0, 1, 2]. The calls go no deeper, as
    // neither colour is AUTO.
    for (const colour of WITH_AUTO) {
      const toggle = this.toggles[colour];
      if (!toggle || toggle.selected) continue;
      toggle.selected = true;
      this.turned(colour);
    }
  }

  private resolve(): void {
    if (this.coolDown > 1) {
      SystemNoticeManager.instance.addNotice(`冷却中，请${Math.floor(this.coolDown / SECOND)}s后再试`, true);
      return;
    }
    // Rows that were chosen and let go again leave a 0 behind in the map, which must not be sent.
    const units = [...RuneModel.instance.resolveList].filter(([, count]) => count > 0).sort(([a], [b]) => a - b);
    const cores = units
      .map(([uid]) => BagModel.instance.getItemByBagIdUid(RUNE_BAG, uid)?.[0] ?? 0)
      .filter((id) => id > 0 && isCoreRune(id));
    // With a core rune among the units nothing is resolved from here; the dialog receives the
    // units and the core ids instead.
    if (cores.length > 0) WindowManager.instance.openDialog(WARNING, [units, cores]);
    else RuneCtrl.instance.resolveRune(units);
  }

  private resolved(): void {
    this.coolDown = (BlendCfg.instance.getIntParam(COOL_DOWN)?.[0] ?? 0) + 1;
    this.build();
  }
}
