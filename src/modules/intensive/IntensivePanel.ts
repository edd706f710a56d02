/*
 * Shows how far the worn parts are strengthened, and what the next level of the chosen part gives
 * and costs. Levels come from the strengthening model, and its events, like those of bag and
 * money, lead to `update`, which redraws the whole panel. A click on either button goes through
 * `judgeCanUpgrade`, which lets the request out or offers the first thing that is missing. The
 * click itself changes no level here; new levels are read from the model when it announces them.
 */
import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { AttrUtil, calcAttr } from "../common/AttrUtil";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { setItemIcon } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { IntensiveCfg } from "../config/IntensiveCfg";
import { WindowManager } from "../core/WindowManager";
import { COPPER } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { MasterFrame } from "../stone/MasterFrame";
import { PARTS, type PartFace } from "../widgets/EquipParts";
import { IntensiveCtrl } from "./IntensiveCtrl";
import { IntensiveModel } from "./IntensiveModel";
import { IntensiveViewUI } from "./ui/IntensiveViewUI";

const ATTRIBUTES = 510;
const COLUMN_OF_ATTRS = 5;
const ONE_KEY_GUIDE = 32;
const LAST_LIGHT = 15;
const [ENOUGH, SHORT] = ["#6dba8a", "#ef432c"];

type Step = readonly [part: number, level: number];

/** Strengthens the parts of the body with stones and copper. */
export class IntensivePanel extends IntensiveViewUI {
  private readonly glow = creatEff(null, "btnLight", LAST_LIGHT);
  private masterFrames: readonly MasterFrame[] = [];
  /**
   * Set once a part has been picked after opening, so that later updates leave the player's own
   * choice alone.
   */
  private isChosen = false;

  private get model(): IntensiveModel {
    return IntensiveModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.masterFrames = [
      new MasterFrame(
        { frame: this.DSFrameImg, title: this.conTxt1, bar: this.progressBar, value: this.proTxt_1, dot: this.redImg },
        1,
      ),
      new MasterFrame(
        {
          frame: this.DSFrameImg2,
          title: this.conTxt2,
          bar: this.progressBar2,
          value: this.proTxt_2,
          dot: this.redImg2,
        },
        2,
      ),
    ];
    this.glow.pos(0, -9).scale(1.08, 1);
    this.glow.mouseEnabled = false;
    this.instenBtn.addChild(this.glow);
    // The list of parts asks this for each face it draws, so `refresh` in `update` is enough to
    // bring levels and dots up to date.
    this.parts.faceOf = (part) => this.faceOf(part);
    this.compPower.setAttCallBack(() => this.onViewClick());
    this.regGuideSpr(ONE_KEY_GUIDE, this.oneInstenBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const change of ["INTENSIVE_UPDATE", "UPGRADE_SUCCESS", "PURCHASE_REPLY"] as const) {
      this.addAutoListener(dispatcher, change, this, this.update);
    }
    // Strengthening costs both stones and copper, so these two events can come close together; the
    // redraw is put off instead of running inside each of them.
    for (const change of ["BAG_UPDATE", "PLAYER_UPDATE_MONEY"] as const) {
      this.addAutoListener(dispatcher, change, this, this.updateLater);
    }
    this.addAutoListener(dispatcher, "INTENSIVE_SUCCESS", this, this.playUpEff);
    this.addAutoListener(this.parts, "change", this, this.update);
    this.addAutoListener(this.instenBtn, "click", this, this.strengthen);
    this.addAutoListener(this.oneInstenBtn, "click", this, this.strengthenAll);
  }

  override onOpened(): void {
    super.onOpened();
    // Each opening chooses a part afresh, since the one that was best last time may no longer be
    // payable.
    this.isChosen = false;
    this.update();
  }

  private updateLater(): void {
    this.callLater(this.update);
  }

  private levelOf(part: number): number {
    return this.model.partLev.get(part) ?? 0;
  }

  /**
   * A part at level 0 shows no text, one at level 3 shows "3级". The dot means that its next level
   * can be paid now.
   */
  private faceOf(part: number): PartFace {
    const level = this.levelOf(part);
    return { text: level > 0 ? `${level}级` : "", hasDot: this.model.canPay(part) };
  }

  update(): void {
    const { parts } = this.parts;
    // The model's masters are empty until the first info, so the box stays hidden until there are
    // both worn parts and known levels.
    this.noEquipBox.visible = parts.length > 0 && this.model.levState.length > 0;
    this.emptyTxt.visible = parts.length === 0;
    // Leaving here also keeps `searchOne` from using up its single choice while the levels are
    // still unknown.
    if (!this.noEquipBox.visible) return;
    this.searchOne();
    this.parts.refresh();
    for (const frame of this.masterFrames) frame.show();
    this.compPower.setValue(this.model.atkNum);
    const canRise = parts.some((part) => this.model.canPay(part));
    // Dot and glow speak for any worn part that can be paid, not just the chosen one.
    this.rpImg.visible = this.glow.visible = canRise;
    if (canRise) this.glow.play();
    else this.glow.stop();
    // Has to follow the dot above, because it hides that dot again when the chosen part has no
    // further level and its button is gone.
    this.setResource();
  }

