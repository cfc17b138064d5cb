#pragma once
#include "Scenes/Common/Pops/Pop.h"

// After a discharge: offers to put the player back into the lineup.
class InfirmaryPlayerCurePop : public Pop {
 public:
  static void show(const Call<>& ok, const std::string& title, const std::string& body);
  explicit InfirmaryPlayerCurePop(const Call<>& ok) : ok_(ok) {}
  bool init() override { return setUp({.board = "cs_pop2.png"}); }

 private:
  void setContent(const std::string& title, const std::string& body);
  void okBtnCallback();

  Call<> ok_;
};
