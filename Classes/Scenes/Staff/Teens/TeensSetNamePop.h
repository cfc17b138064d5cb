#pragma once
#include "Scenes/Common/Pops/SetNamePop.h"

// Asks for a youth player's name. The caller sends the name, and has to close the pop.
class TeensSetNamePop : public SetNamePop {
 public:
  enum Face { Signing, Renaming };
  TeensSetNamePop(Face face, const Named& named) : face_(face), done_(named) {}
  bool init() override;

 private:
  void initContentGaiName();
  const Face face_;
  const Named done_;
};
