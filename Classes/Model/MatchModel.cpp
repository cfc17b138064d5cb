/*
 * Sends a match request and unpacks its answer. matchCb first stores the text for the scripts,
 * then lets the virtual parseMode fill sides and gains, and reads rounds and statistics last. A
 * failure is reported through code 0 and a message, and what was parsed before it stays in the
 * model, so the code has to be looked at first. When the scripts play the match and no log was
 * sent, rounds and statistics are skipped without an error.
 */
#include "Model/MatchModel.h"

#include "Util/UserData.h"
#include "Util/Util.h"
#include "engine/base/json.h"
#include "engine/base/log.h"

namespace {

constexpr Field kStatistics[] = {{"atkKongQiu", &MatchStatisticsVo::mAtkKongqiu},
                                 {"atkSheMen", &MatchStatisticsVo::mAtkShemen},
                                 {"atkSheZheng", &MatchStatisticsVo::mAtkShezheng},
                                 {"atkZhugong", &MatchStatisticsVo::mAtkZhugong},
                                 {"atkQiangduan", &MatchStatisticsVo::mAtkQiangduan},
                                 {"atkPuJiu", &MatchStatisticsVo::mAtkPujiu},
                                 {"atkVs", &MatchStatisticsVo::mAtkVs},
                                 {"defKongQiu", &MatchStatisticsVo::mDefKongqiu},
                                 {"defSheMen", &MatchStatisticsVo::mDefShemen},
                                 {"defSheZheng", &MatchStatisticsVo::mDefShezheng},
                                 {"defZhugong", &MatchStatisticsVo::mDefZhugong},
                                 {"defQiangduan", &MatchStatisticsVo::mDefQiangduan},
                                 {"defPuJiu", &MatchStatisticsVo::mDefPujiu},
                                 {"defVs", &MatchStatisticsVo::mDefVs}};
constexpr Field kGoal[] = {FIELDS(MatchJinqiuVo, Type, Time, PlayerId)};

// Absent, or the number 0: an empty list is there.
bool isMissing(const Json::Value& value) { return value.isNull() || (value.isIntegral() && value.asInt64() == 0); }

// For example, "63,12,1007,5,9" becomes time 63, action 12, player 1007 and the arguments 5 and 9.
// A shorter line leaves the remaining members unset.
Ref<ActionVo> actionOf(const std::string& line) {
  auto action = make<ActionVo>();
  const std::vector<std::string> pieces = Util::split(line, ",");
  for (size_t i = 0; i < pieces.size(); ++i) {
    const int number = toInt(pieces[i]);
    if (i == 0) action->setTime(number);
    if (i == 1) action->setActId(number);
    if (i == 2) action->setActPlayerId(number);
    if (i > 2) action->args.push_back(number);
  }
  return action;
}

}  // namespace

// The id is kept for matchCb, which adds it to the text for the scripts; 0 means that there is
// none.
bool MatchModel::match(int command, const Parameters& parameters, Call<> done, int matchId) {
  matchId_ = matchId;
  return post(command, parameters, &MatchModel::matchCb, done);
}

void MatchModel::matchCb(const Json::Value& data) {
  // A copy, so the added keys don't get into the answer itself.
  Json::Value whole = answer();
  whole["matchTypeName"] = getLuaMatchTypeName();
  if (matchId_) whole["matchId"] = matchId_;
  setLuaMatchData(compactJson(whole) + "\n");
  setLuaMatchStatus(static_cast<int>(number(data, "luaMatchStatus")));
  parseMode(data);
  if (getLuaMatchStatus() == 1 && isMissing(member(data, "matchLog"))) return;
  if (isMissing(member(data, "matchLog")) || isMissing(member(data, "statistics"))) {
    fail("data error");
    return;
  }
  // The statistics are read only if the log was accepted, so the first error message isn't
  // replaced by a second one.
  if (parseMatchLog(member(data, "matchLog"))) parseStatistics(member(data, "statistics"));
}

// Returns false, so that a parser can report an error and leave with one statement.
bool MatchModel::fail(const char* message) {
  setCode(0);
  setMsg(message);
  return false;
}

bool MatchModel::parseMatchLog(const Json::Value& log) {
  const Json::Value& list = member(log, "list");
  if (isMissing(list)) return fail("fff");
  int place = -1;
  for (const Json::Value& entry : list) {
    // Counted before any check, so the number in the log messages is the entry's place in the
    // list, from 0.
    ++place;
    auto round = make<RoundVo>();
    round->setRoundId(static_cast<int>(number(entry, "id")));
    round->setRoundType(static_cast<int>(number(entry, "type")));
    if (round->getRoundType() < 0 || round->getRoundType() > 2) {
      logInfo("==matchLog==(%d)--roundType error--type(%d)", place, round->getRoundType());
      continue;
    }
    for (const Json::Value& line : ::list(entry, "list")) round->actions.push_back(actionOf(text(line)));
    // An empty round is logged and left out; neither this nor a wrong type makes the whole log
    // fail.
    if (round->actions.empty())
      logInfo("==matchLog==(%d)---actions size is zero!", place);
    else
      rounds.set(round->getRoundId(), round);
  }
  return true;
}

bool MatchModel::parseStatistics(const Json::Value& from) {
  statistics = make<MatchStatisticsVo>();
  read(*statistics, from, kStatistics);
  const Json::Value& goals = member(from, "goalList");
  // An empty list is a match without goals and is accepted; an absent one, or the number 0, is an
  // error.
  if (isMissing(goals)) return fail("data error");
  for (const Json::Value& entry : goals) {
    auto goal = make<MatchJinqiuVo>();
    read(*goal, entry, kGoal);
    statistics->goals.push_back(goal);
  }
  return true;
}

void MatchModel::parseMode(const Json::Value& data) {
  const Json::Value& log = member(data, "matchLog");
  home.score = static_cast<int>(number(log, "atkScore"));
  away.score = static_cast<int>(number(log, "defScore"));
  home.icon = static_cast<int>(number(log, "atkIcon"));
  away.icon = static_cast<int>(number(log, "defIcon"));
  home.uid = text(log, "atkUid");
  away.uid = text(log, "defUid");
  home.subName = text(log, "atkName");
  away.name = text(log, "defName");
  gains.stars = static_cast<int>(number(log, "star"));
  gains.experience = static_cast<int>(number(data, "experience"));
  gains.coin = static_cast<int>(number(data, "coin"));
  gains.boss = static_cast<int>(number(data, "bossStatus"));
  gains.activityNum = static_cast<int>(number(data, "activityNum"));

  const TeamInfoVo& team = UserData::getInstance()->teamInfo;
  const Json::Value& now = member(data, "teaminfo");
  // The old values come from the stored team and the new ones from the answer, so the stored team
  // must not have been updated with this answer yet.
  gains.oldLevel = team.getLevel();
  gains.oldTotal = team.getExperience();
  gains.newLevel = static_cast<int>(number(now, "level"));
  gains.newTotal = number(now, "experience");
  gains.totalCoin = number(now, "coin");
  gains.tili = static_cast<int>(number(now, "tili"));
}
