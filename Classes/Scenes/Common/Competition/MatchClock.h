#pragma once
#include <vector>

#include "Data/Records/TimeVo.h"
#include "engine/ui/widgets.h"

// The server's time of day in small digits. It is called "clock". It also asks for news while matches are played: at
// each quarter of an hour, or at moments of a competition's own, and when it comes back after them.
//   add(make<MatchClock>(), 45, top - 85)->refreshesAt(20, {this, &Home::refresh});
//   clock->refreshesAt(MatchClock::series(5, {22, 0, 10}, {22, 20, 10}), {this, &Home::refresh});
class MatchClock : public PictureTextView {
 public:
  struct Moment {
    int hour = 0, minute = 0, second = 0;
  };
  using Moments = std::vector<Moment>;

  MatchClock();
  void onEnter() override;
  void refreshesAt(int hour, const Call<>& refresh) { refreshesAt(series(15, {hour}, {hour, 45}), refresh); }
  void refreshesAt(const Moments& moments, const Call<>& refresh);  // in place of those before

  // From the first to the last of one day, so many minutes apart.
  static Moments series(int minutes, Moment first, Moment last);
  static TimeVo now();

 private:
  void showTime();
  void tick();

  std::vector<int> moments_;  // in seconds of the day
  long long seen_ = 0;        // until then they were looked at, also those while it was off stage
  Call<> refresh_;
};
