/*
 * Lays out shop windows in rows of three and draws each one as locked, vacant or filled. show
 * stores the windows and sets the row count; the row list then has createCell fill a row, which
 * passes each place to showWindow. Open windows finally go through the owner's callback, while a
 * tap on a lock is answered here.
 */
#include "Scenes/Grounds/FanShop/WindowRows.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/FanShop/ShopGoods.h"

namespace {

constexpr size_t kAcross = 3, kRowsWithoutWindows = 2;

}  // namespace

WindowRows* WindowRows::inPlaceOf(Widget& list, std::string_view layout, const Finish& finish) {
  list.setVisible(false);
  return list.parent()->add(make<WindowRows>(layout, list.size(), finish), Vec{list.box().x, list.box().y}, list.z());
}

WindowRows::WindowRows(std::string_view layout, Size view, const Finish& finish)
    : finish_(finish), rows_(add(make<RowList>(layout, RowList::Fill(this, &WindowRows::createCell)))) {
  rows_->setSize(view);
  rows_->setName("windows");
  // Gives the list its rows of locks until the owner passes real windows.
  show({});
}

void WindowRows::show(const ShopWindows& windows) {
  windows_.clear();
  for (auto [place, window] : windows) windows_.emplace_back(&window);
  // Rounds up to whole rows: 7 windows give (7 + 2) / 3 = 3. Without windows two rows of locks
  // appear.
  rows_->setCount(windows_.empty() ? kRowsWithoutWindows : (windows_.size() + kAcross - 1) / kAcross);
}

void WindowRows::createCell(Widget& row, size_t index) {
  for (size_t place = 0; place < kAcross; ++place) {
    // Row 2 starts at place 6. Places past the last window get a null reference, which showWindow
    // draws as a lock.
    const size_t at = index * kAcross + place;
    showWindow(*row.get(formatted("Panel_%d", place + 1)),
               at < windows_.size() ? windows_[at] : Ref<BallfanChuangkouVo>());
  }
  // The picture is left out in the last row, except when there are only one or two windows in all.
  const bool lonely = !windows_.empty() && windows_.size() < kAcross;
  row.get("Image_67")->setVisible(index + 1 < rows_->count() || lonely);
}

void WindowRows::showWindow(Widget& panel, const Ref<BallfanChuangkouVo>& window) {
  // A null window counts as locked, and so does any status other than filled, empty or arriving.
  const int status = window ? window->getCstatus() : BallfanChuangkouVo::kLocked;
  const bool filled = status == BallfanChuangkouVo::kFilled;
  const bool vacant = status == BallfanChuangkouVo::kEmpty || status == BallfanChuangkouVo::kArriving;
  for (const auto& [name, shown] :
       {std::pair{"goodsSuo", !filled && !vacant}, {"goodsAdd", vacant}, {"goodsshow", filled}}) {
    panel.get(name)->setVisible(shown);
    // Set on all three widgets each time, null included, so that a tap handler never finds the
    // window of an earlier fill.
    panel.get(name)->setUserObject(window);
  }
  panel.get("goodsSuo")->onTap(this, &WindowRows::suoBtnClick);
  panel.get("goodsinfo")->setVisible(filled || vacant);
  // Null windows leave here; the code below dereferences the window.
  if (!filled && !vacant) return;

  panel.get<Button>("goodsAdd")->load("clan_add.png", "clan_add.png", "clan_add.png");
  panel.get<ImageView>("goodsNamebg")->load("wp_img_pop_num.png");
  if (filled)
    showShopGoods(panel, *window, window->getGnum());
  else
    panel.get<ImageView>("goodsBg")->load(qualityLight(*window));
  // Runs last, so the callback can change what was set above.
  finish_(panel, *window);
}

void WindowRows::suoBtnClick(Widget* lock) {
  if (const auto window = windowOf(lock)) CommonTip::show(texts::ballfanStore("jiesuo", window->getClevel()));
}
