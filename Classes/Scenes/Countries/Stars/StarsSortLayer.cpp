/*
 * Shows the club's icon and rank above a list of the team's lines, and lets two clubs change
 * places. Each entry to the page asks for the positions. An exchange made in the list is sent as a
 * request too, and both answers go through infoCb, which redraws the whole page.
 */
#include "Scenes/Countries/Stars/StarsSortLayer.h"

#include "Scenes/Countries/Shared/TeamOrderList.h"

bool StarsSortLayer::init() {
  icon_ = add(make<ImageView>(), 320, height() - 160);
  add(make<ImageView>("st_title12.png"), 320, height() - 236);
  rank_ = add(make<ImageView>(), 320, height() - 278);
  order_ = add(make<TeamOrderList>(
                   Size{640, height() - 406},
                   TeamOrderKind{.places = 3, .thirdPicture = 4, .margin = 30, .icons = &AuditUtil::getClubIcon}),
               0, 100);
  // The list only reports the wish to exchange; its rows change when the answer arrives and infoCb
  // shows them again.
  order_->onExchange = {this, &StarsSortLayer::requestExchange};
  add(make<ImageView>("st_title13.png"), 320, 142);
  return true;
}

void StarsSortLayer::onEnter() {
  ScreenPage::onEnter();
  request_.ask(this, &StarsSortLayer::infoCb, &StarsPositionModel::playerPosition);
}

void StarsSortLayer::infoCb(StarsPositionModel& model) {
  constexpr int kMayExchange = 2;
  icon_->load(AuditUtil::getInstance()->getClubIcon(model.getClubIcon(), "st_icon.png"));
  rank_->load(formatted("st_rank_%d_%d.png", model.getMatchStatus(), model.getMatchLevel()));
  std::vector<PlacedClub> clubs;
  // A line without a team uid is passed on as vacant, and requestExchange refuses such lines.
  for (auto [type, club] : model.teamDic)
    clubs.push_back(placedClub(club, club.getTeamUid(), !club.getTeamUid().empty()));
  // Exchanging is allowed only while the position status is 2.
  order_->show(std::move(clubs), model.getPositionStatus() == kMayExchange);
}

// Clubs can only move to lines of the server's list, so nothing is sent for a line that the screen has added.
void StarsSortLayer::requestExchange(const PlacedClub& one, const PlacedClub& two) {
  if (one.place > 0 && two.place > 0 && !one.vacant && !two.vacant)
    request_.ask(this, &StarsSortLayer::infoCb, &StarsPositionModel::playerExchage, one.place, two.place);
}
