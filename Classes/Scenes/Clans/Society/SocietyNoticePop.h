#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/textarea.h"

// Edits a short public text. The button "modify" posts the text as a notification, whose name depends on the type:
//   observe("SocietyLayer", &SocietyLayer::notificationCallback);  // its object is a Box<std::string>
//   SocietyNoticePop::show(notice_->text(), SocietyNoticePop::Society);
class SocietyNoticePop : public Pop, private EditBox::Delegate {
 public:
  enum NoticeType {
    Society = 0,    // "SocietyLayer"
    Stadium = 1,    // "SocietyStadiumContentionLayer"
    Signature = 2,  // "TeamLayer"
  };
  static SocietyNoticePop* show(const std::string& text, int noticeType) {
    return Pop::show<SocietyNoticePop>(text, noticeType);
  }

  SocietyNoticePop(std::string text, int noticeType) : firstText_(std::move(text)), noticeType_(noticeType) {}
  bool init() override;

 private:
  void editBoxChanged(EditBox*, const std::string& text) override { field_->showTyped(text); }
  void editBoxReturned(EditBox* box) override { field_->showTyped(box->text()); }
  void openKeyboard() { input_->send(ControlEvent::TouchUpInside); }
  void modifyItemCallback();

  std::string firstText_;
  int noticeType_;
  TextArea* field_ = nullptr;
  EditBox* input_ = nullptr;  // hidden: it only takes the keyboard's input
};
