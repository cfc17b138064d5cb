/*
 * Declares the panel that joins the choice of equipment with its refund preview and held counts.
 * Its overrides supply the slots, list and candidates, and its request members bring the answers.
 */
#pragma once
#include "Model/Cards/Card/Fresh.h"
#include "Scenes/Cards/Decompose/RefundViews.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/SlotsPanel.h"

// The equipment's page of the decomposition.
class EquipDecomposePanel : public SlotsPanel {
 public:
  bool init() override;
  void onEnter() override;

 private:
  HeldLabel* addHeld(int caption, const Ref<HeldLabel>& count, Vec place);

  Ref<TapItem> makeSlot() override;
  bool showInSlot(TapItem& slot, long long id) override;
  void openList() override;
  Ids candidates() override;
  // Goes through equipment_ first, so that the candidates come from current equipment.
  void onOneKey() override { equipment_.need(this, &EquipDecomposePanel::fillByOneKey); }
  void choiceChanged() override;

  void onCounts();
  void decomposeCallback();
  void requestDecompose();
  void onDecomposeCb(EquipmentModel& model);

  // The pieces of the last request, which its answer removes.
  Ids sent_;
  HeldLabel *stones_ = nullptr, *coins_ = nullptr, *tupoItems_ = nullptr;
  RefundIcons* refunds_ = nullptr;
  FreshEquipment equipment_;
  HeldItems held_;
  Pending<EquipmentModel> decompose_;
};
