/*
 * Builds the start screen of the vole game: the frame with the rules button, the bar, and two
 * boards for the best and the lowest score. Both boards show 0 until showScores() fills them,
 * which needs the labels made by init(). makeGame() supplies the game itself.
 */
#include "Scenes/Games/LegendGame/ActivityHitVolesLayer.h"

#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Games/LegendGame/HitVolesLayer.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr MiniGameKind kVolesGame{
    .background = "hv_bg.jpg", .playing = "hv_bg.jpg", .secondsText = "%d", .firstSeconds = "40"};

}  // namespace

ActivityHitVolesLayer::ActivityHitVolesLayer(int activityId) : MiniGameLayer(activityId, kVolesGame) {}

bool ActivityHitVolesLayer::init() {
  addFrame({this, &ActivityHitVolesLayer::showRules});
  addBar(make<Sprite>("hv_img0.png"), {320, LayoutHelp::getInstance()->getMidLayoutTop() - 145},
         make<BitmapLabel>("", "hv_score.fnt"), {94, 15}, make<BitmapLabel>("", "hv_score.fnt"), {584, 15});
  info().add(make<Sprite>("hv_img1.png"), width() / 2, height() / 2 - 80);
  best_ = addScore("sy_score.png", 110, "best");
  lowest_ = addScore("hv_img2.png", 530, "lowest");
  return true;
}

// Returns the label on the board, not the board, so that showScores() can change its text later.
// Both boards hang 189 points below the top of the middle area and differ only in picture, x and
// name.
BitmapLabel* ActivityHitVolesLayer::addScore(const char* picture, float x, const char* name) {
  auto* board = info().add(make<Sprite>(picture), x, LayoutHelp::getInstance()->getMidLayoutTop() - 189);
  auto* score = board->add(make<BitmapLabel>("0", "hv_num.fnt"), 100, 44);
  score->setAnchor(0.5f, 0.5f);
  score->setName(name);
  return score;
}

void ActivityHitVolesLayer::showRules() {
  constexpr int kVoleRules = 6;
  DescriptionScrollPop::show(kVoleRules);
}

Ref<MiniGame> ActivityHitVolesLayer::makeGame() { return make<HitVolesLayer>(); }

void ActivityHitVolesLayer::showScores(int best, int lowest) {
  best_->setText(std::to_string(best));
  lowest_->setText(std::to_string(lowest));
}
