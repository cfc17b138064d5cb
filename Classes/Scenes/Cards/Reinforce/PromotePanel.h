#pragma once
#include "Data/Players/PlayerData.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Reinforce/TrainingPage.h"

class AttributeGains;
class FailureSign;

// A player tries for his next grade. The server draws the outcome; a failure can cost him grades.
class PromotePanel : public TrainingPage {
 public:
  void onEnter() override;
  bool suits(const PlayerInstanceVo&) const override { return true; }

 private:
  void fill() override;
  void fillBoard(Node& board);
  void redraw() override;
  void showGrade();
  void showChance();
  void showItems();

  void bigCardCallback();
  void onPromoteProbCb(ReinforceModel& model);
  void onEnterCb(PropertyModel& model);
  void promoteOnce() { promote(1); }
  void promoteFiveTimes() { promote(5); }
  void promoteInLesson();
  void promote(int attempts);
  void onPromoteCb(ReinforceModel& model);

  GradationCostVo cost_;  // of the next grade
  int ownPropNum_ = 0;
  int addProbValue_ = 0;  // tenths of a percent, on top of the table's chance
  long long sentPlayerId_ = 0;

  AttributeGains *now_ = nullptr, *next_ = nullptr;
  BitmapLabel *gradeNow_ = nullptr, *gradeNext_ = nullptr;
  Sprite* arrow_ = nullptr;
  FailureSign* failure_ = nullptr;
  Label *items_ = nullptr, *chance_ = nullptr, *extraChance_ = nullptr, *failText_ = nullptr, *failNote_ = nullptr;
  std::array<ControlButton*, 2> buttons_{};

  Pending<PropertyModel> count_;
  Pending<ReinforceModel> request_;  // loads the chance, or sends a promotion
};
