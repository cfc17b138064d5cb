/*
 * Keeps the coaches on offer and the vouchers for senior coaches, and passes coins and diamonds on
 * to the team state. readOffers() serves a refresh directly, and the replies to entering and
 * signing after they have stored their own values.
 */
#include "Model/Staff/Coach/CoachRecruitModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Totals.h"
#include "engine/base/json.h"

void CoachRecruitModel::readOffers(const Json::Value& data) {
  static constexpr FieldOf<CoachRecruitVo> kOffer[] = {FIELDS(CoachRecruitVo, RecruitId, CoachId, CoachStatus,
                                                              CoachStar, CoachNum, NeedStarNum, BuyType, Price,
                                                              RecruitStatus)};
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  // Offers that the reply lacks disappear here, so a reply to a signing must also bring the full
  // list.
  recruitDic.clear();
  readList(recruitDic, member(data, "recrutiList"), kOffer, &CoachRecruitVo::mRecruitId);
}

void CoachRecruitModel::onEnterCb(const Json::Value& data) {
  setSeniroCost(integer(data, "usePropCount"));
  setUserTicket(integer(data, "propNum"));
  readOffers(data);
}

void CoachRecruitModel::onSignCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  readOffers(data);
}

void CoachRecruitModel::onBqZhizunCb(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "list")) zhizunArray.push_back(integer(entry, "coachId"));
}

// UserTicket and the offers keep their earlier values.
void CoachRecruitModel::onSeniorSignCb(const Json::Value& data) { ticketsLeft = totalIn(data, "property"); }
