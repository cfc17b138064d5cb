#pragma once
#include "Data/Competitions/TactialAdvanceData.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Tactics or states, of which the campaign's team gets one. The map sends the choice to the server.
class TacticalAdjustStatusLayer : public SubLayer {
 public:
  enum Kind { kTactics, kShown, kChoice };  // kShown: only shows one state that the team has got
  struct Offer {
    std::string buffs;  // ids of the tactics or states: id#id...
    Kind kind = kTactics;
    int last = 0;      // the tactic that was chosen last
    bool can = false;  // false: nothing can be chosen yet
    bool far = false;  // the hero has to go to the block first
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
