#pragma once
#include "Model/Grounds/Advertise/AdvertiseRecords.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"

// The parts that the pages of the advertising centre have in common.
inline constexpr Color kAdvertiseOrange{255, 165, 0};

void showStars(Widget& card, int stars);
// Its background, and the title and stars that lie on the card.
void showBrand(ImageView& ground, const AdBrandVo& brand, Widget& card);
inline void showBrand(ImageView& card, const AdBrandVo& brand) { showBrand(card, brand, card); }

std::string dayClock(long long seconds);  // "05:04:03", "50:04:03" for two days and two hours

// A countdown behind the caption of a time bar, with all its hours.
CommonTimer* addCountdown(Widget& bar, const char* caption);

// An amount that stands behind a caption. A new one takes the place of the one before.
class AmountBehind {
 public:
  void show(Widget& caption, Currency currency, const std::string& amount);
  void showReward(Widget& caption, const GoodsExVo* reward);  // without goods there is none
  void hide();

 private:
  Weak<LabelCoin> label_;
};
