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
  static constexpr int kClosed = 0, kToPlay = 1, kWon = 2, kLost = 3;  // for the chosen side
  FIELD(int, CategoryId)
  FIELD(int, Number)
  FIELD(int, Icon)
  FIELD(std::string, Desc)
  FIELD(std::string, HomeName)
  FIELD(std::string, VisitingName)
  FIELD(int, Param)       // what the chosen side gains, in percent
  FIELD(int, UserStatus)  // the chosen side: 0 none, 1 home, 2 visiting
  FIELD(int, MatchStatus)
  FIELD(int, HomeCountryId)
  FIELD(int, VisitingCountryId)
};

// A country that has been played to the end.
struct CRCompleteVo : BaseObject {
  FIELD(int, CategoryId)
  FIELD(int, CountryId)
};

struct CRAwardListVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, NeedNum)
  FIELD(int, UserNum)
  FIELD(int, AwardStatus)  // 0 not reached, 1 ready, 2 taken
  Dictionary<GoodsExVo> propDic;
};

// How far a club is with the classic matches.
struct WorldCupCategoryVo : BaseObject {
  FIELD(int, MatchCategoryId)                // 0: none is chosen
  FIELD(int, MatchCount)                     // how many it may still choose
  FIELD(int, AwardStatus)                    // 1: an award waits
  Dictionary<CRCateGoryListVo> categoryDic;  // these by place
  Dictionary<CRMatchListVo> matchDic;        // of the chosen category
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
