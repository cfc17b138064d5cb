/*
 * Draws the club's scores as dots over a grid whose scale follows the range of the scores. show()
 * first has DayScoreAxis::of() choose the step, the lowest line and the number of rows, then draws
 * the axes and places the dots by the same values, so both always match. It clears what the last
 * call added and can be called again with new data.
 */
#include "Scenes/Countries/Shared/DayScoreChart.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Boards/ScoreChart.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kColumns = 10, kMostRows = 100;
constexpr Size kPlot{450, 265};

void addAxisNumber(Widget& on, int number, Vec place, Vec anchor, Color color = {107, 122, 158}) {
  on.add(make<TextView>(std::to_string(number), 20.0f, color), place)->setAnchor(anchor);
}

// Rounds down for negative scores too, where the division alone would round towards zero: -250
// with step 200 gives -2, not -1, and -400 gives exactly -2.
long long floorOf(long long score, int step) { return score / step - (score % step < 0); }

}  // namespace

DayScoreAxis DayScoreAxis::of(ScoreRange scores, const DayScoreKind& kind) {
  // The greatest score is never taken as less than the least one, and the difference is formed in
  // long long, where it cannot overflow.
  const long long least = scores.least, most = std::max<long long>(scores.most, least), range = most - least;
  const int step = range <= 1000 ? 200 : range <= 2000 ? 500 : 1000;
  // Both edges are counted in steps. Scores from 1100 to 1500 have step 200; with the default
  // spare steps the top is 7 + 1 + 2 = 10 and the bottom 5, so the lines run from 1000 to 2000 in
  // 5 rows. A greatest score below one step puts the top at 3 steps.
  const long long top = most < step ? 3 : floorOf(most, step) + 1 + kind.spareAbove;
  const long long bottom = least < step ? std::min(0LL, floorOf(least, step)) : floorOf(least, step) - kind.spareBelow;
  // At least one row is needed because show() divides by the number of rows; the upper limit
  // bounds how many lines addAxes() creates.
  return {step, static_cast<int>(bottom * step), static_cast<int>(std::clamp(top - bottom, 1LL, 0LL + kMostRows))};
}

DayScoreChart::DayScoreChart(const DayScoreKind& kind) : kind_(kind) {
  form_ = add(loadLayout(kind.layout));
  setSize(form_->size());
  days_ = form_->get("di");
  scores_ = form_->get("score");
  area_ = form_->get("area");
  chart_ = area_->addNode(make<ScoreChart>("tm_bg12.png"));
}

void DayScoreChart::show(const Dictionary<CupDayScoreVo>& days, ScoreRange scores, int rank) {
  for (Widget* holder : {days_, scores_, area_}) holder->removeAll();
  const DayScoreAxis axis = DayScoreAxis::of(scores, kind_);
  // The days after the first are spread over ten columns, rounded up: 11 days need 1 day per
  // column, 12 days need 2. Without days the step is still 1.
  const int last = static_cast<int>(days.count()), dayStep = std::max(1, (last - 1 + kColumns - 1) / kColumns);
  addAxes(axis, dayStep);

  std::vector<ScoreChart::Dot> dots;
  for (auto [place, day] : days) {
    // Day 1 lies on the left edge. With base 1000, 5 rows and step 200, a score of 1500 is at 500
    // * 265 / 5 / 200 = 132.5, halfway up.
    const Vec dot{kPlot.width / kColumns / static_cast<float>(dayStep) * static_cast<float>(day.getCount() - 1LL),
                  static_cast<float>(0LL + day.getScore() - axis.base) * kPlot.height / static_cast<float>(axis.rows) /
                      static_cast<float>(axis.step)};
    const int result = day.getWinStatus();
    dots.push_back({dot, result == 0   ? "ladder_white_dot.png"
                         : result == 1 ? "ladder_green_dot.png"
                                       : "ladder_red_dot.png"});
    // Only the first and the last day get their score as a number. The last is found by the count,
    // so days must be numbered from 1 without gaps.
    if (day.getCount() == 1 || day.getCount() == last)
      addAxisNumber(*area_, day.getScore(), dot + Vec{0, 2}, {0.5f, 0}, colors::white);
  }
  chart_->show(dots);
  form_->get<TextView>("lab_rank")
      ->setText(rank < 1 ? texts::worldcup2018("wp_tm_not_jinji") : texts::worldcup2018("wp_tm_jinji_rank", rank));
}

void DayScoreChart::addAxes(const DayScoreAxis& axis, int dayStep) {
  for (int column = 0; column <= kColumns; ++column)
    addAxisNumber(*days_, column * dayStep, {kPlot.width / kColumns * static_cast<float>(column), -2}, {0.5f, 1});
  for (int line = 0; line <= axis.rows; ++line) {
    const float y = kPlot.height / static_cast<float>(axis.rows) * static_cast<float>(line);
    addAxisNumber(*scores_, axis.base + line * axis.step, {-10, y}, {1, 0.5f});
    // The lowest line gets its number but no picture.
    if (line > 0) scores_->add(make<ImageView>("tm_group_line1.png"), 0, y)->setAnchor(0, 0.5f);
  }
}
