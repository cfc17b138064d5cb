/*
 * Builds the pages for login, registration and the list of saved accounts. The pages own the input
 * fields and hints, while their main buttons call methods of RegisterAndLoginPop. LoginPage starts
 * with the latest saved account. RegisterPage is the delegate of its own fields and updates the
 * hints during editing; check() then tests the whole input. AccountListPage attaches each account
 * to its row and hands it to the pop when it is picked or deleted.
 */
#include "Scenes/Start/Account/AccountPages.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Start/Account/RegisterAndLoginPop.h"

namespace {

using Hides = EditBox::Hides;

}  // namespace

AccountPage::AccountPage(const RegisterAndLoginPop& pop) : WidgetLayer(pop.touchPriority() - 1, false) {}

// The key "hint" supplies the field's hint text and also becomes its name. Without a delegate, as
// on the login page, the page hears nothing of the editing.
EditBox* AccountPage::addBox(const char* hint, Vec place, Hides hides, EditBox::Delegate* delegate) {
  EditBox* box = add(
      GmControl::createEditBox({340, 40}, "tc_4.png", texts::login(hint), hides, EditBox::Mode::SingleLine, delegate),
      place);
  box->setAnchor(0.5f, 0.5f);
  box->setName(hint);
  box->setTouchPriority(touchPriority());
  return box;
}

Label* AccountPage::addHint(const char* key, Vec place) {
  Label* hint = add(make<Label>(texts::login(key), 18, colors::red), place);
  hint->setAnchor(0.5f, 0.5f);
  return hint;
}

LoginPage::LoginPage(RegisterAndLoginPop* pop) : AccountPage(*pop) {
  using Pop = RegisterAndLoginPop;
  add(make<Sprite>("lg_login_title.png"), 0, 182);
  add(make<Sprite>("lg_text.png"), 0, 90);
  add(make<Sprite>("lg_text2.png"), 0, -30);
  account = addBox("InputEmail", {20, 90}, Hides::Sensitive);
  password = addBox("inputPassword", {20, -30}, Hides::Text);
  accountHint = addHint("", {0, 53});
  passwordHint = addHint("", {0, -67});
  addButton("lg_regist_1t.png", "lg_regist_2t.png", {-116, -150}, pop, &Pop::registBtnCallback);
  addButton("lg_login_1t.png", "lg_login_2t.png", {116, -150}, pop, &Pop::handLogin);
  addButton("lg_forget.png", "lg_forget.png", {160, -90}, pop, &Pop::forgetBtnCallback);
  // The button overlaps the account's text field, so it has to get touches first.
  add(GmControl::createButton("lg_xl_btn.png", "", "", {pop, &Pop::listBtnCallback}, touchPriority()), 165, 90);
  // "record" starts ticked each time the page is built, whereas "autoLogin" starts from the saved
  // setting.
  remember_ = addCheck("record", -180, true);
  alone_ = addCheck("autoLogin", -20, ConfigInfo::getInstance()->getAutoLoginStatus() != 0);
  alone_->onChange(this, &LoginPage::onAlone);
  fill(*ConfigInfo::getInstance()->getLatestAccountInfo());
}

CheckBox* LoginPage::addCheck(const char* key, float x, bool selected) {
  CheckBox* box = add(make<CheckBox>("lg_selected_no.png", "lg_selected_yes.png"), x, -90);
  box->setName(key);
  box->setSelected(selected);
  // The label begins 5 units to the right of the box: for a box 40 wide at x = -180, at -180 + 20
  // + 5 = -155.
  add(make<Label>(texts::login(key), 20), x + box->width() / 2 + 5, -90)->setAnchor(0, 0.5f);
  return box;
}

void LoginPage::onAlone() {
  // This works in one direction only: clearing "autoLogin" leaves "record" as it is.
  if (alone_->isSelected()) setRemembers();  // an automatic login needs the password
}

void LoginPage::fill(const UserAccountInfo& info) {
  account->setText(info.getName());
  password->setText(info.getPassword());
}

RegisterPage::RegisterPage(RegisterAndLoginPop* pop) : AccountPage(*pop) {
  using Pop = RegisterAndLoginPop;
  title_ = add(make<Sprite>("lg_regist_title.png"), 0, 182);
  addButton("lg_back.png", "lg_back.png", {-242, 184}, pop, &Pop::backBtnCallback);
  add(make<Sprite>("lg_text.png"), 0, 90);
  for (const float y : {8.0f, -74.0f}) add(make<Sprite>("lg_text2.png"), 0, y);
  account = addBox("RegisterEmail", {20, 90}, Hides::Sensitive, this);
  password = addBox("RegisterPassword", {20, 8}, Hides::Text, this);
  again = addBox("RegisterPassword2", {20, -74}, Hides::Text, this);
  accountHint = addHint("registertext1", {0, 53});
  passwordHint = addHint("registertext2", {0, -29});
  againHint = addHint("", {0, -111});
  confirm_ = addButton("lg_regist2_1t.png", "lg_regist2_2t.png", {0, -150}, pop, &Pop::onceRegistBtnCallback);
  confirm_->setName("confirm");
}

