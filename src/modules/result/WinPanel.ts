/*
 * Fills the victory window from the current scene and the ending it is opened with. The scene type
 * first decides which boxes are visible and gives a height; the number of rewards then settles the
 * layout. That order matters, because `resetLayout` reads the visibility of the level box, and its
 * own height and button position replace those set just before. Leaving goes either to the
 * parent's way out or to the next floor, depending on a flag that subclasses can set.
 */
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { formatItemData } from "../common/items";
import { ScenePsychicArtifactCfg } from "../config/psychicTables";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import type { Ending } from "../dungeon/messages";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { WinPanelUI } from "./ui/WinPanelUI";
import { winItem } from "./winItem";

const [TOWER, PARTNERS, SPARRING] = [2, 34, 59];
const TEAM_TRIAL = 2422;

const TOP = 170;
const CONTENT = 255;
const RIBBON = 189;
/** By scene type: the height of the ground, and where the buttons stand. */
const PLACES: Readonly<Record<number, readonly [height: number, buttons: number]>> = {
  [TOWER]: [750, 730],
  [PARTNERS]: [880, 823],
  [SPARRING]: [630, 580],
};
const USUAL_HEIGHT = 932;
const WITH_LEVEL = { grid: 300, height: 932, buttons: 943 };
const REWARDS_ALONE = { grid: 424, height: 592, buttons: 650 };

const SLOT = 100;
const GAP = 15;
const PER_ROW = 4;
const FULL_ROW = 445;

/** A victory with its rewards, and with the way to the next floor where there is one. */
export class WinPanel extends WinPanelUI {
  /** At the end of its time the panel goes on to the next floor. */
  protected _isSpecialCopy = false;
  /** The time runs on the button of the next floor. */
  protected _isDefaultNext = false;
  private readonly _list = CustomList.create("v", 0, 0, FULL_ROW, 224, winItem, GAP) as CustomList<ItemRecord>;

  protected override initialize(): void {
    super.initialize();
    this.txtTitle.text = "胜利";
    this.levelTitle.setData("通关层数");
    this.rewardTitle.setData("获得奖励");
    this._list.hCount = PER_ROW;
    this.spAward.addChild(this._list);
    this.decTex.style.fontSize = 28;
    this.decTex.style.align = "center";
    this.decTex.color = "#ffffff";
    this.gotoBtn.on("click", this, this.nextLevel);
    this.leaveBtn.on("click", this, this.levelPlane);
  }

  protected override setOpenParam(param: readonly [Ending] | null): void {
    // Every opening starts with the flag cleared, so a subclass that wants it must set it after
    // calling this method.
    this._isSpecialCopy = false;
    this.updateLevel();
    this.placeByScene();
    this.resetLayout(formatItemData(param?.[0][1] ?? []));
    this.enter([this.levelBox, this.decTex, this.rewardBox]);
  }

  resetLayout(rewards: readonly ItemRecord[]): void {
    const count = rewards.length;
    // Fewer than four rewards get just the width they fill, so that the row can be centred: 2
    // rewards make 2 * 100 + 15 = 215, and x becomes -107. From four on the width stays at 445 and
    // further rewards go to new rows.
    this._list.width = count < PER_ROW ? SLOT * count + GAP * (count - 1) : FULL_ROW;
    this._list.x = -Math.floor(this._list.width / 2);
    this.rewardBox.visible = count > 0;
    // The larger layout needs both a visible level box and at least one reward; an empty ending
    // takes the other one as well.
    const { grid, height, buttons } = this.levelBox.visible && count > 0 ? WITH_LEVEL : REWARDS_ALONE;
    this._list.height = grid;
    this.place(height, buttons);
    this._list.datas = rewards;
  }

  protected override leave(): void {
    // With the flag set, leaving means climbing on, except on the one map where the player really
    // leaves.
    if (this._isSpecialCopy && SceneModel.instance.currentSceneID !== TEAM_TRIAL) this.nextLevel();
    else super.leave();
  }

  protected override showSeconds(seconds: number): void {
    this.okBtn.label = `确定(${seconds})`;
    // Of these two buttons just one carries the seconds, so the player sees which way the clock
    // will take.
    this.gotoBtn.label = this._isDefaultNext ? `下一层(${seconds})` : "下一层";
    this.leaveBtn.label = this._isDefaultNext ? "确定" : `确定(${seconds})`;
  }

  /** Its height is that of the scene type, not of the content. */
  protected override fit(): void {
    this.imgBg.y = TOP;
    this.goLayout.centerY = Number.NaN;
    // The content starts at 170 + 255 = 425 and the title stands at 170 + 189 = 359, whatever
    // height the ground has.
    this.goLayout.y = TOP + CONTENT;
    this.txtTitle.y = this.animNode.y = TOP + RIBBON;
  }

  private updateLevel(): void {
    this.lv_dd.text = `${SceneModel.instance.currentLevelID}层`;
  }

  private placeByScene(): void {
    const type = SceneUtil.currScene;
    const isSparring = type === SPARRING;
    // The two tower types show `dahuangBox` in place of `okBtn`; exactly one of them is visible,
    // which is why `place` can give both the same y.
    const isTower = type === TOWER || type === PARTNERS;
    this.bigImg.visible = type === PARTNERS;
    this.levelBox.visible = !isSparring;
    this.decTex.visible = isSparring;
    this.dahuangBox.visible = isTower;
    this.okBtn.visible = !isTower;
    // A scene type without an entry gets the usual height and leaves the button where it stands.
    const [height, buttons] = PLACES[type] ?? [USUAL_HEIGHT, this.okBtn.y];
    this.place(height, buttons);
    if (!isSparring) return;
    const { currentSceneID, currentLevelID } = SceneModel.instance;
    // A map without a configured row gives an empty name, and the sentence is still built.
    const name = ScenePsychicArtifactCfg.instance.getCfgByMap(currentSceneID)?.name ?? "";
    const [level, artefact] = [currentLevelID, name].map((part) => formatHtmlStrByColor("#ffd592", part));
    this.decTex.innerHTML = `${level}阶${artefact}切磋成功`;
  }

  private place(height: number, buttons: number): void {
    this.imgBg.height = height;
    this.okBtn.y = this.dahuangBox.y = buttons;
  }

  private nextLevel(): void {
    this.close();
    DungeonCtrl.instance.reqEnterNextLevel();
  }

  private levelPlane(): void {
    // Calls the parent's method directly, so this button leaves even when the flag would turn
    // `leave` into a climb.
    super.leave();
  }
}
