/*
 * Watches how far the player's role is from this NPC and, while it is near and the map is still
 * closed, shows a bubble with the unlocking conditions. A repeating distance test feeds `talk`,
 * which acts only when the open state changes. A click checks the conditions anew and starts a
 * short burn, and the frame handler publishes the unlock message when the burn is full. Closing
 * the bubble cancels both the burn and the hold on the player's role, so leaving early sends
 * nothing.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { getPropCountById } from "../../modules/common/costs";
import { getItemNameById } from "../../modules/common/items";
import { NpcCfg } from "../../modules/config/NpcCfg";
import { SceneCfg } from "../../modules/config/SceneCfg";
import { Joystick } from "../../modules/joystick/Joystick";
import { LayerManager } from "../../modules/layer/LayerManager";
import { SystemNoticeManager } from "../../modules/notice/SystemNoticeManager";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { vaultlogsFacts } from "../../modules/vaultlogs/facts";
import { Channel } from "../../net/Channel";
import { RoleComponent } from "../entity/RoleComponent";
import { GameCenter } from "../GameCenter";
import { MapUtils } from "../map/MapUtils";
import { GroundTaps } from "../scene/GroundTaps";
import { unlockMap } from "../scene/messages";
import { CameraComponent } from "../world/CameraComponent";
import { NpcBubbleUI } from "./ui/NpcBubbleUI";

const MET = "#2be45e";
const MISSING = "#f5424f";
/** Kinds of the player's selection. */
const MONSTERS = 1;
const NPCS = 3;
const USUAL_DISTANCE = 300;
const TEST_MS = 100;
const STAY_MS = 15_000;
const UNLOCK_MS = 2000;
const ABOVE = 150;
const TEXT_TOP = 20;
const TEXT_ROOM = 109;
const LIGHT_RADIUS = 58;

const coloured = (met: boolean, text: string | number): string =>
  `<span style='color:${met ? MET : MISSING}'>${text}</span>`;

/** Says over an NPC what the way to a closed map costs, and opens it. */
export class NpcBubbleComponent extends RoleComponent {
  private bubble: NpcBubbleUI | null = null;
  private isOpen = false;
  /**
   * Start time of the burn and its flag in one: 0 means that nothing burns.
   */
  private lightingSince = 0;
  /** The bubble has made the player's role stop here. */
  private isHolding = false;

  override setup(): void {
    this.addAutoListener(this.owner, "visible", this, this.visible);
    this.addAutoListener(this.owner, "click", this, this.click);
    this.addAutoListener(GlobalData.dispatcher, "SCENE_ENTER", this, this.testDistance);
    timer.every(TEST_MS, this, this.testDistance);
    // Tests at once, so that a role already standing here needn't wait for the first tick.
    this.testDistance();
  }

  override teardown(): void {
    timer.clear(this, this.testDistance);
    // Closing also stops the frame handler and the pending `autoLeave`. The bubble object itself
    // is kept for the next opening.
    this.talk(false);
  }

  override destory(): void {
    timer.clearOwner(this);
    this.bubble?.destroy();
    this.bubble = null;
  }

  override update(): void {
    const place = this.getProp("transform");
    if (!this.isOpen || !this.bubble || !place) return;
    const point = GameCenter.instance.world.getComponent(CameraComponent)?.getUIPos(place);
    if (!point) return;
    // Centres the background over the NPC: with a point of (500, 600) and a background of 200 by
    // 100, the bubble goes to (400, 350).
    const { width, height } = this.bubble.background;
    this.bubble.pos(point.x - width / 2, point.y - height - ABOVE);
  }

  talk(open: boolean): void {
    // The distance test calls this ten times a second; without this return each call would rebuild
    // the text and cancel a running burn.
    if (this.isOpen === open) return;
    this.isOpen = open;
    this.autoLeave();
    this.showLoading(false);
    if (!open) {
      this.bubble?.removeSelf();
      return;
    }
    const bubble = this.bubble ?? this.build();
    bubble.text.innerHTML = this.getTalkStr();
    // Needs the text set first, since its height decides the offset. A height of 40 leaves 69,
    // halved to 34 by the shift, so y becomes 54.
    bubble.text.y = TEXT_TOP + ((TEXT_ROOM - bubble.text.contextHeight) >> 1);
    // Worked out at opening only; a click asks `missing` again, so what the player gains meanwhile
    // still counts.
    bubble.tick.visible = this.missing() === "";
    LayerManager.instance.addToMidUILayer(bubble);
    this.update();
    if (!Joystick.instance.isMoving() && GroundTaps.instance.aim === null) return;
    // Else the role would run on to its next fight as soon as the finger lifts.
    this.isHolding = true;
    PlayerModel.instance.selectTarget(NPCS, this.getOcc());
    timer.after(STAY_MS, this, this.autoLeave);
  }

