/*
 * Plays the way of dropped things from a monster to the player, and also lays down things that
 * stay. Drops from updateDropItems go into views, which update moves on by the time since each
 * view's timeout. Things from loadPackage go into elements, which update never touches, so their
 * caller has to remove them. enterMaster brings the place that drops fly to and may replace the
 * default times; leaveScene forgets that place and destroys the views of both lists.
 */
import type { DropIcons } from "../../../content/dropIcons";
import { EngineTexture2D } from "../../base/assets/EngineTexture2D";
import { timer } from "../../engine/time/Timer";
import { getItemTypeById, getPartById } from "../../modules/common/itemIds";
import { BlendCfg } from "../../modules/config/BlendCfg";
import type { Place } from "../avatar/Place";
import type { Entity } from "../entity/Entity";
import { EntityComponent } from "../entity/EntityComponent";
import type { Role } from "../entity/Role";
import { MapUtils } from "../map/MapUtils";
import { LootView } from "./LootView";

const TIMES = 98000;
const LAYER = 10;
const MOST_OFFSET = 15;
const BETWEEN_MS = 50;
const FALL_MS = 300;
const HOP = 90;
const DEPTH_OF_ROW = 4000;

const EQUIPMENT = 5;
const CURRENCY = 9;
/** Pictures of treasures, by the part of their ids. */
const TREASURES: Readonly<Record<number, number>> = { 1: 11, 3: 12, 5: 13 };

const FALLING = 0;
const LYING = 1;
const FLYING = 2;

/**
 * The numbers from -15 to 15 in random order, by swapping each entry from the end with one at or
 * before it. Each of the 31 occurs once, so drops don't share a column offset until the list is
 * used up.
 */
const offsets = (): number[] => {
  const list = Array.from({ length: 2 * MOST_OFFSET + 1 }, (_, i) => i - MOST_OFFSET);
  for (let i = list.length - 1; i > 0; i--) {
    const other = Math.floor(Math.random() * (i + 1));
    [list[i], list[other]] = [list[other] as number, list[i] as number];
  }
  return list;
};

/** What monsters drop: it hops to a cell near by, lies there for a moment and flies to the player. */
export class PackageComponent extends EntityComponent {
  static showCoffinTime = 1000;
  static openCoffinTime = 3000;
  static dropTime = 3000;
  static rewardPanelTime = 6000;
  private stayTime = 1000;
  private moveTime = 800;
  private views: LootView[] = [];
  private elements: LootView[] = [];
  private page: EngineTexture2D | null = null;
  private master: Place | undefined;

  constructor(
    owner: Entity,
    private readonly icons: DropIcons,
  ) {
    super(owner);
  }

  /** The place of a thing's kind among the pictures of drops. */
  static getPackageIcon(itemId: number): number {
    const part = getPartById(itemId);
    // Equipment uses its part as the picture's number, so part 7 shows picture 7; a part outside 1
    // to 10 shows picture 0.
    if (getItemTypeById(itemId) === EQUIPMENT) return part >= 1 && part <= 10 ? part : 0;
    return getItemTypeById(itemId) === CURRENCY ? (TREASURES[part] ?? 0) : 0;
  }

  override setup(): void {
    this.owner.on("updateDropItems", this, this.updateDropItems);
    this.owner.on("enterMaster", this, this.enterMaster);
    this.owner.on("leaveScene", this, this.leaveScene);
  }

  updateDropItems(column: number, row: number, drops: readonly (readonly [id: number, count: number])[]): void {
    // Columns and rows are shuffled apart, otherwise all drops would land on one diagonal. The
    // 32nd drop has i = 31, and 31 % 31 = 0 gives it the cell of the first.
    const [columns, rows] = [offsets(), offsets()];
    const { x, y } = MapUtils.getRealPosition(column, row);
    for (const [i, [itemId]] of drops.entries()) {
      const landing = {
        x: column + (columns[i % columns.length] ?? 0),
        y: row + (rows[i % rows.length] ?? 0),
      };
      const place = MapUtils.getRealPosition(landing.x, landing.y);
      const view = new LootView();
      if (LootView.useAtlas) this.showKind(view, itemId);
      else view.setDataByID(itemId);
      // Drops start one after another: the third one hops 100 ms after the first.
      view.timeout = timer.now + i * BETWEEN_MS;
      // Between 200 and 399 ms of extra rest, so that the drops don't all leave together.
      view.delta = 200 + Math.floor(Math.random() * 200);
      // y is stored running up and turned back in move. z grows with the row, so it orders things
      // by depth.
      view.startPos = { x, y: -y, z: row * DEPTH_OF_ROW };
      view.dest = { x: place.x, y: -place.y, z: landing.y * DEPTH_OF_ROW };
      view.pos(x, y);
      // Hidden until its turn comes; move shows it once its time is no longer negative.
      view.visible = false;
      this.views.unshift(view);
      this.owner.publish("addToLayer", LAYER, view);
    }
  }

