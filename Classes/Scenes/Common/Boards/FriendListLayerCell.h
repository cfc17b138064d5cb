#pragma once
#include "Scenes/Common/Boards/FriendCell.h"

// A friend in a row, with two of four buttons or none.
//   cell->setData(record, FriendListLayerCell::kNormal);
//   cell->setGuwuCallback({this, &FriendListLayer::inspire});
class FriendListLayerCell : public FriendCell {
 public:
  enum ConfigType { kReadOnly = 1000, kNormal, kEditing };

  bool init() override;
  void setData(const ConfigFriendData& record, ConfigType type);
  void setConfigType(ConfigType type);
  void setStatus(int status);  // 1: he has got his stamina today

  // Each in place of the one before.
  void setGuwuCallback(const Tap& tap) { bind(*inspire_, tap); }
  void setDeleteCallback(const Tap& tap) { bind(*delete_, tap); }
  void setSendMsgCallback(const Tap& tap) { bind(*send_, tap); }
  void setPingbiCallback(const Tap& tap) { bind(*shield_, tap); }

 private:
  static void bind(Control& button, const Tap& tap);

  ControlButton *send_ = nullptr, *shield_ = nullptr, *inspire_ = nullptr, *delete_ = nullptr;
};
