#pragma once
#include "Data/Records/DisplayRecords.h"
#include "Scenes/Common/Cards/BoardItem.h"

// The card of one position in the coach hall; it is locked until the hall has the level that opens it.
class CoachItem : public RecordItem<ConfigCoachItem> {
 public:
  CoachItem(int coachType, int openLevel, int currentLevel);
  void setConfigData(const Ref<ConfigCoachItem>& item);  // none: the position is free
  int getCoachType() const { return coachType_; }
  int getCoachId() const { return getEmpty() ? 0 : item()->coachVo.getCoachId(); }
  void setOpacity(int opacity) override;

 protected:
  void tapped() override;

 private:
  int coachType_;
  bool opened_;
  Sprite* mask_ = nullptr;
};

std::string coachPostPicture(int position);  // "" outside 1 to 5
