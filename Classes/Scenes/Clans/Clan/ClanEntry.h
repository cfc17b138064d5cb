#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"

// Opens the player's clan from the home screen, or the search for a clan.
class ClanEntry : public Object {
 public:
  static constexpr int kOpenLevel = 60;
  void open();

  // Shows the last step of the lesson about clans. Returns false if the player isn't at that lesson.
  static bool continueLesson();

 private:
  void clanInfoCb(ClanModel& model);
  Pending<ClanModel> request_;
};
