/*
 * Turns the schedule into one flat list of rows: a heading for each level, under it a heading for
 * each date, and under that the matches of the date. Each kind of row has its own layout file,
 * whose widgets are found by tags counted from kFirst.
 */
#include "Scenes/Countries/CupFinals/StarsSchedulePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kFirst = 1001;  // tag of the first widget in a row

// An icon of 0 stands for a side without a picture and loads the general one; 7 would load
// "7.png". The player's own side gets a coloured name.
void showScheduleSide(Widget& row, int iconTag, int nameTag, int icon, const std::string& name, bool own) {
  row.get<ImageView>(iconTag)->load(icon == 0 ? "st_icon.png" : formatted("%d.png", icon));
  auto* label = row.get<TextView>(nameTag);
  putName(*label, name);
  if (own) label->setColor({0, 222, 255});
}

}  // namespace

bool StarsSchedulePop::init() {
  if (!setUp({.board = "", .closesAnywhere = true})) return false;
  Widget* panel = addLayout("SchedulePop.json");
  // The panel must not take touches itself, since a tap anywhere is meant to close the pop.
  panel->setTouchable(false);
  // Status 2 and level 3 load "st_rank_2_3.png", so a picture is needed for each pair that can
  // occur.
  panel->get<ImageView>(kFirst)->load(
      formatted("st_rank_%d_%d.png", schedule_.getMatchStatus(), schedule_.getMatchLevel()));
  auto* rows = panel->get<ListView>(kFirst + 1);
  for (auto [place, level] : schedule_.matchLevelList) {
    rows->append(createCell1(level.getMatchLevel()));
    for (auto [number, day] : level.groupMatchList) {
      rows->append(createCell2(day.getMatchDate()));
      for (auto [at, match] : day.matchList) rows->append(createCell3(match));
    }
  }
  return true;
}

Ref<Widget> StarsSchedulePop::createCell1(int level) {
  const Ref<Widget> row = loadLayout("ScheduleCell1.json");
  row->get<TextView>(kFirst)->setText(texts::stars(formatted("match_type%d", level)));
  return row;
}

Ref<Widget> StarsSchedulePop::createCell2(const std::string& date) {
  const Ref<Widget> row = loadLayout("ScheduleCell2.json");
  row->get<TextView>(kFirst)->setText(date);
  return row;
}

// The tags run across the row: time, group, home icon and name, score (kFirst + 4), visiting icon
// and name.
Ref<Widget> StarsSchedulePop::createCell3(const MatchListVo& match) {
  constexpr int kOwn = 1, kToCome = 0, kPlayed = 1;
  const Ref<Widget> row = loadLayout("ScheduleCell3.json");
  row->get<TextView>(kFirst)->setText(match.getTime());
  row->get<TextView>(kFirst + 1)->setText(match.getGroupName());
  showScheduleSide(*row, kFirst + 2, kFirst + 3, match.getHomeIcon(), match.getHomeName(),
                   match.getHomeMyStatus() == kOwn);
  showScheduleSide(*row, kFirst + 5, kFirst + 6, match.getVisitingIcon(), match.getVisitingName(),
                   match.getVisitingMyStatus() == kOwn);
  auto* score = row->get<TextView>(kFirst + 4);
  // With a status other than these two the score keeps the text of the layout.
  if (match.getMatchStatus() == kToCome) score->setText("VS");
  if (match.getMatchStatus() == kPlayed)
    score->setText(formatted("%d : %d", match.getHomeScore(), match.getVisitingScore()));
  return row;
}
