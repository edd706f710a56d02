import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Sprite } from "../../engine/display/Sprite";
import { blueprint, type Make } from "../../engine/layout/blueprint";
import { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";
import { PartType } from "../../game/avatar/AvatarConst";
import { AvatarModel } from "../common/AvatarModel";
import { MagicWeaponSkinCfg } from "../config/appearanceTables";
import { DesignationCfg } from "../config/DesignationCfg";
import { PlayerModel } from "../player/PlayerModel";

/** Shows what a role looks like, with its title, inside a view. */
export class AvatarClip extends Component {
  /** Shows the look on the player's own sex. */
  useSelfSex = true;
  isFemale = false;
  readonly avatar = new AvatarModel();
  private readonly desgnationImage = new Image();
  /** What the view asks for; 0 leaves it to each look. */
  private _scale = 0;
  private _x = 0;
  private _y = 0;

  /** The sizes belong to hosts that film a model; here it is drawn as it is. */
  static override create<T extends Sprite>(this: Make<T>, _width = 1024, _height = 1024, _cameraSize = 680): T {
    return new this(blueprint);
  }

  constructor() {
    super();
    this.layoutEnabled = false;
    this.desgnationImage.pos(-180, -400).visible = false;
    this.avatar.addChild(this.desgnationImage);
    this.addChild(this.avatar);
  }

  reset(clothes: number, weapon = 0, wing = 0, tattoo = 0, _aura = 0, _tianZhu = 0, dragon = 0): void {
    const { avatar } = this;
    const isFemale = PlayerModel.instance.isFemale();
    avatar.isFeMale = !DeviceInfoManager.isSn_shenhe() && (this.useSelfSex ? isFemale : this.isFemale);
    avatar.clothes = clothes;
    avatar.weapon = weapon;
    avatar.wing = wing;
    avatar.wenshen = tattoo;
    avatar.dragon = dragon;
    const suit = weapon > 0 ? MagicWeaponSkinCfg.instance.getHuanhuaCfgByIdAndLev(weapon, 0)?.suitType : 0;
    if ((suit ?? 0) > 1 && isFemale) avatar.setZorder(PartType.weapon);
    const look = avatar.showVo;
    if (!look) return;
    if (this._scale === 0) this.scale(isScale(look.scale) ? look.scale : 1);
    avatar.pos(this._x || look.deviationX, this._y || look.deviationY);
  }

  set avatarX(value: number) {
    this._x = value;
    this.avatar.x = value;
  }

  set avatarY(value: number) {
    this._y = value;
    this.avatar.y = value;
  }

  set avatarScale(value: number) {
    this._scale = value;
    if (isScale(value)) this.scale(value);
  }

  set desgnation(id: number) {
    const row = id > 0 ? DesignationCfg.instance.getCfgById(id) : null;
    if (!row) return;
    this.desgnationImage.skin = `resources/icon/designation/${row[2]}.png`;
    this.desgnationImage.visible = true;
  }

  /** The model always stands as it does when it shows itself, seen from the front. */
  setActionType(_action: number, _repeats = 0): void {}

  set avatarRotationX(_value: number) {}

  set avatarRotationY(_value: number) {}
}

/** Models are never drawn larger than they are. */
const isScale = (value: number): boolean => value > 0 && value <= 1;
