#pragma once
#include "Control/GmControl.h"
#include "Control/TapItem.h"
#include "engine/ui/layout.h"

struct SubPosVo;
struct TacticsVo;

// A counter from 0 to 9999. Its digits roll to a new value, and an arrow is shown for a moment.
class ScrollNumItem : public WidgetLayer {
 public:
  bool init() override;
  void onExit() override;
  void setValue(int value);
  void resetNum();  // stops rolling

 private:
  void roll(int place, int from, int to, bool up);
  void imgEvent() { arrow_->setVisible(false); }
  Widget* strips_[4] = {};
  ImageView* arrow_ = nullptr;
  int value_ = 0;
};

// Shows the ratings of attack, midfield and defence on rolling counters.
class ScrollZongheItem : public WidgetLayer {
 public:
  bool init() override;
  void setZongHeValue(int forward, int midfield, int defence);
  void setWoundState(bool wounded) { wound_->setVisible(wounded); }

 private:
  ScrollNumItem* numbers_[3] = {};
  Sprite* wound_ = nullptr;
};

// A place on the bench. If it is not open yet, a lock covers it.
class SubstituteItem : public Sprite {
 public:
  SubstituteItem();
  void setConfigData(const SubPosVo* place);
  void clearData() { setConfigData(nullptr); }
  void setClothStatus(int status);  // 1: the cards show shirts

 private:
  void suoCallback();
  Sprite *head_, *kit_;
  ControlButton* lock_ = nullptr;
};

// Shows a tactic and its effect.
class TacticsItem : public Sprite {
 public:
  TacticsItem(int kind, int tacticsId);  // kind 1: attack, 2: defence
  void updateItem(const TacticsVo& tactics);

 private:
  Sprite* picture_;
  Label *position_, *formation_;
};
