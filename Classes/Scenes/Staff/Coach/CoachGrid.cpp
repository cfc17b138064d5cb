/*
 * Sorts coaches into sections by quality and draws a head with a caption for each. coaches_ is
 * kept in the order of the sections, so a cell's index leads straight to its coach.
 */
#include "Scenes/Staff/Coach/CoachGrid.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Staff/Coach/CoachFacts.h"

CoachSmallItem* addCoachHead(Widget& on, Vec place) { return addStaffHead<CoachSmallItem>(on, place); }

CoachGrid::CoachGrid(Size size, const Look& look, const Choose& choose) : StaffGrid(size, look), choose_(choose) {
  setName("coaches");
}

void CoachGrid::setCoaches(const Coaches& coaches) {
  coaches_.clear();
  std::vector<Section> sections;
  for (int quality = kCoachTopQuality; quality >= 1; --quality) {
    const size_t before = coaches_.size();
    // Coaches whose quality is outside the loop's range get no cell. A quality without coaches
    // still gets a section, of size 0.
    for (const auto& coach : coaches)
      if (coach->getQuality() == quality) coaches_.push_back(coach);
    sections.push_back({texts::stadium(formatted("coachzizhi%d", quality)), coaches_.size() - before});
  }
  setSections(sections);
}

void CoachGrid::follow(const Dictionary<CoachInstanceVo>& owned) {
  // A coach missing from "owned" keeps his old record. Sections are not rebuilt, so each coach
  // stays in his cell.
  for (auto& coach : coaches_)
    if (CoachInstanceVo* now = owned.at(coach->getCoachId())) coach = Ref(now);
  refresh();
}

void CoachGrid::fillCell(Widget& cell, size_t index) {
  const CoachInstanceVo& coach = *coaches_[index];
  const bool strange = coach.getStatus() == kCoachNotOwned;
  cell.setName(formatted("coach %d", coach.getCoachId()));
  CoachSmallItem* head = addCoachHead(cell, {0, 24});
  head->setConfigData(coachItemOf(coach), true);
  head->setGrayEnabled(strange);
  addCaption(cell, coach.getName(), coachTacticLine(coach), strange);
}

void CoachGrid::cellTapped(size_t index) {
  if (index >= coaches_.size()) return;
  // Holds the coach during the call, even if coaches_ is changed or destroyed by it.
  const Ref<CoachInstanceVo> coach = coaches_[index];
  const Choose choose = choose_;  // a copy, since the screen may close during the call
  choose(*coach);
}
