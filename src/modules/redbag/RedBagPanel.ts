/*
 * Shows the packets on offer, the openings left and a ticker of recent finds. On opening it draws
 * the list from what RedBagModel already holds, then asks for fresh data; the replies reach the
 * model, whose events bring updateList and updateLog. The getter packets is the point where
 * GuildRedBagPanel puts in its own choice, while the rest of the flow is shared.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { centerChainArr } from "../common/arrange";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { vipFacts } from "../vip/facts";
import type { Packet } from "./messages";
import { RedBagCtrl } from "./RedBagCtrl";
import { RedBagModel } from "./RedBagModel";
import { RedBagViewUI } from "./ui/RedBagViewUI";

/**
 * Window numbers from the feature list; 456 and 80020 below are ids of functions.
 */
const [OWN, GUILD_PACKETS, RAIN] = [902312, 1315, 1311];
const [GUILD, RAIN_FUNCTION] = [456, 80020];
const OPENINGS = 111;
const LINES = 10;
const GAP = 12;
const [WIDTH, GREEN, GOLD] = [720, "#2be45e", "#ffd592"];

/**
 * Escapes nothing, so text from players must pass escapeHtml before it comes here.
 */
const coloured = (colour: string, words: string | number): string => `<span style='color:${colour}'>${words}</span>`;

/** The red packets of the server. */
export class RedBagPanel extends RedBagViewUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.desText.style, { fontSize: 24, color: "#fff3d6", align: "center" });
    this.btn_1.on("click", this, () => WindowManager.instance.openDialog(OWN));
    this.btn_2.on("click", this, () => WindowManager.instance.open(GUILD_PACKETS));
    this.btn_3.on("click", this, () => WindowManager.instance.open(RAIN));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "REDBAG_UPDATE", this, this.updateList);
    this.addAutoListener(dispatcher, "REDBAG_LOG", this, this.updateLog);
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.updateButtons);
    this.addAutoRegisteRedPoint(this.rp2, ["redBagFactionRp"]);
    this.addAutoRegisteRedPoint(this.rp3, ["redPointRp"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateList();
    this.updateButtons();
    // The ticker is filled when this reply comes, not from the model on opening.
    RedBagCtrl.instance.ReqRedEnvelopeLog();
    RedBagCtrl.instance.ReqRedEnvelopeInfo();
  }

  protected get packets(): readonly Packet[] {
    return RedBagModel.instance.packetsOf(false);
  }

  private updateList(): void {
    const { packets } = this;
    this.bagList.array = packets;
    this.listImg.visible = packets.length === 0;
    const cfg = PrivilegeCfg.instance;
    // A level without an entry counts as 0.
    const countAt = (level: number): number => cfg.getVipInfoByLevel(level, OPENINGS)?.[1] ?? 0;
    const level = vipFacts.vipLevel();
    const next = cfg.getNextLevel(level, OPENINGS);
    // With level 4 next and 8 openings there, the hint names SVIP4 and 8; null leaves it out.
    const hint = next === null ? "" : ` ${coloured(GOLD, `(SVIP${next}提升上限至${countAt(next)}次)`)}`;
    const left = coloured(GREEN, `${RedBagModel.instance.openingsLeft}/${countAt(level)}`);
    this.desText.innerHTML = `剩余拆红包次数：${left}${hint}`;
  }

  private updateButtons(): void {
    const functions = FuncOpenModel.instance;
    this.btn_2.visible = functions.getFuncIsOpen(GUILD);
    this.btn_3.visible = functions.getFuncIsOpen(RAIN_FUNCTION);
    // Hidden buttons are left out before centring, so they leave no gap in the row.
    const shown = [this.btn_1, this.btn_2, this.btn_3].filter(({ visible }) => visible);
    centerChainArr(WIDTH, shown, GAP);
  }

  /** The latest first. */
  private updateLog(): void {
    // Copied first, since reverse works in place and would turn the model's log around. Of 12
    // lines the last ten show, the twelfth in front.
    const lines = [...RedBagModel.instance.log].reverse().slice(0, LINES);
    this.ticker.texts = lines.map(
      ([, name, kind, ingots]) =>
        coloured(GOLD, escapeHtml(name)) +
        coloured("#ffffff", `开启${RedBagModel.instance.getName(kind)},获得绑钻x`) +
        coloured("#fffbcd", ingots),
    );
  }
}
