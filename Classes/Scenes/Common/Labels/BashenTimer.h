#pragma once
#include "engine/draw/label.h"

// The days, hours, minutes and seconds that an activity still lasts. Unlike CommonTimer it stands still off stage, and
// goes on showing zero.
class BashenTimer : public Node {
 public:
  enum Mode { Activity = 0, Challenge = 1, Closing = 2, Plain = 100 };  // any other number: Activity

  bool init() override;
  void onEnter() override;
  void start(int seconds, int mode = Activity);
  void setColor(Color color) override { label_->setColor(color); }
  void setLabAnchorPoint(Vec anchor) { label_->setAnchor(anchor); }  // usually its middle

 private:
  void onUpdate();
  void updateTime();

  Label* label_ = nullptr;
  int remainSeconds_ = 0, timeMode_ = Challenge;
};
