#pragma once
#include "Model/Equipment/Gear/GearStore.h"
#include "Model/Squads/EuroSquad/LentOutfit.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"

GearStore lentGear();  // equipment of the lent player whose card was opened last

// The card screen for players who are lent to the country's team, or offered to it. Nothing can be changed here.
class CseuPreCardInfoLayer : public CardScreen {
 public:
  CseuPreCardInfoLayer(const ConfigCardItem& card, const Ref<LentOutfit>& outfit);
  PlayerInstanceVo* livePlayer() const override;

 private:
  void addPages() override;
};
