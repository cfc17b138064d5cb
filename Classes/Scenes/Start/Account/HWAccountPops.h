#pragma once
#include "Model/Start/Login/HwLoginModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/scroll.h"

// Binds two of the game accounts behind a Huawei login. Type 1 binds the shown account to the typed one. Other types
// bind the typed account to the shown one, and then enter the game; with type 2 the opener does that later.
class HWAccountBindPop : public Pop {
 public:
  static HWAccountBindPop* show(int type, const std::string& accountId) {
    return Pop::show<HWAccountBindPop>(type, accountId);
  }
  HWAccountBindPop(int type, const std::string& accountId)
      : bindsShown_(type == 1), skips_(type == 2), accountId_(accountId) {}
  bool init() override;

 private:
  void leave();
  void copy();
  void bind();
  void onBound();
  bool bindsShown_, skips_;  // skips_: closing the pop doesn't enter the game
  std::string accountId_;
  EditBox* other_ = nullptr;
  Pending<HwLoginModel> model_;
};

// Lists the game accounts behind a Huawei login, so that the player can choose one.
class HWAccountListPop : public Pop {
 public:
  static HWAccountListPop* show(int uid, const std::string& snsId) { return Pop::show<HWAccountListPop>(uid, snsId); }
  HWAccountListPop(int uid, const std::string& snsId) : uid_(uid), snsId_(snsId) {}
  bool init() override;
  void onEnter() override;

 private:
  void onList(HwLoginModel& model);
  void addRow(const Ref<HwAccVo>& account, int number);
  void pick(Widget* row);
  int uid_;
  std::string snsId_;
  ListView* list_ = nullptr;
  Pending<HwLoginModel> model_;
};