  /** Lays a thing down that stays until it is removed; the place's y runs up. */
  loadPackage(x: number, y: number, z: number, itemId: number): LootView {
    const element = new LootView();
    this.showKind(element, itemId);
    element.pos(x, -y);
    element.z = z;
    this.elements.unshift(element);
    this.owner.publish("addToLayer", LAYER, element);
    return element;
  }

  removePackage(element: LootView): void {
    this.elements = this.elements.filter((each) => each !== element);
    element.destroy();
  }

  removePackageView(view: LootView): void {
    this.views = this.views.filter((each) => each !== view);
    view.destroy();
  }

  override update(): void {
    if (this.views.length === 0) return;
    const now = timer.now;
    // move has already destroyed a view for which it returns false; the filter only lets go of it.
    this.views = this.views.filter((view) => this.move(view, now - view.timeout));
  }

  /** False once the player has it. */
  private move(view: LootView, time: number): boolean {
    if (time < 0) return true;
    view.visible = true;
    const { startPos, dest } = view;
    if (view.status === FALLING) {
      const share = Math.min(1, time / FALL_MS);
      // A straight way with half a sine wave on top: after 150 of 300 ms the share is 0.5 and the
      // thing is 90 pixels above the line. At share 1 the sine is practically 0, so it lands on
      // dest.
      view.pos(
        startPos.x + (dest.x - startPos.x) * share,
        -(startPos.y + (dest.y - startPos.y) * share) - Math.sin(share * Math.PI) * HOP,
      );
      view.z = dest.z;
      // Once landed it goes on below, so a long frame can end the hop and begin the flight in the
      // same call.
      if (share < 1) return true;
      view.status = LYING;
      view.showEffect(dest.x, dest.y);
    }
    // Time since the flight began, negative while the thing lies. With the default rest of 1000 ms
    // and a delta of 250 it leaves 1550 ms after its timeout.
    const flight = time - FALL_MS - this.stayTime - view.delta;
    if (flight < 0) return true;
    if (view.status === LYING) {
      view.status = FLYING;
      view.removePackageEff();
    }
    // The place is read anew on each call, so the flight follows a player who walks. Without a
    // master the target is the thing's own cell, raised by 60 like any other.
    const { x = dest.x, y = dest.y } = this.master ?? {};
    // Squaring makes the flight start slowly: after 400 of 800 ms the thing has covered a quarter
    // of the way.
    const share = Math.min(1, flight / this.moveTime) ** 2;
    view.pos(dest.x + (x - dest.x) * share, -(dest.y + (y + 60 - dest.y) * share));
    if (share < 1) return true;
    view.destroy();
    return false;
  }

  private enterMaster(role: Role): void {
    this.master = role.property.get("transform");
    const times = BlendCfg.instance.getIntParam(TIMES);
    // An absent or short list leaves the default times as they are.
    if (!times || times.length < 6) return;
    // The order of the numbers matters: the first four are static and shared, the last two belong
    // to this component.
    const [show, open, drop, reward, stay, fly] = times as Six;
    PackageComponent.showCoffinTime = show;
    PackageComponent.openCoffinTime = open;
    PackageComponent.dropTime = drop;
    PackageComponent.rewardPanelTime = reward;
    this.stayTime = stay;
    this.moveTime = fly;
  }

  private leaveScene(): void {
    this.master = undefined;
    for (const view of [...this.views, ...this.elements]) view.destroy();
    this.views = [];
    this.elements = [];
  }

  private showKind(view: LootView, itemId: number): void {
    // Loaded at the first need and kept, so all views cut their pictures from the same page.
    const page = (this.page ??= EngineTexture2D.load(this.icons[0]));
    const show = (): void => {
      // The view may have been destroyed while the page was loading.
      if (page.texture && !view.destroyed) view.setData(page.texture, this.icons[2], itemId);
    };
    if (page.loaded) show();
    else page.once("loaded", this, show);
  }
}

type Six = readonly [number, number, number, number, number, number];
