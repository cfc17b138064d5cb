#pragma once
#include "Model/Home/Daily/SignInModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/AwardPop.h"

// The box for a number of signed days. "SignInUpdateInfo" says that it was taken.
class CountAwardPop : public AwardPop {
 public:
  static CountAwardPop* show(const CountAwardVo& award) { return Pop::show<CountAwardPop>(award); }
  explicit CountAwardPop(const CountAwardVo& award);

 private:
  void take() override;
  void onSignInCb(SignInModel& model);
  int id_;
  Pending<SignInModel> model_;
};
