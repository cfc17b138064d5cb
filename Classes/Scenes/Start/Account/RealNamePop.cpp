#include "Scenes/Start/Account/RealNamePop.h"

#include "Base/Texts.h"
#include "Control/TouchLevel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Account/FormBox.h"
#include "Util/Team/UserData.h"

bool RealNamePop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* root = addLayout("RealNamePop.json");
  root->get<TextView>("tip")->setText(texts::login("realnametip4"));
  root->get("img_close")->onTap(this, &Pop::close);
  root->get("btn")->onTap(this, &RealNamePop::requestCertify);
  name_ = addFormBox(*this, *root, "inputName", 260);
  number_ = addFormBox(*this, *root, "inputIdentitycard", 195);
  for (EditBox* box : {name_, number_}) box->setMaxLength(0);
  return true;
}

void RealNamePop::requestCertify() {
  model_.ask(this, &RealNamePop::certifyCb, &CertifyModel::getCertify, name_->text(), number_->code());
}

void RealNamePop::certifyCb() {
  user().setRealNameStatus(1);
  CommonTip::show(texts::setting("certify_tip"));
  close();
}

RealNameTipPop* RealNameTipPop::show(int type, const std::string& text, const std::string& confirm) {
  return Pop::show<RealNameTipPop>(type, text, confirm);
}

bool RealNameTipPop::init() {
  if (!setUp({.board = "", .priority = touchlevel::kNotices})) return false;
  constexpr int kOwnBoard = 3;
  Widget* root = addLayout(formatted("RealNameTipPop%d.json", type_));
  if (type_ != kOwnBoard) root->get<ImageView>("bg")->load("commonpop.png");
  root->get<TextView>("tip")->setText(text_);
  if (Widget* confirm = root->find<Widget>("btn1")) confirm->onTap(this, &RealNameTipPop::confirmBtnCallback);
  if (Widget* cancel = root->find<Widget>("btn2")) cancel->onTap(this, &Pop::close);
  return true;
}

void RealNameTipPop::confirmBtnCallback() {
  if (!confirm_.empty()) notifications::post(confirm_);
  close();
}
