/*
 * Builds the two kinds of card in the scout's shop: a face-down one, and an open one with goods,
 * both prices and a buy button. Both start from the same background, and positions count from the
 * card's middle. A card shows the offer's state at the time it is built, so a purchase shows only
 * after the card is built again.
 */
#include "Scenes/Shops/Store/ScoutOffer.h"

#include "Base/Texts.h"
#include "Control/TapItem.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "engine/base/text.h"

namespace {

Ref<Node> scoutCard() {
  auto card = make<Node>();
  card->add(make<Sprite>("scout_bkg1.png"));
  return card;
}

void addScoutPrices(Node& card, const ScoutGoodsVo& offer) {
  // Every price type other than coins is shown with the diamond picture.
  const Currency coin = offer.getPriceType() == ScoutGoodsVo::kCoins ? Currency::Coin : Currency::Diamond;
  const auto addPrice = [&](const char* key, int price, Color color, float y) {
    card.add(make<Label>(texts::activity(key), 16.0f), -60, y)->setAnchor(0, 0.5f);
    card.add(make<LabelCoin>(std::to_string(price), 16.0f, coin), -12, y)->setColor(color);
  };
  // The three lines bound two rows of 30, and the prices stand in their middles: -33 lies between
  // -18 and -48, and -63 between -48 and -78.
  for (const float y : {-18.0f, -48.0f, -78.0f}) card.add(make<Sprite>("scout_line1.png"), 0, y);
  addPrice("yuanjia3", offer.getPrice(), {19, 243, 215}, -33);
  addPrice("xianjia3", offer.getDiscountPrice(), {255, 127, 0}, -63);
  // Starts where the old price's number starts, and is added after it to strike it through.
  card.add(make<Sprite>("slash1.png"), -12, -33)->setAnchor(0, 0.5f);
}

}  // namespace

Ref<Node> hiddenScoutOffer() {
  auto card = scoutCard();
  card->add(make<Sprite>("wenhao1.png"))->setName("hidden offer");
  return card;
}

Ref<Node> scoutOffer(const Ref<ScoutGoodsVo>& offer, const Tap& buy) {
  const bool sold = offer->getBuyStatus() > 0;
  auto card = scoutCard();
  // An offer without a first item still gets its prices and button, but no icon.
  if (const GoodsExVo* first = offer->propDic.at(0))
    card->add(goodsIcon(*first, {.counts = true, .tells = !sold}), 0, 52);
  addScoutPrices(*card, *offer);
  auto* button =
      card->add(GmControl::createButton("goumai003_1t.png", "goumai003_2t.png", "goumai003_3t.png", buy), 0, -102);
  button->setName(formatted("buy offer %d", offer->getGoodsId()));
  // The tap handler has only the button to go by, and reads the offer back from it.
  button->setUserObject(offer);
  button->setEnabled(!sold);
  if (sold) {
    // Added last, so that the cover and the mark lie over the goods, the prices and the disabled
    // button.
    card->add(make<Sprite>("scout_bkg2.png"));
    card->add(make<Sprite>("sale_mark1.png"), 0, 45);
  }
  return card;
}
