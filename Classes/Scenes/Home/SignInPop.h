#pragma once
#include <vector>

#include "Model/SignInModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pop.h"
#include "engine/ui/scroll.h"

class Armature;
class TapItem;

// The calendar of the month: one reward a day, missed days for diamonds, and four boxes for many days.
class SignInPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  struct Day {
    Ref<SignIngData> data;
    Node* holder = nullptr;  // keeps its size while the picture beats
    TapItem* goods = nullptr;
    Node *mask = nullptr, *again = nullptr;
  };
  void onSignInDataCb(SignInModel& model);
  void fillCalendar();
  void addDay(Node& row, size_t index);
  void activate(bool again);
  void settle();
  void showCounts();
  void showBoxes();
  void tapDay(Node* day);
  void tapBox(Control* box);
  void onSignInActionCb(SignInModel& model);
  void requestAdd();
  void onSignInAddActionCb(SignInModel& model);
  void onBoxCb(SignInModel& model);
  void toRecharge();
  void grant(const Dictionary<GoodsVo>& goods, bool withoutDiamonds);
  bool signedToday() const { return state_->getType() == 1; }

  Ref<SignInVo> state_;
  std::vector<Ref<CountAwardVo>> boxes_;
  std::vector<Day> days_;
  std::vector<ControlButton*> boxButtons_;
  ListView* calendar_ = nullptr;
  LoadingBar* bar_ = nullptr;
  Label *month_ = nullptr, *count_ = nullptr, *missed_ = nullptr;
  size_t box_ = 0;
  Pending<SignInModel> model_;
};
