/*
 * Builds the shared frame of the word pops and fills its list cell by cell. A derived pop calls
 * build() first, since that sets the layout and the list, and then addWord() once for each word.
 * The caller completes the returned cell with a tag, a tap handler and a count.
 */
#include "Scenes/Trades/Words/WordChoicePop.h"

#include "Base/Texts.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Trades/Words/WordPieces.h"
#include "Util/Helpers/LayoutHelp.h"

// On false, layout_ and list_ are still null, so the caller has to stop.
bool WordChoicePop::build(const char* title, const char* tip, bool showsTip) {
  if (!setUp({.board = ""})) return false;
  layout_ = addLayout("WorldPuzzleChoose.json");
  layout_->setAnchor(0.5f, 1);
  layout_->setPosition(width() / 2, LayoutHelp::getInstance()->getMidLayoutTop());
  dressWordPop(*this, *layout_, {"bigbg", "desbg", "titlebg", "closeButton"});
  layout_->get<ImageView>("title")->load(title);
  layout_->get<TextView>("lab_tip")->setText(texts::activity(tip));
  layout_->get("lab_tip")->setVisible(showsTip);
  list_ = layout_->get<ListView>("listview");
  list_->removeAll();
  return true;
}

Widget* WordChoicePop::addWord(int id) {
  constexpr int kAcross = 3;
  constexpr float kIcon = 92;
  // The fourth word finds count_ at 3, gets column 0 and so opens a second row.
  const int column = count_++ % kAcross;
  if (column == 0) {
    auto* row = list_->append(loadLayout("AsianCupBusChooseItem.json"));
    // The cells start hidden so that a last row with one or two words shows no empty ones.
    for (int i = 0; i < kAcross; ++i) row->get(formatted("Panel_%d", i))->setVisible(false);
  }
  Widget* cell = list_->row(list_->count() - 1)->get(formatted("Panel_%d", column));
  cell->setVisible(true);
  cell->setName(formatted("word %d", id));
  cell->get("selectImg")->setTouchable(false);  // the whole cell takes the touches
  cell->get("selectImg")->setVisible(false);
  // If there is no icon, the cell is still returned and can be chosen.
  if (const auto icon = goodsIcon(GoodsVo(goods::kItem, id))) {
    icon->setScale(kIcon / icon->width());
    cell->addNode(icon, 76, 79);
  }
  return cell;
}
