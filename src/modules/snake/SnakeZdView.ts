/*
 * Shows the player's standing in the mine during the fight and steers whom his role goes for.
 * Buttons and hand-picked targets raise the same two attack events, whose handlers set the modes
 * in SnakeModel; a repeating timer then looks for players while roleAtk is on. Events from the
 * model redraw modes, labels, kills and ranks separately. showRanks also determines the leader,
 * which the search, the mode label and SnakeCtrl's isLeader rely on.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { Text } from "../../engine/text/Text";
import { Box } from "../../engine/ui/Box";
import { Image } from "../../engine/ui/Image";
import { GameCenter } from "../../game/GameCenter";
import { selectTarget } from "../bossDungeon/selectTarget";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { SceneCopySnakeCfg } from "../config/SceneCopySnakeCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerModel } from "../player/PlayerModel";
import { RisingGains } from "../widgets/RisingGains";
import { MINE_SCENE } from "./SnakeCtrl";
import { SnakeModel } from "./SnakeModel";
import { SnakeZdViewUI } from "./ui/SnakeZdViewUI";

const OVER_THE_WORLD = 3;
const BOTTOM = 420;
const LOOK_MS = 1500;
const KILL_MS = 5000;
/**
 * Types of target as PlayerModel keeps them, while BOSS below is a kind of monster from its
 * config.
 */
const [MONSTERS, PLAYERS] = [1, 2];
const BOSS = 1;
const [LOG, AWARDS, INSPIRE, BLESSING, RANKS] = [2704, 2702, 2706, 2703, 2701];
const NEWS = 214;
const [GOOD, BAD] = ["#4ae667", "#f6554d"];

/**
 * One rising line with a crystal and the amount gained; RisingGains gets its lines from make and
 * has them filled through fill.
 */
class CrystalGain extends Box {
  private readonly text = new Text();

  constructor() {
    super();
    const crystal = new Image();
    Object.assign(crystal, { skin: "shekuangzhengduo/img_shekuang_longjing.png", width: 91, height: 50 });
    Object.assign(this.text, {
      x: 90,
      y: 8,
      fontSize: 30,
      bold: true,
      color: "#ffd592",
      stroke: 4,
      strokeColor: "#000000",
    });
    this.addChild(crystal);
    this.addChild(this.text);
  }

  set amount(value: number) {
    this.text.text = `+${value}`;
  }
}

