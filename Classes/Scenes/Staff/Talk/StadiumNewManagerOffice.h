#pragma once
#include "Base/Unfinished.h"
#include "Model/Cards/Card/Fresh.h"
#include "Model/Staff/Talk/StadiumManagerOfficeModel.h"
#include "Scenes/Staff/Shared/StaffPage.h"
#include "Scenes/Staff/Talk/TalkPanel.h"
#include "Util/Clock/SchedulerUtil.h"

// Today's prices of talks in diamonds, and how many talks with one player are left.
struct TalkTerms {
  int freeLeft = 0, paidLeft = 0;
  int singlePrice = 0, groupPrice = 0, squadPrice = 0;
  bool moreByPaying = false, moreByVip = false;
  long long day = serverDay();
  bool areInDoubt = false;  // the response to a talk was lost, so the values may be wrong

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
  void showPanel(const Ref<TalkPanel>& panel);  // replaces the current panel
  void showMainPanel();
  void askTerms();                        // loads the terms, then shows the main panel
  void openList(const Ref<Layer>& list);  // on the way back from the list the room stays as it was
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
