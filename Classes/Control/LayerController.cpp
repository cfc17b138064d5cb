/*
 * Keeps one layer at a time under the parent: the top of the stack of sub layers or, if that is
 * empty, the current main layer. A covered layer is taken off the parent, but its reference stays,
 * so that closing the one above can show it again. pushFlags_ and flaggedPushCount_ run beside the
 * stack and decide whether a close goes back one screen or straight to the home tab.
 * setParentLayer() has to come first, since opening, closing and jumping return early without it.
 */
#include "Control/LayerController.h"

#include <algorithm>

#include "Base/ScreenHooks.h"
#include "Util/Phone/AudioMrg.h"
#include "engine/base/mainthread.h"
#include "engine/base/single.h"

namespace {

constexpr int kHome = 1, kOverAll = 1000000;

void click() { AudioMrg::getInstance()->playClick(); }

// Gives an empty list for a null node or while the hook is unset, so callers need not check
// either.
std::vector<Ref<Node>> popsOn(const Node* node) {
  std::vector<Ref<Node>> pops;
  if (node && screenHooks.belongsToScreen)
    std::ranges::copy_if(node->children(), std::back_inserter(pops),
                         [](const Ref<Node>& child) { return screenHooks.belongsToScreen(*child); });
  return pops;
}

// Keeps the pops alive for a moment, since the call may come from one of them.
void closePopsOn(const Node* node) {
  std::vector<Ref<Node>> pops = popsOn(node);
  if (pops.empty()) return;
  // Walks the copied list, since removing a pop changes the node's own children.
  for (const Ref<Node>& pop : pops) pop->remove();
  runOnMain([held = std::move(pops)] {});
}

}  // namespace

LayerController* LayerController::getInstance() { return single<LayerController>(); }

void LayerController::setParentLayer(Node* parent) {
  if (parent) parentLayer_ = parent;
}

void LayerController::addMainLayerWithTag(const Ref<Layer>& layer, int tag) {
  if (!layer) return;
  layer->setTag(tag);
  mainLayers_.set(tag, layer);
}

void LayerController::jumpToMainLayerByTag(int tag) {
  if (!parentLayer_) return;
  // The tab is already in front, so only its pops are closed, without a click sound.
  if (tag == curTag_ && subLayers_.empty()) return closePops();
  click();
  const Layer* next = getMainLayerByTag(tag);
  if (!next) return;
  closePopsOn(scene());
  closePopsOn(next);
  showTab(tag);
}

void LayerController::pushSubLayer(const Ref<Layer>& layer, bool isJump) {
  if (!parentLayer_ || !layer) return;
  pushFlags_.push_back(isJump);
  flaggedPushCount_ += isJump;
  click();
  putOnTop(layer);
}

void LayerController::popSubLayer() {
  if (!parentLayer_) return;
  click();
  if (!pushFlags_.empty() && pushFlags_.back()) {
    // After two flagged pushes the count is 2, and closing the top one goes home and drops both.
    // With a count of 1, only the top screen closes. countJump() raises the count without adding a
    // flag, so one counted jump and one flagged push also lead home.
    if (flaggedPushCount_ > 1) {
      // putOnTop() has moved the pops over the home tab onto that tab. Now they would reappear with it.
      closePopsOn(getMainLayerByTag(kHome));
      return showTab(kHome);
    }
    flaggedPushCount_ = 0;
  }
  if (subLayers_.empty()) return;
  dropTop();
  // The flags can be empty while a screen is open, because replaceSubLayer() on an empty stack
  // adds a screen without a flag.
  if (!pushFlags_.empty()) pushFlags_.pop_back();
  show(getCurLayer());
}

void LayerController::replaceSubLayer(const Ref<Layer>& layer) {
  if (!parentLayer_) return;
  click();
  click();
  if (subLayers_.empty()) return layer ? putOnTop(layer) : void();
  dropTop();
  if (!layer) return;
  // pushFlags_ is not touched, so the new screen takes over the entry of the one it replaces.
  subLayers_.push_back(layer);
  show(layer.get());
}

void LayerController::showTab(int tag) {
  const Ref<Layer> next(getMainLayerByTag(tag));
  if (!next) return;
  leaveSubLayers();
  if (curMainLayer_ && curMainLayer_ != next) curMainLayer_->remove();
  curMainLayer_ = next;
  curTag_ = tag;
  flaggedPushCount_ = 0;
  pushFlags_.clear();
  show(next.get());
}

void LayerController::leaveSubLayers() {
  // Only the last one has to be removed, since the others left the parent when they were covered.
  const std::vector<Ref<Layer>> gone = std::exchange(subLayers_, {});
  if (!gone.empty()) gone.back()->remove();
}

void LayerController::dropTop() {
  // This reference keeps the screen alive between pop_back() and remove().
  const Ref<Layer> top = subLayers_.back();
  subLayers_.pop_back();
  top->remove();
}

void LayerController::putOnTop(const Ref<Layer>& layer) {
  if (Layer* beneath = getCurLayer()) {
    beneath->remove();
    // The pops wait on the covered layer and come back with it. kOverAll keeps them above the
    // layer's own children.
    for (const Ref<Node>& pop : popsOn(scene())) beneath->add(pop, pop->position(), kOverAll);
  }
  subLayers_.push_back(layer);
  show(layer.get());
}

Scene* LayerController::scene() const {
  Node* top = parentLayer_.get();
  while (top && top->parent()) top = top->parent();
  return as<Scene>(top);
}

void LayerController::closePops() {
  closePopsOn(getCurLayer());
  closePopsOn(scene());
}

void LayerController::show(Layer* layer) {
  if (layer && parentLayer_) parentLayer_->add(Ref(layer));
}

// Keeps the screens alive until the scene has changed, since the call may come from one of them.
void LayerController::purgeSelf() {
  runOnMain([main = mainLayers_, sub = std::exchange(subLayers_, {}), current = std::exchange(curMainLayer_, {})] {});
  mainLayers_.clear();
  pushFlags_.clear();
  parentLayer_ = {};
  // From here on, requests to open or close do nothing until setParentLayer() is called again.
  curTag_ = flaggedPushCount_ = 0;
}
