// The functions by which the match scripts read data of the game.
#include "Base/ConfigInfo.h"
#include "Data/Campaigns/MatchesLegendMatch.h"
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Data/Campaigns/PvePlayer.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Data/Club/UserLevel.h"
#include "Data/Competitions/TactialAdvanceData.h"
#include "Data/Lineup/TacticsInfo.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/SkillData.h"
#include "Scenes/Matches/Show/LuaHelp.h"
#include "Scenes/Matches/Show/MatchUtil.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"
#include "engine/script/values.h"

namespace {

using Card = PlayerInstanceVo;

// The lists below choose which members the scripts get to see. put() makes the key from the
// member's name, so SkillId2 is sent as "skillId2". Removing an entry removes the key from the
// script's table.
constexpr FieldOf<TacticsVo> kTactic[] = {FIELDS(TacticsVo, Id, Name, Desc, Type, Restrain, Restrained, AddPosition,
                                                 Icon, Prop, PositionDesc, FormationDesc, AddType1, AddValue1, AddType2,
                                                 AddValue2, AddType3, AddValue3)};
// Entries in braces are for members whose name differs from the key that is sent: "addValue1" is
// read from mAddValueType1.
constexpr FieldOf<SkillVo> kSkill[] = {
    FIELDS(SkillVo, Id, Name, Desc, Icon, Type, TypeRate, Rate, LevelLimit, Action, AddType),
    {"addValue1", &SkillVo::mAddValueType1},
    {"addValue2", &SkillVo::mAddValueType2},
    {"addValue3", &SkillVo::mAddValueType3}};
constexpr FieldOf<TeamInfoVo> kTeam[] = {
    FIELDS(TeamInfoVo, TeamName, NickName, Club, Level, Experience, Privilege, LeagueRank, GuildStatus),
    {"formationId", &TeamInfoVo::mformationId},
    {"vipLevel", &TeamInfoVo::mVip}};
constexpr FieldOf<Card> kCard[] = {FIELDS(Card, PlayerId, Level, Star, SelfPosition, Image, SkillId1, SkillId2,
                                          SkillId3, Name, Club, ClubAdd, Legend, CommentBase, BattleId)};
constexpr FieldOf<Card> kPlace[] = {FIELDS(Card, Position, Status, SkinId, Number)};  // a card's state in a lineup
constexpr FieldOf<Card> kPerson[] = {FIELDS(Card, Sex, Road), {"honourStatus", &Card::mHonourStaus}};
// Sends the base value under the key "zonghe" for players that come from the game's tables. The
// team's own cards use getZonghe() instead.
constexpr FieldOf<Card> kReport[] = {{"zonghe", &Card::mCommentBase}};

// The member pointers are typed for BaseObject, so one function can read different classes of
// records. A list must only be used with a record of the class it was made for, which tableOf()
// ensures through Fields<R>.
void put(Json::Value& table, const BaseObject& record, std::span<const Field> fields) {
  for (const Field& field : fields)
    std::visit(
        [&]<class T>(T BaseObject::*place) {
          // Json::Value has a constructor for Int64, but a plain long long can be ambiguous where
          // Int64 is another type.
          if constexpr (std::is_same_v<T, long long>)
            table[memberName(field.name)] = Json::Int64(record.*place);
          else
            table[memberName(field.name)] = record.*place;
        },
        field.place);
}

// Merges several lists into one table, from left to right, so a key in a later list replaces the
// same key of an earlier one. Starting with objectValue yields an object instead of null even if
// the lists are empty.
template <class R, class... F>
Json::Value tableOf(const R& record, const F&... fields) {
  Json::Value table{Json::objectValue};
  (put(table, record, Fields<R>(fields).list()), ...);
  return table;
}

Json::Value getTasticInfoById(int id) {
  TacticsVo tactic;
  TacticsInfo::getInstance()->getTacticsInfoById(id, tactic);
  return tableOf(tactic, kTactic);
}

Json::Value getSkillInfoById(int id) {
  SkillVo skill;
  SkillData::getInstance()->getSkillDataById(id, skill);
  return tableOf(skill, kSkill);
}

Json::Value getTeamInfo() {
  Json::Value team = tableOf(user().teamInfo, kTeam);
  // The uid is not part of teamInfo and is added from the user's data.
  team["teamUid"] = user().getUid();
  return team;
}

bool getCrossServerChamStatus(const std::string& team) { return user().getCrossServerChamStatus(team); }

// The array's index is the position in the lineup.
Json::Value lineup(int formation, const Json::Value& players) {
  Json::Value table;
  table["formationId"] = formation;
  table["playerList"] = players;
  return table;
}

Json::Value getTeamBattlePlayer() {
  Json::Value players{Json::arrayValue};
  for (auto [key, card] : clubSquad().lineup()) {
    // The position becomes an array index below, so anything outside 1 to 11 has to be skipped.
    // This also leaves out cards that are not in the starting eleven.
    if (card.getPosition() < 1 || card.getPosition() > 11) continue;
    Json::Value player = tableOf(card, kCard, kPlace);
    // For academy cards the scripts get the image's number as the player's id. This has to follow
    // tableOf(), which has written the card's own id under the same key.
    if (card.getAcademyId() > 0) player["playerId"] = card.getImage();
    player["honourStatus"] = card.getHonourStaus();
    player["academyId"] = Json::Int64(card.getAcademyId());
    player["zonghe"] = card.getZonghe();
    // Cards may come in any order, since position 3 goes to index 2 directly. A position without a
    // card leaves a null in the array if a higher one is taken.
    players[card.getPosition() - 1] = player;
  }
  return lineup(user().teamInfo.getformationId(), players);
}

Json::Value computerLineup(int id) {
  PlayerBattleVo battle;
  PvePlayer::getInstance()->getPvePlayers(id, battle);
  Json::Value players{Json::arrayValue};
  for (const Card& card : battle.players) {
    Json::Value player = tableOf(card, kCard, kPlace, kReport);
    // Replaces the number from kPlace by the place in the list. The size is read before the player
    // is appended, so the first gets 0 + 1 = 1.
    player["number"] = players.size() + 1;
    players.append(player);
  }
  return lineup(battle.getFormationId(), players);
}

Json::Value getCareerPveOppPlayer(int matchId) {
  // The opponent of a career match depends on the user's own club as well as on the match.
  const int club = user().teamInfo.getClub();
  return computerLineup(PlayerCareerMatch::getInstance()->getMatchPlayerId(club, matchId));
}
Json::Value getLegendPveOppPlayer(int matchId) {
  return computerLineup(MatchesLegendMatch::getInstance()->getMatchPlayerId(matchId));
}

Json::Value getPlayerInfoById(int id) {
  Card card;
  card.setPlayerId(id);
  PlayerData::getInstance()->getPlayerInfoById(id, card);
  // Set after the lookup, so that the scripts get level 1 whatever the lookup has written.
  card.setLevel(1);
  return tableOf(card, kCard, kPerson, kReport);
}

// Combines two records: the tactical one gives the id, position, skill and base value, the player
// table the rest, such as the name. The setters follow both lookups, so that the tactical values
// win.
Json::Value getTacticalPlayer(int id) {
  Card tactical, card;
  tactical.setPlayerId(id);
  TactialAdvanceData::getInstance()->getTacticalPlayerInfoById(id, tactical);
  PlayerData::getInstance()->getPlayerInfoById(id, card);
  card.setPlayerId(tactical.getPlayerId());
  card.setLevel(1);
  card.setStar(1);
  card.setHonourStaus(1);
  card.setSelfPosition(tactical.getSelfPosition());
  card.setSkillId1(tactical.getHonourSkill());
  card.setCommentBase(tactical.getCommentBase());
  Json::Value player = tableOf(card, kCard, kPerson, kReport);
  // The tactical record sets one skill only. The other two keys would still carry values from the
  // player table, so they are taken out.
  player.removeMember("skillId2");
  player.removeMember("skillId3");
  return player;
}

Json::Value getLevelMinMaxExp(int level) {
  Json::Value range;
  range["min"] = Json::Int64(UserLevel::getInstance()->getLevelMinExp(level));
  range["max"] = Json::Int64(UserLevel::getInstance()->getLevelMaxExp(level));
  return range;
}

Json::Value getReportMatchInfo() {
  MatchUtil& match = *MatchUtil::getInstance();
  Json::Value info;
  info["matchType"] = match.getMatchType();
  info["matchGroup"] = match.getMatchGroup();
  info["matchLevel"] = match.getMatchLevel();
  info["matchWeek"] = match.getMatchWeek();
  info["fall"] = match.getFall();
  info["fromType"] = match.getFromType();
  // The values can be fetched once per report: they are copied first and then reset, so a second
  // call gets the reset state.
  match.resetInfo();
  return info;
}

std::string getDownloadPath() { return ConfigInfo::getInstance()->getDownloadDir(); }
int getHelpStep() { return user().getHelpStep(); }
int getAuditFlag() { return AuditUtil::getInstance()->getAuditFlag(); }
int getResFlag() { return AuditUtil::getInstance()->getResFlag(); }
// A skin of 0 or less gives type 0 without a lookup.
int getPlayerSkinType(int skin) { return skin > 0 ? PlayerUtil::getInstance()->getPlayerSkinType(skin) : 0; }

int getHelpDataByLevel(int level) {
  const HelpLevelOpenVo* step = level > 0 ? CommonOpenLevel::getInstance()->getAllLevelOpenDic().at(level) : nullptr;
  // 0 is the answer both for a level below 1 and for a level without an entry.
  return step ? step->getType() : 0;
}
Json::Value getHelpDescByLevel(int level) {
  Json::Value help;
  // The key is present in any case; for a level below 1 its text is empty.
  help["helpDesc"] = level > 0 ? CommonOpenLevel::getInstance()->getLevelDesc(level) : "";
  return help;
}
int getHelpOpenLevelByType(int type) { return type > 0 ? CommonOpenLevel::getInstance()->getOpenLevelByType(type) : 0; }

}  // namespace

// Offers a function under its own C++ name, so renaming one of them also changes the name that
// scripts have to call.
#define OFFER(name) script::offer(state, #name, name)

void LuaHelp::offerQueries(lua_State* state) {
  OFFER(getDownloadPath);
  OFFER(getTasticInfoById);
  OFFER(getSkillInfoById);
  OFFER(getTeamInfo);
  OFFER(getCrossServerChamStatus);
  OFFER(getTeamBattlePlayer);
  OFFER(getCareerPveOppPlayer);
  OFFER(getLegendPveOppPlayer);
  OFFER(getTacticalPlayer);
  OFFER(getLevelMinMaxExp);
  OFFER(getPlayerInfoById);
  OFFER(getHelpStep);
  OFFER(getAuditFlag);
  OFFER(getResFlag);
  OFFER(getPlayerSkinType);
  OFFER(getReportMatchInfo);
  OFFER(getHelpDataByLevel);
  OFFER(getHelpDescByLevel);
  OFFER(getHelpOpenLevelByType);
}
