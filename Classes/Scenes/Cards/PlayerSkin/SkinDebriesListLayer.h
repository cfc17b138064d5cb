/*
 * Declares a fragment list whose overrides supply the items, the icons and the compose request for
 * skins.
 */
#pragma once
#include "Model/Cards/PlayerSkin/PlayerSkinModel.h"
#include "Scenes/Cards/Card/FragmentList.h"

// Fragments of skins, in the server's order.
class SkinDebriesListLayer : public FragmentList {
 public:
  SkinDebriesListLayer();
  void onEnter() override;

 private:
  Items itemsOf(const CardDebrisListModel& model) const override;
  Ref<TapItem> iconOf(const Ref<ConfigDebrisItem>& item) const override;
  void combine(int skinId) override;
  void compoundSkinCb(PlayerSkinModel& model);

  // Set by combine and read by compoundSkinCb to know which skin the answer is about.
  int requestedId_ = 0;
  Pending<PlayerSkinModel> skin_;
};
