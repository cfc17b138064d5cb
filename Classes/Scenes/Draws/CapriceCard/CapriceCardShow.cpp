/*
 * Supplies the recruit show with card widgets, a quality for each and the line of text about
 * goods.
 */
#include "Scenes/Draws/CapriceCard/CapriceCardShow.h"

#include "Base/Texts.h"

Ref<TapItem> CapriceCardShow::cardOf(const CapriciousCardMapVo& card) {
  const auto item = make<CapriceCardConfigItem>();
  item->card = card;
  item->setSelected(true);
  return make<CapriceCardCardItem>(item);
}

int CapriceCardShow::qualityOf(TapItem* card) const {
  constexpr int kAboveTheDecks = 2;
  const auto* shown = as<CapriceCardCardItem>(card);
  // Quality 1 becomes 3; a widget of another type or without an item gives 0.
  return shown && shown->item() ? shown->item()->card.getquality() + kAboveTheDecks : 0;
}

std::string CapriceCardShow::textOf(const GoodsVo& goods) const {
  return texts::activity("cc_chouka_tip", goods.getGoodsNum());
}
