#include "Scenes/Grounds/Advertise/AdvertiseMyBusinessLayer.h"

#include <algorithm>

#include "Control/LayerController.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Grounds/Advertise/AdvertisePPYXLayer.h"
#include "Scenes/Grounds/Advertise/DealPage.h"

namespace {

void offerButton(Widget& card, const char* name, bool offered, const char* title = "") {
  auto* button = card.get<Button>(name);
  button->setVisible(offered);
  button->setTouchable(offered);
  if (*title) button->setCaption(texts::advertise(title));
}

}  // namespace

TextView* AdvertiseMyBusinessLayer::Place::label(int number) const {
  return card->get("node_info")->get<TextView>(formatted("lab%d", number));
}

bool AdvertiseMyBusinessLayer::init() {
  constexpr int kRule = 69;
  setUp("AdMyBusinessLayer.json", kRule);
  int position = 0;
  for (Place& place : places_) {
    place.card = root_->get(formatted("img_item%d", ++position));
    int button = 100 * position;
    for (const auto& [name, handler] : {std::pair{"btn_qw", &AdvertiseMyBusinessLayer::openDeal},
                                        {"btn_fq", &AdvertiseMyBusinessLayer::giveUp},
                                        {"btn_qy", &AdvertiseMyBusinessLayer::signOrClaim}}) {
      place.card->get(name)->setTag(++button);
      place.card->get(name)->onTap(this, handler);
    }
    setNoAdInfo(place);
  }
  return true;
}

void AdvertiseMyBusinessLayer::onDeals(Model& model) {
  updateInfo(model.myBusinessDic);
  showFans(model.getFensi());
  root_->get<TextView>("lab_cout")
      ->setText(texts::advertise("ad_sign_totle_count", model.getAwardCount(), model.getMaxAwardCount()));
  const bool isRunning = std::ranges::any_of(places_, &Place::isRunning);
  unschedule(&AdvertiseMyBusinessLayer::updateTime);
  if (isRunning) schedule(&AdvertiseMyBusinessLayer::updateTime, 1);
  refreshEvery(isRunning ? 180 : 0);
}

void AdvertiseMyBusinessLayer::updateInfo(const Dictionary<AdMyBusinessVo>& deals) {
  if (deals.count() > 2) return;
  Ref<AdMyBusinessVo> byPosition[2];
  int known = 0;
  for (auto [index, deal] : deals) {
    const int position = deal.getPosition();
    if (position < 1 || position > 2 || byPosition[position - 1]) continue;
    byPosition[position - 1] = Ref<AdMyBusinessVo>(&deal);
    ++known;
  }
  for (int i = 0; i < 2; ++i) {
    Place& place = places_[i];
    place.deal = known == deals.count() ? byPosition[i] : Ref<AdMyBusinessVo>();
    place.reward.hide();
    place.settlement.hide();
    place.left = place.deal ? place.deal->getEndTime() : 0;
    place.began = serverNow() - (place.deal ? place.deal->getPassTime() : 0);
    if (place.deal)
      setAdInfo(place);
    else
      setNoAdInfo(place);
  }
}

void AdvertiseMyBusinessLayer::setNoAdInfo(Place& place) {
  for (const char* name : {"lab_wait", "lab_goto"}) place.card->get(name)->setVisible(true);
  for (const char* name : {"ad_bg", "node_info"}) place.card->get(name)->setVisible(false);
  offerButton(*place.card, "btn_qw", false);
  offerButton(*place.card, "btn_fq", false);
  offerButton(*place.card, "btn_qy", true, "ad_btn_qy");
}

void AdvertiseMyBusinessLayer::setAdInfo(Place& place) {
  const AdMyBusinessVo& deal = *place.deal;
  const bool isEnded = deal.getSignStatus() == AdMyBusinessVo::kEnded;
  for (const char* name : {"lab_wait", "lab_goto"}) place.card->get(name)->setVisible(false);
  auto* picture = place.card->get<ImageView>("ad_bg");
  showBrand(*picture, deal);
  picture->get<ImageView>("img_flag")->load(formatted("ad_flag%d.png", deal.getType()));
  picture->get("lab_sign_succeed")->setVisible(isEnded);
  picture->get("lab_des")->setVisible(!isEnded);
  picture->get<TextView>("lab_time")->setText(isEnded ? "" : dayClock(place.left));
  place.card->get("node_info")->setVisible(true);
  showFigures(place);
  if (place.isRunning() || isEnded) {
    offerButton(*place.card, "btn_qw", !isEnded);
    offerButton(*place.card, "btn_fq", !isEnded);
    offerButton(*place.card, "btn_qy", isEnded, isEnded ? "ad_btn_lq" : "");
  }
}

