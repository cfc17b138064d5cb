#pragma once
#include "Base/Unfinished.h"
#include "Scenes/Common/Pops/Pop.h"

// What a piece has, beside what a wash has rolled, which can be saved. It stays until that is done, or given up.
class EquipIdentifyConfirmPop : public Pop, public Unfinished {
 public:
  struct Roll {
    int attribute, value;
  };
  EquipIdentifyConfirmPop(Roll kept, Roll rolled, int maxValue, const Call<>& save)
      : kept_(kept), rolled_(rolled), maxValue_(maxValue), save_(save) {}
  bool init() override;
  void onFailure();  // of the save: it can be tried again, and given up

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
