#pragma once
#include "Net/Pending.h"
#include "engine/ui/widgets.h"

class CoachSmallItem;
class CoachUpgreadeModel;
class LabelCoin;
struct CoachInstanceVo;
struct CoachTrainVo;

// One training slot of the coach hall: a coach is chosen, trains for a while, and is collected one level higher. The
// node's position is its middle.
class CoachUpgreadeItem : public Panel {
 public:
  static long long trainingSeconds(int level) { return (level - 1LL) * 1620 + 60; }
  static long long speedCost(long long secondsLeft) { return (secondsLeft + 59) / 60; }

  // "tipIndex" is the slot's number in the hall, from 1. The countdown to the slot's red dot is named after it.
  CoachUpgreadeItem(int trainId, int tipIndex, int hallLevel, int openLevel);
  ~CoachUpgreadeItem() override;
  void onEnter() override;

  // Both functions do nothing in a locked slot, or for a coach whom the club does not have.
  void setTrainInfo(const CoachTrainVo& train);
  void setTrainInfoById(int coachId);  // the coach can start; 0 empties the slot
  int getTrainId() const { return trainId_; }
  int getCoachId() const { return coachId_; }
  std::string tipName() const;

 private:
  enum class State { Empty, Ready, Training, Ended };
  bool seat(int coachId);
  void showCoach(const CoachInstanceVo* coach);
  void showLevel(int level);
  void setState(State state, long long seconds = 0);  // length of the next training, or time left of the current one
  void showTime();
  void updateTimer();
  void addImgClicked();
  void selectCoachCb(int coachId);
  void btnClicked();
  void speedUp();
  void trainCb(CoachUpgreadeModel& model);
  void speedCb();
  void finishCb();
  void collect();

  int trainId_, tipIndex_, coachId_ = 0;
  bool opened_;
  State state_ = State::Empty;
  long long levelTime_ = 0, finishTime_ = 0;
  CoachSmallItem* head_ = nullptr;
  LabelCoin* cost_ = nullptr;
  Pending<CoachUpgreadeModel> request_;
};
