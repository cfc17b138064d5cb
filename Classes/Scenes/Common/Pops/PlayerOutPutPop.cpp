/*
 * Shows a title above a numbered list, on a frame that grows with the text. numbered() turns the
 * entries into lines, and init() measures the result before it sizes the frame.
 */
#include "Scenes/Common/Pops/PlayerOutPutPop.h"

#include "Base/Texts.h"

#include <algorithm>

namespace {

constexpr float kWidest = 540, kMargin = 60;

std::string numbered(std::string_view text) {
  const std::string divider = texts::card("pattern");
  std::string list;
  for (int number = 1;; ++number) {
    // An empty divider would be found at 0 again and again, so the whole text then counts as one
    // entry. If the divider were "|", "a|b" would give "1.a" and "2.b".
    const size_t end = divider.empty() ? text.npos : text.find(divider);
    list += formatted("%d.%s\n", number, text.substr(0, end));
    if (end == text.npos) return list;
    text.remove_prefix(end + divider.size());
  }
}

}  // namespace

PlayerOutPutPop* PlayerOutPutPop::show(const std::string& title, const std::string& text) {
  return Pop::show<PlayerOutPutPop>(title, text);
}

bool PlayerOutPutPop::init() {
  setUp({.board = "", .closesOutside = true});
  setOpacity(0);
  auto frame = make<NineSlice>("cpinfo.png");
  if (!text_.empty()) {
    auto list = make<Label>(numbered(text_), 20.0f);
    // Made without a width first, to learn its natural one; only longer lines are wrapped, at 540.
    if (list->width() > kWidest) list = make<Label>(numbered(text_), 20.0f, Size{kWidest, 0}, Align::Left);
    frame->setSize(std::max(frame->width(), list->width() + kMargin),
                   std::max(frame->height(), list->height() + kMargin));
    frame->add(list, frame->size().middle())->setAnchor(0.5f, 0.5f);
  }
  frame->add(make<Label>(title_, 20.0f), frame->width() / 2, frame->height() - 20)->setAnchor(0.5f, 0.5f);
  setBoard(frame);
  return true;
}
