/*
 * Lists the forecast awards and, above a bar, the gifts for their number, and claims both through
 * one request. onEnter() asks for the data, and onAwards() fills the two parts. A tap on either
 * leads to take(), which notes what was asked for, and onTaken() uses that note to mark the right
 * entry without loading everything again.
 */
#include "Scenes/Festivals/AsianCup/AsianCupAwardPop.h"

#include <cmath>

#include "Base/Texts.h"
#include "Scenes/Common/Goods/PropertyPop.h"

namespace {

constexpr ClaimNumbers kForecastAward{};
constexpr int kGifts = 6;

}  // namespace

AsianCupAwardPop::AsianCupAwardPop(int activityId)
    : ClaimPop({.layout = "AsianCupAwardPop.json",
                .rows = kGiftRows,
                .close = "btn_confirm",
                .light = "img_light",
                .well = "gl_panel3.png"}),
      activityId_(activityId) {}

bool AsianCupAwardPop::init() {
  if (!ClaimPop::init()) return false;
  gifts_ = add(make<GiftBar>(layout(), GiftBar::Kind{.count = kGifts}));
  gifts_->onGift = {this, &AsianCupAwardPop::openGift};
  return true;
}

void AsianCupAwardPop::onEnter() {
  ClaimPop::onEnter();
  model_.ask(this, &AsianCupAwardPop::onAwards, &AsianCupForecastModel::getAwardInfo, activityId_);
}

void AsianCupAwardPop::onAwards(AsianCupForecastModel& model) {
  countListDic_ = model.countListDic;
  showGifts();
  std::vector<Claim> claims;
  for (auto [id, award] : model.awardListDic)
    claims.push_back({.id = award.getId(),
                      .state = kForecastAward.stateOf(award.getAwardStatus()),
                      .text = award.getDesc(),
                      .goods = award.propDic,
                      .have = award.getNum(),
                      .need = award.getNeedNum()});
  list().show(claims);
}

void AsianCupAwardPop::showGifts() {
  std::vector<Chest> gifts;
  int number = 0, have = 0;
  for (auto [id, gift] : countListDic_) {
    gifts.push_back(
        {.number = ++number, .need = gift.getNeedNum(), .state = kForecastAward.stateOf(gift.getAwardStatus())});
    // Each gift carries the club's count, and the last one read is used for the bar.
    have = gift.getNum();
  }
  // With more gifts than the bar has places, it is shown at 0.
  gifts_->show(gifts, number > kGifts ? 0 : std::floor(chestPercent(ChestRule::Straight, gifts, have)));
}

void AsianCupAwardPop::openGift(int number) {
  for (auto [id, gift] : countListDic_) {
    // Counts down to the tapped gift in the order in which showGifts() numbered them: for number 2
    // the first pass leaves 1 and goes on, the second reaches 0.
    if (--number) continue;
    const ClaimState state = kForecastAward.stateOf(gift.getAwardStatus());
    if (state == ClaimState::Locked) PropertyPop::showProperty(texts::popup("libao"), gift.propDic);
    if (state == ClaimState::Ready) take(gift.getId(), true);
    return;
  }
}

void AsianCupAwardPop::take(int id, bool isGift) {
  // The note changes only if the request was accepted, so it keeps matching the answer that
  // onTaken() receives.
  if (!model_.ask(this, &AsianCupAwardPop::onTaken, &AsianCupForecastModel::lingquAward, activityId_, id)) return;
  takenId_ = id;
  takesGift_ = isGift;
}

void AsianCupAwardPop::onTaken(AsianCupForecastModel& model) {
  gainAndShow(model.awardDic);
  if (takesGift_) {
    if (AsianCupAwardVo* gift = countListDic_.at(takenId_)) gift->setAwardStatus(kForecastAward.taken);
    showGifts();
  } else {
    list().markTaken(takenId_);
  }
  // Must follow the marking above, or the award just claimed would still count as waiting.
  bool waits = list().countReady() > 0;
  for (auto [id, gift] : countListDic_) waits |= gift.getAwardStatus() == kForecastAward.ready;
  notifications::post(kTip, waits ? 1 : 0);
}
