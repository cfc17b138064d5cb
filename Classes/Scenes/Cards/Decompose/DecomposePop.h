#pragma once
#include "Scenes/Common/Pops/Answer.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks for confirmation before something valuable is decomposed. Only one is open at a time.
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
