#pragma once
#include "Base/Unfinished.h"
#include "engine/ui/editbox.h"
#include "engine/ui/textarea.h"

// A text of some lines that is edited in place. Its button opens the keyboard, and later ends the editing and calls
// onDone. Leaving the stage ends the editing without that call.
class NoticeEditor : public Widget, public Unfinished, private EditBox::Delegate {
 public:
  struct Places {
    Size area;
    Vec middle, button;       // positions of the text and of the button
    const char* placeholder;  // a key of the clan's texts
  };
  explicit NoticeEditor(const Places& places);
  void onExit() override;
  bool isUnfinished() const override { return editing_; }

  const std::string& text() const { return field_->text(); }
  void setText(const std::string& text);
  void setEditable(bool editable);
  void endEditing() { setEditing(false); }

  Call<> onTyped, onDone;

 private:
  void setEditing(bool editing);
  void toggle();
  void openKeyboard();
  void editBoxChanged(EditBox*, const std::string& typed) override;
  void editBoxReturned(EditBox* box) override { editBoxChanged(box, box->text()); }

  TextArea* field_;
  EditBox* box_;  // hidden: it only takes the keyboard's input
  ControlButton* button_;
  bool editing_ = false;
};
