#pragma once
#include "Control/GmControl.h"
#include "Data/Records/UserAccountInfo.h"

class RegisterAndLoginPop;

// The pages of the account pop. Positions count from the middle of its board.
class AccountPage : public WidgetLayer {
 public:
  explicit AccountPage(const RegisterAndLoginPop& pop);

 protected:
  EditBox* addBox(const char* hint, Vec place, EditBox::Hides hides, EditBox::Delegate* delegate = nullptr);
  Label* addHint(const char* key, Vec place);
  template <class U, class T>
  Button* addButton(const char* normal, const char* pressed, Vec place, U* to, void (T::*tap)()) {
    Button* button = add(make<Button>(normal, pressed), place);
    std::string name = normal;
    button->setName(name.substr(0, name.find('.')));
    button->onTap(to, tap);
    return button;
  }
};

class LoginPage : public AccountPage {
 public:
  explicit LoginPage(RegisterAndLoginPop* pop);
  void fill(const UserAccountInfo& account);
  bool remembers() const { return remember_->isSelected(); }
  bool logsInAlone() const { return alone_->isSelected(); }
  void setRemembers() { remember_->setSelected(true); }

  EditBox *account, *password;
  Label *accountHint, *passwordHint;

 private:
  CheckBox* addCheck(const char* key, float x, bool selected);
  void onAlone();
  CheckBox *remember_, *alone_;
};

// Registers a new account, or gives a guest's account a name.
class RegisterPage : public AccountPage, public EditBox::Delegate {
 public:
  explicit RegisterPage(RegisterAndLoginPop* pop);
  void setBinds(bool binds);
  bool check();  // returns whether the input is complete, and shows what is missing
  void clear();
  void showRefusal(Label* at, const std::string& why);
  void editBoxBegan(EditBox* box) override;
  void editBoxReturned(EditBox* box) override;

  EditBox *account, *password, *again;
  Label *accountHint, *passwordHint, *againHint;

 private:
  Sprite* title_;
  Button* confirm_;
};

// The accounts of this phone, newest first.
class AccountListPage : public AccountPage {
 public:
  explicit AccountListPage(RegisterAndLoginPop* pop);
  void refresh();

 private:
  void pick(Widget* row);
  void askDelete(Widget* button);
  RegisterAndLoginPop* pop_;
  ImageView* list_;
};
