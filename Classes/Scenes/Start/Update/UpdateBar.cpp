/*
 * Builds the logo, bar and text line of the update screens; the moving bar lies on a still picture
 * at the same point, so kBar shifts both together.
 */
#include "Scenes/Start/Update/UpdateBar.h"

#include "Scenes/Start/Login/StartScreen.h"
#include "Util/Helpers/LayoutHelp.h"

bool UpdateBar::init() {
  constexpr float kBar = 186, kText = 139;
  const float middle = LayoutHelp::getInstance()->getWinWidth() / 2;
  startScreen::addLogo(*this);
  add(make<Sprite>("bar000_2t.png"), middle, kBar);
  bar_ = add(make<ProgressBar>(make<Sprite>("bar000_1t.png")), middle, kBar);
  bar_->setAnchor(0.5f, 0.5f);
  startScreen::addAgeBadge(*this);
  add(make<Sprite>("updateline.png"), 320, kText);
  label_ = add(make<Label>("", 24), 320, kText);
  label_->setAnchor(0.5f, 0.5f);
  return true;
}
