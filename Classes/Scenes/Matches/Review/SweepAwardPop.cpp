/*
 * Fills the award table that both the sweep's pop and the match result use, and shows it in a pop
 * with one button.
 */
#include "Scenes/Matches/Review/SweepAwardPop.h"

#include "Model/Matches/Show/MatchRecords.h"
#include "engine/base/text.h"

Ref<Widget> loadReviewAward(const ReviewAwardVo& award) {
  const Ref<Widget> table = loadLayout("ResultPop.json");
  table->setAnchor(0.5f, 0.5f);
  int tag = 1001;
  // The order of these texts must match the tags 1001 to 1005. The multiple comes in hundredths:
  // 150 is shown as 1.5.
  for (const std::string& line : {formatted("%d", award.getSuccessNum()),
                                  formatted("%.1f", award.getMultiple() / 100.0), formatted("x%d", award.getOneAward()),
                                  formatted("x%d", award.getAllNum()), formatted("x%d", award.getZnbAward())})
    table->get<TextView>(tag++)->setText(line);
  return table;
}

SweepAwardPop::SweepAwardPop(const ReviewAwardVo& award) {
  setUp({.board = "emailpop002.png"});
  add(loadReviewAward(award), size().middle() + Vec{0, 30});
  addOk({this, &SweepAwardPop::okBtnCallback});
}

void SweepAwardPop::okBtnCallback() { closeThen("LegendReviewMain"); }
