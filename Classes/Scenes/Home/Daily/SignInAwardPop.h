#pragma once
#include "Model/Home/Daily/SignInModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/CountAwardPop.h"

// The box for a number of signed days. When it has been claimed, "SignInUpdateInfo" is posted.
class SignInAwardPop : public CountAwardPop {
 public:
  static SignInAwardPop* show(const CountAwardVo& award) { return Pop::show<SignInAwardPop>(award); }
  explicit SignInAwardPop(const CountAwardVo& award) : CountAwardPop(award) {}

 private:
  void take() override;
  void onSignInCb(SignInModel& model);
  Pending<SignInModel> model_;
};
