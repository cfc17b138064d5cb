#pragma once
#include "Model/Staff/Coach/CoachModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Staff/Coach/StadiumCoachSelectLayer.h"

class AttributeGains;

// One step that uses up spare cards of a coach: he stands on the left, and on the right, grey, as he will be. After the
// step the left card is empty again.
class CoachStepLayer : public SubLayer {
 public:
  void onEnter() override;
  void onExit() override;

 protected:
  struct Kind {
    const char *background, *title, *button;
    CoachChoice::Purpose purpose;
    const char* chosen;  // the notification by which the list answers
    int CoachInstanceVo::*raised;
    bool (CoachModel::*request)(int coachId, Call<> done);
    float tacticEnd, arrow, nextBonus;  // places along the tactic line
    float doneTacticMiddle;             // 0: the name stays where it is
  };
  static constexpr float kLineDepth = 378;
  static constexpr Color kEnough{21, 181, 36};

  void setUpStep(const Kind& kind);
  Vec at(float x, float depth) const;
  void upDateEvolvePanel(int coachId);

  // Once he is on the left card, and again after the step; then there is no "next".
  virtual void showCost(const CoachInstanceVo& coach, const CoachInstanceVo* next) = 0;
  virtual bool mayStep(const CoachInstanceVo&) { return true; }  // else it says why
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
  int shown_ = 0;                 // how far he on the left is
  CardSlot<CoachBigItem>* left_ = nullptr;
  CoachBigItem* right_ = nullptr;
  AttributeGains* attributes_ = nullptr;
  Label *tactic_ = nullptr, *nextBonus_ = nullptr;
  Sprite* arrow_ = nullptr;
  ControlButton* button_ = nullptr;
  Pending<CoachModel> request_;
};
