/*
 * Adds four buttons at two places to a club's row. Each place holds one button for normal use and
 * one for editing at the same x, so both pairs must never be visible together, which
 * setConfigType() ensures.
 */
#include "Scenes/Common/Boards/FriendListLayerCell.h"

bool FriendListLayerCell::init() {
  constexpr float kInnerX = 430, kOuterX = 561;
  FriendCell::init();
  send_ = addButton("send", "send001", kInnerX);
  shield_ = addButton("shield", "pingbi001", kInnerX);
  inspire_ = addButton("inspire", "guwu001", kOuterX, "guwu001_3t.png");
  delete_ = addButton("delete", "shanchu002", kOuterX);
  setConfigType(kNormal);
  return true;
}

void FriendListLayerCell::bind(Control& button, const Tap& tap) {
  // Old handlers go first, so a cell bound again for another friend does not keep the previous
  // one.
  button.removeHandlers();
  button.onTap(tap);
}

void FriendListLayerCell::setData(const ConfigFriendData& record, ConfigType type) {
  setClub(record.friendVo);
  setStatus(record.friendVo.getStatus());
  setConfigType(type);
}

void FriendListLayerCell::setConfigType(ConfigType type) {
  for (Node* button : {send_, inspire_}) button->setVisible(type == kNormal);
  // kReadOnly matches neither loop and so hides all four buttons.
  for (Node* button : {shield_, delete_}) button->setVisible(type == kEditing);
}

void FriendListLayerCell::setStatus(int status) { inspire_->setEnabled(status != 1); }
