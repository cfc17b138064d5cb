#pragma once
#include "Net/BaseModel.h"

struct CRCateGoryListVo : BaseObject {
  static constexpr int kOpen = 0, kEnded = 2;
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, Icon)
  FIELD(int, Status)
};

struct CRMatchListVo : BaseObject {
  // Values of MatchStatus. kWon and kLost are the result of the chosen side.
  static constexpr int kClosed = 0, kToPlay = 1, kWon = 2, kLost = 3;
  FIELD(int, CategoryId)
  FIELD(int, Number)
  FIELD(int, Icon)
  FIELD(std::string, Desc)
  FIELD(std::string, HomeName)
  FIELD(std::string, VisitingName)
  FIELD(int, Param)       // change of the chosen side's strength in percent
  FIELD(int, UserStatus)  // side that the player has chosen; 0: none, 1: home, 2: visiting
  FIELD(int, MatchStatus)
  FIELD(int, HomeCountryId)
  FIELD(int, VisitingCountryId)
};

// A country whose matches in a category the club has completed.
struct CRCompleteVo : BaseObject {
  FIELD(int, CategoryId)
  FIELD(int, CountryId)
};

struct CRAwardListVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, NeedNum)
  FIELD(int, UserNum)
  FIELD(int, AwardStatus)  // 0: not reached, 1: can be claimed, 2: claimed
  Dictionary<GoodsExVo> propDic;
};

// The club's progress in the classic matches.
struct WorldCupCategoryVo : BaseObject {
  FIELD(int, MatchCategoryId)  // 0: no category is chosen
  FIELD(int, MatchCount)       // number of categories that the club can still choose
  FIELD(int, AwardStatus)      // 1: an award can be claimed
  // The next four dictionaries have the indexes of the response as keys.
  Dictionary<CRCateGoryListVo> categoryDic;
  Dictionary<CRMatchListVo> matchDic;  // matches of the chosen category
  Dictionary<GoodsExVo> awardDic;
  Dictionary<CRCompleteVo> completeDic;
};

class ClassReviewModel : public BaseModel {
 public:
  FIELD(int, Param)
  Ref<WorldCupCategoryVo> categoryInfo = make<WorldCupCategoryVo>();
  Dictionary<CRAwardListVo> awardListDic;  // by id
  Dictionary<GoodsExVo> lingquAwardDic;

  bool getCategoryInfo(Call<> done) { return post(1839, &ClassReviewModel::onGetCategoryInfoCb, done); }
  bool selectCategory(int categoryId, Call<> done) { return post(1840, {{"categoryId", categoryId}}, done); }
  bool selectCountry(int userStatus, Call<> done) {
    return post(1841, {{"userStatus", userStatus}}, &ClassReviewModel::onSelectCountryCb, done);
  }
  bool getAwardList(Call<> done) { return post(1843, &ClassReviewModel::onGetAwardListCb, done); }
  bool lignquAward(int awardId, Call<> done) {
    return post(1844, {{"awardId", awardId}}, &ClassReviewModel::onLingquAwardCb, done);
  }

 private:
  void onGetCategoryInfoCb(const Json::Value& data);
  void onSelectCountryCb(const Json::Value& data) { setParam(integer(data, "param")); }
  void onGetAwardListCb(const Json::Value& data);
  void onLingquAwardCb(const Json::Value& data) { parseCommonAward(member(data, "awardList"), lingquAwardDic); }
};
