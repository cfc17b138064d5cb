#pragma once
#include "Data/Items/TeensData.h"
#include "Model/Staff/Teens/TeensModel.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pops/Pop.h"

class ListView;
class TeensPropItem;

// Uses items to raise the followed player's training value, or his intimacy with his tutor.
class TeensTrainPop : public Pop {
 public:
  // Notifications, each with the new value.
  static constexpr char kTrained[] = "TeensUpdateBar", kCloser[] = "TeensGoodWill", kCeiling[] = "TeensMaxGoodWill";

  explicit TeensTrainPop(const TeensDayTrainVo& day) : day_(day) {}
  bool init() override;
  void onEnter() override;

 private:
  enum Type { kTraining = 1, kIntimacy = 2 };
  struct Row {
    Ref<TeensTrialProVo> prop;
    TeensPropItem* item = nullptr;
  };

  int roomOf(int type) const;
  const char* whyUseless(int type) const;  // returns a text key; null: more items are useful
  void updateListView();
  void addRow(size_t index);
  void resetItem(const Row& row, int picked);
  void propTouchEvent(TeensPropItem* item);
  void useBtnCallback(Widget* button);
  void onTrainCb(TeensModel& model);

  TeensDayTrainVo day_;
  std::vector<Row> rows_;
  HeldItems held_;
  Pending<TeensModel> request_;
  int sentType_ = 0;
  long long sentGain_ = 0;
  ListView* list_ = nullptr;
};
