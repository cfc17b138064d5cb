/*
 * Declares the page that raises several honour players at once and the page that lists the
 * materials for each of them. The first keeps the user's choice and the plan made from it; the
 * second gets its own copy of the plan, so later changes don't reach it.
 */
#pragma once
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Scenes/Cards/HonourGrowth/GrowthParts.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Raises up to five honour players of one club to the same star. The materials are picked automatically.
class HorBatchStarUpLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  static constexpr size_t kSlots = 5;
  static constexpr int kStarChoices = 3;

  // The choices 0, 1 and 2 give 3, 5 and 7 stars.
  int targetStar() const { return 3 + 2 * starIndex_; }
  CheckBox* starBox(int choice) const;
  void setCheckBtnState(int choice);
  void selectedStateEvent(Widget* box);
  void sureChooseStarCallBack();
  void cancelChooseStarCallBack() { setCheckBtnState(starIndex_); }
  void chooseBtnCallBack();
  void sureChooseClubCallBack();
  void chooseClub(int club, std::string name);
  void newCardBtnCallback(Node* head);
  void upDateSmallCard(long long id);
  void clearDataAndView();
  void showPlan();
  void xqBtnCallBack();
  void startupCallback();
  void onHorPlayerBatchStarUpCb(ReinforceModel& model);

  int starIndex_ = 0, requestedStarIndex_ = 0, clubId_ = 0;
  size_t tappedSlot_ = 0;
  std::array<long long, kSlots> mains_{};  // 0: empty
  std::array<HeadSlot*, kSlots> slots_{};
  // plan_ follows the slots, while sent_ stays as it was when the last request was accepted.
  honourGrowth::BatchPlan plan_, sent_;
  Widget* root_ = nullptr;
  Label* coins_ = nullptr;
  Pending<ReinforceModel> request_;
};

// Shows which materials each main card of a batch takes.
class HorBatchShowLayer : public SubLayer {
 public:
  explicit HorBatchShowLayer(honourGrowth::BatchPlan plan) : plan_(std::move(plan)) {}
  bool init() override;

 private:
  honourGrowth::BatchPlan plan_;
};
