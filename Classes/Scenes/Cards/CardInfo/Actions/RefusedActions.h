#pragma once
#include "Base/TextKey.h"
#include "Scenes/Cards/CardInfo/Actions/SwitchedActions.h"

class ActionButton;

// The training buttons of a squad that cannot train: they are grey, and a tap says why.
//   info->addActions(make<RefusedActions>(*this, *info, TextKey{texts::clanNew, "reforce_tip1"}))->showButtons();
class RefusedActions : public SwitchedActions {
 public:
  // With "byCardAlone", promotion and sublimation are marked as complete even if the club's level has not unlocked them
  // yet.
  RefusedActions(CardScreen& screen, InfoPage& page, TextKey reason, bool byCardAlone = false)
      : SwitchedActions(screen, page), reason_(reason), byCardAlone_(byCardAlone) {}
  bool init() override;

 private:
  ActionButton* addGrey(const char* name, const std::string& stem, float x);
  void refuse();

  const TextKey reason_;
  const bool byCardAlone_;
};
