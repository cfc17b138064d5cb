#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// Level-up and evolution of equipment. The chosen piece stays chosen in the other tab if it can be raised there.
class EquipReinforceLayer : public TabHost {
 public:
  enum Tag { kLevelUp, kEvolve };

  explicit EquipReinforceLayer(int tab = kLevelUp, long long equipId = 0) : firstTab_(tab), handedOver_(equipId) {}
  bool init() override;
  void onEnter() override;

 private:
  template <class Page>
  Maker growthPage();
  void entered(int tag) override;
  void selectNewEquip(long long id) { equipId_ = id; }
  void showEvolution() { jumpToTag(kEvolve); }

  int firstTab_, filledTab_ = kNoTab;
  long long handedOver_, equipId_ = 0;
};
