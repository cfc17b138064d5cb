/*
 * Reads the responses about the pools of honour players into the model. The pool's state gathers
 * in mainInfo, which exists from the start and is updated in place, while goods, wishes and drawn
 * players go into dictionaries of their own. Balances in team state change only with the main
 * information of the ordinary pool.
 */
#include "Model/Cards/HonourRecruit/HorPlayerRecruitModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"
#include "Util/Team/UserData.h"

// "length" is the name of the field with the bar's maximum, which differs between the two
// responses that bring a bar.
void HorPlayerRecruitModel::readLuckyBar(const Json::Value& data, const char* length) {
  mainInfo->setCurProgress(integer(data, "luckyVal"));
  mainInfo->setMaxProgress(integer(data, length));
  Dictionary<GoodsExVo> awards;
  parseCommonAward(list(data, "luckyAward"), awards);
  // Without a prize in the response, the former one stays.
  if (GoodsExVo* first = awards.at(0)) mainInfo->luckyAward = Ref(first);
}

void HorPlayerRecruitModel::onGetMainInfoCb(const Json::Value& data) {
  static constexpr FieldOf<HorRecruitMainVo> kPool[] = {{"diamond", &HorRecruitMainVo::mDiamondNum},
                                                        {"num", &HorRecruitMainVo::mSurplus},
                                                        {"legendProp", &HorRecruitMainVo::mLegendNum},
                                                        {"guideStatus", &HorRecruitMainVo::mDesireTip}};
  read(*mainInfo, data, kPool);
  // pool_ was set by getMainInfo when the request was sent. For another pool the number stays in
  // mainInfo and does not touch the club's diamonds.
  if (pool_ == Ordinary) storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  readLuckyBar(data, "maxLuckyVal");
  mainInfo->setCouponNum(integer(member(data, "cardProp"), "num"));
  mainInfo->setConsumeOne(integer(member(member(data, "oneCost"), "originProp"), "num"));
  mainInfo->setConsumeTen(integer(member(member(data, "tenCost"), "originProp"), "num"));
  parseCommonAward(list(data, "returnAward"), mainInfo->returnAward);
}

void HorPlayerRecruitModel::onGetTimesPrizeCb(const Json::Value& data) {
  parseCommonAward(list(data, "awardList"), goodsDic);
  readLuckyBar(data, "maxNum");
}

// The names are in the order of HorRecruitDesireVo::Kind, so teamPlayer is stored under 1,
// worldPlayer under 2 and neutralPlayer under 3. Both reading and choosing wishes end here, and
// each replaces all three entries.
void HorPlayerRecruitModel::onDesiresCb(const Json::Value& data) {
  int kind = HorRecruitDesireVo::OwnClub;
  for (const char* name : {"teamPlayer", "worldPlayer", "neutralPlayer"}) {
    const auto desire = make<HorRecruitDesireVo>();
    desire->setClubType(kind);
    desire->setAddPlayerId(integer(data, name));
    desireDic.set(kind++, desire);
  }
}

void HorPlayerRecruitModel::onRecruitCardCb(const Json::Value& data) {
  static constexpr FieldOf<HorRecruiPlayerVo> kDrawn[] = {{"type", &HorRecruiPlayerVo::mPlayerType},
                                                          {"playerId", &HorRecruiPlayerVo::mPlayerId},
                                                          {"highlight", &HorRecruiPlayerVo::mHighlightType}};
  if (hasList(data, "playerList")) user().setHpSyncFlag(1);
  readList(playerArray, list(data, "playerList"), kDrawn);
  parseCommonAward(list(data, "propList"), goodsDic);
}
