#pragma once
#include "Scenes/Squads/Lineup/TacticsRules.h"
#include "engine/ui/widgets.h"

// The four values of one area of play. The panel changes none of them itself: a tap reports the value that the player
// wants, and the owner of the panel shows that value or asks first.
class TacticsPanel : public Panel {
 public:
  struct Wish {
    tactics::Area area;
    size_t item;  // index among the four values
    int value;
  };
  TacticsPanel(tactics::Area area, const Call<const Wish&>& wished) : area_(area), wished_(wished) {}
  bool init() override;
  void setData(const tactics::AreaValues& values);  // an invalid first value is ignored
  const tactics::AreaValues& getPanelData() const { return values_; }

 private:
  void addArea(Widget& item);
  void addLevels(Widget& item, int number);
  void addHeading(Widget& item, const std::string& title, float y, int number);
  void show();
  void onBox(Widget* box);
  void onLevel(Widget* box);
  void onRule(Widget* button);

  tactics::Area area_;
  Call<const Wish&> wished_;
  tactics::AreaValues values_{};
  std::vector<CheckBox*> boxes_, levels_;
  std::vector<ImageView*> arrows_;
};
