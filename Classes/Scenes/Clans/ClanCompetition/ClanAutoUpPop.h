/*
 * Declares a pop that edits its own copy of a condition and reports it through a callback. The
 * single steps and the typed number all go through setLevel, which keeps the level in the range of
 * the chosen kind.
 */
#pragma once
#include "Model/Clans/ClanCompetition/ClanCompetitionModel.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/editbox.h"

// Sets when members move up into a formation.
class ClanAutoUpPop : public Pop, private EditBox::Delegate {
 public:
  using Chosen = Call<AutoUpCondition>;
  static ClanAutoUpPop* show(AutoUpCondition present, const Chosen& chosen, Node* screen) {
    return overScreen(screen, make<ClanAutoUpPop>(present, chosen));
  }
  ClanAutoUpPop(AutoUpCondition present, const Chosen& chosen);

 private:
  void showKinds(bool expanded);
  void collapse() { showKinds(false); }
  void selectKind(Widget* button);
  void setLevel(int level);
  void decrease() { setLevel(choice_.level - 1); }
  void increase() { setLevel(choice_.level + 1); }
  void editBoxEnded(EditBox* box) override;
  void confirm();

  // Changes with each tap, but reaches the caller only through confirm.
  AutoUpCondition choice_;
  const Chosen chosen_;
  bool expanded_ = false;
  Widget* root_;
  EditBox* level_;
};
