/*
 * Reads the responses of the world ranking: the list of clubs with the player's own standing,
 * worships, spars and shown matches, and the awards by rank. Balances go into the user's team data
 * through storeBalances, while gains and the opponent's data stay in the model for the result
 * screen. Spars and shown matches share readGains.
 */
#include "Model/Leagues/WorldRank/WorldRankModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"
#include "Model/Readers/Totals.h"
#include "Util/Team/UserData.h"

void WorldRankModel::onGetRankListCb(const Json::Value& data) {
  static constexpr FieldOf<WorldRankVo> kClub[] = {
      FIELDS(WorldRankVo, Icon, Level, Name, Rank, Type, Zhanli, Score, Front, Back),
      {"uid", &WorldRankVo::mUidString},
      {"mid", &WorldRankVo::mMiddle}};
  static constexpr FieldOf<WorldRankSelfVo> kStanding[] = {FIELDS(WorldRankSelfVo, Rank, WorshipCount, WorshipTime),
                                                           {"getScore", &WorldRankSelfVo::mHDScore}};
  // The message "fff" has no meaning.
  if (!hasList(data, "list") || !member(data, "myInfo").isObject()) return void(fail("fff"));
  // A response without a season counts as season 1.
  standing.setSeason(member(data, "season").isNull() ? 1 : integer(data, "season"));
  standing.setSettlement(integer(data, "settlementTime"));
  standing.setRemainingTime(integer(data, "remainingTime"));
  // Safe to index, as the check above has made sure that "myInfo" is an object. Its "getScore"
  // goes into HDScore; the score itself is a balance and is stored by the next line.
  read(standing, data["myInfo"], kStanding);
  storeBalances(data["myInfo"], {FIELDS(TeamInfoVo, Score)});
  for (const Json::Value& entry : data["list"]) {
    // The count is the next key, so the clubs stay in the server's order and needn't have distinct
    // ranks.
    WorldRankVo& club = clubs.need(clubs.count());
    read(club, entry, kClub);
    // Must follow read, which sets UidString: of "3-1207" only 1207 is kept as Uid. Requests about
    // a club take the uid as a string.
    club.setUid(UserData::parseUid(club.getUidString()));
    readList(club.honours, list(entry, "honorList"), kHonourInfo, &HonourInfoVo::mId);
  }
}

void WorldRankModel::onWorshipCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Score)}); }

void WorldRankModel::readGains(const Json::Value& data) {
  gains.activityNum = integer(data, "activityNum");
  gains.points = integer(data, "addScore");
  away.nickName = text(data, "nickName");
  readAwards(list(data, "propList"));
}

// Serves a single spar as well as a series of them, so both responses have the same form.
void WorldRankModel::onWorldRankQieCuoCb(const Json::Value& data) {
  constexpr const char* kScore = "socre";  // the server's spelling
  storeBalances(data, {{kScore, &TeamInfoVo::mScore}, FIELDS(TeamInfoVo, Jingli)});
  readSweptScore(data);
  readGains(data);
}

void WorldRankModel::onWorldRankMatchCb(const Json::Value& data) {
  // Set before the check for scripts, so it's there in either case. If the response has no total,
  // the team's present value is used.
  gains.jingli = totalIn(data, "jingli").value_or(user().teamInfo.getJingli());
  if (isForScripts(data)) return;
  readGains(data);
  away.privilege = integer(data, "privilege");
  away.leagueRank = integer(data, "leagueRank");
  // The order matters: the playback is read only after the opponent was read and "propList" was
  // found.
  if (readOpponent(data, "oppPlayerList") && require(data, {"propList"})) readPlayback(data);
}

void WorldRankRewardModel::onGetRewardListCb(const Json::Value& data) {
  static constexpr FieldOf<WorldRankAwardVo> kBand[] = {FIELDS(WorldRankAwardVo, Id, LastRank, TopRank)};
  // Null means that there are no awards and leaves the loop without a pass; any other value that
  // isn't an array is a failure.
  if (!data.isArray() && !data.isNull()) return void(fail());
  for (const Json::Value& entry : data) {
    const auto band = make<WorldRankAwardVo>();
    read(*band, entry, kBand);
    parseCommonAward(member(entry, "propList"), band->goods);
    awards.set(band->getId(), band);
  }
}
