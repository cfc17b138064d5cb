#pragma once
#include "Model/Countries/EuroCup/CseuMainModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The main page of the euro cup, with a button for each of its phases. The buttons move in after the first response.
class CsEuroCupLayer : public SubLayer {
 public:
  CsEuroCupLayer();
  ~CsEuroCupLayer() override;
  bool init() override;
  void onEnter() override;

 private:
  // In the order of the buttons.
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
    kPhases = Lineup  // number of buttons that move in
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
