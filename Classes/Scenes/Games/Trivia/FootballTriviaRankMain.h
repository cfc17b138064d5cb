#pragma once
#include "Model/Games/Trivia/ActivityFootballTriviaModel.h"
#include "Net/Pending.h"
#include "Scenes/Games/Shared/GameRankLayer.h"

// The rankings of the quiz, of the day and of the week.
class FootballTriviaRankMain : public GameRankLayer {
 public:
  FootballTriviaRankMain() : GameRankLayer({.first = {570, 60}, .width = 65, .step = -80, .origin = "2"}) {}
  bool init() override;

 private:
  enum Tab { Day = 0, Week = 1 };
  void panelCallback(Control* tab);
  void lightTabs();
  void requestRankList() override;
  void rankListCb(ActivityFootballTriviaModel& model);

  ControlButton* tabs_[2] = {};
  Pending<ActivityFootballTriviaModel> model_;
};
