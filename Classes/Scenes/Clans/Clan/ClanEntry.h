#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"

// The way in from the home screen: to the player's clan, or to the search for one.
class ClanEntry : public Object {
 public:
  static constexpr int kOpenLevel = 60;
  void open();

  // The guide's last words about clans, where the player is at that lesson; false: he is not.
  static bool continueLesson();

 private:
  void clanInfoCb(ClanModel& model);
  Pending<ClanModel> request_;
};
