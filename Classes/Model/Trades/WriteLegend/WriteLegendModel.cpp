#include "Model/Trades/WriteLegend/WriteLegendModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Totals.h"

namespace {

using Info = WriteLegendMainInfoVo;
constexpr FieldOf<Info> kReached[] = {{"level", &Info::mCurLevel},
                                      {"curExperience", &Info::mCurJindu},
                                      {"nextExperience", &Info::mCurMaxJindu},
                                      {"lvStatus", &Info::mIsMaxLevel},
                                      {"legendSoul", &Info::mSoulNum}};
constexpr FieldOf<Info> kTerms[] = {{"countDown", &Info::mRemainingTime},
                                    {"singleCost", &Info::mOneConsume},
                                    {"manyTimesCost", &Info::mTenConsume},
                                    {"maxAddLegendSoul", &Info::mCurBuChonNum},
                                    {"maxLegendSoul", &Info::mMaxBuChonNum}};
constexpr FieldOf<Info> kBought[] = {{"maxAddLegendSoul", &Info::mCurBuChonNum}};
constexpr FieldOf<WriteLegendStageVo> kStage[] = {FIELDS(WriteLegendStageVo, Id, Name),
                                                  {"status", &WriteLegendStageVo::mCurState},
                                                  {"level", &WriteLegendStageVo::mNeedLevel}};

}  // namespace

void WriteLegendModel::readLists(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "lvAwardList")) {
    const auto stage = make<WriteLegendStageVo>();
    read(*stage, entry, kStage);
    parseCommonAward(list(entry, "awrads"), stage->goods);
    stageDic.set(stageDic.count(), stage);
  }
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto prize = make<FootballPrizeVo>();
    prize->setPrizeNum(integer(entry, "num"));
    parseCommonAward(list(entry, "awrads"), prize->propDic);
    boxDic.set(boxDic.count(), prize);
  }
}

void WriteLegendModel::onGetMainInfoCb(const Json::Value& data) {
  read(*mainInfoVo, data, kTerms);
  read(*mainInfoVo, data, kReached);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  readLists(data);
}

void WriteLegendModel::onLotteryPrizeCb(const Json::Value& data) {
  parseCommonAward(list(data, "propList"), prizeDic);
  readLists(data);
  read(*mainInfoVo, data, kReached);
  soulsLeft = totalIn(data, "legendSoul");
}

void WriteLegendModel::onBuyChipsCb(const Json::Value& data) {
  read(*mainInfoVo, data, kBought);
  soulsLeft = totalIn(data, "legendSoul");
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}
