#include "Scenes/Matches/Review/SweepAwardPop.h"

#include "Model/Matches/Show/MatchRecords.h"
#include "engine/base/text.h"

Ref<Widget> loadReviewAward(const ReviewAwardVo& award) {
  const Ref<Widget> table = loadLayout("ResultPop.json");
  table->setAnchor(0.5f, 0.5f);
  int tag = 1001;
  for (const std::string& line :
       {format("%d", award.getSuccessNum()), format("%.1f", award.getMultiple() / 100.0),
        format("x%d", award.getOneAward()), format("x%d", award.getAllNum()), format("x%d", award.getZnbAward())})
    table->get<TextView>(tag++)->setText(line);
  return table;
}

SweepAwardPop::SweepAwardPop(const ReviewAwardVo& award) {
  setUp({.board = "emailpop002.png"});
  add(loadReviewAward(award), size().middle() + Vec{0, 30});
  addOk({this, &SweepAwardPop::okBtnCallback});
}

void SweepAwardPop::okBtnCallback() {
  close();
  notifications::post("LegendReviewMain");
}
