/*
 * Builds the start screen of the tile game: the frame with the rules button, the bar with its
 * digits, and a board for the best score. init() leaves the bar at height 0, and onEnter() puts it
 * in its final place.
 */
#include "Scenes/Games/LegendGame/ActivitySuyaLayer.h"

#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Scenes/Games/LegendGame/SuyaLayer.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr MiniGameKind kTilesGame{.background = "sy_bg.jpg",
                                  .playing = "black_bg.jpg",
                                  .secondsText = "%d:",
                                  .firstSeconds = "40:",
                                  .gamePlace = {0, -18}};

// Each call makes a new label, since the bar needs two and a node can have only one parent.
Ref<AtlasLabel> barDigits() { return make<AtlasLabel>("", "sy_num2.png", 20.0f, 40.0f); }

}  // namespace

ActivitySuyaLayer::ActivitySuyaLayer(int activityId) : MiniGameLayer(activityId, kTilesGame) {}

bool ActivitySuyaLayer::init() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  addFrame({this, &ActivitySuyaLayer::showRules});
  addBar(make<Sprite>("sy_score2.png"), {320, 0}, barDigits(), {162, 25}, barDigits(), {520, 25});
  auto* board = info().add(make<Sprite>("sy_score.png"), 118, area.getMidCenterPoint().y);
  best_ = board->add(make<AtlasLabel>("0", "sy_num.png", 56.0f, 76.0f), 100, 44);
  best_->setAnchor(0.5f, 0.5f);
  best_->setName("best");
  return true;
}

// Inside a hub, the bar moves down below the hub's icons.
void ActivitySuyaLayer::onEnter() {
  // The parent isn't known in init(), so the place is worked out here. It is computed afresh from
  // the area's top, so entering again doesn't shift the bar further.
  MiniGameLayer::onEnter();
  const float above = as<IconHub>(parent()) ? IconHub::kStrip : 0;
  bar_->setY(LayoutHelp::getInstance()->getMidLayoutTop() - above - bar_->height() / 2);
}

void ActivitySuyaLayer::showRules() {
  constexpr int kTileRules = 115;
  ActivityPop::show(kTileRules);
}

Ref<MiniGame> ActivitySuyaLayer::makeGame() { return make<SuyaLayer>(); }

// The lowest score is ignored, as this screen has no board for it.
void ActivitySuyaLayer::showScores(int best, int) { best_->setText(std::to_string(best)); }
