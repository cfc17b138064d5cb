#pragma once
#include <array>

#include "Control/GmControl.h"
#include "Scenes/Grounds/Stadium/BuildingNode.h"

// The buttons that appear when the player taps a building. Hidden at first.
class BuildingPanel : public Node {
 public:
  enum Deed { Build, View, Upgrade, Collect, Enter, Cancel, kDeeds };

  BuildingPanel(const BuildingKind& kind, const Call<Deed>& chosen) : kind_(kind), chosen_(chosen) {}
  bool init() override;
  void show(BuildingNode::State state, int level);  // shows no buttons for a building that is locked or finishing
  void setCollects(bool collects) { buttons_[Collect]->setEnabled(collects); }

 private:
  void put(Deed deed, float x);
  void onButton(Control* button) { chosen_(static_cast<Deed>(button->tag())); }

  const BuildingKind& kind_;
  Call<Deed> chosen_;
  std::array<ControlButton*, kDeeds> buttons_{};
};
