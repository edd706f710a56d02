/*
 * Shows the signs around the life bar and keeps them current by asking once a second. The panel
 * calls show for each new target and stop when it leaves him; between the two, refresh works from
 * the stored occ and kind. A tap on the reward button looks up the drops of the scene and opens
 * them in a dialog.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import { timer } from "../../engine/time/Timer";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { GameCenter } from "../../game/GameCenter";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { bossHomeFacts } from "../bossHome/facts";
import { timeStampToMMSS } from "../common/timeFormats";
import { openAlert } from "../commonAlert/openAlert";
import { ScenePsychicArtifactCfg } from "../config/psychicTables";
import { dungeonFacts } from "../dungeon/facts";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { bossRewards } from "./bossRewards";
import type { ZDCompOwner } from "./ZDCompOwner";

const SECOND = 1000;
const TIMED_KIND = 1;
/** Scenes whose bosses have states that end. */
const TIMED = [12, 31, 48, 64];
const SPARRING = 59;

/**
 * The bar's panel passes itself as these parts, so its layout must keep these names.
 */
interface Parts {
  readonly rewardNode: Button;
  readonly timeImg: Image;
  readonly timeTxt: Text;
  readonly psychicImg: Image;
  readonly psychicTex: Text;
  readonly levelTxt: Text;
  readonly compOwer: ZDCompOwner;
}

/** What stands around a boss's life: his state, what he is worth to the player and what he drops. */
export class BossSigns {
  private occ = 0;
  private kind = 0;

  constructor(private readonly parts: Parts) {
    parts.rewardNode.on("click", this, this.clickRewardNode);
  }

  /**
   * The timer first fires after a second, so refresh is also called at once; otherwise the signs
   * of the last target would stand until then.
   */
  show(occ: number, kind: number): void {
    this.occ = occ;
    this.kind = kind;
    this.parts.rewardNode.visible = bossRewards.has(SceneUtil.currScene);
    timer.every(SECOND, this, this.refresh);
    this.refresh();
  }

  /**
   * Ends the asking but hides nothing: the signs stay as they were last drawn.
   */
  stop(): void {
    timer.clear(this, this.refresh);
  }

  refresh(): void {
    const { timeImg, timeTxt, psychicImg, psychicTex, levelTxt, compOwer } = this.parts;
    // 0 stands for no state, and so hides the sign below.
    const end =
      this.kind === TIMED_KIND && TIMED.includes(SceneUtil.currScene) ? dungeonFacts.bossStateEnd(this.occ) : 0;
    // Compared again at each tick, so the sign goes by itself within about a second of the end.
    timeImg.visible = end > GlobalData.serverTime;
    timeTxt.text = `状态剩余 ${timeStampToMMSS(end)}`;
    // A kind of 0 or less, an ordinary monster or a player, gets no mark, no level sign and no
    // drop owner.
    const mark = this.kind > 0 ? psychicMark() : "";
    psychicImg.visible = mark !== "";
    psychicTex.text = mark;
    levelTxt.visible = this.kind > 0 && bossHomeFacts.isOutgrown(this.occ);
    compOwer.show(this.kind > 0 ? dungeonFacts.dropOwner(this.occ) : null);
  }

  private clickRewardNode(): void {
    const rewards = bossRewards.get(SceneUtil.currScene)?.(this.occ, SceneModel.instance);
    if (!rewards) return;
    // The dialog takes full item records: [10120001, 3] becomes [10120001, 3, 0, null].
    const records = rewards.map(([id, count]): ItemRecord => [id, count, 0, null]);
    openAlert(1024, [records, "BOSS奖励"]);
  }
}

/** In a sparring for artefacts the own spirit companion may weaken or enrage the boss. */
function psychicMark(): string {
  const { tonglingEndtime, actorId } = PlayerModel.instance;
  const own = GameCenter.instance.getRole(actorId)?.property.get("psychicId") ?? 0;
  // An own id of 0 means no companion and must leave here, or it could equal a 0 in the table.
  if (SceneUtil.currScene !== SPARRING || tonglingEndtime <= 0 || own <= 0) return "";
  const row = ScenePsychicArtifactCfg.instance.getCfgByMap(SceneUtil.currSceneId);
  // Tested first, so a row that names the companion in both columns counts as enraged.
  if (row?.psychicRes === own) return "狂暴中";
  return row?.psychic === own ? "虚弱中" : "";
}
