/*
 * Shows name, head and life of the two fighters during a duel. DungeonModel gives their ids, and
 * whenever humans are added to the scene the roles are looked up again. From then on a
 * LifeFollower per fighter reports the share of life, which goes to the bar and the percentage.
 * The order of the ids decides the slot, so the first id is drawn at slot 1.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Text } from "../../engine/text/Text";
import type { Image } from "../../engine/ui/Image";
import { GameCenter } from "../../game/GameCenter";
import { setHeadIcon, setHeadIconMask } from "../common/heads";
import { DungeonModel } from "../dungeon/DungeonModel";
import { LifeFollower } from "../targetBar/LifeFollower";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { ArenaHeadWidgetUI } from "./ui/ArenaHeadWidgetUI";

const MAIN_UI = 3;
const BELOW_TOP = 158;
/** The button that unfolds them stands at the left. */
const BESIDE_ENTRIES = 36;
const HEAD = [50.5, 50.5, 48] as const;

/** The two who fight a duel, with their lives. */
export class ArenaHeadWidget extends ArenaHeadWidgetUI {
  private bars: readonly ProgressBarCtrl[] = [];
  private readonly followers = [1, 2].map((slot) => new LifeFollower((share) => this.setLife(slot, share)));

  /**
   * Reaches the numbered parts of the layout: "lifeBar" and 2 give lifeBar2. Slots count from 1,
   * and the cast hides a wrong name from the compiler.
   */
  private at<T>(name: string, slot: number): T {
    return (this as unknown as Readonly<Record<string, T>>)[`${name}${slot}`] as T;
  }

  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
    this.centerX = BESIDE_ENTRIES;
    this.top = DeviceInfoManager.getTopSafeValue() + BELOW_TOP;
    this.bars = [1, 2].map((slot) => {
      setHeadIconMask(this.at<Image>("headIcon", slot), ...HEAD);
      const bar = this.at<Image>("lifeBar", slot);
      return ProgressBarCtrl.createProgressBar(bar, bar.width);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SCENE_ADD_HUMANS", this, this.update);
    // The fighters may already be in the scene, in which case no event would come for them.
    this.update();
  }

  protected override removeListeners(): void {
    // Lets go of the roles, so that they no longer drive a widget that is not listening.
    for (const follower of this.followers) follower.follow(null);
    super.removeListeners();
  }

  private update(): void {
    // Here i counts from 0 like the followers, while the layout's names need i + 1.
    for (const [i, id] of (DungeonModel.instance.pvpRoleIds ?? []).entries()) {
      const role = GameCenter.instance.getRole(id);
      // A role that is not in the scene releases the follower; name and head keep what they last
      // showed.
      this.followers[i]?.follow(role ?? null);
      if (!role) continue;
      this.at<Text>("nameTxt", i + 1).text = role.property.get("name") ?? "";
      setHeadIcon(this.at<Image>("headIcon", i + 1), role.property.get("occ") ?? 1, 0, false);
    }
  }

  private setLife(slot: number, share: number): void {
    const bar = this.bars[slot - 1];
    if (bar) bar.value = share;
    // Rounding up keeps a living fighter from reading 0%: a share of 0.004 gives 1%.
    this.at<Text>("lifeTxt", slot).text = `${Math.ceil(share * 100)}%`;
  }
}
