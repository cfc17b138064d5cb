#pragma once
#include "Model/Countries/EuroCup/CseuMainModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The hub of the euro cup: a button for each of its phases, which move in with the first answer.
class CsEuroCupLayer : public SubLayer {
 public:
  CsEuroCupLayer();
  ~CsEuroCupLayer() override;
  bool init() override;
  void onEnter() override;

 private:
  // In the order of their buttons.
  enum Entry {
    Finals,
    Ladder,
    Preparation,
    History,
    Cheering,
    Store,
    RaceTable,
    Championship,
    Lineup,
    BootRank,
    kPhases = Lineup  // so many move in
  };
  void createMainPanel();
  void requestInfo() { request_.ask(this, &CsEuroCupLayer::infoCb, &CseuMainModel::info); }
  void infoCb(CseuMainModel& model);
  void updateMainPanel();
  void showTime(Entry entry, const std::string& time);
  void playAnima();

  void mainBtTouchCallback(Widget* button);
  void openFinals();
  void openLadder();
  void openPreparation();
  void openCheering();
  void raceLinkCb(CseuMainModel& model);

  Pending<CseuMainModel> request_;
  int ladderStatus_ = 0, matchStatus_ = 0, ladderTeamStatus_ = 0, cheerStatus_ = 0, finalStatus_ = 0;
  Button* buttons_[kPhases] = {};
};
