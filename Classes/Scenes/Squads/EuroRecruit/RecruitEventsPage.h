#pragma once
#include "Model/Squads/EuroRecruit/CseuRecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class Label;

// How the page of wanted footballers differs for the head coach and for the members of his team.
struct RecruitEventsKind {
  bool leads;                // the head coach, who starts and cancels searches; otherwise a member, who offers players
  const char *main, *empty;  // start of the file names of the button below the list; picture for an empty list
  float countDepth;          // height of the line with the number of recruits, above the bottom of the middle area
};
extern const RecruitEventsKind kCoachEvents, kMemberEvents;

class RecruitEventsPage : public ScreenPage {
 public:
  explicit RecruitEventsPage(const RecruitEventsKind& kind) : kind_(kind) {}
  bool init() override;
  void onEnter() override;

 private:
  void getRecruitEventList();
  void onRecruitEventList(CseuRecruitModel& model);
  void showEvent(Widget& row, size_t index);
  void cancel(size_t index);
  void provide(size_t index);
  void view(size_t index);
  void openMain();

  const RecruitEventsKind kind_;
  std::vector<Ref<CseuPrepareRecruitVo>> events_;
  RowList* list_ = nullptr;
  Label* count_ = nullptr;
  Sprite* empty_ = nullptr;
  Pending<CseuRecruitModel> request_;
};
