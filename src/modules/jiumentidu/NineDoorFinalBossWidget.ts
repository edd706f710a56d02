/*
 * Shows the name, icon and life of the meeting's boss, and the multiplier of points that follows
 * from the life. Name and icon come from configuration on opening. The life arrives on another
 * path: `tick` looks for the boss in the scene and hands it to a `LifeFollower`, whose callback
 * `showLife` paints the bar, the percentage and the multiplier.
 */
import { layout } from "../../engine/layout/layout";
import { GameCenter } from "../../game/GameCenter";
import { SceneModel } from "../../game/scene/SceneModel";
import { getMonsterIconByID, setHeadIconMask } from "../common/heads";
import { MonsterCfg } from "../config/MonsterCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { LifeFollower } from "../targetBar/LifeFollower";
import { thirdsTaken } from "./governors";
import { JiuMenTiduModel } from "./JiuMenTiduModel";
import { MeetingWidget } from "./MeetingWidget";
import { outlined } from "./ui/tiduParts";
import { widgetScreen } from "./ui/widgetScreen";

/**
 * The exact thirds of 425 are about 141.7 and 283.3. The marks are 4 wide and cover 138 to 142 and
 * 280 to 284, so each boundary lies inside its mark. A new FULL needs new values for both.
 */
const [FULL, FIRST, SECOND] = [425, 138, 280];
const bar = { type: "Image", x: 185, width: FULL, height: 22, y: 185, sizeGrid: "8,12,8,12" } as const;
const mark = { type: "Image", skin: "zhujiemian/line_zjm_ge.png", y: 183, width: 4, height: 26 } as const;

/** The life of the meeting's boss, in thirds: each one that is gone multiplies the points. */
export class NineDoorFinalBossWidget extends layout(MeetingWidget, widgetScreen, [
  {
    type: "Image",
    skin: "zhujiemian/img_zhandou_heidi.png",
    x: 134,
    y: 142,
    width: 486,
    height: 110,
    sizeGrid: "12,40,12,40",
  },
  { ...outlined, var: "txtBossName", x: 196, y: 148, width: 300, fontSize: 22 },
  { ...outlined, var: "txtRatio", x: 450, y: 148, width: 160, align: "right", fontSize: 22, color: "#ffd592" },
  {
    type: "Image",
    skin: "zhujiemian/pro_zhandou_bg.png",
    x: 182,
    y: 182,
    width: 431,
    height: 28,
    sizeGrid: "10,14,10,14",
  },
  { ...bar, var: "progressImg", skin: "zhujiemian/pro_zhandou_xuetiao1.png" },
  { ...mark, x: 185 + FIRST },
  { ...mark, x: 185 + SECOND },
  { ...outlined, var: "hpPercent", x: 182, y: 180, width: 431, align: "center", fontSize: 18 },
  { type: "Image", skin: "common/icon_common_headquality.png", x: 96, y: 138, width: 96, height: 96 },
  { type: "Image", var: "monsterIconIMG", x: 104, y: 146, width: 80, height: 80 },
  { ...outlined, text: "每削去三分之一血量，积分倍率提升", x: 196, y: 216, width: 420, fontSize: 20, color: "#b8bfc9" },
]) {
  private readonly life = new LifeFollower((share) => this.showLife(share));

  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.monsterIconIMG, 40, 40, 39);
  }

  protected override removeListeners(): void {
    // The counterpart of `follow` in `tick`: the follower is left without a role when the widget
    // goes.
    this.life.follow(null);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const id = JiuMenTiduModel.instance.meetingBossId;
    const row = MonsterCfg.instance.getCfgById(id);
    // A boss without a configuration row still gives a line, with level 0 and no name, and the
    // icon falls back to 0.
    this.txtBossName.text = `Lv.${row?.level ?? 0} ${row?.name ?? ""}`;
    this.monsterIconIMG.skin = getMonsterIconByID(MonsterResCfg.instance.getCfgById(id)?.icon ?? 0);
    this.showLife(1);
  }

  /** The boss may come after the widget. */
  protected override tick(): void {
    const { meetingBossId } = JiuMenTiduModel.instance;
    // Finds the boss's record by its second entry and then its role by the first. As long as
    // either is missing nothing happens, and the next second tries again.
    const record = SceneModel.instance.monsters.find(([, occ]) => occ === meetingBossId);
    const role = record && GameCenter.instance.getRole(record[0]);
    if (role) this.life.follow(role);
  }

  private showLife(share: number): void {
    // A share of 0.5 gives a width of 212.5. The width never falls below 1; an empty bar is shown
    // by hiding the image instead.
    this.progressImg.width = Math.max(1, share * FULL);
    this.progressImg.visible = share > 0;
    // Rounded up, so that a living boss never reads 0%: a share of 0.001 is shown as 1%.
    this.hpPercent.text = `${Math.ceil(share * 100)}%`;
    this.txtRatio.text = `积分倍率×${thirdsTaken(share)}`;
  }
}
