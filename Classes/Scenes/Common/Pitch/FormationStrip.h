#pragma once
#include <map>

#include "engine/ui/scroll.h"

// Shows all formations in a row, so that the player can choose one. The node's position is at the upper edge.
class FormationStrip : public WidgetLayer {
 public:
  FormationStrip() : WidgetLayer(-3) {}
  bool init() override;
  void choose(int formationId);  // does not call back
  void setShown(bool shown);
  void onChoose(const Call<int>& call) { chosen_ = call; }

 private:
  void keepTouch();
  void pressed(Widget* box);
  std::map<int, CheckBox*> boxes_;
  Sprite* panel_ = nullptr;
  ListView* list_ = nullptr;
  TextView* name_ = nullptr;
  int formationId_ = 0;
  Call<int> chosen_;
};
