#pragma once
#include "Model/Equipment/Gear/GearStore.h"
#include "Model/Squads/EuroSquad/LentOutfit.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"

GearStore lentGear();  // of the player whose card was opened last

// The card of a player who is lent to the country's team, or offered to it: only to look at.
class CseuPreCardInfoLayer : public CardScreen {
 public:
  CseuPreCardInfoLayer(const ConfigCardItem& card, const Ref<LentOutfit>& outfit);
  PlayerInstanceVo* livePlayer() const override;

 private:
  void addPages() override;
};
