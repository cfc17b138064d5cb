/*
 * Shows one offer to recruit a clerk, with the price and a button to sign. init builds the item
 * with the price hidden and the button disabled, and updateData then fills it from an offer; it
 * can be called again when the offer changes.
 */
#include "Scenes/Staff/Office/ClerkRecruitItem.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "Scenes/Staff/Office/ThreePartLabel.h"
#include "Scenes/Staff/Shared/StaffGrid.h"
#include "engine/ui/layout.h"

bool ClerkRecruitItem::init() {
  add(loadLayout("clerkOffer.json"));
  get("head")->onTap(this, &ClerkRecruitItem::headTapped);
  head_ = addStaffHead<ClerkSmallItem>(*get("head"), {});
  post_ = addNode(make<ThreePartLabel>(16.0f, colors::orange, Align::Center), 0, -23);
  price_ = addNode(make<LabelAtlasCoin>("0", Currency::Coin), 0, -111);
  price_->setVisible(false);
  sign_ = get<Button>("sign");
  sign_->onTap(this, &ClerkRecruitItem::signTapped);
  sign_->setEnabled(false);
  return true;
}

void ClerkRecruitItem::updateData(const ClerkRecruitVo& offer) {
  recruitId_ = offer.getRecruitId();
  clerkId_ = offer.getClerkId();
  const bool isNew = offer.getClerkStatus() == ClerkRecruitVo::kNew;
  get("new")->setVisible(isNew);

  // With a clerk id of 0 this record stays blank: the texts below are taken from it, and the head
  // is not touched.
  ClerkInstanceVo clerk;
  if (clerkId_ > 0) {
    // Loads the clerk's general data first; the star, cards and status of this offer are then set
    // on top of it.
    ManagerData::getInstance()->getClerkInfoById(clerkId_, clerk);
    clerk.setStar(offer.getClerkStar());
    clerk.setCurNum(offer.getClerkNum());
    clerk.setStatus(!isNew);
    head_->setConfigData(clerkItemOf(clerk), !isNew, true);
  }
  get<TextView>("name")->setText(clerk.getName());
  post_->setTexts(texts::manager("clerkzhiwei"), clerk.getPositionName());
  get<TextView>("department")->setText(texts::manager("clerkoffice") + clerk.getDepartmentName());
  get<TextView>("business")->setText(texts::manager("clerkyewu") + clerk.getAddName());
  showPrice(offer);

  // A status other than open or signed leaves the button as it was.
  if (offer.getRecruitStatus() == ClerkRecruitVo::kOpen) sign_->setEnabled(true);
  if (offer.getRecruitStatus() != ClerkRecruitVo::kSigned) return;
  sign_->load("cr_sign_1t.png", "cr_sign_2t.png", "cr_sign_6t.png");
  sign_->setEnabled(false);
}

void ClerkRecruitItem::showPrice(const ClerkRecruitVo& offer) {
  // The currency stays the same if the type of purchase is neither of these two.
  if (offer.getBuyType() == ClerkRecruitVo::kForDiamonds) price_->setCurrency(Currency::Diamond);
  if (offer.getBuyType() == ClerkRecruitVo::kForCoins) price_->setCurrency(Currency::Coin);
  price_->setText(std::to_string(offer.getPrice()));
  // Depends on the width of the new text, so it has to follow setText: a width of 60 gives x =
  // -25.
  price_->setX(5 - price_->width() / 2);
  price_->setVisible(true);
}
