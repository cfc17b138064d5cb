/*
 * Draws a tree of stages as widgets and reports taps on them. A page rebuilds its tree and all its
 * widgets from the card on each update, while the selection is kept as a position and so survives
 * the rebuild. The page's open has to run first, since the tree is empty until then and the other
 * methods read it.
 */
#include "Scenes/Cards/Remould/PlayerRemouldItem.h"

#include <algorithm>
#include <cmath>

#include "Util/Players/RemouldSteps.h"

namespace {

// Position 1 gives item tag 200 and position 2 gives lit line tag 101, so the two ranges stay
// apart for positions up to 100.
constexpr int kStageTags = 199, kLitLineTags = 99;  // the stage's position is added to them

struct TreeLook {
  const char *title, *litLine, *lastMain, *openFrame, *selection, *nameBoard;
  float side;  // 1 or -1: the senior page mirrors the normal one
};
constexpr TreeLook kNormalTree{"p_remo_titleImg.png",
                               "p_remo_line2.png",
                               "p_remo_item4.png",
                               "p_remo_item2.png",
                               "p_remo_item3.png",
                               "p_remo_descImg.png",
                               1};
constexpr TreeLook kSeniorTree{"p_remo_titleImg1.png",
                               "p_remo_line3.png",
                               "p_remo_item6.png",
                               "p_remo_item5.png",
                               "p_remo_item7.png",
                               "p_remo_descImg1.png",
                               -1};
const TreeLook& lookOf(RemouldTree::Kind kind) { return kind == RemouldTree::kNormal ? kNormalTree : kSeniorTree; }

}  // namespace

PlayerRemouldItem::PlayerRemouldItem(const PlayerReformAddVo& stage, RemouldTree::Kind page)
    : ImageView(stage.getPosition() == remouldSteps::kMain ? lookOf(page).lastMain : "p_remo_item1.png") {
  constexpr Vec kBelow{0, -36};
  const TreeLook& look = lookOf(page);
  const bool open = stage.getOpenStatus(), hasLevels = stage.getReformStatus() == 0;
  // Later children cover earlier ones, so the order of these calls is the order of the layers.
  if (open) add(make<ImageView>(look.openFrame));
  add(make<ImageView>(formatted("p_remo_add%d%d.png", stage.getType(), stage.getMinType())));
  frame_ = add(make<ImageView>(look.selection));
  frame_->setVisible(false);
  add(make<ImageView>(look.nameBoard));
  if (hasLevels) add(make<ImageView>("p_remo_bg2.png"), kBelow);
  if (!open) add(make<ImageView>("p_remo_non.png"), kBelow)->setName("lock");
  add(make<TextView>(stage.getName(), 20.0f));
  if (open && hasLevels)
    add(make<TextView>(formatted("%d/%d", stage.getCurLevel(), stage.getMaxLevel()), 20.0f,
                       remouldSteps::isComplete(stage) ? colors::green : colors::red),
        kBelow);
}

// The tap area is fixed around the middle, whatever the size of the picture: 73 to either side and
// 67 up or down still count.
bool PlayerRemouldItem::hit(Vec world) const {
  constexpr Size kTapArea{146, 134};
  const Vec off = toOwn(world) - size().middle();
  return std::abs(off.x) <= kTapArea.width / 2 && std::abs(off.y) <= kTapArea.height / 2;
}

void RemouldPage::open(RemouldTree::Kind kind, const PlayerInstanceVo& card) {
  // The default stage must be stored before the update, which ends by selecting selected_.
  selected_ = tree_.emplace(kind, card).defaultStage();
  update(card);
}

void RemouldPage::update(const PlayerInstanceVo& card) {
  tree_ = RemouldTree(tree_->kind(), card);
  removeAll();
  add(make<ImageView>("ad_sign_light3.png"), width() / 2, height() - 50);
  add(make<ImageView>(lookOf(tree_->kind()).title), width() / 2, height() - 30);
  // A page 696 high gives a scale of 0.8 and moves the tree down by 80 instead of 100; from 870
  // upwards the scale stays 1.
  const float scale = std::min(1.0f, height() / kFullHeight);
  stages_ = add(make<Widget>(), width() / 2, height() / 2 - 100 * scale);
  stages_->setScale(scale);
  for (int position = 1; position <= remouldSteps::kAll; ++position)
    if (tree_->shows(position)) addStage(*tree_->stage(position));
  select(selected_);
}

void RemouldPage::addStage(const PlayerReformAddVo& stage) {
  constexpr float kFirstY = 396, kStep = 132;
  // One place for each position after kMain, in order; a further stage needs a further entry.
  constexpr Vec kBeside[] = {{160, 264}, {-160, 132}, {160, 0}, {-160, -132}, {160, -132}, {-160, 264}};
  const TreeLook& look = lookOf(tree_->kind());
  const int position = stage.getPosition();
  const bool main = position <= remouldSteps::kMain;
  // Main stages run downwards in one column: position 1 is at 396, position 2 at 264.
  Vec place =
      main ? Vec{0, kFirstY - kStep * static_cast<float>(position - 1)} : kBeside[position - remouldSteps::kMain - 1];
  place.x *= look.side;

  auto* item = stages_->add(make<PlayerRemouldItem>(stage, tree_->kind()), place, 0, kStageTags + position);
  item->setName(formatted("%s %d", tree_->kind() == RemouldTree::kNormal ? "stage" : "senior stage", position));
  item->onTap(this, &RemouldPage::onStage);
  if (position == 1) return;
  // The line sits halfway to its neighbour: for main position 2 at y 330, between 264 and 396, for
  // a side stage at x 80 or -80.
  const Vec line = main ? Vec{0, place.y + kStep / 2} : Vec{place.x / 2, place.y};
  stages_->add(make<ImageView>("p_remo_line1.png"), line, -1)->setRotation(main ? 90 : 0);
  if (stage.getOpenStatus())
    stages_->add(make<ImageView>(look.litLine), line, -1, kLitLineTags + position)->setRotation(main ? 90 : 0);
}

// This changes just the frames and doesn't call tapped_, so it can be used from within the tap's
// handler.
void RemouldPage::select(int position) {
  selected_ = position;
  for (Widget* widget : stages_->widgets())
    if (auto* item = as<PlayerRemouldItem>(widget)) item->setItemSelected(item->tag() == kStageTags + position);
}

// The page doesn't select the stage itself; the receiver decides and calls select.
void RemouldPage::onStage(Widget* item) { tapped_(*this, item->tag() - kStageTags); }
