/*
 * Loads the season's data on each entry and on each kUpdate notification, builds the form at the
 * first successful response, and afterwards only refreshes it. info_ keeps that response for later
 * taps, while cupLevel_ decides which stars, glow and particles are shown. A tap on the cup either
 * claims a waiting award or opens a pop. After a claim, the star animation runs under the touch
 * cover, and its last step hides the cover and loads the data again. The entrance buttons are
 * driven by one table, whose index is the button's tag minus 1.
 */
#include "Scenes/Countries/WorldCup/WorldCupLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Countries/WorldCup/WorldCupGetCupPop.h"
#include "Scenes/Countries/WorldCup/WorldCupGiftListLayer.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

namespace {

using Hub = WorldCupModel;

bool hasClassicNews(const Hub& hub) { return hub.getWorldClassicCorridorStatus() == 1; }
bool hasWayNews(const Hub& hub) { return hub.getWorldWayAlone() == 1; }
// The status alone is not enough here: the event must be open too, or the tip would point at a
// button that btnEvent() refuses.
bool hasAnchorNews(const Hub& hub) { return hub.getWorldAnchorStatus() == 1 && hub.getWorldAnchorOpenStatus() == 1; }
bool hasEggNews(const Hub& hub) {
  return hub.getWorldGoldenEggOpenStatus() == 1 && TipUtil::getInstance()->getWorldGoldenEggTip() > 0;
}
bool hasTourNews(const Hub& hub) {
  return hub.getTourOpenStatus() == 1 && TipUtil::getInstance()->getWorldCupTourTip() > 0;
}

// The member pointer lets btnEvent() read the open flag from whichever response is current. An
// entry without hasNews never shows a tip.
struct WorldCupEntrance {
  int Hub::*open;
  const char* door;  // null: the screen depends on the stage of the top match
  bool (*hasNews)(const Hub& hub) = nullptr;
};
// A further row needs a button with the next number in the form and more room in entranceTips_,
// which holds 7.
constexpr WorldCupEntrance kEntrances[] = {  // in the order of the buttons "btn1", "btn2" and so on
    {&Hub::mTopMatchOpenStatus, nullptr},
    {&Hub::mWorldClassicOpenStatus, "ClassReviewLayer", hasClassicNews},
    {&Hub::mWorldWayAloneOpenStatus, "AllWayAlongLayer", hasWayNews},
    {&Hub::mWorldAnchorOpenStatus, "WorldCupAnchorMainLayer", hasAnchorNews},
    {&Hub::mWorldPuzzleOpenStatus, "WorldPuzzleScreen"},
    {&Hub::mWorldGoldenEggOpenStatus, "WorldGoldenEgg", hasEggNews},
    {&Hub::mTourOpenStatus, "WorldCupTourMainLayer", hasTourNews}};

// Stars count from 1, so star 1 takes the value at index 0 (0.44) and star 6 is drawn at full
// size.
constexpr float kStarScales[WorldCupMainVo::kFull] = {0.44f, 0.54f, 0.65f, 0.82f, 0.95f, 1};
// Tag by which the running particles are found again under "img_cup", so no other child there may
// use it.
constexpr int kParticles = 201;

const Door worldCupDoor{"WorldCupLayer", [](int) { return make<WorldCupLayer>(); }};

// Shows the message itself when the season is closed, so callers just return. The status turns 0
// when enterCb() receives the code for a finished season.
bool isSeasonOpen() {
  if (TipUtil::getInstance()->getWorldHomeOpenStatus() != 0) return true;
  CommonTip::show(texts::worldcup2018("wp_error_tip"));
  return false;
}

Widget* frameOf(Widget& form, int star) { return form.get(formatted("img_star%d_1", star)); }
Widget* lightOf(Widget& form, int star) { return form.get(formatted("img_star%d_2", star)); }
float scaleOf(int star) { return kStarScales[star - 1]; }

}  // namespace

