/*
 * Implements two pops about words: one shows what was won, the other asks before words are handed
 * in. The first places its icons with placeOf(), which picks a grid by the number of icons, and
 * runs its callback through close(). The second fills one or two sides of a layout and calls yes_
 * only from its exchange button.
 */
#include "Scenes/Trades/Words/WordAwardPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Trades/Words/WordPieces.h"

// One or two icons stand on the middle line, three in one row, four to six in rows of three, and
// more in rows of five. For index 4 of 5, x is 130 + 83 * 1 = 213 and y is top - 81. For index 6
// of 8, x is 65 + 74 = 139. There, cards start 30 lower and have rows 96 apart instead of 81.
Vec WordAwardPop::placeOf(int index, int count, Size board, float title, Style style) {
  const float gap = style == Cards ? 15 : 0, raise = style == Cards ? -30 : 0;
  const auto at = [](float first, float step, int n) { return first + step * static_cast<float>(n); };
  const float line = board.height / 2 + 15, top = board.height - title - 110;
  if (count == 1) return {board.width / 2, line};
  if (count == 2) return {at(board.width / 2 - 50, 100, index), line};
  if (count == 3) return {at(130, 83, index), line};
  if (count <= 6) return {at(130, 83, index % 3), at(top, -81, index / 3)};
  return {at(65, 74, index % 5), at(top + raise, -81 - gap, index / 5)};
}

bool WordAwardPop::init() {
  constexpr float kIcon = 69;
  if (!setUp({.board = "emailpop002.png"})) return false;
  const Size size = board()->size();
  // Cards get an empty text, but the label is still made, since its height goes into placeOf()
  // below.
  auto* title = addText(style_ == Cards ? "" : texts::activity("abus_text1", remainNum_), 24, size.width / 2,
                        size.height - 55, 340, Align::Left);
  title->setAnchor(0.5f, 1);
  if (style_ == Cards) {
    auto* ribbon = board()->add(make<Sprite>("pop_title.png"), size.width / 2, size.height - 40);
    ribbon->setAnchor(0.5f, 1);
    ribbon->setScale(0.5f);
  }
  int index = 0;
  for (const auto& one : goods_) {
    const Ref<Node> icon = style_ == Cards ? Ref<Node>(wordCard(*one)) : Ref<Node>(goodsIcon(*one, {.counts = true}));
    if (!icon) continue;
    icon->setAnchor(0.5f, 0.5f);
    icon->setScale(kIcon / icon->width());
    // The index grows only for icons that were really made, so one that is missing leaves no gap
    // between the others.
    board()->add(icon, placeOf(index++, static_cast<int>(goods_.size()), size, title->height(), style_));
  }
  addOk({this, &Pop::close});
  return true;
}

// The OK button also ends here, so closed_ is handed on whichever way close() is reached.
void WordAwardPop::close() { closeThen(closed_); }

bool WordTradePop::init() {
  constexpr float kIcon = 92;
  if (!setUp({.board = ""})) return false;
  Widget& layout = *addLayout("AsianCupBusExchangeWord.json");
  dressWordPop(*this, layout);
  layout.get("duihuanBtn")->onTap(this, &WordTradePop::duihuanBtnClick);
  Widget& sides = *layout.get("panel_exchange");
  const auto fill = [&](const char* name, const GoodsVo& goods, bool isWord) {
    Widget* side = sides.get(name);
    side->get<ImageView>("image")->load("cr_bg2.png");
    const auto icon = goodsIcon(goods, {.counts = true});
    // Without an icon the side keeps its background and gets neither text nor picture.
    if (!icon) return;
    icon->setScale(kIcon / icon->width());
    side->get<TextView>("word")->setText(isWord ? wordName(goods.getGoodsId()) : icon->name());
    side->addNode(icon, 0, -6);
  };
  fill("right", *goods_, false);
  if (word_) {
    fill("left", *word_, true);
  } else {
    // Without a single word to show, the left side and "image3" disappear and the goods move to x
    // = 0.
    sides.get("image3")->setVisible(false);
    sides.get("left")->setVisible(false);
    sides.get("right")->setX(0);
  }
  return true;
}

void WordTradePop::duihuanBtnClick() {
  close();
  yes_();
}
