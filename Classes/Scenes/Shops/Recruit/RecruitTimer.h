#pragma once
#include "engine/draw/label.h"

// Counts down to a free draw. Until then it shows the price, afterwards the word "free", and nothing before the time
// was told.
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
  long long endTime_ = 0;  // on the server's clock; 0: not told
};
