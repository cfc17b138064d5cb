/*
 * Builds one row of widgets for each match. show() stores the fixtures and sets the number of
 * rows, and the base class then calls showRow() with an index into fixtures_. The button of a row
 * carries the same index as its tag, which tapped() uses to find the match and hand it to onOpen.
 * onRow runs last for a row, when the standard content is in place.
 */
#include "Scenes/Common/Competition/FixtureList.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"

namespace {

constexpr float kRowMiddle = 55, kNameY = 83, kIconY = 34;
constexpr Color kDateColor{255, 180, 0};

void addDigits(Widget& row, const char* name, const std::string& text, const char* strip, Size cell, Vec place) {
  auto* digits = row.add(make<PictureTextView>(text, strip, cell.width, cell.height, '0'), place);
  digits->setScale(0.5f);
  digits->setName(name);
}

void addNote(Widget& row, const std::string& text, Color color, float y) {
  if (!text.empty()) row.add(make<TextView>(text, 14.0f, color), 20, y)->setAnchor(0, 0.5f);
}

// A played match shows its score, but a 0:0 becomes kNoScore if hidesGoalless is set. A match that
// was not played shows kNoScore, unless it is unwatchable and has a goal: 1:0 then appears as
// "1:0".
std::string scoreOf(const Fixture& fixture, bool hidesGoalless) {
  const bool goals = fixture.home.score > 0 || fixture.away.score > 0;
  const bool known = fixture.played ? goals || !hidesGoalless : fixture.unwatchable && goals;
  return known ? formatted("%d:%d", fixture.home.score, fixture.away.score) : kNoScore;
}

}  // namespace

// "otherwise" must not be null, because its first character is read to choose between the two
// sources.
Ref<ImageView> makeClubIcon(int icon, const char* otherwise, float width, IconSource icons) {
  const auto image = make<ImageView>(*otherwise ? (AuditUtil::getInstance()->*icons)(icon, otherwise)
                                                : GmControl::getImageNameOrDefault(formatted("%d.png", icon), ""));
  scaleToWidth(*image, width);
  return image;
}

FixtureList::FixtureList(Size size, const FixtureKind& kind) : MixedRowList(size), kind_(kind) {
  setName("fixtures");
  setBounces(false);
  setFill({this, &FixtureList::showRow});
}

void FixtureList::show(std::vector<Fixture> fixtures) {
  // Compares only id and stage, in order, so new scores for the same matches do not move the list.
  // This must come before the move below, which replaces the old fixtures and takes the new ones
  // out of the parameter.
  const bool same = std::ranges::equal(
      fixtures, fixtures_, [](const Fixture& a, const Fixture& b) { return a.id == b.id && a.stage == b.stage; });
  fixtures_ = std::move(fixtures);
  setRows(fixtures_.size(), kind_.step);
  if (!same) scrollToTop();
}

void FixtureList::showRow(Widget& line, size_t index) {
  const Fixture& fixture = fixtures_[index];
  // With a foot, the content goes into a child that is raised by this height: for foot 26, the
  // background's centre is at 26 + 55 = 81 in the line. onRow still gets the line itself, so
  // handlers count from its lower edge.
  Widget& row = kind_.foot == 0 ? line : *line.add(make<Widget>(), 0, kind_.foot);
  row.add(make<ImageView>(fixture.own ? kind_.ownBackground : kind_.background), 320, kRowMiddle);
  addNote(row, fixture.caption, kind_.captionColor, kind_.captionY);
  if (kind_.timeInDigits)
    addDigits(row, "time", fixture.time, "ls_main_time2.png", {36, 45}, {60, kRowMiddle});
  else
    row.add(make<TextView>(fixture.time), 60, kRowMiddle)->setName("time");
  addNote(row, fixture.date, kDateColor, 18);
  addDigits(row, "score", scoreOf(fixture, kind_.hidesGoalless), "ls_main_score.png", {65, 95}, {307, kind_.scoreY});
  // The comparison is strict, so at 2:2 neither side has lost.
  addSide(row, fixture.home, kind_.homeX, fixture.played && fixture.home.score < fixture.away.score);
  addSide(row, fixture.away, kind_.awayX, fixture.played && fixture.away.score < fixture.home.score);
  if (!fixture.unwatchable) addButton(row, index);
  if (!fixture.title.empty()) row.add(make<ImageView>("cup_name.png"), 320, 127)->add(make<TextView>(fixture.title));
  if (fixture.marksSides) {
    row.add(make<TextView>(texts::match("zhu"), 20.0f, Color{255, 168, 0}), 245, kIconY);
    row.add(make<TextView>(texts::match("ke")), 369, kIconY);
  }
  onRow(line, fixture);
}

// Without slots, a side with no name is treated like any other, and gets an empty text and an
// icon. With slots, it gets the mark instead of plate and name, and an icon only if
// iconInEmptySlot is set.
void FixtureList::addSide(Widget& row, const Fixture::Side& side, float x, bool lost) const {
  const bool empty = kind_.slots && side.name.empty();
  if (empty) {
    row.add(make<ImageView>("zx_kong.png"), x, kRowMiddle)->setScale(kind_.emptyScale);
  } else {
    if (kind_.slots) row.add(make<ImageView>("ls_main_cell_mask.png"), x, kNameY);
    keepClear(row.add(make<TextView>(side.name, 20.0f, kind_.marksChampions ? clubNameColor(side.uid) : colors::white),
                      x, kNameY));
  }
  if (!empty || kind_.iconInEmptySlot) row.add(makeClubIcon(side.icon, kind_.otherIcon, 52, kind_.icons), x, kIconY);
  if (lost && kind_.marksLoser) row.add(make<ImageView>("zx_lost.png"), x, kIconY)->setName("lost");
}

// In preview mode the button is always enabled, and its name tells handlers what a tap means. In
// replay mode it is named "replay" from the start, but stays disabled until the match was played.
void FixtureList::addButton(Widget& row, size_t index) {
  const bool played = fixtures_[index].played, previews = kind_.opens == FixtureKind::PreviewOrReport;
  auto* button = row.add(make<Button>(), Vec{570, kind_.buttonY}, 0, static_cast<int>(index));
  if (!previews)
    button->load("ls_main_zk_1t.png", "ls_main_zk_2t.png", "ls_main_zk_3t.png");
  else if (played)
    button->load("ls_main_shbg_1t.png", "ls_main_shbg_2t.png", "ls_main_shbg_1t.png");
  else
    button->load("ls_main_yl_1t.png", "ls_main_yl_2t.png", "ls_main_yl_1t.png");
  button->setName(previews && !played ? "preview" : "replay");
  button->setZooms(previews);
  button->onTap(this, &FixtureList::tapped);
  button->setEnabled(previews || played);
}

void FixtureList::tapped(Widget* button) {
  // Ignores a tag beyond the current list. The handler gets a copy, which stays valid even if it
  // calls show() and so replaces fixtures_.
  if (const auto index = static_cast<size_t>(button->tag()); index < fixtures_.size())
    onOpen(Fixture(fixtures_[index]));
}
