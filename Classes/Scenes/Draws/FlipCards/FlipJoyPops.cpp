/*
 * Shows won goods in a pop whose board and OK button are made in init(), so the contents can be
 * laid out on that board afterwards. show() and showWithType() use the layout of setGetContent(),
 * which picks places by the number of goods. showProperty() hands its goods to setContent()
 * instead and puts the pop over a given screen. The other pop is one picture with a close button.
 */
#include "Scenes/Draws/FlipCards/FlipJoyPops.h"

#include "Scenes/Common/Goods/GoodsRow.h"

bool FlipJoyGetPop::init() {
  if (!setUp({.board = "fj_award_get_bg.png"})) return false;
  addOk({this, &Pop::close}, {board()->width() / 2, 50});
  return true;
}

FlipJoyGetPop* FlipJoyGetPop::show(const std::string& text, const GoodsList& goods, const Call<>& done) {
  auto* pop = Pop::show<FlipJoyGetPop>();
  if (!pop) return nullptr;
  pop->whenClosed(done);
  pop->setGetContent(text, goods);
  return pop;
}

FlipJoyGetPop* FlipJoyGetPop::showWithType(const GoodsList& goods, int type) {
  constexpr int kEgg = 9;
  auto* pop = show("", goods);
  if (pop && type == kEgg) pop->hatch();
  return pop;
}

FlipJoyGetPop* FlipJoyGetPop::showProperty(const std::string& text, const GoodsList& goods, Node* screen,
                                           bool tapForInfo) {
  auto* pop = Pop::overScreen(screen, make<FlipJoyGetPop>());
  if (pop) pop->setContent(text, goods, tapForInfo);
  return pop;
}

void FlipJoyGetPop::setGetContent(const std::string& text, const GoodsList& goods) {
  constexpr float kSide = 69, kFew = 3, kSome = 6;
  const Size size = board()->size();
  if (text.empty()) {
    auto* title = board()->add(make<Sprite>("pop_title.png"), size.width / 2, size.height - 20);
    title->setAnchor(0.5f, 1);
    title->setScale(0.5f);
  } else {
    addText("  " + text, 24, size.width / 2, size.height - 20, 500)->setAnchor(0.5f, 1);
  }
  const auto count = static_cast<float>(goods.size());
  if (count > kFew) board()->find("ok")->setY(40);
  GoodsRow row{.first = size.middle() + Vec{0, 15}, .width = kSide, .step = 83, .tappable = false};
  // Up to three goods stand in one line at the middle; more start near the top, three across, or
  // five across from seven goods on. Seven goods take x = 68, 142, 216, 290 and 364, then two more
  // 81 lower.
  if (count > kFew) {
    row.first = {count > kSome ? 68.0f : 135.0f, size.height - 110};
    row.step = count > kSome ? 74 : 83;
    row.across = count > kSome ? 5 : 3;
    row.down = 81;
  } else if (count > 2) {
    row.first.x = 135;
  } else if (count > 1) {
    // Two goods sit 50 to each side of the middle.
    row.first.x -= 50;
    row.step = 100;
  }
  showGoods(*board(), goods, row);
  reveal();
}

bool FlipJoyAwardPop::init() {
  if (!setUp({.board = ""})) return false;
  auto* picture = addWidgets(*this)->add(make<ImageView>("fj_award_pop_bg.png"), size().middle());
  auto* close = picture->add(make<Button>("fl_close_btn_1t.png", "fl_close_btn_2t.png", "fl_close_btn_1t.png"),
                             picture->width() / 2 - 3, picture->height() / 2 - 5);
  close->setName("close");
  close->onTap(this, &Pop::close);
  return true;
}
