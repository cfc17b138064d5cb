#pragma once
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Competition/GroupPage.h"

class WeekStrip;

// The fixtures of one group, week by week. A competition says which those of a week are, and what their buttons do:
//   MatchLianSaiMainLayer::MatchLianSaiMainLayer() : SchedulePage({.weeks = 14}) {
//     list().onOpen = {add(make<FixtureViewer>()), &FixtureViewer::open};
//   }
//   ... setGroups(groups, group); showWeek(week);  // whenever an answer has come
struct ScheduleKind {
  int weeks = 0;
  const char* weekPicture = "ls_main_panel3.png";
  float stripLeft = -284;
  GroupPage::Frame frame{};
  float listDepth = 170, listHeight = 480;  // its upper edge below the middle area's; it grows in taller windows
  FixtureKind rows{};
};

class SchedulePage : public GroupPage {
 public:
  explicit SchedulePage(const ScheduleKind& kind);

 protected:
  virtual std::vector<Fixture> fixturesOfWeek(int week) const = 0;
  void showWeek(int week);  // or the one that the player has chosen
  FixtureList& list() const { return *list_; }

 private:
  void weekTapped(int week);

  int chosen_ = 0;
  WeekStrip* strip_;
  FixtureList* list_;
};
