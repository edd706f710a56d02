/*
 * Shows one daily task with its two rewards and its progress, and offers either to claim it or to
 * go where it can be done. A claim leaves this row's place and index with the model and
 * ItemRenderNoticeManager, then asks the server through MagicPositionCtrl. The row isn't changed
 * by the click itself; it takes a new look when setData is called again.
 */
import { creatEff } from "../common/creatEff";
import { setItemIcon } from "../common/items";
import { XianweiTaskCfg } from "../config/XianweiTaskCfg";
import { WindowManager } from "../core/WindowManager";
import { EXPERIENCE } from "../player/currencies";
import { ItemRenderNoticeManager } from "../widgets/ItemRenderNoticeManager";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { MagicPositionCtrl } from "./MagicPositionCtrl";
import { MagicPositionModel } from "./MagicPositionModel";
import { CLAIMABLE, type TaskRecord } from "./messages";
import { MagicPositionItemUI } from "./ui/MagicPositionItemUI";

const LAST_LIGHT = 15;
const BAR_WIDTH = 266;
const MISSING_ITEM = 106;
/**
 * A link with this value opens a dialog instead of leading to a screen.
 */
const TO_EXPERIENCE = -1;

/**
 * Colours and background for a task that can be claimed, and below for one that can't yet.
 */
const DONE = { ground: "01", prestige: "#ffebab", text: "#fff4d1", progress: "#2f2519" };
const UNDER_WAY = { ground: "02", prestige: "#b6dbac", text: "#3c4c39", progress: "#ffffff" };

/** Something to do today for prestige. */
export class MagicPositionItem extends MagicPositionItemUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private bar!: ProgressBarCtrl;

  protected override initialize(): void {
    super.initialize();
    // Made after super.initialize because it needs the layout's picture and text.
    this.bar = ProgressBarCtrl.createProgressBar(this.progressImg, BAR_WIDTH, this.showProgress);
    this.light.pos(-5, -9).scale(0.7, 0.9);
    // The light lies over the button and would otherwise take part in its clicks.
    this.light.mouseEnabled = false;
    this.getBtn.addChild(this.light);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.getBtn, "click", this, this.claim);
    this.addAutoListener(this.goBtn, "click", this, this.go);
  }

  override setData(task: TaskRecord | null): void {
    super.setData(task);
    const row = task && XianweiTaskCfg.instance.getXianweiTaskDataById(task[0]);
    if (!row) return;
    const [, state, progress] = task;
    const isDone = state === CLAIMABLE;
    // The first reward is the prestige, the second a currency; a missing one counts as item 0 with
    // amount 0.
    const [[prestige, points] = [0, 0], [currency, amount] = [0, 0]] = row.rewards;
    this.teskName.text = row.text;
    setItemIcon(this.achieveImg, prestige);
    this.achieveValue.text = `${points}`;
    setItemIcon(this.goldImg, currency);
    this.goldNum.text = `${amount}`;
    // A task needing just one step goes by its state, so it reads 0 or 1 whatever progress says.
    // For others a negative progress counts as 0: with -1 of 5 the bar stands at 0.
    this.bar.setProgress(row.need === 1 ? Number(isDone) : Math.max(0, progress), row.need);
    const look = isDone ? DONE : UNDER_WAY;
    this.bgImg.skin = `job_position/floor_fenghao_renwu${look.ground}.png`;
    this.achieveValue.color = look.prestige;
    this.teskName.color = look.text;
    this.showProgress.color = look.progress;
    this.getBtn.visible = isDone;
    this.goBtn.visible = !isDone;
    // Rows can be given another task, so the light has to be stopped as well as started.
    if (isDone) this.light.play();
    else this.light.stop();
  }

  private claim(): void {
    // While another row's award is still playing a claim is ignored, because index and showPoint
    // hold one row at a time.
    const rows = ItemRenderNoticeManager.instance;
    if (!this.data || rows.isPlaying) return;
    // The row's upper left corner in global coordinates. It and the index are set before the
    // request, so they are there when the answer comes.
    MagicPositionModel.Instance.showPoint = this.localToGlobal({ x: 0, y: 0 });
    rows.index = this.index;
    MagicPositionCtrl.instance.getTaskAward(this.data[0]);
  }

  private go(): void {
    // No task, no row and no link all end up as 0, and the button then does nothing.
    const [link = 0] = XianweiTaskCfg.instance.getXianweiTaskDataById(this.data?.[0] ?? 0)?.link ?? [];
    // Opens the dialog for a missing item with experience as that item; other links are passed on
    // as action ids.
    if (link === TO_EXPERIENCE) WindowManager.instance.openDialog(MISSING_ITEM, [EXPERIENCE, 0, true]);
    else if (link !== 0) WindowManager.instance.openByActionId(link);
  }
}
