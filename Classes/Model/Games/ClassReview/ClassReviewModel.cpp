#include "Model/Games/ClassReview/ClassReviewModel.h"

namespace {

template <class V>
void readByPlace(const Json::Value& entries, Dictionary<V>& records, std::span<const Field> fields) {
  for (const Json::Value& entry : entries) {
    const auto record = make<V>();
    read(*record, entry, fields);
    records.set(records.count(), record);
  }
}

}  // namespace

void ClassReviewModel::onGetCategoryInfoCb(const Json::Value& data) {
  static constexpr Field kInfo[] = {FIELDS(WorldCupCategoryVo, MatchCategoryId, MatchCount, AwardStatus)};
  static constexpr Field kCategory[] = {FIELDS(CRCateGoryListVo, Id, Icon, Name, Status)};
  static constexpr Field kMatch[] = {FIELDS(CRMatchListVo, CategoryId, Number, Icon, Desc, HomeName, VisitingName,
                                            Param, UserStatus, MatchStatus, HomeCountryId, VisitingCountryId)};
  static constexpr Field kComplete[] = {FIELDS(CRCompleteVo, CategoryId, CountryId)};
  WorldCupCategoryVo& info = *categoryInfo;
  read(info, data, kInfo);
  readByPlace(list(data, "categoryList"), info.categoryDic, kCategory);
  readByPlace(list(data, "matchList"), info.matchDic, kMatch);
  parseCommonAward(member(data, "awardList"), info.awardDic);
  readByPlace(list(data, "completeCountry"), info.completeDic, kComplete);
}

void ClassReviewModel::onGetAwardListCb(const Json::Value& data) {
  static constexpr Field kAward[] = {FIELDS(CRAwardListVo, Id, Name, UserNum, NeedNum, AwardStatus)};
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto award = make<CRAwardListVo>();
    read(*award, entry, kAward);
    parseCommonAward(member(entry, "propList"), award->propDic);
    awardListDic.set(award->getId(), award);
  }
}
