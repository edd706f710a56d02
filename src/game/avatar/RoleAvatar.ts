import type { RowOf } from "../../../content/table";
import { AnimationLoader } from "../../base/animation/AnimationLoader";
import { PICTURED } from "../../base/animation/directions";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { SceneNode } from "../../engine/scene/SceneNode";
import { timer } from "../../engine/time/Timer";
import { Tween } from "../../engine/time/Tween";
import { OutfitSkinCfg } from "../../modules/config/appearanceTables";
import { BlendCfg } from "../../modules/config/BlendCfg";
import { ExteriorCfg } from "../../modules/config/ExteriorCfg";
import { type AnyEffect, ParticlePool2D } from "../../modules/effect2d/ParticlePool2D";
import { GameCenter } from "../GameCenter";
import { MapUtils } from "../map/MapUtils";
import { SceneRoleModel } from "../scene/SceneRoleModel";
import type { PhyBody } from "../world/PhysicsComponent";
import { Avatar2D } from "./Avatar2D";
import { AvatarConst, ModelType, type PartKind, PartType, RIDE, RUN, SHOW, SKILL1, STAND } from "./AvatarConst";
import { MountRider } from "./MountRider";
import { Place } from "./Place";

const HEAD = 130;
const TONGLING_HEAD = 350;
const BACK = -10;
const FRONT = 6;
const SWING_MS = 480;
const ACTION_MS = 600;
const MONSTER_ATTACK_FRAME = 4;
const ATTACK_FRAMES = 94001;
const MAPS_WITHOUT_FOLLOWERS = 320001;
const COVERED_ALPHA = 0.5;
const USUAL_BODY = { width: 60, height: 110 };
const HERO_SUIT = 2;
const GROUPS = [AvatarConst.Dirs_Left, AvatarConst.Dirs_Right, AvatarConst.Dirs_Down, AvatarConst.Dirs_Up];
const FOLLOWERS = [ModelType.partner, ModelType.pet, ModelType.flyeye] as const;

/** The shown model of a role: its parts in their order, what hangs on them, and where names hang. */
export class RoleAvatar extends SceneNode {
  modelType: number = ModelType.player;
  isUIAvatar = false;
  isFeMale = false;
  isMaster = false;
  roleID = 0;
  ownerID = 0;
  _isMasterOwner = true;
  /** Deaths by this role wait for the blow to land. */
  isNeedAttackFrame = false;
  isAttacking = false;
  fighting = false;
  aura = 0;
  career = 1;
  readonly transform = new Place(this);
  /** Names and bars stand here, seen from the feet; y runs down. */
  readonly title = { x: 0, y: -HEAD };
  readonly rider = new MountRider(this);
  private readonly parts: Avatar2D[] = [];
  private bodyScale = 1;
  /** Where the body sits on a mount, up from the ground. */
  private readonly seat = { x: 0, y: 0 };
  private readonly frontEffects = new Map<number, AnyEffect>();
  private _clothes = 0;
  private _weapon = 0;
  private _wing = 0;
  private _mount = 0;
  private _wenshen = 0;
  private _tongling = 0;
  private tattoo: Avatar2D | null = null;
  private behind: SceneNode | null = null;
  private before: SceneNode | null = null;
  private angle = Number.NaN;
  private _dir = AvatarConst.UIAvatar_Dir;
  private haveDirs: readonly number[] = [];
  private requested = -1;
  private attackFrame = 0;
  private isWanted = true;
  private isHidden = false;
  private opacity = 1;
  private isCovered = false;
  private _progress = 0;
  private phyBody: PhyBody | null = null;
  private readonly tween = new Tween(this as { progress: number });

  constructor(
    /** It lives in the bronze gate's own world. */
    private readonly isQtm = false,
    /** Bullets can hit it. */
    private readonly usePhy = false,
  ) {
    super();
    this.mouseEnabled = false;
  }

  /** What hangs behind the body. Most models have nothing there, and the renderer less to go through. */
  get effBackContainer(): SceneNode {
    this.behind ??= this.addLayer(BACK);
    return this.behind;
  }

