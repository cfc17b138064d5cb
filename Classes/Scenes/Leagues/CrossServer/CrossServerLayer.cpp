/*
 * Shows the season's four stages as pictures and opens the screen of the one tapped. Each entry
 * requests the season's state, and kuafuInfoCb() then builds or reveals one of two forms: the
 * settling picture or the main layer. season_ keeps the last answer, on which the highlight, the
 * state text, the buttons and the taps all depend. The main widgets exist only after a response
 * that isn't settling, so code that uses them must run after createMainLayer().
 */
#include "Scenes/Leagues/CrossServer/CrossServerLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Leagues/CrossServer/CrossServerAward.h"
#include "Scenes/Leagues/CrossServer/CrossServerJuesaiLayer.h"
#include "Scenes/Leagues/CrossServer/CrossServerLineup.h"
#include "Scenes/Leagues/CrossServer/CrossServerLook.h"
#include "Scenes/Leagues/CrossServer/CrossServerRankPop.h"
#include "Scenes/Leagues/CrossServer/CrossServerRuweiLayer.h"
#include "Scenes/Leagues/CrossServer/CrossServerTaotaiLayer.h"
#include "Scenes/Leagues/CrossServer/CrossServerXiaozuLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Tips/TipUtil.h"

namespace {

// One row for each stage. Its stage value is both the tag that a tap is told apart by and the
// match status at which the picture is marked as present.
constexpr struct {
  CrossServerSeason::Stage stage;
  const char* name;
  Vec place;  // from the middle of the window
} kStagePictures[] = {{CrossServerSeason::kQualifying, "ruwei", {-125, 135}},
                      {CrossServerSeason::kGroups, "xiaozu", {125, 135}},
                      {CrossServerSeason::kKnockOut, "taotai", {-125, -160}},
                      {CrossServerSeason::kFinal, "juesai", {125, -160}}};

const Door crossServerDoor{"CrossServerLayer", [](int) { return make<CrossServerLayer>(); }};

}  // namespace

// Only the frame is built here, since the form of the screen depends on the response.
bool CrossServerLayer::init() {
  addSeasonFrame(*this, "");
  return true;
}

void CrossServerLayer::onEnter() {
  SubLayer::onEnter();
  TipUtil::getInstance()->setCrossServerStatus(0);
  model_.ask(this, &CrossServerLayer::kuafuInfoCb, &CrossServerModel::getCrossServerInfo);
}

void CrossServerLayer::kuafuInfoCb(CrossServerModel& model) {
  season_ = model.season;
  // Each form is built at most once and then shown or hidden, so a season that changes state
  // between two visits switches forms without rebuilding.
  const bool settles = season_.getMatchStatus() == CrossServerSeason::kSettling;
  if (settles && !settling_) settling_ = addSettlingPicture(*this);
  if (!settles && !main_) createMainLayer();
  if (settling_) settling_->setVisible(settles);
  // While the first responses are settling there is no main layer yet, and the parts below are
  // still null.
  if (!main_) return;
  // The two buttons are children of the screen and not of main_, so hiding main_ alone would leave
  // them visible.
  for (Node* part : std::initializer_list<Node*>{main_, rank_, lineup_}) part->setVisible(!settles);
  updateMainLayer();
}

