/*
 * Draws one ranking as an entry with a model or picture, a leader's name and a countdown. show
 * takes the ranking and may be called again on updates: the leader's model wins over the prize,
 * and a prize is built again only when the type has changed. A timer then runs tick until the time
 * is up. forget ends the float and the timer. float and showPrize also serve the tips of
 * RightTopPanel.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { Tween } from "../../engine/time/Tween";
import { msToDayHourMin } from "../common/timeFormats";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { ExteriorType } from "../config/exteriorTypes";
import { AvatarClip } from "../widgets/AvatarClip";
import { type Dress, dress } from "../widgets/dress";
import type { Ranking, RankingPrize } from "./Ranking";
import { RankEntryUI } from "./ui/RankEntryUI";

const SECOND = 1000;
const FLOAT = 10;
const FLOAT_MS = 1000;
const NOBODY = "虚位以待";
const MODEL_SCALE = 0.3;
const FIRST_SCALE = 0.28;
const FIRST_PLACE = [91, 138] as const;
const BASE_Y = 34;
const USUAL_PLACE = [83, 130] as const;
/** Where the prize stands, by the type of its appearance. */
const PLACES: Readonly<Record<number, readonly [x: number, y: number]>> = {
  1: [78, 130],
  2: [78, 130],
  3: [80, 145],
  5: [83, 108],
  7: [75, 130],
  [ExteriorType.Wenshen]: [78, 90],
};

/** Goes up and back for ever. */
export function float(node: Sprite): Tween<{ y: number }> {
  // The goal is worked out once from y at the call, so the node must be placed first: from 130 it
  // rises to 120 in a second and comes back. It runs until the caller stops the tween.
  return new Tween<{ y: number }>(node)
    .to({ y: node.y - FLOAT }, FLOAT_MS)
    .yoyo()
    .repeat(Number.POSITIVE_INFINITY)
    .start();
}

/** Shows the appearance of a prize in a model view; one without a row leaves the last one there. */
export function showPrize(model: AvatarClip, { exteriorId }: RankingPrize, scale: number): string | null {
  const id = ExteriorCfg.instance.getShowID(exteriorId);
  const row = id === null ? null : ExteriorCfg.instance.getCfgById(id);
  if (!row) return null;
  model.reset(row.id);
  model.avatarX = row.deviationX;
  model.avatarY = row.deviationY;
  model.avatarScale = scale;
  return row.name;
}

/** One running ranking at the right edge: its prize or its leader, its name, who leads, and how long it goes on. */
export class RankEntry extends RankEntryUI {
  private readonly model = AvatarClip.create();
  private shownType = 0;
  private end = 0;
  private isRunning = false;
  private floating: Tween<{ y: number }> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.modelBox.addChild(this.model);
  }

  show(ranking: Ranking): void {
    const { firstName, firstModel, type, prize, namePicture, end, isRunning } = ranking;
    this.oneName.text = firstName || NOBODY;
    this.rankName.skin = namePicture;
    [this.end, this.isRunning] = [end, isRunning];
    if (firstModel) this.showFirst(firstModel);
    else if (prize && type !== this.shownType) {
      // Remembered so that later updates of the same ranking leave the model and its float alone
      // instead of starting them over.
      this.shownType = type;
      this.showPrize(prize);
    }
    this.clearTimer(this, this.tick);
    // The loop starts before the first tick, since tick clears it when the ranking is over; the
    // other way round it would run on for nothing.
    this.timerLoop(SECOND, this, this.tick);
    this.tick();
  }

  /** The next ranking that shows builds its model anew. */
  forget(): void {
    // Without this the next show would skip a prize of the same type, and its stopped float would
    // stand still.
    this.shownType = 0;
    this.floating?.stop();
    this.clearTimer(this, this.tick);
  }

  /** The leader himself, as he is dressed. */
  private showFirst(look: Dress): void {
    // Once the leader goes, the prize has to be built again even for the same type, as his look is
    // on the shared model.
    this.shownType = 0;
    this.floating?.stop();
    this.model.visible = true;
    this.model.pos(...FIRST_PLACE);
    this.model.avatarScale = FIRST_SCALE;
    dress(this.model, look);
  }

  private showPrize(prize: RankingPrize): void {
    this.floating?.stop();
    this.model.visible = !prize.isPicture;
    // A stopped float leaves the picture somewhere between 24 and 34, so it goes back before the
    // next one measures from it.
    this.modeBaselImg.y = BASE_Y;
    if (!prize.isPicture) {
      const type = ExteriorCfg.instance.getCfgById(prize.exteriorId)?.type ?? 0;
      this.model.pos(...(PLACES[type] ?? USUAL_PLACE));
      showPrize(this.model, prize, MODEL_SCALE);
    }
    if (prize.floats) this.floating = float(prize.isPicture ? this.modeBaselImg : this.model);
  }

  private tick(): void {
    const left = this.end - GlobalData.serverTime;
    // With exactly 0 ms left the ranking still counts as running.
    const isOver = !this.isRunning || left < 0;
    this.activityText.visible = !isOver;
    this.overText.visible = isOver;
    if (isOver) this.clearTimer(this, this.tick);
    else this.activityText.text = msToDayHourMin(left, 2);
  }

  protected override onDestroy(): void {
    this.forget();
    super.onDestroy();
  }
}
