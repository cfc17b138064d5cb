/*
 * Reads the ranked season from one response that can describe two seasons. Two field tables map
 * differently named members to the same record type, so both seasons can be used alike.
 */
#include "Model/Qualifying/QualifyingModel.h"

namespace {

using Standing = QualifyingInfoVo;

constexpr Field kThisSeason[] = {{"matchstatus", &Standing::mMatchSatus}, {"garde", &Standing::mDan1},
                                 {"level", &Standing::mDan2},             {"round", &Standing::mSeason},
                                 {"type", &Standing::mNewSeason},         FIELDS(Standing, Star, Settlement)};
constexpr Field kLastSeason[] = {{"lastGarde", &Standing::mDan1},
                                 {"lastLevel", &Standing::mDan2},
                                 {"lastStar", &Standing::mStar},
                                 {"lastId", &Standing::mSeason}};

}  // namespace

void QualifyingModel::onGetMainInfoCb(const Json::Value& data) {
  mainInfoVo = make<QualifyingInfoVo>();
  read(*mainInfoVo, data, kThisSeason);
  parseCommonAward(member(data, "awardList"), mainInfoVo->awardDic);
  // The members about the last season are read only if "type" is 1. Otherwise lastSeasonInfoVo is
  // left untouched, so check getNewSeason() before using it.
  if (mainInfoVo->getNewSeason() != 1) return;
  lastSeasonInfoVo = make<QualifyingInfoVo>();
  read(*lastSeasonInfoVo, data, kLastSeason);
}
