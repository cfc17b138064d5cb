#pragma once
#include <array>

#include "Scenes/Equipment/EquipCraft/RemouldRules.h"
#include "engine/ui/widgets.h"

class AddLabel;
class HeldItems;

// Fills the layout of EquipNewRemouldLayer: five slots, four options, their costs and the last roll.
class RemouldBoard : public Object {
 public:
  static constexpr int kSlots = 5;

  void initLayout(Widget& root);
  void showSlots(const Dictionary<EquipRemouldVo>& slots, int points);
  void showOption(int option);
  void showCost(const EquipRemouldCost& cost, int option, const HeldItems& held, bool hasPiece);
  void showRoll(const EquipRemouldVo* best);

  Call<int> onLock, onOption;  // get the number of a slot or an option, from 1

 private:
  // The labels of an attribute, and of the second one that some rolls have.
  struct Line {
    AddLabel *first = nullptr, *second = nullptr;
    void show(const EquipRemouldVo* roll) const;
  };
  static Line addRollLine(Widget& on, const std::string& name, float fontSize, Vec first, Vec second);
  void showSlot(int slot, const EquipRemouldVo* line);
  void baoliuBtnCallback(Widget* button) { onLock(button->tag()); }
  void itemBtnCallback(Widget* button) { onOption(button->tag()); }

  Widget* root_ = nullptr;
  std::array<Line, kSlots> slots_;
  Line roll_;
};
