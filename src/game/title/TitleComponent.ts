/*
 * Decides which names, bars, pictures and pay hints a role carries, and fills them from its
 * properties and from global facts. The bits of `kind` choose the groups in `setup`, which
 * registers the handlers and makes the first elements; later changes run the same handlers again.
 * The base class creates each element on first use, stacks them and hides them. Each `update`
 * moves the block with the head, and about once a second it also refreshes the name's colour and
 * an NPC's countdown.
 */
import type { GameEvent } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Image } from "../../engine/ui/Image";
import { CustomClip } from "../../modules/common/CustomClip";
import { timeStampToMMSS } from "../../modules/common/timeFormats";
import { BlendCfg } from "../../modules/config/BlendCfg";
import { DesignationCfg } from "../../modules/config/DesignationCfg";
import { NpcCfg } from "../../modules/config/NpcCfg";
import { firstPayFacts } from "../../modules/firstPay/facts";
import { jiazuFacts } from "../../modules/jiazu/facts";
import { mainFacts } from "../../modules/main/facts";
import { MissionModel } from "../../modules/mission/MissionModel";
import { RenameModel } from "../../modules/rename/RenameModel";
import { snakeFacts } from "../../modules/snake/facts";
import { vipFacts } from "../../modules/vip/facts";
import { vipNewFacts } from "../../modules/vip_new/facts";
import type { PropertyName } from "../entity/PropertyBag";
import { NPC, type Role } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { SceneUtil } from "../scene/SceneUtil";
import { BloodHp } from "./BloodHp";
import { HUD, TitleBlock } from "./TitleBlock";

const COLOUR = {
  own: "#50ff28",
  enemy: "#ff3e3e",
  others: "#ffffff",
  faction: "#a0b0fe",
  couple: "#ff9fd0",
  pay: "#fff2b0",
};
const SECOND = 1000;
/** Scenes with the guild league's bomb game. */
const BOMB_SCENE = 61;
/** NPCs that stand for a limited time. */
const NPCS_WITH_END = [18, 9];
const HIDE_OTHERS_TITLES = 35;
const PAY_GATES = 32003;
const FIRST_PAY_CHAPTER = 6;
const ENOUGH_FREE_VIP = 10;
/** Who hasn't passed it yet doesn't know what gates are. */
const FIRST_GATE = 1;

/** Names, bars and honours over a role's head. */
export class TitleComponent extends TitleBlock {
  /**
   * The kinds are single bits, so they can be added up: 1 + 8 gives a name with a bar. A new kind
   * needs the next free power of two.
   */
  static readonly type_name_pk = 1;
  static readonly type_title = 2;
  static readonly type_pay_title = 4;
  static readonly type_hp_bar = 8;
  static readonly type_parter_type = 16;

  /**
   * End of the NPC's stay on the server's clock; 0 means that no countdown runs.
   */
  private npcEnd = 0;
  private nextSecond = 0;
  /**
   * Property handlers registered through `watch`, kept because `teardown` has to take off exactly
   * these pairs.
   */
  private watched: (readonly [name: PropertyName, handler: () => void])[] = [];

  constructor(
    owner: Role,
    private readonly kind: number,
  ) {
    super(owner);
  }

  override setup(): void {
    this.avatar = this.getProp("avatar");
    // The title point of the avatar is what the block follows; without it nothing is registered or
    // created.
    if (!this.avatar?.title) return;
    // A property that was never set counts as visible; only an explicit false hides the block.
    this.visible(this.getProp("visible") !== false);
    this.hear("modelVisible", this.modelVisible);
    this.takeRoom(true);
    if (this.kind & TitleComponent.type_name_pk) {
      this.hear("visible", this.visible);
      this.hear("showTitle", this.showTitle);
      this.hear("updateTitle", this.updateName);
      this.hearAll("PLAYER_UPDATE_PK_MODE", this.updatePkMode);
      this.watch(this.updateName, "name", "rise", "own");
      this.watch(this.updateOrganizationID, "organizationId");
      this.watch(this.checkNpcTime, "liveTime");
      // Creates the name's label by way of `updateName`. It has to come before `updatePkMode`,
      // which colours an existing label and otherwise does nothing.
      this.checkNpcTime();
      this.updatePkMode();
    }
    if (this.kind & TitleComponent.type_title) {
      this.watch(this.updateFaction, "factionName");
      this.watch(this.updateTitle, "desgnation");
      this.watch(this.updateQingyuan, "coupleName");
      this.updateFaction();
      this.updateTitle();
      this.updateQingyuan();
      this.hearAll("SNAKE_TOP_UPDATE", this.updateSnakeTitle);
      if (SceneUtil.currScene === BOMB_SCENE) {
        this.updateBombTitle();
        this.hearAll("JIZU_GAME_BOMB_UPDATE", this.updateBombTitle);
      }
    }
    if (this.kind & TitleComponent.type_pay_title) {
      for (const event of ["VIP_UPDATE", "VIPF_UPDATE", "FIRST_PAY_UPDATE", "MISSION_UPDATE_LV"] as const) {
        this.hearAll(event, this.updatePayTitle);
      }
      this.updatePayTitle();
    }
    if (this.kind & TitleComponent.type_hp_bar) {
      this.watch(this.updateHPBar, "hp");
      this.updateHPBar();
    }
    if (this.kind & TitleComponent.type_parter_type) this.updatePartnerIcon();
    // Applies the current state of the main screen, as the event reports only later changes.
    this.onUpdateMainUIVisible();
    this.hearAll("TASK_HIDEMAINUI", this.onUpdateMainUIVisible);
  }

