#pragma once
#include "Data/Records/TimeVo.h"
#include "engine/ui/widgets.h"

// The server's time of day in small digits. It is called "clock".
//   add(make<MatchClock>(), 45, top - 85)->refreshesAt(20, {this, &Home::request});
class MatchClock : public PictureTextView {
 public:
  MatchClock();
  void onEnter() override;
  // Matches are played at each quarter of this hour.
  void refreshesAt(int hour, const Call<>& refresh) { hour_ = hour, refresh_ = refresh; }

  static TimeVo now();

 private:
  void showTime();
  void tick();

  int hour_ = -1;
  Call<> refresh_;
};
