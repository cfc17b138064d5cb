/*
 * Draws one score history as a chart with axes, and beside it bars for tiers. setConfigData()
 * comes first: it makes the grid, which turns match numbers and scores into positions for the
 * dots, the axis marks and the line to the tiers. setLevelData() then places the bars on the same
 * grid, so a bar's height and position agree with the score axis. Without a grid both leave the
 * chart empty of dots and bars.
 */
#include "Scenes/Leagues/Ladder/LadderPage.h"

#include "Scenes/Common/Boards/ScoreChart.h"
#include "engine/base/text.h"
#include "engine/ui/layout.h"

namespace {

constexpr Color kAxisColor{107, 122, 158};

const char* dotPicture(int winStatus) {
  return winStatus == 0   ? "ladder_white_dot.png"
         : winStatus == 1 ? "ladder_green_dot.png"
         : winStatus == 3 ? "ladder_red_dot.png"
                          : "";
}

void addNumber(Widget& on, long long number, Vec place, Vec anchor, Color color) {
  on.add(make<TextView>(std::to_string(number), 20.0f, color), place)->setAnchor(anchor);
}

}  // namespace

bool LadderPage::init() {
  Widget* form = add(loadLayout("ladderFormPanel.json"));
  setSize(form->size());
  matchAxis_ = form->get("di");
  scoreAxis_ = form->get("score");
  area_ = form->get("area");
  tiers_ = form->get("levelboard");
  chart_ = area_->addNode(make<ScoreChart>("ladder_bg_di.png"));
  return true;
}

// Replaces the page's history. The order matters, because the axes and dots read the new grid_.
void LadderPage::setConfigData(const LadderMatchLogVo& log) {
  for (Widget* holder : {matchAxis_, scoreAxis_, area_}) holder->removeAll();
  grid_ = LadderGrid::of(log);
  if (!grid_) return chart_->show({});
  addAxes();

  const int last = static_cast<int>(log.matchListDic.count());
  std::vector<ScoreChart::Dot> dots;
  for (auto [place, match] : log.matchListDic) {
    // Matches count from 1, so the first dot is at x 0. On a grid with base 1200, step 200 and 5
    // rows, a score of 1600 is at y 315 of 525.
    const Vec dot{grid_->x(match.getCount() - 1LL), grid_->y(match.getScore())};
    dots.push_back({dot, dotPicture(match.getWinStatus())});
    // Only the first and the last match get their score as a number. The last one is found by
    // comparing its count with the number of entries, which relies on the matches being numbered 1
    // to n.
    if (match.getCount() != 1 && match.getCount() != last) continue;
    if (match.getCount() == last && log.getType() == LadderMatchLogVo::kPresent) addScoreLine(dot);
    addNumber(*area_, match.getScore(), dot + Vec{0, 2}, {0.5f, 0}, colors::white);
  }
  chart_->show(dots);
}

void LadderPage::addAxes() {
  for (int column = 0; column <= grid_->columns; ++column) {
    const int match = column * grid_->matchStep;
    addNumber(*matchAxis_, match, {grid_->x(match), -2}, {0.5f, 1}, kAxisColor);
  }
  // The score is a long long, as is top(), so the step past the top line can't overflow an int.
  for (long long score = grid_->base; score <= grid_->top(); score += grid_->scoreStep) addMark(score);
}

void LadderPage::addMark(long long score) {
  const float y = grid_->y(score);
  addNumber(*scoreAxis_, score, {-10, y}, {1, 0.5f}, kAxisColor);
  scoreAxis_->add(make<ImageView>("ladder_form_line1.png"), 0, y)->setAnchor(0, 0.5f);
}

// Adds the line from the present score to the tiers at the right.
void LadderPage::addScoreLine(Vec dot) {
  auto* line = area_->add(make<ImageView>("ladder_score_line.png"), dot);
  line->setAnchor(0, 0.5f);
  // The width is cut so that the line ends at x 509 wherever the dot is: a dot at x 100 leaves
  // 409.
  line->setPart({0, 0, 509 - dot.x, 1});
  line->setOpacity(100);
  area_->add(make<ImageView>("ladder_score_light.png"), 516, dot.y);
}

void LadderPage::setLevelData(int score, const Dictionary<LadderRankListVo>& tiers) {
  if (!grid_) return;
  tiers_->setVisible(true);
  for (auto [place, tier] : tiers) showTier(score, tier);
}

// A bar with scale 3 is as high as the chart. A tier with an upper limit is drawn as high as 200 points.
void LadderPage::showTier(int score, const LadderRankListVo& tier) {
  const LadderGrid& grid = *grid_;
  // bottom is the score at y 0, one step under the first line. With base 1200 and step 200 it is
  // 1000.
  const long long from = tier.getTopScore(), to = tier.getLastScore(), bottom = 0LL + grid.base - grid.scoreStep;
  // With 5 rows of 200 points, 1000 points give scale 3 and 200 points give 0.6.
  const auto scaleOf = [&](long long points) { return static_cast<float>(points) * 3 / grid.rows / grid.scoreStep; };

  if (to != LadderRankListVo::kOpenEnded) {
    // Both limits belong to the tier: for 1251 to 1450, a score of 1250 makes it Above, 1450 makes
    // it Own and 1451 makes it Below.
    const Bar bar = score < from ? Above : score > to ? Below : Own;
    showBar(bar, tier, scaleOf(200), (from + to) / 2);
    if (bar != Own) return;
    // The player's own tier gets marks at its limits unless the axis has a line there. The lower
    // mark is one point under the tier's first score, so 1251 to 1450 is marked at 1250 and 1450.
    if (!grid.hasLineAt(from) && !grid.hasLineAt(from - 1)) addMark(from - 1);
    if (!grid.hasLineAt(to)) addMark(to);
  } else if (from <= score && from < bottom) {
    // An open tier that starts under the chart fills its whole height, centred between bottom and
    // top.
    showBar(Own, tier, 3, (bottom + grid.top()) / 2);
  } else {
    // Otherwise the bar runs from the tier's first score to the top line. From 1500 to a top of
    // 2000 it has scale 1.5 and its middle at 1750.
    showBar(from > score ? Above : Own, tier, scaleOf(grid.top() - from), (from + grid.top()) / 2);
    if (from <= score && !grid.hasLineAt(from - 1)) addMark(from - 1);
  }
}

void LadderPage::showBar(Bar bar, const LadderRankListVo& tier, float scale, long long middle) {
  // The values of Bar are part of the names in the layout: Above is level1 and title1, Own 2 and
  // Below 3. Tiers with the same value share one picture, so the last one shown stays.
  Widget* picture = tiers_->get(formatted("level%d", static_cast<int>(bar)));
  auto* title = tiers_->get<TextView>(formatted("title%d", static_cast<int>(bar)));
  picture->setScale(picture->scaleX(), scale);
  title->setText(tier.getName());
  for (Widget* part : {picture, static_cast<Widget*>(title)}) {
    part->setVisible(true);
    part->setY(grid_->y(middle));
  }
}
