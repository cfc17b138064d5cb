#pragma once
#include "engine/scene/node.h"

// Minutes of the day, so many apart.
struct NewsHours {
  constexpr NewsHours() = default;                                       // each quarter of an hour
  constexpr NewsHours(int hour) : first(hour * 60), last(first + 45) {}  // the quarters of this one
  constexpr NewsHours(int from, int to, int every) : first(from), last(to), step(every) {}
  int first = 0, last = 24 * 60 - 1, step = 15;
};

// Asks for news while its page waits for a kick-off or another hour, and when the page comes back after it. It asks
// silently, since the player has not, and each page some seconds later than others, so that the server isn't asked by
// everybody at once.
//   add(make<NewsClock>(Call<>(this, &Page::requestInfo)));
class NewsClock : public Node {
 public:
  static constexpr int kSpread = 20;  // seconds
  explicit NewsClock(const Call<>& ask, const NewsHours& hours = {});
  void onEnter() override;

 private:
  void tick();

  Call<> ask_;
  NewsHours hours_;
  int late_;            // seconds
  long long seen_ = 0;  // until then the hours were looked at, also those while it was off stage
};
