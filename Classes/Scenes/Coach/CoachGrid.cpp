/*
 * Turns a set of coaches into lines, where a line without coaches is a heading, and draws a line
 * when the list asks for its index. setCoaches() builds the lines and their heights together, so
 * that both have the same order and count. follow() replaces coaches within the lines without
 * arranging them again. A tap hands the coach attached to the cell to choose_.
 */
#include "Scenes/Coach/CoachGrid.h"

#include "Scenes/Coach/CoachFacts.h"
#include "Scenes/Common/Cards/StaffItems.h"

CoachSmallItem* addCoachHead(Widget& on, Vec place) {
  auto* head = on.addNode(make<CoachSmallItem>(), place.x, place.y);
  // A head 125 wide gets a scale of 0.8; the lower limit of 1 avoids a division by zero when the
  // width is 0.
  head->setScale(100 / std::max(1.0f, head->width()));
  return head;
}

CoachGrid::CoachGrid(Size size, const Look& look, const Choose& choose)
    : MixedRowList(size), look_(look), choose_(choose) {
  setName("coaches");
  setFill({this, &CoachGrid::fillRow});
}

void CoachGrid::setCoaches(const Coaches& coaches) {
  constexpr size_t kAcross = 4;
  constexpr float kHeading = 76, kRow = 172;
  lines_.clear();
  for (int quality = kCoachTopQuality; quality >= 1; --quality) {
    // The heading is added before looking for coaches, so a quality without any still has one.
    lines_.push_back({quality, {}});
    size_t placed = 0;
    for (const auto& coach : coaches) {
      if (coach->getQuality() != quality) continue;
      // A new line opens before the first, fifth and ninth coach, so six coaches make lines of 4
      // and 2. As the first coach always opens one, the heading line stays empty.
      if (placed++ % kAcross == 0) lines_.push_back({quality, {}});
      lines_.back().coaches.push_back(coach);
    }
  }
  std::vector<float> heights;
  for (const Row& line : lines_) heights.push_back(line.coaches.empty() ? kHeading : kRow);
  setRows(heights);
}

void CoachGrid::follow(const Dictionary<CoachInstanceVo>& owned) {
  for (Row& line : lines_)
    for (auto& coach : line.coaches)
      if (CoachInstanceVo* now = owned.at(coach->getCoachId())) coach = Ref(now);
  refresh();
}

void CoachGrid::fillRow(Widget& row, size_t index) {
  const Row& line = lines_[index];
  if (line.coaches.empty())
    row.add(make<ImageView>(look_.heading), look_.headingX, row.height() / 2)
        ->add(make<TextView>(coachText(format("coachzizhi%d", line.quality)), 22.0f, Color{11, 252, 232}));
  float x = look_.firstX;
  // The old x is passed on while x moves one step: the default look puts the cells at 89, 231, 373
  // and 515.
  for (const auto& coach : line.coaches) addCell(row, coach, std::exchange(x, x + look_.step));
}

void CoachGrid::addCell(Widget& row, const Ref<CoachInstanceVo>& coach, float x) {
  const bool strange = coach->getStatus() == kCoachNotOwned;
  auto* cell = row.add(make<ImageView>("coach_team_1.png"), x, row.height() / 2);
  cell->setName(format("coach %d", coach->getCoachId()));
  cell->setUserObject(coach);
  cell->onTap(this, &CoachGrid::panelClicked);
  CoachSmallItem* head = addCoachHead(*cell, {0, 24});
  head->setConfigData(coachItemOf(*coach), true);
  head->setGrayEnabled(strange);
  cell->add(make<ImageView>("guide001.png"), 0, -46)->setGrey(strange);
  cell->add(make<TextView>(coach->getName(), 16.0f), 0, -46);
  cell->add(make<TextView>(coachTacticLine(*coach), 14.0f), 0, -74);
}

void CoachGrid::panelClicked(Widget* cell) {
  // A reference of its own keeps the coach valid during the call, even if the cell that holds it
  // is removed.
  const Ref<CoachInstanceVo> coach(as<CoachInstanceVo>(cell->userObject()));
  const Choose choose = choose_;  // the screen may close
  choose(*coach);
}
