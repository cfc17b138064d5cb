/*
 * Holds what the arena's pages share: the window-sized frame, a countdown that reports its end
 * through onTimeUp, and the texts at the foot. A page has to call addCountdown() while it is
 * built, because countDown() and countdown() use the pointer that is set there.
 */
#include "Scenes/Leagues/Peak/PeakPage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Leagues/Peak/PeakCrest.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

PeakPage::PeakPage() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  setAnchor(0, 0);
  setSize(layout.getWinWidth(), layout.getWinHeight());
}

void PeakPage::addCountdown(const char* background) {
  add(make<ImageView>(background), at(0, 348));
  countdown_ = add(make<CommonTimer>(), at(0, 348));
  countdown_->setName("countdown");
  countdown_->setColor(colors::white);
  countdown_->thenAsk({this, &PeakPage::timeUp});
}

void PeakPage::countDown(const char* formatKey, long long seconds) {
  countdown_->setCustomFormat(texts::match(formatKey), CommonTimer::HoursMinutesSeconds);
  countdown_->setLeftTime(seconds);
}

void PeakPage::addFoot() {
  add(make<ImageView>("pc_mask.png"), width() / 2, LayoutHelp::getInstance()->getMidLayoutBottom() + 13);
}

TextView* PeakPage::addFootText(const char* name, float x, float anchor) {
  auto* label = add(make<TextView>("", 18.0f, colors::yellow), x, LayoutHelp::getInstance()->getOffsetBottom() + 95);
  label->setName(name);
  label->setAnchor(anchor, 0.5f);
  return label;
}

void PeakPage::turn(Node& light) {
  // A page's update() runs again and again on the same light, and without this stop the rotations
  // would add up. One turn takes 6 seconds.
  light.stopActions();
  light.run(act::forEver(act::rotateBy(6, 360)));
}
