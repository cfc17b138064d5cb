#pragma once
#include "Model/Countries/Shared/CupRecords.h"
#include "engine/ui/widgets.h"

class ScoreChart;

// A chart of the club's score after each day of a qualifying, with its rank and a button for changing the group. A
// derived class passes its layout, which has the widgets "di", "score", "area", "lab_rank" and "btn_exchangeGroup". The
// screen handles taps on the button:
//   class TopMatchGroup : public DayScoreChart {
//    public:
//     TopMatchGroup() : DayScoreChart({.layout = "TopMatchGraph.json"}) {}
//   };
//   chart_->exchange().onTap(this, &TopMatchMainLayer::exchangeGroupClick);
//   chart_->show(record.dayScoreDic, {.least = record.getMinScore(), .most = record.getMaxScore()}, rank);
struct DayScoreKind {
  const char* layout;
  int spareAbove = 2, spareBelow = 0;  // free steps between the scores and the chart's edges
};

struct ScoreRange {
  int least = 0, most = 0;
};

// The horizontal lines, from below: base, base + step, and so on up to base + rows * step.
struct DayScoreAxis {
  int step = 200, base = 0, rows = 1;
  static DayScoreAxis of(ScoreRange scores, const DayScoreKind& kind);
  bool operator==(const DayScoreAxis&) const = default;
};

class DayScoreChart : public Widget {
 public:
  explicit DayScoreChart(const DayScoreKind& kind);
  Widget& form() const { return *form_; }  // the layout
  Widget& exchange() const { return *form_->get("btn_exchangeGroup"); }
  void show(const Dictionary<CupDayScoreVo>& days, ScoreRange scores, int rank);

 private:
  void addAxes(const DayScoreAxis& axis, int dayStep);

  DayScoreKind kind_;
  Widget *form_, *days_, *scores_, *area_;
  ScoreChart* chart_;
};
