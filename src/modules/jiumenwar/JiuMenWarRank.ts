/*
 * Shows a league ranking with its leader's figure above and the player's or guild's own rank
 * below. One class serves two windows, and the panel id tells which ranking to ask for and to
 * accept. Opening sends the request and draws what the model may already hold; the reply comes
 * back through the event and runs update again. A button opens the dialog with the groups.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { goldButton } from "../common/ui/dialogParts";
import { panelGround } from "../common/ui/panelParts";
import { BaseView } from "../core/BaseView";
import { WindowManager } from "../core/WindowManager";
import { namePlate, pageTitle, plateText } from "../ride/ui/pageParts";
import { AvatarClip } from "../widgets/AvatarClip";
import { CustomList } from "../widgets/CustomList";
import { dress } from "../widgets/dress";
import { JiuMenWarCtrl } from "./JiuMenWarCtrl";
import { JiuMenWarModel, type LeaguePlace } from "./JiuMenWarModel";
import { JiuMenWarRankItem } from "./JiuMenWarRankItem";
import { GUILDS, PLAYERS } from "./messages";

/**
 * The first two are window ids, the third the size of the leader's figure.
 */
const [OF_GUILDS, GROUP_LIST, SCALE] = [1227, 901944, 0.72];
const head = {
  type: "Text",
  y: 590,
  height: 32,
  align: "center",
  valign: "middle",
  fontSize: 24,
  color: "#ffd592",
} as const;

/** The league of players, and that of guilds: two windows. */
export class JiuMenWarRank extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  panelGround,
  { ...pageTitle, text: "排行榜" },
  { type: "Image", skin: "common/bg_paihang_cangshuge.png", x: 38, y: 110, width: 644, height: 460 },
  { type: "Box", var: "avatarBox", x: 360, y: 480, mouseEnabled: false },
  { ...plateText, text: "青铜门之主", x: 195, y: 116, width: 330, color: "#ffd592" },
  { ...namePlate, x: 195, y: 506 },
  { ...plateText, var: "txtName", x: 195, y: 506, width: 330 },
  { ...goldButton, var: "groupBtn", label: "分组", x: 540, y: 120, width: 128, height: 56, labelSize: 24 },
  { ...head, var: "txtRank", text: "排行", x: 58, width: 120 },
  { ...head, var: "txtNameGuild", text: "玩家", x: 238, width: 160 },
  { ...head, var: "txtScore", text: "联赛积分", x: 500, width: 160 },
  { type: "Box", var: "itemPanel", x: 37, y: 630, width: 646, height: 430 },
  { ...head, var: "txtMyRank", y: 1080, x: 60, width: 600, color: "#2be45e" },
]) {
  private readonly model = AvatarClip.create(1024, 1024, 1024);
  private list!: CustomList<LeaguePlace>;

  protected override initialize(): void {
    super.initialize();
    const { width, height } = this.itemPanel;
    // Takes its size from the box in the layout, so a change there is enough to resize the list.
    this.list = CustomList.create("v", 0, 0, width, height, JiuMenWarRankItem, 5) as CustomList<LeaguePlace>;
    this.itemPanel.addChild(this.list);
    this.model.avatarScale = SCALE;
    this.avatarBox.addChild(this.model);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIUMEN_GROUP_LIST_UPDATE", this, this.update);
    this.addAutoListener(this.groupBtn, "click", this, () => WindowManager.instance.openDialog(GROUP_LIST));
  }

  /**
   * Any panel id other than the guilds' counts as the ranking of players.
   */
  private get kind(): number {
    return this.panelId === OF_GUILDS ? GUILDS : PLAYERS;
  }

  override onOpened(): void {
    super.onOpened();
    JiuMenWarCtrl.instance.GetLeagueBattleGroupList([this.kind]);
    // Draws at once if the model still holds this kind from an earlier reply; otherwise update
    // returns and the page waits.
    this.update();
  }

  /** The list of groups comes the same way, for the dialog above. */
  private update(): void {
    const { groupData: data, myRank } = JiuMenWarModel.instance;
    // The model holds a single reply for both rankings and the groups. Without this check the
    // groups asked for by the dialog would overwrite this page, and myRank, which changes with
    // each reply, would be shown for the wrong kind.
    if (!data || data.type === 2 || data.type !== this.kind) return;
    const ofGuilds = data.type === GUILDS;
    const places = data.rank[0]?.rank ?? [];
    const { avatar } = data;
    // A rank of 0 means no place: 3 is shown with its label, 0 as not ranked.
    this.txtMyRank.text = myRank > 0 ? `${ofGuilds ? "帮会排名：" : "我的排名："}${myRank}` : "未上榜";
    this.txtNameGuild.text = ofGuilds ? "帮会" : "玩家";
    this.list.datas = places;
    // The name comes from the leader's look, else from the first place, else the words for a free
    // place are shown.
    this.txtName.text = avatar?.[5] ?? places[0]?.name ?? "虚位以待";
    // Hidden before the early return, or the figure of a former leader would stay beside the new
    // name.
    this.model.visible = avatar !== null;
    if (!avatar) return;
    // Slots 1 to 4 are clothes, weapon, wing and occ, an order unlike that of the show record in
    // PlayerAvatarItem, so the positions there cannot be reused here.
    const [, clothes, weapon, wing, occ, , , , , , , dragon, tattoo] = avatar;
    dress(this.model, { occ, clothes, weapon, wing, tattoo, dragon });
  }
}
