#pragma once
#include "Model/Leagues/Peak/PeakModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Clock/SecondsLeft.h"

class CsCommonPop;
class PeakPage;

// The peak arena: a timed contest between two sides, with a page for each of its phases.
class PeakLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void addButton(const Ref<ControlButton>& button, const char* name, Vec place);

  void refresh();
  void onInfo(PeakModel& model);
  void showPhase();
  template <class Page>
  Page& turnTo();
  void showSelect();
  void showRunning();
  void feed();

  void askSide(int side);
  void askInspire();
  void join(int side);
  void inspire();
  void limitOffer();
  void forgetQuestion() { question_ = nullptr; }
  void onInspired(PeakModel& model);

  void challenge();
  void buyChallenge();
  void onBought(PeakModel& model);
  void openDefender();

  void requestAwards();
  void onAwards(PeakModel& model);
  void openRules();
  void openRanks();
  void openStore();

  PeakArenaVo arena_;
  bool firstEnter_ = true, bought_ = false;  // the player has bought a challenge, which arena_ doesn't include yet
  PeakPage* page_ = nullptr;
  Weak<Node> question_;      // asks whether to join a side
  Weak<CsCommonPop> offer_;  // offers an inspiration or a challenge
  SecondsLeft matchesEnd_;
  Pending<PeakModel> info_, action_;
};
