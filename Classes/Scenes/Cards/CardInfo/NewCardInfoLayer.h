#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

class HonourActions;
class InfoPage;
class TrainingActions;

// The card of one of the club's players, or of any player of the table: equipment, information and relations. An honour
// player's card shows the squad player whom he is bound to, or himself if he is not bound.
//   openScreen("NewCardInfoLayer", ShownCard::owned(player));
class NewCardInfoLayer : public CardScreen {
 public:
  explicit NewCardInfoLayer(const ConfigCardItem& card);
  void onEnter() override;
  void refresh() override;

  PlayerInstanceVo* livePlayer() const override;
  long long honourPlayerId() const { return honourPlayerId_; }
  PlayerInstanceVo* honourPlayer() const;
  void updateHonourData();  // finds out again whom the honour player is bound to

 private:
  void addPages() override;
  void updateButtons() override;
  void notifyUpdateTili(int stamina);
  void exitLayer();

  long long honourPlayerId_ = 0;
  InfoPage* info_ = nullptr;
  TrainingActions* training_ = nullptr;
  HonourActions* honour_ = nullptr;
};
