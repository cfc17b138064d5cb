/*
 * Reads the amateur league's fixtures and table from one response and its awards from another.
 */
#include "Model/Leagues/League/MatchCupYeyuModel.h"

void MatchCupYeyuModel::onGetYeyuInfoCb(const Json::Value& data) {
  if (!competition::has(data, "schedulerList")) return void(fail());
  competition::readSchedule(list(data, "schedulerList"), schedulerDic, competition::Entries::Bare);
  // The fixtures have been read by now and stay if the table is absent.
  if (!competition::has(data, "rankList")) return void(fail());
  competition::readTable(list(data, "rankList"), rankDic);
}

void MatchCupYeyuModel::onGetYeyuAwardCb(const Json::Value& data) {
  competition::readAwards(list(data, "leagueList"), awardDic, "id");
}
