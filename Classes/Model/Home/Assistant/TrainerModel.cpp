/*
 * Sends the trainer's job and stores the responses about it. The main info fills the offer, the
 * state of the job and the preview of awards together, while starting a job refreshes only its
 * state and the diamonds. The preview also has a request of its own, and the main info calls that
 * request's handler, so both fill awardDic in the same way.
 */
#include "Model/Home/Assistant/TrainerModel.h"

#include "Model/Readers/Balances.h"

namespace {

// These fields belong to the model itself, which is why the handlers pass *this to read().
constexpr FieldOf<TrainerModel> kTrainerState[] = {FIELDS(TrainerModel, MatchStatus, MatchTime, AwardStatus)};
constexpr FieldOf<TrainerLegendVo> kTrainerLegend[] = {FIELDS(TrainerLegendVo, OpenStatus, MaxMatchId, Diamond)};
constexpr FieldOf<TrainerHaoMenVo> kTrainerHaoMen[] = {
    FIELDS(TrainerHaoMenVo, OpenStatus, DiamondZero, DiamondOne, MatchBoss, Inspire, MatchWin)};
constexpr FieldOf<TrainerEuroCupVo> kTrainerEuroCup[] = {
    FIELDS(TrainerEuroCupVo, OpenStatus, MatchCount, MaxMatchCount, BuyCount, MaxBuyCount, MatchDiamond)};
constexpr FieldOf<TrainerPeakVo> kTrainerPeak[] = {FIELDS(TrainerPeakVo, OpenStatus, Diamond)};
constexpr FieldOf<HelpTrainMatchVo> kTrainerJob[] = {FIELDS(HelpTrainMatchVo, RichFamily, EventCount, MatchBoss,
                                                            Inspire, Europe, EuropeType, MatchCount, TeamClimbingTower,
                                                            Peak)};

// The two arrays don't fit the field table. A purchase with count 2 and diamond 50 becomes
// buyPrices[2] = 50; if a count occurs twice, the later price wins.
void readTrainerEuroCup(TrainerEuroCupVo& cup, const Json::Value& from) {
  read(cup, from, kTrainerEuroCup);
  for (const Json::Value& type : list(from, "openList")) cup.openTypes.push_back(integer(type));
  for (const Json::Value& purchase : list(from, "buyList"))
    cup.buyPrices[integer(purchase, "count")] = integer(purchase, "diamond");
}

}  // namespace

// All nine choices are sent every time, so a mode that isn't chosen goes out with its stored value
// instead of being left out.
Parameters TrainerModel::parametersOf(const HelpTrainMatchVo& job) {
  return {{"richFamily", job.getRichFamily()},
          {"eventCount", job.getEventCount()},
          {"matchBoss", job.getMatchBoss()},
          {"inspire", job.getInspire()},
          {"europe", job.getEurope()},
          {"europeType", job.getEuropeType()},
          {"matchCount", job.getMatchCount()},
          {"teamClimbingTower", job.getTeamClimbingTower()},
          {"peak", job.getPeak()}};
}

void TrainerModel::onGetMainInfoCb(const Json::Value& data) {
  read(*this, data, kTrainerState);
  onGetPreviewAwardCb(data);
  // Here "diamond" is the fee for each chosen mode, so it must not reach storeBalances() as it
  // does after a start.
  offer.fee = integer(data, "diamond");
  read(offer.legendInfo, member(data, "teamClimbingTower"), kTrainerLegend);
  read(offer.haoMenInfo, member(data, "richFamily"), kTrainerHaoMen);
  readTrainerEuroCup(offer.euroCupInfo, member(data, "europe"));
  read(offer.peakInfo, member(data, "peak"), kTrainerPeak);
  read(offer.lastRequest, member(data, "reqVo"), kTrainerJob);
}

// In this response "diamond" is the club's new balance.
void TrainerModel::onGetSweepCb(const Json::Value& data) {
  read(*this, data, kTrainerState);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

// The goods are grouped by the section's "type". A section whose "propList" is not an array is
// skipped before need(), so it leaves awardDic untouched.
void TrainerModel::onGetPreviewAwardCb(const Json::Value& data) {
  for (const Json::Value& section : list(data, "awardList"))
    if (const Json::Value& goods = member(section, "propList"); goods.isArray())
      parseCommonAward(goods, awardDic.need(integer(section, "type")));
}
