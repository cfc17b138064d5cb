#pragma once
#include "Model/Leagues/Peak/PeakRecords.h"
#include "engine/ui/widgets.h"

class CommonTimer;

// Base of the pages for the arena's phases. A page is as large as the window.
class PeakPage : public Widget {
 public:
  virtual void update(const PeakArenaVo& arena) = 0;
  Call<> onTimeUp;

 protected:
  static constexpr int kAttackCrest = 20999, kDefendCrest = 20998;

  PeakPage();
  Vec at(float right, float up) const { return size().middle() + Vec{right, up}; }  // position relative to the middle
  void addCountdown(const char* background);
  void countDown(const char* formatKey, long long seconds);
  CommonTimer& countdown() const { return *countdown_; }
  void addFoot();
  TextView* addFootText(const char* name, float x, float anchor);
  static void turn(Node& light);

 private:
  void timeUp() { onTimeUp(); }
  CommonTimer* countdown_ = nullptr;
};
