/*
 * Dresses the player's role as a gun on a boat and keeps its partners, muzzles and hit box. init()
 * hides the avatar, hangs water, boat and light on it, then lets initBulletInfo() swap the role's
 * look and open the first muzzles. isDrawn tells when the pictures and figures have arrived, and
 * show() makes the avatar visible. Steering moves the avatar's transform and the hit box together.
 * dispose() destroys what was hung on the avatar and gives the role its saved look back.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { Image3D } from "../../base/materials/Image3D";
import type { SceneNode } from "../../engine/scene/SceneNode";
import { AvatarConst, ModelType, PartType, STAND } from "../../game/avatar/AvatarConst";
import { RoleAvatar } from "../../game/avatar/RoleAvatar";
import type { Role } from "../../game/entity/Role";
import { ShootingGameCfg } from "../config/ShootingGameCfg";
import { type AnyEffect, ParticlePool2D } from "../effect2d/ParticlePool2D";
import type { Area } from "./areas";
import { BulletInfo } from "./BulletInfo";
import { ShootingGameModel } from "./ShootingGameModel";

const [SOUTH, NORTH, LANE] = [2, 8, 720];
/** From the water up to whom the boat carries. */
const [WATER, LIGHT, BOAT, GUN] = [-4, -3, -2, 2];
/**
 * Vertical offset of the light picture, handed to addPicture() as posY.
 */
const LIGHT_UP = 480;

/** The player as a gun on a boat, with his partners beside it. */
export class ShootingGun {
  readonly bulletList: BulletInfo[] = [];
  readonly partnerAvatarMap = new Map<number, RoleAvatar>();
  private readonly area = { x: 0, y: 0, width: 0, height: 0 };
  private readonly parts: SceneNode[] = [];
  private water: AnyEffect | null = null;
  private exterior: readonly number[] = [];
  private pets: readonly number[] = [];
  private missing = 0;

  constructor(private readonly role: Role) {}

  private get avatar(): RoleAvatar | undefined {
    return this.role.property.get("avatar");
  }

  private get row() {
    return ShootingGameModel.instance.getLvCfg();
  }

  get boundingArea(): Area {
    return this.area;
  }

  /** Boat, gun and partners can be seen. */
  get isDrawn(): boolean {
    const figures = [this.avatar, ...this.partnerAvatarMap.values()];
    // A figure without a body height, or a missing avatar, counts as 0 and so as not drawn yet.
    return this.missing <= 0 && figures.every((figure) => (figure?.bodyHeight ?? 0) > 0);
  }

  show(): void {
    if (this.avatar) this.avatar.visible = true;
  }

  init(): void {
    const { avatar, row } = this;
    if (!avatar || !row) return;
    // Stays hidden until show(), so that the half-built boat isn't seen.
    avatar.visible = false;
    avatar.directionD8 = SOUTH;
    avatar.transform.z = GUN;
    // The fourth entry of the row is skipped. The y is negated after truncation, so 30.5 in the
    // table becomes -30.
    const [path = "", x = 0, y = 0, , scaleX = 1, scaleY = 1] = row.water;
    if (path) {
      this.water = ParticlePool2D.instance.loadParticle(path, true);
      this.water.pos(Math.trunc(x), -Math.trunc(y));
      this.water.scale(scaleX, scaleY);
      this.water.z = WATER;
      avatar.addChild(this.water);
    }
    const [boat = "", boatY = 0] = row.boat;
    if (boat) this.addPicture(boat, Math.trunc(boatY), BOAT);
    this.addPicture("resources/ui/shooting_game/light.png", LIGHT_UP, LIGHT);
    this.initBulletInfo();
  }

  private addPicture(url: string, posY: number, z: number): void {
    const picture = new Image3D();
    // Counted, and the handler set, before the url is given: a picture that reports back at once
    // is then still counted correctly.
    this.missing++;
    picture.callBackHandler = () => this.missing--;
    picture.imgUrl = url;
    picture.posY = posY;
    picture.z = z;
    this.avatar?.addChild(picture);
    this.parts.push(picture);
  }

