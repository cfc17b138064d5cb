#pragma once
#include "Model/Staff/Teens/PointSpread.h"
#include "Model/Staff/Teens/TeensModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class CardSmallItem;
class HoldRepeat;

// Distributes the followed player's free points over his attributes, or takes them all back.
class TeensPlayerAttPop : public Pop {
 public:
  static constexpr char kChanged[] = "TPRLUpdateInfo";  // posted when the pop closes

  explicit TeensPlayerAttPop(const TeensPlayerReportVo& report)
      : spread_(report), targets_(report.targetAttVo.values) {}
  bool init() override;
  void close() override;

 private:
  void updatePageInfo();
  void showPoints();
  void addOneToLab(Widget* button);
  void confirmBtnCallback();
  void resetBtnCallback();
  void onAddProCb(TeensModel& model);

  PointSpread spread_;
  const TeensPlayerAttInfoVo::Eight targets_;
  bool changed_ = false;
  Pending<TeensModel> request_;
  Widget *root_ = nullptr, *table_ = nullptr;
  CardSmallItem* card_ = nullptr;
  std::vector<HoldRepeat*> holds_;
};
