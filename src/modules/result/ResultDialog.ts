import type { Sprite } from "../../engine/display/Sprite";
import type { LayoutAnimation } from "../../engine/layout/animations";
import type { Text } from "../../engine/text/Text";
import { Easing } from "../../engine/time/Tween";
import type { Box } from "../../engine/ui/Box";
import type { Image } from "../../engine/ui/Image";
import type { VBox } from "../../engine/ui/VBox";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { BaseDialog } from "../core/BaseDialog";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";
import { MainCtrl } from "../main/MainCtrl";
import { PlayerModel } from "../player/PlayerModel";
import { TurningLight } from "../widgets/TurningLight";
import { Entrance } from "./Entrance";

const FIRST_PAY = 118;

const ABOVE_CONTENT = 265;
const AROUND_CONTENT = 255;
/** Where the ribbon of the ground lies above the content. */
const TITLE_ABOVE = 76;
const BELOW_MIDDLE = 30;

const STAMP_MS = 240;
const FALL = 150;
const FALL_MS = 800;
const SHOW_MS = 200;
const STEP_MS = 90;

type Part = Sprite & { animIn?(entrance: Entrance): void };

/** How a fight has ended. The layouts spread `resultFrame`. While one of them stands, nobody fights on. */
export class ResultDialog extends BaseDialog {
  declare readonly animNode: Box;
  declare readonly imgBg: Image;
  declare readonly goLayout: VBox;
  declare readonly txtTitle: Text;
  declare readonly efan_ui_chenggong_in: LayoutAnimation;

  protected readonly entrance = new Entrance();
  /** The player has asked for another try, which nothing may cover. */
  protected goesOn = false;
  private isDefeat = false;
  private static offeredTo = 0;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    this.goLayout.centerY = BELOW_MIDDLE;
    this.goLayout.on("resize", this, this.fitLater);
    this.on("mousedown", this, this.hurry);
  }

  override onOpened(): void {
    super.onOpened();
    RoleComponent.canExeAI = false;
    this.fitLater();
  }

  override onClosed(type?: string): void {
    super.onClosed(type);
    this.entrance.finish();
    RoleComponent.letAct();
    const { strongOpneFuncId } = MainCtrl.instance;
    const windows = WindowManager.instance;
    if (strongOpneFuncId) windows.openByActionId(strongOpneFuncId);
    else if (!this.goesOn) this.offerFirstPay();
  }

  /** Once for each login: who fights on has seen it. */
  private offerFirstPay(): void {
    const { actorId } = PlayerModel.instance;
    const isWanted = firstPayFacts.giveState() === 0 && WindowManager.instance.canOpen(FIRST_PAY);
    if (!isWanted || ResultDialog.offeredTo === actorId) return;
    ResultDialog.offeredTo = actorId;
    WindowManager.instance.open(FIRST_PAY);
  }

  /** Defeats come in colder colours. */
  protected lookDefeated(): void {
    this.isDefeat = true;
    this.imgBg.skin = "common/img_common_huode02.png";
    this.txtTitle.font = "font_fail";
  }

  /** The title comes first, then the parts from top to bottom. What isn't among them is there from the beginning. */
  protected enter(parts: readonly Part[]): void {
    this.entrance.finish();
    if (this.isDefeat) this.fall();
    else this.strike();
    this.bringIn(parts);
  }

  protected bringIn(parts: readonly Part[]): void {
    for (const part of parts) {
      this.entrance.bring(part, { alpha: 0 }, SHOW_MS).pause(STEP_MS);
      part.animIn?.(this.entrance);
    }
  }

  /** Who taps sees everything at once. */
  protected hurry(): void {
    this.entrance.finish();
  }

  /** The ground reaches around the content. */
  protected fit(): void {
    const { y, height } = this.goLayout;
    this.imgBg.y = y - ABOVE_CONTENT;
    this.imgBg.height = AROUND_CONTENT + height;
    this.txtTitle.y = this.animNode.y = y - TITLE_ABOVE;
  }

  /** The content finds its place after its size. */
  private fitLater(): void {
    this.callLater(this.fit);
  }

  /** A victory's title strikes in front of a rising sun. */
  private strike(): void {
    this.efan_ui_chenggong_in.play();
    if (this.animNode.numChildren === 0) this.animNode.addChild(TurningLight.create());
    this.entrance
      .pause(STAMP_MS)
      .bring(this.animNode, { alpha: 0, scaleX: 0.4, scaleY: 0.4 }, 2 * STAMP_MS)
      .bring(this.txtTitle, { alpha: 0, scaleX: 2.6, scaleY: 2.6 }, STAMP_MS, Easing.Quadratic.In)
      .pause(STAMP_MS);
  }

  /** That of a defeat falls, and lies there. */
  private fall(): void {
    this.entrance
      .bring(this.imgBg, { alpha: 0 }, FALL_MS / 2)
      .bring(this.txtTitle, { alpha: 0, pivotY: FALL }, FALL_MS, Easing.Bounce.Out)
      .pause(FALL_MS / 2);
  }
}
