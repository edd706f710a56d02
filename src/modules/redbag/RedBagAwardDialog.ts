/*
 * Shows what the last opened packet held and lets the player answer it. RedBagCtrl stores the
 * reply in RedBagModel before it opens this dialog, so onOpened and thank both read the same award
 * from there. The button may send a chat message, then closes the dialog and leads on to the list
 * of openers.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { ChatCtrl } from "../chat/ChatCtrl";
import { ChatModel } from "../chat/ChatModel";
import { redEnvelopeCfg } from "../config/redEnvelopeCfg";
import { WindowManager } from "../core/WindowManager";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerModel } from "../player/PlayerModel";
import { RedBagModel } from "./RedBagModel";
import { RedBagAwardDialogUI } from "./ui/RedBagAwardDialogUI";

/**
 * Values of type in redEnvelopeCfg, not of kind, which is the id of a row.
 */
const [BLESSING, OF_GUILD] = [2, 5];
const OPENERS = 1314;
const [WORLD, BROADCAST, THANKS] = [7, 4, 105];

/** What the player has found in a red packet. */
export class RedBagAwardDialog extends RedBagAwardDialogUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.textHtml.style, { fontSize: 24, color: "#fff3d6", align: "center", wordWrap: true, leading: 8 });
    this.sureBtn.on("click", this, this.thank);
  }

  override onOpened(): void {
    super.onOpened();
    const { award } = RedBagModel.instance;
    if (!award) return;
    const [, awards, openers, kind, givers, occ] = award;
    const row = redEnvelopeCfg.getCfg(kind);
    const heads = row?.roleRes ?? [];
    const colour = row?.type === BLESSING ? "hong" : "huang";
    const names = row?.type === OF_GUILD ? jiazuFacts.guildName() : givers.replace("&", "和");
    this.bgImg.skin = `hongbao/img_lt_kaiqi${colour}.png`;
    this.plateImg.skin = `hongbao/img_lt_mingzi${colour}.png`;
    this.titleTex.text = row?.name ?? "";
    this.wordTex.text = row?.word ?? "";
    // A single portrait serves everybody; with several, occ counts from 1, so occ 2 takes
    // heads[1].
    this.headImg.skin = `resources/ui/head/${(heads.length > 1 && occ > 0 ? heads[occ - 1] : heads[0]) ?? ""}.png`;
    // Names are escaped since they enter markup; row.text goes in as it is, so it may bring tags
    // of its own.
    this.textHtml.innerHTML = `<span style='color:#ffd592'>${escapeHtml(names)}</span>${row?.text ?? ""}`;
    const most = row?.packNum ?? 0;
    // With packNum 10 and 3 openers this reads 7/10; more openers than packNum still give 0.
    this.leftTex.text = `红包剩余：${Math.max(0, most - openers.length)}/${most}`;
    const gain = awards.at(-1);
    // Extends the pair of item id and count to the four values that BaseItem is given.
    if (gain) this.item.dataSource = [...gain, 0, null];
    this.sureBtn.label = row?.type === BLESSING ? "祝福" : "我笑纳了";
  }

  /** Who has found a blessing answers it before everybody, unless it is his own. */
  private thank(): void {
    const { award } = RedBagModel.instance;
    const names = award?.[4].split("&") ?? [];
    const isBlessing = RedBagModel.instance.getType(award?.[3] ?? 0) === BLESSING;
    if (isBlessing && !names.includes(PlayerModel.instance.roleName)) {
      const { virtualItem } = ChatModel.instance;
      ChatCtrl.instance.sendChatMessage([WORLD, BROADCAST, THANKS, "", virtualItem, [], [names.join("、")]]);
    }
    this.close();
    WindowManager.instance.openDialog(OPENERS);
  }
}
