/*
 * Shows three kinds of stone and lets the player choose one to cut open. The chosen index decides
 * nearly everything: the row whose cost and prizes the base page uses, whether a clip plays before
 * the draw, and what stands in the middle. Events of the model lead to refresh() in the base page,
 * which calls show() here once there is a row. A press goes through the base page as well, which
 * calls animate() and later draw().
 */
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { CustomClip } from "../common/CustomClip";
import { getPropCountById } from "../common/costs";
import { OddsItem } from "../commonAlert/OddsRow";
import { ActivityCizhouIdentifyGameCtrl } from "./ActivityCizhouIdentifyGameCtrl";
import { ActivityCizhouIdentifyGameModel } from "./ActivityCizhouIdentifyGameModel";
import { FestivalDrawPage } from "./FestivalDrawPage";
import { ModelShow } from "./ModelShow";
import { LUCK_WIDTH } from "./ui/FestivalDrawUI";
import { KindCellUI } from "./ui/KindCellUI";

/**
 * SPECIAL is an index from 0, so it means the third and last cell. Cells stand STEP apart, at 0,
 * 222 and 444.
 */
const [KINDS, SPECIAL, STEP] = [3, 2, 222];
const [SPECIAL_ITEMS_X, SPECIAL_ITEMS_Y] = [[50, 574], 262];
/**
 * How long the draw waits while the clip plays.
 */
const BREAKING_MS = 800;
const SKIPS = "stoneJumpAni";

/** Stones of three kinds: the player cuts them open. The rarest may hide something to wear. */
export class ActivityCizhouIdentifyGamePanel extends FestivalDrawPage {
  protected readonly title = "盛典鉴宝";
  protected readonly rule = 902241;
  protected readonly background = "cizhou/bg_jianbao.jpg";
  private index = 0;
  private readonly cells: KindCellUI[] = [];
  /** The best that can be won at all stands beside the looks of the rarest kind. */
  private readonly specialItems: OddsItem[] = [];
  /**
   * Made in initialize(), as it needs the finished parts of the page.
   */
  private looks!: ModelShow;
  private breaking!: CustomClip;

  private get model(): ActivityCizhouIdentifyGameModel {
    return ActivityCizhouIdentifyGameModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.looks = new ModelShow(this);
    for (const x of SPECIAL_ITEMS_X) this.specialItems.push(this.addChild(OddsItem.create().pos(x, SPECIAL_ITEMS_Y)));
    this.breaking = CustomClip.createClip("eggClick", this.goEffect, false, false);
    // The clip takes no taps, so it doesn't block what lies beneath it.
    this.breaking.pos(-142, -142).mouseEnabled = false;
    this.breaking.visible = false;
    for (let i = 0; i < KINDS; i++) {
      const cell = KindCellUI.create();
      cell.barBg.visible = cell.imgProgress.visible = false;
      // Pictures are numbered from 1 while cells count from 0: the first cell takes
      // icon_jianbao_01.
      cell.icon.skin = `cizhoujianbao/icon_jianbao_0${i + 1}.png`;
      cell.on("click", this, () => this.choose(i));
      this.cells.push(this.kindBox.addChild(cell.pos(i * STEP, 2)));
    }
    // show() reads the same key back, and anything but "1" means that the clip is played.
    this.selectjump.on("change", this, () => deviceStorage.set(SKIPS, this.selectjump.selected ? "1" : "0"));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouIdentifyGameInfoUpdata", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouIdentifyGameLogsInfoUpdata", this, this.showWins);
  }

  protected get row() {
    // Null until the state has come or when the table has no such kind; the base page then leaves
    // everything as it is.
    return this.model.kinds[this.index] ?? null;
  }

  protected get end(): number {
    return this.model.endTime;
  }

  protected get wins() {
    return this.model.activityLogInfo;
  }

  protected ask(): void {
    ActivityCizhouIdentifyGameCtrl.instance.reqGetActicityLogInfo();
  }

  protected draw(count: number): void {
    // The draw may be made before the clip has ended, when the player changes the kind or leaves,
    // so it is stopped here.
    this.breaking.stop();
    this.breaking.visible = false;
    // The kind is read now and not at the press. Whoever changes the index must therefore let a
    // waiting draw go first, as choose() does.
    ActivityCizhouIdentifyGameCtrl.instance.reqActivityGameDrawReward(this.row?.id ?? 0, count);
  }

  protected override animate(): number {
    // The rarest kind has no clip; 0 makes the base page draw at once.
    if (this.index === SPECIAL) return 0;
    this.breaking.visible = true;
    this.breaking.play(0);
    return BREAKING_MS;
  }

  private choose(index: number): void {
    // What is being cut open is of the kind that was chosen then.
    this.fire();
    this.index = index;
    // Back to the first look, or the new kind would open at the place where the arrows had left
    // the old one.
    this.looks.reset();
    this.refresh();
  }

  protected show(): void {
    const { row, index } = this;
    if (!row) return;
    for (const [i, cell] of this.cells.entries()) {
      const kind = this.model.kinds[i];
      // A cell without a row or a cost counts item 0 instead of failing.
      const held = getPropCountById(kind?.cost[0]?.[0] ?? 0);
      cell.nameTxt.text = kind?.name ?? "";
      cell.labCount.text = `拥有${held}`;
      cell.dot.visible = held > 0;
      cell.chosenImg.visible = i === index;
    }
    const isSpecial = index === SPECIAL;
    this.selectjump.selected = deviceStorage.get(SKIPS) === "1";
    // The stone, its bubble and the box for skipping belong to the kinds with a clip; the rarest
    // shows its looks in their place.
    this.selectjump.visible = this.imgSton.visible = this.bubbleBox.visible = !isSpecial;
    this.imgSton.skin = `cizhoujianbao/icon_jianbao_0${index + 1}.png`;
    this.labBubble.text = row.text;
    // An empty list hides the model box. For the rarest kind this call also writes the title,
    // which is why the next line sets it for the other kinds only.
    this.looks.show(isSpecial ? row.bigaward : []);
    if (!isSpecial) this.descTitle.text = row.name;
    for (const [i, item] of this.specialItems.entries()) {
      // Taken from the last kind, whichever is chosen. A place without a prize stays hidden.
      const prize = this.model.kinds.at(-1)?.bigaward[i];
      item.visible = isSpecial && prize !== undefined;
      if (prize) item.setData([prize, ""]);
    }
    this.showRewards(row);
    const luck = this.model.getLcukyVal(row.id);
    // The label gives the luck as it is, while the bar rounds the width of one point up before it
    // multiplies. Were the bar 250 wide and the pool 200, a point would take 2 and the bar would
    // be full at 125.
    this.labLuck.text = `幸运值(${luck}/${row.luckyPool})`;
    // Full a little too early, as players know it.
    this.imgProgress.width = Math.min(LUCK_WIDTH, Math.ceil(LUCK_WIDTH / row.luckyPool) * luck);
    this.imgProgress.visible = luck > 0;
  }
}
