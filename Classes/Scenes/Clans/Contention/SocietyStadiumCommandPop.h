#pragma once
#include "Model/Clans/Contention/ContentionRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// Lists the commands of the society's leaders. This pop only reports the pressed button: NewStaBuildingLayer carries
// the command out, and removes the pop.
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
  // The buttons of commands that are not in "commands" stay unchanged.
  void updateInfo(const std::string& targetName, const Dictionary<SocietyTypeVo>& commands);

 private:
  void btnCb(Widget* button) { tell(button->tag()); }

  Widget* root_ = nullptr;
};
