/*
 * Declares the list screen of one category: type_ selects what is requested, and selectedId_
 * remembers the claim that may need a confirmation.
 */
#pragma once
#include "Model/Collections/Achieve/AchieveModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The achievements of one category. Completed ones have a reward to claim.
class AchieveDetailsLayer : public SubLayer {
 public:
  explicit AchieveDetailsLayer(int type) : type_(type) {}
  bool init() override;
  void onEnter() override;

 private:
  void requestInfo();
  void infoCb(AchieveModel& model);
  void showRow(Widget& row, size_t index);
  void itemBtnEvent(size_t index);
  void awardCb(AchieveModel& model);
  void claimAnyway(int id);

  int type_, selectedId_ = 0;
  // A row's index is the position in here, so the row count has to be set whenever this changes.
  std::vector<Ref<AchieveDetailsVo>> achievements_;
  RowList* rows_ = nullptr;
  Pending<AchieveModel> request_;
};
