/*
 * Keeps the counters, the bosses, a boss's ranking and the rewards of the green training up to
 * date from the server's responses. onCommonCb is the central reader: the main page uses it
 * directly, buying challenges passes it the whole response, and claiming a reward passes it the
 * nested "mainInfo". A change to its keys therefore affects three commands.
 */
#include "Model/Grounds/GreenTrain/GreenTrainModel.h"

#include "Model/Readers/Balances.h"

void GreenTrainModel::onCommonCb(const Json::Value& data) {
  static constexpr FieldOf<GreenTrainInfoVo> kCounters[] = {{"remainNum", &GreenTrainInfoVo::mCurTimes},
                                                            {"totalNum", &GreenTrainInfoVo::mTotalTimes},
                                                            {"activityTime", &GreenTrainInfoVo::mTimeStr},
                                                            {"buyStatus", &GreenTrainInfoVo::mIsCanBuy},
                                                            {"buyDiamond", &GreenTrainInfoVo::mZuanCost}};
  static constexpr FieldOf<GreenTrainBossVo> kBoss[] = {FIELDS(GreenTrainBossVo, Name),
                                                        {"desc", &GreenTrainBossVo::mBossDes},
                                                        {"bossId", &GreenTrainBossVo::mId},
                                                        {"icon", &GreenTrainBossVo::mClub},
                                                        {"curValue", &GreenTrainBossVo::mCurProgress},
                                                        {"sumValue", &GreenTrainBossVo::mMaxProgress},
                                                        {"awardStatus", &GreenTrainBossVo::mHadGift}};
  hasInfo = true;
  read(info, data, kCounters);
  const Json::Value& bosses = list(data, "bossList");
  readList(bossDic, bosses, kBoss);
  // Rewards are matched to bosses by index, so bossDic must keep the places of the response: the
  // boss at 2 gets the "awardList" of bosses[2].
  for (auto [place, boss] : bossDic)
    parseCommonAward(list(bosses[static_cast<int>(place)], "awardList"), boss.awardDic);
}

void GreenTrainModel::onGetRankInfoCb(const Json::Value& data) {
  static constexpr FieldOf<GreenTrainRankVo> kRow[] = {FIELDS(GreenTrainRankVo, Rank, Uid),
                                                       {"icon", &GreenTrainRankVo::mClubId},
                                                       {"val", &GreenTrainRankVo::mJinDu},
                                                       {"name", &GreenTrainRankVo::mUserName}};
  setMyJinDu(integer(data, "val"));
  for (const Json::Value& entry : list(data, "rankList")) {
    const auto row = make<GreenTrainRankVo>();
    read(*row, entry, kRow);
    parseCommonAward(list(entry, "propList"), row->awardDic);
    // The row is stored under the rank that the server sent, not under its place in the list, so
    // it has to be read first.
    rankDic.set(row->getRank(), row);
  }
}

void GreenTrainModel::onBuyTimesCb(const Json::Value& data) {
  onCommonCb(data);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void GreenTrainModel::onGetPrizeCb(const Json::Value& data) {
  // The main page's values are optional here; without them the counters and bosses stay as they
  // were, and only the rewards are read.
  if (const Json::Value& main = member(data, "mainInfo"); main.isObject()) onCommonCb(main);
  parseCommonAward(list(data, "propList"), prizeDic);
}
