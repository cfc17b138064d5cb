/*
 * Declares the achievements page, which builds its widgets once and fills them from each answer.
 */
#pragma once
#include "Model/Collections/Achieve/AchieveModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "engine/ui/scroll.h"

// The club's achievement level, and a tile for each category.
class AchieveLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void infoCb(AchieveModel& model);
  void showCategories(const Dictionary<AchieveInfoVo>& categories);
  void itemBtnEvent(int type);

  // tiles_ is null until the first answer, and is replaced as a whole by each later one.
  Widget *summary_ = nullptr, *tiles_ = nullptr;
  Pending<AchieveModel> request_;
  ScrollView* view_ = nullptr;
};