bool WorldCupLayer::init() {
  // The form is added later than these buttons, when the first response arrives, so they need a
  // higher order to stay above it.
  constexpr int kOverForm = 5;
  add(make<Sprite>("worldCup_bg.jpg"), size().middle(), -1);
  add(GmControl::createTextButton("saicheng", {this, &WorldCupLayer::saichenBtnCb}), Vec{320, barButtonY()}, kOverForm);
  add(GmControl::createImageButton("btn_text_lpz.png", {this, &WorldCupLayer::awardClick}), Vec{560, barButtonY()},
      kOverForm);
  addBackBar(*this);
  cover_ = add(make<TouchCover>());
  return true;
}

void WorldCupLayer::onEnter() {
  SubLayer::onEnter();
  observe(kUpdate, &WorldCupLayer::requestEnter);
  requestEnter();
}

void WorldCupLayer::onExit() {
  // Without a successful response there is no form yet, and clearAni() would use a null pointer.
  if (form_) clearAni();
  SubLayer::onExit();
}

void WorldCupLayer::requestEnter() { request_.send(this, &WorldCupLayer::enterCb, &WorldCupModel::getMainInfo); }

void WorldCupLayer::enterCb(WorldCupModel& model) {
  constexpr int kSeasonOver = 9413;
  // This must come before the failure check, which returns and would leave the season marked as
  // open.
  if (model.getCode() == kSeasonOver) TipUtil::getInstance()->setWorldHomeOpenStatus(0);
  if (CommonTip::showFailure(model)) return;
  info_ = Ref(&model);
  // Set before the update methods run, because they take the level from cupLevel_ and not from the
  // response.
  cupLevel_ = model.worldCupMainVo.getTrophyLevel();
  user().setAllWayAlongStatus(model.getWorldWayAloneOpenStatus());
  if (!form_) initMainLayer();
  updateTimeLab();
  updateCupStatus();
  updateTips();
}

void WorldCupLayer::initMainLayer() {
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop();
  form_ = addLayout("WorldCupLayer.json", {width() / 2, upper}, {0.5f, 1});
  form_->get<ImageView>("img_timeBg")->load("cr_time_bg.png");
  for (int tag = 1; tag <= static_cast<int>(std::size(kEntrances)); ++tag) {
    Widget* entrance = form_->get(formatted("btn%d", tag));
    // btnEvent() finds the table row through this tag.
    entrance->setTag(tag);
    entrance->onTap(this, &WorldCupLayer::btnEvent);
    entranceTips_[tag - 1] = entrance->addNode(make<TipItem>(3), -110, 33, 2);
  }
  Widget* cupButton = form_->get("btn_zhuli");
  cupButton->onTap(this, &WorldCupLayer::zhuLiClick);
  cupTip_ = cupButton->addNode(make<TipItem>(3), 68, 17, 2);
  auto* rules = add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_1t.png"), 580, upper - 32);
  rules->setName("rules");
  rules->onTap(this, &WorldCupLayer::ruleCallback);
}

void WorldCupLayer::updateTimeLab() {
  auto *caption = form_->get<TextView>("lab_time1"), *time = form_->get<TextView>("lab_time2");
  // The text is set first because the caption's place depends on its width. On a page 640 wide,
  // with a caption of 100 and a time of 200, the caption gets x = (640 - 300) / 2 = 170, and the
  // time follows it.
  time->setText(info_->worldCupMainVo.getStartTime());
  caption->setX((width() - caption->width() - time->width()) / 2);
  putBehind(*time, *caption, 2);
}

void WorldCupLayer::updateTips() {
  for (size_t i = 0; i < std::size(kEntrances); ++i)
    entranceTips_[i]->setShown(kEntrances[i].hasNews && kEntrances[i].hasNews(*info_));
}

// ---- the cup

int WorldCupLayer::percentOf(const WorldCupMainVo& cup) {
  // The top level has no next one, so the counts are not looked at.
  if (cup.getTrophyLevel() == WorldCupMainVo::kFull) return 100;
  // Also keeps the division below from dividing by zero.
  if (cup.getLastProp() < 1) return 0;
  const float percent = static_cast<float>(cup.getPropNum()) * 100 / static_cast<float>(cup.getLastProp());
  // The fraction is cut off, so 299 of 300 gives 99 and the level looks complete only when it is.
  // A surplus such as 35 of 30 is held at 100.
  return static_cast<int>(std::clamp(percent, 0.0f, 100.0f));
}

