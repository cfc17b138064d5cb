/*
 * Declares the panel that keeps the players' choice, the preview of refunds and the held counts
 * together. The base class drives the slots through the overrides, while the Pending members carry
 * the requests and their answers.
 */
#pragma once
#include "Model/Cards/Card/Fresh.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Scenes/Cards/Decompose/RefundViews.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/SlotsPanel.h"
#include "Util/Team/ServerStamp.h"

// The players' page of the decomposition.
class DecomposePanel : public SlotsPanel {
 public:
  explicit DecomposePanel(long long sparedId) : sparedId_(sparedId) {}
  bool init() override;
  void onEnter() override;

 private:
  void addHeldCounts(float top);
  void addRefunds(Vec place);

  Ref<TapItem> makeSlot() override;
  bool showInSlot(TapItem& slot, long long id) override;
  void openList() override;
  Ids candidates() override;
  // The filling goes through squad_, so that candidates() picks from a current squad.
  void onOneKey() override { squad_.need(this, &DecomposePanel::fillByOneKey); }
  void choiceChanged() override;

  void onCounts();
  void askGradeItems();
  void onGradeItems(PropertyModel& model);
  void showHeld();
  void decomposeCallback();
  void requestDecompose();
  void onDecomposeCb(ReinforceModel& model);

  long long sparedId_;
  // Kept here rather than in teamInfo; 0 also means not loaded yet.
  int gradeItems_ = 0;
  ServerStamp gradeLoadedState_;  // when gradeItems_ was loaded
  // The ids in the last request, kept apart from chosen() for its answer.
  Ids sent_;
  HeldLabel *coins_ = nullptr, *gems_ = nullptr, *potential_ = nullptr, *grade_ = nullptr, *riseGems_ = nullptr;
  RefundIcons* refunds_ = nullptr;
  FreshSquad squad_;
  HeldItems held_;
  Pending<PropertyModel> gradeCount_;
  Pending<ReinforceModel> decompose_;
};
