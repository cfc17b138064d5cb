#pragma once
#include <array>
#include <vector>

#include "Base/TextKey.h"
#include "Control/GmControl.h"
#include "Control/TapItem.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class TouchCover;

// A page with six slots for things that are used up together. An empty slot leads to a list, a filled one is emptied by
// a tap, and one key fills them all.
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
  void choose(const Ids& ids);  // in place of the present choice; what is not owned leaves its slot empty
  void onEnter() override;
  void onExit() override;

 protected:
  // "action" is enabled while something is chosen; "noCandidate" is the toast of the one key.
  void setUp(ControlButton& action, TextKey noCandidate);
  void fillByOneKey();
  void dissolve();  // the chosen things are gone: their slots clear with an effect

  virtual Ref<TapItem> makeSlot() = 0;
  virtual bool showInSlot(TapItem& slot, long long id) = 0;  // false: not owned, as 0 never is; the slot is empty then
  virtual void openList() = 0;
  virtual Ids candidates() = 0;                // of the one key, the cheapest first
  virtual void onOneKey() { fillByOneKey(); }  // the time to fetch a stale list
  virtual void choiceChanged() = 0;

  Widget* sheet_ = nullptr;  // from setUp on: for all that does not stand in the back bar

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
  TouchCover* cover_ = nullptr;  // while the slots clear
};
