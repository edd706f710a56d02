/*
 * Moves one monster or buff down the river and keeps its hit box, label and life in step with it.
 * show() builds either an avatar or a board, adds the label and places them. After that move()
 * advances it by the time passed, and hurt() takes life off a monster. Each change of place goes
 * through moveTo(), so area and pictures can't drift apart. A subclass may replace show(), as the
 * gate does to lay a board across the whole lane.
 */
import type { ShootingUnit } from "../../../content/tables/shooting_detail";
import { Label } from "../../engine/text/Label";
import { Image } from "../../engine/ui/Image";
import { ModelType, RUN } from "../../game/avatar/AvatarConst";
import { RoleAvatar } from "../../game/avatar/RoleAvatar";
import { GameCenter } from "../../game/GameCenter";
import { HUD } from "../../game/title/TitleBlock";
import { ShootingGameCfg } from "../config/ShootingGameCfg";
import type { Area } from "./areas";
import { ShootingGameBossEffect } from "./ShootingGameBossEffect";

const [SOUTH, BODIES, DEPTH] = [2, 5, 165];
/** How far a boss comes down, so that his life shows below the bar; how wide the others swing, and how fast. */
const [BOSS_REACH, SWING, SWING_MS] = [520, 130, 1600];
const [BUFF_WIDTH, BUFF_HEIGHT, BUFF_SPEED] = [346, 96, 150];
const [GOOD, BAD] = ["shooting/img_buff_hao.png", "shooting/img_buff_huai.png"];

/** Something that comes down the river: a monster, or something to steer into. Its place is that of its feet. */
export class ShootingTarget {
  static readonly TypeMonster = 1;
  /** It swings from side to side. */
  static readonly TypeMonsterMove = 2;
  static readonly TypeBuff = 3;
  static readonly TypeBuffMove = 4;
  static readonly TypeGateStart = 5;

  /** Buffs of one time belong together: only one of them can be had. */
  group = 0;
  isGone = false;
  /**
   * Set from the table for monsters; boards keep 0.
   */
  life = 0;
  readonly effect = new ShootingGameBossEffect();
  protected readonly area = { x: 0, y: 0, width: 0, height: 0 };
  private avatar: RoleAvatar | null = null;
  private board: Image | null = null;
  private readonly label = new Label();
  private speed = BUFF_SPEED;
  private age = 0;
  private readonly birth: { readonly x: number; readonly y: number };

  constructor(
    readonly sequence: number,
    readonly info: ShootingUnit,
    protected readonly place: { x: number; y: number },
  ) {
    // A copy, because moveTo() writes into `place`, the very object the caller handed in. Swinging
    // and the boss's halt are measured from this fixed point.
    this.birth = { ...place };
    this.label.mouseEnabled = false;
    this.label.bold = true;
    this.label.stroke = 4;
    this.label.strokeColor = "#0a1416";
    this.label.align = "center";
  }

  get row() {
    return ShootingGameCfg.instance.getAvatarCfg(this.info[3]);
  }

  get boundingArea(): Area {
    return this.area;
  }

  get isBoss(): boolean {
    // For a buff, info[3] is an id in the buff table, so looking it up among the avatars would
    // mean nothing. The buff check therefore comes first.
    return !this.isBuff() && this.row?.isBoss === 1;
  }

  get figure(): RoleAvatar | null {
    return this.avatar;
  }

  isBuff(): boolean {
    return this.info[1] === ShootingTarget.TypeBuff || this.info[1] === ShootingTarget.TypeBuffMove;
  }

  show(): void {
    if (this.isBuff()) this.showBoard(ShootingGameCfg.instance.getBuffCfg(this.info[3])?.name ?? "");
    else this.showMonster();
    this.addLabel();
    // Comes last, because the box and the label must have their sizes before they can be placed.
    this.moveTo(this.place.x, this.place.y);
  }

  protected addLabel(): void {
    GameCenter.instance.world.publish("addToHUD", this.label, HUD.text);
  }

