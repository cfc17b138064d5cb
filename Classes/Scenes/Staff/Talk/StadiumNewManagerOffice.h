#pragma once
#include "Base/Unfinished.h"
#include "Model/Cards/Card/Fresh.h"
#include "Model/Staff/Talk/StadiumManagerOfficeModel.h"
#include "Scenes/Common/Pages/StaffPage.h"
#include "Scenes/Staff/Talk/TalkPanel.h"
#include "Util/Clock/SchedulerUtil.h"

// What talks cost today, in diamonds, and how many with one player are left.
struct TalkTerms {
  int freeLeft = 0, paidLeft = 0;
  int singlePrice = 0, groupPrice = 0, squadPrice = 0;
  bool moreByPaying = false, moreByVip = false;
  long long day = serverDay();
  bool areInDoubt = false;  // a talk got no answer

  bool areOfToday() const { return day == serverDay(); }
  bool anyLeft() const { return freeLeft > 0 || paidLeft > 0; }
};

// The manager's room, where he talks to one player, a line of the team or the whole squad to change their condition.
class StadiumNewManagerOffice : public StaffPage, public Choices {
 public:
  bool init() override;
  void onEnter() override;
  bool isUnfinished() const override { return inTalk_; }
  void leftItemCb(Object* sender) override;

  // ---- for the panels
  void showPanel(const Ref<TalkPanel>& panel);  // the one that was shown goes
  void showMainPanel();
  void askTerms();                        // and begins at the main panel
  void openList(const Ref<Layer>& list);  // coming back from it leaves the room as it is
  void showCount(const std::string& text) { count_->setText(text); }
  TalkTerms terms;

 private:
  void onAnswerLost() { terms.areInDoubt = true; }
  void enterCb(StadiumManagerOfficeModel& model);
  void zhenRongBtnCb();

  Pending<StadiumManagerOfficeModel> enter_;
  FreshSquad squad_;
  bool listOpen_ = false, inTalk_ = false;
  TalkPanel* panel_ = nullptr;
  BalanceLabel* diamonds_ = nullptr;
  TextView* count_ = nullptr;
};
