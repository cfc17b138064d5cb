#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Suits of fight spirits with their bonuses, a row each.
class SuitPop : public Pop {
 protected:
  bool setUpSuits(std::string_view layout, const char* close, const char* closePressed);
  Widget& addSuit(int type);

  Widget* root_ = nullptr;
};

// All suits, with how many of each the squad has. Posts "SelectFightSpirit" with the chosen type.
class FightSpiritSelectPop : public SuitPop {
 public:
  explicit FightSpiritSelectPop(int layerType) : layerType_(layerType) {}
  bool init() override;

 private:
  void choose(Widget* row);

  int layerType_;
};

// Three plans of suits to collect.
class FightSpiritRecommendPop : public SuitPop {
 public:
  bool init() override;

 private:
  void showPlan(Widget* button);
};
