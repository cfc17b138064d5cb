#pragma once
#include <array>
#include <vector>

#include "Base/TextKey.h"
#include "Control/GmControl.h"
#include "Control/TapItem.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class TouchCover;

// A page with six slots for things that are used up together. A tap on an empty slot opens a list, a tap on a filled
// slot empties it, and one button fills them all.
//   bool EquipDecomposePanel::init() {
//     setUp(*add(GmControl::createTextButton("fenjie", {this, &EquipDecomposePanel::onDecompose}), 320, 32),
//           {texts::reinforce, "equipdecompose"});
//     ...
//   }
//   void EquipDecomposePanel::openList() { ... list->chooseSeveral({this, &EquipDecomposePanel::choose}); }
//   void EquipDecomposePanel::onAnswer(EquipmentModel& model) { ...; dissolve(); }
class SlotsPanel : public ScreenPage {
 public:
  using Ids = std::vector<long long>;
  static constexpr size_t kSlots = 6;

  Ids chosen() const;           // in the order of the slots
  void choose(const Ids& ids);  // replaces what was chosen; ids that are not owned leave their slot empty
  void onEnter() override;
  void onExit() override;

 protected:
  // "action" is enabled while something is chosen. "noCandidate" is the toast if the button that fills all slots finds
  // nothing.
  void setUp(ControlButton& action, TextKey noCandidate);
  void fillByOneKey();
  void dissolve();  // call when the chosen things are used up: empties their slots with an effect

  virtual Ref<TapItem> makeSlot() = 0;
  // Shows the thing with this id. If the club does not own it, or the id is 0, shows an empty slot and returns false.
  virtual bool showInSlot(TapItem& slot, long long id) = 0;
  virtual void openList() = 0;
  virtual Ids candidates() = 0;                // for the button that fills all slots, the least valuable first
  virtual void onOneKey() { fillByOneKey(); }  // override it to load an outdated list first
  virtual void choiceChanged() = 0;

  Widget* sheet_ = nullptr;  // created by setUp(), for everything outside the back bar

 private:
  struct Slot {
    TapItem* item = nullptr;
    Node *marks = nullptr, *effect = nullptr;
    long long id = 0;
  };
  void put(Slot& slot, long long id);
  void changed();
  void onSlot(Node* item);
  void clearDissolved();

  std::array<Slot, kSlots> slots_;
  ControlButton* action_ = nullptr;
  TextKey noCandidate_;
  TouchCover* cover_ = nullptr;  // blocks touches while the slots are emptied
};