  override teardown(): void {
    this.takeRoom(false);
    // `splice(0)` empties the list while handing over its entries, so a later `setup` starts with
    // none and a repeated `teardown` takes nothing off twice.
    for (const [name, handler] of this.watched.splice(0)) this.property.off(name, this, handler);
    this.clearAll();
    this.avatar = undefined;
  }

  override update(): void {
    // `nextSecond` starts at 0, so the first update does the work at once. The next time is
    // counted from now, so a long pause leads to one refresh and not to a burst.
    if (timer.now >= this.nextSecond) {
      this.nextSecond = timer.now + SECOND;
      this.secondPassed();
    }
    this.updateLayout();
  }

  // ---- the name

  updateName(): void {
    const label = this.need("name", HUD.text, () => {
      const made = this.initLabel(19, COLOUR.others, 30);
      // Clear of the bar below.
      made.pivotY = 3;
      return made;
    });
    const left = this.npcEnd > GlobalData.serverTime ? timeStampToMMSS(this.npcEnd) : "";
    label.text = `${this.getProp("name") ?? ""}${left}`;
    const rise = this.getProp("rise") ?? 0;
    if (!this.isPlayerIncludeMaster() || rise <= 0) return;
    // Rounds down to the first step of the hundred: 305 gives 301, 100 gives 101 and 99 gives 1.
    const stage = Math.floor(rise / 100) * 100 + 1;
    this.image("rise", HUD.top, "rise_name").skin = `resources/icon/fenghao/${stage}.png`;
  }

  checkNpcTime(): void {
    const liveTime = this.getProp("liveTime") ?? 0;
    const kind = this.owner.type === NPC ? NpcCfg.instance.getCfgById(this.getOcc())?.kind : undefined;
    // Only the listed kinds count down, and only while their end lies ahead; for all others
    // `npcEnd` becomes 0 and the name stands alone.
    const ends = kind !== undefined && NPCS_WITH_END.includes(kind) && liveTime > GlobalData.serverTime;
    this.npcEnd = ends ? liveTime : 0;
    this.updateName();
  }

  /** The colour says whether the role can be fought. */
  updatePkMode(): void {
    const { name } = this.elements;
    if (!name) return;
    const isEnemy = this.owner.type !== NPC && GameCenter.instance.isRoleEnemy(this.owner);
    // The player's own role is tested first, so its colour wins whatever the enemy test says.
    name.color = this.isMaster() ? COLOUR.own : isEnemy ? COLOUR.enemy : COLOUR.others;
  }

  updateOrganizationID(): void {
    this.updatePkMode();
  }

  /** What makes an enemy also depends on the player, and on owners who come and go. */
  private secondPassed(): void {
    if (!this.elements.name) return;
    this.updatePkMode();
    if (this.npcEnd === 0) return;
    // Must run before the reset below: at the end it writes the name once more without the time,
    // and after that the zero spares further rewriting.
    this.updateName();
    if (this.npcEnd <= GlobalData.serverTime) this.npcEnd = 0;
  }

  // ---- what belongs to it

  updateHPBar(): void {
    // A role without the property yet gets a full bar, 1 of 1.
    const [life, maximum] = this.getProp("hp") ?? [1, 1];
    this.need("hp", HUD.picture, () => new BloodHp(this.property)).setValue(life, maximum);
  }

  updatePartnerIcon(): void {
    const icon = this.image("partner", HUD.picture, "PartnerIcon").size(30, 30);
    const kind = this.isPartner() ? this.owner.getGroupType() : "chongwu";
    icon.skin = `zhujiemian/icon_partner_${kind}.png`;
  }

  updateFaction(): void {
    const name = this.getProp("factionName");
    // An empty name counts like a missing one. Text and icon go together, or the icon would keep a
    // row of its own.
    if (!name) {
      this.clearElement("faction", "factionIcon");
      return;
    }
    this.need("faction", HUD.text, () => this.initLabel(17, COLOUR.faction, 20)).text = name;
    this.image("factionIcon", HUD.picture, "_factionIcon").size(30, 30).skin = "zhujiemian/icon_zjm_zu.png";
  }

  updateQingyuan(): void {
    const name = this.getProp("coupleName");
    if (!name) this.clearElement("couple");
    else this.need("couple", HUD.text, () => this.initLabel(17, COLOUR.couple, 20)).text = `${name}的情缘`;
  }

  // ---- honours

