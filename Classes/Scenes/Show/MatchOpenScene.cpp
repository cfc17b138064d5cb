/*
 * Plays the introduction to a match as a chain of timed steps, each of which starts the next. The
 * two clubs slide in, the badge between them appears, the home line-up is shown, then the away
 * line-up, and then the match scene replaces this one. The data comes from the model that
 * MatchCommon holds, which must exist before the scene is made. The waits of the two line-up steps
 * run under action tag 1, so that a tap can cancel one and put a shorter one in its place.
 */
#include "Scenes/Show/MatchOpenScene.h"

#include "Control/GmControl.h"
#include "Scenes/Common/PitchView.h"
#include "Scenes/Common/TouchCovers.h"
#include "Scenes/Show/MatchCommon.h"
#include "Scenes/Show/MatchScene.h"
#include "Util/AudioMrg.h"
#include "Util/AuditUtil.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"

Ref<Scene> MatchOpenScene::scene() {
  auto scene = sceneOf<MatchOpenScene>();
  scene->add(make<TouchEffectLayer>(), Vec{}, 10000);
  return scene;
}

bool MatchOpenScene::init() {
  const MatchModel* model = MatchCommon::getInstance()->model();
  // The later steps dereference the model without asking again, so the scene must not start
  // without one.
  if (!model) return false;
  takeTouches(0);
  const Vec middle = size().middle();
  add(make<Sprite>("bkg010.jpg"), middle, -1);
  teams_ = add(make<Node>());
  // Both groups start outside and mirrored about x = 320: -322 and 962. onEnter moves them to 128
  // and 512, which mirror about the same line.
  home_ = teams_->add(clubGroup(model->home, true), -322, middle.y + 170);
  away_ = teams_->add(clubGroup(model->away, false), 962, middle.y - 170);
  badge_ = teams_->add(make<Node>(), middle, 2);
  badge_->add(make<Sprite>("gunagxiao002.png"));
  badge_->add(make<Sprite>("vs001.png"));
  badge_->setVisible(false);
  return true;
}

Ref<Node> MatchOpenScene::clubGroup(const MatchSide& side, bool home) {
  auto group = make<Node>();
  const std::string crest = GmControl::getImageNameOrDefault(AuditUtil::getInstance()->getClubIcon(side.icon),
                                                             home ? "matchicon001.png" : "matchicon002.png");
  auto* icon = group->add(make<Sprite>(crest));
  // Brings crests of any size to a width of 192: one 96 wide is doubled. A picture without width
  // keeps its scale, which avoids a division by zero.
  if (icon->width() > 0) icon->setScale(192 / icon->width());
  auto* panel = group->add(make<Sprite>("qdmcpanel.png"), home ? 192.0f : -192.0f, -30);
  panel->add(make<Label>(side.name, 24.0f), panel->width() / 2, 23)->setAnchor(0.5f, 0.5f);
  auto* below = group->add(make<Label>(side.subName, 24.0f), 0, -122);
  below->setAnchor(0.5f, 0.5f);
  return group;
}

void MatchOpenScene::onEnter() {
  Layer::onEnter();
  AudioMrg::getInstance()->playMusic("match.mp3");
  const float middle = height() / 2;
  home_->run(act::exponentialOut(act::moveTo(0.3f, {128, middle + 170})));
  // Both slides last 0.3 seconds, so only this one carries the call to the next step; a call on
  // each would start the chain twice.
  away_->run(act::sequence(
      {act::exponentialOut(act::moveTo(0.3f, {512, middle - 170})), act::call(this, &MatchOpenScene::showMoment)}));
}

void MatchOpenScene::showMoment() {
  badge_->setVisible(true);
  badge_->setScale(2);
  badge_->run(act::exponentialOut(act::scaleTo(0.3f, 1)));
  // Runs without the tag, and there are no pitches yet, so a tap cannot shorten this wait.
  run(act::sequence({act::delay(1.2f), act::call(this, &MatchOpenScene::showFormation)}));
}

// Needs pitches_, so createFormationLayer makes that node first. The view stays hidden, with its
// players set aside, until its own step shows it and calls flyIn.
PitchView* MatchOpenScene::addPitch(const MatchSide& side, bool home) {
  auto view = make<PitchView>(side.formation, side.players);
  view->setVisible(false);
  view->hideBeside(home);
  // Centred, then lowered by 50: a view 760 high on a screen of 960 gets y = 100 - 50 = 50.
  const Vec corner{(width() - view->width()) / 2, (height() - view->height()) / 2 - 50};
  auto* board = view->add(make<Sprite>(home ? "namebkg003.png" : "namebkg004.png"), 320, view->height() + 50);
  board->add(make<Label>(side.name, 40.0f), board->size().middle())->setAnchor(0.5f, 0.5f);
  return pitches_->add(view, corner);
}

void MatchOpenScene::createFormationLayer() {
  const MatchModel& model = *MatchCommon::getInstance()->model();
  pitches_ = add(make<Node>());
  homeView_ = addPitch(model.home, true);
  awayView_ = addPitch(model.away, false);
}

void MatchOpenScene::showFormation() {
  teams_->setVisible(false);
  createFormationLayer();
  homeView_->setVisible(true);
  homeView_->flyIn();
  run(act::sequence({act::delay(4), act::call(this, &MatchOpenScene::showFormation2)}), 1);
}

void MatchOpenScene::showFormation2() {
  homeView_->setVisible(false);
  awayView_->setVisible(true);
  awayView_->flyIn();
  run(act::sequence({act::delay(4), act::call(this, &MatchOpenScene::enterMatch)}), 1);
}

void MatchOpenScene::touchEnded(const Touch&) {
  // Handles the tap for one view and tells whether it did. A view that is missing, hidden or
  // already hurried is left alone, so further taps cannot restart the short wait.
  const auto hurry = [this](PitchView* view, bool& done, float wait, void (MatchOpenScene::*next)()) {
    if (!view || !view->isVisible() || done) return false;
    done = true;
    view->putInPlace();
    // The 4-second wait must go before the short one starts, or the next step would be called by
    // both.
    stopAction(1);
    run(act::sequence({act::delay(wait), act::call(this, next)}), 1);
    return true;
  };
  if (!hurry(homeView_, homeSkipped_, 0.5f, &MatchOpenScene::showFormation2))
    hurry(awayView_, awaySkipped_, 0.1f, &MatchOpenScene::enterMatch);
}

// Replaces the scene once, however many calls arrive.
void MatchOpenScene::enterMatch() {
  if (left_) return;
  left_ = true;
  stage::replace(MatchScene::scene());
}
