/*
 * Sends the requests for a match and takes the answer apart. matchCb first stores the answer as
 * text for the scripts, with the team's old level and experience added, then lets the virtual
 * parseMode fill the two sides and the gains, and last reads rounds and statistics for the native
 * playback. A sweep goes to parseMode alone. A failed reading shows in the code, which matchCb
 * sets back to 200 when the scripts play the match, since they work from the text.
 */
#include "Model/Show/MatchModel.h"

#include <algorithm>

#include "Data/Players/PlayerData.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "engine/base/log.h"

namespace {

// Written out pair by pair because several names in the answer are spelled differently from the
// fields, such as atkKongQiu and mAtkKongqiu.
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
using Card = PlayerInstanceVo;
constexpr Field kPlayer[] = {FIELDS(Card, PlayerId, Level, Star, Position)};
// Copied from the player table. None of these may also be in kPlayer, or the copy would overwrite
// what the answer said, such as the level.
constexpr Field kTemplate[] = {FIELDS(Card, Name, Club, ClubAdd, Image, CommentBase, Desc, SelfPosition, Sex, Legend,
                                      Road, SkillId1, SkillId2, SkillId3, HonourStaus)};
constexpr Field kReview[] = {FIELDS(ReviewAwardVo, SuccessNum, OneAward, AllNum, Multiple, ZnbAward, IsFirst, Fall)};
constexpr Field kGoal[] = {FIELDS(MatchJinqiuVo, Type, Time, PlayerId)};

// Modes name what they bring differently.
const Json::Value& firstOf(const Json::Value& data, std::initializer_list<const char*> names) {
  // The first value that isn't null wins, so a 0 under addScore hides an integral of 5.
  for (const char* name : names)
    if (const Json::Value& found = member(data, name); !found.isNull()) return found;
  return Json::Value::nullSingleton();
}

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

bool MatchModel::isMissing(const Json::Value& object, const char* name) {
  // The default of 0 makes an absent member look like the number 0, so one comparison covers both.
  // Null has another type and doesn't equal it.
  return !object.isObject() || object.get(name, 0) == 0;
}

bool MatchModel::match(int command, const Parameters& parameters, Call<> done) {
  matchId_ = integer(parameters.json(), "matchId");
  return post(command, parameters, &MatchModel::matchCb, done);
}
bool MatchModel::sweep(int command, const Parameters& parameters, Call<> done) {
  matchId_ = integer(parameters.json(), "matchId");
  return post(command, parameters, &MatchModel::parseMode, done);
}

void MatchModel::matchCb(const Json::Value& data) {
  // A copy, so the members added for the scripts don't reach what is parsed from data below.
  Json::Value whole = answer();
  whole["matchTypeName"] = getLuaMatchTypeName();
  whole["matchId"] = matchId_;
  // The scripts show how the team grows; by the time they run, it has.
  const UserData& user = *UserData::getInstance();
  whole["oldLevel"] = user.teamInfo.getLevel();
  whole["oldTotalExp"] = std::to_string(user.teamInfo.getExperience());
  whole["expDouble"] = Util::checkTimeStatus(user.getExpCardTime()) ? 1 : 0;
  setLuaMatchData(compactJson(whole) + "\n");
  setLuaMatchStatus(integer(data, "luaMatchStatus"));
  parseMode(data);
  // The playback is read only if parseMode left the code at 200. A complete playback ends here,
  // and so does a match that the scripts don't play, with any failure still in the code. What
  // remains is a scripted match whose native reading failed: it counts as a success, and dropping
  // the statistics makes isPlayable false.
  if ((getCode() == 200 && parsePlayback(data)) || getLuaMatchStatus() != 1) return;
  // The scripts need none of this.
  setCode(200);
  setMsg("");
  rounds.clear();
  statistics = {};
}

bool MatchModel::parsePlayback(const Json::Value& data) {
  if (isMissing(data, "matchLog") || isMissing(data, "statistics")) return fail();
  return parseMatchLog(member(data, "matchLog")) && parseStatistics(member(data, "statistics"));
}

bool MatchModel::parseMatchLog(const Json::Value& log) {
  if (isMissing(log, "list")) return fail("fff");
  int place = -1;
  for (const Json::Value& entry : list(log, "list")) {
    // Skipped rounds are counted too, so the messages below name the entry's index in the log,
    // from 0.
    ++place;
    auto round = make<RoundVo>();
    round->setRoundId(integer(entry, "id"));
    round->setRoundType(integer(entry, "type"));
    if (round->getRoundType() < 0 || round->getRoundType() > 2) {
      logInfo("==matchLog==(%d)--roundType error--type(%d)", place, round->getRoundType());
      continue;
    }
    for (const Json::Value& line : list(entry, "list")) round->actions.push_back(actionOf(text(line)));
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
  // Only an absent list or a 0 fails; a goalless match can bring an empty list.
  if (isMissing(from, "goalList")) return fail();
  for (const Json::Value& entry : list(from, "goalList")) {
    auto goal = make<MatchJinqiuVo>();
    read(*goal, entry, kGoal);
    statistics->goals.push_back(goal);
  }
  return true;
}

void MatchModel::parseMode(const Json::Value& data) {
  // Without a matchLog, log refers to data itself and the scores are read from the top level. The
  // stars below recognize this case by comparing the addresses, so log must stay a reference.
  const Json::Value& log = isMissing(data, "matchLog") ? data : member(data, "matchLog");
  setMatchStatus(integer(data, "matchStatus"));
  home.score = integer(log, "atkScore");
  away.score = integer(log, "defScore");
  home.icon = integer(log, "atkIcon");
  away.icon = integer(log, "defIcon");
  home.uid = text(log, "atkUid");
  away.uid = text(log, "defUid");
  away.name = text(data, "nickName");
  away.subName = text(log, "defName");
  if (away.name.empty()) std::swap(away.name, away.subName);  // a team of the computer has one name
  away.privilege = integer(data, "privilege");
  away.leagueRank = integer(data, "leagueRank");
  const Json::Value& lineup = member(data, "oppPlayerList");
  away.formation = integer(lineup, "formatId");
  readPlayers(away, list(lineup, "playerList"));

  const TeamInfoVo& team = UserData::getInstance()->teamInfo;
  gains.oldLevel = team.getLevel();
  gains.oldTotal = team.getExperience();
  readTeam(member(data, "teaminfo"));
  // Without a log the stars are the goal difference, at most 3: 5:1 gives 3, 2:1 gives 1.
  gains.stars = &log == &data ? std::min(home.score - away.score, 3) : integer(log, "star");
  gains.experience = integer(data, "experience");
  gains.coin = integer(data, "coin");
  gains.points = integer(firstOf(data, {"addScore", "integral", "addPrestige"}));
  gains.props = integer(firstOf(data, {"addProp", "score", "count"}));
  gains.boss = integer(data, "bossStatus");
  gains.activityNum = integer(data, "activityNum");
  gains.jingli = integer(data, "jingli");
  gains.yinji = integer(data, "propNum");
  read(gains.review, data, kReview);
  Dictionary<GoodsExVo> awards;
  parseCommonAward(firstOf(data, {"awardList", "propList"}), awards);
  // The Ref keeps each award alive after the local dictionary is gone.
  for (auto [place, goods] : awards) gains.drops.push_back(Ref<GoodsExVo>(&goods));
}

// The answer names the players; the rest is in their table.
void MatchModel::readPlayers(MatchSide& team, const Json::Value& players) {
  team.players.clear();
  for (const Json::Value& entry : players) {
    auto card = make<Card>();
    read(*card, entry, kPlayer);
    if (entry.isObject() && entry.isMember("number")) card->setNumber(integer(entry, "number"));
    // Made anew for each entry, so that nothing of the previous player can carry over into this
    // card.
    Card base;
    PlayerData::getInstance()->getPlayerInfoById(card->getPlayerId(), base);
    copy(*card, base, kTemplate);
    card->setHonourStar(card->getStar());
    team.players.set(card->getPosition(), card);
  }
}

void MatchModel::readTeam(const Json::Value& team) {
  gains.newLevel = integer(team, "level");
  // Read with number, not integer, because the totals are kept as long long.
  gains.newTotal = number(team, "experience");
  gains.totalCoin = number(team, "coin");
  gains.tili = integer(team, "tili");
}
