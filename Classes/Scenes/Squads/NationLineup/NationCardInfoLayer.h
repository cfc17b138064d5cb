#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

// The card screen for players of the nation's squad. Nothing can be changed here.
struct NationCardInfoLayer : CardScreen {
  explicit NationCardInfoLayer(const ConfigCardItem& card);

 private:
  void addPages() override;
};
