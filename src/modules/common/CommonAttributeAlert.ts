/*
 * Shows a titled list of attributes, which `AttrUtil` has rid of zeros and unknown ones.
 */
import { type AttrLine, AttrUtil } from "./AttrUtil";
import { CommonAttributeAlertUI } from "./ui/CommonAttributeAlertUI";

type AttributeParam = readonly [title: string, attrs: readonly AttrLine[], isActive?: boolean | null];

/** All attributes that a feature gives. */
export class CommonAttributeAlert extends CommonAttributeAlertUI {
  protected override setOpenParam(param: AttributeParam | null): void {
    // Without a parameter the title and the list are emptied; without `isActive` no gain colour is
    // applied.
    const [title, attrs, isActive = null] = param ?? ["", []];
    this.titleTxt.text = title;
    this.attrList.array = AttrUtil.getAttrShowList(attrs, isActive);
    this.attrList.scrollTo(0);
  }
}
