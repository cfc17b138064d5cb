#pragma once
#include "Model/Staff/Coach/CoachModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Staff/Coach/StadiumCoachSelectLayer.h"

class AttributeGains;

// The screen of a step that uses up spare cards of a coach. The left card shows the coach, and the grey right card
// shows him after the step. When the step is made, the left card is empty again.
class CoachStepLayer : public SubLayer {
 public:
  void onEnter() override;
  void onExit() override;

 protected:
  struct Kind {
    const char *background, *title, *button;
    CoachChoice::Purpose purpose;
    const char* chosen;  // the notification with which the list of coaches reports the chosen one
    int CoachInstanceVo::*raised;
    bool (CoachModel::*request)(int coachId, Call<> done);
    float tacticEnd, arrow, nextBonus;  // x positions on the line with the tactic
    float doneTacticMiddle;             // position of the tactic's name after the step; 0: it does not move
  };
  static constexpr float kLineDepth = 378;
  static constexpr Color kEnough{21, 181, 36};

  void setUpStep(const Kind& kind);
  Vec at(float x, float depth) const;
  void upDateEvolvePanel(int coachId);

  // Called when a coach is put on the left card, and after the step. "next" is null after the step.
  virtual void showCost(const CoachInstanceVo& coach, const CoachInstanceVo* next) = 0;
  virtual bool mayStep(const CoachInstanceVo&) { return true; }  // if not, it tells the player why
  virtual void takeAnswer(const CoachModel&) {}

  Widget* sheet_ = nullptr;
  CoachSmallItem* costCard_ = nullptr;

 private:
  void showTactic(const CoachInstanceVo& coach, const CoachInstanceVo* next);
  void showRaised(const CoachInstanceVo& coach);
  void clearLeft();
  void leftCardCallback();
  void notificationCallback(Object* idText);
  void ptEvolveCallback();
  void onPlayerStarupCb(CoachModel& model);

  Kind kind_{};
  int coachId_ = 0, sentId_ = 0;  // 0: the left card is empty
  int shown_ = 0;                 // stars or awakenings of the coach on the left card
  CardSlot<CoachBigItem>* left_ = nullptr;
  CoachBigItem* right_ = nullptr;
  AttributeGains* attributes_ = nullptr;
  Label *tactic_ = nullptr, *nextBonus_ = nullptr;
  Sprite* arrow_ = nullptr;
  ControlButton* button_ = nullptr;
  Pending<CoachModel> request_;
};
