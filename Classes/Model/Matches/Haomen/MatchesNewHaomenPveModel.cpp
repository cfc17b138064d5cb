/*
 * Reads the result of a match in the elite-club challenge and keeps it aside in after_ until
 * advance() applies it to the day. Whether the scripts play the match or not, readDay takes in the
 * result; only without them are the opponent's lineup and the playback read too.
 */
#include "Model/Matches/Haomen/MatchesNewHaomenPveModel.h"

namespace {

constexpr FieldOf<NewHaomenEnterCbVo> kHaomenNextOpponent[] = {
    FIELDS(NewHaomenEnterCbVo, Opponent, Laxative, Mobilize, MatchName, MatchClub, AddId1, AddId2),
    {"mtchIcon", &NewHaomenEnterCbVo::mMatchIcon}};

}  // namespace

void MatchesNewHaomenPveModel::onMatchCb(const Json::Value& data) {
  if (isForScripts(data)) return void(readDay(data));
  away.privilege = integer(data, "privilege");
  away.nickName = text(data, "nickName");
  if (!readOpponent(data, "oppPlayerList") || !readDay(data)) return;
  if (isMissing(data, "matchLog")) return void(fail(""));
  readPlayback(data);
}

bool MatchesNewHaomenPveModel::readDay(const Json::Value& data) {
  if (!require(data, {"matchList", "goalList"})) return false;
  matchStatus_ = integer(data, "matchStatu");
  // If the response has no prestige, the optional keeps its value.
  if (!member(data, "prestige").isNull()) prestige = integer(data, "prestige");
  gains.points = integer(data, "addPrestige");
  away.leagueRank = integer(data, "leagueRank");
  read(after_, data, kHaomenNextOpponent);
  read(after_, data, kHaomenDayCounts);
  readList(after_.matchListDic, list(data, "matchList"), kHaomenMapClub, &NewHaomenMatchListVo::mClub);
  readList(after_.goalListDic, list(data, "goalList"), kHaomenGoal, &NewHaomenGoalListVo::mType);
  return true;
}

// Call it after a match response has been read. Status 0 brings the next opponent and the new map;
// status 1 brings the final counts and goals and leaves map and opponent alone. Another value
// changes nothing.
void MatchesNewHaomenPveModel::advance(NewHaomenEnterCbVo& day) const {
  if (matchStatus_ == kGoesOn) {
    day.setDayStatus(NewHaomenEnterCbVo::kUnderWay);
    ::copy(day, after_, kHaomenNextOpponent);
    day.matchListDic = after_.matchListDic;
  } else if (matchStatus_ == kDayIsOver) {
    day.setDayStatus(NewHaomenEnterCbVo::kOver);
    ::copy(day, after_, kHaomenDayCounts);
    day.goalListDic = after_.goalListDic;
  }
}
