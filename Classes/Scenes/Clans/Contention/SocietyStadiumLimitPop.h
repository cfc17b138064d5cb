#pragma once
#include "Model/Clans/Contention/ContentionRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// Edits who may take a position: a level of two digits, and a tick for the chairman. "Ok" posts a new
// StadiumContentionVo with the id and these two.
class SocietyStadiumLimitPop : public Pop {
 public:
  static constexpr const char* kNotification = "SocietyStadiumLimit";
  static SocietyStadiumLimitPop* show(const StadiumContentionVo& limit) {
    return Pop::show<SocietyStadiumLimitPop>(limit);
  }

  explicit SocietyStadiumLimitPop(const StadiumContentionVo& limit);
  bool init() override;

 private:
  void turnDigit(Widget* arrow);
  void toggleCheck();
  void showLimit();
  void okBtCallback();

  int id_, level_;
  bool checked_;
  Widget* root_ = nullptr;
};
