#pragma once
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Competition/GroupPage.h"

class WeekStrip;

// Describes a SchedulePage: the matches of one group, week by week. A derived class returns the matches of a week, and
// sets what their buttons do:
//   MatchLianSaiMainLayer::MatchLianSaiMainLayer() : SchedulePage({.weeks = 14}) {
//     list().onOpen = {add(make<FixtureViewer>()), &FixtureViewer::open};
//   }
//   ... setGroups(groups, group); showWeek(week);  // after each response
struct ScheduleKind {
  int weeks = 0;
  const char* weekPicture = "ls_main_panel3.png";
  float stripLeft = -284;
  GroupPage::Frame frame{};
  // The list's distance from the top of the middle area, and its height in the shortest window. It is higher in taller
  // windows.
  float listDepth = 170, listHeight = 480;
  FixtureKind rows{};
};

// Base of pages with the matches of a group. The comment of ScheduleKind has an example.
class SchedulePage : public GroupPage {
 public:
  explicit SchedulePage(const ScheduleKind& kind);

 protected:
  virtual std::vector<Fixture> fixturesOfWeek(int week) const = 0;
  void showWeek(int week);  // shows this week, or the one that the player has chosen
  FixtureList& list() const { return *list_; }

 private:
  void weekTapped(int week);

  int chosen_ = 0;
  WeekStrip* strip_;
  FixtureList* list_;
};