/** How the player stands in the mine, and whom his role goes for. */
export class SnakeZdView extends SnakeZdViewUI {
  private gains!: RisingGains<number, CrystalGain>;
  /**
   * The crystals at the last look at the ranking; null means there is nothing to compare with yet.
   */
  private lastScore: number | null = null;

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.zOrder = -1;
    this.left = this.right = 0;
    this.bottom = BOTTOM;
    this.gains = new RisingGains({
      holder: this.coinCon,
      make: () => new CrystalGain(),
      from: [-2, -7] as const,
      everyMs: 0,
      ms: [800, 400] as const,
      fill: (line, amount) => {
        line.amount = amount;
      },
    });
    const { dispatcher } = GlobalData;
    for (const [button, id, param] of [
      [this.atkBtn, LOG, null],
      [this.boxBtn, AWARDS, null],
      [this.insprieBtn, INSPIRE, null],
      [this.hopeBtn, BLESSING, null],
      [this.rankBtn, RANKS, 3],
    ] as const) {
      button.on("click", null, () => WindowManager.instance.openDialog(id, param));
    }
    // The 0 asks for the automatic search; the chooser in SnakeCtrl raises the same event without
    // it.
    this.roleBtn.on("click", null, () => dispatcher.event("SNAKE_ATK_ROLE_CHANGE", [0]));
    this.bossBtn.on("click", null, () => dispatcher.event("SNAKE_ATK_BOSS_CHANGE", [0]));
    this.autoBox.on("click", this, this.toggleAuto);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "SNAKE_INSPIRE_UPDATE", this, this.showLabels);
    this.addAutoListener(dispatcher, "SNAKE_HOPE_UPDATE", this, this.showLabels);
    this.addAutoListener(dispatcher, "SNAKE_TARGET_UPDATE", this, this.showLabels);
    this.addAutoListener(dispatcher, "SNAKE_MAX_BOSS_UPDATE", this, this.showModes);
    this.addAutoListener(dispatcher, "SNAKE_KILL_UPDATE", this, this.showKills);
    this.addAutoListener(dispatcher, "SNAKE_GAME_RANK_UPDATE", this, this.showRanks);
    this.addAutoListener(dispatcher, "SNAKE_ATK_ROLE_CHANGE", this, this.huntPlayers);
    this.addAutoListener(dispatcher, "SNAKE_ATK_BOSS_CHANGE", this, this.huntBosses);
    this.timerLoop(LOOK_MS, this, this.look);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.look);
    // The kill box may still be waiting to vanish when the view closes, so that timer goes as
    // well.
    this.clearTimer(this, this.hideKills);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Must precede showRanks, or crystals won while the view was closed would rise as one fresh
    // gain.
    this.lastScore = null;
    this.showModes();
    this.showLabels();
    this.showKills();
    this.showRanks();
  }

  protected override onCloseed(): void {
    this.gains.stop();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.gains.destroy();
    super.onDestroy();
  }

  // ---- whom the role goes for

  /** One can't hunt beetles and players at once. */
  private dropMonster(): void {
    const { selectTargetType, selectTargetId } = PlayerModel.instance;
    // A monster without config counts as a boss and so stays the target. Others are dropped by
    // selecting -1.
    const kind = MonsterResCfg.instance.getCfgById(selectTargetId)?.kind ?? BOSS;
    if (selectTargetType === MONSTERS && selectTargetId > 0 && kind !== BOSS)
      PlayerModel.instance.selectTarget(MONSTERS, -1);
  }

  private huntPlayers(on?: 0): void {
    // Without the 0 the target has just been picked by hand, so it must not be dropped; roleAtk
    // then goes off and the search leaves it alone.
    if (on === 0) this.dropMonster();
    Object.assign(SnakeModel.instance, { roleAtk: on === 0, bossAtk: false });
    this.showModes();
  }

  private huntBosses(monsterId: number): void {
    // 0 means the first boss of the config and lights the boss mode; another id is a monster
    // picked by hand and leaves both modes off.
    const isAny = monsterId === 0;
    if (isAny) this.dropMonster();
    Object.assign(SnakeModel.instance, { roleAtk: false, bossAtk: isAny });
    const boss = isAny ? SceneCopySnakeCfg.instance.getBoss()[0] : monsterId;
    // A boss whose info is already known goes through the shared selectTarget; otherwise its type
    // and id alone are set. If the config has no boss, the second branch does nothing.
    if (DungeonModel.instance.bosses.getBossInfoById(boss ?? 0)) selectTarget(boss ?? 0, true);
    else if (boss) PlayerModel.instance.selectTarget(MONSTERS, boss);
    this.showModes();
  }

  private toggleAuto(): void {
    const { instance: model } = SnakeModel;
    model.autoAtk = !model.autoAtk;
    // Switching on starts the hunt at once; switching off just clears the flag.
    if (model.autoAtk) PlayerModel.instance.hunt();
    this.showModes();
  }

  private get huntsLeader(): boolean {
    // Holds once the boss is over and the leader belongs to another guild, so nobody is sent
    // against his own.
    const { bossEnd } = SnakeModel.instance;
    return bossEnd && SnakeModel.instance.checkFamily();
  }

  private look(): void {
    const { roleAtk, firstDate, allRole } = SnakeModel.instance;
    const player = PlayerModel.instance;
    // Nothing to do unless the player mode is on, a ranking has come and the own role exists.
    if (!roleAtk || allRole.length === 0 || !GameCenter.instance.getMyRole()) return;
    // The leader comes before the check below, so he replaces even a player who is already
    // targeted.
    if (this.huntsLeader && firstDate && player.selectTargetId !== firstDate[0]) selectTarget(firstDate[0], false);
    // A player once targeted is kept until the target is cleared; otherwise each look could jump
    // to whoever ranks higher.
    if (player.selectTargetType === PLAYERS && player.selectTargetId > 0) return;
    const own = jiazuFacts.guildId();
    // Takes the first in the order of the ranking who is present, not out and of another guild.
    // With a friend, oneself and a rival in that order, the rival is taken.
    const next = allRole.find(
      ([id, , , , isThere, guild, isOut]) => id !== player.actorId && isThere && !isOut && `${guild}` !== own,
    );
    if (next) selectTarget(next[0], false);
  }

  // ---- what is shown

  private showModes(): void {
    const { roleAtk, bossAtk, autoAtk } = SnakeModel.instance;
    this.roleImg.visible = roleAtk;
    this.bossImg.visible = bossAtk;
    this.autoImg.visible = autoAtk;
    this.typeTex.text = this.huntsLeader ? "攻击龙晶之主" : "攻击玩家";
  }

  private showLabels(): void {
    const { inspireCount, hopeData, getAwardData } = SnakeModel.instance;
    this.insprieTex.text = inspireCount > 0 ? "已激活" : "未激活";
    this.insprieTex.color = inspireCount > 0 ? GOOD : BAD;
    this.hopeTex.text = `${hopeData}层`;
    this.hopeTex.color = hopeData > 0 ? GOOD : BAD;
    this.redImg.visible = getAwardData.length > 0;
  }

  private showKills(): void {
    const [count = 0, name = ""] = SnakeModel.instance.killData ?? [];
    this.killBox.visible = count > 0;
    if (count > 0) {
      this.killNum.text = `${count}`;
      this.timerOnce(KILL_MS, this, this.hideKills);
    }
    // The name is filled when the count has just risen, so opening the view with an older count
    // shows the box without news. It is escaped because the news is HTML.
    if (name) openIfBuilt(NEWS, formatHtmlStrByColor("#FFF79A", `你击杀了${escapeHtml(name)}`));
  }

  private hideKills(): void {
    this.killBox.visible = false;
  }

  private showRanks(): void {
    const { instance: model } = SnakeModel;
    const players = model.getGameRank(1);
    // The leader is the highest who is present and not out, which needn't be the first row. If
    // nobody qualifies, the former leader stays.
    const first = players.find(([, , , , isThere, , isOut]) => isThere && !isOut);
    if (first && first[0] !== model.firstDate?.[0]) model.firstDate = [first[0], first[5]];
    // Sent after firstDate is set, so listeners find the current leader.
    GlobalData.dispatcher.event("SNAKE_TOP_UPDATE");
    // Adding 1 turns -1, for not found, into 0, which is shown as none; the guild's place below
    // works the same way.
    const place = players.findIndex(([id]) => id === PlayerModel.instance.actorId) + 1;
    const guild = model.getGameRank(2).findIndex(([name]) => name === jiazuFacts.guildName()) + 1;
    this.myText.text = `我：${place || "无"}`;
    this.otherTex.text = `帮会：${guild || "无"}`;
    // A score of 20, 20 and 60 gives 20 in one text and 20/60 in the other.
    const [crystals, reached, need] = model.score;
    this.rankTex.text = `${crystals}`;
    this.scoreTex.text = `${reached}/${need}`;
    const state = DungeonModel.instance.getCopySceneStateByType(MINE_SCENE);
    if (state) this.timeTex.text = timeStampToHHMMSS(state[3]);
    // A player who isn't listed has place 0, so the row is undefined and his crystals count as 0.
    this.showGain(players[place - 1]?.[2] ?? 0);
  }

  private showGain(score: number): void {
    // From 20 to 35 a gain of 15 rises; a fall to 10 shows nothing but becomes the new base, so 12
    // afterwards gives 2. The first call after opening just sets the base.
    if (this.lastScore !== null && score > this.lastScore) this.gains.add([score - this.lastScore]);
    this.lastScore = score;
    this.gains.next();
  }
}
