/*
 * Slides the two clubs in from opposite edges, swells the "vs" sign between them and then moves on
 * by itself to the pick. The steps form one chain of timed actions: init() starts both slides, the
 * right one ends by calling endEnter(), and that calls enterMatch(), which replaces this screen.
 */
#include "Scenes/Leagues/Qualifying/QualifyingVsLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "Scenes/Leagues/Qualifying/QualifyingPlayerLayer.h"
#include "engine/scene/actions.h"

bool QualifyingVsLayer::init() {
  constexpr qualifying::SideWidgets kSide{"icon", "name", "dan", "star", "star_num"};
  add(make<Sprite>("q_big_bg2.jpg"), size().middle(), -1);
  Widget* root = addLayout("QualifyVsLayer.json", size().middle());
  Widget *left = root->get("bg1"), *right = root->get("bg2");
  qualifying::showSide(*left, kSide, own_);
  qualifying::showSide(*right, kSide, other_);
  if (qualifying::isTop(other_)) right->get("dan")->setX(-234);

  versus_ = root->get("vs");
  versus_->setScale(0);
  // Both sides start outside their final places, the left at -640 and the right at 1280, and
  // arrive after 0.6 seconds.
  left->setX(-640);
  right->setX(1280);
  left->run(act::sequence({act::delay(0.5f), act::moveTo(0.1f, {0, left->position().y})}));
  right->run(act::sequence({act::delay(0.5f), act::moveTo(0.1f, {640, right->position().y}), act::delay(0.5f),
                            act::call(this, &QualifyingVsLayer::endEnter)}));
  return true;
}

void QualifyingVsLayer::endEnter() {
  versus_->setScale(1.5f);
  versus_->run(act::sequence({act::scaleTo(0.1f, 1), act::delay(2), act::call(this, &QualifyingVsLayer::enterMatch)}));
}

void QualifyingVsLayer::enterMatch() { LayerController::getInstance()->replaceSubLayer(make<QualifyingPlayerLayer>()); }
