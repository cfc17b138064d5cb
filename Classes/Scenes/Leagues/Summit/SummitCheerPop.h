#pragma once
#include <array>

#include "Scenes/Leagues/Summit/SummitMatchPop.h"

// The player cheers for one outcome of the fixture, sees how the others have cheered, and afterwards who was right. A
// tap beside the board closes it.
class SummitCheerPop : public SummitMatchPop {
 public:
  explicit SummitCheerPop(int season) : SummitMatchPop(season) {}
  bool init() override;
  void onEnter() override;

  // Percent for the home club, the visitors and a draw, which gets what rounding leaves.
  static std::array<int, 3> shares(const SummitCheerVo& cheer);

 private:
  void onGetMainInfoCb(SummitMatchModel& model);
  void cheerBtnCallback(Widget* button);
  void onCheerMatchCb(SummitMatchModel& model);
  void initView();
  void initCheerBtnView(Widget& page);
  void showCosts();
  void showPropsLeft();
  void initResultView(Widget& page);

  SummitCheerVo cheer_;
  Widget* costs_ = nullptr;
};
