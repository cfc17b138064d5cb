/*
 * Lays out two pops. In the first, one packet or eight fly off through PacketOpening; opened()
 * then brings the panel's packets back and sets up a board on which the goods grow one after the
 * other. The second shows a list of goods in a row below a text.
 */
#include "Scenes/Festivals/RedPacket/RedOpenEffectLayer.h"

#include "Scenes/Common/Goods/GoodsIcon.h"
#include "engine/base/clock.h"
#include "engine/scene/actions.h"

bool RedOpenEffectLayer::init() {
  std::vector<Vec> places{from_};
  if (type_ == All) {
    places.clear();
    // Two rows of four around from_: i = 5 is column 1 of row 1, at -77 and -71 from it.
    for (int i = 0; i < 8; ++i)
      places.push_back(from_ + Vec{-230 + 153 * static_cast<float>(i % 4), 124 - 195 * static_cast<float>(i / 4)});
  }
  return PacketOpening::init() && fly({"redrebate_hongbao_01.png", 1, 2, "redOpenAnim"}, places);
}

void RedOpenEffectLayer::opened() {
  constexpr int kCaptions = 4;
  const bool all = type_ == All;
  notifications::post("ShowRedPanel");
  setBoard(make<Sprite>(all ? "redrebate_pop_02.png" : "redrebate_pop_01.png"));
  board()->setPosition(size().middle());
  const float middle = board()->width() / 2;
  board()->add(make<Sprite>(formatted("redrebate_zi_%02d.png", randomNumber(kCaptions) + 1)), middle, all ? 350 : 245);
  addOk({this, &Pop::close}, {middle, 48});
  int number = 0;
  for (const Ref<GoodsVo>& award : awards_) {
    // Counted even when no icon is made, so the others keep their places and delays: in the full
    // opening, place 5 is at 193, 143 and grows after 1.1 seconds.
    const int place = number++;
    const Ref<TapItem> icon = goodsIcon(*award, {.counts = true, .over = "0-0"});
    if (!icon) continue;
    const Vec inRow{86 + 107 * static_cast<float>(place % 4), 253 - 110 * static_cast<float>(place / 4)};
    board()->add(icon, all ? inRow : board()->size().middle() - Vec{0, 5});
    icon->setScale(0);
    icon->run(act::sequence({act::delay(0.1f + 0.2f * static_cast<float>(place)), act::scaleTo(0.2f, 1)}));
  }
}

namespace {

void greyOut(Node& node) {
  node.setGrey(true);
  for (const Ref<Node>& child : node.children()) greyOut(*child);
}

}  // namespace

bool RedUserAwardPop::init() {
  if (!setUp({.board = "redrebate_pop_03.png", .closesOutside = true})) return false;
  if (goods_.empty()) return true;
  auto* text = board()->add(make<Label>(text_, 21.0f, Size{420, 0}), 30, 355);
  text->setAnchor(0, 1);
  // Goods are set from right to left around 245: three of them stand at 385, 245 and 105.
  float x = 175 + 70 * static_cast<float>(goods_.size());
  for (const Ref<GoodsVo>& one : goods_) {
    if (const Ref<TapItem> icon =
            goodsIcon(*one, {.counts = true, .tells = true, .priority = buttonPriority(), .over = "2"})) {
      board()->add(icon, x, 95);
      if (one->getGoodsNum() < 1) greyOut(*icon);
    }
    x -= 140;
  }
  return true;
}
