/*
 * Draws the awards as evenly spaced chests on a progress bar. show() removes everything and builds
 * it again from the given awards and score, so a change of either needs a new call.
 */
#include "Scenes/Games/Trivia/TriviaTiers.h"

#include <algorithm>

#include "Scenes/Common/Boards/ChestBar.h"

float TriviaTiers::percent(const Dictionary<TriviaAwardVo>& awards, int score) {
  std::vector<Chest> chests;
  for (auto [place, award] : awards) chests.push_back({.need = award.getScore2()});
  // A single award has no steps between chests, so the bar is either empty or full.
  if (chests.size() == 1) return score > chests.front().need ? 100 : 0;
  return chestPercent(ChestRule::StepsFromFirst, chests, score);
}

void TriviaTiers::show(const Dictionary<TriviaAwardVo>& awards, int score) {
  constexpr float kLength = 420;
  // At least 1, so a single award does not divide by zero. Five awards stand 105 apart, from -210
  // to 210.
  const float step = kLength / static_cast<float>(std::max(awards.count() - 1, 1));
  // Goes through a copy, because remove() changes the list of children.
  for (const Ref<Node>& child : std::vector(children())) child->remove();
  add(make<ImageView>("ft_pro_bkg1.png"), 0, 20);
  auto* bar = addNode(make<ProgressBar>(make<Sprite>("ft_pro_bkg2.png")), 0, 20);
  bar->setAnchor(0.5f, 0.5f);
  bar->setPercent(percent(awards, score));
  for (auto [place, award] : awards) {
    const float x = -kLength / 2 + step * static_cast<float>(place);
    const int look = award.getStatus() == TriviaAwardVo::Ready ? 2 : award.getStatus() == TriviaAwardVo::Taken ? 3 : 1;
    auto* chest =
        add(make<ImageView>(formatted("dt_%d_%dt.png", place + 1, look)), Vec{x, 20}, 0, static_cast<int>(place));
    chest->setName(formatted("award %d", place + 1));
    chest->onTap(this, &TriviaTiers::tapped);
    add(make<PictureTextView>(std::to_string(award.getScore2()), "ft_num1.png", 18.0f, 23.0f, '/'), x, -40)
        ->setScale(0.6f);
  }
}
