#pragma once
#include "engine/scene/node.h"

// Times of the day at a fixed interval, in minutes since midnight.
struct NewsHours {
  constexpr NewsHours() = default;                                       // each quarter of an hour
  constexpr NewsHours(int hour) : first(hour * 60), last(first + 45) {}  // the four quarters of this hour
  constexpr NewsHours(int from, int to, int every) : first(from), last(to), step(every) {}
  int first = 0, last = 24 * 60 - 1, step = 15;
};

// Calls its page's request at given times of the day, such as kick-offs, and when the page comes back after one of
// them. The request shows no loading sign and no error. Each page adds a random delay, so that not all players send
// their requests at the same moment.
//   add(make<NewsClock>(Call<>(this, &Page::requestInfo)));
class NewsClock : public Node {
 public:
  static constexpr int kSpread = 20;  // longest delay, in seconds
  explicit NewsClock(const Call<>& callback, const NewsHours& hours = {});
  void onEnter() override;

 private:
  void tick();

  Call<> callback_;
  NewsHours hours_;
  int delay_;  // seconds
  // The server time up to which hours_ were checked. Times that were missed off stage are checked later.
  long long checkedUntil_ = 0;
};