  /** Begins with the least strengthened part that can rise now. */
  private searchOne(): void {
    if (this.isChosen) return;
    this.isChosen = true;
    // The order runs over all parts the server told, worn or not, and places past its end give 0;
    // the filter leaves the worn ones, still from the lowest level up.
    const worn = PARTS.map((_, place) => this.model.getKeysArr(place)).filter((part) =>
      this.parts.parts.includes(part),
    );
    // With parts 1, 2 and 3 at levels 3, 0 and 1 the order is 2, 3, 1. If 2 cannot be paid but 3
    // can, 3 is chosen; if none can be paid, it is 2.
    const part = worn.find((each) => this.model.canPay(each)) ?? worn[0];
    if (part) this.parts.select(part);
  }

  /** What the next level of the chosen part gives and costs. */
  private setResource(): void {
    const part = this.parts.selected;
    const level = this.levelOf(part);
    const row = IntensiveCfg.instance.getCfgByPart(part, level);
    const gains = [this.upProNumTxt_1, this.upProNumTxt_2, this.upProNumTxt_3];
    AttrUtil.setAttrTxts(
      row,
      IntensiveCfg.instance.getCfgByPart(part, level + 1),
      [this.pro_1, this.pro_2, this.pro_3],
      [this.proNumTxt_1, this.proNumTxt_2, this.proNumTxt_3],
      [this.arrImg_1, this.arrImg_2, this.arrImg_3],
      gains,
      COLUMN_OF_ATTRS,
    );
    // Only filled texts get the plus sign; an attribute without a gain stays blank.
    for (const gain of gains) if (gain.text) gain.text = `+${gain.text}`;
    // A row without stones marks the highest level: the sign for it appears, and costs and buttons
    // vanish together.
    const [cost] = row?.stones ?? [];
    this.manjiText.visible = !cost;
    const { stoneImg, stoneTxt, goldImg, goldTxt, instenBtn, oneInstenBtn } = this;
    for (const piece of [stoneImg, stoneTxt, goldImg, goldTxt, instenBtn, oneInstenBtn]) piece.visible = !!cost;
    if (!cost || !row) {
      this.rpImg.visible = false;
      return;
    }
    setItemIcon(stoneImg, cost[0]);
    setItemIcon(goldImg, COPPER);
    // Stones and copper are brought into one shape of text, item and amount. One stone held of
    // four needed gives "1/4" in the colour for a shortage; four of four already counts as enough.
    for (const [text, itemId, needed] of [[stoneTxt, ...cost] as const, [goldTxt, COPPER, row.copper] as const]) {
      const held = getPropCountById(itemId);
      text.text = `${bigNumToString(held)}/${bigNumToString(needed)}`;
      text.color = held >= needed ? ENOUGH : SHORT;
    }
  }

  private strengthen(): void {
    const part = this.parts.selected;
    if (this.judgeCanUpgrade(0)) IntensiveCtrl.instance.upGrade(part);
  }

  private strengthenAll(): void {
    if (this.judgeCanUpgrade(1)) IntensiveCtrl.instance.oneKeyUpGrade();
  }

  /** Type 0 asks for the chosen part, type 1 for the least strengthened one. What is missing is offered. */
  private judgeCanUpgrade(type: 0 | 1): boolean {
    const steps = this.parts.parts.map((part): Step => [part, this.levelOf(part)]);
    // The strict comparison keeps the earlier part when levels are equal. The start value of part
    // 1 at level 0 serves only when nothing is worn, where reducing an empty list would otherwise
    // throw.
    const lowest = steps.reduce((a, b) => (b[1] < a[1] ? b : a), steps[0] ?? [1, 0]);
    const [part, level] = type === 0 ? ([this.parts.selected, this.levelOf(this.parts.selected)] as const) : lowest;
    const row = IntensiveCfg.instance.getCfgByPart(part, level);
    const [stones] = row?.stones ?? [];
    // At the highest level there is nothing to pay, so the answer is no and no offer opens.
    if (!row || !stones) return false;
    const costs = [stones, [COPPER, row.copper] as const];
    // Only the first shortage is offered, so this order decides which one: stones first for a
    // single part, copper first for all.
    if (type === 1) costs.reverse();
    const short = costs.find(([itemId, needed]) => getPropCountById(itemId) < needed);
    // For a single part the offer names the exact gap, such as 3 when 1 of 4 is held. For all
    // parts the count is 1 whatever the gap.
    if (short) openLackPropAlert(short[0], type === 1 ? 1 : short[1] - getPropCountById(short[0]));
    return !short;
  }

  /**
   * A 0 stands for the chosen part, as the reply to a single upgrade names none; a list comes from
   * strengthening all.
   */
  private playUpEff(raised: 0 | readonly number[]): void {
    this.parts.celebrate(raised === 0 ? [this.parts.selected] : raised);
  }

  /** All that strengthening gives. */
  private onViewClick(): void {
    const cfg = IntensiveCfg.instance;
    // Only the first master counts towards the total. Before the first info its level is taken as
    // 0.
    const [master] = this.model.levState[0] ?? [0];
    const rows = PlayerModel.instance.equipsDic.keys.map((part) => cfg.getCfgByPart(part, this.levelOf(part)));
    // Adds up the present row of each worn part and the master's row, beginning with an empty
    // total; a missing row adds nothing.
    const sum = [...rows, cfg.getCfgBy_DASHI_Lev(master)].reduce(
      (total, row) => calcAttr(total, row?.attrs ?? []),
      calcAttr([], []),
    );
    WindowManager.instance.openDialog(ATTRIBUTES, ["强化属性", sum.sort(([a], [b]) => a - b), null]);
  }
}
