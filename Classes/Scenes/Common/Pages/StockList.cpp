/*
 * Lists goods with a picture for the empty case, and switches the buttons on the back bar between
 * browsing and selling. A button carries its mode as its tag, so the children themselves record
 * which mode they belong to.
 */
#include "Scenes/Common/Pages/StockList.h"

#include "Scenes/Common/Pages/BarLine.h"
#include "Util/Helpers/LayoutHelp.h"

// The picture is a child of the page, not of the list. show() needs it, so create the list here
// and not with make() alone.
StockList* StockList::on(Node& page, std::string_view layout, const Fill& fill, float freeBelow) {
  constexpr float kTitle = 65;
  const LayoutHelp& window = *LayoutHelp::getInstance();
  const float bottom = window.getMidLayoutBottom() + freeBelow;
  auto* list = page.add(make<StockList>(layout, fill), 10, bottom);
  list->setName("stock");
  list->setSize(page.width(), window.getMidLayoutTop() - kTitle - bottom);
  list->empty_ = page.add(make<Sprite>("emptylist.png"), page.width() / 2, page.height() * 3 / 4);
  list->empty_->setName("empty");
  list->empty_->setScale(0.5f);
  list->empty_->setVisible(false);
  return list;
}

void StockList::show(size_t count) {
  setCount(count);
  empty_->setVisible(count == 0);
}

void SaleButtons::addMiddle(Mode mode, std::string_view captionKey, const Tap& tap) {
  put(mode, GmControl::createTextButton(captionKey, tap), 320);
}

void SaleButtons::addRight(Mode mode, std::string_view captionPicture, const Tap& tap) {
  put(mode, GmControl::createImageButton(captionPicture, tap), 560);
}

// Comparing with the current mode lets buttons be added before or after setMode().
void SaleButtons::put(Mode mode, const Ref<ControlButton>& button, float x) {
  button->setVisible(mode == mode_);
  add(button, Vec{x, barButtonY()}, 0, mode);
}

void SaleButtons::setMode(Mode mode) {
  mode_ = mode;
  for (const Ref<Node>& button : children()) button->setVisible(button->tag() == mode);
}