  /** What plays in front of the body. */
  get effectRoot(): SceneNode {
    this.before ??= this.addLayer(FRONT);
    return this.before;
  }

  reset(name: string): void {
    this.name = name;
    this.alpha = 1;
    this.colorOffset = 0;
  }

  /** Clothes that bring their own effects, and a way of their own to mount. */
  get isHeroSuit(): boolean {
    return OutfitSkinCfg.instance.getHuanhuaCfgByIdAndLev(this._clothes, 0)?.suitType === HERO_SUIT;
  }

  /** The parts stand in the model itself. */
  get container(): SceneNode {
    return this;
  }

  /** Shows and hides the body. What is added as its first child lies below the parts. */
  get bodyRoot(): SceneNode {
    return this.container;
  }

  /** Of the pictures that it shows now; 0 until they have come. */
  get bodyHeight(): number {
    return (this.getPartByType(PartType.body)?.meshHeight ?? 0) * this.bodyScale;
  }

  /** How high above the ground names stand. */
  headAt(height: number): void {
    this.title.y = -height;
  }

  // ---- look

  get clothes(): number {
    return this._clothes;
  }

  set clothes(id: number) {
    if (this._clothes === id) return;
    this._clothes = id;
    this.dressBody();
  }

  get weapon(): number {
    return this._weapon;
  }

  set weapon(id: number) {
    if (this._weapon === id) return;
    this._weapon = id;
    this.setModelURL(id, PartType.weapon);
  }

  get wing(): number {
    return this._wing;
  }

  set wing(id: number) {
    if (this._wing === id) return;
    this._wing = id;
    this.setModelURL(id, PartType.wing);
  }

  get mount(): number {
    return this._mount;
  }

  set mount(id: number) {
    if (this._mount === id) return;
    this._mount = id;
    for (const part of this.parts) part.isMoto = this.rider.isMoto;
    this.rider.checkShowMount();
  }

  get wenshen(): number {
    return this._wenshen;
  }

  set wenshen(id: number) {
    if (this._wenshen === id) return;
    this._wenshen = id;
    if (id === 0) {
      this.tattoo?.setFolderURL(null);
      return;
    }
    if (!this.tattoo) {
      this.tattoo = new Avatar2D(PartType.body);
      this.tattoo.isInWindow = this.isUIAvatar;
      this.tattoo.zoom = 0.5;
      this.tattoo.y = -80;
      this.effBackContainer.addChild(this.tattoo);
    }
    this.tattoo.action = SHOW;
    this.tattoo.dir = AvatarConst.UIAvatar_Dir;
    if (!this.isHidden) this.tattoo.setFolderURL(this.getAvatarURL(id));
  }

  get tongling(): number {
    return this._tongling;
  }

  /** The spirit that the role has become; 0 is the role itself. */
  set tongling(id: number) {
    if (this._tongling === id) return;
    this._tongling = id;
    const { body, mount_back, mount_front } = PartType;
    if (id > 0) {
      this.rider.checkShowMount();
      this.setPartsVisible([body], false);
    } else {
      this.setPartsVisible([body, mount_back, mount_front], true);
    }
    this.headAt(id > 0 ? TONGLING_HEAD : HEAD);
    this.dressBody();
  }

  /** Other clothes don't show before the role is itself again. */
  private dressBody(): void {
    const id = this._tongling || this._clothes;
    this.setScale(this.rowOf(id)?.modelScale || 1);
    this.setModelURL(id);
  }

  /** Brings the pictures of a form that the role is about to take: how it stands, runs and strikes. */
  fetchForm(id: number): void {
    const folder = this.getAvatarURL(id);
    for (const action of [STAND, RUN, SKILL1]) {
      for (const dir of PICTURED) AnimationLoader.loadAtlas(folder + AvatarConst.getFileName(action, dir), null);
    }
  }

  setPartsVisible(except: readonly number[] | null, visible: boolean): void {
    for (const part of this.parts) if (!except?.includes(part.partType)) part.visible = visible;
  }

