/*
 * Draws one miner's row and turns a tap on it into a target. The row follows PLAYER_TARGET_CHANGE
 * to colour the name of whoever is targeted, and hands its own choice to the chooser that
 * SnakeCtrl registers for the scene.
 */
import { GlobalData } from "../../base/GlobalData";
import { targetChoosers } from "../../game/ai/targetChoosers";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerModel } from "../player/PlayerModel";
import type { Miner } from "./messages";
import { MINE_SCENE } from "./SnakeCtrl";
import { SnakeRoleItemUI } from "./ui/SnakeRoleItemUI";

const [WHITE, RED] = ["#ffffff", "#ef432c"];

/** Somebody in the mine; a tap sends the role against him. */
export class SnakeRoleItem extends SnakeRoleItemUI {
  protected override initialize(): void {
    super.initialize();
    this.on("click", this, this.attack);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PLAYER_TARGET_CHANGE", this, this.showTarget);
  }

  private get isAlly(): boolean {
    // The guild in the row is turned into a string to match the type of guildId.
    return `${this.data?.[5]}` === jiazuFacts.guildId();
  }

  override setData(miner: Miner | null): void {
    super.setData(miner);
    if (!miner) return;
    const [, name, crystals] = miner;
    this.jiazuImg.visible = this.isAlly;
    this.nameTex.text = `${this.index + 1}.${name}`;
    this.numTex.text = `${crystals}`;
    // The row may now hold another miner, so the colour of the former one must not remain.
    this.showTarget();
  }

  private showTarget(): void {
    this.nameTex.color = this.data?.[0] === PlayerModel.instance.selectTargetId ? RED : WHITE;
  }

  /** Whom the player has chosen himself, the role keeps. */
  private attack(): void {
    const [id = 0, , , , isThere, , isOut] = this.data ?? [];
    const isOwn = id === PlayerModel.instance.actorId;
    // Taps on oneself, on allies, on those absent or out, and taps outside the mine do nothing.
    if (isOwn || SceneUtil.currScene !== MINE_SCENE || !isThere || isOut || this.isAlly) return;
    // Taking the chooser instead of setting the target directly also ends the automatic search,
    // which might otherwise replace this choice.
    targetChoosers.get(MINE_SCENE)?.(id, false);
  }
}
