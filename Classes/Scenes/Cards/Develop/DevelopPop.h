#pragma once
#include "Base/Unfinished.h"
#include "Model/Cards/Develop/DevelopTrial.h"
#include "Scenes/Common/Pops/Pop.h"

// The result of a trial of special training, before and after, to be kept or given up. The pop stays open until one of
// these is chosen. Only one is open at a time.
class DevelopPop : public Pop, public Unfinished {
 public:
  static DevelopPop* show(const PlayerInstanceVo& player, const DevelopTrial& trial, const Call<>& keep);

  explicit DevelopPop(const Call<>& keep) : keep_(keep) {}
  bool init() override;

 private:
  void setContent(const PlayerInstanceVo& player, const DevelopTrial& trial);
  Label* addValue(int value, int addition, Vec place);  // returns the label with the addition
  void okBtnCallback() { keep_ ? keep_() : close(); }

  const Call<> keep_;
};