  updateTitle(): void {
    const id = this.getProp("desgnation") ?? 0;
    // The setting hides only the honours of others; the player's own stays.
    const hidden = !this.isMaster() && RenameModel.instance.getSettingInfoByID(HIDE_OTHERS_TITLES) > 0;
    if (id === 0 || hidden) {
      this.clearElement("title");
      return;
    }
    const image = this.image("title", HUD.top, "Title");
    const row = DesignationCfg.instance.getCfgById(id);
    if (!row) return;
    image.skin = row.picture ? `resources/icon/designation/${row.picture}.png` : "";
    // The image is reused from title to title, so its children have to go before a new clip is
    // added, even if the new title has none.
    this.removeTitleEffect(image);
    if (!row.clip) return;
    const [x = 0, y = 0] = row.offset;
    // The vertical offset is stretched by half: [10, 20] puts the clip at (10, 30).
    this.addTitleEffect(image, row.clip).pos(x, y * 1.5);
  }

  /** The first of the snake mine wears a crown. */
  updateSnakeTitle(): void {
    if (!snakeFacts.isLeader(this.owner.id)) this.clearElement("snake");
    else this.image("snake", HUD.top, "snakeTop").skin = "resources/icon/designation/80000.png";
  }

  updateBombTitle(): void {
    if (!jiazuFacts.carriesBomb(this.owner.id)) this.clearElement("bomb");
    else this.image("bomb", HUD.top, "imgBombTop").scale(2).skin = "jiazuliansai/icon_jzls_zhadan.png";
  }

  private addTitleEffect(image: Image, name: string): CustomClip {
    return CustomClip.createClip(name, image);
  }

  private removeTitleEffect(image: Image): void {
    image.destroyChildren();
  }

  // ---- what paying would bring the player

  updatePayTitle(): void {
    const gates = BlendCfg.instance.getIntParam(PAY_GATES) ?? [];
    const next = MissionModel.instance.curLv;
    // Finds the first gate above the current level. With gates 10, 20, 30 and 40, level 25 gives
    // index 2, level 35 gives 3, the last, and level 45 finds none and gives 4. An empty list
    // gives 0 while `last` is -1, so it ends in the clearing branch.
    const found = gates.findIndex((gate) => next < gate);
    const i = found < 0 ? gates.length : found;
    const last = gates.length - 1;
    if (i === last && firstPayFacts.giveState() <= 0) {
      // The picture is shared by both hints, but the numbers belong only to the other one and
      // would stay on top of this.
      this.clearElement("payChapter", "payGate");
      this.image("pay", HUD.own, "vip").skin = "resources/ui/vip/need_first_pay.png";
    } else if (i < last && next > FIRST_GATE && !this.hasHonours()) {
      this.image("pay", HUD.own, "vip").skin = "resources/ui/vip/txtbg_ch_bg.png";
      const chapter = this.need("payChapter", HUD.own, () => this.initVipLabel(45));
      chapter.align = "right";
      // The chapter follows from the index: index 2 is shown as 8.
      chapter.text = `${i + FIRST_PAY_CHAPTER}`;
      const gate = this.need("payGate", HUD.own, () => this.initVipLabel(40));
      gate.align = "center";
      gate.text = `${gates[i]}`;
    } else {
      this.clearElement("pay", "payChapter", "payGate");
    }
    // Reads the main screen's state afresh, so a hint made while that screen is away stays hidden.
    this.onUpdateMainUIVisible();
  }

  private hasHonours(): boolean {
    // Any level of the one kind counts, but the other only from 10 on. A designation counts as
    // well, whichever way the levels stand.
    const isVip = vipFacts.vipLevel() > 0 || vipNewFacts.vipLevel() >= ENOUGH_FREE_VIP;
    return isVip || (this.getProp("desgnation") ?? 0) > 0;
  }

  private initVipLabel(width: number): ReturnType<TitleBlock["initLabel"]> {
    const label = this.initLabel(20, COLOUR.pay, 24);
    label.width = width;
    return label;
  }

  // ---- when it shows

  /** Mini-games take the own role's block away with the main screen. */
  showTitle(value: boolean): void {
    this.visible(value);
  }

  onUpdateMainUIVisible(): void {
    this.allowPay(!mainFacts.isTaskHideMainUI);
  }

  private isPlayerIncludeMaster(): boolean {
    return this.isPlayer() || this.isMaster();
  }

  // ---- shorthands

  private image(
    name: "rise" | "partner" | "factionIcon" | "pay" | "title" | "snake" | "bomb",
    hud: number,
    label: string,
  ) {
    // Layer and node name matter only at the first call; later calls get the same image back, and
    // the caller just changes its skin.
    return this.need(name, hud, () => {
      const image = new Image();
      image.name = label;
      image.mouseEnabled = false;
      return image;
    });
  }

  private watch(handler: () => void, ...names: readonly PropertyName[]): void {
    for (const name of names) {
      this.property.on(name, this, handler);
      this.watched.push([name, handler]);
    }
  }

  private hear(message: string, handler: (...args: never[]) => void): void {
    this.addAutoListener(this.owner, message, this, handler);
  }

  private hearAll(event: GameEvent, handler: () => void): void {
    this.addAutoListener(GlobalData.dispatcher, event, this, handler);
  }
}
