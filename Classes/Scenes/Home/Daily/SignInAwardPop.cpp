/*
 * Claims the box by its award's id and passes the goods in the reply to taken().
 */
#include "Scenes/Home/Daily/SignInAwardPop.h"

void SignInAwardPop::take() {
  model_.send(this, &SignInAwardPop::onSignInCb, &SignInModel::getSignInAwardAction, awardId());
}

void SignInAwardPop::onSignInCb(SignInModel& model) { taken(model, model.awardGoodsDic, "SignInUpdateInfo"); }
