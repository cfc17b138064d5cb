/*
 * Declares the decompose tab of SouvenirDevelopLayer: the overrides fit SlotsPanel to souvenirs,
 * and the remaining methods deal with the material and with the request to SouvenirModle.
 */
#pragma once
#include "Model/Collections/Souvenir/SouvenirModle.h"
#include "Scenes/Collections/Souvenir/SouvenirItems.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/SlotsPanel.h"

// Turns up to six souvenirs into material.
class SouvenirDecomposePanel : public SlotsPanel {
 public:
  bool init() override;
  void onEnter() override;
  // SouvenirDevelopLayer calls this when the player switches to this tab, not when a list above
  // the screen closes.
  void autoOnEnter();

 private:
  Ref<TapItem> makeSlot() override { return make<SouvenirSmallItem>(); }
  bool showInSlot(TapItem& slot, long long id) override;
  void openList() override;
  Ids candidates() override;
  void choiceChanged() override;

  void askMaterial();
  void updateCoinLab();
  void decomposeCallback();
  void requestDecompose();
  void onDecomposeCb(SouvenirModle& model);

  Label* preview_ = nullptr;
  SouvenirMaterialLabel* material_ = nullptr;
  Ids sent_;
  HeldItems held_;
  Pending<SouvenirModle> request_;
};
