/*
 * Runs a ranking with tabs, where tabs with the same row layout share one list. chosen_ is the tab
 * marked on the buttons, requested_ the one an answer is checked against, and shown_ the one whose
 * ranks are on view. A tap changes chosen_ and calls onTab; an answer should pass accepts() before
 * show() fills the list of the chosen tab.
 */
#include "Scenes/Common/Boards/RankBoard.h"

#include <algorithm>

#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/base/text.h"
#include "engine/draw/sprite.h"
#include "engine/ui/layout.h"

RankBoard::RankBoard(const RankKind& kind, Size size, const Fill& fill) : kind_(kind) {
  setAnchor(0, 0);
  setSize(size);
  for (const RankKind::Tab& tab : kind.tabs) {
    // Finds the first tab with the same row layout, compared as text. The search cannot fail,
    // since a tab matches itself; in that case it is the first of its kind and gets a new list.
    const auto twin =
        std::ranges::find_if(kind.tabs, [&](const auto& other) { return std::string_view(other.row) == tab.row; });
    if (&*twin != &tab) {
      tabs_.push_back({tab.number, &rows(twin->number)});
      continue;
    }
    auto* list = add(make<RowList>(tab.row, fill));
    list->setName("ranks");
    list->setSize(size);
    // The margin makes up the difference: rows 100 apart with a layout 90 high need 10.
    if (kind.rowHeight > 0) list->setMargin(kind.rowHeight - loadLayout(tab.row)->height());
    tabs_.push_back({tab.number, list});
  }
  // Taken only after the loop, because push_back() can move the elements and leave pointers to
  // them dangling. The kind needs at least one tab.
  chosen_ = shown_ = requested_ = &tabs_.front();
  if (*kind.emptyPicture) {
    empty_ = add(make<Sprite>(kind.emptyPicture), size.middle());
    empty_->setName("empty");
    empty_->setVisible(false);
  }
}

void RankBoard::useWidgets(Widget& layout) {
  // The constructor adds one entry for each tab of the kind, so both vectors share their indexes.
  for (size_t i = 0; i < tabs_.size(); ++i) {
    if (!*kind_.tabs[i].button) continue;
    tabs_[i].button = layout.get<Button>(kind_.tabs[i].button);
    tabs_[i].button->setTag(tabs_[i].number);
    tabs_[i].button->onTap(this, &RankBoard::tapped);
  }
  if (*kind_.emptyWidget) {
    empty_ = layout.get(kind_.emptyWidget);
    empty_->setVisible(false);
  }
  choose(tab());
}

// An unknown number falls back to the first tab.
const RankBoard::Tab& RankBoard::tabOf(int number) const {
  const auto found = std::ranges::find(tabs_, number, &Tab::number);
  return found == tabs_.end() ? tabs_.front() : *found;
}

RowList& RankBoard::rows(int number) const { return *tabOf(number).rows; }

void RankBoard::choose(int number) {
  chosen_ = &tabOf(number);
  for (const Tab& tab : tabs_) {
    if (!tab.button) continue;
    const bool chosen = &tab == chosen_;
    // The chosen tab takes no touches, so a second tap does not request it again.
    tab.button->setTouchable(!chosen);
    if (kind_.look == RankKind::Dimmed)
      tab.button->setBright(!chosen);
    else
      tab.button->setHighlighted(chosen);
    if (kind_.chosenScale != 1) tab.button->get("name")->setScale(chosen ? kind_.chosenScale : 1);
  }
}

void RankBoard::tapped(Widget* button) {
  choose(button->tag());
  onTab(tab());
}

bool RankBoard::accepts(const BaseModel& answer) {
  // The player has changed tabs since the request: this answer is dropped, and onTab is called for
  // the tab chosen now.
  if (requested_ != chosen_) {
    onTab(tab());
    return false;
  }
  if (!CommonTip::showFailure(answer)) return true;
  if (!answer.isRepeatable()) choose(shownTab());  // otherwise the request is repeated, and its tab stays chosen
  return false;
}

void RankBoard::show(size_t count, std::optional<size_t> begin) {
  RowList& list = *chosen_->rows;
  // Showing the same tab again keeps its scroll position, unless its list was empty. The count has
  // to be read before the loop below changes it.
  const bool again = std::exchange(shown_, chosen_) == chosen_ && list.count() > 0;
  for (const Tab& tab : tabs_) {
    tab.rows->setVisible(tab.rows == &list);
    // Compares lists, not tabs, since a tab that shares the list would otherwise empty it.
    tab.rows->setCount(tab.rows == &list ? count : 0);
  }
  if (empty_) empty_->setVisible(count == 0);
  if (again) return;
  const float all = list.innerSize().height, hidden = all - list.height();
  const float above = begin && count ? all * static_cast<float>(*begin) / static_cast<float>(count) : 0;
  // Scrolls in percent of the hidden height: 100 rows with 10000 in all, a list 500 high and begin
  // 20 give 100 * 2000 / 9500, about 21. Near the end the value would pass 100 and is capped; if
  // everything fits, it is 0, which also avoids a division by zero.
  list.scrollTo(hidden > 0 ? std::min(100.0f, 100 * above / hidden) : 0);
}

void showPlace(Widget& row, int rank, const PlaceStyle& style) {
  constexpr int kMedals = 3;
  const bool hasMedal = rank >= 1 && rank <= kMedals;
  auto* medal = row.get<ImageView>(style.medal);
  medal->setVisible(hasMedal);
  if (hasMedal) medal->load(formatted(style.picture, rank));
  Widget* number = row.get(style.number);
  number->setVisible(!hasMedal);
  // The widget for the number may be of different types; one that takes no text is only shown or
  // hidden.
  if (auto* text = dynamic_cast<TextTarget*>(number)) text->setText(std::to_string(rank));
}
