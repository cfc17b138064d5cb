#pragma once
#include "Model/Cards/PlayerSkin/PlayerSkins.h"
#include "Model/Cards/PlayerSkin/SkinAttr.h"
#include "Scenes/Common/Pops/Pop.h"

// Two of the bonuses of a player's skins are picked. Sending them is the opener's business.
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

  std::vector<SkinBonus> options_;  // two a row
  std::vector<ControlButton*> buttons_;
  SkinPicks picks_;
  Confirmed confirmed_;
};
