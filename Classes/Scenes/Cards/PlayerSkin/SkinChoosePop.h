#pragma once
#include "Model/Cards/PlayerSkin/PlayerSkins.h"
#include "Model/Cards/PlayerSkin/SkinAttr.h"
#include "Scenes/Common/Pops/Pop.h"

// Lets the user pick two of the bonuses of a player's skins. "confirmed" gets the choice, and has to send it.
class SkinChoosePop : public Pop {
 public:
  using Confirmed = Call<const SkinAttr&>;
  SkinChoosePop(const skins::List& owned, const SkinAttr& current, const Confirmed& confirmed);
  bool init() override;

 private:
  void addOption(size_t index);
  void showPicks();
  void chooseCallback(Control* button);
  void okBtnCallback();

  std::vector<SkinBonus> options_;  // shown two in a row
  std::vector<ControlButton*> buttons_;
  SkinPicks picks_;
  Confirmed confirmed_;
};
