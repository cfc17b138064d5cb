/*
 * Unpacks the answers about the chapters and about the matches of one chapter, each time replacing
 * the dictionaries of the previous answer.
 */
#include "Model/Matches/Career/PlayerCareerModel.h"

void PlayerCareerModel::onCategoryInfoCb(const Json::Value& data) {
  constexpr FieldOf<PlayerCareerCategoryResultVo> kCategory[] = {
      FIELDS(PlayerCareerCategoryResultVo, Id, Star, NeedStar, EliteStatus, EliteStar, DiamondCount)};
  setCategoryId(integer(data, "categoryId"));
  categoryResultDic.clear();
  readList(categoryResultDic, list(data, "categoryList"), kCategory, &PlayerCareerCategoryResultVo::mId);
}

void PlayerCareerModel::onMatchInfoCb(const Json::Value& data) {
  constexpr FieldOf<PlayerCareerMatchResultVo> kMatch[] = {
      FIELDS(PlayerCareerMatchResultVo, MatchId, Star, Count, ResetCount, TotalResetCount)};
  // These members belong to the model itself: they are filled from the top level of the answer.
  constexpr FieldOf<PlayerCareerModel> kState[] = {FIELDS(PlayerCareerModel, AwardStatus, EliteStatus, EliteAwardStatus,
                                                          EliteOpenStatus, NextEliteStatus, Star, NeedStar, EliteStar)};
  read(*this, data, kState);
  // Cleared first, so that the matches of a chapter read before don't remain among the new ones.
  matchResultDic.clear();
  eliteMatchResultDic.clear();
  readList(matchResultDic, list(data, "matchList"), kMatch, &PlayerCareerMatchResultVo::mMatchId);
  readList(eliteMatchResultDic, list(data, "eliteMatchList"), kMatch, &PlayerCareerMatchResultVo::mMatchId);
}
