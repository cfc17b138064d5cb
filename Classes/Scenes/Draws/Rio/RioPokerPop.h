#pragma once
#include "Model/Draws/Rio/RioModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class MixedRowList;

// The rankings by medals with their rewards, the club's own medals, and the clubs of one ranking.
//   Pop::over(parent(), make<RioPokerPop>(activityId()), 100);
class RioPokerPop : public Pop {
 public:
  explicit RioPokerPop(int activityId) : activityId_(activityId) {}
  bool init() override;
  void onEnter() override;

 private:
  void createMainPage();
  MixedRowList* addMainList(void (RioPokerPop::*fill)(Widget&, size_t));
  void choosePage(Button* chosen);
  void showRanks() { choosePage(tabs_[0]); }
  void showMedals() { choosePage(tabs_[1]); }
  void fillRank(Widget& row, size_t index);
  void fillMedals(Widget& row, size_t index);
  void fillPlace(Widget& row, size_t index);

  void rankCb(RioModel& model);
  void moreBtnCallback(Widget* button);
  void infoCb(RioModel& model);
  void removeInfoPage();

  int activityId_, chosenType_ = 0;  // chosenType_: the requested ranking
  Widget *mainPage_ = nullptr, *infoPage_ = nullptr;
  Button* tabs_[2] = {};
  MixedRowList* lists_[2] = {};
  std::vector<Ref<RioRankVo>> ranks_;
  std::vector<Ref<RioUserVo>> medals_;
  std::vector<Ref<RioInfoVo>> places_;
  Pending<RioModel> model_;
};