  /**
   * A text from the table replaces the generated one. Otherwise only the first cost entry is
   * named, and the level is added when it is above 0.
   */
  getTalkStr(): string {
    const row = SceneCfg.instance.getGroupMapByID(this.mapId);
    if (!row) return "";
    if (row.unlockTxt) return row.unlockTxt;
    const [cost] = row.costItem;
    const price = cost ? coloured(isOwned(cost), `${getItemNameById(cost[0])}x${cost[1]}`) : "";
    if (row.copyLevel <= 0) return price;
    const level = coloured(isCleared(row.copyLevel), row.copyLevel);
    return `${price}<br>通关${level}号墓解锁${SceneCfg.instance.getCfgById(this.mapId)?.name ?? ""}`;
  }

  private get mapId(): number {
    return SceneCfg.instance.getUnlockMapIdByNpc(this.getOcc());
  }

  /** Names the first condition that is not met. */
  private missing(): string {
    const { costItem = [], copyLevel = 0 } = SceneCfg.instance.getGroupMapByID(this.mapId) ?? {};
    const [cost] = costItem;
    if (cost && !isOwned(cost)) return `${getItemNameById(cost[0])}数量不足`;
    return copyLevel > 0 && !isCleared(copyLevel) ? `通关${copyLevel}号墓后解锁` : "";
  }

  private testDistance(): void {
    const own = GameCenter.instance.getMyRole()?.property.get("transform");
    const place = this.getProp("transform");
    // A missing row and a distance of 0 both fall back to 300.
    const distance = NpcCfg.instance.getCfgById(this.getOcc())?.distance || USUAL_DISTANCE;
    const isNear = !!own && !!place && MapUtils.testDistance(own.x, own.y, place.x, place.y, distance);
    this.talk(isNear && !MapUtils.isUnlockMap(this.mapId));
  }

  /** The player wants the map: the torch burns for a moment, then the way is open. */
  private click(): void {
    // A second click during the burn must not start it again from zero.
    if (!this.isOpen || this.lightingSince > 0) return;
    const missing = this.missing();
    if (missing) SystemNoticeManager.instance.addNotice(missing, true);
    else this.showLoading(true);
  }

  private showLoading(on: boolean): void {
    this.lightingSince = on ? timer.now : 0;
    if (this.bubble) {
      this.bubble.condition.visible = !on;
      this.bubble.progress.visible = on;
      this.bubble.lit.graphics.clear();
    }
    if (on) timer.eachFrame(this, this.loopHandler);
    else timer.clear(this, this.loopHandler);
  }

  private loopHandler(): void {
    // After 500 ms the share is 0.25 and the pie runs from -90 to about 0 degrees. The cap at
    // 0.999 keeps its end from meeting its start at a full turn.
    const share = (timer.now - this.lightingSince) / UNLOCK_MS;
    const light = this.bubble?.lit.graphics;
    light?.clear();
    light?.drawPie(0, 0, LIGHT_RADIUS, -90, -90 + 360 * Math.min(share, 0.999), "#ffffff");
    if (share < 1) return;
    // Stops the frame handler before publishing, so that one burn sends one message.
    this.showLoading(false);
    Channel.instance.publish(unlockMap, [this.mapId]);
  }

  /** Lets the player's role go on, unless the player has chosen something else meanwhile. */
  private autoLeave(): void {
    timer.clear(this, this.autoLeave);
    const { selectTargetType, selectTargetId } = PlayerModel.instance;
    // Only a selection that still points at this NPC may be reset; anything else is the player's
    // newer choice.
    const isChosen = selectTargetType === NPCS && selectTargetId === this.getOcc();
    if (this.isHolding && isChosen) PlayerModel.instance.selectTarget(MONSTERS, -1);
    this.isHolding = false;
  }

  private visible(value: boolean): void {
    if (this.bubble) this.bubble.visible = value;
  }

  private build(): NpcBubbleUI {
    const bubble = NpcBubbleUI.create();
    this.bubble = bubble;
    Object.assign(bubble.text.style, { color: "#753f27", align: "center", stroke: 0.5, strokeColor: "#000000" });
    // The pie drawn into `lit` is the mask, so the light appears only as far as the burn has come.
    bubble.light.mask = bubble.lit;
    bubble.background.on("click", this, this.click);
    return bubble;
  }
}

const isOwned = ([id, count]: readonly [number, number]): boolean => getPropCountById(id) >= count;
/**
 * The level must be passed, not just reached: for 5, a current layer of 5 is not enough, but 6 is.
 */
const isCleared = (tomb: number): boolean => vaultlogsFacts.currentLayer() > tomb;
