#pragma once
#include "Scenes/Common/Pops/QuestionPops.h"

// Asks for the name of a youth player; whoever sends it closes the pop.
class TeensSetNamePop : public SetNamePop {
 public:
  enum Face { Signing, Renaming };
  TeensSetNamePop(Face face, const Call<Object*>& named) : face_(face), done_(named) {}
  bool init() override;

  static std::string nameIn(Object* answer) { return as<Box<std::string>>(answer)->value; }

 private:
  void initContentGaiName();
  const Face face_;
  const Call<Object*> done_;
};
