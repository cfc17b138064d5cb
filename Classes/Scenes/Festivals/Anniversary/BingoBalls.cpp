/*
 * Fits the list to the numbers and uncovers them one at a time. show() sets the numbers and how
 * many are visible; each revealNext() then adds one.
 */
#include "Scenes/Festivals/Anniversary/BingoBalls.h"

#include <algorithm>

#include "engine/base/text.h"
#include "engine/ui/layout.h"

namespace {

// Must match the lab_1 to lab_8 and ball_1 to ball_8 of the row's layout.
constexpr size_t kInRow = 8;

}  // namespace

void BingoBalls::show(std::vector<std::string> numbers, size_t revealed) {
  numbers_ = std::move(numbers);
  revealed_ = std::min(revealed, numbers_.size());
  // Rounds up: 17 numbers need (17 + 7) / 8 = 3 rows.
  const auto rows = static_cast<int>((numbers_.size() + kInRow - 1) / kInRow);
  while (list_.count() > rows) list_.removeLast();
  while (list_.count() < rows) list_.append(loadLayout("BingoNumItem1.json"));
  // Covers the unused places of the last row too, so that balls from earlier numbers are hidden.
  for (size_t i = 0; i < static_cast<size_t>(rows) * kInRow; ++i) showBall(i);
}

void BingoBalls::showBall(size_t index) {
  Widget& row = *list_.row(static_cast<int>(index / kInRow));
  // Index 10 is row 1, place 3, as places in the layout start at 1.
  const auto place = static_cast<int>(index % kInRow + 1);
  auto* number = row.get<PictureTextView>(formatted("lab_%d", place));
  if (index < numbers_.size()) number->setText(numbers_[index]);
  number->setVisible(index < revealed_);
  row.get(formatted("ball_%d", place))->setVisible(index < revealed_);
}

bool BingoBalls::revealNext() {
  // revealed_ is already raised when showBall() runs, so the ball passes its visibility test.
  if (revealed_ < numbers_.size()) showBall(revealed_++);
  return revealed_ < numbers_.size();
}
