#pragma once
#include "Data/Campaigns/CsEuroCupHistoryCategory.h"
#include "Net/BaseModel.h"

// Requests for the club's progress in the history of the euro cup, which has categories with several matches each.
class CsHistoryInfoModel : public BaseModel {
 public:
  enum Status { None = 0, UnderWay = 1 };
  FIELD(int, BuyCount)       // number of challenges bought so far
  FIELD(int, MatchCount)     // number of challenges left
  FIELD(int, BuyDiamond)     // price of one more challenge
  FIELD(int, CurCategoryId)  // the category under way; otherwise the last one that is open
  FIELD(int, CurMatchId)     // 0: the category's first match
  FIELD(int, MatchStatus)
  Dictionary<CsEuroCupHistoryCategoryVo> categoryDic;  // by id; the matches in it only have their scores

  bool getHistoryInfo(Call<> done) { return post(1371, &CsHistoryInfoModel::onGetHistoryInfoCb, done, Asking); }
  bool csGloryStar(int categoryId, Call<> done) { return post(1372, {{"categoryId", categoryId}}, done); }
  bool csBuyGloryCount(Call<> done) { return post(1376, &CsHistoryInfoModel::onCsBuyGloryCountCb, done); }

 private:
  void onGetHistoryInfoCb(const Json::Value& data);
  void onCsBuyGloryCountCb(const Json::Value& data);
};
