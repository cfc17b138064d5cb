#pragma once
#include "engine/draw/label.h"

// Counts down to a free draw. Shows the price until then, and afterwards the word "free". Shows neither until the time
// is known.
class RecruitTimer : public Node {
 public:
  RecruitTimer(Node& price, Node& free);
  void onEnter() override;
  void setLeftTime(long long seconds);
  long long leftTime() const;

 private:
  void updateTime();

  Node &price_, &free_;
  Sprite* mask_;
  Label* time_;
  long long endTime_ = 0;  // server time; 0: unknown
};
