/*
 * Keeps the latest server state of the red packets and decides which of them are shown. RedBagCtrl
 * hands in the replies; the setters store them, and those for packets, log and rain then raise an
 * event for the windows. checkRP turns the packets, the openings left and the opened functions
 * into red points, and also runs when a function opens.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { redEnvelopeCfg } from "../config/redEnvelopeCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { LogLine, Opened, Packet, packets, Rain } from "./messages";

const [FIRST, OF_GUILD] = [4, 5];
const MOST_EMPTY = 3;
const [GUILD, RAIN] = [456, 80020];

/** The red packets that the player can still open, and what the last one held. */
export class RedBagModel {
  static get instance(): RedBagModel {
    return ModulesUtil.getInstance(RedBagModel);
  }

  shown: readonly Packet[] = [];
  openingsLeft = 0;
  /**
   * Stays until the next successful opening; both the award dialog and the list of openers read
   * it.
   */
  award: Opened | null = null;
  log: readonly LogLine[] = [];
  rain: Rain | null = null;

  setDate([all, openingsLeft]: Replied<typeof packets>): void {
    this.openingsLeft = openingsLeft;
    const { actorId } = PlayerModel.instance;
    // Drops the packets that the player has opened, by his id among the openers.
    const others = all.filter(([, , , , , , openers]) => !openers.some(([, id]) => id === actorId));
    // At most three empty packets stay: lefts of 0, 5, 0, 0, 0 keep the 5 and the first three
    // zeros.
    const empty = others.filter(([, , , , left]) => left <= 0).slice(0, MOST_EMPTY);
    const kept = others.filter((packet) => packet[4] > 0 || empty.includes(packet));
    const placeOf = ([, , kind]: Packet): number => (this.getType(kind) === FIRST ? 0 : 1);
    // The sort is stable, so the server's order holds within both groups; kept is a fresh array,
    // which leaves the message's own list as it was.
    this.shown = kept.sort((a, b) => placeOf(a) - placeOf(b));
    this.checkRP();
    GlobalData.dispatcher.event("REDBAG_UPDATE");
  }

  setAward(opened: Opened): void {
    this.award = opened;
  }

  setOther([lines]: readonly [lines: readonly LogLine[]]): void {
    this.log = lines;
    GlobalData.dispatcher.event("REDBAG_LOG");
  }

  setTotal(rain: Rain): void {
    this.rain = rain;
    this.checkRP();
    GlobalData.dispatcher.event("REDBAG_TOTAL");
  }

  getName(id: number): string {
    return redEnvelopeCfg.getCfg(id)?.bagName ?? "";
  }

  getType(id: number): number {
    return redEnvelopeCfg.getCfg(id)?.type ?? 0;
  }

  /** The first packet that stands before all others; null for none. */
  get firstOfSummit(): Packet | null {
    return this.shown.find(([, , kind]) => this.getType(kind) === FIRST) ?? null;
  }

  /** Packets of guilds have a page of their own. */
  packetsOf(ofGuild: boolean): readonly Packet[] {
    const own = jiazuFacts.guildId();
    // A guild packet with another guildId matches neither page.
    return this.shown.filter(([, , kind, , , , , guild]) =>
      this.getType(kind) === OF_GUILD ? ofGuild && guild === own : !ofGuild,
    );
  }

  checkRP(): void {
    const functions = FuncOpenModel.instance;
    const waits = (ofGuild: boolean): boolean =>
      this.openingsLeft > 0 && this.packetsOf(ofGuild).some(([, , , , left]) => left > 0);
    // Before the first rain reply both fall to 0, and the point stays off.
    const [[uid = 0] = [], [taps = 0] = []] = this.rain ?? [];
    const points = RedPointCtrl.instance;
    points.setRPProperty("redBagRp", waits(false));
    points.setRPProperty("redBagFactionRp", functions.getFuncIsOpen(GUILD) && waits(true));
    points.setRPProperty("redPointRp", functions.getFuncIsOpen(RAIN) && uid !== 0 && taps > 0);
  }
}
