#pragma once
#include "Control/GmControl.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Labels/ClubLabels.h"

// One line about the opponent, centred on the node's position: name, honours and a button to look at his club.
class HaomenChakan : public Node {
 public:
  HaomenChakan(float fontSize, const Tap& view);
  void setOpponent(const std::string& name, const Dictionary<HonourInfoVo>& honours);
  void setColor(Color color) override { name_->setColor(color); }

 private:
  void layOut();

  Label *prefix_, *name_;
  NewPrivilegeLabel* honours_;
  ControlButton* view_;
};
