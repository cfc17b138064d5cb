/*
 * Shows one stage of the glory road with its conditions and rewards, and starts its match. The
 * stage is given from outside and drawn once in init. The screen closes itself after the match, or
 * on entry if a fresh road state no longer lists the stage as current. GloryNewLayer then requests
 * the new state when it is entered.
 */
#include "Scenes/Matches/Glory/GloryNewMatchLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Matches/Glory/GloryLooks.h"
#include "Scenes/Matches/Glory/GloryMatch.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Util/Team/UserData.h"

bool GloryNewMatchLayer::init() {
  const float middle = width() / 2, foot = barButtonY();
  showStage(*addLayout("GloryNewMatchInfoLayer.json", size().middle()));
  addBackBar(*this, 0);
  add(GmControl::createTextButton("kaishi", {this, &GloryNewMatchLayer::tioZhanBtCallback}), Vec{middle, foot}, 10);
  ControlButton* lineup =
      add(GmControl::createImageButton("btn_text_tzzr.png", {this, &GloryNewMatchLayer::lineUpBtnCallback}),
          Vec{560, foot}, 10);
  lineup->setName("lineup");
  return true;
}

void GloryNewMatchLayer::onEnter() {
  SubLayer::onEnter();
  // The road is requested only when the loaded state is old, so an ordinary entry costs no
  // request.
  if (loadedState_.isOld()) road_.ask(this, &GloryNewMatchLayer::roadCb, &GloryNewModel::gloryNewInfo);
}

// Closes the screen if the stage was won by a match whose response was lost.
void GloryNewMatchLayer::roadCb(GloryNewModel& model) {
  // Noted before the check, as this response is fresh whether or not the screen stays open.
  loadedState_.note();
  for (auto [place, stage] : model.matchDic)
    if (stage.getId() == stage_->getId() && stage.getStatus() == GloryNewMatchVo::kCurrent) return;
  LayerController::getInstance()->popSubLayer();
}

void GloryNewMatchLayer::showStage(Widget& root) {
  constexpr int kConditions = 3, kRewards = 3;
  Widget& board = *root.get("bg");
  const auto addHeading = [&](const std::string& text, float x, float y) {
    Label* heading = board.addNode(make<Label>(text, 24.0f, colors::black), x, y, 1);
    heading->setAnchor(0.5f, 0.5f);
    heading->setOutline({64, 43, 14}, 0.5f);  // a wider outline would fill in the characters
  };
  addHeading(stage_->getName(), 0, 419);
  addHeading(texts::match("match_condition"), 0, -142);
  addHeading(texts::match("match_reward"), -135, -338);
  root.get<ImageView>("img_icon")
      ->load(glory::hasRealArt() ? formatted("gl_level%d_%d.png", stage_->getStoryId(), stage_->getMatchId())
                                 : "default_gl_level.png");
  root.get<TextView>("label_desc")->setText(stage_->getDesc());
  for (int i = 0; i < kConditions; ++i) {
    const GloryNewMatchConditionVo* condition = stage_->conditionDic.at(i);
    // A missing condition gets an empty text, so with two conditions the third label shows nothing
    // instead of the layout's own text.
    root.get<TextView>(formatted("label_condition_%d", i + 1))->setText(condition ? condition->getDesc() : "");
  }
  // The icons start at x -20 and go right in steps of 120, so three of them stand at -20, 100 and
  // 220.
  showGoods(board, stage_->awardDic,
            {.first = {-20, -338}, .width = 0, .step = 120, .most = kRewards, .origin = glory::kOrigin});
}

void GloryNewMatchLayer::tioZhanBtCallback() {
  startGloryRoadMatch(this, stage_->getId(), {this, &GloryNewMatchLayer::tiaozhanCb});
}

void GloryNewMatchLayer::tiaozhanCb(GloryPveModel& match) {
  // The match reports the new stamina, which is stored before the screen closes. It closes after a
  // defeat too, since the result is not looked at here.
  user().teamInfo.setTili(match.gains.tili);
  LayerController::getInstance()->popSubLayer();
}

void GloryNewMatchLayer::lineUpBtnCallback() { LayerController::getInstance()->pushSubLayer(make<NewLineupLayer>()); }
