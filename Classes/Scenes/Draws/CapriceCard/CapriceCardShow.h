#pragma once
#include "Scenes/Draws/CapriceCard/CapriceCardCardItem.h"
#include "Scenes/Shops/Recruit/RecruitShow.h"

// Turns up capricious cards.
//   CapriceCardShow::show(this, {card}, nullptr);
class CapriceCardShow : public RecruitShow {
 public:
  static CapriceCardShow* show(Node* screen, const Cards& cards, const GoodsVo* souls, const Call<>& again = {}) {
    CapriceCardShow* shown = overScreen(screen, make<CapriceCardShow>(cards, again));
    if (shown && souls) shown->addGoods(*souls);
    return shown;
  }
  // Returns the widget for a card that was just won.
  static Ref<TapItem> cardOf(const CapriciousCardMapVo& card);

  using RecruitShow::RecruitShow;

 private:
  int qualityOf(TapItem* card) const override;
  std::string textOf(const GoodsVo& goods) const override;
};
