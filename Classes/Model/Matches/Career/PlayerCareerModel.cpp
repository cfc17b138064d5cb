#include "Model/Matches/Career/PlayerCareerModel.h"

void PlayerCareerModel::onCategoryInfoCb(const Json::Value& data) {
  constexpr Field kCategory[] = {
      FIELDS(PlayerCareerCategoryResultVo, Id, Star, NeedStar, EliteStatus, EliteStar, DiamondCount)};
  setCategoryId(integer(data, "categoryId"));
  categoryResultDic.clear();
  readList(categoryResultDic, list(data, "categoryList"), kCategory, &PlayerCareerCategoryResultVo::mId);
}

void PlayerCareerModel::onMatchInfoCb(const Json::Value& data) {
  constexpr Field kMatch[] = {FIELDS(PlayerCareerMatchResultVo, MatchId, Star, Count, ResetCount, TotalResetCount)};
  constexpr Field kState[] = {FIELDS(PlayerCareerModel, AwardStatus, EliteStatus, EliteAwardStatus, EliteOpenStatus,
                                     NextEliteStatus, Star, NeedStar, EliteStar)};
  read(*this, data, kState);
  matchResultDic.clear();
  eliteMatchResultDic.clear();
  readList(matchResultDic, list(data, "matchList"), kMatch, &PlayerCareerMatchResultVo::mMatchId);
  readList(eliteMatchResultDic, list(data, "eliteMatchList"), kMatch, &PlayerCareerMatchResultVo::mMatchId);
}
