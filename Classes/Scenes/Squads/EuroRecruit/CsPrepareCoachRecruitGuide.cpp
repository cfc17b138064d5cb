/*
 * Offers footballers in a filtered grid and adds a recruit event for the one the user confirms.
 * The first entry requests the ids already recruited, and the reply builds the items from the
 * local player table. An item's selected flag means that it can still be chosen; it is cleared
 * after a successful request, without loading the list again.
 */
#include "Scenes/Squads/EuroRecruit/CsPrepareCoachRecruitGuide.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Squads/EuroRecruit/PrepareFrame.h"
#include "Util/Team/ClubIcons.h"
#include "Util/Team/UserData.h"

bool CsPrepareCoachRecruitGuide::init() {
  addPrepareFrame(*this, this);
  return addGrid({.searches = false}, filter_);
}

void CsPrepareCoachRecruitGuide::onEnter() {
  Catalogue::onEnter();
  // Once filled, the items are kept, so coming back to the page sends no new request.
  if (players_.empty())
    request_.ask(this, &CsPrepareCoachRecruitGuide::onGetRecruitList, &CseuRecruitModel::getRecruitList);
}

void CsPrepareCoachRecruitGuide::onGetRecruitList(CseuRecruitModel& model) {
  constexpr int kLeastBase = 80;
  Dictionary<PlayerInstanceVo> pool;
  PlayerData::getInstance()->getPlayerListByCommonBase(kLeastBase, pool);
  for (auto [id, player] : pool) {
    // The comment base serves as the rating; only players without one get a calculated value.
    player.setZonghe(player.getCommentBase() > 0 ? player.getCommentBase() : user().getNackedPlayerZhanli(player));
    const auto item = make<ConfigCardItem>(player);
    item->setSelected(std::ranges::count(model.recruitedIds, player.getPlayerId()) == 0);
    players_.push_back(item);
  }
  setItems(players_);
}

// Players whose club has no box of its own in the filter belong to the box for all other clubs.
bool CsPrepareCoachRecruitGuide::passes(const GuideFilter& filter, const Item& item) const {
  constexpr int kGenerals = 20888, kOthers = 20900;
  // Works on a copy, because the changed club is meant for the filter alone and must not reach the
  // item.
  PlayerInstanceVo player = as<ConfigCardItem>(item.get())->playerVo;
  if (clubOfIcon(player.getClubAdd()) == 0 && player.getClubAdd() != kGenerals) player.setClubAdd(kOthers);
  return filter.passes(player);
}

void CsPrepareCoachRecruitGuide::open(const Item& item) {
  // Footballers chosen before do not react to a tap.
  if (!item->getSelected()) return;
  const auto card = make<ConfigCardItem>(as<ConfigCardItem>(item.get())->playerVo);
  CsCommonPop* pop =
      CsCommonPop::show({}, texts::cseurocup("ladder17", card->playerVo.getName()),
                        {this, &CsPrepareCoachRecruitGuide::requestAddRecruitEvent, card->playerVo.getPlayerId()});
  if (!pop) return;
  pop->setDescLabelOffset({0, -50});
  addPlayerHead(*pop, card, {0, 50});
}

void CsPrepareCoachRecruitGuide::requestAddRecruitEvent(int playerId) {
  // A second request must not start while one is waiting, as it would overwrite pendingId_, which
  // tells the callback whose item to turn grey.
  if (playerId <= 0 || request_.waiting()) return;
  pendingId_ = playerId;
  request_.ask(this, &CsPrepareCoachRecruitGuide::onAddRecruitEvent, &CseuRecruitModel::addRecruitEvent, playerId);
}

void CsPrepareCoachRecruitGuide::onAddRecruitEvent() {
  for (const Item& item : players_)
    if (as<ConfigCardItem>(item.get())->playerVo.getPlayerId() == pendingId_) item->setSelected(false);
  refreshCells();
}
