#pragma once
#include <functional>
#include <optional>

#include "engine/ui/editbox.h"
#include "engine/ui/widgets.h"

// Lets the player change a number from 0 upwards, in a widget with the parts "sub", "add" and "lab". He can tap the two
// buttons, or type the number.
//   count_ = HelpCounter::on(*block.get("con4"), pop().buttonPriority(),
//                            [this] { return HelpCounter::Limit{owned_}; }, [this](int count) { count_ = count; });
class HelpCounter : public Node, private EditBox::Delegate {
 public:
  struct Limit {
    int most;
    const char *tooMany = "trainTip1", *tooFew = "trainTip2";  // keys of the messages after a step beyond the limits
  };
  using Limits = std::function<std::optional<Limit>()>;  // nullopt: the number can't be changed now
  using Changed = std::function<void(int)>;

  static HelpCounter* on(Widget& row, int touchPriority, Limits limits, Changed changed);
  HelpCounter(Widget& row, int touchPriority, Limits limits, Changed changed);

  void show(int count) { label_->setText(count); }
  void setTypable(bool typable) { box_->setEnabled(typable); }

 private:
  void decrease() { step(-1); }
  void increase() { step(1); }
  void step(int by);
  void take(long long wanted, const Limit& limit);
  void editBoxBegan(EditBox*) override;
  void editBoxChanged(EditBox*, const std::string& text) override;
  void editBoxReturned(EditBox*) override;

  const Limits limits_;
  const Changed changed_;
  TextView* label_;
  EditBox* box_;
};
