/*
 * Joins a strip of weeks with the list of fixtures below it. Both showWeek() and a tap on the
 * strip fetch the week's matches through fixturesOfWeek(), which the derived class supplies.
 */
#include "Scenes/Common/Competition/SchedulePage.h"

#include "Scenes/Common/Competition/WeekStrip.h"

SchedulePage::SchedulePage(const ScheduleKind& kind) : GroupPage(kind.frame) {
  strip_ = add(make<WeekStrip>(kind.weeks, kind.weekPicture, kind.stripLeft), 320, top() - kind.frame.titleDepth - 50);
  strip_->onChoose = {this, &SchedulePage::weekTapped};
  const float height = listHeight(kind.listDepth, kind.listHeight);
  list_ = add(make<FixtureList>(Size{640, height}, kind.rows), 0, top() - kind.listDepth - height);
}

void SchedulePage::showWeek(int week) {
  // 0 means that the player has not chosen yet. Once he has, later responses refresh his week
  // instead of moving the page to theirs.
  if (!chosen_) strip_->choose(week);
  list_->show(fixturesOfWeek(chosen_ ? chosen_ : week));
}

void SchedulePage::weekTapped(int week) {
  chosen_ = week;
  list_->show(fixturesOfWeek(week));
}
