import { GlobalData } from "../../../base/GlobalData";
import { WindowManager } from "../../core/WindowManager";
import { APOTHECARY, FURNACES } from "../buildings";
import { IDLE, SMELTED } from "../messages";
import { HANDBOOK_RPS, XianfuModel } from "../XianfuModel";
import { seeToEvent } from "./seeToEvent";
import { XianfuRightBottomViewUI } from "./ui/XianfuRightBottomViewUI";

const [HUD_LAYER, RIGHT, BOTTOM] = [3, 8, 392];
const FURNACE = 901623;
const [SMELTED_NOW, CAN_SMELT] = [6, 7];
const SPEAKS_MS = 8000;
const [HANDBOOK, ESTATE] = [901621, 170];
const [STOVE_TAB, FURNACE_TAB, ANIMAL_TAB] = [3, 4, 5];
const WELCOME = "主人回来啦！府中一切安好。";

/** What the housekeeper has to say of a reminder, and the page where the player sees to it; none for what goes on outside. */
const reminders: Readonly<Record<number, readonly [words: string, tab?: number]>> = {
  1: ["有妖物闯进府里来了，快去赶走它们！"],
  2: ["毛贼正在偷咱们的药材，别让他们跑了！"],
  3: ["药圃里长出了千年灵芝，快去采吧！"],
  4: ["堂前现出一只宝匣，去看看里面有什么？"],
  5: ["灶台和药圃都攒满了，该去收取啦。", STOVE_TAB],
  6: ["炉中丹药已成，快去取来！", FURNACE_TAB],
  7: ["炉子还空着，不如再炼上一炉？", FURNACE_TAB],
  8: ["萌宠游历归来，带了好东西呢！", ANIMAL_TAB],
  9: ["萌宠在家闷坏了，带它们出去走走吧。", ANIMAL_TAB],
};

/** The housekeeper, who knows what there is to do, and the handbook of beasts. */
export class XianfuRightBottomPanel extends XianfuRightBottomViewUI {
  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = HUD_LAYER;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override initialize(): void {
    super.initialize();
    this.right = RIGHT;
    this.bottom = BOTTOM;
    const { style } = this.wordTxt;
    style.fontSize = 20;
    style.leading = 4;
    style.color = "#4a2e1c";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.handBookBtn, "click", this, () => WindowManager.instance.open(HANDBOOK));
    this.addAutoListener(this.girlBtn, "click", this, this.help);
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_ALL_RP_EVENT", this, this.speak);
    this.addAutoRegisteRedPoint(this.handbookRPImg, HANDBOOK_RPS);
  }

  override onOpened(): void {
    super.onOpened();
    this.speak();
  }

  protected override onCloseed(): void {
    this.clearTimer(this, this.fallSilent);
    super.onCloseed();
  }

  private get reminder(): readonly [words: string, tab?: number] | undefined {
    return reminders[XianfuModel.instance.eventIds[0] ?? 0];
  }

  /** The one that she speaks of; 0 for none. The first has a page of its own. */
  private get furnace(): number {
    const states: Readonly<Record<number, number>> = { [SMELTED_NOW]: SMELTED, [CAN_SMELT]: IDLE };
    const state = states[XianfuModel.instance.eventIds[0] ?? 0];
    // What isn't built yet has no state either.
    if (state === undefined) return 0;
    return FURNACES.find((type) => XianfuModel.instance.getBuildInfo(type)?.[3] === state) ?? 0;
  }

  private speak(): void {
    this.wordTxt.innerHTML = this.reminder?.[0] ?? WELCOME;
    this.wordBox.visible = true;
    this.timerOnce(SPEAKS_MS, this, this.fallSilent);
  }

  private fallSilent(): void {
    this.wordBox.visible = false;
  }

  /** The first tap brings back what she has said, the next one leads there. */
  private help(): void {
    if (!this.wordBox.visible) {
      this.speak();
      return;
    }
    const { reminder, furnace } = this;
    if (furnace > APOTHECARY) {
      XianfuModel.instance.buildType = furnace;
      WindowManager.instance.openDialog(FURNACE);
    } else if (reminder?.[1]) WindowManager.instance.open(ESTATE, [reminder[1]]);
    else if (reminder) seeToEvent();
  }
}
