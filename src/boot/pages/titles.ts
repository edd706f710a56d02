/*
 * Builds a scene that shows titles, bubbles, hurt numbers and buff tips over roles standing on
 * coloured bands. Config bundles and atlases are loaded before the world and its roles are made,
 * and the world exists before its update is scheduled. Each role passes through addRole, which
 * fills its properties, attaches components and has it updated every frame. Two timers then
 * publish events to the roles laid out in rows.
 */
import { ResourcePool } from "../../base/assets/ResourcePool";
import { CommonConfig } from "../../base/CommonConfig";
import { configStore } from "../../base/config/ConfigStore";
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import type { Sprite } from "../../engine/display/Sprite";
import { loader } from "../../engine/loader/LoaderManager";
import { timer } from "../../engine/time/Timer";
import { RoleAvatar } from "../../game/avatar/RoleAvatar";
import type { RoleProperties } from "../../game/entity/PropertyBag";
import type { Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { HurtComponent } from "../../game/hurt/HurtComponent";
import { MapUtils } from "../../game/map/MapUtils";
import { BuffTipComponet } from "../../game/title/BuffTipComponet";
import { MonsterBubbleComponent } from "../../game/title/MonsterBubbleComponent";
import { NpcBubbleComponent } from "../../game/title/NpcBubbleComponent";
import { TitleComponent } from "../../game/title/TitleComponent";
import { createWorld } from "../../game/world/createWorld";
import { LayerManager } from "../../modules/layer/LayerManager";
import { MissionModel } from "../../modules/mission/MissionModel";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { openFiles } from "../openFiles";

const load = (url: string): Promise<ArrayBuffer> =>
  new Promise((ready, failed) =>
    ResourcePool.instance.load(url, (_, __, data) => (data ? ready(data) : failed(new Error(url)))),
  );

const { type_name_pk, type_title, type_pay_title, type_hp_bar, type_parter_type } = TitleComponent;
const GROUNDS = ["#e8dfc0", "#6f8f4f", "#c79a5a", "#2b2f3a"] as const;
const GATE_KEEPER = 5003;
const BOSS = 10200001;
let lastId = 1;

/**
 * Properties are set before any component is added, so a component can read them from the start.
 * The components that the caller chooses come before the shared ones, and the role enters last,
 * when it is complete.
 */
function addRole(x: number, y: number, values: Partial<RoleProperties>, dress: (role: Role) => void): Role {
  const role = GameCenter.instance.createRole(values.id ?? lastId++, values.type ?? 3);
  const avatar = new RoleAvatar();
  avatar.pos(x, y);
  // The caller's values come last and win: a role given hp [20, 100] starts at 20 instead of 70.
  // The fallback type 3 goes to createRole alone and isn't set as a property here.
  const all = { avatar, transform: avatar.transform, hp: [70, 100] as const, ...values };
  for (const [name, value] of Object.entries(all)) role.property.set(name as "avatar", value as RoleAvatar);
  dress(role);
  role.addComponent(HurtComponent);
  role.addComponent(BuffTipComponet);
  role.enter();
  timer.eachFrame(role, role.update);
  return role;
}

const titled =
  (kind: number) =>
  (role: Role): void => {
    role.addComponent(TitleComponent, kind);
  };

/** What hangs over roles, on light and dark grounds. */
export default async function titles(stage: Sprite): Promise<void> {
  CommonConfig.viewWidth = stage.width;
  CommonConfig.viewHeight = stage.height;
  PlatParams.cdn = "/cdn/;/cdn/;/bak/";
  openFiles();
  // Each letter ends a file name. The bundles are handed over one by one in this order, and a
  // failed load stops the page before any role is made.
  for (const last of "kopz") configStore.loadBundle(await load(`datas/configBytes${last}.obj`));
  const atlases = ["common", "common_sg", "left_top", "zhujiemian"].map((name) => `res/atlas/${name}.atlas`);
  await new Promise<void>((ready) => loader.load(atlases, () => ready()));
  GlobalData.serverTime = Date.now();
  for (const [i, colour] of GROUNDS.entries()) stage.graphics.drawRect(0, i * 320, 720, 320, colour);
  createWorld();
  const { world } = GameCenter.instance;
  LayerManager.instance.init();
  timer.eachFrame(world, world.update);

  MissionModel.instance.curLv = 25;
  const player = type_name_pk + type_title + type_hp_bar;
  const follower = type_name_pk + type_hp_bar + type_parter_type;
  const roles = GROUNDS.flatMap((_, i) => {
    // Rows 0, 2 and 3 land at y -370, 270 and 590. Row 1 adds nobody, which leaves twelve roles,
    // four to a row; the index sums below count on that.
    const y = i * 320 - 640 + 270;
    if (i === 1) return [];
    return [
      addRole(-260, y, { name: "云深不知处", rise: 305, factionName: "摸金门", coupleName: "小桃" }, titled(player)),
      addRole(
        -60,
        y,
        { type: 4, name: "顾长风", rise: 101, desgnation: i > 1 ? 102 : 0 },
        titled(player + type_pay_title),
      ),
      addRole(120, y, { type: 7, name: "白狐", groupType: i || 1, hp: [20, 100] }, titled(follower)),
      addRole(280, y, { type: 6, name: "老掌柜" }, titled(type_name_pk)),
    ];
  });

  MapUtils.isUnlockMap = () => false;
  addRole(-60, -60, { id: PlayerModel.instance.actorId, type: 4, name: "我" }, titled(player));
  addRole(-220, -20, { type: 6, name: "守关人", occ: GATE_KEEPER }, (role) => {
    role.addComponent(TitleComponent, type_name_pk);
    role.addComponent(NpcBubbleComponent);
  });
  addRole(190, 180, { type: 1, occ: BOSS, status: 4096 }, (role) => role.addComponent(MonsterBubbleComponent));
  const flags = [1, 3, 0, 2, 8, 64, 1 + 128, 0, 1, 3, 8, 0, 2, 1 + 4, 0, 64];
  const strike = (): void => {
    // The first row is spared. The amount grows with the index: role 4 gets 137 * 49 = 6713 with
    // flag 8, role 11 gets 137 * 196 = 26852 with flag 0.
    for (const [i, role] of roles.entries()) if (i > 3) role.publish("hurt", 0, 0, 137 * (i + 3) ** 2, flags[i]);
  };
  timer.every(700, stage, strike);
  timer.after(1200, roles, () => {
    // Picks the third role of each filled row: roles 2, 6 and 10 get 3201001, 3201002 and 3201003.
    for (const [i, role] of roles.entries()) if (i % 4 === 2) role.publish("bufftip", 3201001 + (i >> 2));
  });
}