  getPartByType(partType: PartKind, create = false): Avatar2D | undefined {
    const known = this.parts.find((part) => part.partType === partType);
    if (known || !create) return known;
    const part = new Avatar2D(partType);
    part.isInWindow = this.isUIAvatar;
    part.action = this.requested > 0 ? this.requested : STAND;
    part.dir = this._dir;
    part.isMoto = this.rider.isMoto;
    part.visible = this._tongling === 0 || partType === PartType.body;
    this.parts.push(part);
    this.addChild(part);
    this.sortParts();
    this.placeParts();
    return part;
  }

  setModelURL(id: number, partType: PartKind = PartType.body): Avatar2D | undefined {
    const part = this.getPartByType(partType, id > 0);
    if (id <= 0) part?.setFolderURL(null);
    else if (!this.isHidden) part?.setFolderURL(this.getAvatarURL(id, partType), this.onPartComplete);
    return part;
  }

  /** The folder of a look. */
  getAvatarURL(id: number, partType: PartKind = PartType.body): string {
    const row = this.rowOf(id);
    if (!row) {
      if (this.isUIAvatar) console.error("isUIAvatar必须走配置表", id);
      return AvatarConst.getAvatarPath(id, this.modelType, partType);
    }
    const isReviewed = DeviceInfoManager.isSn_shenhe() && row.pathShenhe && partType !== PartType.mount_back;
    const path = partType === PartType.mount_back ? backHalf(row.path) : isReviewed ? row.pathShenhe : row.path;
    return `${AvatarConst.Path_charactor}${path}/`;
  }

  private rowOf(id: number): RowOf<"exterior"> | null {
    const row = ExteriorCfg.instance.getCfgClsById(id);
    return row && this.isFeMale && row.femaleRes > 0 ? ExteriorCfg.instance.getCfgClsById(row.femaleRes) : row;
  }

  /** Scales the body: effects and names keep their size. */
  setScale(value: number): void {
    if (this.bodyScale === value) return;
    this.bodyScale = value;
    this.placeParts();
  }

  // ---- directions

  setHaveDirs(dirs: readonly number[] | null): void {
    const mirrored: Readonly<Record<number, number>> = { 3: 1, 9: 7, 6: 4 };
    this.haveDirs = (dirs ?? []).flatMap((dir) => (mirrored[dir] ? [dir, mirrored[dir]] : [dir]));
  }

  get direction(): number {
    return this.angle;
  }

  /** Degrees, clockwise from east. A model without pictures for it shows the next best ones. */
  set direction(angle: number) {
    if (this.angle === angle) return;
    this.angle = angle;
    const wanted = AvatarConst.getDirection8ByAngle(angle);
    this.directionD8 = this.haveDirs.length > 0 && !this.haveDirs.includes(wanted) ? this.nextBest(wanted) : wanted;
  }

  get directionD8(): number {
    return this._dir;
  }

  set directionD8(dir: number) {
    if (this._dir === dir) return;
    this._dir = dir;
    for (const part of this.parts) part.dir = dir;
    this.sortParts();
    this.rider.directionChanged(dir);
  }

  get isFlipX(): boolean {
    return AvatarConst.isFlipDir(this._dir);
  }

  // ---- actions

  /** How fast the role walks: its feet keep pace. */
  set speed(value: number) {
    for (const part of this.parts) part.speed = value;
  }

  playAction(action: number): void {
    this.tween.stop();
    this.requested = action;
    this.isAttacking = false;
    for (const part of this.parts) part.action = action;
    this.rider.checkShowMount();
  }

  /** An action that runs once. The caller says what follows, and starts it. */
  getActionTween(action: number): Tween<{ progress: number }> {
    this.playAction(action);
    this._progress = 0;
    this.attackFrame = this.attackFrameOf(action);
    return this.tween.to({ progress: 1 }, this.lengthOf(action)).onComplete(null);
  }

  getRunAction(): number {
    return this.rider.isRiding ? RIDE : RUN;
  }

  get action(): number {
    return this.requested;
  }

