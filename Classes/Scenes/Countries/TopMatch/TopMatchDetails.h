#pragma once
#include "Scenes/Countries/TopMatch/TopMatchViewer.h"
#include "engine/ui/widgets.h"

// The panel in the middle of a bracket that shows one of its matches. It offers the preview or the replay, and the
// choice of a side to cheer for; in the preliminary none of them.
class TopMatchDetails : public Object {
 public:
  TopMatchDetails(Widget& panel, Node& screen, int stage);  // no stage: it only shows
  void show(const Ref<TopMatchMatchVo>& match, const std::string& title);
  // What to show after an answer: the match with the number "first", or the one that he has chosen since it came first.
  TopMatchMatchVo* chosenOf(const Dictionary<TopMatchMatchVo>& matches, int first);
  void showResult(const std::string& title, int score, int wins);  // of the whole preliminary, in place of a match

 private:
  void showSupport(const TopMatchMatchVo& match);
  void openClick();
  void zhuweiClick(Widget* button);
  void onZhuWeiCb(WorldCupTopMatchModel& model);

  Widget& panel_;
  Widget* details_;
  int stage_, ledTo_ = 0;
  Ref<TopMatchMatchVo> match_, cheered_;
  TopMatchViewer viewer_;
  Pending<WorldCupTopMatchModel> cheer_;
};
