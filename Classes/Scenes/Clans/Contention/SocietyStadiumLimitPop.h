#pragma once
#include "Model/Clans/Contention/ContentionRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// Edits who may take a position: a level of two digits, and a tick for the chairman.
class SocietyStadiumLimitPop : public Pop {
 public:
  using Edited = Call<const StadiumContentionVo&>;  // gets a record with the id, the level and the tick
  static SocietyStadiumLimitPop* show(const StadiumContentionVo& limit, const Edited& edited) {
    return Pop::show<SocietyStadiumLimitPop>(limit, edited);
  }

  SocietyStadiumLimitPop(const StadiumContentionVo& limit, const Edited& edited);
  bool init() override;

 private:
  void turnDigit(Widget* arrow);
  void toggleCheck();
  void showLimit();
  void okBtCallback();

  const int id_;
  int level_;
  bool checked_;
  const Edited edited_;
  Widget* root_ = nullptr;
};
