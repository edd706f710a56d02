import type { GameEvent } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { ruleHelp } from "../common/alerts";
import type { BaseView } from "../core/BaseView";
import { WindowManager } from "../core/WindowManager";
import { FuncBtnGroup } from "../widgets/FuncBtnGroup";
import { ADVANCE, CIRCLES, DOTS, FEEDING, REFINING } from "./functions";
import { MagicPetModel, SPIRIT_PET } from "./MagicPetModel";

/** What the layouts of all four screens have. */
interface PetView extends BaseView {
  readonly cultureBtn: Button;
  readonly advancedBtn: Button;
  readonly practiceBtn: Button;
  readonly methodArrayBtn: Button;
  readonly cultureRP: Image;
  readonly advancedRP: Image;
  readonly practiceRP: Image;
  readonly methodArrayRP: Image;
  readonly tipsBtn: Button;
}

const FUNCTIONS = [FEEDING, ADVANCE, REFINING, CIRCLES] as const;
const WINDOWS = [10, 124, 125, 169];
const RULES = [20001, 20002, 20003, 20005];

/** Makes a screen one of the four of the spirit pet: the bar that leads to the others, with its red points, and help. */
export class PetFrame {
  private readonly tabs = new FuncBtnGroup<Button>();
  private readonly place: number;

  constructor(
    private readonly view: PetView,
    funcId: (typeof FUNCTIONS)[number],
  ) {
    this.place = FUNCTIONS.indexOf(funcId);
    this.tabs.setBtns(view.cultureBtn, view.advancedBtn, view.practiceBtn, view.methodArrayBtn);
    this.tabs.setFuncIds(...FUNCTIONS);
  }

  /** To be called with the view's own listeners; `redraw` runs whenever the pet changes. */
  addListeners(redraw: () => void, ...more: readonly GameEvent[]): void {
    const { view } = this;
    const dots = [view.cultureRP, view.advancedRP, view.practiceRP, view.methodArrayRP];
    for (const [i, dot] of dots.entries()) view.addAutoRegisteRedPoint(dot, DOTS[FUNCTIONS[i] ?? FEEDING]);
    view.addAutoListener(this.tabs, "change", this, this.leave);
    view.addAutoListener(view.tipsBtn, "click", this, this.explain);
    for (const change of ["MAGIC_PET_INITED", "MAGIC_PET_UPDATE", ...more] as const) {
      view.addAutoListener(GlobalData.dispatcher, change, view, redraw);
    }
  }

  /** To be called when the view opens. */
  open(): void {
    MagicPetModel.instance.panelType = SPIRIT_PET;
    this.tabs.selectedIndex = this.place;
  }

  destroy(): void {
    this.tabs.destroy();
  }

  private leave(): void {
    const { selectedIndex } = this.tabs;
    if (selectedIndex !== this.place) WindowManager.instance.open(WINDOWS[selectedIndex] ?? 0);
  }

  private explain(): void {
    ruleHelp(RULES[this.place] ?? 0);
  }
}
