#pragma once
#include "Model/Leagues/WorldRank/WorldRankModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class BashenTimer;

// The world ranking around the player's club. For each club the server says whether the player may worship it,
// challenge it for its rank, or spar with it for points.
class MatchesWorldRankLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addFoot();
  void onGetRankList(WorldRankModel& model);
  void showOwnRow();
  void showRow(Widget& row, size_t index);
  void updateFoot();

  void checkClubBattle(size_t index);
  void worshipCallback(size_t index);
  void onWorshipCb();
  void challengeCallback(size_t index);
  void qiecuoCallback(size_t index);
  void spar(int times);
  void onQiecuoCb(WorldRankModel& model);
  void rankStoreBtnCallback();
  void rankRewordBtnCallback();

  std::vector<Ref<WorldRankVo>> clubs_;
  bool needUpdateList_ = true, hasWorshipped_ = false;
  ServerStamp loadedState_;  // when the list was loaded
  std::string sparPartner_;
  RowList* rows_ = nullptr;
  Label *season_ = nullptr, *points_ = nullptr, *energy_ = nullptr;
  Node* energyIcon_ = nullptr;
  BashenTimer* timer_ = nullptr;
  Pending<WorldRankModel> request_;
};
