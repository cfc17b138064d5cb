/*
 * Keeps widgets in a row or column and places them only when needed. Inserting, removing or
 * resizing rows merely leaves the arrangement out of date; layOut() compares it with the widgets
 * at the next access or drawing and repairs it. Touches on rows pass through watchChild(), which
 * records the selected row and reports press and release.
 */
#include "engine/draw/canvas.h"
#include "engine/ui/scroll.h"

ListView::ListView() { overhang_ = 0; }

void ListView::insert(const Ref<Widget>& row, int index) {
  if (!row) return;
  // Rows that are gone must leave first, or the index would count them. It is then clamped: -1
  // inserts at the front, a large one at the end.
  forgetGone();
  laidOut_ = false;
  rows_.insert(rows_.begin() + std::clamp(index, 0, static_cast<int>(rows_.size())), Row{row, {}});
  addChild(row);
}

// Only detaches the widget. Its entry in rows_ goes at the next forgetGone(), which sees that the
// parent has changed.
void ListView::removeRow(int index) {
  if (Widget* gone = row(index)) gone->remove();
}

void ListView::removeAll() {
  ScrollView::removeAll();
  selected_ = -1;
}

Widget* ListView::row(int index) const {
  layOut();
  const bool inside = index >= 0 && index < static_cast<int>(rows_.size());
  return inside ? rows_[static_cast<size_t>(index)].widget.get() : nullptr;
}

int ListView::indexOf(const Widget* row) const {
  layOut();
  for (size_t i = 0; i < rows_.size(); ++i)
    if (rows_[i].widget == row) return static_cast<int>(i);
  return -1;
}

void ListView::setMargin(float margin) {
  if (margin != margin_) laidOut_ = false;
  margin_ = margin;
}

// Forgets the rows that were removed from the list.
void ListView::forgetGone() const {
  const Widget* holder = holding();
  if (std::erase_if(rows_, [&](const Row& row) { return row.widget->parent() != holder; }) > 0) laidOut_ = false;
}

// Rows can be removed or change their size at any time, so every access checks them all. They are placed again only if
// they or the list have changed.
void ListView::layOut() const {
  forgetGone();
  for (Row& row : rows_) {
    const Size size = row.widget->size();
    if (size == row.size) continue;
    row.size = size;
    laidOut_ = false;
  }
  const bool across = direction() == Direction::Horizontal;
  // There is one margin fewer than rows. Three rows of height 40 with margin 5 need 130, and in a
  // view no higher than that they get the lower edges 90, 45 and 0.
  float length = rows_.empty() ? 0 : margin_ * static_cast<float>(rows_.size() - 1);
  for (const Row& row : rows_) length += across ? row.size.width : row.size.height;
  const Size inner = across ? Size{std::max(length, width()), height()} : Size{width(), std::max(length, height())};
  // Rows side by side are centred vertically; rows below each other begin at the left.
  const auto placeOf = [&](const Row& row, float before) {
    // A position is where the anchor lies, so the anchor's distance from the corner is added to
    // the corner's place.
    const Vec anchor{row.widget->anchor().x * row.size.width, row.widget->anchor().y * row.size.height};
    return anchor +
           (across ? Vec{before, (height() - row.size.height) / 2} : Vec{0, inner.height - before - row.size.height});
  };
  const bool resized =
      !rows_.empty() && (holding()->size() != inner || rows_[0].widget->position().y != placeOf(rows_[0], 0).y);
  if (laidOut_ && !resized) return;
  laidOut_ = true;

  // Reading methods such as row() are const but have to see current places, hence the cast.
  const_cast<ListView&>(*this).setInnerSize(inner);
  float before = 0;
  for (const Row& row : rows_) {
    row.widget->setPosition(placeOf(row, before));
    before += (across ? row.size.width : row.size.height) + margin_;
  }
}

void ListView::visit(Canvas& canvas) {
  layOut();
  ScrollView::visit(canvas);
}

bool ListView::watchChild(const Touch& touch, TouchEvent event, Widget& child) {
  // A handler may drop the last other reference to the list, which is still used afterwards.
  const Ref<ListView> held(this);
  if (event == TouchEvent::Began) {
    selected_ = -1;
    // The selection is set before the event, so a handler can read it. A touch outside the rows
    // leaves -1, and its end then reports nothing.
    for (size_t i = 0; i < rows_.size(); ++i)
      if (child.isBelow(rows_[i].widget.get())) selected_ = static_cast<int>(i);
    if (selected_ >= 0) item_(this, ItemEvent::Press);
  } else if (event == TouchEvent::Ended && selected_ >= 0) {
    item_(this, ItemEvent::Release);
  }
  return ScrollView::watchChild(touch, event, child);
}
