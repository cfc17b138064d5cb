#pragma once
#include "Data/Records/CountAwardVo.h"
#include "Model/Readers/DrawRanks.h"
#include "Net/BaseModel.h"

// Requests for a draw with twelve prizes. Its two editions differ in what a draw costs, and in their commands.
class ActivityBashenModel : public BaseModel {
 public:
  enum Edition { Bashen = 1, Universe = 2 };  // Bashen costs diamonds, Universe the score of recharges
  enum Phase { Drawing = 1, Result = 2 };
  enum Draw { Single = 1, Ten = 2 };
  static constexpr int kUnknown = -1;

  FIELD(int, RemainingType)  // a value of Phase
  FIELD(int, RemainingTime)  // seconds left of this phase
  FIELD(std::string, FirstName)
  FIELD(int, TeamRank)
  FIELD(int, MatchCount)                   // number of draws already made
  FIELD(int, FreeCount)                    // number of free draws left
  FIELD(int, FreeDiamond)                  // price of one draw
  FIELD(int, TenDiamond)                   // price of ten draws
  FIELD(int, LeftScore)                    // score of recharges left; kUnknown: the response to a draw has none
  FIELD(int, TargetId)                     // the prize of a single draw, 1 to 12
  Dictionary<CountAwardVo> countAwardDic;  // by id
  Dictionary<GoodsExVo> firstAwardDic, shootAwardDic, lingquAwardDic;
  Dictionary<GoodsExVo> propDic;     // by position on the board, 1 to 12
  Dictionary<BashenRankVo> rankDic;  // by rank

  bool getBashenInfo(Edition edition, Call<> done) {
    return post(edition == Universe ? 2254 : 1124, &ActivityBashenModel::onGetBashenInfoCb, done);
  }
  // Draws once or ten times. The response sets the club's diamonds, or its score, without the goods that were won.
  bool getBashenShoot(Edition edition, Draw draw, Call<> done) {
    const int type = draw;
    return edition == Universe ? post(2255, {{"type", type}}, &ActivityBashenModel::onScoreShootCb, done)
                               : post(1125, {{"type", type}}, &ActivityBashenModel::onDiamondShootCb, done);
  }
  bool getBashenLingqu(Edition edition, int id, Call<> done) {
    return post(edition == Universe ? 2256 : 1126, {{"id", id}}, &ActivityBashenModel::onGetBashenLingquCb, done);
  }
  bool getBashenRank(Edition edition, Call<> done) {
    return post(edition == Universe ? 2257 : 1127, &ActivityBashenModel::onGetBashenRankCb, done, Asking);
  }

 private:
  void onGetBashenInfoCb(const Json::Value& data);
  void onScoreShootCb(const Json::Value& data);
  void onDiamondShootCb(const Json::Value& data);
  void readShoot(const Json::Value& data);
  void onGetBashenLingquCb(const Json::Value& data);
  void onGetBashenRankCb(const Json::Value& data);
};
