#pragma once
#include "Model/Clans/Contention/ContentionRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// The commands of the society's leaders. It only tells what was pressed: the board carries that out, and removes it.
class SocietyStadiumCommandPop : public Pop {
 public:
  static constexpr const char* kNotification = "SocietyStadiumCommandPop";
  enum Code {
    kClose = 100,
    kEditNotice,  // from here to kFocus: the tags of the buttons
    kTarget,
    kAttack,
    kActivate,
    kFocus,
    kReload,  // a command has succeeded
  };
  static void tell(int code) { notifications::post(kNotification, code); }

  bool init() override;
  void close() override;
  // The button of a command that is missing stays as it is.
  void updateInfo(const std::string& targetName, const Dictionary<SocietyTypeVo>& commands);

 private:
  void btnCb(Widget* button) { tell(button->tag()); }

  Widget* root_ = nullptr;
};
