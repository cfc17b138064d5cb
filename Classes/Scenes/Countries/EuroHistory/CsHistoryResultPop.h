#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Shows how a category of the history has ended: all matches won, or one lost.
class CsHistoryResultPop : public Pop {
 public:
  struct Result {
    std::string category, match;
    int points = 0;
    bool won = false;
  };
  CsHistoryResultPop(const Result& result, const Call<>& closed) : result_(result), closed_(closed) {}
  bool init() override;

 private:
  void exitBtnCallback();
  Result result_;
  Call<> closed_;
};
