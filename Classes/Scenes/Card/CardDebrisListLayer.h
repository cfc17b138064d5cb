#pragma once
#include "Scenes/Card/FragmentList.h"

// Fragments of players; those that can be combined come first.
class CardDebrisListLayer : public FragmentList {
 public:
  CardDebrisListLayer();

 private:
  Items itemsOf(const CardDebrisListModel& model) const override;
  Ref<TapItem> iconOf(const Ref<ConfigDebrisItem>& item) const override;
  void combine(int id) override;
  void combinedAll() override;
  void onCombined(CardDebrisListModel& model);

  int combineId_ = 0;
};
