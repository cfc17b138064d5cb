#pragma once
#include "Scenes/Common/Pops/Pop.h"

// A drawn card turns over and shows its word. Until then all touches are blocked.
class SloganCardPop : public Pop {
 public:
  SloganCardPop(int word, const Call<>& shown) : word_(word), shown_(shown) {}
  bool init() override;

 private:
  void end();

  int word_;
  Call<> shown_;
};
