/*
 * Shows the four phases of the league with their times and opens the screen behind each. Every
 * entry requests the state anew; infoCb() stores the statuses, updates the buttons from them and
 * plays the start animation. The tap handlers later decide by the stored statuses whether to open
 * a screen or show a tip.
 */
#include "Scenes/Countries/Stars/StarsLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/Stars/StarsPrepareLayer.h"
#include "engine/ui/layout.h"

namespace {

constexpr const char* kLayout = "BirthEventLayer.json";
// The statuses of the phases, the ladder and the club's team are all compared with these numbers.
enum PhaseStatus { NotYet = 1, Open = 2, Over = 3 };

// Makes the page available under its name; the number passed when opening it is not used.
const Door starsDoor{"StarsLayer", [](int) { return make<StarsLayer>(); }};

}  // namespace

bool StarsLayer::init() {
  root_ = addLayout(kLayout, size().middle());
  addBackBar(*this, 0);
  // The enum's values are the buttons' tags in the layout, so they must agree with the layout
  // file. mainBtnTouchCallback() tells the buttons apart by the same tags.
  for (const Phase phase : {Finals, Preparation, Cheering, Legend})
    root_->get<Button>(phase)->onTap(this, &StarsLayer::mainBtnTouchCallback);
  add(GmControl::createTextButton("zrgl", {this, &StarsLayer::lineupCallback}), 320, barButtonY());
  add(GmControl::createImageButton("btn_text_znqsc.png", {this, &StarsLayer::storeCallback}), 560, barButtonY());
  return true;
}

void StarsLayer::onEnter() {
  SubLayer::onEnter();
  // Asking on each entry also refreshes the buttons when the player returns from another screen.
  request_.ask(this, &StarsLayer::infoCb, &StarsMainModel::info);
}

void StarsLayer::onExit() {
  playLayoutAnimation(kLayout, *root_, "endAnim");
  SubLayer::onExit();
}

void StarsLayer::infoCb(StarsMainModel& model) {
  // The members must be set before updateMainPanel(), which reads the match, cheer and ladder
  // statuses from them and not from the model.
  ladderStatus_ = model.getLadderStatus();
  matchStatus_ = model.getMatchStatus();
  ladderTeamStatus_ = model.getLadderTeamStatus();
  cheerStatus_ = model.getCheerStatus();
  updateMainPanel(model);
  playLayoutAnimation(kLayout, *root_, "startAnim");
}

void StarsLayer::updateMainPanel(const StarsMainModel& model) {
  constexpr int kActivityTime = 201;
  root_->get<TextView>(kActivityTime)->setText(model.getActivityTime());
  showPhase(Finals, model.getFinalMatchTime(), model.getFinalStatus());
  showPhase(Preparation, model.getLadderTime(), matchStatus_);
  showPhase(Cheering, model.getCheerTime(), cheerStatus_);
  showPhase(Legend, model.getLegendTime(), model.getLegendStatus());
  // Once the preparation is over, its button takes taps again. With the ladder at NotYet it looks
  // dark but stays touchable, so that a tap can reach the tip in openPreparation().
  if (matchStatus_ != Over) return;
  auto* preparation = root_->get<Button>(Preparation);
  preparation->setTouchable(true);
  preparation->setBright(ladderStatus_ != NotYet);
}

// For any other status the button stays as it is.
void StarsLayer::showPhase(Phase phase, const std::string& time, int status) {
  // Each phase's button has its time label under this same tag, so the label is looked up inside
  // the button and not in the whole layout.
  constexpr int kTime = 200;
  auto* button = root_->get<Button>(phase);
  button->get<TextView>(kTime)->setText(time);
  if (status == NotYet || status == Open) button->setEnabled(status == Open);
}

void StarsLayer::mainBtnTouchCallback(Widget* button) {
  if (button->tag() == Finals) openScreen("StarsFinalLayer");
  if (button->tag() == Preparation) openPreparation();
  if (button->tag() == Cheering) openCheering();
  if (button->tag() == Legend) openScreen("LegendReviewLayer");
}

void StarsLayer::openPreparation() {
  // Only the gap between the two is held back: matches at 3 with the ladder at 1 show the tip.
  // Matches at 2, or a ladder at 2, open the screen.
  if (matchStatus_ == Over && ladderStatus_ == NotYet)
    CommonTip::show(texts::cseurocup("prepare7"));
  else
    LayerController::getInstance()->pushSubLayer(make<StarsPrepareLayer>());
}

void StarsLayer::openCheering() {
  // Either status is enough. With cheering at 3 and matches at 2 the screen still opens; with both
  // at 3 the tip appears.
  if (cheerStatus_ == Open || matchStatus_ == Open)
    openScreen("StarsCheerMainLayer");
  else
    CommonTip::show(texts::cseurocup("maintip5"));
}

// Once the club is in a team, the screen also shows the positions in the team.
void StarsLayer::lineupCallback() { openScreen("StarsLineupLayer", ladderTeamStatus_ == Open); }
void StarsLayer::storeCallback() { openScreen("StarsStoreLayer"); }
