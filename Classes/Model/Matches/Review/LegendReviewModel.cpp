/*
 * Turns the three responses of the legend review into fresh records. Each handler replaces its
 * record before reading, so lists from an earlier response can't mix with new ones, and the first
 * two also pass the user's diamonds on to the shared balances.
 */
#include "Model/Matches/Review/LegendReviewModel.h"

#include "Model/Readers/Balances.h"

namespace {

constexpr FieldOf<LegendReviewVo> kReview[] = {FIELDS(LegendReviewVo, Remaining, Desc, AwardAdd, PriCouNum, PriDiaNum,
                                                      PriContin, SenCouNum, SenDiaNum, SenContin, FightNum, CouponNum,
                                                      Znb)};
constexpr FieldOf<LRBadgeVo> kBadge[] = {FIELDS(LRBadgeVo, Id, Type, Status, IsFirst)};
constexpr FieldOf<LRSectionVo> kRun[] = {FIELDS(LRSectionVo, UserIn, StarNum, CleanNum, CanClean)};
constexpr FieldOf<LRNodeVo> kBarrier[] = {FIELDS(LRNodeVo, Id, Name, StarNum, UserStar, StartStatus)};
constexpr FieldOf<LRSectionDetailVo> kNextMatch[] = {FIELDS(LRSectionDetailVo, UserIn, StarNum, Diamond, Sweep)};

}  // namespace

void LegendReviewModel::onMainInfoCb(const Json::Value& data) {
  mainInfoVo = make<LegendReviewVo>();
  read(*mainInfoVo, data, kReview);
  // LegendReviewVo has no member for the diamonds that the user owns; they go to the team's
  // balances.
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  readList(mainInfoVo->badgeList, member(data, "badgeList"), kBadge);
}

void LegendReviewModel::onSectionInfoCb(const Json::Value& data) {
  sectionVo = make<LRSectionVo>();
  read(*sectionVo, data, kRun);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  readList(sectionVo->barrierList, member(data, "barrierList"), kBarrier);
}

void LegendReviewModel::onSectionDetailCb(const Json::Value& data) {
  sectionDetailVo = make<LRSectionDetailVo>();
  // Here the diamonds stay in the record, and the team's balances aren't touched.
  read(*sectionDetailVo, data, kNextMatch);
  // The elements are plain numbers, not objects, so no table is used. The order of the response is
  // kept.
  for (const Json::Value& one : list(data, "additionList")) sectionDetailVo->additionList.push_back(integer(one));
  for (const Json::Value& one : list(data, "driveList")) sectionDetailVo->driveList.push_back(integer(one));
}
