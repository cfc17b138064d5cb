/*
 * Shows the line-up of the player's team and lets two positions be exchanged. The lists are loaded
 * on each entry and again after each exchange, so the order on screen comes from the server and is
 * not changed locally.
 */
#include "Scenes/Countries/TeamMatch/TeamSortLayer.h"

#include "Scenes/Countries/Shared/TeamOrderList.h"
#include "Util/Team/UserData.h"

bool TeamSortLayer::init() {
  add(make<Sprite>("t_bg8.jpg"), size().middle(), -2);
  addBackBar(*this);
  add(make<ImageView>("t_bg1.png"), 320, height() - 127);
  add(make<ImageView>("t_title8.png"), 320, height() - 79);
  order_ = add(make<TeamOrderList>(Size{640, height() - 196}, TeamOrderKind{}), 0, 100);
  order_->onExchange = {this, &TeamSortLayer::requestExchange};
  return true;
}

void TeamSortLayer::onEnter() {
  SubLayer::onEnter();
  requestInfo();
}

void TeamSortLayer::infoCb(TeamMatchModel& model) {
  constexpr int kLeads = 2;
  std::vector<PlacedClub> clubs;
  for (auto [place, club] : model.sortDic) {
    // The last argument needs both a level above 0 and a uid: an entry with a uid but level 0 gets
    // false.
    clubs.push_back(placedClub(club, club.getUid(), club.getLevel() > 0 && !club.getUid().empty()));
    clubs.back().finished = club.getMatchStatus() == TeamSortVo::kPlayed;
  }
  order_->show(std::move(clubs), user().getCorpsTeamStatus() == kLeads);
}

// Requests identify an empty position by its number, and others by the club's uid.
void TeamSortLayer::requestExchange(const PlacedClub& one, const PlacedClub& two) {
  // The vacant position 3 is sent as "3".
  const auto sent = [](const PlacedClub& club) { return club.vacant ? std::to_string(club.place) : club.uid; };
  request_.ask(this, &TeamSortLayer::exchangeCb, &TeamMatchModel::lineupExchange, sent(one), sent(two));
}
