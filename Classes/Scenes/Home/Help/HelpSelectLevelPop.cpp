/*
 * Hangs a list of choices below a button and hands the tapped entry to a callback. show() turns
 * the button's anchor point into world coordinates, from which init() places the background
 * picture and the list. The style picks the size, the wording and the order of the entries. The
 * constructor settles that order, so showRow() and choose() can use the same index.
 */
#include "Scenes/Home/Help/HelpSelectLevelPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "engine/ui/rows.h"

namespace {

// Indexed by Style, so the entries must keep the order of that enum.
constexpr struct {
  Size list;
  float backgroundScale, highlightScale;  // horizontal scales of the two pictures
  bool bounces = true;
} kHangingLists[] = {{{253, 160}, 0.92f, 1.03f},
                     {{116, 160}, 0.42f, 0.47f},
                     {{67, 160}, 0.25f, 0.27f},
                     {{116, 192}, 0.42f, 0.47f, false}};
constexpr float kBelowButton = 20, kListPictureHeight = 175;
constexpr size_t kRowsInView = 5;

}  // namespace

void HelpSelectLevelPop::show(Style style, const Node& button, int selectedId, std::vector<HelpChoice> entries,
                              const Chosen& chosen) {
  const Vec anchor = button.toWorld({button.width() * button.anchor().x, button.height() * button.anchor().y});
  Pop::show<HelpSelectLevelPop>(style, anchor, selectedId, std::move(entries), chosen);
}

std::string HelpSelectLevelPop::textOf(Style style, const HelpChoice& entry) {
  if (style == kCategories) return texts::newhelp("career_category", entry.id, entry.name);
  return style == kLevels ? texts::newhelp("career_level", entry.id) : entry.name;
}

HelpSelectLevelPop::HelpSelectLevelPop(Style style, Vec anchor, int selectedId, std::vector<HelpChoice> entries,
                                       const Chosen& chosen)
    : style_(style), anchor_(anchor), selectedId_(selectedId), entries_(std::move(entries)), chosen_(chosen) {
  if (style == kCategories) std::ranges::reverse(entries_);
}

bool HelpSelectLevelPop::init() {
  setUp({.board = "", .closesOutside = true});
  setOpacity(0);
  const auto& look = kHangingLists[style_];
  const Vec top = anchor_ - Vec{0, kBelowButton};
  setBoard(make<Sprite>("help_tableView_bg.png"));
  board()->setAnchor(0.5f, 1);
  board()->setPosition(top);
  // The picture is stretched to the list's height: 160 / 175 gives about 0.91, and 192 / 175 about
  // 1.10.
  board()->setScale(look.backgroundScale, look.list.height / kListPictureHeight);

  auto* rows =
      addWidgets(*this)->add(make<RowList>("helpChoice.json", RowList::Fill{this, &HelpSelectLevelPop::showRow}),
                             top - Vec{look.list.width / 2, look.list.height});
  rows->setName("choices");
  rows->setSize(look.list);
  // Five entries or fewer don't bounce and six do, except in kWideNames, whose look turns it off.
  rows->setBounces(look.bounces && entries_.size() > kRowsInView);
  rows->onRow(this, &HelpSelectLevelPop::choose);
  rows->setCount(entries_.size());
  return true;
}

void HelpSelectLevelPop::showRow(Widget& row, size_t index) {
  const auto& look = kHangingLists[style_];
  row.setSize(look.list.width, row.height());
  row.get("highlight")->setVisible(entries_[index].id == selectedId_);
  row.get("highlight")->setScale(look.highlightScale, 1);
  row.get<TextView>("words")->setText(textOf(style_, entries_[index]));
}

void HelpSelectLevelPop::choose(size_t index) {
  // The callback gets a reference into entries_, which belongs to this pop, so it runs before
  // close(). A receiver that keeps the choice must copy it.
  chosen_(entries_[index]);
  close();
}
