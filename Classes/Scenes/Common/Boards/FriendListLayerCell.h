#pragma once
#include "Scenes/Common/Boards/FriendCell.h"

// A row with a friend. kNormal and kEditing show two buttons each, kReadOnly none.
//   cell->setData(record, FriendListLayerCell::kNormal);
//   cell->setGuwuCallback({this, &FriendListLayer::inspire});
class FriendListLayerCell : public FriendCell {
 public:
  enum ConfigType { kReadOnly = 1000, kNormal, kEditing };

  bool init() override;
  void setData(const ConfigFriendData& record, ConfigType type);
  void setConfigType(ConfigType type);
  void setStatus(int status);  // 1: the friend has already got stamina today

  // Each call replaces the button's previous handler.
  void setGuwuCallback(const Tap& tap) { bind(*inspire_, tap); }
  void setDeleteCallback(const Tap& tap) { bind(*delete_, tap); }
  void setSendMsgCallback(const Tap& tap) { bind(*send_, tap); }
  void setPingbiCallback(const Tap& tap) { bind(*shield_, tap); }

 private:
  static void bind(Control& button, const Tap& tap);

  ControlButton *send_ = nullptr, *shield_ = nullptr, *inspire_ = nullptr, *delete_ = nullptr;
};
