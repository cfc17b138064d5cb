/*
 * Lists bands of prizes in rows of equal height. show() stores the bands before it sets the number
 * of rows, because showRow() reads them by index, and then returns to the top.
 */
#include "Scenes/Common/Boards/PrizeList.h"

#include "engine/base/text.h"

namespace {

// A title of its own wins. Otherwise 4 to 10 gives "4-10", and 4 with a last rank of 4 or 0 gives
// "4"; a first rank below 1 leaves the title empty.
std::string titleOf(const PrizeBand& band) {
  if (!band.title.empty() || band.from < 1) return band.title;
  return band.to > band.from ? formatted("%d-%d", band.from, band.to) : std::to_string(band.from);
}

}  // namespace

PrizeList::PrizeList(Size size, const PrizeKind& kind) : MixedRowList(size), kind_(kind) {
  setFill({this, &PrizeList::showRow});
}

void PrizeList::show(std::vector<PrizeBand> bands) {
  bands_ = std::move(bands);
  setRows(bands_.size(), kind_.height);
  scrollToTop();
}

void PrizeList::showRow(Widget& line, size_t index) {
  const PrizeBand& band = bands_[index];
  auto* row = line.add(make<ImageView>(kind_.background), kind_.left, 0);
  row->setAnchor(0, 0);
  // A picture takes precedence over a title in words.
  if (!band.titlePicture.empty())
    row->add(make<ImageView>(band.titlePicture), kind_.title)->setAnchor(0, 0.5f);
  else if (kind_.titleMiddle != 0)
    row->add(make<TextView>(titleOf(band), kind_.fontSize), kind_.titleMiddle, kind_.title.y);
  else
    row->add(make<TextView>(titleOf(band), kind_.fontSize), kind_.title)->setAnchor(0, 0.5f);
  // A copy, so the shift for a picture (x 56 becomes 156 by default) applies to this row and does
  // not add up in kind_.
  GoodsRow goods = kind_.goods;
  if (!band.picture.empty()) {
    row->add(make<ImageView>(band.picture), kind_.picture)->setScale(kind_.pictureScale);
    goods.first.x += kind_.pictureRoom;
  }
  showGoods(*row, band.goods, goods);
}
