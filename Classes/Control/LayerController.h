#pragma once
#include <vector>

#include "engine/base/dictionary.h"
#include "engine/scene/layer.h"

// Shows one main layer (a tab of the home scene), or the topmost of the screens that were opened over it. The layers
// below are off stage, and return when the one above is closed. Pops add themselves to the scene. A screen that is
// opened over them hides them together with the layer below, and a jump to a main layer closes them.
class LayerController : public Object {
 public:
  static LayerController* getInstance();

  void setParentLayer(Node* parent);  // the parent of all shown layers; until it is set, nothing can be opened
  void addMainLayerWithTag(const Ref<Layer>& layer, int tag);
  Layer* getMainLayerByTag(int tag) const { return mainLayers_.at(tag); }
  void jumpToMainLayerByTag(int tag);  // closes all screens and pops over it, also if it is already shown

  // "isJump": the screen is opened by a jump from another feature. Closing it while several such jumps are open leads
  // straight to the home tab.
  void pushSubLayer(const Ref<Layer>& layer, bool isJump = false);
  void popSubLayer();
  void replaceSubLayer(const Ref<Layer>& layer);
  void closePops();                          // used by jumps that only turn a page of the shown layer
  void countJump() { ++flaggedPushCount_; }  // counts a jump from another feature that opened no screen

  void purgeSelf();  // on logout: removes all layers

  int getCurTag() const { return curTag_; }
  Layer* getCurSubLayer() const { return subLayers_.empty() ? nullptr : subLayers_.back().get(); }
  Layer* getCurLayer() const { return subLayers_.empty() ? curMainLayer_.get() : subLayers_.back().get(); }

 private:
  void leaveSubLayers();
  void dropTop();
  void putOnTop(const Ref<Layer>& layer);
  void showTab(int tag);
  Scene* scene() const;
  void show(Layer* layer);

  Dictionary<Layer> mainLayers_;
  std::vector<Ref<Layer>> subLayers_;
  std::vector<bool> pushFlags_;  // "isJump" of each open screen
  Weak<Node> parentLayer_;
  Ref<Layer> curMainLayer_;
  int curTag_ = 0, flaggedPushCount_ = 0;
};
