#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Base of the pops that list suits of fight spirits, with their bonuses, one in a row.
class SuitPop : public Pop {
 protected:
  bool setUpSuits(std::string_view layout, const char* close, const char* closePressed);
  Widget& addSuit(int type);

  Widget* root_ = nullptr;
};

// Lists all suits, with the number of spirits that the squad has of each. "chosen" gets the type of the chosen suit.
class FightSpiritSelectPop : public SuitPop {
 public:
  FightSpiritSelectPop(int layerType, const Call<int>& chosen) : layerType_(layerType), chosen_(chosen) {}
  bool init() override;

 private:
  void choose(Widget* row);

  const int layerType_;
  const Call<int> chosen_;
};

// Recommends suits to collect, in three plans.
class FightSpiritRecommendPop : public SuitPop {
 public:
  bool init() override;

 private:
  void showPlan(Widget* button);
};
