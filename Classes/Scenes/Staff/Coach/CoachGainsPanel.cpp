/*
 * Builds three tabs over one layout and fills their labels when the owner passes in the gains or
 * the placed coaches. The tag of a tab button is the tab's enum value, which is how a tap reaches
 * showTab. Formations are spread over pages that turn in a ring.
 */
#include "Scenes/Staff/Coach/CoachGainsPanel.h"

#include "Control/GmControl.h"
#include "Data/Coaches/CoachStudy.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "engine/ui/layout.h"

bool CoachGainsPanel::init() {
  constexpr struct {
    const char* picture;
    Tab tag;
    float x;
  } kTabs[] = {{"coach_jl", kAttributeTab, 153}, {"coach_zs", kTacticsTab, 320}, {"coach_zx", kFormationTab, 487}};
  for (const auto& [picture, tag, x] : kTabs) {
    const std::string normal = formatted("%s_1t.png", picture);
    const auto button = GmControl::createButton(normal, formatted("%s_2t.png", picture), normal,
                                                {this, &CoachGainsPanel::propertyBtnCallback});
    button->setName(picture);
    tabs_.push_back(addNode(button, x, -472, 0, tag));
  }

  Widget* layout = add(loadLayout("CoachFormatProperty.json"), 320, -718);
  layout->setAnchor(0.5f, 0.5f);
  Widget* board = layout->get("imgBg");
  attributes_ = board->get("img_jl");
  tactics_ = board->get("img_zs");
  formations_ = board->get<PageView>("pageView");
  const Vec dots = formations_->position() + Vec{formations_->width() / 2, -25};
  dots_ = board->addNode(make<CommonTabItem>(), dots.x, dots.y, 2);
  dots_->setTabTexture("coach_tab1.png", "coach_tab2.png");
  dots_->setTabDistance(40);
  formations_->onTurn(this, &CoachGainsPanel::pageScrollCallback);
  // Page 0 is a copy of the last real page, so the first real one is page 1.
  formations_->jumpToPage(1);
  showTab(kAttributeTab);
  return true;
}

void CoachGainsPanel::showTab(int tab) {
  for (ControlButton* button : tabs_) {
    // The button of the open tab is disabled but highlighted, so it looks chosen and cannot be
    // tapped again.
    button->setEnabled(button->tag() != tab);
    button->setHighlighted(button->tag() == tab);
  }
  attributes_->setVisible(tab == kAttributeTab);
  tactics_->setVisible(tab == kTacticsTab);
  formations_->setVisible(tab == kFormationTab);
  dots_->setVisible(tab == kFormationTab);
}

// The first and the last page are copies of the pages at the other end, so that the player can turn on without end.
void CoachGainsPanel::pageScrollCallback() {
  // With four pages the ring has two: page 0 jumps to 2, page 3 jumps to 1, and page 1 lights dot
  // 0.
  const int ring = formations_->count() - 2, page = formations_->current();
  if (ring < 1) return;
  if (page == 0 || page > ring)
    formations_->jumpToPage(page == 0 ? ring : 1);
  else
    dots_->refreshTab(ring, page - 1);
}

void CoachGainsPanel::showAttributes(const CoachInfoVo& gains) {
  int line = 0;
  // Labels lab_1 to lab_8 follow the order of kCoachAttributes, so reordering that table moves the
  // values on screen.
  for (const CoachAttribute& attribute : kCoachAttributes)
    attributes_->get<TextView>(formatted("lab_%d", ++line))->setText(gains.*attribute.gain);
}

void CoachGainsPanel::showLuaTactics(const CoachInfoVo& gains) {
  // Tactics are numbered from 1, in the array as in the labels. A value of 15 shows as "+1.5%".
  for (int tactic = 1; tactic <= kCoachLuaTactics; ++tactic)
    tactics_->get<TextView>(formatted("lab_%d", tactic))->setText(formatted("+%g%%", gains.tactics[tactic] * 0.1));
}

void CoachGainsPanel::showFormations(const Dictionary<CoachInstanceVo>& placed) {
  constexpr int kFormations = 12, kAcross = 4;
  CoachStudy& studies = *CoachStudy::getInstance();
  for (int index = 0; index < kFormations; ++index) {
    int mastered = 0, adept = 0;
    for (auto [position, coach] : placed) {
      // Formation ids start at 1. A coach adds to the first sum through his first formation and to
      // the second sum through his second.
      if (coach.getFormatId1() == index + 1) mastered += studies.getCoachStudyValue(coach.getFormatLevel1(), 1);
      if (coach.getFormatId2() == index + 1) adept += studies.getCoachStudyValue(coach.getFormatLevel2(), 2);
    }
    // Four labels to a row: index 6 becomes lab2_3.
    const std::string label = formatted("lab%d_%d", index / kAcross + 1, index % kAcross + 1);
    // The copies at both ends are filled too, or the jump between them and the real pages would
    // show. Odd pages have the percentage, even pages the plain sum.
    for (int page = 0; page < formations_->count(); ++page)
      formations_->page(page)->get("img_zx")->get<TextView>(label)->setText(
          page % 2 ? formatted("+%g%%", mastered * 0.01) : formatted("+%d", adept));
  }
}
