#pragma once
#include "Scenes/Countries/TopMatch/TopMatchViewer.h"
#include "engine/ui/widgets.h"

// The panel in the middle of a bracket, which shows one of its matches. Except in the preliminary it has a button for
// preview or replay, and two for cheering.
class TopMatchDetails : public Object {
 public:
  TopMatchDetails(Widget& panel, Node& screen, int stage);  // stage 0: a panel without buttons
  void show(const Ref<TopMatchMatchVo>& match, const std::string& title);
  // Returns the match to show after a response: the match with the number "first", or the one that the player has
  // chosen since "first" last changed.
  TopMatchMatchVo* chosenOf(const Dictionary<TopMatchMatchVo>& matches, int first);
  // Shows the result of the whole preliminary in place of a match.
  void showResult(const std::string& title, int score, int wins);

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
