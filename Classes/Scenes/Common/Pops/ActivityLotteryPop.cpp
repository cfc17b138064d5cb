#include "Scenes/Common/Pops/ActivityLotteryPop.h"

#include <algorithm>
#include <cmath>

#include "Base/StringHelp.h"

namespace {

std::string lotteryText(const char* key) { return StringHelp::get("lottery.xml", key); }

}  // namespace

ActivityLotteryPop* ActivityLotteryPop::showExpCards(const Call<Object*>& chosen, int most, int days) {
  auto* pop = Pop::show<ActivityLotteryPop>();
  if (!pop) return nullptr;
  pop->chosen_ = chosen;
  pop->maxNum_ = most;
  pop->extraNum_ = days;
  pop->setContent();
  return pop;
}

void ActivityLotteryPop::setContent() {
  const Size size = board()->size();
  const float middle = size.width / 2, row = size.height / 2;
  addText(lotteryText("title6"), 24, middle, size.height - 45);
  addText(lotteryText("tips7"), 20, middle, size.height - 92);
  slider_ = board()->add(make<Slider>("sale_slider_bkg_002.png", "sale_slider_bkg_001.png", "sale_slider_thumb.png"),
                         middle - 10, row);
  slider_->setAnchor(0.5f, 0.5f);
  slider_->setTouchPriority(buttonPriority());
  slider_->setName("number");
  slider_->setRange(static_cast<float>(selectNum_), static_cast<float>(maxNum_));
  slider_->on(ControlEvent::ValueChanged, this, &ActivityLotteryPop::sliderCallback);
  addText(std::to_string(selectNum_), 16, 36, row);
  addText(std::to_string(maxNum_), 16, size.width - 44, row);
  line_ = addText("", 20, middle, 110);
  sliderCallback();
  addButton("sale_ok_001bt.png", "sale_ok_002bt.png", size.width / 4, 60, {this, &ActivityLotteryPop::okBtnCallback})
      ->setName("ok");
  addButton("sale_cancel_001bt.png", "sale_cancel_002bt.png", size.width * 0.75f, 60, {this, &Pop::close})
      ->setName("cancel");
}

void ActivityLotteryPop::sliderCallback() {
  selectNum_ = std::min(static_cast<int>(std::ceil(slider_->value())), maxNum_);
  line_->setText(format(lotteryText("expCard_tip"), selectNum_, extraNum_));
}

void ActivityLotteryPop::okBtnCallback() {
  const Ref<Object> number = make<Box<int>>(selectNum_);
  chosen_(number.get());
  close();
}
