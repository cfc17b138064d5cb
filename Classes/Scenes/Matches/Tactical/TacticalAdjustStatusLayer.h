#pragma once
#include "Data/Competitions/TactialAdvanceData.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Tactics or states of which the campaign's team gets one. The map asks the server for it.
class TacticalAdjustStatusLayer : public SubLayer {
 public:
  enum Kind { kTactics, kTold, kChoice };  // "told": one state that the team has got
  struct Offer {
    std::string buffs;  // id#id...
    Kind kind = kTactics;
    int last = 0;      // the tactic chosen last
    bool can = false;  // else there is nothing to choose yet
    bool far = false;  // the hero has to go there first
    Call<int> chosen{};
  };
  explicit TacticalAdjustStatusLayer(Offer offer) : offer_(std::move(offer)) {}
  bool init() override;

 private:
  void setUpButton();
  void showBuffs();
  void selectItemCallback(Widget* cell);
  void jihuoBtnCallback();

  const Offer offer_;
  Dictionary<TacticalBuffVo> buffs_;
  Widget *root_ = nullptr, *selected_ = nullptr;
};
