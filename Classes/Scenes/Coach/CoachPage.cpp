/*
 * Supplies the parts that the coach screens share. Most are placed from the edges of the window's
 * middle area, so they follow its height. setUpGallery() puts them together for a whole screen and
 * returns a grid without coaches, which the caller has to fill.
 */
#include "Scenes/Coach/CoachPage.h"

#include "Scenes/Coach/CoachFacts.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "engine/ui/controls.h"

float coachAreaTop() { return LayoutHelp::getInstance()->getMidLayoutTop(); }
float coachAreaBottom() { return LayoutHelp::getInstance()->getMidLayoutBottom(); }

ControlButton* addCoachBarButton(Node& screen, const Ref<ControlButton>& button, float x) {
  button->setTouchPriority(-10);
  return screen.add(button, Vec{x, LayoutHelp::getInstance()->getOffsetBottom() + 32}, 2);
}

Ref<ImageView> makeCoachFrame(Size size) {
  auto frame = make<ImageView>("commonpop.png");
  frame->setNineSlice({13, 16, 413, 252});
  frame->setSize(size);
  return frame;
}

Panel* addCoachBoard(Node& screen, float depth, float floor, float fixed) {
  // The floor is passed on as a distance from the bottom offset: a floor of 100 with an offset of
  // 20 gives 80.
  const float foot = floor - LayoutHelp::getInstance()->getOffsetBottom();
  return addSheet(screen, depth, fixed, foot)->add(make<Panel>(), 0, coachAreaTop());
}

void CoachPage::addBackground() { add(make<Sprite>("coach_bkg1.jpg"), size().middle(), -2); }

void CoachPage::addBackBar() { add(BottomPanel::createWithType(this), Vec{320, bottom() - 40}, 1); }

void CoachPage::addTeamHeading(float titleBelowTop, float hintBelowTop) {
  const std::string title = format(coachText("coachteamtitle"), user().teamInfo.getTeamName());
  // Anchored at its left edge, so a long team name grows to the right and the margin of 25 stays.
  add(make<TextView>(title, 22.0f), 25, coachAreaTop() - titleBelowTop)->setAnchor(0, 0.5f);
  add(make<TextView>(coachText("coachteaminfo"), 18.0f, colors::red), 25, coachAreaTop() - hintBelowTop)
      ->setAnchor(0, 0.5f);
}

CoachGrid* CoachPage::setUpGallery(const char* title, const CoachGrid::Look& look, const CoachGrid::Choose& choose) {
  addBackground();
  add(make<ImageView>(title), 320, coachAreaTop() - 70);
  addTeamHeading(132, 166);
  // The 220 points left out are 20 below the frame and 200 above it for the title and heading. An
  // area 800 high gives a frame of 580, with its middle 20 + 290 = 310 above the area's bottom.
  const Size frame{604, coachAreaTop() - coachAreaBottom() - 220};
  add(makeCoachFrame(frame), 320, coachAreaBottom() + 20 + frame.height / 2);
  addBackBar();
  // The 18 is the frame's left edge, 320 - 604 / 2. The grid starts 3 points above the frame's
  // foot and, being 14 shorter, ends 11 below its top.
  return add(make<CoachGrid>(Size{frame.width, frame.height - 14}, look, choose), 18, coachAreaBottom() + 23);
}