  initBulletInfo(): void {
    const { avatar, row } = this;
    const [main = 0, ...partners] = row?.figures ?? [];
    const figure = ShootingGameCfg.instance.getAvatarCfg(main);
    // Emptied before the check below, so a missing row or figure leaves no muzzles from an earlier
    // call.
    this.bulletList.length = 0;
    if (!figure || !avatar || !row) {
      console.error("defaultAvatar null ", main);
      return;
    }
    const { property } = this.role;
    // The look and the pets must be read before they are overwritten just below, because dispose()
    // restores the role from these two fields.
    this.exterior = property.get("exterior") ?? [];
    this.pets = property.get("pet") ?? [];
    property.set("pet", [0, 0]);
    property.set("exterior", [figure.model, 0, 0, 0, 0, 0]);
    // All but the body is hidden.
    avatar.setPartsVisible([PartType.body], false);
    [this.area.width = 0, this.area.height = 0] = figure.box;
    // Needs the box size set in the line before, as the corner is reckoned from width and height.
    this.placeBox();
    this.open(BulletInfo.Pos0, main);
    // Slot 0 is the gun itself, so partners start at 1: figures [10, 20, 30] put 20 in slot 1 and
    // 30 in slot 2. Every partner gets a figure, but just those whose id is in `firing` get a
    // muzzle now; the others wait for activeBullet().
    for (const [i, id] of partners.entries()) {
      this.updateAvatarByIndex(i + 1, id);
      if (row.firing.includes(id)) this.open(i + 1, id);
    }
    avatar.playAction(STAND);
  }

  private open(pos: number, figureId: number): void {
    const bullet = ShootingGameCfg.instance.getAvatarCfg(figureId)?.bullet ?? 0;
    // Muzzles are indexed by slot with the gun at 0, unlike `offsets`, which holds partners alone.
    // A missing entry puts the muzzle at 0, 0.
    const [x = 0, y = 0] = this.row?.muzzles[pos] ?? [];
    this.bulletList.push(new BulletInfo(pos, bullet, [x, y]));
  }

  /** The next partner joins in. */
  activeBullet(): void {
    const figures = this.row?.figures ?? [];
    // Finds the lowest partner slot without a muzzle. With three figures and slots 0 and 2 open,
    // that is 1. When all are open the result is -1, the id falls back to 0 and neither branch
    // below runs.
    const pos = figures.findIndex((_, i) => i > 0 && !this.bulletList.some((slot) => slot.pos === i));
    const id = figures[pos] ?? 0;
    if (id > 0) this.open(pos, id);
    else if (pos > 0) console.error(" not configed avatar ", pos);
    this.avatar?.playAction(STAND);
  }

  updateAvatarByIndex(index: number, figureId: number): void {
    const row = ShootingGameCfg.instance.getAvatarCfg(figureId);
    // `offsets` has no entry for the gun, so partner 1 reads index 0.
    const [x = 0, y = 0] = this.row?.offsets[index - 1] ?? [];
    // A slot that already has a figure is dressed anew instead of getting a second one.
    const figure = this.partnerAvatarMap.get(index) ?? new RoleAvatar(true);
    figure.modelType = ModelType.partner;
    figure.reset("");
    figure.clothes = row?.model ?? 0;
    figure.directionD8 = NORTH;
    figure.playAction(STAND);
    figure.pos(x, -y);
    figure.z = GUN;
    this.avatar?.addChild(figure);
    this.partnerAvatarMap.set(index, figure);
  }

  /** From 0 at the left end of the lane to 1 at the right one. */
  onJoyStick(offset: number): void {
    const place = this.avatar?.transform;
    if (!place) return;
    const half = Math.min(CommonConfig.viewWidth, LANE) >> 1;
    // Offset 0.5 is the middle. In a view of 720 or more, half is 360, so 0.25 lands 180 to the
    // left of the centre and 1 lands 360 to the right. The offset isn't clamped here.
    place.x = ShootingGameModel.instance.getCenterX() + half * (2 * offset - 1);
    this.placeBox();
  }

  private placeBox(): void {
    const place = this.avatar?.transform;
    if (!place) return;
    // The transform's y runs up and the area's runs down, hence the sign. The place is the middle
    // of the box's lower edge: at y -900 with a height of 100, the box runs from 800 to 900.
    this.area.x = place.x - (this.area.width >> 1);
    this.area.y = -place.y - this.area.height;
  }

  dispose(): void {
    // splice(0) empties the list while handing out its parts, so a second call finds nothing left
    // to destroy.
    for (const part of this.parts.splice(0)) part.destroy();
    if (this.water) ParticlePool2D.instance.removeByEffGUID(this.water.guid);
    this.water = null;
    for (const figure of this.partnerAvatarMap.values()) figure.destroy();
    this.partnerAvatarMap.clear();
    const { avatar, role } = this;
    // What the gun itself made is gone by now. The role is touched only while it is valid and its
    // avatar still lives.
    if (!avatar || avatar.destroyed || !role.isValid) return;
    avatar.visible = true;
    avatar.transform.z = 0;
    avatar.setPartsVisible(null, true);
    role.property.set("exterior", this.exterior);
    role.property.set("pet", this.pets);
    avatar.directionD8 = AvatarConst.UIAvatar_Dir;
  }
}
