/*
 * Fills the club's league standing from one response and the fixtures and table of a group from
 * two others. The scheduler's and the ranking's callbacks share rankDic.
 */
#include "Model/Leagues/League/LeagueModel.h"

#include "Model/Leagues/Competition/CompetitionReader.h"

void LeagueModel::onGetLeagueInfoCb(const Json::Value& data) {
  // Lets a null field take a starting value while a 0 that was sent stays 0: with no leagueLevel
  // the club counts as level 4.
  const auto numberOr = [&](const char* name, int otherwise) {
    return member(data, name).isNull() ? otherwise : integer(data, name);
  };
  setLeagueStatus(numberOr("leagueStatus", 1));
  setLeagueLevel(numberOr("leagueLevel", 4));
  setLeagueGroup(integer(data, "leagueGrup"));
  setLeagueWeek(integer(data, "leagueWeek"));
  setLeagueFall(numberOr("leagueFall", 1));
  setLeagueRank(numberOr("leagueRank", 1));
}

void LeagueModel::onGetLeagueSchedulerCb(const Json::Value& data) {
  setMaxGroup(integer(data, "leagueLevelMaxGroup"));
  if (!competition::has(data, "leagueMatch")) return void(fail());
  competition::readSchedule(list(data, "leagueMatch"), schedulerDic, competition::Entries::WithId);
  // The fixtures are already in place if the table turns out to be absent.
  if (!competition::has(data, "leagueRank")) return void(fail());
  competition::readTable(list(data, "leagueRank"), rankDic);
}

void LeagueModel::onGetLeagueRankCb(const Json::Value& data) {
  if (!competition::has(data, "leagueRank")) return void(fail());
  competition::readTable(list(data, "leagueRank"), rankDic, competition::Rows::Numbers);
}
