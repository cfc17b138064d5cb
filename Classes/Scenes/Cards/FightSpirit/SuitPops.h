#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Suits of fight spirits with their bonuses, a row each.
class SuitPop : public Pop {
 protected:
  bool setUpSuits(std::string_view layout, const char* close, const char* closePressed);
  Widget& addSuit(int type);

  Widget* root_ = nullptr;
};

// All suits, with how many of each the squad has. The call back gets the chosen type.
class FightSpiritSelectPop : public SuitPop {
 public:
  FightSpiritSelectPop(int layerType, const Call<int>& chosen) : layerType_(layerType), chosen_(chosen) {}
  bool init() override;

 private:
  void choose(Widget* row);

  const int layerType_;
  const Call<int> chosen_;
};

// Three plans of suits to collect.
class FightSpiritRecommendPop : public SuitPop {
 public:
  bool init() override;

 private:
  void showPlan(Widget* button);
};
