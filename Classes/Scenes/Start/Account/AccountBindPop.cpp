/*
 * Holds three pops for binding an account. AccountBindPop sends the typed mail and password with
 * the current uid, and certifyCb() stores the returned login, announces it and opens
 * AccountBindSuccessPop. BindEmailPop sends nothing; it keeps the typed name for the code that
 * showed it.
 */
#include "Scenes/Start/Account/AccountBindPop.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/TouchLevel.h"
#include "Scenes/Start/Account/FormBox.h"

bool AccountBindPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* root = addLayout("AccountBindPop.json");
  root->get<TextView>("tip")->setText(texts::login("account01"));
  root->get("img_close")->onTap(this, &AccountBindPop::leave);
  root->get("btn")->onTap(this, &AccountBindPop::bind);
  mail_ = addFormBox(*this, *root, "InputEmail", 260, EditBox::Hides::Sensitive);
  password_ = addFormBox(*this, *root, "inputPassword", 195, EditBox::Hides::Text);
  return true;
}

// Only this way out posts "cancelAccountBind". certifyCb() calls close() directly, so a successful
// binding is not also reported as cancelled.
void AccountBindPop::leave() {
  notifications::post("cancelAccountBind");
  close();
}

void AccountBindPop::bind() {
  model_.ask(this, &AccountBindPop::certifyCb, &TongbuLoginModel::snsInfobindOfficial,
             ConfigInfo::getInstance()->getUid(), mail_->code(), password_->text());
}

void AccountBindPop::certifyCb(TongbuLoginModel& model) {
  // The new login is saved before the notification, so that its listeners already find it in
  // ConfigInfo.
  ConfigInfo::getInstance()->saveUidAndTokenToFile(model.getBindingUid(), model.getBindingToken());
  notifications::post("successAccountBind");
  AccountBindSuccessPop::show(model.getStatus());
  close();
}

bool BindEmailPop::init() {
  if (!setUp({.board = "pop001.png"})) return false;
  const float width = board()->width(), height = board()->height();
  box_ = board()->add(GmControl::createEditBox({285, 40}, "input001.png", "zhang hao"), width / 2, height - 107);
  box_->setName("account");
  box_->setTouchPriority(buttonPriority());
  addButton("quding001_1t.png", "quding001_2t.png", width * 0.25f, 40, {this, &BindEmailPop::confirm});
  addButton("quxiao001_1t.png", "quxiao001_2t.png", width * 0.75f, 40, {this, &Pop::close});
  return true;
}

void BindEmailPop::confirm() {
  // account() stays empty if the pop is closed with the cancel button, as the text is copied only
  // here.
  account_ = box_->code();
  close();
}

AccountBindSuccessPop* AccountBindSuccessPop::show(int status) { return Pop::show<AccountBindSuccessPop>(status); }

bool AccountBindSuccessPop::init() {
  if (!setUp({.board = "", .priority = touchlevel::kNotices})) return false;
  Widget* root = addLayout("AccountBindSuccessPop.json");
  // The message is put together from two texts. Status 1 selects "account02" as its second half,
  // any other value "account03".
  root->get<TextView>("tip")->setText(texts::login("account00") +
                                      texts::login(status_ == 1 ? "account02" : "account03"));
  for (const char* name : {"btn1", "btn2"})
    if (Widget* button = root->find<Widget>(name)) button->onTap(this, &Pop::close);
  return true;
}
