/*
 * Presents an open brand with its terms and the time left for signing, and then makes way for the
 * deal page, where the signing itself happens. init() builds everything from brand_, which the
 * page shares with the list that opened it, so no request is needed here. The page closes itself
 * when the timer runs out.
 */
#include "Scenes/Grounds/Advertise/AdvertiseSignLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Grounds/Advertise/DealPage.h"

bool AdvertiseSignLayer::init() {
  constexpr int kFirstRule = 72;
  constexpr const char* kTitles[] = {"", "ad_title3.png", "ad_title5.png", "ad_title12.png"};  // by kind
  const int kind = brand_->getType();
  // Marketing has rule 72 and the kinds above it follow in order, so a kind two higher than
  // marketing gets 74.
  setUp("AdSignLayer.json", kFirstRule + kind - AdBrandVo::kMarketing);
  // The range check protects kTitles, which has no entry for kinds beyond welfare.
  if (kind >= AdBrandVo::kMarketing && kind <= AdBrandVo::kWelfare)
    root_->get<ImageView>("img_big_title")->load(kTitles[kind]);
  auto* bar = root_->get<ImageView>("time_bg");
  bar->load("cr_time_bg.png");
  CommonTimer* timer = addCountdown(*bar, "lab_des");
  timer->setLeftTime(brand_->getEndTime());
  timer->onRunOut({this, &AdvertiseSignLayer::close});
  root_->get("btn_sign")->onTap(this, &AdvertiseSignLayer::signClicked);

  auto* board = root_->get<ImageView>("itemBg");
  board->load(formatted("ad_sign_bg%d.png", kind));
  board->get<ImageView>("img_light")->load(formatted("ad_sign_light%d.png", kind));
  board->get<ImageView>("img_title")->load(formatted("ad_sign_title%d.png", brand_->getName()));
  root_->get<ImageView>("img_girl")->load(formatted("ad_sign_girl%d.png", kind));
  showStars(*board, brand_->getStar());
  showTerms(*board);
  return true;
}

// showFans() reuses its label, so entering the page repeatedly adds no second one.
void AdvertiseSignLayer::onEnter() {
  AdvertisePage::onEnter();
  showFans(fans_);
  // The page closes in the next frame, since it is still being opened now.
  if (brand_->getEndTime() <= 0) scheduleOnce(&AdvertiseSignLayer::close, 0);
}

// Names the present holder, or says that there is none, and shows the terms. Only marketing brands
// gain fans; for the others the second line is hidden and the reward's caption moves to a position
// of its own.
void AdvertiseSignLayer::showTerms(Widget& board) {
  auto* holder = board.get<TextView>("lab_name");
  if (brand_->getTeamName().empty()) {
    holder->setText(texts::advertise("ad_no_signer"));
    holder->setColor(colors::white);
  } else {
    putName(*holder, brand_->getTeamName());
    board.get("lab_protect")->setVisible(false);
  }
  Widget *reward = board.get("lab1"), *gain = board.get("lab2");
  const bool gainsFans = brand_->getType() == AdBrandVo::kMarketing;
  gain->setVisible(gainsFans);
  if (gainsFans)
    gain_.show(*gain, Currency::Fans, texts::advertise("ad_fensi_speed", brand_->getGainFans()));
  else
    reward->setPosition(-111, -110);
  reward_.showReward(*reward, brand_->award.get());
}

void AdvertiseSignLayer::signClicked() {
  // Replacing this page means that going back from the deal doesn't return here. An unknown kind
  // gives null, and the page stays.
  if (const auto deal = DealPage::of(brand_->getType(), brand_->getId()))
    LayerController::getInstance()->replaceSubLayer(deal);
}
