/*
 * Lets the player pick a number and hands it to the opener. The step buttons, the typed text and
 * the opening value all end in setCount(), which stores the number, shows it and has the subclass
 * update the cost. Steps and typing are clamped before they get there.
 */
#include "Scenes/Common/Pops/CountPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/HoldRepeat.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

constexpr Vec kCountPlace{235, 189};

}  // namespace

bool CountPop::setUpCount(const Options& options) {
  if (!setUp({.board = ""})) return false;
  root_ = addLayout(options.layout);
  root_->get<ImageView>("img_bg")->load("commonpop.png");
  for (const Step& step : options.steps) {
    Widget* button = root_->get(step.button);
    // The tag carries the change, so numBtnCallback() can serve all step buttons.
    button->setTag(step.change);
    HoldRepeat::on(*button, {.tap = HoldKind::OnPress})->step = {this, &CountPop::numBtnCallback};
  }
  auto* confirm = root_->get<Button>("btn_duihuan");
  confirm->load("cp_dh_1t.png", "cp_dh_2t.png", "cp_dh_3t.png");
  confirm->onTap(this, &CountPop::duihuanBtnCallback);
  auto* cancel = root_->get<Button>("btn_close");
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");
  cancel->onTap(this, &Pop::close);

  // An invisible input field over the number. The number follows what the player types.
  auto* box = root_->addNode(make<EditBox>(Size{options.boxWidth, 40}, "EMPTY.png"), kCountPlace.x, kCountPlace.y);
  box->setAnchor(0.5f, 0.5f);
  box->setName("typed count");
  box->setFont(24, colors::white);
  box->setMode(EditBox::Mode::Number);
  box->setDelegate(this);
  box->setTouchPriority(buttonPriority());
  // Runs showCost() at once, so a subclass must have ready what that needs before it calls
  // setUpCount().
  setCount(1);
  return true;
}

void CountPop::editBoxBegan(EditBox* box) {
  // Out of the window while typing, so that only "lab_num" shows the number. editBoxReturned()
  // brings the field back.
  box->setX(-2000);
  box->setText(std::to_string(count_));
}

void CountPop::editBoxChanged(EditBox* box, const std::string&) {
  // Text without a number counts as 0 and so becomes 1. If most_ is 20, typing 35 gives 20.
  const int typed = box->number().value_or(0);
  setCount(typed <= 0 ? 1 : std::min(typed, most_));
}

void CountPop::editBoxReturned(EditBox* box) {
  editBoxChanged(box, box->text());
  box->setText("");
  box->setX(kCountPlace.x);
}

void CountPop::numBtnCallback(Widget* button) {
  // Added as long long, so that a large change can't overflow before the clamping. From 5, a
  // change of -10 gives -5, which becomes 1.
  const long long wanted = static_cast<long long>(count_) + button->tag();
  setCount(wanted > most_ ? most_ : static_cast<int>(std::max(wanted, 1LL)));
}

void CountPop::setCount(int count) {
  count_ = count;
  root_->get<TextView>("lab_num")->setText(count);
  showCost();
}

void CountPop::duihuanBtnCallback() {
  // Reached if most_ is 0: a step of +1 from 1 is then clamped to 0.
  if (count_ < 1) return void(CommonTip::show(texts::activity("rfg_input_tip")));
  chosen_(count_);
  close();
}
