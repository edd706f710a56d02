/*
 * Puts a row of sect tabs on the common hunt panel and changes its title, emblem and background to
 * match the chosen tab. Setup shifts the inherited parts, opening fills the tabs and picks the
 * first, and a selection then swaps the three skins. The choice is neither stored nor sent from
 * here.
 */
import { SixKarmaCfg } from "../config/SixKarmaCfg";
import { SixSectsJueBingTabItem } from "../sixsects/SixSectsJueBingTabItem";
import { SixSectsModel } from "../sixsects/SixSectsModel";
import { sectPicture } from "../sixsects/sectPicture";
import { CustomList } from "../widgets/CustomList";
import { TreasureSixKarmaViewUI } from "./ui/TreasureSixKarmaViewUI";

const FINDS_Y = 300;
/** The line in the middle leaves room for the emblem. */
const [MIDDLE, WIDE_GAP] = [1, 290];

/** The hunt for the gear of the six sects: the sects change what it looks like, not what lies there. */
export class TreasureSixKarmaPanel extends TreasureSixKarmaViewUI {
  private readonly tabs = CustomList.create("h", 0, 8, 636, 108, SixSectsJueBingTabItem, 12) as CustomList<number>;

  protected override initialize(): void {
    super.initialize();
    this.tabs.selectEnable = true;
    this.tabs.fadeInTween = false;
    this.tabList.addChild(this.tabs);
    this.findBox.y = FINDS_Y;
    // The tab box spans y 110 to 218, so both buttons must start below that.
    this.tipsBtn.y = this.btnBigReward.y = 232;
    this.luckBox.y = 664;
    this.promiseTxt.y = 700;
    this.adImg.visible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabs, "select", this, this.selectTab);
  }

  override onOpened(): void {
    super.onOpened();
    this.tabs.datas = SixSectsModel.instance.equipPos;
    this.tabs.selectedIndex = 0;
    // Draws the pictures at once, whether or not setting the index raises a select event.
    this.selectTab();
  }

  protected override gapOf(line: number): number {
    return line === MIDDLE ? WIDE_GAP : super.gapOf(line);
  }

  /** The chosen sect says. */
  protected override showGround(): void {}

  private selectTab(): void {
    // Without a chosen entry, as with an empty list, the pictures of type 1 are shown.
    const type = this.tabs.selectedData ?? 1;
    const cfg = SixKarmaCfg.instance;
    this.titleImg.skin = sectPicture(cfg.getEquipTabFont(type));
    this.emblemImg.skin = sectPicture(cfg.getEquipTabCircleBg(type));
    this.bgImg.skin = `liushixunbao/${cfg.getXunBaoBg(type)}`;
  }
}
