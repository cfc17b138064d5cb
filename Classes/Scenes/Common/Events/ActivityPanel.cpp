/*
 * Base for event pages: it decides on entering whether to ask for new data, swaps the scene's
 * background while the page is on stage, and offers helpers that place common parts. The helpers
 * measure from top(), bottom() and areaHeight(), so pages fit windows of different heights.
 * Backgrounds get the order -1 to lie behind the rest.
 */
#include "Scenes/Common/Events/ActivityPanel.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

void ActivityPanel::onEnter() {
  HubPage::onEnter();
  if (!sceneBackground_.empty()) BackfroundController::getInstance()->setBackgroundImageWithName(sceneBackground_);
  // keeps_ counts for one entry only. It stands first in the condition so that it is reset even
  // when wantsInfo() is false. Data that has become old is requested again in either case.
  const bool keeps = std::exchange(keeps_, false) || !wantsInfo();
  if (keeps && !loadedState_.isOld())
    resumed();
  else
    requestInfo();
}

void ActivityPanel::onExit() {
  constexpr int kHomeBackground = 1;
  // A pop that was handed to keepPop() must not outlive the page's time on stage.
  keepPop(nullptr);
  if (!sceneBackground_.empty()) BackfroundController::getInstance()->switchByTag(kHomeBackground);
  HubPage::onExit();
}

void ActivityPanel::setSceneBackground(const std::string& picture) {
  sceneBackground_ = picture;
  // Off stage the name is only stored, and onEnter() applies it.
  if (isOnStage()) BackfroundController::getInstance()->setBackgroundImageWithName(picture);
}

float ActivityPanel::areaBottom() const { return LayoutHelp::getInstance()->getMidLayoutBottom(); }

Vec ActivityPanel::inBar(float x) const { return {x, barButtonY()}; }

ImageView* ActivityPanel::addBackground(std::string_view picture) {
  constexpr float kHidden = 157, kUnderStrip = 2;
  // Skips the picture's first 157 rows and sits 2 higher than the area, so that its edge reaches
  // under the strip above.
  auto* ground = add(make<ImageView>(picture), Vec{width() / 2, top() + kUnderStrip - areaHeight() / 2}, -1);
  ground->setPart({0, kHidden, 640, areaHeight()});
  return ground;
}

Sprite* ActivityPanel::addGround(std::string_view picture, float firstRow) {
  auto* ground = add(make<Sprite>(picture), Vec{width() / 2, top() - areaHeight() / 2}, -1);
  ground->setPart({0, firstRow, 640, areaHeight()});
  return ground;
}

float ActivityPanel::addStandingGround(std::string_view picture) {
  auto* ground = add(make<Sprite>(picture), Vec{width() / 2, bottom()}, -1);
  // The picture is cut as if it stood on y = 0, so its height is also the y of its upper edge.
  // With height 1000, top 900 and bottom 100, 100 rows are hidden above and 800 remain. The caller
  // gets 1000, the uncut edge, to place things against the picture.
  const float edge = ground->height(), hidden = std::max(edge - top(), 0.0f);
  ground->setPart({0, hidden, 640, edge - hidden - bottom()});
  ground->setAnchor(0.5f, 0);
  return edge;
}

Panel* ActivityPanel::addFitting(float depth, float foot) {
  auto* area = add(make<Panel>(640.0f, depth), width() / 2, top());
  area->setAnchor(0.5f, 1);
  // Shrinks the panel to leave "foot" free below, but never enlarges it: depth 800 in an area of
  // 700 with foot 60 gives 0.8. The anchor at the top keeps the upper edge in place.
  area->setScale(std::min(1.0f, (areaHeight() - foot) / depth));
  return area;
}

BashenTimer* ActivityPanel::addCountdown(Vec place, std::optional<Color> color) {
  auto* timer = add(make<BashenTimer>(), place, 1);
  timer->setName("countdown");
  if (color) timer->setColor(*color);
  return timer;
}

CommonTimer* ActivityPanel::addClock(Vec place, const char* textKey) {
  auto* timer = add(make<CommonTimer>(), place, 3);
  timer->setName("countdown");
  timer->setCustomFormat(texts::activity(textKey), CommonTimer::Days);
  return timer;
}

TextView* ActivityPanel::addDescription(Vec upperLeft) {
  auto* text = add(make<TextView>("", 18.0f), upperLeft);
  text->setName("description");
  text->setArea({540, 0});
  // Anchored at its upper left, so longer texts grow downwards from the given point.
  text->setAnchor(0, 1);
  return text;
}

ControlButton* ActivityPanel::addBarButton(const char* captionKey, Tap tap) {
  return add(GmControl::createTextButton(captionKey, tap), inBar(320));
}

ControlButton* ActivityPanel::addRuleButton(Tap tap) {
  auto* button = add(GmControl::createImageButton("btn_text_gz.png", tap), inBar(560));
  button->setName("rules");
  return button;
}

ControlButton* ActivityPanel::addRechargeButton() {
  return addBarButton("torecharge", {this, &ActivityPanel::goToRecharge});
}

void ActivityPanel::goToRecharge() { goToTab(tab::kRecharge); }

void ActivityPanel::gain(const GoodsList& goods, const Call<>& done) { gainAndShow(goods, done); }

bool ActivityPanel::affords(long long diamonds) { return affordsDiamonds(diamonds, OutOfMoneyPop::Events); }

void ActivityPanel::keepPop(Node* pop) {
  // Only one pop is kept at a time. Do not pass the one that is already kept, as it would be
  // removed here.
  if (Node* before = pop_.get()) before->remove();
  pop_ = pop;
}
