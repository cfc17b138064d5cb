/*
 * Shows a match's figures as seven rows of bars, with the goals of both sides listed below. The
 * constructor places everything and keeps the values in rows_, but the bars and numbers stay empty
 * until showStatisticsAnim() hands each row its values. Without statistics the page has its size
 * and no content, and the animation then does nothing.
 */
#include "Scenes/Matches/Show/StatisticsPage.h"

#include <algorithm>

#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Matches/Show/MatchFeed.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kPageHead = 257, kPageFoot = 150;  // heights kept free above and below the page

}  // namespace

StatisticsItem::StatisticsItem(const std::string& labelPicture, const std::string& homeBar,
                               const std::string& awayBar) {
  add(make<Sprite>(labelPicture));
  const std::string pictures[] = {homeBar, awayBar};
  for (int side = 0; side < 2; ++side) {
    const float direction = side == 0 ? -1.0f : 1.0f;
    bars_[side] = add(make<ProgressBar>(make<Sprite>(pictures[side])), 144 * direction, 0);
    bars_[side]->setAnchor(0.5f, 0.5f);
    bars_[side]->setGrowth({side == 0 ? 1.0f : 0.0f, 0.5f}, {1, 0});
    values_[side] = add(make<Label>("", 20.0f), 275 * direction, 0);
    values_[side]->setAnchor(0.5f, 0.5f);
  }
}

void StatisticsItem::resetItem() {
  for (int side = 0; side < 2; ++side) {
    bars_[side]->stopActions();
    bars_[side]->setPercent(0);
    values_[side]->setText("");
  }
}

void StatisticsItem::updateItem(int home, int away, bool percented) {
  // Stops bars that are still moving, so the animation can be started again at any time and begins
  // at zero.
  resetItem();
  const double sum = home + away;
  // Equal values have a branch of their own, which also avoids dividing by zero at 0:0. Otherwise
  // 3 and 1 fill the bars to 75 and 25 percent.
  const float homeShare = home == away ? (home ? 50.0f : 0.0f) : static_cast<float>(home * 100.0 / sum);
  const float awayShare = home == away ? homeShare : static_cast<float>(away * 100.0 / sum);
  bars_[0]->run(act::progressTo(1, homeShare));
  bars_[1]->run(act::progressTo(1, awayShare));
  const int whole = static_cast<int>(homeShare);
  values_[0]->setText(percented ? formatted("%d%%", whole) : std::to_string(home));
  // The away text is the rest to 100, so both texts add up despite the cut decimals: 2 and 1 give
  // 66% and 34%.
  values_[1]->setText(percented ? formatted("%d%%", 100 - whole) : std::to_string(away));
}

GoalItem::GoalItem(int time, int playerId, int side) {
  if (side != 1 && side != 2) return;
  const float direction = side == 1 ? 1.0f : -1.0f;
  PlayerInstanceVo scorer;
  PlayerData::getInstance()->getPlayerInfoById(playerId, scorer);
  auto* ball = add(make<Sprite>("qiu.png"), 65 * direction, 0);
  add(make<Sprite>(formatted("tongjibkg%d.png", side)), Vec{}, -1)->setAnchor(side == 1 ? 0 : 1, 0.5f);
  add(make<Label>(MatchFeed::getTimeString(time), 20.0f), 5 * direction, 0);
  add(make<Label>(scorer.getName(), 20.0f), 100 * direction, 0);
  scaleToWidth(*ball, 25);
  // Done last, so it also covers the background: everything on side 1 extends to the right of its
  // x, everything on side 2 to the left.
  for (const Ref<Node>& child : children()) child->setAnchor(side == 1 ? 0 : 1, 0.5f);
}

StatisticsPage::StatisticsPage(const MatchStatisticsVo* s, Size window) {
  setSize(window);
  if (!s) return;
  const int values[7][2] = {{s->getAtkKongqiu(), s->getDefKongqiu()},
                            {s->getAtkShemen(), s->getDefShemen()},
                            {s->getAtkShezheng(), s->getDefShezheng()},
                            {s->getAtkZhugong(), s->getDefZhugong()},
                            {s->getAtkQiangduan(), s->getDefQiangduan()},
                            {s->getAtkPujiu(), s->getDefPujiu()},
                            {s->getAtkVs(), s->getDefVs()}};
  const float goals = 35 * static_cast<float>(s->goals.size());
  // The space left by the goals is shared among the seven rows. At a height of 960 without goals a
  // row gets 553 / 7 = 79. With six goals it would be 49, so the lower limit of 55 applies.
  const float step = std::clamp((window.height - kPageHead - kPageFoot - goals) / 7, 55.0f, 88.0f);
  for (int i = 0; i < 7; ++i) {
    auto item = make<StatisticsItem>(formatted("tongji%d.png", i + 1), "tongjibar1.png", "tongjibar2.png");
    rows_.push_back(
        {add(item, 320, window.height - 212 - step * static_cast<float>(i)), values[i][0], values[i][1], i == 0});
  }
  // In a high window the rows are further apart, as far as the list of goals allows.
  float below[] = {257 + 7 * step, 257 + 7 * step};
  // Each side has its own y and fills its column from the top, 35 per goal. Goals with another
  // type are skipped before they can index below[].
  for (const Ref<MatchJinqiuVo>& goal : s->goals) {
    const int side = goal->getType();
    if (side != 1 && side != 2) continue;
    float& y = below[side - 1];
    add(make<GoalItem>(goal->getTime(), goal->getPlayerId(), side), side == 1 ? 10.0f : 630.0f, window.height - y);
    y += 35;
  }
}

void StatisticsPage::showStatisticsAnim() {
  for (const Row& row : rows_) row.item->updateItem(row.home, row.away, row.percented);
}
