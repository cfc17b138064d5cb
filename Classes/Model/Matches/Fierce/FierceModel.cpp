/*
 * Reads the responses of the fierce challenge through tables that tie JSON keys to record members.
 * Home information fills one state record with its levels and the team's positions, a sweep
 * refreshes a part of that same record, and awards, goods and friends go to dictionaries of their
 * own. A table needs an explicit key where the server's name differs from the member's.
 */
#include "Model/Matches/Fierce/FierceModel.h"

#include "Model/Readers/Balances.h"

namespace {

using Home = FierceHomeVo;
using Side = FiercePlayerVo;
constexpr FieldOf<Home> kHome[] = {FIELDS(Home, MatchStatus, ActivityTime, MaxCount, Count, Win, Fail, MatchCount,
                                          MaxMatchCount, InspireCount, MaxInspireCount, HelpDiamond, MatchingTime,
                                          MatchTime, AwardStatus, LastMatchStatus, HelpStatus, CostDiamond),
                                   {"inspireStatus", &Home::mInspireSatus}};
// A sweep's response renews just these fields of the home record; the rest keep the values of the
// last home response.
constexpr FieldOf<Home> kSwept[] = {FIELDS(Home, Count, CostDiamond, AwardStatus)};
constexpr FieldOf<FierceLevelVo> kLevel[] = {FIELDS(FierceLevelVo, Id, PlotId, Name, Desc, PreDesc, OpenStatus),
                                             {"allWinStatus", &FierceLevelVo::mFinishStatus}};
constexpr FieldOf<FierceUserMatchVo> kPairing[] = {FIELDS(FierceUserMatchVo, Type, MatchStatus)};
// One entry of the response holds both sides of a pairing in flat keys, told apart by their
// prefix, so it is read once with each table. Only the home side has a star status, which ends up
// in SuperStar.
constexpr FieldOf<Side> kHomeSide[] = {{"homeUid", &Side::mUid},     {"homeName", &Side::mName},
                                       {"homeIcon", &Side::mIcon},   {"homeFw", &Side::mFw},
                                       {"homeMf", &Side::mMf},       {"homeDf", &Side::mDf},
                                       {"homeScore", &Side::mScore}, {"homeStatus", &Side::mSuperStar}};
constexpr FieldOf<Side> kAwaySide[] = {{"visitingUid", &Side::mUid},    {"visitingName", &Side::mName},
                                       {"visitingIcon", &Side::mIcon},  {"visitingFw", &Side::mFw},
                                       {"visitingMf", &Side::mMf},      {"visitingDf", &Side::mDf},
                                       {"visitingScore", &Side::mScore}};
constexpr FieldOf<FierceFriendVo> kFriend[] = {
    FIELDS(FierceFriendVo, Uid, TeamName, Icon, Level, Fw, Mf, Df, Count, MaxCount, MatchStatus)};
constexpr FieldOf<FierceAwardVo> kTierAward[] = {FIELDS(FierceAwardVo, Type, AwardStatus)};

}  // namespace

void FierceModel::homeInfoCb(const Json::Value& data) {
  read(home, data, kHome);
  readList(home.levelDic, list(data, "matchList"), kLevel);
  for (const Json::Value& entry : list(data, "userMatchList")) {
    // The current count serves as the next key, so in an empty dictionary the entries get 0, 1 and
    // 2 in the order of the response.
    FierceUserMatchVo& pairing = home.userMatchDic.need(home.userMatchDic.count());
    read(pairing, entry, kPairing);
    read(*pairing.home, entry, kHomeSide);
    read(*pairing.away, entry, kAwaySide);
  }
}

void FierceModel::awardInfoCb(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "awardList")) {
    FierceAwardVo& award = awardDic.need(awardDic.count());
    read(award, entry, kTierAward);
    parseCommonAward(list(entry, "propList"), award.propDic);
  }
}

void FierceModel::getAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), rewardDic); }

void FierceModel::friendListCb(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "friendList")) {
    FierceFriendVo& other = friendDic.need(friendDic.count());
    read(other, entry, kFriend);
    readList(other.honourDic, list(entry, "honorList"), kHonourInfo, &HonourInfoVo::mId);
  }
}

void FierceModel::saodangCb(const Json::Value& data) {
  read(home, data, kSwept);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  parseCommonAward(list(data, "awardList"), rewardDic);
}
