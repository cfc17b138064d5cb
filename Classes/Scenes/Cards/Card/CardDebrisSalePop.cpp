/*
 * Asks how many pieces of a fragment to sell, starting with all of them. The slider and the entry
 * both lead to setCount(), which holds the number and writes it into the entry. Both cap it at
 * most_, and onOk() passes it on with the fragment's id.
 */
#include "Scenes/Cards/Card/CardDebrisSalePop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/SmallControls.h"
#include "Scenes/Common/Pops/TypedCount.h"

CardDebrisSalePop::CardDebrisSalePop(const ConfigDebrisItem& item, std::string hint, const Call<int, int>& sell)
    : name_(item.debrisVo.getName()),
      hint_(std::move(hint)),
      sell_(sell),
      id_(item.debrisVo.getId()),
      most_(std::max(item.getDebrisNum(), 0)) {}

bool CardDebrisSalePop::init() {
  if (!setUp({.board = "sale_panel_001.png"})) return false;
  const Size size = board()->size();
  addText(name_ + texts::reinforce("suipian"), 24, size.width / 2, size.height - 45, 0);
  addText(hint_, 20, size.width / 2, size.height - 85, 0);
  addEntry(115);
  addSlider(size.height / 2 + 20);
  // Writes into entry_, so addEntry() has to come first.
  setCount(most_);
  addButton("sale_ok_001bt.png", "sale_ok_002bt.png", size.width / 4, 60, {this, &CardDebrisSalePop::onOk})
      ->setName("ok");
  addButton("sale_cancel_001bt.png", "sale_cancel_002bt.png", size.width * 0.75f, 60, {this, &Pop::close})
      ->setName("cancel");
  return true;
}

void CardDebrisSalePop::addSlider(float y) {
  slider_ = board()->add(make<Slider>("sale_slider_bkg_002.png", "sale_slider_bkg_001.png", "sale_slider_thumb.png"),
                         board()->width() / 2 - 10, y);
  slider_->setAnchor(0.5f, 0.5f);
  slider_->setName("number");
  slider_->setTouchPriority(buttonPriority());
  slider_->setRange(0, static_cast<float>(most_));
  slider_->setValue(static_cast<float>(most_));
  // Registered after the starting value, so that setting it up does not call onSlider().
  slider_->on(ControlEvent::ValueChanged, this, &CardDebrisSalePop::onSlider);
  addText("0", 16, 36, y, 0);
  addText(std::to_string(most_), 16, board()->width() - 44, y, 0);
}

void CardDebrisSalePop::addEntry(float y) {
  const Label* verb = addText(texts::reinforce("cardDebrisSaleTips2"), 20, 168, y, 0);
  // The entry begins 8 units after the verb, whatever its width in the language shown: 40 less
  // half of 64.
  entry_ = board()->add(make<EditBox>(Size{64, 32}, "sale_input002.9.png"), 168 + verb->width() / 2 + 40, y);
  entry_->setAnchor(0.5f, 0.5f);
  entry_->setName("typed number");
  entry_->setFont(16, colors::white);
  entry_->setMode(EditBox::Mode::Number);
  entry_->setTouchPriority(buttonPriority());
  entry_->setDelegate(this);
  addText(texts::reinforce("cardDebrisSaleTips3"), 20, 281, y, 0);
  auto* keypad = board()->add(make<GmTouchSprite>("sale_key001.png"), 314, y);
  keypad->setName("keyboard");
  keypad->setTouchPriority(buttonPriority());
  keypad->onTap(this, &CardDebrisSalePop::onKeypad);
}

void CardDebrisSalePop::setCount(int count) {
  count_ = count;
  entry_->setText(std::to_string(count));
}

// A float can round a large stock up, 16,777,219 to 16,777,220 for example, so the value is capped
// before the fraction is cut off.
void CardDebrisSalePop::onSlider() { setCount(static_cast<int>(std::min<double>(slider_->value(), most_))); }

void CardDebrisSalePop::editBoxReturned(EditBox* box) {
  // Text that gives no number counts as 0.
  const int count = std::min(typedCount(*box).value_or(0), most_);
  slider_->setValue(static_cast<float>(count));
  setCount(count);  // after the slider, whose value is not exact for large numbers
}

void CardDebrisSalePop::onOk() {
  // With 0 chosen nothing is sold and the pop stays open.
  if (count_ < 1) return;
  sell_(id_, count_);
  close();
}
