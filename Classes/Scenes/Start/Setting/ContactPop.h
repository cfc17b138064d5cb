#pragma once
#include "Model/Start/Setting/ContactModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/textarea.h"

// Questions to the customer service: one tab to write, one to read. A button leads to the deletion of the account.
class ContactPop : public Pop, private EditBox::Delegate {
 public:
  bool init() override;
  void close() override;

 private:
  void tabBtnCallback(Widget* box);
  void typeBtnCallback(Widget* box);
  void openKeyboard();
  void editBoxChanged(EditBox*, const std::string& text) override { field_->showTyped(text); }
  void sendBtnCallback();
  void onSendQuestionCb();
  void onRequestQuestionCb(ContactModel& model);
  void logoutBtnCallback();

  Widget *submit_ = nullptr, *questions_ = nullptr;
  std::vector<CheckBox*> tabs_, types_;
  TextArea* field_ = nullptr;
  EditBox* input_ = nullptr;  // hidden: it only takes the keyboard's input
  int type_ = 1;
  Pending<ContactModel> request_;
};
