import { battleNumbers } from "../../../content/battleNumbers";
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
import { Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { HurtComponent } from "../../game/hurt/HurtComponent";
import { LiteralComponent } from "../../game/hurt/LiteralComponent";
import { BuffTipComponet } from "../../game/title/BuffTipComponet";
import { TitleComponent } from "../../game/title/TitleComponent";
import { titleFacts } from "../../game/title/titleFacts";
import { LayerManager } from "../../modules/layer/LayerManager";
import { openFiles } from "../openFiles";

const load = (url: string): Promise<ArrayBuffer> =>
  new Promise((ready, failed) =>
    ResourcePool.instance.load(url, (_, __, data) => (data ? ready(data) : failed(new Error(url)))),
  );

const { type_name_pk, type_title, type_pay_title, type_hp_bar, type_parter_type } = TitleComponent;
const GROUNDS = ["#e8dfc0", "#6f8f4f", "#c79a5a", "#2b2f3a"] as const;
let lastId = 1;

function addRole(x: number, y: number, kind: number, values: Partial<RoleProperties>): Role {
  const role = new Role(lastId++);
  const avatar = new RoleAvatar();
  avatar.pos(x, y);
  const all = { avatar, transform: avatar.transform, type: 3, hp: [70, 100] as const, ...values };
  for (const [name, value] of Object.entries(all)) role.property.set(name as "avatar", value as RoleAvatar);
  role.addComponent(TitleComponent, kind);
  role.addComponent(HurtComponent);
  role.addComponent(BuffTipComponet);
  role.enter();
  timer.eachFrame(role, role.update);
  return role;
}

/** What hangs over roles, on light and dark grounds. */
export default async function titles(stage: Sprite): Promise<void> {
  CommonConfig.viewWidth = stage.width;
  CommonConfig.viewHeight = stage.height;
  PlatParams.cdn = "/cdn/;/cdn/;/bak/";
  openFiles();
  for (const last of "kopz") configStore.loadBundle(await load(`datas/configBytes${last}.obj`));
  await new Promise<void>((ready) => loader.load("res/atlas/zhujiemian.atlas", () => ready()));
  GlobalData.serverTime = Date.now();
  for (const [i, colour] of GROUNDS.entries()) stage.graphics.drawRect(0, i * 320, 720, 320, colour);
  GameCenter.instance.createWorld();
  const { world } = GameCenter.instance;
  if (!world.getComponent(LiteralComponent)) world.addComponent(LiteralComponent, battleNumbers);
  stage.addChild(LayerManager.instance.gameUI);
  timer.eachFrame(world, world.update);

  titleFacts.nextGate = () => 25;
  const player = type_name_pk + type_title + type_hp_bar;
  const follower = type_name_pk + type_hp_bar + type_parter_type;
  const roles = GROUNDS.flatMap((_, i) => {
    const y = i * 320 - 640 + 270;
    return [
      addRole(-260, y, player, { name: "云深不知处", rise: 305, factionName: "摸金门", coupleName: "小桃" }),
      addRole(-60, y, player + type_pay_title, { type: 4, name: "顾长风", rise: 101, desgnation: i > 1 ? 102 : 0 }),
      addRole(120, y, follower, { type: 7, name: "白狐", groupType: 2, hp: [20, 100] }),
      addRole(280, y, type_name_pk, { type: 6, name: "老掌柜" }),
    ];
  });
  const flags = [1, 3, 0, 2, 8, 64, 1 + 128, 0, 1, 3, 8, 0, 2, 1 + 4, 0, 64];
  const strike = (): void => {
    for (const [i, role] of roles.entries()) if (i > 7) role.publish("hurt", 0, 0, 137 * (i + 3) ** 2, flags[i]);
  };
  timer.every(700, stage, strike);
  timer.after(1200, roles, () => {
    for (const [i, role] of roles.entries()) if (i % 4 === 2) role.publish("bufftip", 3201001 + ((i >> 2) % 3));
  });
}
