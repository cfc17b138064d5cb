#pragma once
#include "Net/BaseModel.h"
#include "engine/base/text.h"

// A pane of the board, or the award for a full line.
struct BinguTableVo : BaseObject {
  static constexpr int kDrawn = 1;      // Status of a drawn pane
  enum Award { Ready = 0, Taken = 1 };  // Status of an award; any other value: not won yet
  FIELD(int, Row)                       // 5 for the awards of the columns and of the diagonal
  FIELD(int, Col)                       // 5 for the awards of the rows and of the diagonal
  FIELD(int, AwardId)
  FIELD(int, Num)  // number on the pane
  FIELD(int, Status)
  Dictionary<GoodsExVo> propDic;
};

using BinguTable = Dictionary<BinguTableVo, std::string>;  // keys are made by binguPlace()
inline std::string binguPlace(int row, int col) { return formatted("%d_%d", row, col); }

struct FourYearBingoVo : BaseObject {
  FIELD(int, CountDown)  // seconds
  FIELD(int, Num)        // number of tickets
  FIELD(std::string, OwnNum)
  FIELD(int, LastRow)  // row of the pane that was hit last
  FIELD(int, LastCol)
  FIELD(int, Status)  // 1: the player can do something here
  BinguTable paneDic, awardDic;
};

// The result of a draw. The numbers are joined by "-".
struct BinguDrawVo : BaseObject {
  FIELD(std::string, CurNumStr)
  FIELD(std::string, TotalNumStr)
  FIELD(int, Ticket)
  FIELD(int, LastRow)  // -1: no pane was hit
  FIELD(int, LastCol)
  std::vector<std::string> coordinates;  // keys of the panes that were hit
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