  playActionChain([first, ...rest]: readonly number[], done: () => void): void {
    if (first === undefined) {
      done();
      return;
    }
    this.getActionTween(first)
      .onComplete(() => this.playActionChain(rest, done))
      .start();
  }

  get progress(): number {
    return this._progress;
  }

  set progress(value: number) {
    if (this._progress === value) return;
    this._progress = value;
    const body = this.getPartByType(PartType.body);
    for (const part of this._tongling > 0 ? (body ? [body] : []) : this.parts) part.progress = value;
    if (!this.isNeedAttackFrame || this.attackFrame <= 0) return;
    // Pictures that have not come strike at the end of the swing.
    const frame = body && body.count > 0 ? body.index + 1 : value >= 1 ? this.attackFrame : 0;
    const strikes = frame >= this.attackFrame;
    if (strikes && !this.isAttacking) this.event("attack");
    this.isAttacking = strikes;
  }

  // ---- visibility

  /** Whether the scene wants this model to be seen. */
  isShow(): boolean {
    if (this.isQtm) return true;
    const factors = SceneRoleModel.instance;
    if ((FOLLOWERS as readonly number[]).includes(this.modelType)) {
      if (this._isMasterOwner) return true;
      const maps = BlendCfg.instance.getIntParam(MAPS_WITHOUT_FOLLOWERS);
      if (maps?.includes(MapUtils.currentID)) return false;
      const factor = factors.getUnitEntityWeightFactor(this.ownerID);
      if (!factor) return true;
      const { partner, pet } = ModelType;
      if (this.modelType === partner) return factor.partnerShowType === 0;
      return (this.modelType === pet ? factor.petShowType : factor.eyeShowType) === 0;
    }
    if (this.modelType !== ModelType.player || this.isMaster) return true;
    return factors.getUnitEntityWeightFactor(this.roleID)?.isShow() ?? true;
  }

  checkIsShow(): boolean {
    return !this.isHidden;
  }

  get isVisible(): boolean {
    return this.isWanted && !this.isHidden;
  }

  /** Whether the role wants to be seen; the scene may hide its model all the same. */
  override get visible(): boolean {
    return this.isWanted;
  }

  override set visible(value: boolean) {
    this.isWanted = value;
    super.visible = this.isVisible;
  }

  /** Hidden models let their pictures go. */
  showModel(wanted: boolean): void {
    const shown = wanted && this.isShow();
    if (shown === !this.isHidden) return;
    this.isHidden = !shown;
    super.visible = this.isVisible;
    if (!shown) {
      for (const part of this.parts) part.setFolderURL(null);
      return;
    }
    this.setModelURL(this._tongling || this._clothes);
    this.setModelURL(this._wing, PartType.wing);
    this.setModelURL(this._weapon, PartType.weapon);
    if (this._wenshen > 0) this.tattoo?.setFolderURL(this.getAvatarURL(this._wenshen));
    this.rider.checkShowMount();
  }

  get posX(): number {
    return this.transform.x;
  }

  set posX(value: number) {
    this.transform.x = value;
  }

  get posY(): number {
    return this.transform.y;
  }

  set posY(value: number) {
    this.transform.y = value;
  }

  /** How far the whole model has faded; under a roof it is half seen besides. */
  override get alpha(): number {
    return this.opacity;
  }

  override set alpha(value: number) {
    this.opacity = value;
    super.alpha = value * (this.isCovered ? COVERED_ALPHA : 1);
  }

  set mix(covered: boolean) {
    if (this.isCovered === covered) return;
    this.isCovered = covered;
    this.alpha = this.opacity;
  }

  /** Lights up the whole model. */
  get colorOffset(): number {
    return this.flash;
  }

  set colorOffset(value: number) {
    this.flash = value;
  }

  // ---- effects

  showFrontEffectByID(id: number, loop = false): void {
    if (id <= 0 || this.isHidden || this.frontEffects.has(id)) return;
    const pool = ParticlePool2D.instance;
    const effect = pool.loadParticleByID(id, loop, this._dir);
    if (!effect) return;
    // Its own row may let it loop too: then somebody has to end it.
    if (pool.getEffByGUID(effect.guid)) this.frontEffects.set(id, effect);
    this.effectRoot.addChild(effect);
  }

