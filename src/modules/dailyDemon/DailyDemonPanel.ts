/*
 * Shows two tracks, minor monsters and bosses, each with its kills, next reward, claim button and
 * light. One showTrack draws both from the model, fed by the Track records that initialize builds.
 * Opening the panel asks the server for new figures and meanwhile draws the stored ones; the
 * update event then redraws. A claim click just sends a message, and the view follows once the
 * model has changed.
 */
import { GlobalData } from "../../base/GlobalData";
import type { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { ruleHelp } from "../common/alerts";
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { DailyDemonCfg } from "../config/DailyDemonCfg";
import type { BaseItem } from "../item/BaseItem";
import { styleText } from "../itemTip/comp/TipPart";
import { MissionModel } from "../mission/MissionModel";
import { capOf } from "./caps";
import { DailyDemonCtrl } from "./DailyDemonCtrl";
import { DailyDemonModel } from "./DailyDemonModel";
import { DailyDemonViewUI } from "./ui/DailyDemonViewUI";

const LAST_LIGHT = 15;
/** The slots stand around the middle of the panel. */
const [MIDDLE, STEP] = [379, 138];
const RULES = [20028, 20029] as const;

/**
 * The widgets of one kind, gathered so that the drawing code needs no branch for left and right or
 * minor and boss.
 */
interface Track {
  readonly kind: 0 | 1;
  readonly slots: readonly BaseItem[];
  readonly button: Button;
  readonly dot: Image;
  readonly kills: HTMLDivElement;
  readonly target: HTMLDivElement;
  readonly light: CustomClip;
}

/** What the player kills each day is paid for, grade by grade. */
export class DailyDemonPanel extends DailyDemonViewUI {
  /**
   * Field initialisers run after the base constructor, so initialize has to be called later than
   * construction: earlier, the lights would be undefined and the tracks would be reset to an empty
   * list.
   */
  private readonly lights = [creatEff(null, "btnLight", LAST_LIGHT), creatEff(null, "btnLight", LAST_LIGHT)] as const;
  private tracks: readonly Track[] = [];

  protected override initialize(): void {
    super.initialize();
    this.tracks = [
      {
        kind: 0,
        slots: [this.itemLeft1, this.itemLeft2, this.itemLeft3, this.itemLeft4],
        button: this.getBtn,
        dot: this.minorRP,
        kills: this.killNumberTxt,
        target: this.txtdescTarget,
        light: this.lights[0],
      },
      {
        kind: 1,
        slots: [this.itemRight1, this.itemRight2, this.itemRight3, this.itemRight4],
        button: this.getBossBtn,
        dot: this.bossRP,
        kills: this.killNumberTxtBoss,
        target: this.txtdescTargetBoss,
        light: this.lights[1],
      },
    ];
    for (const { kills, target, button, light } of this.tracks) {
      for (const text of [kills, target]) styleText(text, "#fffbcd", 24);
      target.style.align = "center";
      light.pos(0, -9).scale(1.08, 0.9);
      // The light lies over its button; without mouse input of its own it leaves the clicks to the
      // button.
      light.mouseEnabled = false;
      button.addChild(light);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.getBtn, "click", this, this.getRewords);
    this.addAutoListener(this.getBossBtn, "click", this, this.getBossRewords);
    this.addAutoListener(this.dailyRulerBtn, "click", this, this.openDailyRuler);
    this.addAutoListener(this.bossRulerBtn, "click", this, this.openBossRuler);
    for (const event of ["DAILY_DEMON_UPDATE", "PLAYER_BORN_LEV"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.refresh);
    }
  }

  override onOpened(): void {
    super.onOpened();
    DailyDemonCtrl.instance.getInfo();
    this.refresh();
  }

  private getRewords(): void {
    // The message takes a tuple of one int, hence the list around the kind.
    DailyDemonCtrl.instance.getXiangyaoReward([0]);
  }

  private getBossRewords(): void {
    DailyDemonCtrl.instance.getXiangyaoReward([1]);
  }

  private openDailyRuler(): void {
    ruleHelp(RULES[0]);
  }

  private openBossRuler(): void {
    ruleHelp(RULES[1]);
  }

  private refresh(): void {
    // Both tracks are redrawn on any event, since one message carries the figures of both.
    for (const track of this.tracks) this.showTrack(track);
  }

  private showTrack({ kind, slots, button, dot, kills, target, light }: Track): void {
    const model = DailyDemonModel.instance;
    const [killed, grade] = [model.killNumber[kind], model.grade[kind]];
    const [received, most] = [model.receivedTimes[kind], model.maxReceivedTimes?.[kind] ?? 0];
    // Null once the grade has passed the last configured one; the texts, slots and button below
    // each handle that case.
    const row = DailyDemonCfg.instance.rowOf(model.bornLv ?? 0, grade, kind);
    const canClaim = model.canClaim(kind);
    const cap = capOf(kind, MissionModel.instance.curLv);
    // With 12 kills, a need of 20 and a cap of 60 this reads 12/20 and at most 60 a day. Without a
    // row the cap takes the place of the need.
    kills.innerHTML = `今日击杀 <span style='color:#2be45c'>${killed}</span>/${row?.need ?? cap}（每日最多计${cap}）`;
    target.innerHTML = row ? `第${grade}档奖励，今日已领${received}/${most}` : "今日奖励已全部领取";
    this.showAwardItems(slots, row?.rewards ?? []);
    // The button stays visible but disabled while kills are lacking, and disappears when there is
    // no further reward or the day's claims are used up.
    button.visible = row !== null && received < most;
    button.disabled = !canClaim;
    dot.visible = light.visible = canClaim;
    if (canClaim) light.play();
    else light.stop();
  }

  private showAwardItems(slots: readonly BaseItem[], rewards: readonly (readonly [id: number, count: number])[]): void {
    // At most as many rewards as there are slots; further ones aren't shown.
    const shown = Math.min(slots.length, rewards.length);
    for (const [i, slot] of slots.entries()) {
      const reward = rewards[i];
      slot.visible = reward !== undefined;
      // Centres the visible slots: 4 rewards start at 379 - 2 * 138 = 103, 2 rewards at 241, a
      // single one at 310. Hidden slots are moved too, which doesn't matter.
      slot.x = MIDDLE + (i - shown / 2) * STEP;
      if (reward) slot.data = [reward[0], reward[1], 0, null];
    }
  }
}
