#pragma once
#include <optional>

#include "Model/Readers/CoachReader.h"
#include "Net/BaseModel.h"

// Requests for the club's coaches: their list, their positions and their development. A transfer or a reset also
// changes the coaches in the team state.
class CoachModel : public BaseModel {
 public:
  // Numbers of items left after a request; empty if the response lacks them.
  std::optional<int> num;                             // spare cards, after an evolution or an awakening
  std::optional<int> awakeNum;                        // awakening items
  std::optional<int> formatPropNum1, formatPropNum2;  // the two materials for a study
  FIELD(int, LuaMatchStatus)
  Dictionary<CoachListVo> coachListDic;              // by coach id
  Dictionary<GoodsExVo> costPropDic, returnPropDic;  // results of a transfer, by index
  Dictionary<GoodsExVo> resetPropDic;

  bool getCoachList(Call<> done) { return post(1212, &CoachModel::onCoachListCb, done); }
  void takeCoachList() const;  // replaces the coaches in the team state

  bool coachEvolve(int coachId, Call<> done) {
    return post(1213, {{"coachId", coachId}}, &CoachModel::onCoachEvolveCb, done);
  }
  bool coachBattle(int coachId, int positionId, Call<> done) {
    return post(1214, {{"coachId", coachId}, {"positionId", positionId}}, done);
  }
  bool coachForamtSelect(int coachId, int position, int formatId, Call<> done) {
    return post(1934, {{"coachId", coachId}, {"position", position}, {"formatId", formatId}}, done);
  }
  bool coachForamtStudy(int coachId, int position, Call<> done) {
    return post(1935, {{"coachId", coachId}, {"position", position}}, &CoachModel::onCoachForamtStudyCb, done);
  }
  bool coachForamtReset(int coachId, int position, int formatId, Call<> done) {
    return post(1937, {{"coachId", coachId}, {"position", position}, {"formatId", formatId}},
                &CoachModel::onCoachForamtResetCb, done);
  }
  bool coachNewTransfer(int sourceId, int targetId, int optionNum, Call<> done) {
    return post(2167, {{"sourceId", sourceId}, {"targetId", targetId}, {"optionNum", optionNum}},
                &CoachModel::onCoachNewTransferCb, done);
  }
  bool coachAwake(int coachId, Call<> done) {
    return post(2258, {{"coachId", coachId}}, &CoachModel::onCoachAwakeCb, done);
  }
  bool coachReset(int coachId, int reduceStar, int reduceAwaken, Call<> done) {
    return post(2302, {{"coachId", coachId}, {"reduceStar", reduceStar}, {"reduceAwaken", reduceAwaken}},
                &CoachModel::onCoachResetCb, done);
  }

 private:
  void onCoachListCb(const Json::Value& data);
  void onCoachEvolveCb(const Json::Value& data);
  void onCoachForamtStudyCb(const Json::Value& data);
  void onCoachForamtResetCb(const Json::Value& data);
  void onCoachNewTransferCb(const Json::Value& data);
  void onCoachAwakeCb(const Json::Value& data);
  void onCoachResetCb(const Json::Value& data);
};
