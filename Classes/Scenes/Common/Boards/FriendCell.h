#pragma once
#include "Control/GmControl.h"
#include "Data/Records/FriendVo.h"
#include "engine/ui/table.h"

class NewPrivilegeLabel;

// A row with a club: crest, level, VIP level, titles and name. Each list adds its own buttons.
class FriendCell : public TableCell {
 public:
  bool init() override;
  void setClub(const FriendVo& club);
  void setIcon(int icon);
  void setLevel(int level);
  void setPrivilegeLabel(const Dictionary<HonourInfoVo>& honours, const std::string& teamName, const std::string& uid,
                         int vip);
  // "stem" is the name of the button's pictures, without "_1t.png".
  ControlButton* addButton(const char* name, const std::string& stem, float x, const char* disabled = "");

 private:
  Sprite *icon_ = nullptr, *vipMark_ = nullptr;
  AtlasLabel* vip_ = nullptr;
  Label *level_ = nullptr, *name_ = nullptr;
  NewPrivilegeLabel* titles_ = nullptr;
};
