import type { Node } from "../../engine/display/Node";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";
import { TipCompDesc } from "../itemTip/comp/TipCompDesc";
import { TipCompitemList } from "../itemTip/comp/TipCompitemList";
import { MainCtrl } from "../main/MainCtrl";
import type { CommonResultDlgVO } from "./CommonResultDlgVO";
import { ComponentManager, type ResultComp } from "./ComponentManager";
import { CompArtFont } from "./comp/CompArtFont";
import { CompBtnLeave } from "./comp/CompBtnLeave";
import { CompFuncForcast } from "./comp/CompFuncForcast";
import { CompNextBigReward } from "./comp/CompNextBigReward";
import { CompPlayerStatistcs } from "./comp/CompPlayerStatistcs";
import { CompPlayerStatistcs2 } from "./comp/CompPlayerStatistcs2";
import { CompSpace } from "./comp/CompSpace";
import { CompStrong } from "./comp/CompStrong";
import { CompStrongerNew } from "./comp/CompStrongerNew";
import { CompTitleItem } from "./comp/CompTitleItem";
import { CompUnitStatistcs } from "./comp/CompUnitStatistcs";
import { CommonResultDlgUI } from "./ui/CommonResultDlgUI";

const FIRST_PAY = 118;
const ABOVE_CONTENT = 265;
const AROUND_CONTENT = 255;
/** Where the ribbon of the background lies above the content. */
const TITLE_ABOVE = 108;
const BELOW_MIDDLE = 30;

ComponentManager.instance.register({
  CompTitleItem,
  CompArtFont,
  CompItemList: TipCompitemList,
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

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    this.goLayout.centerY = BELOW_MIDDLE;
    this.goLayout.on("resize", this, this.fitLater);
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

  /** The content finds its place after its size. */
  private fitLater(): void {
    this.callLater(this.fit);
  }

  /** The ground reaches around the content, its ribbon above it. */
  private fit(): void {
    const { y, height } = this.goLayout;
    this.imgBg.pos(0, y - ABOVE_CONTENT).size(this.width, AROUND_CONTENT + height);
    this.txtTitle.y = y - TITLE_ABOVE;
  }

  private clear(kept: readonly Node[] = []): void {
    for (const comp of this.comps.splice(0)) comp.destroy();
    for (let i = this.goRoot.numChildren - 1; i >= 0; i--) {
      const node = this.goRoot.getChildAt(i);
      if (node && !kept.includes(node)) node.destroy();
    }
  }
}
