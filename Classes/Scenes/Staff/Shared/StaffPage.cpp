/*
 * Gives the staff pages a common layout between the top and the bottom of the middle area. Both
 * heights come from LayoutHelp, and the helpers here measure from them, so the frame of a gallery
 * grows with the area.
 */
#include "Scenes/Staff/Shared/StaffPage.h"

#include "Scenes/Common/Boards/Frame.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Util/Helpers/LayoutHelp.h"

float staffAreaTop() { return LayoutHelp::getInstance()->getMidLayoutTop(); }
float staffAreaBottom() { return LayoutHelp::getInstance()->getMidLayoutBottom(); }

BalanceLabel* addStaffBalance(Node& page, const std::string& text, Currency currency, bool left) {
  auto* label = page.add(make<BalanceLabel>(text, 20.0f, currency, left), left ? 10 : 630, staffAreaBottom() + 14);
  label->setColor(colors::orange);
  return label;
}

Panel* addStaffBoard(Node& screen, float depth, float floor, float fixed) {
  const float foot = floor - LayoutHelp::getInstance()->getOffsetBottom();
  // The panel's origin is at the top of the area, so things on it get negative heights.
  return addSheet(screen, depth, fixed, foot)->add(make<Panel>(), 0, staffAreaTop());
}

void StaffPage::addTeamHeading(const std::string& title, float titleBelowTop, const std::string& hint,
                               float hintBelowTop) {
  add(make<TextView>(title, 22.0f), 25, staffAreaTop() - titleBelowTop)->setAnchor(0, 0.5f);
  add(make<TextView>(hint, 18.0f, colors::red), 25, staffAreaTop() - hintBelowTop)->setAnchor(0, 0.5f);
}

Rect StaffPage::addGallery(const char* picture, const std::string& title, const std::string& hint) {
  add(make<ImageView>(picture), 320, staffAreaTop() - 70);
  addTeamHeading(title, 132, hint, 166);
  // In an area from 100 to 1000 the frame is 680 high and reaches from 120 to 800, which leaves
  // 200 above it for the picture and the heading.
  const Size frame{604, staffAreaTop() - staffAreaBottom() - 220};
  add(makeFrame(frame), 320, staffAreaBottom() + 20 + frame.height / 2);
  addBackBar(*this, 1);
  // The room for the content starts 3 above the frame's lower edge and ends 11 below its upper
  // one.
  return {18, staffAreaBottom() + 23, frame.width, frame.height - 14};
}
