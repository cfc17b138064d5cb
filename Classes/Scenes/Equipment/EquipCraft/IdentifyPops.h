#pragma once
#include "Base/Unfinished.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows a piece's attribute beside a newly rolled one, which can be saved. The pop stays open until the player saves or
// declines.
class EquipIdentifyConfirmPop : public Pop, public Unfinished {
 public:
  struct Roll {
    int attribute, value;
  };
  EquipIdentifyConfirmPop(Roll kept, Roll rolled, int maxValue, const Call<>& save)
      : kept_(kept), rolled_(rolled), maxValue_(maxValue), save_(save) {}
  bool init() override;
  // Called when saving has failed. The player can then save again, or decline.
  void onFailure();

 private:
  void showRolls(Widget& root) const;
  void addAnswers(Widget& root);
  void save() { save_ ? save_() : close(); }

  const Roll kept_, rolled_;
  const int maxValue_;
  const Call<> save_;
  Widget *keep_ = nullptr, *cancel_ = nullptr;
};

// A picture that explains identification.
class EquipIdentifyInfoPop : public Pop {
 public:
  bool init() override;
};
