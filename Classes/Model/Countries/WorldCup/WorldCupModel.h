#pragma once
#include "Model/Countries/WorldCup/WorldCupRecords.h"
#include "Net/BaseModel.h"

// Requests for the main page of the world cup season, its cup and its shop.
class WorldCupModel : public BaseModel {
  using Self = WorldCupModel;

 public:
  FIELD(long long, AdvancedPlayerId)  // the club's card that a purchase has changed
  FIELD(int, Score)
  FIELD(int, MallStatus)        // 1 and 3: the shop is open, 2: it will open
  FIELD(long long, RemainTime)  // when MallStatus changes, on the game clock

  // The state of the main page's entrances. 1 means "open" in fields with "Open" in their name, else "something new".
  FIELD(int, WorldClassicOpenStatus)
  FIELD(int, WorldClassicCorridorStatus)
  FIELD(int, WorldAnchorStatus)
  FIELD(int, WorldAnchorOpenStatus)
  FIELD(int, WorldWayAloneOpenStatus)
  FIELD(int, WorldWayAlone)
  FIELD(int, WorldGoldenEggOpenStatus)
  FIELD(int, WorldPuzzleOpenStatus)
  FIELD(int, TopMatchStatus)  // stage of the top match, 0 to 6
  FIELD(int, TopMatchOpenStatus)
  FIELD(int, TourOpenStatus)
  FIELD(std::string, MatchUrl)

  WorldCupMainVo worldCupMainVo;
  // The next two dictionaries have ids as keys.
  Dictionary<WorldCupTaskVo> taskDic;
  Dictionary<WorldCupPhaseVo> phaseDic;
  Dictionary<GoodsExVo> awardDic;      // goods for a task
  Dictionary<WorldCupGiftVo> giftDic;  // by index

  bool getMainInfo(Call<> done) { return post(1825, &Self::onGetMainInfoCb, done, Asking); }
  bool getPhaseAwardList(Call<> done) { return post(1826, &Self::onPhaseAwardListCb, done); }
  // The response only has the new level of the cup.
  bool lignquPhaseAward(Call<> done) { return post(1827, &Self::onLignquPhaseAwardCb, done); }
  bool getLPZList(Call<> done) { return post(1828, &Self::onGetLPZListCb, done); }
  bool goumaiLPZAward(int mallId, Call<> done) {
    return post(1829, {{"mallId", mallId}}, &Self::onGoumaiLPZAwardCb, done);
  }
  bool getTaskList(Call<> done) { return post(1830, &Self::onGetTaskListCb, done); }
  bool lingquTaskAward(int taskId, Call<> done) {
    return post(1831, {{"taskId", taskId}}, &Self::onLingquTaskAwardCb, done);
  }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onPhaseAwardListCb(const Json::Value& data);
  void onLignquPhaseAwardCb(const Json::Value& data);
  void onGetLPZListCb(const Json::Value& data);
  void onGoumaiLPZAwardCb(const Json::Value& data);
  void onGetTaskListCb(const Json::Value& data);
  void onLingquTaskAwardCb(const Json::Value& data);
};
