#pragma once
#include "Scenes/Clans/Clan/ClanScreen.h"

// The home screen of the player's clan: its notice, and the buttons for all its activities.
class ClanMainLayer : public ClanScreen {
 public:
  // "answer": the response to ClanModel::clanMain(), if it was loaded before. Then the first entry sends no request.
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
