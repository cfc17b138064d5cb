/*
 * Reports presses as notifications that carry the button's tag, and shows how many uses of a
 * command are left.
 */
#include "Scenes/Clans/Contention/SocietyStadiumCommandPop.h"

#include "Base/Texts.h"

bool SocietyStadiumCommandPop::init() {
  setUp({.board = "", .closesOutside = true});
  root_ = addLayout("contentionCommands.json");
  // Relies on the codes from kEditNotice to kFocus being consecutive, 101 to 105, and on the
  // layout using them as tags.
  for (int code = kEditNotice; code <= kFocus; ++code) root_->get(code)->onTap(this, &SocietyStadiumCommandPop::btnCb);
  return true;
}

void SocietyStadiumCommandPop::close() {
  // The receiver of kClose may remove this pop during the call; the reference keeps it alive until
  // tell returns.
  const Ref<Pop> held(this);
  tell(kClose);
}

void SocietyStadiumCommandPop::updateInfo(const std::string& targetName, const Dictionary<SocietyTypeVo>& commands) {
  Widget* target = root_->get(kTarget);
  target->get<TextView>("note")->setText(targetName.empty() ? texts::stadium("wu") : targetName);
  if (const SocietyTypeVo* command = commands.at(SocietyTypeVo::kTarget)) target->setEnabled(command->getStatus() != 0);

  for (const auto& [code, type] : {std::pair{kAttack, SocietyTypeVo::kAttack},
                                   {kActivate, SocietyTypeVo::kActivate},
                                   {kFocus, SocietyTypeVo::kFocus}}) {
    const SocietyTypeVo* command = commands.at(type);
    if (!command) continue;
    // With a maximum of 3 and a count of 1 the note reads "2/3".
    const int left = command->getMaxCount() - command->getCount();
    Widget* button = root_->get(code);
    button->get<TextView>("note")->setText(formatted("%d/%d", left, command->getMaxCount()));
    button->setEnabled(left > 0 && command->getStatus() != 0);
  }
}
