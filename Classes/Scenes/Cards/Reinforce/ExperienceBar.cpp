/*
 * Draws experience as a share of the current level, at once or as an animated rise. show should
 * come before rise, because it stores the level from which rise counts its runs.
 */
#include "Scenes/Cards/Reinforce/ExperienceBar.h"

#include <algorithm>

#include "Data/Growth/PlayerLevel.h"
#include "engine/scene/actions.h"

namespace {

float percentOfLevel(int experience, int level) {
  const int from = PlayerLevel::getInstance()->getLevelMinExp(level);
  const int to = PlayerLevel::getInstance()->getLevelMaxExp(level);
  // In a level from 100 to 300, 150 gives 25 percent. Experience outside the level gives 0, and so
  // does an empty range, which would otherwise divide by zero.
  if (to <= from || experience < from || experience > to) return 0;
  return static_cast<float>(experience - from) / static_cast<float>(to - from) * 100;
}

}  // namespace

ExperienceBar::ExperienceBar() {
  add(make<Sprite>("progress001_bg.png"));
  bar_ = add(make<ProgressBar>(make<Sprite>("progress001.png")));
  bar_->setName("experience");
}

void ExperienceBar::show(int experience, int level) {
  bar_->stopActions();
  bar_->setPercent(percentOfLevel(experience, level));
  level_ = level;
}

void ExperienceBar::rise(int experience, int level, const Call<Node*>& done) {
  constexpr int kMostRuns = 3;
  // exchange stores the new level and returns the old one. From level 5 to 7 there are two runs:
  // from the present value to 100, then 0 to 100, and finally 0 to the goal.
  const int runs = std::min(level - std::exchange(level_, level), kMostRuns);
  const float now = bar_->percent(), goal = percentOfLevel(experience, level);
  std::vector<act::Any> steps{act::delay(0.5f)};
  if (runs > 0) {
    steps.push_back(act::progressFromTo(0.4f, now, 100));
    for (int run = 1; run < runs; ++run) steps.push_back(act::progressFromTo(1, 0, 100));
    steps.push_back(act::progressFromTo(0.4f, 0, goal));
  } else {
    steps.push_back(act::progressFromTo(0.2f, now, goal));
  }
  steps.push_back(act::call(done));
  // Stopping an unfinished rise also drops its call of done.
  bar_->stopActions();
  bar_->run(act::sequence(steps));
}
