#pragma once
#include <string_view>
#include <vector>

#include "engine/scene/node.h"

// Asks for news while its page waits for a kick-off or another hour: at moments of the server's day, and when the page
// comes back after them. It asks silently, since the player has not, and each page some seconds later than others, so
// that the server isn't asked by everybody at once.
//   add(make<NewsClock>(Call<>(this, &Page::requestInfo)));  // at each quarter of an hour
//   news_->setMoments({NewsClock::at(match.getMatchTimeStr())});
class NewsClock : public Node {
 public:
  static constexpr int kSpread = 20;  // seconds
  struct Moment {
    int hour = 0, minute = 0, second = 0;
  };
  using Moments = std::vector<Moment>;

  // From the first to the last of one day, so many minutes apart.
  static Moments series(int minutes, Moment first, Moment last);
  static Moment at(std::string_view time);  // "20:00", also with seconds or behind a date

  explicit NewsClock(const Call<>& ask);  // at each quarter of an hour
  NewsClock(const Call<>& ask, const Moments& moments);
  void setMoments(const Moments& moments);  // in place of those before
  void onEnter() override;

 private:
  void tick();

  Call<> ask_;
  int late_;                  // seconds
  std::vector<int> moments_;  // in seconds of the day
  long long seen_ = 0;        // until then they were looked at, also those while it was off stage
};
