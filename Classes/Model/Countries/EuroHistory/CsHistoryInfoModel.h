#pragma once
#include "Data/Campaigns/CsEuroCupHistoryCategory.h"
#include "Net/BaseModel.h"

// The club's way through the history of the euro cup: its categories, each with its matches.
class CsHistoryInfoModel : public BaseModel {
 public:
  enum Status { None = 0, UnderWay = 1 };
  FIELD(int, BuyCount)       // challenges bought so far
  FIELD(int, MatchCount)     // challenges left
  FIELD(int, BuyDiamond)     // for one more
  FIELD(int, CurCategoryId)  // the one under way, else the last open one
  FIELD(int, CurMatchId)     // 0: the first one
  FIELD(int, MatchStatus)
  Dictionary<CsEuroCupHistoryCategoryVo> categoryDic;  // by id; of the matches only the scores

  bool getHistoryInfo(Call<> done) { return post(1371, &CsHistoryInfoModel::onGetHistoryInfoCb, done, Asking); }
  bool csGloryStar(int categoryId, Call<> done) { return post(1372, {{"categoryId", categoryId}}, done); }
  bool csBuyGloryCount(Call<> done) { return post(1376, &CsHistoryInfoModel::onCsBuyGloryCountCb, done); }

 private:
  void onGetHistoryInfoCb(const Json::Value& data);
  void onCsBuyGloryCountCb(const Json::Value& data);
};
