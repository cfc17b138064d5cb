#pragma once
#include "Data/Records/TeamRecords.h"
#include "Model/Readers/AchieveRanks.h"

// A level of the equipment collection, with its reward.
struct EquipAchieveLevelVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(std::string, Name)
  FIELD(int, Collect)  // points needed
  FIELD(int, Status)   // 0 not reached, 1 to be claimed, 2 claimed
  Dictionary<GoodsExVo> propDic;
};

// Requests about the club's collection of equipment. The caller updates the team state.
class EquipAchieveModle : public AchieveRanksModel {
 public:
  static constexpr int kAllHeld = 0;  // position id that activates all positions whose pieces are held

  FIELD(int, Collect)  // points
  FIELD(int, CurDot)   // number of activated positions; TotleDot is the number of all positions
  FIELD(int, TotleDot)
  FIELD(std::string, Pre)  // percent, without the sign
  FIELD(int, AwardStatus)  // 1: a level's reward can be claimed

  Dictionary<GoodsExVo> awardDic;
  Dictionary<EquipAchieveLevelVo> levelDic;
  // Keys are "kind-set-position". Pos1 is the position, Active its state.
  TextDictionary<EquipAchieveProVo> positionDic;

  bool getMainInfo(Call<> done) { return post(2242, &EquipAchieveModle::onGetMainInfoCb, done); }
  bool getAward(int id, Call<> done) { return post(2243, {{"id", id}}, &EquipAchieveModle::onGetAwardCb, done); }
  bool getAchieveItemInfo(int type, Call<> done) {
    return post(2244, {{"type", type}}, &EquipAchieveModle::onGetAchieveItemInfoCb, done);
  }
  bool activeEquip(int type, int id, Call<> done) {
    return post(2245, {{"type", type}, {"id", id}}, &EquipAchieveModle::onGetAchieveItemInfoCb, done);
  }
  bool getRankInfo(int type, Call<> done) {
    return post(2246, {{"type", type}}, &EquipAchieveModle::onGetRankInfoCb, done, Asking);
  }
  bool getLevelInfo(Call<> done) { return post(2247, &EquipAchieveModle::onGeLevelInfoCb, done); }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onGetAwardCb(const Json::Value& data) { parseCommonAward(member(data, "awardList"), awardDic); }
  void onGetAchieveItemInfoCb(const Json::Value& data);
  void onGeLevelInfoCb(const Json::Value& data);
};
