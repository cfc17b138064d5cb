/*
 * Holds the contents of a square or card on one board sprite. Pictures are layers of the board and
 * marks are children of a layer; setOpacity() and greyBoard() walk exactly these two levels.
 */
#include "Scenes/Common/Cards/BoardItem.h"

#include "Scenes/Common/Labels/Fit.h"

#include <algorithm>

#include "engine/base/text.h"

BoardItem::BoardItem(std::string_view board, const TouchOptions& options) : board_(add(make<Sprite>(board))) {
  board_->setAnchor(0, 0);
  setSize(board_->size());
  setTouchOptions(options);
}

// Removes the layers, so pointers from put() or part() end here. The item counts as empty until
// setFilled() is called.
void BoardItem::clearBoard() {
  board_->removeAll();
  empty_ = true;
}

Sprite* BoardItem::put(std::string_view picture, int tag, int z) {
  return board_->add(make<Sprite>(picture), board_->size().middle(), z, tag);
}

Sprite* BoardItem::putHead(std::string_view picture, float margin) {
  Sprite* head = put(picture);
  // At width 100 and margin 8 the scale is 0.92, for a picture as wide as the board. The check
  // avoids a division by zero.
  if (width() > 0) head->setScale((width() - margin) / width());
  return head;
}

void BoardItem::addCorner(Node& on, const char* text, int number) {
  if (number < 1) return;
  auto label = make<Label>(formatted(text, number), 22.0f);
  label->setAnchor(0.5f, 0.5f);
  on.add(label, on.width() - label->width() / 2 - 5, on.height() - label->height() / 2 - 2);
}

// The plate gets wider with its text, up to the width of the picture; longer texts get smaller.
void BoardItem::addCount(Node& on, const std::string& text, float drop) {
  constexpr float kEdge = 2, kMargin = 8;
  auto label = make<Label>(text, 22.0f, Color{255, 170, 0});
  auto plate = make<NineSlice>("num_mask.png");
  const float room = on.width() - 2 * kEdge;
  // On a picture 100 wide there is room for 96: a text of 60 asks for 76, while one of 120 asks
  // for 136, gets 96 and is shrunk to 80.
  const float width = std::min(std::max(plate->naturalSize().width, label->width() + 2 * kMargin), room);
  plate->setSize(width, plate->naturalSize().height);
  plate->setAnchor(1, 1);
  on.add(plate, on.width() - kEdge, on.height() - kEdge - drop);
  label->setAnchor(1, 0.5f);
  shrinkToWidth(*label, width - 2 * kMargin);
  plate->add(label, width - kMargin, plate->height() / 2);
}

void BoardItem::setOpacity(int opacity) {
  board_->setOpacity(opacity);
  for (const Ref<Node>& layer : board_->children()) {
    layer->setOpacity(opacity);
    for (const Ref<Node>& mark : layer->children()) mark->setOpacity(opacity);
  }
}

void BoardItem::greyBoard(bool grey) {
  const auto shade = [grey](Node& node) {
    if (!as<AtlasLabel>(&node)) node.setGrey(grey);
  };
  for (const Ref<Node>& layer : board_->children()) {
    shade(*layer);
    for (const Ref<Node>& mark : layer->children()) shade(*mark);
  }
}
