/*
 * Unpacks the magazine's main response into a new infoVo, and stores the results of interviews and
 * the goods for the ranks in the model itself. Tables translate the response's names where they
 * differ from the members. The main response is read list by list, because its dictionaries use
 * different keys: a player's id, a position, a skill type or a gift's id.
 */
#include "Model/Trades/SpecialMagazine/SpecialMagazineModle.h"

#include "Model/Readers/Balances.h"

namespace {

constexpr FieldOf<SpecialMaganizeVo> kMagazine[] = {FIELDS(SpecialMaganizeVo, Status, CountDown, EditStatus),
                                                    {"curPlayer", &SpecialMaganizeVo::mCurPlayerId},
                                                    {"curPopularity", &SpecialMaganizeVo::mCurProfile},
                                                    {"interviewNum", &SpecialMaganizeVo::mProfileCount},
                                                    {"costDiamond", &SpecialMaganizeVo::mOneDiamond},
                                                    {"manyTimesCostDiamond", &SpecialMaganizeVo::mTenDiamond}};
constexpr FieldOf<SMProVo> kAward[] = {FIELDS(SMProVo, Id, SkillType, Vip), {"upperLimit", &SMProVo::mStatus}};
// Status has another source and meaning here than in kAward: there it is filled from "upperLimit",
// here from "receiveStatus".
constexpr FieldOf<SMGiftVo> kPopularityGift[] = {
    FIELDS(SMGiftVo, Id), {"popularity", &SMGiftVo::mScore}, {"receiveStatus", &SMGiftVo::mStatus}};
// Two tables fill the same type from different entries. A club on the cover names its player by
// "maxPlayer" and "maxPopularity" and brings Uid, Desc and the picture; a listed club brings
// PlayerId and PlayerName, but none of those three.
constexpr FieldOf<SMRankVo> kCoverClub[] = {FIELDS(SMRankVo, Rank, Channel, Sid, Uid, Desc, AcademyStatus, Icon),
                                            {"name", &SMRankVo::mTeamName},
                                            {"maxPlayer", &SMRankVo::mPlayerId},
                                            {"maxPopularity", &SMRankVo::mPropfile}};
constexpr FieldOf<SMRankVo> kListedClub[] = {FIELDS(SMRankVo, Rank, Channel, Sid, PlayerId, PlayerName),
                                             {"name", &SMRankVo::mTeamName},
                                             {"popularity", &SMRankVo::mPropfile}};

}  // namespace

void SpecialMagazineModle::onGetActivityInfoCb(const Json::Value& data) {
  // Returns before infoVo is made, so it stays null unless an earlier response has filled it.
  if (!data.isObject()) return;
  infoVo = make<SpecialMaganizeVo>();
  read(*infoVo, data, kMagazine);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  for (const Json::Value& player : list(data, "playerList"))
    infoVo->popularityDic.set(integer(player, "playerId"), make<Box<int>>(integer(player, "popularity")));

  // Shared by the base and the special awards. It leaves the key to the caller, since the first
  // are stored by position and the second by skill type. The key "awrads" has to match the
  // response letter for letter.
  const auto readAward = [](const Json::Value& entry) {
    const auto award = make<SMProVo>();
    read(*award, entry, kAward);
    parseCommonAward(list(entry, "awrads"), award->awardDic);
    return award;
  };
  int place = 0;
  for (const Json::Value& entry : list(data, "baseInterviewAwadsList"))
    infoVo->baseAwardDic.set(place++, readAward(entry));
  for (const Json::Value& entry : list(data, "specialInterviewAwadsList")) {
    const Ref<SMProVo> award = readAward(entry);
    infoVo->specialAwardDic.set(award->getSkillType(), award);
  }
  for (const Json::Value& entry : list(data, "popAwardVoList")) {
    const auto gift = make<SMGiftVo>();
    read(*gift, entry, kPopularityGift);
    parseCommonAward(list(entry, "awrads"), gift->awardDic);
    infoVo->giftDic.set(gift->getId(), gift);
  }
  readList(infoVo->rankDic, list(data, "rankList"), kCoverClub);
  // The vector belongs to the new infoVo, so it starts empty and takes the clubs in the order of
  // the response.
  for (const Json::Value& entry : list(data, "descRankList")) {
    infoVo->descRankArr.push_back(make<SMRankVo>());
    read(*infoVo->descRankArr.back(), entry, kListedClub);
  }
}

void SpecialMagazineModle::onInterViewCb(const Json::Value& data) {
  // A balance is stored only if one was sent, so a missing value is not taken for a count of
  // diamonds.
  if (const Json::Value& left = member(data, "diamonds"); !left.isNull()) diamondsLeft = integer(left);
  setLastAwardId(integer(data, "lastAwardId"));
  parseCommonAward(list(data, "propList"), awardDic);
}

void SpecialMagazineModle::onGetRankCb(const Json::Value& data) {
  setBaseScore(integer(data, "minPopularity"));
  // The goods lie one level below the rank: an entry with rank 3 fills the goods of the object
  // under key 3.
  for (const Json::Value& entry : list(data, "rankRespVos"))
    parseCommonAward(list(entry, "rankAwardList"), rankAwardDic.need(integer(entry, "rank")).goods);
}
