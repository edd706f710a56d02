/*
 * Presents the treasure hunt, in which the player picks one special and two big prizes and spends
 * keys on draws. Choices and draws go out through MergeCtrl and change nothing here at the press;
 * the view follows when MergeModel raises MERGE_XUN_BAO_INFO_REPLY or the bag changes. A draw
 * needs the full choice first, then enough keys, and is cut down to the number the keys pay for.
 * Costs, label and lights rest on the same division of keys held by keys per draw.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ruleHelp } from "../common/alerts";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { creatEff } from "../common/creatEff";
import { formatItemData } from "../common/items";
import { updateCdTxt } from "../common/timeFormats";
import { openAlert, type Prize } from "../commonAlert/openAlert";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { MergeCtrl } from "./MergeCtrl";
import { MergeModel } from "./MergeModel";
import { MergeXunBaoViewUI, PrizeCellUI } from "./ui/MergeXunBaoUI";

const LACKING = 106;
const PREVIEW = 551;
const CHOICE = 553;
const RULES = 769;
const SECOND = 1000;
const LAST_LIGHT = 15;
const [SHOWN, SPACE, MOST] = [5, 20, 10];
const LUCK_WIDTH = 460;

class PrizeCell extends PrizeCellUI {
  override setData(item: ItemRecord | null): void {
    super.setData(item);
    if (item) this.item.dataSource = item;
  }
}

/**
 * A function and not a constant, so the table is read when it is needed and not while the modules
 * load.
 */
const rows = () => DataCfg.rows("merge_xunbao");

/** Keys lead to treasures; the best of them the player has chosen himself. */
export class MergeXunBaoPanel extends MergeXunBaoViewUI {
  private readonly lights = [creatEff(null, "btnLight", LAST_LIGHT), creatEff(null, "btnLight", LAST_LIGHT)] as const;

