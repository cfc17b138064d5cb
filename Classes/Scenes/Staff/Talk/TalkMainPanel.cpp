/*
 * Shows the ways to talk, with what each one costs, and opens the panel for the chosen one. init()
 * writes the office's terms on the buttons once, while the tap handlers read the terms anew, so a
 * decision follows their current state and not the text on the button. The group and the squad
 * share one panel class and differ in the mode passed to it.
 */
#include "Scenes/Staff/Talk/TalkMainPanel.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Staff/Talk/StadiumNewManagerOffice.h"
#include "Scenes/Staff/Talk/TalkAlonePanel.h"
#include "Scenes/Staff/Talk/TalkGroupPanel.h"

bool TalkMainPanel::init() {
  const TalkTerms& terms = office_.terms;
  addAssistant();
  button(1)->onTap(this, &TalkMainPanel::talkToOne);
  button(2)->onTap(this, &TalkMainPanel::talkToGroup);
  button(3)->onTap(this, &TalkMainPanel::talkToSquad);
  // Free talks are named first. With none left, the label gives the price of one talk and how many
  // can still be bought.
  button(1)
      ->get<TextView>("lab_leftCount")
      ->setText(terms.freeLeft > 0 ? texts::manageOffice("freeCount", terms.freeLeft)
                                   : texts::manageOffice("buyCount", terms.singlePrice, terms.paidLeft));
  addPrice(*button(2), terms.groupPrice);
  addPrice(*button(3), terms.squadPrice);
  return true;
}

void TalkMainPanel::addPrice(Widget& button, int diamonds) {
  button.addNode(make<LabelCoin>(texts::manageOffice("needzuanshi", diamonds), 20.0f, Currency::Diamond), 106, 0)
      ->setColor(colors::yellow);
}

void TalkMainPanel::talkToOne() {
  const TalkTerms& terms = office_.terms;
  if (terms.anyLeft()) {
    // A free talk skips the check of diamonds, because affords() can lead to an offer to buy more.
    if (terms.freeLeft > 0 || affords(terms.singlePrice)) office_.showPanel(make<TalkAlonePanel>(office_));
  } else if (terms.moreByPaying || terms.moreByVip) {
    CsCommonPop::offerRecharge(texts::manageOffice(terms.moreByPaying ? "get_count_tip1" : "get_count_tip2"));
  } else {
    CommonTip::show(texts::manageOffice("no_count"));
  }
}

void TalkMainPanel::talkToGroup() {
  if (affords(office_.terms.groupPrice)) office_.showPanel(make<TalkGroupPanel>(office_, TalkGroupPanel::Group));
}

void TalkMainPanel::talkToSquad() {
  if (affords(office_.terms.squadPrice)) office_.showPanel(make<TalkGroupPanel>(office_, TalkGroupPanel::Squad));
}
