/*
 * Writes down the home screen, the names of the sent requests and some values outside the holdings
 * as text, so that two logins can be compared. The constructor reads the state as it is, so the
 * home screen must be open by then. afterLogout() brings a running game there by a logout and a
 * new login, and expectSameAs() compares the two records.
 */
#include "tests/driver/firstsight.h"

#include <regex>

#include "Control/ReloginUtil.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"
#include "sample/world/player.h"

// Running times differ between two logins, so "01:02:03" becomes "countdown" in the list of the
// screen.
FirstSight::FirstSight(GameTest& game)
    : home_(std::regex_replace(seen::list(), std::regex("[0-9]+:[0-9]+:[0-9]+"), "countdown")) {
  for (const auto& request : game.net().sent()) requests_ += request.name + "\n";
  const UserData& club = user();
  const auto note = [this](const char* what, long long amount) { rest_ += formatted("%s %lld\n", what, amount); };
  note("coaches' shooting", club.coachInfo.getShemen());
  note("kit's level", club.clothInfo.getLevel());
  note("bonuses of the kit", club.clothAddDic.count());
  note("cups", club.honorRoom.getChamCup());
  note("activities", ActivityUtil::getInstance()->activityDic.count());
  note("countdowns", TipUtil::getInstance()->timeEventDic.count());
  note("recharge award", TipUtil::getInstance()->getRechargeStatus());
  note("players bound elsewhere", ClanUserData::getInstance()->corpsTypeDic.count());
  note("assistant at work", PlayerUtil::getInstance()->getHelpCareer());
}

FirstSight FirstSight::afterLogout(GameTest& game) {
  ReloginUtil::getInstance()->logout();
  game.net().release();
  game.step(0.5f);
  game.setTime("2026-03-04 12:30:00");
  TestNet::answers().reset();
  TestNet::answers().choose(Account::Manager);
  // Must run before the login, because it changes the login's response.
  game.onServer(kBareLogin);
  // Clears the requests sent so far, so that the constructor lists only those from the new login
  // on.
  game.net().forget();
  const Ref<Object> login = sample::logIn(TestNet::world(), "http://sample/game/");
  game.step();
  game.showHome();
  game.step(1);
  return FirstSight(game);
}

// The expectations don't stop at the first difference, so one run shows all parts that differ.
void FirstSight::expectSameAs(const FirstSight& other) const {
  EXPECT_EQ(held_.differencesFrom(other.held_), "");
  EXPECT_EQ(home_, other.home_);
  EXPECT_EQ(requests_, other.requests_);
  EXPECT_EQ(rest_, other.rest_);
}
