#pragma once
#include "Scenes/Common/Pops/Pop.h"

// What a piece has, beside what a wash has rolled. Posts "SaveEquipIdentify" if the new roll is to be kept.
class EquipIdentifyConfirmPop : public Pop {
 public:
  struct Roll {
    int attribute, value;
  };
  EquipIdentifyConfirmPop(Roll kept, Roll rolled, int maxValue) : kept_(kept), rolled_(rolled), maxValue_(maxValue) {}
  bool init() override;

 private:
  void showRolls(Widget& root) const;
  void addAnswers(Widget& root);
  void save();

  Roll kept_, rolled_;
  int maxValue_;
};

// A picture that explains identification.
class EquipIdentifyInfoPop : public Pop {
 public:
  bool init() override;
};
