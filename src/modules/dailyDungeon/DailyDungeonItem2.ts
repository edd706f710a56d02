import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { COLOR_GREEN, COLOR_RED, getColorByQuality } from "../common/colours";
import { goldNotEnoughAlert } from "../common/costs";
import { BlendCfg } from "../config/BlendCfg";
import { ShilianCfg } from "../config/ShilianCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { checkUseTicketBySceneId } from "../dungeon/DungeonUtil";
import type { TimesRow } from "../dungeon/messages";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BOUND_INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { DailyDungeonModel } from "./DailyDungeonModel";
import { type DailyCopy, dailyCopies } from "./dailyCopies";
import { type CopyOfDay, DailyDungeonItem1UI } from "./ui/DailyDungeonItem1UI";

const DIFFICULTIES = 10333;
const DIFFICULTY_DIALOG = 58;
const NUMERALS = "零一二三四五六七八九十";

/** One of the copies that bring material: what it gives, how often it is still open, and the way in. */
export class DailyDungeonItem2 extends DailyDungeonItem1UI {
  private copy: DailyCopy | undefined;

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.nameText.style, { color: "#ffd592", fontSize: 28, bold: true });
    Object.assign(this.petTimesTxt.style, { color: "#b8bfc9", fontSize: 20, align: "center" });
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["DUNGEON_TIMES_UPDATE", "FUNC_OPEN_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.timesUpdate);
    }
    this.addAutoListener(this.petChallengeBtn, "click", this, this.enterOrSweep);
    this.addAutoListener(this.lookBtn, "click", this, () => {
      if (this.times) WindowManager.instance.openDialog(DIFFICULTY_DIALOG, this.times);
    });
    this.addAutoListener(this.helpBtn, "click", this, () => {
      if (this.copy?.rule) ruleHelp(this.copy.rule);
    });
  }

  override setData(value: CopyOfDay | null): void {
    super.setData(value);
    this.copy = dailyCopies.get(value?.[0] ?? 0);
    this.bgImg.skin = `resources/icon/lilian/${value?.[0]}.png`;
    this.helpBtn.visible = !!this.copy?.rule;
    this.timesUpdate();
  }

  private get times(): TimesRow | undefined {
    return DungeonModel.instance.timesTable?.get(this.copy?.mapId ?? 0);
  }

  /** The first attempt of a day is fought; what a player has won once he can sweep from then on. */
  private get isSwept(): boolean {
    const [, , , , , , left = 0, sweeps = 0, , passed = false] = this.times ?? [];
    return passed && left <= sweeps;
  }

  /** What the next sweep costs. */
  private get _coinNum(): number {
    const [mapId = 0, , , , , , left = 0, sweeps = 0] = this.times ?? [];
    return DailyDungeonModel.instance.getNum(mapId, sweeps - left, sweeps)[0];
  }

  private timesUpdate(): void {
    const { times, copy } = this;
    if (!times || !copy?.material) return;
    const [, difficulty, , , stars, , left] = times;
    const level = BlendCfg.instance.getStringParam(DIFFICULTIES)?.[difficulty - 1] ?? "";
    const colour = getColorByQuality(difficulty + 1);
    this.nameText.innerHTML = `${copy.material.name}<span style="color:${colour}">(${level}·${NUMERALS[stars]}星)</span>`;
    const rewards = ShilianCfg.instance.getCfgByLv(difficulty)?.[copy.material.reward] ?? [];
    for (const [i, item] of [this.item1, this.item2, this.item3, this.item4].entries()) {
      const [id, count] = rewards[i] ?? [0, 0];
      item.visible = id > 0;
      if (id > 0) item.dataSource = [id, count, 0, null];
    }
    this.petChallengeBtn.label = this.isSwept ? "扫荡" : "挑战";
    this.petChallengeBtn.disabled = left <= 0;
    const price = this.isSwept && left > 0 ? `　${this._coinNum}绑元` : "";
    this.petTimesTxt.innerHTML = `剩余<span style="color:${left > 0 ? COLOR_GREEN : COLOR_RED}">${left}</span>次${price}`;
  }

  private enterOrSweep(): void {
    const { copy, times } = this;
    if (!copy || !times) return;
    const functions = FuncOpenModel.instance;
    if (!functions.getFuncNeedShow(copy.funcId)) {
      SystemNoticeManager.instance.addNotice(functions.getFuncOpenTipById(copy.funcId), true);
    } else if (!this.isSwept) {
      if (checkUseTicketBySceneId(copy.mapId)) return;
      DailyDungeonModel.instance.markPlayed(copy.mapId);
      void DungeonCtrl.instance.reqEnterScene(copy.mapId, times[1]);
    } else if (PlayerModel.instance.getCurrencyById(BOUND_INGOT) < this._coinNum) goldNotEnoughAlert();
    else DungeonCtrl.instance.sweepCopy(copy.mapId);
  }
}
