#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

// The card of a player of the nation's squad, only to look at.
struct NationCardInfoLayer : CardScreen {
  explicit NationCardInfoLayer(const ConfigCardItem& card);

 private:
  void addPages() override;
};
