/*
 * Reads the response of a match into the two sides, the rounds, the statistics and the gains, or
 * hands it to the scripts. Derived handlers call the helpers they need. For the native scenes,
 * readPlayback() takes the head, then the log, then the statistics, and stops at the first part
 * that fails; isPlayable() later looks at whether statistics was set. Players arrive with a few
 * values, which cardOf() completes from the tables.
 */
#include "Model/Matches/Show/MatchModel.h"

#include <algorithm>

#include "Data/Campaigns/PvePlayer.h"
#include "Data/Players/PlayerClub.h"
#include "Data/Players/PlayerData.h"
#include "Model/Readers/CardReader.h"
#include "Model/Readers/Totals.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/log.h"

namespace {

constexpr int kEleven = 11, kMostStars = 3, kDrawnCard = 1;

// The keys are written out because the capitals of some differ from the members', as in
// "atkKongQiu" and AtkKongqiu, and JSON names are case-sensitive.
constexpr FieldOf<MatchStatisticsVo> kStatistics[] = {{"atkKongQiu", &MatchStatisticsVo::mAtkKongqiu},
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
constexpr FieldOf<Card> kPlayer[] = {FIELDS(Card, PlayerId, Level, Star, Position)};
constexpr FieldOf<Card> kState[] = {FIELDS(Card, Gradation, Wound), {"status", &Card::mZhuangTai}};
constexpr FieldOf<MatchJinqiuVo> kGoal[] = {FIELDS(MatchJinqiuVo, Type, Time, PlayerId)};

// Splits a line at its commas: "12,305,7,9,4" gives the time 12, the text 305, the player 7 and
// the args 9 and 4. A shorter line leaves the later fields at their defaults.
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

// The response only has the player's id and a few values. The rest comes from the tables.
Ref<Card> cardOf(const Json::Value& entry) {
  auto card = make<Card>();
  read(*card, entry, kPlayer);
  Card base;
  PlayerData::getInstance()->getPlayerInfoById(card->getPlayerId(), base);
  ::copy(*card, base, cardFields::kLooks);
  card->setHonourStar(card->getStar());
  ClubInfoVo club;
  PlayerClub::getInstance()->getPlayerClubById(card->getPlayerId(), club);
  card->setClubName(club.getClubName());
  return card;
}

}  // namespace

bool MatchModel::isMissing(const Json::Value& object, const char* name) {
  // get() returns 0 for an absent member, so one comparison covers both cases. An empty list, an
  // empty string and null are of other types and count as present.
  return !object.isObject() || object.get(name, 0) == 0;
}

bool MatchModel::require(const Json::Value& object, std::initializer_list<const char*> names) {
  for (const char* name : names)
    if (isMissing(object, name)) {
      logInfo("the data of the match has no \"%s\"", name);
      return fail();
    }
  return true;
}

// ---- data for the scripts

void MatchModel::giveToScripts(const Json::Value& more) {
  // This is a copy, so the additions don't change the stored response. The members of "more" are
  // written last and replace those of the same name.
  Json::Value whole = answer();
  whole["matchTypeName"] = getLuaMatchTypeName();
  for (const std::string& name : more.getMemberNames()) whole[name] = more[name];
  setLuaMatchData(compactJson(whole) + "\n");
  setLuaMatchStatus(1);
}

bool MatchModel::isForScripts(const Json::Value& data, const Json::Value& more) {
  // isNativeOnly wins over the response: the scripts don't get the match even if the status is 1.
  // After false, the handler has to read the match itself.
  if (isNativeOnly || integer(data, "luaMatchStatus") != 1) return false;
  giveToScripts(more);
  return true;
}

// Has to be called before the user's team gets its new totals, since it reads the present ones.
// The experience is passed as text, the level as a number.
Json::Value MatchModel::teamBefore(int matchId) {
  const TeamInfoVo& team = user().teamInfo;
  Json::Value more;
  more["matchId"] = matchId;
  more["oldLevel"] = team.getLevel();
  more["oldTotalExp"] = std::to_string(team.getExperience());
  return more;
}

// ---- the match

void MatchModel::readHead(const Json::Value& log) {
  // The prefix is a std::string because two plain literals can't be added; "atk" and "Score" give
  // "atkScore".
  for (const auto& [team, side] : {std::pair(&home, std::string("atk")), {&away, "def"}}) {
    team->score = integer(log, side + "Score");
    team->icon = integer(log, side + "Icon");
    team->uid = text(log, side + "Uid");
    team->teamName = text(log, side + "Name");
  }
  gains.stars = integer(log, "star");
}

void MatchModel::readSweptScore(const Json::Value& data) {
  home.score = integer(data, "atkScore");
  away.score = integer(data, "defScore");
  // lead() uses both scores, so they are set first. 5:1 is a lead of 4, cut to 3 stars; 2:1 gives
  // 1 star.
  gains.stars = static_cast<int>(std::min<long long>(lead(), kMostStars));
}

bool MatchModel::readPlayback(const Json::Value& data) {
  if (!require(data, {"matchLog"})) return false;
  const Json::Value& log = member(data, "matchLog");
  readHead(log);
  return parseMatchLog(log) && require(data, {"statistics"}) && parseStatistics(member(data, "statistics"));
}

bool MatchModel::parseMatchLog(const Json::Value& log) {
  if (isMissing(log, "list")) return fail("fff");  // the message has no meaning
  int place = -1;
  for (const Json::Value& entry : list(log, "list")) {
    ++place;
    auto round = make<RoundVo>();
    round->setRoundId(integer(entry, "id"));
    round->setRoundType(integer(entry, "type"));
    if (round->getRoundType() < 0 || round->getRoundType() > 2) {
      logInfo("entry %d of the match log was left out: its type %d is unknown", place, round->getRoundType());
      continue;
    }
    for (const Json::Value& line : list(entry, "list")) round->actions.push_back(actionOf(text(line)));
    if (round->actions.empty())
      logInfo("entry %d of the match log was left out: it has no actions", place);
    else
      rounds.set(round->getRoundId(), round);
  }
  return true;
}

bool MatchModel::parseStatistics(const Json::Value& from) {
  statistics = make<MatchStatisticsVo>();
  read(*statistics, from, kStatistics);
  // A match without goals needs an empty list: [] passes, while an absent member or the number 0
  // fails.
  if (isMissing(from, "goalList")) return fail();
  for (const Json::Value& entry : list(from, "goalList")) {
    auto goal = make<MatchJinqiuVo>();
    read(*goal, entry, kGoal);
    statistics->goals.push_back(goal);
  }
  return true;
}

// ---- the teams

void MatchModel::readPlayers(MatchSide& team, const Json::Value& players, Eleven form) {
  team.players.clear();
  team.hasPlayers = true;
  int place = 0;
  for (const Json::Value& entry : players) {
    // ++place only runs if inOrder is set. It then gives 1 to 11, and a twelfth entry ends the
    // loop. Otherwise place stays 0 and the card's position is the key, with no limit on the
    // number of entries.
    if (form.inOrder && ++place > kEleven) break;
    const Ref<Card> card = cardOf(entry);
    if (form.withState) read(*card, entry, kState);
    if (!member(entry, "number").isNull()) card->setNumber(integer(entry, "number"));
    team.players.set(form.inOrder ? place : card->getPosition(), card);
  }
}

void MatchModel::readEleven(MatchSide& team, const Json::Value& lineup, Eleven form) {
  team.formation = integer(lineup, "formatId");
  readPlayers(team, list(lineup, "playerList"), form);
}

bool MatchModel::readOpponent(const Json::Value& data, const char* name, Eleven form) {
  if (!require(data, {name}) || !require(member(data, name), {"playerList"})) return false;
  readEleven(away, member(data, name), form);
  return true;
}

void MatchModel::takeComputersEleven(int lineupId) {
  PlayerBattleVo lineup;
  PvePlayer::getInstance()->getPvePlayers(lineupId, lineup);
  away.formation = lineup.getFormationId();
  away.players.clear();
  int place = 0;
  for (const Card& player : lineup.players) {
    // Counted before the test, so that an empty slot still takes up its position: the ids 5, 0, 8
    // fill the positions 1 and 3.
    ++place;
    if (player.getPlayerId()) away.players.set(place, make<Card>(player));
  }
}

// ---- the gains

void MatchModel::readTotals(const Json::Value& team) {
  gains.newLevel = integer(team, "level");
  const TeamInfoVo& present = user().teamInfo;
  // A total that the response leaves out is taken from the user's team, so the result shows the
  // present value instead of 0.
  gains.newTotal = totalIn(team, "experience") ? number(team, "experience") : present.getExperience();
  gains.totalCoin = totalIn(team, "coin") ? number(team, "coin") : present.getCoin();
  gains.tili = totalIn(team, "tili").value_or(present.getTili());
}

void MatchModel::readPay(const Json::Value& data) {
  // The amounts at the top level are what the match has earned, those in "teaminfo" are totals.
  // With 500 here and 12500 there, coin becomes 500 and totalCoin 12500.
  gains.coin = integer(data, "coin");
  gains.experience = integer(data, "experience");
  gains.boss = integer(data, "bossStatus");
  readTotals(member(data, "teaminfo"));
}

void MatchModel::readAwards(const Json::Value& awards) {
  Dictionary<GoodsExVo> all;
  parseCommonAward(awards, all);
  gains.drops.clear();
  // The list shares the goods with the local dictionary, and its Refs keep them alive after that
  // is gone.
  for (auto [place, goods] : all) gains.drops.push_back(Ref<GoodsExVo>(&goods));
}

void MatchModel::readCards(const Json::Value& cards) {
  Ref<Card> drawn;
  gains.cards.clear();
  for (const Json::Value& entry : cards) {
    const Ref<Card> card = cardOf(entry);
    PlayerUtil::getInstance()->getPlayerInitData(*card, false);
    // The drawn card is held back and put in front at the end, wherever the list has it: A, B
    // (drawn), C become B, A, C.
    if (integer(entry, "type") == kDrawnCard)
      drawn = card;
    else
      gains.cards.push_back(card);
  }
  if (drawn) gains.cards.insert(gains.cards.begin(), drawn);
}
