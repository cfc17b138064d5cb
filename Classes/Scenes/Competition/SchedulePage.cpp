/*
 * Joins a strip of weeks to the list of that week's fixtures: showWeek sets both from outside,
 * while a tap on the strip refills the list and then reports the week through onWeek.
 */
#include "Scenes/Competition/SchedulePage.h"

#include <algorithm>

#include "Scenes/Competition/WeekStrip.h"
#include "Util/Helpers/LayoutHelp.h"

// A middle area 900 high leaves 55 for the list, and one of 800 leaves 0, never a negative height.
float spareHeight() {
  constexpr float kShortest = 845;
  return std::max(0.0f, LayoutHelp::getInstance()->getMidLayoutSize().height - kShortest);
}

SchedulePage::SchedulePage(const ScheduleKind& kind) : GroupPage(kind.frame) {
  strip_ = add(make<WeekStrip>(kind.weeks, kind.weekPicture, kind.stripLeft), 320, top() - kind.frame.titleDepth - 50);
  strip_->onChoose = {this, &SchedulePage::weekTapped};
  const float height = kind.listHeight + spareHeight();
  list_ = add(make<FixtureList>(Size{640, height}, kind.rows), 0, top() - kind.listDepth - height);
}

void SchedulePage::showWeek(int week) {
  strip_->choose(week);
  list_->show(fixturesOfWeek(week));
}

void SchedulePage::weekTapped(int week) {
  list_->show(fixturesOfWeek(week));
  onWeek(week);
}
