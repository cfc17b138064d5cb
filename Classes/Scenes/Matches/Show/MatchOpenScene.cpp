/*
 * Plays the introduction of a match as a chain of timed steps: the clubs slide in, the badge
 * appears, each lineup flies in, and MatchScene takes over. Steps queue their successor through
 * next(), which holds one waiting step at a time, so a tap can shorten the wait by queuing the
 * same step again. The lineup views are built halfway through the chain and are null before that,
 * which touchEnded has to allow for. A match with a negative id leaves the chain early and returns
 * through MatchCommon.
 */
#include "Scenes/Matches/Show/MatchOpenScene.h"

#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/MatchScene.h"
#include "Scenes/Matches/Show/TeamViews.h"
#include "Util/Phone/AudioMrg.h"
#include "engine/draw/armature.h"
#include "engine/draw/picture.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"

namespace {

constexpr const char* kLoading = "matchloading.xml";
constexpr float kFormation = 4;  // seconds
constexpr int kStep = 1;         // tag of the action that starts the next step

}  // namespace

Ref<Scene> MatchOpenScene::scene(const Ref<MatchModel>& match, const MatchKind& kind) {
  // Done before the new scene is built, so that pictures no longer in use make room for those it
  // loads.
  pictures::dropUnused();
  auto scene = sceneOf<MatchOpenScene>(match, kind);
  scene->add(make<TouchEffectLayer>(), Vec{}, 10000);
  return scene;
}

bool MatchOpenScene::init() {
  takeTouches(0);
  const Vec middle = size().middle();
  add(make<Sprite>("bkg010.jpg"), middle, -1);
  teams_ = add(make<Node>());
  home_ = teams_->add(clubGroup(shown_.home, true), -322, middle.y + 310);
  away_ = teams_->add(clubGroup(shown_.away, false), 962, middle.y - 310);
  badge_ = teams_->add(make<Node>(), middle, 2);
  badge_->add(make<Sprite>("gunagxiao002.png"));
  badge_->add(make<Sprite>("vs001.png"));
  badge_->setVisible(false);
  return true;
}

Ref<Node> MatchOpenScene::clubGroup(const ShownTeam& side, bool home) {
  auto group = make<Node>();
  const float beside = home ? 192 : -192;
  auto* panel = group->add(make<Sprite>("qdmcpanel.png"), beside, -30);
  group->add(crestOf(side, home, 192));
  putName(*panel->add(make<Label>("", 24.0f), panel->width() / 2, 23), side.name);
  if (side.subName.empty()) return group;
  auto* below =
      group->add(make<PrivilegeLabel>(side.subName, 24.0f, side.privilege, true, side.leagueRank, side.guild));
  // The space from the window's side to its middle is enough for a long name.
  const float toSide = 120, centred = -below->width() / 2;
  // The group ends up 128 from the left or, for the away club, at 512. A home name 300 wide would
  // start at -150 if centred; it is held at -120, so it begins at x = 8. The away name moves to
  // 120 - 300 = -180 and ends at 632.
  below->setPosition(home ? std::max(centred, -toSide) : std::min(centred, toSide - below->width()), -110);
  below->setColor(clubNameColor(side.uid, below->color()));
  return group;
}

void MatchOpenScene::onEnter() {
  Layer::onEnter();
  AudioMrg::getInstance()->playMusic("match.mp3");
  frameAnimations::addFile(kLoading);
  const float middle = height() / 2;
  home_->run(act::moveTo(0.1f, {128, middle + 310}));
  // Only the away club's sequence leads on to the next step. The home club's move lasts just as
  // long, so both have arrived by then.
  away_->run(act::sequence({act::exponentialOut(act::moveTo(0.1f, {512, middle - 310})),
                            act::call(this, &MatchOpenScene::showMomentAnimation)}));
}

void MatchOpenScene::onExit() {
  frameAnimations::removeFile(kLoading);
  Layer::onExit();
}

void MatchOpenScene::next(float seconds, void (MatchOpenScene::*step)()) {
  // Drops the step that is still waiting. After a tap one second into a lineup, the old timer
  // would otherwise fire three seconds later and start the same step a second time.
  stopAction(kStep);
  run(act::sequence({act::delay(seconds), act::call(this, step)}), kStep);
}

void MatchOpenScene::showMomentAnimation() {
  badge_->setVisible(true);
  next(1, &MatchOpenScene::startLoadingAnim);
}

void MatchOpenScene::startLoadingAnim() {
  // The lineups aren't built in this case, so taps have no effect while the message is shown, and
  // the scene leaves after 1.5 seconds.
  if (match_->matchId() < 0) {
    CommonTip::show("data error");
    return next(1.5f, &MatchOpenScene::leave);
  }
  loading_ = add(make<Sprite>(), size().middle(), 3);
  if (const Ref<Action> turning = frameAnimations::action("matchloading")) loading_->run(act::forEver(turning));
  pitches_ = add(make<Node>());
  pitches_->setVisible(false);
  homeView_ = addPitch(shown_.home, true);
  awayView_ = addPitch(shown_.away, false);
  next(1, &MatchOpenScene::showFormation);
}

LineupView* MatchOpenScene::addPitch(const ShownTeam& side, bool home) {
  LineupView* view = pitches_->add(pitchOf(side));
  addNameBoard(*view, side, home);
  view->setPosition((width() - view->width()) / 2, (height() - view->height()) / 2 - 50);
  view->setVisible(false);
  return view;
}

void MatchOpenScene::showFormation() {
  loading_->remove();
  teams_->setVisible(false);
  pitches_->setVisible(true);
  homeView_->setVisible(true);
  homeView_->flyIn(false);
  next(kFormation, &MatchOpenScene::showFormation2);
}

void MatchOpenScene::showFormation2() {
  homeView_->setVisible(false);
  awayView_->setVisible(true);
  awayView_->flyIn(true);
  next(kFormation, &MatchOpenScene::enterMatchProgressScene);
}

void MatchOpenScene::touchEnded(const Touch&) {
  // Returns false if the lineup isn't built, isn't on screen or was already hurried, so repeated
  // taps can't keep restarting the short wait.
  const auto hurry = [this](LineupView* view, bool& done, float wait, void (MatchOpenScene::*step)()) {
    if (!view || !view->isShown() || done) return false;
    done = true;
    view->putInPlace();
    next(wait, step);
    return true;
  };
  if (!hurry(homeView_, homeSkipped_, 0.5f, &MatchOpenScene::showFormation2))
    hurry(awayView_, awaySkipped_, 0.1f, &MatchOpenScene::enterMatchProgressScene);
}

void MatchOpenScene::enterMatchProgressScene() {
  if (hasLeft_) return;
  // Set before the scene is replaced, so that a second call can't put another MatchScene on stage.
  hasLeft_ = true;
  stage::replace(MatchScene::scene(match_, kind_));
}

void MatchOpenScene::leave() { MatchCommon::leave(kind_); }
