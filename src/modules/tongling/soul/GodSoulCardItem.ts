import { PartnerFortuneCardItem } from "../../partner/PartnerFortuneCardItem";

/** The card of a skin's souls: they are crests as those of partners. */
export class GodSoulCardItem extends PartnerFortuneCardItem {}
