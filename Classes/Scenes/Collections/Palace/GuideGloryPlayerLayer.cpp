/*
 * Builds the catalogue from the game's player table and marks each card with what the server's
 * image book says about it. The book is requested on entry until one answer has succeeded. The
 * items built from it are also what the card screen receives.
 */
#include "Scenes/Collections/Palace/GuideGloryPlayerLayer.h"

#include "Control/Doors.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Collections/Palace/PalaceRules.h"
#include "Scenes/Common/Cards/NewCard.h"
#include "Scenes/Common/Pops/CommonTip.h"

bool GuideGloryPlayerLayer::init() {
  setUp("palace_bg2.jpg", "rydt", {.strip = true});
  return addGrid({.hideStars = true}, filter_);
}

void GuideGloryPlayerLayer::onEnter() {
  Catalogue::onEnter();
  if (inited_) return;
  book_.send(this, &GuideGloryPlayerLayer::onGetImageBookCb, &ImageBookModel::getImageBookListByCategory,
             ImageBookModel::kPlayers);
}

void GuideGloryPlayerLayer::onGetImageBookCb(ImageBookModel& model) {
  // Leaves inited_ false, so the list stays empty for now and the next entry asks again.
  if (CommonTip::showFailure(model)) return setItems({});
  PlayerData::Cards players;
  PlayerData::getInstance()->getAllGloryPlayers(players);
  std::vector<Item> cards;
  for (auto [id, player] : players) {
    const auto card = make<ConfigCardItem>(player);
    // Rated before the honour star is set, so that star has no part in the rating.
    palace::rateByTable(card->playerVo);
    if (const Box<int>* star = model.honorStarDic.at(id)) card->playerVo.setHonourStar(star->value);
    card->setSelected(model.idDic.has(id));
    // The book's ids decide whether the player counts as collected; the table lists everyone.
    card->setHavePlayer(card->getSelected());
    cards.push_back(card);
  }
  setItems(std::move(cards));
  inited_ = true;
}

void GuideGloryPlayerLayer::open(const Item& item) {
  takeNewHonourAttributes(as<ConfigCardItem>(item.get())->playerVo);
  openScreen("NewCardInfoLayer", item);
}
