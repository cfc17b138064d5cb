#pragma once
#include "Model/Countries/Fuzion/CsFuzionModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class MatchViewModel;
class CommonTimer;
class CsFuzionEntryPop;
class CsFuzionMatchPop;
class CsFuzionInspireInfo;
class CsFuzionMatchView;
class CsFuzionWaitInfo;
class LabelCoin;

// A room of the fuzion, live: clubs come in, and then the matches of its bracket are played in three stages. The server
// decides on the stage, which is requested every few seconds. Matches of the player's club start automatically.
class CsFuzionMatchLayer : public SubLayer {
 public:
  CsFuzionMatchLayer(int houseId, int type) : houseId_(houseId), type_(type) {}
  ~CsFuzionMatchLayer() override;
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  using House = FuzionHouseVo;
  enum Page { NoPage, WaitPage, MatchPage };

  void requestInfo();
  void infoCb(CsFuzionModel& model);
  void requestWaitPolling();
  void waitPollingCb(CsFuzionModel& model) { take(model); }
  void startWaitPolling();
  void endWaitPolling() { unschedule(&CsFuzionMatchLayer::requestWaitPolling); }
  void take(CsFuzionModel& model);
  void end();  // called when the room no longer exists

  void openPage(Page page);
  void addPageParts();
  void createWaitPage();
  void createMatchPage();
  void updateWaitPage();
  void updateWaitItem(Widget& place, const CseuWaitVo& club) const;
  void updateMatchPage();

  void timerLogic();
  void startMatch();
  void startMatchCb(MatchViewModel& match);
  void showRunning();
  void showBefore();
  void showOver();
  void showCaption(const std::string& text);
  void showCountdown(const std::string& format);
  void offerInspire(bool offered);
  void closeStage(bool leaves);
  void updateTimer();
  void timerCb();

  void matchPopCb();
  void entryPopCb();
  void gzBtnCallback();
  void bangBtnCallback();
  void guwuBtnCallback();
  void requestGuwu();
  void guwuCb(CsFuzionModel& model);
  void updateGuwuCount();

  const int houseId_, type_;
  Pending<CsFuzionModel> request_, polling_;
  House house_;
  int startedMatch_ = 0, dots_ = 1;
  bool active_ = false;    // whether pops may open
  bool willExit_ = false;  // whether the screen closes together with the current pop
  Page shown_ = NoPage;
  Panel* page_ = nullptr;
  std::vector<Widget*> places_;  // only on the waiting page
  TextView* startTime_ = nullptr;
  CsFuzionWaitInfo* news_ = nullptr;
  CsFuzionMatchView* bracket_ = nullptr;  // only on the match page
  CsFuzionInspireInfo* inspired_ = nullptr;
  CommonTimer* countdown_ = nullptr;
  TextView *caption_ = nullptr, *free_ = nullptr, *inspires_ = nullptr;
  Button* inspire_ = nullptr;
  LabelCoin* price_ = nullptr;
  Weak<CsFuzionEntryPop> entryPop_;
  Weak<CsFuzionMatchPop> matchPop_;
};
