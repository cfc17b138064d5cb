/*
 * Puts a club's row above its lineup and, on request, loads that club's honours and opens them in
 * their own screen.
 */
#include "Scenes/Squads/Lineup/ClubSquadView.h"

#include "Control/Doors.h"
#include "Scenes/Common/Boards/FriendListLayerCell.h"
#include "Util/Helpers/LayoutHelp.h"

float ClubSquadView::addHeader() {
  row_ = add(make<FriendListLayerCell>(), Vec{}, 3);
  row_->setName("club");
  row_->setPosition(6, LayoutHelp::getInstance()->getMidLayoutTop() - row_->height());
  row_->setConfigType(FriendListLayerCell::kReadOnly);
  return row_->height();
}

const Node& ClubSquadView::row() const { return *row_; }

void ClubSquadView::setParam(const ConfigFriendData& record) {
  club_ = record.friendVo;
  row_->setData(record, FriendListLayerCell::kReadOnly);
}

void ClubSquadView::requestHonour(const std::string& uid) {
  // The uid is stored only if ask() returns true, so a request that isn't taken can't replace the
  // uid that onHonourCb() will pass on.
  if (honour_.ask(this, &ClubSquadView::onHonourCb, &HonourModel::viewFirendHonour, uid)) honourUid_ = uid;
}

void ClubSquadView::onHonourCb(HonourModel& model) {
  openScreen("CommonHonourLayer", ShownHonours{honourUid_, Ref(&model)});
}
