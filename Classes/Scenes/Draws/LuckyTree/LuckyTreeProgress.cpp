/*
 * Draws the rewards for draws as a bar with a button above the mark of each reward. show fills the
 * bar through luckyTreePercent and rebuilds the buttons from nothing, and a tap comes back through
 * tapped, which reads the reward stored on the button and hands it to onReward.
 */
#include "Scenes/Draws/LuckyTree/LuckyTreeProgress.h"

#include <algorithm>

#include "Scenes/Common/Labels/InLine.h"
#include "engine/base/text.h"

float luckyTreePercent(const Dictionary<LuckyTreePrizeVo>& rewards, int draws) {
  constexpr int kNotReached = 1;
  double steps = 0;
  int before = 0;
  bool isNext = true;  // whether the next reward that is not reached is the first such one
  for (auto [place, reward] : rewards) {
    // With needs of 10, 20 and 40, 15 draws and the first reward reached, the steps are 1 + (15 -
    // 10) / (20 - 10) = 1.5 out of 3, so the bar stands at 50 percent.
    const int need = reward.getZsNum();
    if (reward.getPrizeStatus() != kNotReached)
      ++steps;
    else if (std::exchange(isNext, false) && need > before)
      steps += std::clamp(static_cast<double>(draws - before) / (need - before), 0.0, 1.0);
    before = need;
  }
  return rewards.empty() ? 0 : static_cast<float>(100 * steps / rewards.count());
}

LuckyTreeProgress::LuckyTreeProgress() {
  add(make<ImageView>("luckyTree_progressBg.png"));
  bar_ = addNode(make<ProgressBar>(make<Sprite>("luckyTree_progress.png")));
  rewards_ = add(make<Panel>());
}

void LuckyTreeProgress::show(const Dictionary<LuckyTreePrizeVo>& rewards, int draws) {
  bar_->setPercent(luckyTreePercent(rewards, draws));
  rewards_->removeAll();
  if (rewards.empty()) return;
  const float width = bar_->width(), step = std::floor(width / static_cast<float>(rewards.count()));
  float x = -width / 2;
  for (auto [place, reward] : rewards) {
    // Moving before placing puts each mark at the end of its share: a width of 300 with three
    // rewards gives -50, 50 and 150.
    x += step;
    const std::string picture = formatted("luckyTree_btn%d.png", reward.getPrizeStatus());
    auto* button = rewards_->add(make<Button>(picture, picture), x, 50);
    button->setName(formatted("reward %d", reward.getPrizeId()));
    button->setZooms(false);
    button->setUserObject(Ref<Object>(&reward));
    button->onTap(this, &LuckyTreeProgress::tapped);
    addText<TextView>(*rewards_, std::to_string(reward.getZsNum()), {x, 15},
                      {.size = 22, .color = colors::yellow, .anchor = 0.5f});
    rewards_->add(make<ImageView>("luckyTree_kedu.png"), x, 0);
  }
}

void LuckyTreeProgress::tapped(Widget* button) {
  const Ref<LuckyTreePrizeVo> reward(as<LuckyTreePrizeVo>(button->userObject()));
  onReward(*reward);
}
