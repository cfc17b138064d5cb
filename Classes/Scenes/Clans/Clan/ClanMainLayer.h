#pragma once
#include "Scenes/Clans/Clan/ClanScreen.h"

// The home of the player's clan: its notice, and the ways to all that it does.
class ClanMainLayer : public ClanScreen {
 public:
  // With the answer of the home request its first entry asks for nothing.
  explicit ClanMainLayer(ClanModel* answer = nullptr) : firstAnswer_(answer) {}
  bool init() override;

 private:
  void requestEnter() override;
  void onClanMainCb(ClanModel& model);
  void openChampionship();
  void openSignIn();
  void openExchange();
  void openStore();
  void openMelee();

  Ref<ClanModel> firstAnswer_;
  int myJoinStatus_ = 0;
};