void CrossServerLayer::createMainLayer() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float foot = layout.getOffsetBottom(), right = width() - 58;
  const Vec middle = size().middle();
  main_ = add(make<Widget>());
  crossServer::addBackground(*main_);
  main_->add(make<ImageView>("kf_title_bkg.png"), middle + Vec{0, 370});

  auto* rules =
      main_->add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_2t.png"), right, layout.getMidLayoutTop() - 55);
  rules->setName("rules");
  rules->onTap(this, &CrossServerLayer::guizeCallback);
  auto* awards =
      main_->add(make<Button>("ladder_btn_1t.png", "ladder_btn_2t.png", "ladder_btn_2t.png"), right, foot + 135);
  awards->setName("awards");
  awards->setScale(1.3f);
  awards->onTap(this, &CrossServerLayer::awardCallback);

  for (const auto& [stage, name, place] : kStagePictures) {
    // The stage goes in as the tag, which matchTouchEvent() reads back.
    auto* picture = main_->add(make<ImageView>(formatted("kf_bkg_%s.png", name)), middle + place, 0, stage);
    picture->setName(name);
    picture->onTap(this, &CrossServerLayer::matchTouchEvent);
  }
  // Added after the pictures so that it lies over the one it marks; updateMainLayer() places it.
  mask_ = main_->add(make<ImageView>("crse_bkg_mask.png"));
  mask_->setName("present stage");
  state_ = main_->add(make<TextView>("", 20.0f, Color{255, 0, 0}), middle + Vec{0, -352});
  state_->setName("state");

  // These two are added to the screen itself, with kOverBackBar as their order, to stand above the
  // bar at its foot.
  rank_ = add(GmControl::createImageButton("btn_text_wzb.png", {this, &CrossServerLayer::rankBtnCallback}),
              Vec{560, foot + 32}, kOverBackBar);
  lineup_ = add(GmControl::createTextButton("tbzr", {this, &CrossServerLayer::zhenrongBtnCallback}),
                Vec{320, foot + 32}, kOverBackBar);
}

void CrossServerLayer::updateMainLayer() {
  const int stage = season_.getMatchStatus();
  // The text keys start one higher than the status: status 0 reads "matchstatus1".
  const std::string reached = formatted("matchstatus%d", season_.getKuafuStatus() + 1);
  state_->setText(stage < 1 ? "" : texts::crossserver("status1", texts::crossserver(reached)));
  // A negative status disables the lineup button.
  lineup_->setEnabled(season_.getKuafuStatus() >= 0);
  // Hidden first, so a status that matches none of the four stages leaves no picture marked.
  mask_->setVisible(false);
  for (const auto& picture : kStagePictures) {
    if (picture.stage != stage) continue;
    mask_->setPosition(size().middle() + picture.place);
    mask_->setVisible(true);
  }
}

// Besides answering, this shows the toast, so call it only in reaction to a tap.
bool CrossServerLayer::isUnderWay() const {
  if (season_.getMatchStatus() < 1) CommonTip::show(texts::crossserver("status3"));
  return season_.getMatchStatus() >= 1;
}

// Any stage can be opened once the season is under way, not just the present one. The group and
// knock-out screens also get the player's group from season_.
void CrossServerLayer::matchTouchEvent(Widget* picture) {
  if (!isUnderWay()) return;
  LayerController& layers = *LayerController::getInstance();
  switch (picture->tag()) {
    case CrossServerSeason::kQualifying:
      layers.pushSubLayer(make<CrossServerRuweiLayer>());
      break;
    case CrossServerSeason::kGroups:
      layers.pushSubLayer(make<CrossServerXiaozuLayer>(season_.getXiaozuGroup()));
      break;
    case CrossServerSeason::kKnockOut:
      layers.pushSubLayer(make<CrossServerTaotaiLayer>(season_.getTaotaiGroup()));
      break;
    case CrossServerSeason::kFinal:
      layers.pushSubLayer(make<CrossServerJuesaiLayer>());
      break;
  }
}

void CrossServerLayer::zhenrongBtnCallback() {
  if (isUnderWay()) LayerController::getInstance()->pushSubLayer(make<CrossServerLineup>());
}

// Opens the ranking at the season before the present one, but never below 1: season 5 gives 4,
// while seasons 2 and 1 both give 1.
void CrossServerLayer::rankBtnCallback() { CrossServerRankPop::show(std::max(season_.getFall(), 2) - 1); }

void CrossServerLayer::guizeCallback() {
  constexpr int kRule = 21;
  CommonRulePop::show(kRule);
}

void CrossServerLayer::awardCallback() { LayerController::getInstance()->pushSubLayer(make<CrossServerAward>()); }
