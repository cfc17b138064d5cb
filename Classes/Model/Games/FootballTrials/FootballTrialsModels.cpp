/*
 * Keeps the state of the football trials and the goods that a shot wins. The state answer goes
 * straight to onCommonCb; the answer to a shot has the winnings at its top level and the state
 * nested in mainInfo, which is handed to the same method.
 */
#include "Model/Games/FootballTrials/FootballTrialsModels.h"

#include "Model/Readers/Balances.h"

void FootballTrialsModels::onCommonCb(const Json::Value& data) {
  using Info = FootballMainInfo;
  static constexpr FieldOf<Info> kInfo[] = {
      FIELDS(Info, CountDown, ChallengeDiamond, AutoDiamond, AutoNum, Morale, Text, Line, Position, FreeStatus)};
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  // A new object is filled each time, so no prizes of the earlier state remain in awardDic, whose
  // keys count up from 0.
  mainInfo = make<Info>();
  read(*mainInfo, data, kInfo);
  parseCommonAward(member(data, "moraleAward"), mainInfo->moraleAwardDic);
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto prize = make<FootballPrizeVo>();
    prize->setPrizeNum(integer(entry, "num"));
    prize->setVip(integer(entry, "vip"));
    parseCommonAward(member(entry, "propList"), prize->propDic);
    mainInfo->awardDic.set(mainInfo->awardDic.count(), prize);
  }
}

void FootballTrialsModels::onTrialsStickCb(const Json::Value& data) {
  setPrizeDes(text(data, "text"));
  for (const char* awards : {"moraleAward", "propList"}) {
    Dictionary<GoodsExVo> goods;
    parseCommonAward(member(data, awards), goods);
    // With the count as key, the goods for morale and those of the shot follow one another: from
    // empty, one and then two goods get keys 0, 1 and 2.
    for (auto [place, one] : goods) stickAwardDic.set(stickAwardDic.count(), Ref(&one));
  }
  if (const Json::Value& info = member(data, "mainInfo"); info.isObject()) onCommonCb(info);
}
