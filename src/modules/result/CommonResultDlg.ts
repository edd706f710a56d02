import type { Node } from "../../engine/display/Node";
import { Easing } from "../../engine/time/Tween";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";
import { TipCompDesc } from "../itemTip/comp/TipCompDesc";
import { MainCtrl } from "../main/MainCtrl";
import { TurningLight } from "../widgets/TurningLight";
import type { CommonResultDlgVO } from "./CommonResultDlgVO";
import { ComponentManager, type ResultComp } from "./ComponentManager";
import { CompArtFont } from "./comp/CompArtFont";
import { CompBtnLeave } from "./comp/CompBtnLeave";
import { CompFuncForcast } from "./comp/CompFuncForcast";
import { CompItemList } from "./comp/CompItemList";
import { CompNextBigReward } from "./comp/CompNextBigReward";
import { CompPlayerStatistcs } from "./comp/CompPlayerStatistcs";
import { CompPlayerStatistcs2 } from "./comp/CompPlayerStatistcs2";
import { CompSpace } from "./comp/CompSpace";
import { CompStrong } from "./comp/CompStrong";
import { CompStrongerNew } from "./comp/CompStrongerNew";
import { CompTitleItem } from "./comp/CompTitleItem";
import { CompUnitStatistcs } from "./comp/CompUnitStatistcs";
import { Entrance } from "./Entrance";
import { CommonResultDlgUI } from "./ui/CommonResultDlgUI";

const FIRST_PAY = 118;
const ABOVE_CONTENT = 265;
const AROUND_CONTENT = 255;
/** Where the ribbon of the background lies above the content. */
const TITLE_ABOVE = 76;
const BELOW_MIDDLE = 30;

const STAMP_MS = 240;
const SHOW_MS = 200;
const STEP_MS = 90;

ComponentManager.instance.register({
  CompTitleItem,
  CompArtFont,
  CompItemList,
  CompUnitStatistcs,
  CompPlayerStatistcs,
  CompPlayerStatistcs2,
  CompDesc: TipCompDesc,
  CompSpace,
  CompFuncForcast,
  CompStrong,
  CompStrongNew: CompStrongerNew,
  CompNextBigReward,
  CompBtnLeave,
});

/** How a copy has ended, put together from components. While it stands, nobody fights on. */
export class CommonResultDlg extends CommonResultDlgUI {
  private comps: ResultComp<never>[] = [];
  private readonly entrance = new Entrance();

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    this.goLayout.centerY = BELOW_MIDDLE;
    this.goLayout.on("resize", this, this.fitLater);
    this.on("mousedown", this.entrance, this.entrance.finish);
  }

  protected override setOpenParam(param: readonly [CommonResultDlgVO] | null): void {
    if (!param) return;
    const [description] = param;
    this.clear(description.customSpriteList);
    RoleComponent.canExeAI = false;
    this.txtTitle.text = description.titleStr;
    this.comps = ComponentManager.instance.createAll(description);
    this.goLayout.addChildren(...this.comps);
    this.goRoot.addChildren(...description.customSpriteList);
    this.fitLater();
    this.enter();
  }

  override onClosed(type?: string): void {
    super.onClosed(type);
    this.clear();
    RoleComponent.canExeAI = true;
    const { strongOpneFuncId } = MainCtrl.instance;
    const windows = WindowManager.instance;
    if (strongOpneFuncId) windows.openByActionId(strongOpneFuncId);
    else if (firstPayFacts.giveState() === 0 && windows.canOpen(FIRST_PAY)) windows.open(FIRST_PAY);
  }

  /** The title strikes in front of a rising sun. */
  protected enterTitle(entrance: Entrance): void {
    this.efan_ui_chenggong_in.play();
    if (this.animNode.numChildren === 0) this.animNode.addChild(TurningLight.create());
    entrance
      .pause(STAMP_MS)
      .bring(this.animNode, { alpha: 0, scaleX: 0.4, scaleY: 0.4 }, 2 * STAMP_MS)
      .bring(this.txtTitle, { alpha: 0, scaleX: 2.6, scaleY: 2.6 }, STAMP_MS, Easing.Quadratic.In)
      .pause(STAMP_MS);
  }

  /** From top to bottom. The way out is there from the beginning. */
  private enter(): void {
    const { entrance } = this;
    entrance.finish();
    this.enterTitle(entrance);
    for (const comp of this.comps) {
      if (comp instanceof CompBtnLeave) continue;
      entrance.bring(comp, { alpha: 0 }, SHOW_MS).pause(STEP_MS);
      comp.animIn?.(entrance);
    }
  }

  /** The content finds its place after its size. */
  private fitLater(): void {
    this.callLater(this.fit);
  }

  /** The ground reaches around the content, its ribbon above it. */
  private fit(): void {
    const { y, height } = this.goLayout;
    this.imgBg.y = y - ABOVE_CONTENT;
    this.imgBg.height = AROUND_CONTENT + height;
    this.txtTitle.y = this.animNode.y = y - TITLE_ABOVE;
  }

  private clear(kept: readonly Node[] = []): void {
    this.entrance.finish();
    for (const comp of this.comps.splice(0)) comp.destroy();
    for (let i = this.goRoot.numChildren - 1; i >= 0; i--) {
      const node = this.goRoot.getChildAt(i);
      if (node && !kept.includes(node)) node.destroy();
    }
  }
}
