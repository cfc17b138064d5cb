#pragma once
#include "Net/BaseModel.h"
#include "engine/base/text.h"

// A pane of the board, or what a full line wins.
struct BinguTableVo : BaseObject {
  static constexpr int kDrawn = 1;      // a pane's status
  enum Award { Ready = 0, Taken = 1 };  // an award's; any other: not yet won
  FIELD(int, Row)                       // of awards: 5 for those of the columns and of the diagonal
  FIELD(int, Col)                       // of awards: 5 for those of the rows and of the diagonal
  FIELD(int, AwardId)
  FIELD(int, Num)  // what is printed on the pane
  FIELD(int, Status)
  Dictionary<GoodsExVo> propDic;
};

using BinguTable = Dictionary<BinguTableVo, std::string>;  // by binguPlace()
inline std::string binguPlace(int row, int col) { return formatted("%d_%d", row, col); }

struct FourYearBingoVo : BaseObject {
  FIELD(int, CountDown)  // seconds
  FIELD(int, Num)        // tickets
  FIELD(std::string, OwnNum)
  FIELD(int, LastRow)  // of the pane that was hit last
  FIELD(int, LastCol)
  FIELD(int, Status)  // 1: there is something to do
  BinguTable paneDic, awardDic;
};

// What a draw has brought. The numbers are joined by "-".
struct BinguDrawVo : BaseObject {
  FIELD(std::string, CurNumStr)
  FIELD(std::string, TotalNumStr)
  FIELD(int, Ticket)
  FIELD(int, LastRow)  // -1: no pane was hit
  FIELD(int, LastCol)
  std::vector<std::string> coordinates;  // of the panes that were hit
  BinguTable awardDic;
};

class FourYearBingoModel : public BaseModel {
 public:
  FourYearBingoVo bingoVo;
  BinguDrawVo drawVo;
  Dictionary<GoodsExVo> rewardDic;

  bool getBingoInfo(int activityId, Call<> done) {
    return post(1973, {{"activityId", activityId}}, &FourYearBingoModel::paraseData, done);
  }
  bool getTrunAward(int activityId, int numbers, Call<> done) {
    return post(1974, {{"activityId", activityId}, {"drawNum", numbers}}, &FourYearBingoModel::onGetTrunAwardCb, done);
  }
  bool chongzhiBingo(int activityId, Call<> done) {
    return post(1975, {{"activityId", activityId}}, &FourYearBingoModel::paraseData, done);
  }
  bool getLingquAward(int activityId, int row, int col, Call<> done) {
    return post(1976, {{"activityId", activityId}, {"awardRow", row}, {"awardCol", col}},
                &FourYearBingoModel::onGetLingquAwardCb, done);
  }

 private:
  void paraseData(const Json::Value& data);
  void onGetTrunAwardCb(const Json::Value& data);
  void onGetLingquAwardCb(const Json::Value& data) { parseCommonAward(member(data, "propList"), rewardDic); }
};
