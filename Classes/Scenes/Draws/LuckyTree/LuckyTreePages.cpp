/*
 * Shows the trees as pages to turn, with their prizes hanging as gifts. The constructor builds one
 * page for each tree, with an armature and an empty layer; show() fills the layers from a response
 * and keeps the records for tree(). The lists of armatures, layers and trees share the index of
 * the page. Turns, taps on prizes and the end of a shake are handed to the owner through
 * callbacks, which must be set before show() or shake() is used.
 */
#include "Scenes/Draws/LuckyTree/LuckyTreePages.h"

#include "Control/GmControl.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Draws/LuckyTree/LuckyTreeIcon.h"
#include "engine/base/text.h"
#include "engine/scene/actions.h"

namespace {

constexpr Size kTreePage{640, LuckyTreePages::kHeight};
constexpr Vec kTreeMiddle{389, 315};
// The length of this list sets the number of pages. kPrizePlaces needs a row for each name, in the
// same order.
constexpr const char* kTrees[] = {"treeA01", "treeB01", "treeC01"};
constexpr int kMostPrizes = 10;
// Positions from the middle of the tree. Prizes without a position here are shown in the middle.
constexpr Vec kPrizePlaces[][kMostPrizes] = {
    {{0, 210}, {-50, 97}, {-83, -50}, {-14, -146}, {129, -119}, {75, 35}},
    {{18, 215}, {-50, 125}, {-80, 0}, {-100, -168}, {114, -167}, {80, -50}, {54, 54}, {-10, -120}},
    {{5, 225},
     {-45, 114},
     {-132, -95},
     {-101, -197},
     {34, -215},
     {130, -123},
     {88, -7},
     {56, 103},
     {-56, -3},
     {11, -100}}};

}  // namespace

LuckyTreePages::LuckyTreePages(float arrowsY)
    : Panel(kTreePage.width, kTreePage.height), pages_(add(make<PageView>())) {
  pages_->setSize(kTreePage);
  pages_->setName("trees");
  for (const char* tree : kTrees) addPage(tree);
  pages_->onTurn(this, &LuckyTreePages::turned);
  const auto addArrow = [&](float x, int by) {
    auto* arrow =
        addNode(GmControl::createButton("luckyTree_a.png", "luckyTree_b.png", {this, &LuckyTreePages::stepPage}), x,
                arrowsY, 1, by);
    // The arrow's tag is its direction, -1 or 1, which stepPage() reads as the number of pages to
    // turn.
    arrow->setName(by < 0 ? "tree before" : "next tree");
    arrow->setVisible(false);
    return arrow;
  };
  before_ = addArrow(35, -1);
  next_ = addArrow(kTreePage.width - 35, 1);
  next_->setRotation(180);
}

void LuckyTreePages::addPage(const char* name) {
  const auto page = make<Panel>(kTreePage.width, kTreePage.height);
  auto* armature = page->addNode(freshArmature(name, "luckyTree"), kTreeMiddle.x, kTreeMiddle.y);
  armature->onMovement({this, &LuckyTreePages::onMovement});
  armatures_.push_back(armature);
  auto* layer = page->add(make<ImageView>(), kTreeMiddle);
  layer->setName("prizeLy");
  layers_.push_back(layer);
  pages_->addPage(page);
}

void LuckyTreePages::show(const Dictionary<LuckyTreeTreeVo>& trees) {
  trees_.clear();
  for (auto [place, tree] : trees) {
    // Trees beyond the number of pages are dropped, as they have no layer, no gift picture and no
    // row of positions.
    if (trees_.size() == layers_.size()) break;
    const int number = static_cast<int>(trees_.size());
    Widget& layer = *layers_[trees_.size()];
    trees_.emplace_back(&tree);
    // The gifts of the last response are taken off first, otherwise the new ones would hang over
    // them.
    layer.removeAll();
    int hangs = 0;
    // At most ten prizes are hung, so that the place never runs past the row of positions.
    for (auto [at, prize] : tree.treePrizeDic)
      if (hangs < kMostPrizes) hang(layer, prize, number, hangs++);
  }
  // The page may be the same, but its tree is new, so the owner is told as after a turn.
  turned();
}

void LuckyTreePages::hang(Widget& layer, const LuckyTreeTreePrize& prize, int tree, int place) {
  constexpr int kRare = 1, kGone = 1;
  constexpr float kWidth = 72;
  auto* gift = layer.add(make<ImageView>(formatted("luckyTree_gift%d.png", tree)), kPrizePlaces[tree][place]);
  gift->setScale(0.8f);
  ImageView* icon = addLuckyTreeIcon(*gift, *prize.goods);
  icon->setName(formatted("prize %d-%d", tree + 1, place + 1));
  // Prizes without a record to show don't react to taps.
  if (icon->userObject()) icon->onTap(this, &LuckyTreePages::prizeTapped);
  ImageView* rare = prize.getQuality() == kRare ? gift->add(make<ImageView>("luckyTree_xiyou.png"), 20, -38) : nullptr;
  // A prize that is gone stays on the tree, greyed and stamped, and can still be tapped. The rare
  // sign may be null, hence the test in the loop.
  if (prize.getPopStatus() != kGone) return;
  for (ImageView* part : {gift, icon, rare})
    if (part) part->setColor({181, 181, 181});
  scaleToWidth(*gift->add(make<ImageView>("luckyTree_ZW.png")), kWidth);
}

LuckyTreeTreeVo* LuckyTreePages::tree() const {
  const auto page = static_cast<size_t>(pages_->current());
  // The pointer stays good until the next show(), which replaces the records.
  return page < trees_.size() ? trees_[page].get() : nullptr;
}

void LuckyTreePages::turned() {
  before_->setVisible(pages_->current() > 0);
  // On the last of three pages current() is 2, and 2 + 1 < 3 fails, so the arrow is hidden.
  next_->setVisible(pages_->current() + 1 < pages_->count());
  onTurn();
}

void LuckyTreePages::stepPage(Control* arrow) { heading_.turn(*pages_, arrow->tag()); }

void LuckyTreePages::shake() {
  constexpr float kStep = 0.1f;
  const auto page = static_cast<size_t>(pages_->current());
  armatures_[page]->play("Animation1");
  const auto move = [](float x) { return act::moveBy(kStep, {x, 0}); };
  // The steps add up to 0 (-3, 0, 3, 0), so the prizes end where they began, after 0.4 seconds,
  // and don't drift over many draws.
  layers_[page]->run(act::sequence({move(-3), move(3), move(3), move(-3)}));
}

void LuckyTreePages::onMovement(const MovementEvent& event) {
  // This fires for each armature that completes a movement, and not only for one started by
  // shake(); the receiver has to know whether it waits for it.
  if (event.kind == MovementEvent::Complete) onShaken();
}
