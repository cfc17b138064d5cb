#pragma once
#include "Model/Leagues/Ladder/MatchedLadderModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The ladder: while a season runs, the standing and the way to a match; after it, the result.
class MatchesLadderLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onMainInfoCb(MatchedLadderModel& model);
  void newPage();
  void createMatchPage(const MatchedLadderModel& season);
  void createResultPage(const LadderResultVo& result);
  void addAction(const char* key, const Tap& tap);
  void showCount();
  void regain();

  void openStore();
  void openRanks();
  void openRules();
  void addBtnCallback();
  void pipeiBtnCallback();
  void requestBuyCount();
  void onBuyCountCb(MatchedLadderModel& model);
  void startMatch();
  void matchCb();

  LadderMainInfo info_;
  long long countedAt_ = 0;  // the time that its matches are known for
  int chartPage_ = 1;
  Widget* page_ = nullptr;
  Weak<TextView> count_, recovery_;  // of the match page
  Pending<MatchedLadderModel> request_;
};