void AdvertiseMyBusinessLayer::showFigures(Place& place) {
  const AdMyBusinessVo& deal = *place.deal;
  const auto write = [&place](int number, const std::string& text) { place.label(number)->setText(text); };
  const auto caption = [&write](int number, const char* key) { write(number, texts::advertise(key)); };
  const bool isWelfare = deal.getType() == AdBrandVo::kWelfare;
  for (int i = 1; i <= 8; ++i) write(i, "");
  for (const auto& [number, at] : {std::pair{1, Vec{72, 88}}, {3, {375, 88}}, {5, {72, 49}}, {7, {375, 49}}})
    place.label(number)->setPosition(isWelfare ? Vec{at.x, 60} : at);

  if (deal.getType() == AdBrandVo::kLeague) {
    caption(1, "ad_sign_rank");
    write(2, std::to_string(deal.getRank()));
    caption(3, "ad_sign_schedule");
    write(4, formatted("%d%%", deal.getSignSchedule()));
    caption(5, "ad_curr_gain");
    caption(7, "ad_tiaozhan_count");
    write(8, formatted("%d/%d", deal.getTotalCount() - deal.getMatchCount(), deal.getTotalCount()));
    place.reward.showReward(*place.label(5), deal.award.get());
  } else {
    caption(1, "ad_curr_gain");
    caption(3, isWelfare ? "ad_shouyi_add" : "ad_market_time");
    write(4, isWelfare ? formatted("%d%%", deal.getFansAdd()) : dayClock(serverNow() - place.began));
    if (isWelfare) {
      place.reward.showReward(*place.label(1), deal.award.get());
    } else {
      caption(7, "ad_jiesuan_add");
      place.settlement.showReward(*place.label(7), deal.settlement.get());
      place.reward.show(*place.label(1), Currency::Fans, std::to_string(deal.getCurrGainFans()));
    }
  }
  for (const int number : {1, 3, 5, 7}) {
    place.label(number + 1)->setY(place.label(number)->position().y);
    putBehind(*place.label(number + 1), *place.label(number), 2);
  }
}

void AdvertiseMyBusinessLayer::updateTime() {
  bool isOver = false;
  for (Place& place : places_) {
    if (!place.isRunning()) continue;
    auto* time = place.card->get("ad_bg")->get<TextView>("lab_time");
    if (place.left >= 0) {
      time->setText(dayClock(place.left));
    } else {
      time->setText("");
      // If the last response already had no time left, the next one would be the same.
      isOver = isOver || place.deal->getEndTime() > 0;
    }
    if (place.deal->getType() == AdBrandVo::kMarketing) place.label(4)->setText(dayClock(serverNow() - place.began));
  }
  if (!isOver) return;
  unschedule(&AdvertiseMyBusinessLayer::updateTime);
  refresh();
}

void AdvertiseMyBusinessLayer::openDeal(Widget* button) {
  if (const auto deal = placeOf(button).deal) DealPage::open(deal->getType(), deal->getBrandId());
}

void AdvertiseMyBusinessLayer::giveUp(Widget* button) {
  if (const Place& place = placeOf(button); place.deal) askToGiveUp(place.deal->getBrandId(), place.left);
}

// The button of an empty card opens the brands on offer: league sponsorships if the other card has a marketing deal,
// otherwise marketing deals.
void AdvertiseMyBusinessLayer::signOrClaim(Widget* button) {
  const Place& place = placeOf(button);
  if (place.deal && place.deal->getSignStatus() == AdMyBusinessVo::kEnded) return claim(place.deal->getBrandId());
  const Place& other = places_[&place == places_ ? 1 : 0];
  const bool hasMarketing = other.deal && other.deal->getType() == AdBrandVo::kMarketing;
  LayerController::getInstance()->pushSubLayer(
      make<AdvertisePPYXLayer>(hasMarketing ? AdBrandVo::kLeague : AdBrandVo::kMarketing));
}
