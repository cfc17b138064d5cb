/*
 * Shows the cards of one footballer from the club's lineup and offers the chosen one for a recruit
 * event. The list is rebuilt from the lineup on each entry, and the page leaves when the offer's
 * request is answered.
 */
#include "Scenes/Squads/EuroRecruit/CsPrePareList.h"

#include <algorithm>

#include "Scenes/Squads/EuroRecruit/PrepareFrame.h"
#include "Scenes/Squads/Lineup/LineupListCell.h"
#include "Util/Team/EuroCupData.h"

// Both conditions must hold for the same card, so a card of him with a base of 79 does not count.
bool CsPrePareList::hasPlayer(int playerId) {
  constexpr int kLeastBase = 80;
  for (auto [position, player] : clubSquad().lineup())
    if (player.getPlayerId() == playerId && player.getCommentBase() >= kLeastBase) return true;
  return false;
}

bool CsPrePareList::init() {
  addPrepareFrame(*this, this);
  list_ = addRows("lentPlayer.json", {this, &CsPrePareList::showRow});
  list_->setName("own players");
  list_->onButton("provide", this, &CsPrePareList::provide);
  empty_ = addEmptyPicture(*this, "emptylist.png");
  return true;
}

void CsPrePareList::onEnter() {
  SubLayer::onEnter();
  updateCellList();
}

// Sorts by rating, then by lineup position, the highest first.
void CsPrePareList::updateCellList() {
  players_.clear();
  for (auto [position, player] : clubSquad().lineup())
    if (player.getPlayerId() == playerId_) players_.emplace_back(&player);
  // Pairs compare their first parts and use the second only on a tie: (88, 5) comes before (88,
  // 3), and both come before (85, 9).
  std::ranges::stable_sort(players_, std::greater(), [](const Ref<PlayerInstanceVo>& player) {
    return std::pair(player->getZonghe(), player->getPosition());
  });
  list_->setCount(players_.size());
  empty_->setVisible(players_.empty());
}

void CsPrePareList::showRow(Widget& row, size_t index) {
  const PlayerInstanceVo& player = *players_[index];
  showPlayerHead(row, player);
  showPlayerState(row, player, player.getZonghe());
  showPlayerStars(row, player, "");
  row.get("use")->setVisible(false);
  // Whoever leads the team takes offers instead of making them, so he gets no button here.
  row.get("provide")->setVisible(!EuroCupData::getInstance()->isLed());
}

void CsPrePareList::provide(size_t index) {
  // Sends the id of the card, not of the footballer, because the lineup is searched for several
  // cards of him.
  request_.ask(this, &CsPrePareList::leave, &CseuRecruitModel::providePlayer, EuroCupData::kGameChannel, eventId_,
               players_[index]->getId());
}