// The page serves for both registering and binding. Only the pictures change here; the button
// still calls onceRegistBtnCallback().
void RegisterPage::setBinds(bool binds) {
  title_->load(binds ? "lg_bind_title.png" : "lg_regist_title.png");
  if (binds)
    confirm_->load("lg_regist3_1t.png", "lg_regist3_2t.png");
  else
    confirm_->load("lg_regist2_1t.png", "lg_regist2_2t.png");
}

// Starting to edit a field replaces a refusal below it with the field's rule again; the repeated
// password has no rule, so its hint is emptied.
void RegisterPage::editBoxBegan(EditBox* box) {
  if (box == account) accountHint->setText(texts::login("registertext1"));
  if (box == password) passwordHint->setText(texts::login("registertext2"));
  if (box == again) againHint->setText("");
}

void RegisterPage::editBoxReturned(EditBox* box) {
  // Both limits are allowed values: an account of 8 or 20 clears its hint, one of 7 or 21 brings
  // the rule back. size() counts bytes, so a character outside ASCII counts more than once.
  const auto isOutside = [](size_t size, size_t least, size_t most) { return size < least || size > most; };
  if (box == account) accountHint->setText(isOutside(box->code().size(), 8, 20) ? texts::login("registertext1") : "");
  if (box == password) passwordHint->setText(isOutside(box->text().size(), 6, 13) ? texts::login("registertext2") : "");
}

// Tests the fields from top to bottom and stops at the first problem, so one call reports one
// thing. The passwords are compared last, when neither can be empty.
bool RegisterPage::check() {
  const auto refuse = [](Label* hint, const char* key) {
    hint->setText(texts::login(key));
    return false;
  };
  if (account->code().empty()) return refuse(accountHint, "registertext3");
  if (password->text().empty()) return refuse(passwordHint, "registertext4");
  if (again->text().empty()) return refuse(againHint, "registertext5");
  // refuse() runs only if the passwords differ, and its false then becomes the result.
  return password->text() == again->text() || refuse(againHint, "registertext6");
}

void RegisterPage::clear() {
  for (EditBox* box : {account, password, again}) box->setText("");
  // With null no hint matches, so all three are emptied. The two rules have to be set after this
  // call, or it would wipe them.
  showRefusal(nullptr, "");
  accountHint->setText(texts::login("registertext1"));
  passwordHint->setText(texts::login("registertext2"));
}

void RegisterPage::showRefusal(Label* at, const std::string& why) {
  // Hints other than "at" are emptied, so an older refusal does not remain beside the new one.
  for (Label* hint : {accountHint, passwordHint, againHint}) hint->setText(hint == at ? why : "");
}

AccountListPage::AccountListPage(RegisterAndLoginPop* pop) : AccountPage(*pop), pop_(pop) {
  list_ = add(make<ImageView>("lg_ac_list.png"));
  addButton("lg_back.png", "lg_back.png", {-190, 153}, pop, &RegisterAndLoginPop::backBtnCallback);
  refresh();
}

void AccountListPage::refresh() {
  // The list is rebuilt from the saved accounts on each call, so it can be refreshed after one was
  // added or deleted. Rows start at y = 93 and go down by 62: 93, 31, -31.
  list_->removeAll();
  float y = 93;
  for (const auto& account : ConfigInfo::getInstance()->getAllAccountInfo()) {
    auto* row = list_->add(make<Panel>(430, 50), 0, y);
    row->setAnchor(0.5f, 0.5f);
    row->setName("account " + account->getName());
    // The row carries the account itself rather than an index, which would shift when an account
    // above it is deleted.
    row->setUserObject(account);
    row->onTap(this, &AccountListPage::pick);
    row->addNode(make<Label>(account->getName(), 20), 30, 30)->setAnchor(0, 0.5f);
    auto* remove = row->add(make<Button>("lg_acc_delete.png"), 390, 30);
    remove->setName("delete " + account->getName());
    remove->setUserObject(account);
    remove->onTap(this, &AccountListPage::askDelete);
    y -= 62;
  }
}

void AccountListPage::pick(Widget* row) {
  if (const auto* account = as<UserAccountInfo>(row->userObject())) pop_->pickAccount(*account);
}

void AccountListPage::askDelete(Widget* button) {
  // The Ref in the callback keeps the account alive while the question is open, even if refresh()
  // removes the button that carried it.
  CsCommonPop::show("", texts::login("delete_tip"),
                    {pop_, &RegisterAndLoginPop::deleteAccount, Ref(as<UserAccountInfo>(button->userObject()))});
}
