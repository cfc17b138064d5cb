/*
 * Shows the looks of a player as a row of gliding cards, with those not owned in grey. Both ways
 * of setting the data build the cards and pass them to setCards(), which keeps the chosen index
 * within range. Taps and the row coming to rest both end in select(), which reports a look through
 * onSelect only if it differs from the current one.
 */
#include "Scenes/Cards/PlayerSkin/PlayerSkinItemPanel.h"

#include <algorithm>
#include <utility>

#include "Scenes/Cards/PlayerSkin/SkinParts.h"
#include "Scenes/Common/Pages/Carousel.h"
#include "Util/Helpers/Util.h"
#include "engine/ui/widgets.h"

namespace {

constexpr CarouselKind kSkinRow{.area = {600, 250}, .step = 200, .largest = 0.7f, .smallest = 0.6f, .reach = 200};

}  // namespace

bool PlayerSkinItemPanel::init() {
  setName("looks");
  Panel* window = add(make<Panel>(kSkinRow.area.width, kSkinRow.area.height), -300, -170);
  window->setClipping(true);
  row_ = window->add(make<Carousel>(kSkinRow), 300, 130);
  row_->onTap = {this, &PlayerSkinItemPanel::clickSelectIndex};
  row_->onRest = {this, &PlayerSkinItemPanel::select};
  return true;
}

void PlayerSkinItemPanel::setSkinData(const skins::List& all, const PlayerInstanceVo& player, int rating) {
  std::vector<Ref<Node>> cards;
  for (const auto& skin : all) cards.push_back(skinCard(skins::dressed(player, skin->getId(), rating)));
  setCards(std::move(cards));
  // Runs after setCards(), since it greys the cards that are already in the row.
  updateSelectItem(player);
}

void PlayerSkinItemPanel::setSkinDataByTeens(const skins::List& all, const PlayerInstanceVo& player,
                                             std::string_view ownedList) {
  const auto owned = Util::split(ownedList, "#");
  PlayerInstanceVo dressed = player;
  std::vector<Ref<Node>> cards;
  for (const auto& skin : all) {
    const int id = skin->getId();
    dressed.setSkinId(id);
    const Ref<CardItem> card = skinCard(dressed);
    // With an owned list of 3#12, look 12 keeps its colours and look 5 turns grey. Look 0 is never
    // grey, whether listed or not.
    card->setGrayEnabled(id != 0 && std::ranges::none_of(owned, [id](const auto& one) { return toInt(one) == id; }));
    cards.push_back(card);
  }
  setCards(std::move(cards));
}

void PlayerSkinItemPanel::setCards(std::vector<Ref<Node>> cards) {
  // Without cards the row stays as it is, and the size minus 1 below cannot wrap around.
  if (cards.empty()) return;
  for (size_t index = 0; index < cards.size(); ++index)
    cards[index]->setName(formatted("look %d", static_cast<int>(index)));
  // If the new row is shorter, the last card is chosen: index 4 becomes 2 when there are 3 cards.
  curIndex_ = std::min(curIndex_, cards.size() - 1);
  row_->setItems(std::move(cards), curIndex_);
}

bool PlayerSkinItemPanel::setSelectIndex(size_t index) {
  if (index >= row_->count()) return false;
  // Set before the glide, so that select() sees no change when the row comes to rest there and
  // onSelect is not called for a choice made by code.
  curIndex_ = index;
  row_->glideTo(index);
  return true;
}

void PlayerSkinItemPanel::updateSelectItem(const PlayerInstanceVo& player) {
  for (size_t index = 0; index < row_->count(); ++index) {
    // The cast relies on the row holding nothing but cards made by skinCard().
    auto& card = static_cast<CardItem&>(row_->item(index));
    card.setGrayEnabled(!skins::isOwned(player, card.item()->playerVo.getSkinId()));
  }
}

void PlayerSkinItemPanel::clickSelectIndex(size_t index) {
  row_->glideTo(index);
  // Reports the look at once instead of waiting for the glide. When the row rests on the same
  // card, select() finds the index unchanged and stays silent.
  select(index);
}

void PlayerSkinItemPanel::select(size_t index) {
  // The exchange stores the new index and returns the old one, so curIndex_ is already up to date
  // when onSelect runs.
  if (std::exchange(curIndex_, index) != index) onSelect(index);
}