  protected showBoard(text: string, width = BUFF_WIDTH): void {
    const board = new Image();
    // A minus sign in either form, or 减, in the text picks the bad picture; any other text gets
    // the good one. The look follows the wording, not the effect.
    board.skin = /[-−减]/.test(text) ? BAD : GOOD;
    board.sizeGrid = "30,30,30,30";
    board.size(width, BUFF_HEIGHT);
    board.mouseEnabled = false;
    this.board = board;
    this.label.text = text;
    this.label.fontSize = 36;
    this.label.color = "#ffffff";
    this.label.size(width, 44);
    this.area.width = width;
    this.area.height = BUFF_HEIGHT;
    GameCenter.instance.world.publish("addToHUD", board, HUD.picture);
  }

  private showMonster(): void {
    const { row } = this;
    const avatar = new RoleAvatar(true);
    avatar.modelType = ModelType.monster;
    avatar.clothes = row?.monster ?? 0;
    avatar.directionD8 = SOUTH;
    avatar.playAction(RUN);
    this.avatar = avatar;
    // Without a row the monster has 1 life and speed 0, so it stands where it was born.
    this.life = row?.life ?? 1;
    this.speed = row?.speed ?? 0;
    [this.area.width = 80, this.area.height = 100] = row?.box ?? [];
    this.label.fontSize = this.isBoss ? 34 : 24;
    this.label.color = this.isBoss ? "#ffd24a" : "#ffffff";
    this.label.size(this.area.width + 60, 40);
    this.showLife();
    GameCenter.instance.world.publish("addToLayer", BODIES, avatar);
  }

  /** Answers whether it has fallen. */
  hurt(amount: number): boolean {
    // Life stops at 0: 30 left and a hit of 50 gives 0 and the answer true. Another hit after that
    // answers true again, so a caller that pays for a fall must count it once.
    this.life = Math.max(0, this.life - amount);
    this.showLife();
    if (this.avatar) this.effect.playHitEffect(this.avatar);
    return this.life === 0;
  }

  move(seconds: number): void {
    this.age += seconds * 1000;
    // A boss born at y 100 halts once it has reached 620. The last step isn't shortened, so it may
    // end a few pixels lower.
    const stops = this.isBoss && this.place.y >= this.birth.y + BOSS_REACH;
    const swings = this.info[1] === ShootingTarget.TypeMonsterMove || this.info[1] === ShootingTarget.TypeBuffMove;
    // The swing is worked out from age and birth, not added up, so it can't wander off. A full
    // swing takes 2π × 1600, about 10050 ms, and reaches 130 pixels to either side.
    const x = swings ? this.birth.x + Math.sin(this.age / SWING_MS) * SWING : this.place.x;
    // Speed is in pixels a second: a buff at 150 moves 15 in a tenth of a second.
    this.moveTo(x, this.place.y + (stops ? 0 : this.speed * seconds));
  }

  protected moveTo(x: number, y: number): void {
    this.place.x = x;
    this.place.y = y;
    this.area.x = x - this.area.width / 2;
    // y is that of the feet, so the box reaches upwards from it.
    this.area.y = y - this.area.height;
    if (this.avatar) {
      this.avatar.pos(x, y);
      this.avatar.z = y * DEPTH;
    }
    this.board?.pos(this.area.x, this.area.y);
    // On a board the label, 44 high, is centred in the 96 by starting 26 below the top. Over a
    // monster it sits just above the box.
    const above = this.board ? (BUFF_HEIGHT - 44) / 2 : -this.label.height;
    this.label.pos(x - this.label.width / 2, this.area.y + above);
  }

  destroy(): void {
    this.isGone = true;
    this.effect.dispose();
    this.avatar?.destroy();
    this.board?.destroy();
    this.label.destroy();
  }

  private showLife(): void {
    // Rounded up, so that 0.4 left still reads 1, and 0 appears only when the life is really gone.
    this.label.text = `${Math.ceil(this.life)}`;
  }
}
