#pragma once
#include "Scenes/Common/Pops/Answer.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks before something valuable is decomposed. There is one at most.
class DecomposePop : public Pop {
 public:
  static void show(const std::string& question, const Answer& yes);

  DecomposePop(const std::string& question, const Answer& yes) : question_(question), yes_(yes) {}
  bool init() override;

 private:
  void okBtnCallback();
  const std::string question_;
  const Answer yes_;
};
