import { Label } from "../../engine/text/Label";
import type { Image } from "../../engine/ui/Image";
import { PlayerModel } from "../../modules/player/PlayerModel";
import type { RoleAvatar } from "../avatar/RoleAvatar";
import { NPC } from "../entity/Role";
import { RoleComponent } from "../entity/RoleComponent";
import type { Cell } from "../map/cells";
import { HUDComponent } from "../world/HUDComponent";
import type { BloodHp } from "./BloodHp";
import { headOf } from "./headOf";
import { TitleLayout } from "./TitleLayout";
import type { Title } from "./TitleRoom";

/** What can stand over a head. */
interface Elements {
  name: Label;
  rise: Image;
  partner: Image;
  hp: BloodHp;
  faction: Label;
  factionIcon: Image;
  couple: Label;
  pay: Image;
  payChapter: Label;
  payGate: Label;
  title: Image;
  snake: Image;
  bomb: Image;
}

type ElementName = keyof Elements;
const PAY: readonly string[] = ["pay", "payChapter", "payGate"] satisfies readonly ElementName[];

/** The layers of the world's HUD. */
export const HUD = { top: 0, text: 2, picture: 3, own: 4 } as const;

const RIM = { stroke: 3, strokeColor: "#0a0f18" };

/** The elements over a role's head, in rows that go with the role. They move only when it does. */
export abstract class TitleBlock extends RoleComponent implements Title {
  protected readonly elements: Partial<Elements> = {};
  protected avatar: RoleAvatar | undefined;
  private isPayAllowed = true;
  private isShown = true;
  private isModelShown = true;
  private hasNoRoom = false;
  private layout: TitleLayout | null = null;
  /** Where the elements stand, on the HUD. */
  private x = 0;
  private y = 0;

  get head(): Readonly<Cell> | null {
    return this.avatar && this.isShown && this.isModelShown ? headOf(this.avatar) : null;
  }

  get isFirst(): boolean {
    return this.isMaster() || this.owner.type === NPC || this.owner.id === PlayerModel.instance.selectTargetId;
  }

  get isCrowdedOut(): boolean {
    return this.hasNoRoom;
  }

  set isCrowdedOut(value: boolean) {
    if (this.hasNoRoom === value) return;
    this.hasNoRoom = value;
    this.visible(this.isShown, true);
  }

  protected takeRoom(on: boolean): void {
    const room = this.center.world.getComponent(HUDComponent)?.titles;
    if (on) room?.add(this);
    else room?.remove(this);
  }

  /** The element of this name, made at its first use. */
  protected need<K extends ElementName>(name: K, hud: number, make: () => Elements[K]): Elements[K] {
    const known = this.elements[name];
    if (known) return known as Elements[K];
    const node = make();
    this.elements[name] = node as Partial<Elements>[K];
    node.visible = this.shows(name);
    node.on("resize", this, this.resized);
    this.center.world.publish("addToHUD", node, hud);
    this.layout = null;
    return node;
  }

  protected clearElement(...names: readonly ElementName[]): void {
    for (const name of names) {
      this.elements[name]?.destroy();
      delete this.elements[name];
    }
    this.layout = null;
  }

  protected clearAll(): void {
    this.clearElement(...(Object.keys(this.elements) as ElementName[]));
  }

  protected initLabel(fontSize: number, color: string, height: number): Label {
    const label = new Label();
    label.fontSize = fontSize;
    label.bold = true;
    label.color = color;
    label.stroke = RIM.stroke;
    label.strokeColor = RIM.strokeColor;
    label.height = height;
    label.mouseEnabled = false;
    return label;
  }

  visible(value: boolean, force = false): void {
    if (this.isShown === value && !force) return;
    this.isShown = value;
    for (const [name, node] of Object.entries(this.elements)) node.visible = this.shows(name);
    if (this.layout) this.updateLayout();
  }

  /** Crowds are thinned out: nobody reads the names of those who aren't there. */
  protected modelVisible(value: boolean): void {
    this.isModelShown = value;
    this.visible(this.isShown, true);
  }

  /** What asks the player to pay goes with the main screen. */
  protected allowPay(value: boolean): void {
    this.isPayAllowed = value;
    this.visible(this.isShown, true);
  }

  /** Follows the head, as long as anything of it shows. */
  protected updateLayout(): void {
    if (!this.avatar || !this.isSeen) return;
    const { x, y } = headOf(this.avatar);
    this.layout ??= this.resetLayout();
    if (x === this.x && y === this.y && !this.layout.isStale) return;
    this.x = x;
    this.y = y;
    this.layout.moveTo(x, y);
  }

  /** The rows from the name upwards. */
  private resetLayout(): TitleLayout {
    const { elements: all } = this;
    const layout = new TitleLayout();
    layout.pushLayout(12, [all.partner, 8], [all.rise, 8, 2], [all.name]);
    // The bar lies at the foot of the name's row.
    layout.pushLayout(-29, [all.hp]);
    layout.pushLayout(33, [all.factionIcon, 8], [all.faction]);
    layout.pushLayout(all.faction ? 8 : 33, [all.couple]);
    // Without rows between them it would cover the name.
    const payGap = all.hp && !all.faction && !all.couple ? 24 : 0;
    if (all.payGate) layout.pushLayout(payGap, [all.payGate, -105, -4], [all.pay, -120], [all.payChapter, 0, -3]);
    else layout.pushLayout(payGap, [all.pay]);
    layout.pushLayout(24, [all.title]);
    layout.pushLayout(24, [all.snake]);
    layout.pushLayout(60, [all.bomb]);
    return layout;
  }

  private get isSeen(): boolean {
    return this.isShown && this.isModelShown && !this.hasNoRoom;
  }

  private shows(name: string): boolean {
    return this.isSeen && (this.isPayAllowed || !PAY.includes(name));
  }

  private resized(): void {
    this.layout?.stale();
  }
}
