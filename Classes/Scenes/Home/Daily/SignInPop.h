#pragma once
#include <vector>

#include "Model/Home/Daily/SignInModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/ScreenPop.h"

class Armature;
class ListView;
class LoadingBar;
class TapItem;

// The calendar of the month: one reward a day, missed days for diamonds, and four boxes for numbers of signed days.
class SignInPop : public ScreenPop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  struct Day {
    Ref<SignIngData> data;
    Node* slot = nullptr;  // pulsates while the day can be signed
    TapItem* goods = nullptr;
    Node *mask = nullptr, *again = nullptr;
    Armature* light = nullptr;
  };
  struct Chest {
    ControlButton* picture = nullptr;
    Label* caption = nullptr;
    Armature* light = nullptr;
    Ref<CountAwardVo> award;
  };
  // ---- the month
  void addTexts();
  void addBoxes();
  void requestCalendar();
  void followPayment();
  void onSignInDataCb(SignInModel& model);
  void showCounts();
  void setCountAwardData();
  void showBox(Chest& box, int number);
  void touchBox(Control* box);
  void updateBox();
  void autoJump();
  void toRecharge();

  // ---- its days
  Node* addRow();
  void showEmptyMonth();
  void fillCalendar();
  void addDay(Node& row, size_t index);
  void setNextDayCanSignIn(bool again);
  void settle(float width);  // marks the day that has just been signed
  void touchDay(Node* day);
  void signInCallback();
  void signInAddCallback();
  void onSignInActionCb(SignInModel& model);
  void requestAdd();
  void onSignInAddActionCb(SignInModel& model);
  void goOn();
  bool signedToday() const { return state_->getType() == 1; }

  Ref<SignInVo> state_;
  std::vector<Day> days_;
  Chest boxes_[4];
  Chest* touched_ = nullptr;
  ListView* calendar_ = nullptr;
  LoadingBar* bar_ = nullptr;
  Label *month_ = nullptr, *count_ = nullptr, *missed_ = nullptr;
  int paid_ = 0;  // the diamonds towards the VIP level when the calendar was requested
  Pending<SignInModel> model_;
};