  removeFrontEffectByID(id: number): void {
    const effect = this.frontEffects.get(id);
    if (effect) ParticlePool2D.instance.removeByEffGUID(effect.guid);
    this.frontEffects.delete(id);
  }

  /** Moves everything but the mount. */
  resetPartsByPos(x: number, y: number): void {
    this.seat.x = x;
    this.seat.y = y;
    this.placeParts();
    this.tattoo?.pos(x, -y - 80);
  }

  set tattooVisible(value: boolean) {
    if (this.tattoo) this.tattoo.visible = value;
  }

  /** From now on bullets can hit the body; until its picture has come, it has the usual size. */
  addToPhyWorld(): void {
    const body = this.getPartByType(PartType.body);
    if (this.roleID <= 0 || !body) return;
    const size = {
      width: (body.meshWidth || USUAL_BODY.width) * this.bodyScale,
      height: (body.meshHeight || USUAL_BODY.height) * this.bodyScale,
    };
    if (this.phyBody) {
      Object.assign(this.phyBody, size);
      return;
    }
    this.phyBody = size;
    const { transform } = this;
    const middle = {
      get x(): number {
        return transform.x;
      },
      get y(): number {
        return transform.y + size.height / 2;
      },
    };
    GameCenter.instance.world.publish("addToPhyWorld", size, 1, this.roleID, middle, true, true);
  }

  protected override onDestroy(): void {
    if (this.phyBody) GameCenter.instance.world.publish("removeFromPhyWorld", this.phyBody);
    this.tween.stop();
    for (const id of [...this.frontEffects.keys()]) this.removeFrontEffectByID(id);
    timer.clearOwner(this);
  }

  private readonly onPartComplete = (partType: number): void => {
    if (this.destroyed) return;
    if (partType === PartType.mount_front) this.rider.resetPartPos();
    if (partType === PartType.body && this.requested < 0) this.playAction(STAND);
    if (partType === PartType.body && this.usePhy) this.addToPhyWorld();
  };

  private addLayer(z: number): SceneNode {
    const layer = this.addChild(new SceneNode());
    layer.z = z;
    return layer;
  }

  private attackFrameOf(action: number): number {
    if (this.modelType !== ModelType.player) return this.isNeedAttackFrame ? MONSTER_ATTACK_FRAME : 0;
    const swing = AvatarConst.getSkillIndex(action, this._tongling > 0);
    if (swing < 0) return 0;
    return BlendCfg.instance.getIntParam(ATTACK_FRAMES)?.[swing] ?? this.attackFrame;
  }

  private lengthOf(action: number): number {
    const isSwing = AvatarConst.getSkillIndex(action, this._tongling > 0) >= 0;
    if (this.modelType === ModelType.player && isSwing) return SWING_MS;
    return this.getPartByType(PartType.body)?.duration || ACTION_MS;
  }

  private nextBest(wanted: number): number {
    for (const group of GROUPS) {
      const found = group.includes(wanted) ? group.find((dir) => this.haveDirs.includes(dir)) : undefined;
      if (found) return found;
    }
    return this.haveDirs[0] ?? wanted;
  }

  private placeParts(): void {
    const { bodyScale, seat } = this;
    for (const part of this.parts) {
      part.zoom = bodyScale;
      if (!part.isMount()) part.pos(seat.x * bodyScale, -seat.y * bodyScale);
    }
  }

  /** @internal A rider's parts have an order of their own. */
  sortParts(): void {
    const mount = this.rider.isRiding ? this._mount : 0;
    const placeOf = ({ partType }: Avatar2D): number =>
      AvatarConst.getDirSortIndex(this._dir, partType, mount, this.career);
    this.parts.sort((a, b) => placeOf(a) - placeOf(b));
    for (const [place, part] of this.parts.entries()) part.z = place;
  }
}

/** The folder of the half of a mount that lies behind its rider. */
export const backHalf = (path: string): string => path.replace("vehicle/", "vehicle_back/");
