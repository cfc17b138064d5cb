#pragma once
#include <vector>

#include "engine/base/dictionary.h"
#include "engine/scene/layer.h"

// Shows one of the main layers, or the screens that were opened over it, one at a time; what lies beneath is off stage
// and comes back when the screen above is closed. Pops do not go through here: they add themselves to the scene. But a
// screen that is opened over them takes them along with the one beneath, and a jump to a main layer closes them.
class LayerController : public Object {
 public:
  static LayerController* getInstance();

  void setParentLayer(Node* parent);  // where layers are shown; before it is known nothing happens at all
  void addMainLayerWithTag(const Ref<Layer>& layer, int tag);
  Layer* getMainLayerByTag(int tag) const { return mainLayers_.at(tag); }
  void jumpToMainLayerByTag(int tag);  // closes whatever lies over it, also when it is the present one

  // A flagged screen was entered by a jump from another feature: closing it while more than one flagged push is open
  // leads straight home.
  void pushSubLayer(const Ref<Layer>& layer, bool flagged = false);
  void popSubLayer();
  void replaceSubLayer(const Ref<Layer>& layer);
  void closePops();                          // before a jump that only turns a page of the shown layer
  void countJump() { ++flaggedPushCount_; }  // a jump from another feature that opened no screen of its own

  void purgeSelf();  // logout: forgets everything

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
  std::vector<bool> pushFlags_;
  Weak<Node> parentLayer_;
  Ref<Layer> curMainLayer_;
  int curTag_ = 0, flaggedPushCount_ = 0;
};