void WorldCupLayer::updateCupStatus() {
  const WorldCupMainVo& cup = info_->worldCupMainVo;
  form_->get("nodeProgress")->setVisible(cupLevel_ > 0);
  if (cupLevel_ > 0) {
    showProgress();
  } else {
    // showProgress() writes the percentage into this same label, so both places set the text and
    // the colour.
    auto* hint = form_->get<TextView>("lab_progress");
    hint->setText(texts::worldcup2018("wp_cupTip1"));
    hint->setColor(colors::yellow);
  }
  form_->get<ImageView>("img_cup")->load(cup.getAwardStatus() == 1 ? "worldCup_cup2.png" : "worldCup_cup1.png");
  runGlowAni();
  if (cupLevel_ == WorldCupMainVo::kFull) runParticleAni();
  showStars();
  cupTip_->setShown(cup.getTaskAward() == 1);
}

// At level 3 the bar runs from star 3 to star 4. At the full level there is no next star, so its
// number and picture are hidden.
void WorldCupLayer::showProgress() {
  const int percent = percentOf(info_->worldCupMainVo);
  const bool isComplete = percent > 99, isFull = cupLevel_ == WorldCupMainVo::kFull;
  auto* label = form_->get<TextView>("lab_progress");
  label->setText(formatted("%d%%", percent));
  label->setColor(colors::white);
  form_->get<PictureTextView>("num_star1")->setText(cupLevel_);
  auto* next = form_->get<PictureTextView>("num_star2");
  next->setText(cupLevel_ + 1);
  next->setVisible(!isFull);
  auto* star = form_->get<ImageView>("img_right_star");
  star->load(isComplete ? "worldCup_star1.png" : "worldCup_star2.png");
  star->setVisible(!isFull);
  form_->get("img_progress2")->setVisible(isComplete);
  form_->get<LoadingBar>("progress")->setPercent(static_cast<float>(percent));
}

// At level 3 all frames and the lights 1 to 3 are visible; at level 0 none are. The scales are set
// again because runStarAni() and lightStar() start from 0.
void WorldCupLayer::showStars() {
  for (int star = 1; star <= WorldCupMainVo::kFull; ++star) {
    Widget *frame = frameOf(*form_, star), *light = lightOf(*form_, star);
    frame->setScale(scaleOf(star));
    light->setScale(scaleOf(star));
    frame->setVisible(cupLevel_ > 0);
    light->setVisible(cupLevel_ >= star);
  }
}

void WorldCupLayer::runGlowAni() {
  constexpr int kGlowing = 5;
  Widget* glow = form_->get("img_glow");
  // This runs at every refresh, and without the stop each one would add another endless rotation.
  glow->stopActions();
  glow->setVisible(cupLevel_ >= kGlowing);
  if (glow->isVisible()) glow->run(act::forEver(act::rotateBy(0.2f, 10)));
}

void WorldCupLayer::runParticleAni() {
  Widget* cup = form_->get("img_cup");
  // Removing the old particles first keeps repeated refreshes from piling them up.
  cup->removeByTag(kParticles);
  cup->addNode(make<Particles>("levelUpCup.plist"), 0, 10 - cup->height() / 2, 0, kParticles);
}

void WorldCupLayer::clearAni() {
  form_->get("img_cup")->removeByTag(kParticles);
  form_->get("img_glow")->stopActions();
  form_->get("img_glow")->setVisible(false);
}

void WorldCupLayer::zhuLiClick() {
  if (!isSeasonOpen()) return;
  if (info_->worldCupMainVo.getAwardStatus() == 1)
    request_.ask(this, &WorldCupLayer::onGetPhaseAwardCb, &WorldCupModel::lignquPhaseAward);
  else
    Pop::show<WorldCupGetCupPop>(cupLevel_);
}

void WorldCupLayer::onGetPhaseAwardCb(WorldCupModel& model) {
  // info_ still holds the data from before the claim; the request in runAniEnd() replaces it.
  cupLevel_ = model.worldCupMainVo.getTrophyLevel();
  user().setEquiptSyncFlag(1);  // each star brings a piece of equipment
  CommonTip::show(texts::worldcup2018(cupLevel_ == 2 ? "wp_cupTip2" : "wp_cupTip3"));
  runStarAni();
}

