#pragma once
#include "Scenes/Staff/Teens/TeensPage.h"
#include "engine/base/text.h"

class CommonTimer;
class TipItem;
struct ReformItemVo;

// The training that leads the followed player to his next break-through: missions, season target, training target and
// items.
class TeensDayTrainLayer : public TeensPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  using Self = TeensDayTrainLayer;
  enum Entry { kCareer = 1000, kMatches, kCups, kTarget, kReport, kItems };  // the tags of "btn1" to "btn6"

  Widget* entry(int tag) const { return board_->get(formatted("btn%d", tag - kCareer + 1)); }
  bool failed(const TeensModel& model);
  void enterCb(TeensModel& model);
  void updatePageInfo();
  void showSeasonTarget();
  void updateBar();
  void timerCb();

  void itemBtnCallback(Widget* button);
  void chooseTarget();
  void selectTargetCallback(const ReformItemVo& option);
  void setTrainTargetCb(TeensModel& model);
  void updateBarCallback(Object* value);
  void updateGoodWillCallback(Object* value);
  void updateCeiling(int ceiling);
  void xltpBtnCallback();
  void onBreakCb(TeensModel& model);

  TeensDayTrainVo day_;
  int selectTarget_ = 0;
  Pending<TeensModel> refresh_;
  Widget* board_ = nullptr;
  CommonTimer* timer_ = nullptr;
  TipItem* tip_ = nullptr;
};
