/*
 * Lets the player switch between still and moving faces and shows how many moving ones may still
 * be sent. The button group leads: its change event runs showKind, which stores the type in
 * ChatModel, refills the list and updates the counter. Since the type lives in the model, the
 * panel opens again on the kind chosen last.
 */
import { GlobalData } from "../../base/GlobalData";
import { ChatFaceCfg } from "../config/ChatFaceCfg";
import { VipModel } from "../vip/VipModel";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import { aboveInput } from "./aboveInput";
import { ChatFaceItem } from "./ChatFaceItem";
import { ChatModel } from "./ChatModel";
import { ChatFaceViewUI } from "./ui/ChatFaceViewUI";

const [GAP, PER_LINE] = [20, 8];
const MOVING = 1;

/** Faces for texts, and those that move and stand by themselves. */
export class ChatFacePanel extends ChatFaceViewUI {
  private readonly kinds = new BtnGroup();
  private readonly list = CustomList.create<CustomList<number>>("v", 0, 0, 652, 240, ChatFaceItem, GAP, PER_LINE);

  protected override initialize(): void {
    super.initialize();
    this.isModal = this.popupCenter = this.closeOnSide = false;
    this.list.fadeInTween = false;
    this.list.spaceY = 0;
    this.listBox.addChild(this.list);
    this.kinds.setBtns(this.normalBtn, this.expertBtn);
    this.kinds.on("change", this, this.showKind);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "CHAT_FACES_UPDATE", this, this.showTimes);
    this.addAutoListener(GlobalData.dispatcher, "VIP_UPDATE", this, this.showTimes);
  }

  override onOpened(): void {
    super.onOpened();
    aboveInput(this);
    this.kinds.selectedIndex = ChatModel.instance.faceType;
  }

  protected override onDestroy(): void {
    // The group is never added to the panel as a child, so it is destroyed by hand.
    this.kinds.destroy();
    super.onDestroy();
  }

  private showKind(): void {
    const type = this.kinds.selectedIndex;
    // The type has to be stored before the list is filled, because each ChatFaceItem reads it in
    // setData to choose picture or clip.
    ChatModel.instance.faceType = type;
    this.list.datas = ChatFaceCfg.instance.getFaceIdsByType(type);
    this.list.scrollTo(0);
    this.showTimes();
  }

  private showTimes(): void {
    const { faceType, maxExpertFaceTime: most, sendVipFaceTime: sent, minSendVipFaceLv } = ChatModel.instance;
    this.timeBox.visible = faceType === MOVING;
    const isFree = VipModel.instance.vipLevel >= minSendVipFaceLv;
    // The floor keeps the rest from going negative: 7 sent with a limit of 5 shows 0/5, and 2 sent
    // shows 3/5.
    this.timeTxt.text = isFree ? "不限" : `${Math.max(0, most - sent)}/${most}`;
  }
}
