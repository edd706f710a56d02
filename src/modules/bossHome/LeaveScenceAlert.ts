import { escapeHtml } from "../../engine/html/escapeHtml";
import { GameCenter } from "../../game/GameCenter";
import type { Dead } from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneCfg } from "../config/SceneCfg";
import { ReviveDial } from "../revive/ReviveDial";
import { LeaveSenceAlertUI } from "./ui/LeaveSenceAlertUI";

/** One lies there as long as on the nine floors, wherever one has fallen. */
const NINE_FLOORS = 2161;
const SECOND = 1000;
const KILLERS: Readonly<Record<number, string>> = { 1: "[玩家]", 2: "[BOSS]" };

const large = (colour: string, text: string): string => `<span style="color:${colour};font-size:28px">${text}</span>`;

/** Who has struck the own role down, and how long until it rises. */
export class LeaveScenceAlert extends LeaveSenceAlertUI {
  private dial!: ReviveDial;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    this.killInfoHtml.style.align = "center";
    this.tipTxt.text = "复活倒计时";
    this.dial = new ReviveDial(this, [353, 149], SECOND, () => this.close());
  }

  protected override setOpenParam(record: Dead | null): void {
    const [, , kind = 0, name = ""] = record ?? [];
    const killer = KILLERS[kind] ? `${KILLERS[kind]}${escapeHtml(name)}` : "";
    this.killInfoHtml.innerHTML = large("#ffffff", "您已被") + large("#ef432c", killer) + large("#ffffff", "击败");
  }

  override onOpened(): void {
    super.onOpened();
    this.dial.start(SceneCfg.instance.getCfgById(NINE_FLOORS)?.reviveMs ?? 0);
  }

  /** Whoever stands again, or has left, needs no new life. */
  override onClosed(type?: string): void {
    this.dial.stop();
    super.onClosed(type);
    if (GameCenter.instance.getMyRole()?.isDeath()) SceneCtrl.instance.reqRevive();
  }
}
