#pragma once
#include "Control/GmControl.h"
#include "Model/Friend/FriendVo.h"
#include "engine/ui/table.h"

class NewPrivilegeLabel;

// A club in a row: crest, level, VIP level, titles, name, and two of four buttons.
//   cell->setData(record, FriendListLayerCell::kNormal);
//   cell->setGuwuCallback({this, &FriendListLayer::inspire});
class FriendListLayerCell : public TableCell {
 public:
  enum ConfigType { kReadOnly = 1000, kNormal, kEditing };

  bool init() override;
  void setData(const ConfigFriendData& record, ConfigType type);
  void setConfigType(ConfigType type);
  void setIcon(int icon);
  void setLevel(int level);
  void setStatus(int status);  // 1: he has got his stamina today
  void setPrivilegeLabel(const Dictionary<HonourInfoVo>& honours, const std::string& teamName, const std::string& uid,
                         int vip);

  // Each in place of the one before.
  void setGuwuCallback(const Tap& tap) { bind(*inspire_, tap); }
  void setDeleteCallback(const Tap& tap) { bind(*delete_, tap); }
  void setSendMsgCallback(const Tap& tap) { bind(*send_, tap); }
  void setPingbiCallback(const Tap& tap) { bind(*shield_, tap); }

 private:
  ControlButton* addButton(const char* name, const std::string& stem, float x, const char* disabled = "");
  static void bind(Control& button, const Tap& tap);

  Sprite *icon_ = nullptr, *vipMark_ = nullptr;
  AtlasLabel* vip_ = nullptr;
  Label *level_ = nullptr, *name_ = nullptr;
  NewPrivilegeLabel* titles_ = nullptr;
  ControlButton *send_ = nullptr, *shield_ = nullptr, *inspire_ = nullptr, *delete_ = nullptr;
};
