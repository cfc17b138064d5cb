#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

class InfoPage;

// The card of a player of the best world cup: what he wears there, and his information.
class BwcCardInfoLayer : public CardScreen {
 public:
  explicit BwcCardInfoLayer(const ConfigCardItem& card);
  void onEnter() override;

 private:
  void addPages() override;
  void notifyUpdateTili(int stamina);

  InfoPage* info_ = nullptr;
};
