#pragma once
#include "Base/Unfinished.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/FootballClass/ClassDuel.h"

// The questions of a duel, with ten seconds for each. The robot answers at its time; when both answers are in, they
// show for two seconds. A question whose answer never reached the server is asked again.
class FootballClassPKLayer : public SubLayer, public Unfinished {
 public:
  explicit FootballClassPKLayer(const Ref<ClassDuel>& duel) : duel_(duel) {}
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;  // asks first

 private:
  struct Side {
    const char *bar, *score, *gain;  // widgets
    int total = 0, gained = 0;       // the latter: by the present question
    int place = 0;                   // of its answer; 0: none that is shown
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
  int getAnswerIdx(int answer) const;  // its place, from 1; 0: not there
  void closeOptions();
  void showTotal(const Side& side);
  void addGain(Side& side);
  void showResult(const Side& side, const char* mark);

  Ref<ClassDuel> duel_;            // with the present question
  Ref<FootballClassModel> reply_;  // to the answer, with the next one
  Pending<FootballClassModel> answer_;
  Side me_{"bar1", "lab_score1", "lab_add1"}, robot_{"bar2", "lab_score2", "lab_add2"};
  float timeLeft_ = 0;
  int shownSecond_ = -1;
  bool runs_ = false;                     // the clock
  bool answered_ = false, sent_ = false;  // by the player
  bool robotShown_ = false;
  Widget* root_ = nullptr;
  Weak<Node> exitPop_;
};
