/*
 * Lists the windows of the words market, each created directly with sample data. The market, the
 * offer and the own offers share kMarket and kMarketId, and most of the windows that need the
 * player's words take them from words().
 */
#include "Data/Items/Property.h"
#include "Scenes/Trades/Words/AsianCupBusChoosePop.h"
#include "Scenes/Trades/Words/WordAwardPop.h"
#include "Scenes/Trades/Words/WordExchangeLayer.h"
#include "Scenes/Trades/Words/WordPublishPop.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

constexpr WordMarket kMarket{.commands = kBusCommands, .ground = "abus_bg2.jpg"};
constexpr int kMarketId = 5291;

Ref<WordList> words() {
  const auto own = make<WordList>();
  // Each word is there as often as its id exceeds 1500: 1502 twice, 1509 nine times.
  for (int id = 1502; id < 1510; ++id) own->change(id, id - 1500);
  return own;
}

Ref<OwnOffersPop> ownOffers() {
  std::vector<Ref<AsianCupBusRecycleVo>> offers;
  // Two offers that differ only in their status, so that both states appear in one list.
  for (const int status : {1, 0}) {
    offers.push_back(make<AsianCupBusRecycleVo>());
    offers.back()->setGivePropId(1503);
    offers.back()->setGetPropId(1508);
    offers.back()->setTeamName("银杉镇");
    offers.back()->setChangeStatus(status);
  }
  return make<OwnOffersPop>(kMarket, kMarketId, offers, words());
}

template <WordAwardPop::Style style>
Ref<WordAwardPop> awards() {
  Dictionary<GoodsExVo> goods;
  // Cards show ten goods, the other style five. The ids run from 1502 and the counts alternate
  // between 1 and 2.
  for (int i = 0; i < (style == WordAwardPop::Cards ? 10 : 5); ++i) goods.set(i, sampleItem(1502 + i, 1 + i % 2));
  return make<WordAwardPop>(goods, 2, style, Call<>());
}

Ref<AsianCupBusChoosePop> allWords() {
  std::vector<Ref<PropertyVo>> all;
  // Fills the vector with what Property knows, whereas "words own choice" passes just the player's
  // words.
  Property::getInstance()->getPropertys(all);
  return make<AsianCupBusChoosePop>(all, 1504, 1502);
}

const Screen wordScreens[] = {
    {"words market", +[] { return make<WordExchangeLayer>(kMarket, kMarketId, words()); }},
    {"words offer", +[] { return make<WordPublishPop>(kMarket, kMarketId, 2, words()); }},
    {"words own offers", &ownOffers},
    {"words own choice", +[] { return make<AsianCupBusChoosePop>(*words(), 1504); }},
    {"words choice", &allWords},
    {"words award", &awards<WordAwardPop::Goods>},
    {"words cards", &awards<WordAwardPop::Cards>},
    {"words trade", +[] { return make<WordTradePop>(sampleItem(1502, 4), sampleItem(981, 4), PopCallback()); }}};

}  // namespace
