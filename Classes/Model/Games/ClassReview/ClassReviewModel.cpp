/*
 * Reads the progress in the classic matches and the list of awards. The first answer is read into
 * the one object behind categoryInfo, so a Ref taken earlier sees the new state; the second builds
 * awards with their goods, keyed by id.
 */
#include "Model/Games/ClassReview/ClassReviewModel.h"

void ClassReviewModel::onGetCategoryInfoCb(const Json::Value& data) {
  static constexpr FieldOf<WorldCupCategoryVo> kInfo[] = {
      FIELDS(WorldCupCategoryVo, MatchCategoryId, MatchCount, AwardStatus)};
  static constexpr FieldOf<CRCateGoryListVo> kCategory[] = {FIELDS(CRCateGoryListVo, Id, Icon, Name, Status)};
  static constexpr FieldOf<CRMatchListVo> kMatch[] = {FIELDS(CRMatchListVo, CategoryId, Number, Icon, Desc, HomeName,
                                                             VisitingName, Param, UserStatus, MatchStatus,
                                                             HomeCountryId, VisitingCountryId)};
  static constexpr FieldOf<CRCompleteVo> kComplete[] = {FIELDS(CRCompleteVo, CategoryId, CountryId)};
  WorldCupCategoryVo& info = *categoryInfo;
  read(info, data, kInfo);
  readList(info.categoryDic, list(data, "categoryList"), kCategory);
  readList(info.matchDic, list(data, "matchList"), kMatch);
  // Here awardList holds goods directly, whereas in onGetAwardListCb the same key holds awards
  // that have their goods in propList.
  parseCommonAward(member(data, "awardList"), info.awardDic);
  readList(info.completeDic, list(data, "completeCountry"), kComplete);
}

void ClassReviewModel::onGetAwardListCb(const Json::Value& data) {
  static constexpr FieldOf<CRAwardListVo> kAward[] = {FIELDS(CRAwardListVo, Id, Name, UserNum, NeedNum, AwardStatus)};
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto award = make<CRAwardListVo>();
    read(*award, entry, kAward);
    parseCommonAward(member(entry, "propList"), award->propDic);
    awardListDic.set(award->getId(), award);
  }
}
