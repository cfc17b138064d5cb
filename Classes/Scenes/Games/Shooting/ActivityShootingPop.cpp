/*
 * Shows the goods won by shooting and asks how to go on. The difficulty decides the answers and
 * prices: the easy one also offers ten shots. Buttons and the back key all end in answer(), which
 * passes the choice to the callback and closes the pop.
 */
#include "Scenes/Games/Shooting/ActivityShootingPop.h"

#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"

namespace {

constexpr int kEasy = 1, kHard = 3;

void addPrice(Node& board, long long price, Currency currency, float x) {
  auto* label = board.add(make<LabelCoin>(std::to_string(price), 20.0f, currency));
  label->setColor(colors::white);
  label->setPosition(x - label->width() / 2, 45);
}

}  // namespace

bool ActivityShootingPop::init() {
  constexpr size_t kTenShots = 10;
  if (!setUp({.board = "emailpop002.png"})) return false;
  const auto [width, height] = board()->size();
  board()->add(make<Sprite>("pop_title.png"), width / 2, height - 70)->setScale(0.5f);
  addPrices();
  GoodsRow row{.width = 69, .tappable = false};
  // The number of goods decides the layout, not the difficulty. Ten goods stand in lines of five,
  // at 70, 144 and so on up to 366; fewer are centred in one row.
  if (goods_.size() == kTenShots) {
    row.first = {70, height / 2 + 47};
    row.step = 74;
    row.across = 5;
    row.down = 81;
  } else {
    row.first = {width / 2, height / 2};
    row.step = 69;
    row.centred = true;
  }
  showGoods(*board(), goods_, row);
  const float middle = width / 2;
  // Three buttons stand 150 apart, two stand 105 to either side of the middle. addPrices() follows
  // these places, so change both together.
  addAnswer(1, type_ == kEasy ? middle - 150 : middle - 105, Cards);
  addAnswer(2, type_ == kEasy ? middle : middle + 105, Again);
  if (type_ == kEasy) addAnswer(3, middle + 150, Ten);
  return true;
}

void ActivityShootingPop::addPrices() {
  const float middle = board()->width() / 2;
  // With full luck the hard shot shows a picture in place of its price in diamonds.
  if (type_ == kHard && isLuckFull_) {
    board()->add(make<Sprite>("MenShen_GaoJi_Cost_1.png"), middle + 105, 45)->setScale(0.7f);
  } else if (type_ == kEasy) {
    addPrice(*board(), price_, Currency::Coin, middle);
    // 10LL makes the product a long long, so a high price cannot overflow an int.
    addPrice(*board(), 10LL * price_, Currency::Coin, middle + 150);
  } else {
    addPrice(*board(), price_, Currency::Diamond, middle + 115);
  }
}

void ActivityShootingPop::addAnswer(int picture, float x, Answer answer) {
  auto* button = addButton(formatted("ms_btn%d_1t.png", picture), formatted("ms_btn%d_2t.png", picture), x, 85,
                           {this, &ActivityShootingPop::answered});
  // The tag carries the choice to answered(), which sees only the button.
  button->setTag(answer);
  button->setName(answer == Cards ? "cards" : answer == Again ? "again" : "ten shots");
}

bool ActivityShootingPop::backKey() {
  // The back key counts as a choice too, so the callback is not left without an answer.
  answer(Cards);
  return true;
}

void ActivityShootingPop::answered(Control* button) { answer(button->tag()); }

void ActivityShootingPop::answer(int answer) {
  // Keeps the pop alive until close(), even if the callback drops the last other reference to it.
  const Ref<ActivityShootingPop> held(this);
  callback_(answer);
  close();
}
