#pragma once
#include "Model/Grounds/Advertise/AdvertiseRecords.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"

// Shared by the pages of the advertising centre.
inline constexpr Color kAdvertiseOrange{255, 165, 0};

void showStars(Widget& card, int stars);
// Shows a brand's background picture on "ground", and its title and stars on "card".
void showBrand(ImageView& ground, const AdBrandVo& brand, Widget& card);
inline void showBrand(ImageView& card, const AdBrandVo& brand) { showBrand(card, brand, card); }

std::string dayClock(long long seconds);  // "05:04:03", "50:04:03" for two days and two hours

// Adds a countdown behind the caption of a time bar. Days are counted as hours.
CommonTimer* addCountdown(Widget& bar, const char* caption);

// An amount behind a caption. Showing another amount replaces it.
class AmountBehind {
 public:
  void show(Widget& caption, Currency currency, const std::string& amount);
  void showReward(Widget& caption, const GoodsExVo* reward);  // null: shows no amount
  void hide();

 private:
  Weak<LabelCoin> label_;
};
