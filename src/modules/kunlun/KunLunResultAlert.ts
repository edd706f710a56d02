/*
 * Shows the final rewards in a centred list and counts down on the button until the dialog closes
 * by itself. setOpenParam has to come before onOpened, as it sets the seconds that the first tick
 * shows. The button and the countdown both end in close, and onClosed then asks to leave the scene
 * if the player is still at the party.
 */
import { SceneUtil } from "../../game/scene/SceneUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { KunLunItme } from "./KunLunItme";
import { KunLunResultAlertUI } from "./ui/KunLunResultAlertUI";

const LEAVES_BY_ITSELF = 10303;
const SECOND = 1000;
const [A_LINE, STEP, GAP, FULL] = [4, 108, 8, 424];

/** What the party has given in all. Whoever closes it leaves. */
export class KunLunResultAlert extends KunLunResultAlertUI {
  private readonly list = CustomList.create("v", 0, 0, 520, 230, KunLunItme, GAP, A_LINE) as CustomList<ItemRecord>;
  private secondsLeft = 0;

  protected override initialize(): void {
    super.initialize();
    this.list.spaceY = 30;
    this.spAward.addChild(this.list);
    this.okBtn?.on("click", this, () => this.close());
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  protected override setOpenParam(items: readonly ItemRecord[] | null): void {
    const shown = items ?? [];
    this.list.datas = shown;
    // Fewer than four items shrink the list so that it can be centred: three give 3 * 108 - 8 =
    // 316 and x -158. None would give -8, hence the floor of 0.
    this.list.width = shown.length < A_LINE ? Math.max(0, shown.length * STEP - GAP) : FULL;
    this.list.x = -this.list.width / 2;
    // The parameter is in milliseconds: 10000 starts the button at 10. If it is missing, the count
    // starts at 0 and the dialog closes one second after opening.
    this.secondsLeft = (BlendCfg.instance.getIntParam(LEAVES_BY_ITSELF)?.[0] ?? 0) / SECOND;
  }

  override onOpened(): void {
    super.onOpened();
    this.timerLoop(SECOND, this, this.tick);
    this.tick();
  }

  /** Who has left by himself meanwhile stays where he is. */
  override onClosed(type?: string): void {
    super.onClosed(type);
    if (SceneUtil.isBathingParty) void DungeonCtrl.instance.reqEnterScene(0);
  }

  private tick(): void {
    this.okBtn.label = `确定(${this.secondsLeft})`;
    if (this.secondsLeft < 0) this.close();
    else this.secondsLeft--;
  }
}
