#pragma once
#include "Model/Leagues/Ladder/MatchedLadderModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Clock/SecondsLeft.h"

// The ladder. While a season is running, it shows the player's rank and score and the button for a match; afterwards
// the result.
class MatchesLadderLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestMainInfo();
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
  void offerMatch(const std::string& title, const std::string& text);
  void requestBuyCount();
  void onBuyCountCb(MatchedLadderModel& model);
  void startMatch();
  void matchCb();

  LadderMainInfo info_;
  long long countedAt_ = 0;  // server time up to which regained matches are counted
  SecondsLeft seasonLeft_;
  int chartPage_ = 1;
  Widget* page_ = nullptr;
  Ref<CommonTimer> timer_;           // kept when a page is replaced
  Weak<TextView> count_, recovery_;  // on the match page
  Pending<MatchedLadderModel> request_;
};
