/*
 * Works out a club's powers by reading its login into temporary replacements of the game's data
 * objects, running the game's calculations on them and copying the figures to JSON. Powers sits in
 * front of this and repeats a recent result when the same login comes again. The calculations work
 * on shared instances instead of arguments, so the replacements must exist before the login is
 * read and until the last figure is copied.
 */
#include "sample/server/powers.h"

#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Squads/ClanLineup/ClanLineupModel.h"
#include "Model/Start/Login/LoginModel.h"
#include "Model/Start/Login/LoginParser.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Power/ManagerUtil.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/HonourUserData.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"
#include "engine/base/single.h"

namespace sample {
namespace {

// While an instance exists, another club's data replaces that of the running game. It has all that the login changes;
// what only reads tables is shared.
struct OtherClub {
  StandIn<UserData> user;
  StandIn<CoachUtil> coaches;
  StandIn<ManagerUtil> clerks;
  StandIn<ClanUserData> clan;
  StandIn<HonourUserData> honours;
  StandIn<TipUtil> tips;
  StandIn<ActivityUtil> activities;
  StandIn<SchedulerUtil> clock;
};

// "lineup": the response with the clan's lineup, whose players have no powers yet.
Json::Value reckonClan(const Json::Value& lineup) {
  // This is the replacement made by reckonPowers(), so it may only be called while that function's
  // OtherClub exists. The lineup has to be loaded before recompute(), and the figures are read
  // after it.
  ClanUserData& clan = *ClanUserData::getInstance();
  ClanLineupModel::kRequests.loaded(lineup);
  clan.recompute();
  Json::Value result;
  result["clubAdd"] = clan.setBonus.value;
  result["clubAddId"] = clan.setBonus.club;
  Json::Value& cards = result["cards"] = Json::objectValue;
  for (auto [id, card] : clan.playerDic) cards[std::to_string(id)] = clan.ownPower(card);
  return result;
}

}  // namespace

Json::Value reckonPowers(const Json::Value& login) {
  // Not used by name, but its lifetime matters: it ends when the function returns, after the
  // result is filled.
  const OtherClub club;
  LoginModel model;
  LoginParser(login, model).readAll();
  if (!user().coachDic.empty()) ManagerUtil::getInstance()->updateCoachBonus();
  for (auto [id, card] : user().playerDic) user().calcPlayerZhanli(card, true);
  user().calcAllPlayerZhanli();

  Json::Value result;
  result["power"] = user().getTotalZhanli();
  result["rating"] = user().getTotalZonghe();
  result["front"] = user().getZongheQianchang();
  result["mid"] = user().getZongheZhongchang();
  result["back"] = user().getZongheHouchang();
  // Starts as an empty object, so a club without cards gives {} instead of null.
  Json::Value& cards = result["cards"] = Json::objectValue;
  for (auto [id, card] : user().playerDic) {
    Json::Value& one = cards[std::to_string(id)];
    one["power"] = card.getZhanLi();
    one["rating"] = card.getZonghe();
  }
  if (login.isMember("clanLineup")) result["clan"] = reckonClan(login["clanLineup"]);
  return result;
}

// Rounds the time down to the minute, so 125000 becomes 120000 and logins that differ only within
// a minute have the same text. The calculation gets the rounded time too, so a remembered result
// equals a new one for that minute. Any other difference in the login leads to a new calculation.
Json::Value Powers::of(Json::Value login) {
  constexpr long long kMinute = 60000;
  login["serverTime"] = std::to_string(number(login, "serverTime") / kMinute * kMinute);
  std::string text = compactJson(login);
  for (const Known& one : known_)
    if (one.login == text) return one.powers;
  Json::Value powers = reckon_(login);
  // The places are filled in turn, so the fifth result replaces the first. Finding a result again
  // does not make it stay longer.
  known_[next_++ % known_.size()] = {std::move(text), powers};
  return powers;
}

}  // namespace sample
