#pragma once
#include <array>

#include "Scenes/Leagues/Summit/SummitMatchPop.h"

// The player cheers for one result of the fixture. He sees how the others have cheered, and after the match who was
// right. A tap outside closes the pop.
class SummitCheerPop : public SummitMatchPop {
 public:
  explicit SummitCheerPop(int season) : SummitMatchPop(season) {}
  bool init() override;
  void onEnter() override;

  // Returns the percentages for the home club, the visitors and a draw. The draw gets what remains after rounding.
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
