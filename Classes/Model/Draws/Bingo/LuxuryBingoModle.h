#pragma once
#include <array>
#include <optional>

#include "Net/BaseModel.h"

struct LatticeVo : BaseObject {
  static constexpr int kMarked = 1;
  FIELD(int, Index)  // 1 to 25, row by row from the upper left
  FIELD(int, Value)
  FIELD(int, Status)
};

// The prize for one full line, or for a number of full lines.
struct LinePrizeVo : BaseObject {
  enum State { Ready = 1, Taken = 2 };  // any other Status: not won yet
  enum Kind { Line = 1, Sum = 2 };
  FIELD(int, Index)
  FIELD(int, Status)
  FIELD(int, Count)  // number of full lines that a sum prize needs; 0 for the prize of a line
  Dictionary<GoodsExVo> awardDic;
  Kind kind() const { return getCount() > 0 ? Sum : Line; }
};

struct LuxuryBingoVo : BaseObject {
  FIELD(int, RemainingTime)  // in seconds
  FIELD(int, BingoCount)     // number of tickets
  FIELD(int, Speed)          // number of full lines
  Dictionary<LatticeVo> latticeDic;
  Dictionary<LinePrizeVo> linePrizeDic, sumPrizeDic;  // by index
};

// The result of a roll. The lists are numbers joined by "-".
struct BinguoAwardVo : BaseObject {
  FIELD(std::string, Lattice)  // the numbers drawn
  FIELD(std::string, LinePrize)
  FIELD(std::string, SumPrize)
  FIELD(int, BingoCount)
  FIELD(int, Speed)
  Dictionary<GoodsExVo> awardDic;
};

class LuxuryBingoModle : public BaseModel {
 public:
  LuxuryBingoVo board;
  BinguoAwardVo roll;
  std::optional<int> ticketsLeft;  // after the roll; empty if the response has no number
  Dictionary<GoodsExVo> awardDic;  // goods of a claim

  bool getActivityInfo(int activityId, Call<> done) {
    return post(2269, {{"activityId", activityId}}, &LuxuryBingoModle::onGetActivityInfoCb, done);
  }
  bool getBinguo(int activityId, int tickets, Call<> done) {  // 1 or 10 tickets
    return post(2270, {{"activityId", activityId}, {"type", tickets}}, &LuxuryBingoModle::onGetBinguoCb, done);
  }
  bool getAward(int activityId, int kind, int index, Call<> done) {
    return post(2271, {{"activityId", activityId}, {"type", kind}, {"space", index}}, &LuxuryBingoModle::onGetAwardCb,
                done);
  }

 private:
  void onGetActivityInfoCb(const Json::Value& data);
  void onGetBinguoCb(const Json::Value& data);
  void onGetAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), awardDic); }
};

namespace bingo {

// Returns the five lattices of a line. Lines 1 to 5 are the rows, 6 and 12 the diagonals, 7 to 11 the columns from the
// right.
std::array<int, 5> latticesOf(int line);

}  // namespace bingo
