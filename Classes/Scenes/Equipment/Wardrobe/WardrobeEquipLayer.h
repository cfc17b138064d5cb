/*
 * Edits one wardrobe set, found by its index. Renaming and deleting go through desk_, which gets
 * update() or leave() as the call to make afterwards. stored() looks the set up again each time,
 * so no pointer to it is kept while the sets change.
 */
#pragma once
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Equipment/Wardrobe/WardrobeDesk.h"

class SlotBoard;

// Edits one saved set, and shows the sum of its bonuses.
class WardrobeEquipLayer : public SubLayer {
 public:
  // Must stay equal to WardrobePop::kNone, which addNew() passes as the index.
  static constexpr int kNewSet = -1;

  WardrobeEquipLayer(long long playerId, int setIndex, const GearMode& mode)
      : mode_(mode), setIndex_(setIndex), desk_(playerId, mode) {}
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;

 private:
  const WardrobeVo* stored() const { return wardrobe::at(setIndex_); }
  // A new set has no stored entry yet, so the null test is needed and the id stays 0.
  void noteSet() { setId_ = stored() ? stored()->getWardrobeId() : 0; }
  void addButtons();
  void update();
  void showSummary();
  void openPicker(int category);
  void replaceEquip(long long equipId);
  void save();
  void saveAndLeave();
  void saved();
  void rename() { desk_.rename(setIndex_, {this, &WardrobeEquipLayer::update}); }
  void askDelete();
  void deleteSet() { desk_.remove(setIndex_, {this, &WardrobeEquipLayer::leave}); }
  void apply();
  void leave() { SubLayer::leftItemCb(nullptr); }

  const GearMode& mode_;
  int setIndex_, setId_ = 0, pickedSlot_ = 0;  // setId_ is 0 until the set is saved
  bool changed_ = false;
  WardrobeDesk desk_;
  SlotBoard* board_ = nullptr;
  ImageView* summary_ = nullptr;
  TextView* name_ = nullptr;
  Button *rename_ = nullptr, *save_ = nullptr;
  ControlButton* apply_ = nullptr;
};