  protected override initialize(): void {
    super.initialize();
    const [first] = rows();
    for (const [list, shown, speed] of [
      [this.top_list, first?.awardShow1 ?? [], 1],
      [this.bottom_list, first?.awardShow2 ?? [], -1],
    ] as const) {
      // Both lists share one layout and differ in the sign of the speed, which sends them opposite
      // ways.
      Object.assign(list, { scrollDir: 2, space: SPACE, count: SHOWN, moveSpeed: speed });
      list.setItemRender(PrizeCell);
      // Reversing works in place, so a copy is turned round and the array from formatItemData
      // stays as it was.
      list.datas = [...formatItemData(shown)].reverse();
    }
    for (const [i, button] of [this.goBtn0, this.goBtn1].entries()) {
      const light = this.lights[i];
      if (!light) continue;
      // The light lies on top of the button as its child; with the mouse off it doesn't take the
      // presses meant for the button.
      light.pos(-5, -9).scale(1.17, 1).mouseEnabled = false;
      button.addChild(light);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "MERGE_XUN_BAO_INFO_REPLY", this, this.updateView);
    // Keys are items in the bag, so any change there can alter costs, label and lights.
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateView);
    this.addAutoListener(dispatcher, "MERGE_XUNBAO_LOG_REPLY", this, this.updateLog);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULES));
    this.addAutoListener(this.prewBtn, "click", this, this.onPrewBtnClick);
    this.addAutoListener(this.addBtn0, "click", this, this.chooseSpecial);
    // Both big slots open the same window, since the two prizes are chosen and sent together.
    for (const button of [this.addBtn1, this.addBtn2]) this.addAutoListener(button, "click", this, this.chooseBig);
    this.addAutoListener(this.goBtn0, "click", this, this.draw, [1]);
    // Ten is the upper bound here; draw lowers it to what the keys allow.
    this.addAutoListener(this.goBtn1, "click", this, this.draw, [MOST]);
    this.timerLoop(SECOND, this, this.showEnd);
  }

  protected override removeListeners(): void {
    // Ends the countdown loop begun in addListeners, named by the same caller and method.
    this.clearTimer(this, this.showEnd);
    super.removeListeners();
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = "合服寻宝";
    super.onOpened();
    this.strip.show(this.panelId);
    MergeCtrl.instance.askHunt();
    this.updateView();
    this.updateLog();
    this.showEnd();
  }

  private get held(): number {
    return BagModel.instance.getItemCountById(MergeModel.instance.key[0]);
  }

  // ---- what is chosen

  private chooseSpecial(): void {
    openAlert(CHOICE, {
      chooseArr: rows().findLast(({ specialAward }) => specialAward.length > 0)?.specialAward ?? [],
      title: "特奖选择",
      descTop: "请选择心仪的道具作为寻宝特奖",
      gettedCountFunc: ([itemId]) => MergeModel.instance.gettedXunBaoBigAwardCount(itemId),
      // When nothing was picked the prize is undefined and no choice is sent.
      chooseFunc: ([prize]) => prize && MergeCtrl.instance.chooseSpecial(prize[0]),
    });
  }

  private chooseBig(): void {
    openAlert(CHOICE, {
      chooseArr: rows().findLast(({ bigAward }) => bigAward.length > 0)?.bigAward ?? [],
      chooseLimitCount: 2,
      title: "大奖选择",
      descTop: "请选择下方奖励中的两项，作为寻宝大奖",
      // Leaves out prizes won up to their limit. MergeModel drops these from bigAward by the same
      // rule, so choosing one would not complete the choice.
      filterTurnGetFunc: (prizes) => prizes.filter(([itemId]) => !MergeModel.instance.isUsedUp(itemId)),
      gettedCountFunc: ([itemId]) => MergeModel.instance.gettedXunBaoBigAwardCount(itemId),
      chooseFunc: (prizes) => MergeCtrl.instance.chooseBig(prizes.map(([itemId]) => itemId)),
    });
  }

  /**
   * Opens at most one choice window, the special one first, and answers from the values read at
   * the start. Choosing there doesn't resume the draw, so the button has to be pressed again.
   */
  private checkAward(): boolean {
    const { speciaAward, bigAward } = MergeModel.instance;
    if (speciaAward <= 0) this.chooseSpecial();
    else if (bigAward.length < 2) this.chooseBig();
    return speciaAward > 0 && bigAward.length >= 2;
  }

  private onPrewBtnClick(): void {
    // Takes the first list that isn't empty, so each kind of prize comes from a single row and
    // isn't repeated for the others.
    const firstOf = (lists: readonly (readonly Prize[])[]): readonly Prize[] =>
      lists.find((list) => list.length > 0) ?? [];
    const prizes = [
      ...firstOf(rows().map(({ specialAward }) => specialAward)),
      ...firstOf(rows().map(({ bigAward }) => bigAward)),
      ...firstOf(rows().map(({ award }) => award)),
    ];
    openAlert(PREVIEW, [prizes.map(([itemId, count]): ItemRecord => [itemId, count, 0, null]), "奖励预览", 1]);
  }

  // ---- draws

  private draw(times: number): void {
    if (!this.checkAward()) return;
    const { held } = this;
    const [itemId, count] = MergeModel.instance.key;
    const affordable = Math.floor(held / count);
    // The single draw needs one affordable draw, the larger one only two. At 1 key per draw, 3
    // keys let the larger button through, and 3 draws are sent. With 1 key the dialog opens
    // instead and names 2 - 1 = 1 key as lacking.
    if (affordable < Math.min(times, 2)) {
      WindowManager.instance.openDialog(LACKING, [itemId, Math.max(1, count * Math.min(times, 2) - held), false]);
      return;
    }
    MergeCtrl.instance.publicMergeXunBaoTurn(Math.min(times, affordable));
  }

  // ---- what is shown

  private updateView(): void {
    const { speciaAward, bigAward, xunBaoLucky, key } = MergeModel.instance;
    // Index 0 is the special prize, 1 and 2 are the big ones; 0 marks a slot without a choice.
    const chosen = [speciaAward, bigAward[0] ?? 0, bigAward[1] ?? 0];
    const slots = [this.item0, this.item1, this.item2];
    for (const [i, button] of [this.addBtn0, this.addBtn1, this.addBtn2].entries()) {
      const itemId = chosen[i] ?? 0;
      const slot = slots[i];
      // The button only turns transparent: its visible flag and its click listener stay as they
      // are, while the slot is switched by visible.
      button.alpha = itemId > 0 ? 0 : 1;
      if (!slot) continue;
      slot.visible = itemId > 0;
      if (itemId > 0) slot.dataSource = this.getAwardItem(itemId, i === 0);
    }
    // The upper grade of the last row is the full luck. The fallback of 1 keeps the division below
    // from dividing by 0 when the table is empty.
    const most = rows().at(-1)?.grade[1] ?? 1;
    this.txtLucky.text = `幸运值：${xunBaoLucky}/${most}`;
    // Luck of 50 out of 200 gives 460 * 50 / 200 = 115. Luck above the top is capped at the full
    // 460, and the bar is at least 16 wide, even at 0.
    this.progressLucky.width = Math.max(16, (LUCK_WIDTH * Math.min(xunBaoLucky, most)) / most);
    this.showCosts(key);
    this.showEnd();
  }

  private getAwardItem(id: number, isSpecial: boolean): ItemRecord | null {
    const all = rows().flatMap(({ specialAward, bigAward }): readonly Prize[] => (isSpecial ? specialAward : bigAward));
    // Looks only among prizes of the wanted kind, so an id that exists solely as the other kind
    // gives null.
    const found = all.find(([itemId]) => itemId === id);
    return found ? [found[0], found[1], 0, null] : null;
  }

  private showCosts([itemId, count]: readonly [number, number]): void {
    const { held } = this;
    const affordable = Math.floor(held / count);
    // Below two affordable draws the full 10 are offered, otherwise as many as can be paid, up to
    // 10. At 2 keys per draw, 7 keys give 3 draws, shown as 7/6 in green, while 2 keys give 10
    // draws, shown as 2/20 in red.
    const several = affordable < 2 ? MOST : Math.min(affordable, MOST);
    for (const [slot, text, times] of [
      [this.costItem0, this.costTxt0, 1],
      [this.costItem1, this.costTxt1, several],
    ] as const) {
      slot.dataSource = [itemId, 1, 0, null];
      text.text = `${held}/${count * times}`;
      text.color = affordable >= times ? COLOR_GREEN : COLOR_RED;
    }
    this.goBtn1.label = `寻宝${several}次`;
    for (const [i, light] of this.lights.entries()) {
      // Light 0 lies on the single draw and needs one affordable draw, light 1 on the larger one
      // and needs two. Hidden lights are stopped, so they don't play on unseen.
      light.visible = affordable > i;
      if (light.visible) light.play();
      else light.stop();
    }
  }

  private updateLog(): void {
    // The log is null until its reply comes, and the ticker gets an empty list meanwhile.
    this.logTicker.texts = MergeModel.instance.xunbaoLog ?? [];
  }

  private showEnd(): void {
    updateCdTxt(this.txtCd, MergeModel.instance.xunBaoEndTime);
    // The label goes in front of the text just written, so the line above has to run first each
    // time.
    this.txtCd.text = `活动倒计时：${this.txtCd.text}`;
  }
}
