#pragma once
#include "Base/Unfinished.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/FootballClass/ClassDuel.h"

// The questions of a duel, with ten seconds for each. The robot's response time comes from the server. When player and
// robot have answered, both answers are shown for two seconds. If the server has not confirmed the player's answer, the
// same question is asked again.
class FootballClassPKLayer : public SubLayer, public Unfinished {
 public:
  explicit FootballClassPKLayer(const Ref<ClassDuel>& duel) : duel_(duel) {}
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;  // asks the player first

 private:
  struct Side {
    const char *bar, *score, *gain;  // names of widgets
    int total = 0, gained = 0;       // "gained": points from the current question
    int place = 0;                   // position of the chosen answer; 0: no answer to show
    bool right = false;
  };

  void leave();
  void askQuestion();
  void showQuestion();
  void updateTime(float seconds);
  void stopClock();
  void timeOut();
  void robotAnswers();
  void selectAnswerBtnCb(Widget* button);
  bool requestAnswer(int answer, int millisecondsLeft);
  void answerCb(FootballClassModel& model);
  void endQuestion();
  void goOn();
  void updateEnterResultLayer();

  ImageView* option(int place) const { return root_->get<ImageView>(formatted("img_selset%d", place)); }
  int getAnswerIdx(int answer) const;  // returns the answer's position, from 1; 0: no such answer
  void closeOptions();
  void showTotal(const Side& side);
  void addGain(Side& side);
  void showResult(const Side& side, const char* mark);

  Ref<ClassDuel> duel_;            // the duel with its current question
  Ref<FootballClassModel> reply_;  // response to the player's answer, with the next question
  Pending<FootballClassModel> answer_;
  Side me_{"bar1", "lab_score1", "lab_add1"}, robot_{"bar2", "lab_score2", "lab_add2"};
  float timeLeft_ = 0;
  int shownSecond_ = -1;
  bool runs_ = false;                     // whether the clock is running
  bool answered_ = false, sent_ = false;  // whether the player has answered, and whether the answer was sent
  bool robotShown_ = false;
  Widget* root_ = nullptr;
  Weak<Node> exitPop_;
};