// The first cup lights two stars, after all frames have appeared. Each further level lights one star.
void WorldCupLayer::runStarAni() {
  constexpr int kFirstCup = 2;
  // Leaves before the cover is shown, since only runAniEnd() hides it again. The upper limit also
  // keeps scaleOf() inside its table.
  if (cupLevel_ < kFirstCup || cupLevel_ > WorldCupMainVo::kFull) return;
  cover_->show();
  if (cupLevel_ > kFirstCup) {
    lightStar(cupLevel_, 0, true);
    runGlowAni();
    if (cupLevel_ == WorldCupMainVo::kFull) runParticleAni();
    return;
  }
  for (int star = 1; star <= WorldCupMainVo::kFull; ++star) {
    Widget* frame = frameOf(*form_, star);
    frame->setVisible(true);
    frame->setScale(0);
    // Each frame starts 0.2 s after the one before it: star 6 starts at 1.0 s and is done at 1.2
    // s, just when the first light begins.
    frame->run(act::sequence({act::delay(0.2f * static_cast<float>(star - 1)), act::scaleTo(0.2f, scaleOf(star))}));
  }
  lightStar(1, 1.2f, false);
  // This light ends last, at 1.4 + 0.3 + 0.1 + 0.1 = 1.9 s, so it is the one that finishes the
  // animation.
  lightStar(2, 1.4f, true);
}

// Grows a light from nothing, lets it swell by 0.2 and settle, so star 3 goes 0, 0.65, 0.85, 0.65.
// Just one light per animation may be the last: with none the cover would stay, with two the data
// would be requested twice.
void WorldCupLayer::lightStar(int star, float after, bool last) {
  const float scale = scaleOf(star);
  std::vector<act::Any> steps{act::delay(after), act::scaleTo(0.3f, scale), act::scaleTo(0.1f, scale + 0.2f),
                              act::scaleTo(0.1f, scale)};
  if (last) steps.push_back(act::call(this, &WorldCupLayer::runAniEnd));
  Widget* light = lightOf(*form_, star);
  light->setVisible(true);
  // The light is already visible during the delay, so scale 0 is what hides it until its turn.
  light->setScale(0);
  light->run(act::sequence(steps));
}

void WorldCupLayer::runAniEnd() {
  cover_->hide();
  requestEnter();
}

// ---- the entrances

void WorldCupLayer::btnEvent(Widget* button) {
  if (!isSeasonOpen()) return;
  const WorldCupEntrance& entrance = kEntrances[button->tag() - 1];
  // The season being open does not open each event, so the event's own flag is checked as well.
  if ((*info_).*entrance.open != 1) return void(CommonTip::show(texts::worldcup2018("wp_error_tip")));
  entrance.door ? void(openScreen(entrance.door)) : enterTopMatchLogic();
}

// Stages 4, 5 and 6 share one screen and reach it as 1, 2 and 3. An unlisted stage opens nothing.
void WorldCupLayer::enterTopMatchLogic() {
  switch (const int stage = info_->getTopMatchStatus()) {
    case 0:
    case 1:
    case 3:
      return void(openScreen("TopMatchMainLayer"));
    case 2:
      return void(openScreen("TopMatchYuSaiLayer"));
    case 4:
    case 5:
    case 6:
      return void(openScreen("TopMatchFinalLayer", stage - 3));
    default:
      break;
  }
}

void WorldCupLayer::awardClick() {
  if (isSeasonOpen()) LayerController::getInstance()->pushSubLayer(make<WorldCupGiftListLayer>());
}

void WorldCupLayer::saichenBtnCb() {
  // The button exists before the first response. info_ starts as a new model and not as null, so
  // it can be read even then.
  if (!info_->getMatchUrl().empty()) Util::showWebView(info_->getMatchUrl());
}

void WorldCupLayer::ruleCallback() {
  constexpr int kRule = 76;
  CommonRulePop::show(kRule);
}
