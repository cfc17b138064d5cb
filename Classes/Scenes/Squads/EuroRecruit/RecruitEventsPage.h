#pragma once
#include "Model/Squads/EuroRecruit/CseuRecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class Label;

// What the head coach and the members do with the players whom their team looks for.
struct RecruitEventsKind {
  bool leads;                // he looks for players and stops it; the others offer theirs
  const char *main, *empty;  // the stem of the button below the list; the picture in place of an empty one
  float countDepth;          // of the line that counts the recruits, above the foot of the list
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
