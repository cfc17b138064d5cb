/*
 * Draws clerks in sections by department and hands a tapped clerk to the callback. setClerks lines
 * up all sections in clerks_, so a cell's index runs on across departments and the order of
 * clerks_ must match that of the sections. Drawing and tapping both go through clerkAt, which
 * prefers the club's own record.
 */
#include "Scenes/Staff/Office/ClerkGrid.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "Util/Team/UserData.h"

namespace {

constexpr StaffGrid::Look kClerkCatalogue{.headingX = 302, .headingColor = colors::white, .cellScale = 0.95f};
constexpr StaffGrid::Look kClerkChoice{.heading = "coach_team_0.png", .headingX = 302, .cellScale = 0.95f};

}  // namespace

ClerkGrid::ClerkGrid(Size size, Use use, const Choose& choose)
    : StaffGrid(size, use == Use::Choice ? kClerkChoice : kClerkCatalogue), use_(use), choose_(choose) {
  setName("clerks");
  setBounces(false);
}

void ClerkGrid::setClerks(const std::vector<int>& departments, const Clerks& clerks) {
  clerks_.clear();
  std::vector<Section> sections;
  for (const int department : departments) {
    const size_t before = clerks_.size();
    for (const auto& clerk : clerks)
      if (clerk->getDepartment() == department) clerks_.push_back(clerk);
    // The size of a section is the growth of the list: 4 clerks before and 7 after make 3. A
    // department without clerks still gets its heading, with 0 cells.
    sections.push_back({texts::manager(formatted("managerdepartment%d", department)), clerks_.size() - before});
  }
  setSections(sections);
}

const ClerkInstanceVo& ClerkGrid::clerkAt(size_t index) const {
  const ClerkInstanceVo* own = user().managerDic.at(clerks_[index]->getClerkId());
  // The list's own entry serves for a clerk whom the club does not have.
  return own ? *own : *clerks_[index];
}

void ClerkGrid::fillCell(Widget& cell, size_t index) {
  const ClerkInstanceVo& clerk = clerkAt(index);
  const bool busy = use_ == Use::Choice && clerk.getCurPosition() >= kClerkElsewhere;
  const bool grey = busy || (use_ == Use::Catalogue && clerk.getStatus() == 0);
  cell.setName(formatted("clerk %d", clerk.getClerkId()));
  cell.setTouchable(!busy);
  auto* head = addStaffHead<ClerkSmallItem>(cell, {0, 24});
  head->setConfigData(clerkItemOf(clerk), clerk.getStar() > 0, true);
  head->setGrayEnabled(grey);
  addCaption(cell, clerk.getName(), clerk.getAddName(), grey);
}

void ClerkGrid::cellTapped(size_t index) {
  if (index < clerks_.size()) choose_(clerkAt(index));
}
