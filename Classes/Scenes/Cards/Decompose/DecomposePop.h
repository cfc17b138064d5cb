#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Asks before something valuable is decomposed. There is one at most.
class DecomposePop : public Pop {
 public:
  struct Subject {
    const char* question;   // key of "popup.xml"
    const char* confirmed;  // posted on OK
  };
  static constexpr Subject kPlayers{"decompose", "decomposeplayer"}, kEquipment{"decomposeequip", "decomposeequip"};
  static void show(const Subject& subject);

  explicit DecomposePop(const Subject& subject) : subject_(subject) {}
  bool init() override;

 private:
  void okBtnCallback();
  Subject subject_;
};
