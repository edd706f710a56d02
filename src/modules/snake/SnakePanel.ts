/*
 * Presents the contest's awards and leads to its windows, its shop and the mine itself. The
 * buttons are wired and laid out once, while the award slots are built anew at each opening.
 * Entering passes through the guild check, then sets the role hunting and asks for the scene.
 */
import { ruleHelp } from "../common/alerts";
import { centerChainArr } from "../common/arrange";
import { formatItemData } from "../common/items";
import { ActivityAllCfg } from "../config/ActivityAllCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { BaseItem } from "../item/BaseItem";
import { jiazuFacts } from "../jiazu/facts";
import { MINE, MINE_MAP, MINE_SCENE } from "./SnakeCtrl";
import { SnakeModel } from "./SnakeModel";
import { SnakeViewUI } from "./ui/SnakeViewUI";

const OPEN = 2;
const [FIND_GUILD, CHANGE] = [2432, 227];
const [RANKS, AWARDS, SHOP] = [2701, 2702, 447];
const RULES = 20909;
const GAP = 30;
const [BUTTON_GAP, DOT_INSIDE] = [10, 15];

/** What the mine brings, and the way there. */
export class SnakePanel extends SnakeViewUI {
  protected override initialize(): void {
    super.initialize();
    const { instance: windows } = WindowManager;
    this.goBtn.on("click", this, this.enter);
    this.rankBtn.on("click", this, () => windows.openDialog(RANKS, 2));
    this.boxBtn.on("click", this, () => windows.openDialog(AWARDS));
    this.storeBtn.on("click", this, () => windows.open(SHOP));
    // Decided before the filter below, so that a hidden button leaves no hole in the row.
    this.changeBtn.visible = windows.canOpen(CHANGE);
    this.changeBtn.on("click", this, () => windows.open(CHANGE));
    const buttons = [this.rankBtn, this.boxBtn, this.storeBtn, this.changeBtn].filter(({ visible }) => visible);
    centerChainArr(this.width, buttons, BUTTON_GAP);
    // Has to follow the arranging, which moves boxBtn. A button at 200 with a width of 80 puts the
    // dot at 265.
    this.snakeRp.x = this.boxBtn.x + this.boxBtn.width - DOT_INSIDE;
    this.helpBtn.on("click", this, () => ruleHelp(RULES));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoRegisteRedPoint(this.goRp, ["snakeRp"]);
    this.addAutoRegisteRedPoint(this.snakeRp, ["snakeAwardRp"]);
  }

  override onOpened(): void {
    super.onOpened();
    // The panel can open again with the slots of last time still in the box; without this they
    // would pile up.
    this.awardBox.destroyChildren();
    const slots = formatItemData(ActivityAllCfg.instance.getCfgById(MINE)?.awards ?? []).map((item) => {
      const slot = this.awardBox.addChild(BaseItem.create());
      slot.data = item;
      return slot;
    });
    centerChainArr(this.awardBox.width, slots, GAP);
  }

  private enter(): void {
    const state = DungeonModel.instance.getCopySceneStateByType(MINE_SCENE)?.[2];
    // The way to a guild is offered while the contest is open; in other states the request for the
    // scene goes out regardless of the guild.
    if (state === OPEN && jiazuFacts.guildId() === "") {
      WindowManager.instance.open(FIND_GUILD);
      return;
    }
    // Comes before the request, so the role is already set to hunt when the scene changes.
    SnakeModel.instance.choseBoss();
    void DungeonCtrl.instance.reqEnterScene(MINE_MAP);
  }
}
