/*
 * Arranges players by strength in eleven slots and shows them as a row of cards. show() gets the
 * ids in the order of the slots from arrangeMeleeCards() and fills one card with each; an id of 0
 * makes a vacant card. The cards are made once, in the constructor, and later calls only change
 * what they show.
 */
#include "Scenes/Clans/ClanMelee/PromoteMeleePlayerNode.h"

#include <algorithm>

#include "Data/Club/ClanData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/ui/layout.h"

namespace {

// 11 / 2 gives slot 5, with five cards on either side.
constexpr size_t kMeleeCards = 11, kMiddleCard = kMeleeCards / 2;
constexpr CarouselKind kMeleeRow{.area = {600, 360}, .step = 190, .smallest = 0.62f, .reach = 190, .flicks = true};

void showMeleeCard(Widget& card, int playerId) {
  const bool taken = playerId > 0;
  PlayerInstanceVo player;
  if (taken) ClanData::getInstance()->getPlayerInfoById(playerId, player);
  card.get<ImageView>("img_bg")->load(taken ? "pm_player_bg1.png" : "pm_player_bg2.png");
  card.get("img_name_bg")->setVisible(taken);
  // The cards are used again, so a name from an earlier call has to be cleared.
  card.get<TextView>("lab_name")->setText(taken ? player.getName() : "");
  auto* picture = card.get<ImageView>("img_card");
  picture->setVisible(taken);
  if (taken) picture->load(AuditUtil::getInstance()->getBigCard(player.getImage()));
}

}  // namespace

std::vector<int> arrangeMeleeCards(MeleePlayers players) {
  // Sorts the function's own copy, strongest first; players of equal strength keep their order.
  std::ranges::stable_sort(players, std::greater(), [](const auto& player) { return player->getZhanli(); });
  // Slots without a player keep the id 0. Players after the eleventh get no card.
  std::vector<int> cards(kMeleeCards);
  for (size_t rank = 0; rank < std::min(players.size(), kMeleeCards); ++rank) {
    // Ranks 0, 1, 2, 3 and 4 are 0, 1, 1, 2 and 2 slots away from the middle, which gives slots 5,
    // 4, 6, 3 and 7. Ranks 9 and 10 end in slots 0 and 10.
    const size_t away = (rank + 1) / 2;
    cards[rank % 2 != 0 ? kMiddleCard - away : kMiddleCard + away] = players[rank]->getPlayerId();
  }
  return cards;
}

PromoteMeleePlayerNode::PromoteMeleePlayerNode(Button* left, Button* right)
    : Carousel(kMeleeRow), left_(left), right_(right) {
  for (Button* arrow : {left, right}) arrow->load("abus_arrow1.png", "abus_arrow2.png");
  left->onTap(this, &PromoteMeleePlayerNode::previous);
  right->onTap(this, &PromoteMeleePlayerNode::next);
  std::vector<Ref<Node>> cards(kMeleeCards);
  for (Ref<Node>& card : cards) {
    card = loadLayout("PromoteMeleePlayerItem.json");
    card->setAnchor(0.5f, 0.5f);
  }
  setItems(std::move(cards), kMiddleCard);
  onMove = {this, &PromoteMeleePlayerNode::showArrows};
  // Shows all cards as vacant until the real players are known.
  show({});
}

void PromoteMeleePlayerNode::show(const MeleePlayers& players) {
  size_t slot = 0;
  for (const int playerId : arrangeMeleeCards(players)) showMeleeCard(static_cast<Widget&>(item(slot++)), playerId);
}

// Slot 0 hides the left arrow, and the last slot hides the right one.
void PromoteMeleePlayerNode::showArrows(size_t inFront) {
  left_->setVisible(inFront > 0);
  right_->setVisible(inFront + 1 < count());
}
