/*
 * Declares a campaign screen that tells the grade the user has selected from the highest one that
 * is open, and that keeps its counts, its awards and its request to the server as members.
 */
#pragma once
#include "Model/Matches/SpiritCampaign/FightSpititPveModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/SpiritCampaign/FightSpiritLevelNode.h"

// The campaign for fight spirits: a row of grades, each with its awards.
class FightSpiritPveLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  // With level_ 7, a selectLevel_ of 0 gives 7 and a selectLevel_ of 3 gives 3.
  int grade() const { return selectLevel_ > 0 ? selectLevel_ : level_; }
  void enterCb(FightSpititPveModel& model);
  void takeCounts(const FightSpititPveModel& model);
  void updateLevelInfo(Object* grade);
  void showGrade();
  void awaitRest();
  void updateAward();
  void startBtnCallback();
  void matchCb();
  void askToBuy();
  void notifyBuyMatchCount();
  void buyCountCb(FightSpititPveModel& model);

  int freeCount_ = 0, vipCount_ = 0, buyDiamond_ = 0, level_ = 0;
  int selectLevel_ = 0;  // 0: the highest open grade
  Dictionary<Dictionary<GoodsExVo>> awardDic_;
  Widget* root_ = nullptr;
  Node* awards_ = nullptr;
  ControlButton *start_ = nullptr, *left_ = nullptr, *right_ = nullptr;
  FightSpiritLevelNode* grades_ = nullptr;
  Pending<FightSpititPveModel> request_;
};
