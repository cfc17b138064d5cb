/*
 * Places the pictures and the back bar that the society's screens share, and delays each screen's
 * own entry logic a little.
 */
#include "Scenes/Clans/Society/SocietyPage.h"

#include "Scenes/Common/Pages/BarLine.h"
#include "Util/Helpers/LayoutHelp.h"

void SocietyPage::addBackground(Node& screen, std::string_view picture) {
  screen.add(make<Sprite>(picture), Vec{screen.width() / 2, screen.height()}, -2)->setAnchor(0.5f, 1);
}

void SocietyPage::addTabStrip(Node& screen) {
  screen.add(make<Sprite>("title_bg_1.png"), Vec{320, LayoutHelp::getInstance()->getMidLayoutTop() + 51}, 1);
}

void SocietyPage::addFrame(std::string_view background) {
  addBackground(*this, background);
  addBackBar(*this);
}

float SocietyPage::barLine() const { return barButtonY(); }

void SocietyPage::onEnter() {
  SubLayer::onEnter();
  // Scheduled anew on each entry, so onEnterLogic() runs again when the player comes back to a
  // screen.
  scheduleOnce(&SocietyPage::onEnterLogic, kSocietyEntryDelay);
}
