/*
 * Lists player fragments; the sorted list is also available without a layer, through the static
 * playerFragments().
 */
#pragma once
#include "Scenes/Cards/Card/FragmentList.h"

// Fragments of players; those that can be combined come first.
class CardDebrisListLayer : public FragmentList {
 public:
  CardDebrisListLayer();
  static Items playerFragments(const CardDebrisListModel& model);

 private:
  Items itemsOf(const CardDebrisListModel& model) const override { return playerFragments(model); }
  Ref<TapItem> iconOf(const Ref<ConfigDebrisItem>& item) const override;
  void combine(int id) override;
  void combinedAll() override;
  void onCombined(CardDebrisListModel& model);

  // Set by combine() and read by onCombined() to find the fragment.
  int combineId_ = 0;
};
