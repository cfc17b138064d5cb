#pragma once
#include <optional>

#include "engine/ui/controls.h"

// A line that the player types into. The host shows the keyboard and calls the functions of namespace keyboard.
class EditBox : public Control {
 public:
  enum class Mode { Any = 0, Email = 1, Number = 2, SingleLine = 6 };
  enum class Hides { Text = 0, Sensitive = 1, Nothing = 4 };
  class Delegate {
   public:
    virtual ~Delegate() = default;
    virtual void editBoxBegan(EditBox*) {}
    virtual void editBoxChanged(EditBox*, const std::string&) {}
    virtual void editBoxEnded(EditBox*) {}
    virtual void editBoxReturned(EditBox*) {}
  };

  EditBox(Size size, std::string_view background);
  void setText(const std::string& text);
  const std::string& text() const { return text_; }
  // As a code, an id or an address is meant: wide signs (５, ＠) as plain ones, no blanks around it.
  std::string code() const;
  std::optional<int> number() const;  // the largest for all above; none: digits alone are a number
  void setPlaceholder(const std::string& text, float fontSize = 14, Color color = colors::grey);
  void setFont(float fontSize, Color color);
  void setMaxLength(int signs) { maxLength_ = signs; }  // the next sign is refused; 0: no limit
  void setMode(Mode mode) { mode_ = mode; }
  Mode mode() const { return mode_; }
  void setHides(Hides hides);
  void setDelegate(Delegate* delegate) { delegate_ = delegate; }  // has to outlive the box (a screen and its child do)
  bool isOpen() const;
  void send(ControlEvent event) override;  // touched inside: opens the keyboard, even for a hidden box; outside: closes
  void draw(Canvas& canvas) override;
  void onExit() override;
  std::string shownText() const override;

 private:
  friend class Keyboard;
  std::string text_, placeholder_;
  Ref<NineSlice> background_;
  Ref<Label> label_, hint_;
  int maxLength_ = 0;
  Mode mode_ = Mode::Any;
  Hides hides_ = Hides::Nothing;
  Delegate* delegate_ = nullptr;
};

namespace keyboard {
EditBox* openFor();  // the box being typed into, or none
void type(std::string_view text);
void erase();    // the last sign
void confirm();  // return: ended, then returned
void dismiss();  // the same, by any other way
}  // namespace keyboard
