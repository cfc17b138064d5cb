#pragma once
#include "Model/Countries/EuroCup/CseuLadderModel.h"
#include "Scenes/Countries/Shared/CupLadderLayer.h"

extern const CupLadderKind kEuroLadder;

// The ladder of the euro cup. Before a match the players' stamina and injuries are checked.
class CsLadderLayer : public CupLadderWith<CseuLadderModel> {
 public:
  CsLadderLayer() : CupLadderWith(kEuroLadder) {}
  void onEnter() override;

 private:
  void gzBtnCallback() override;
  void jiangliBtnCallback() override;

  void buildPage(Page page) override;
  void buildSelectPage();
  void buildRunningPage();
  void buildResultPage();
  void updatePage(Page page) override;
  void updateWinner();

  void randomBtnCallback() { request_.ask(this, &CsLadderLayer::checkTiliCb, &CseuLadderModel::checkTili, true); }
  void checkTiliCb(CseuLadderModel& model);
  void searchOpponent();
  void requestChallenge();
  void xuepinBtnCallback();
  void requestXuepin();
  void xuepinCb(CseuLadderModel& model);

  Button* xuepin_ = nullptr;  // only on the running page
  Widget* winner_ = nullptr;  // only on the page of results
};
