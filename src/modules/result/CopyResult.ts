import type { Sprite } from "../../engine/display/Sprite";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { formatItemData } from "../common/items";
import type { Ending } from "../dungeon/messages";
import { TipCompDescVO } from "../itemTip/comp/TipCompDescVO";
import { CommonResultDlgVO } from "./CommonResultDlgVO";
import { nextSteps } from "./nextSteps";
import { CompArtFontVO, CompBtnLeaveVO, CompNextBigRewardVO, CompSpaceVO, TypeLeave, TypeNext } from "./resultData";
import { resultMs } from "./resultMs";
import { resultStatistics } from "./resultStatistics";

interface WayOut {
  readonly label?: string;
  /** After so long it is taken by itself. */
  readonly ms?: number;
  readonly type?: number;
  /** False: the player stays where he is. */
  readonly isLeave?: boolean;
  readonly handler?: (() => void) | null;
}

/**
 * The end of a copy, told from top to bottom. A feature says in its `feature.ts` how victories in its copies read:
 *
 *     scenes: { 36: { won: ([, rewards]) => new CopyResult("胜利").reached("通关关数", "第3关").rewards(rewards).leave() } }
 */
export class CopyResult extends CommonResultDlgVO {
  /** How far the player has come, in large letters. */
  reached(heading: string, text: string, isRecord = false): this {
    return this.addComponent("CompTitleItem", heading).addComponent(
      "CompArtFont",
      CompArtFontVO.create(text, isRecord),
    );
  }

  /** Rich text. What players have typed must pass `escapeHtml` first. */
  says(html: string): this {
    return this.addComponent("CompDesc", TipCompDescVO.create(html));
  }

  space(height: number): this {
    return this.addComponent("CompSpace", CompSpaceVO.create(1, height));
  }

  /** Something that the copy's own feature has drawn, as wide as the screen. */
  part(sprite: Sprite): this {
    return this.addComponent("CompSpace", CompSpaceVO.create(1, sprite.height, sprite));
  }

  /** What the player's own units have done. */
  units(): this {
    return this.addComponent("CompUnitStatistcs", resultStatistics.getCompUnitStatistcsVO());
  }

  /** Without any there is no word of them. */
  rewards(items: Ending[1] = []): this {
    if (items.length === 0) return this;
    return this.addComponent("CompTitleItem", "获得奖励").addComponent("CompItemList", formatItemData(items));
  }

  nextBigReward(floors: number, picture?: string): this {
    return this.addComponent("CompNextBigReward", CompNextBigRewardVO.create(floors, picture));
  }

  /** What helps who has lost. */
  stronger(): this {
    const [hasWays, ways] = nextSteps.getStrongerData();
    if (hasWays) this.addComponent("CompStrongNew", ways);
    return this.addComponent("CompStrong", []);
  }

  leave({ label = "确认", ms = countdown(), type = TypeLeave, isLeave = true, handler = null }: WayOut = {}): this {
    const way = CompBtnLeaveVO.create(type, label, true, ms, handler);
    way.isLeave = isLeave;
    return this.addComponent("CompBtnLeave", [way]);
  }

  /** Who does nothing goes on climbing, up to the last floor. */
  leaveOrClimb(hasNextFloor: boolean): this {
    if (!hasNextFloor) return this.leave();
    return this.addComponent("CompBtnLeave", [
      CompBtnLeaveVO.create(TypeLeave, "确认", false, countdown()),
      CompBtnLeaveVO.create(TypeNext, "下一层", true, countdown()),
    ]);
  }
}

const countdown = (): number => resultMs(SceneUtil.currScene);
