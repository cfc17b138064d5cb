#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Asks for confirmation before something valuable is decomposed. Only one is open at a time.
class DecomposePop : public Pop {
 public:
  static void show(const std::string& question, const PopCallback& yes);

  DecomposePop(const std::string& question, const PopCallback& yes) : question_(question), yes_(yes) {}
  bool init() override;

 private:
  void okBtnCallback();
  const std::string question_;
  const PopCallback yes_;
};
