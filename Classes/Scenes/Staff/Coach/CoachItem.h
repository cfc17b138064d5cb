#pragma once
#include "Scenes/Common/Cards/BoardItem.h"
#include "Scenes/Common/Cards/DisplayRecords.h"

// The card of one position in the coach hall. It is locked until the hall has reached "openLevel".
class CoachItem : public RecordItem<ConfigCoachItem> {
 public:
  CoachItem(int coachType, int openLevel, int currentLevel);
  void setConfigData(const Ref<ConfigCoachItem>& item);  // null: the position is free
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

std::string coachPostPicture(int position);  // name of a picture; "" if the position is not 1 to 5
