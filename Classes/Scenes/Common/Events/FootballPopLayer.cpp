/*
 * Fills one kind of pop with three different contents. Each static function opens the pop without
 * a board, then gives it one and adds the content, so the board has to be set before anything is
 * placed on it. Prizes and equipment go into a scrolling list that asks for its rows by index; the
 * rows are built from prizes_ and items_, which therefore have to stay unchanged while the list is
 * in use. The goods of a single shot are laid out directly on a board that is sized to fit them.
 */
#include "Scenes/Common/Events/FootballPopLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pages/MixedRowList.h"

namespace {

constexpr Size kList{515, 400};
constexpr Vec kListPlace{25, 90};
constexpr size_t kPrizesAcross = 4, kPiecesAcross = 3;

// Rounds up, so that an incomplete last line counts: 9 prizes with 4 across give (9 + 3) / 4 = 3
// lines, and 0 give 0.
size_t linesOf(size_t count, size_t across) { return (count + across - 1) / across; }

}  // namespace

FootballPopLayer* FootballPopLayer::open(Node* screen) { return Pop::overScreen(screen, make<FootballPopLayer>()); }

FootballPopLayer* FootballPopLayer::show(const Dictionary<FootballPrizeVo>& prizes, Title title, Node* screen) {
  auto* pop = open(screen);
  if (!pop) return nullptr;
  pop->addFrame(title == Trials ? "Trials_tit.png" : "WriteLegend_popTitle.png");
  pop->addPrizes(prizes);
  return pop;
}

FootballPopLayer* FootballPopLayer::showProperty(const std::string& title, const GoodsList& goods, Node* screen,
                                                 bool tapForInfo) {
  auto* pop = open(screen);
  if (pop) pop->addGoods(title, goods, tapForInfo);
  return pop;
}

FootballPopLayer* FootballPopLayer::showEquipUpgrade(const std::vector<Ref<ConfigEquipItem>>& items, Node* screen) {
  auto* pop = open(screen);
  if (!pop) return nullptr;
  pop->addFrame("equipUpgrade_popTitle.png");
  pop->addEquipment(items);
  return pop;
}

// The frame is 771 high, of which 546 can stretch, so the fixed edges take 225. At a height of 625
// this leaves 400 for the middle, which is the height of kList.
void FootballPopLayer::addFrame(const char* title) {
  const auto board = make<NineSlice>("fa_cup_pop.png", Rect{0, 0, 561, 771}, Rect{35, 135, 491, 546});
  board->setSize(561, 625);
  setBoard(board);
  board->add(make<Sprite>(title), board->width() / 2, board->height() - 65);
  addOk({this, &Pop::close}, {board->width() / 2, 40});
}

// Flattens the prizes: each goods entry of a place becomes one cell, with the number left and the
// VIP level of its place. The list can then find a cell by its row and column alone.
void FootballPopLayer::addPrizes(const Dictionary<FootballPrizeVo>& prizes) {
  for (auto [place, prize] : prizes)
    for (auto [number, goods] : prize.propDic) prizes_.push_back({Ref(&goods), prize.getPrizeNum(), prize.getVip()});
  addWidgets(*board())
      ->add(make<MixedRowList>(kList, MixedRowList::Fill(this, &FootballPopLayer::showPrizes)), kListPlace)
      ->setRows(linesOf(prizes_.size(), kPrizesAcross), 119);
}

// Row "index" starts at prize index * 4. With 9 prizes, row 2 starts at prize 8 and stops after
// one cell.
void FootballPopLayer::showPrizes(Widget& row, size_t index) {
  for (size_t i = 0; i < kPrizesAcross && index * kPrizesAcross + i < prizes_.size(); ++i)
    showPrize(row, prizes_[index * kPrizesAcross + i], {82 + 116 * static_cast<float>(i), row.height() - 60});
}

void FootballPopLayer::showPrize(Node& row, const Prize& prize, Vec place) {
  auto* slot = row.add(make<Node>(), place);
  const std::vector<TapItem*> icons = showGoods(*slot, prize.goods, {.width = 69, .origin = "2"});
  if (icons.empty()) return;
  TapItem& icon = *icons.front();
  if (prize.vip > 0) icon.add(make<Sprite>(formatted("rfg_vip%d.png", prize.vip)), 20, 84);
  // A negative number means that no count is shown. Zero shows the count and also greys the icon
  // and puts a sign over it.
  if (prize.left >= 0) {
    auto* left = slot->add(make<Label>(texts::activity("SurplusNum", prize.left), 18.0f));
    left->setPosition(0, -35 - left->height() / 2);
  }
  if (prize.left != 0) return;
  icon.setColor({181, 181, 181});
  auto* none = icon.add(make<Sprite>("luckyTree_ZW.png"), icon.size().middle());
  scaleToWidth(*none, 90);
}

void FootballPopLayer::addGoods(const std::string& title, const GoodsList& goods, bool tapForInfo) {
  const auto board = make<NineSlice>("emailpop002.png", Rect{0, 0, 438, 384}, Rect{15, 30, 408, 259});
  board->setSize(438, 384);
  const auto caption = make<Label>("  " + title, 22.0f, Size{400, 0}, Align::Left);
  const size_t count = goods.size();
  // The height of the caption depends on how its text wraps, so it is measured before the board
  // gets its size.
  const float text = caption->height();
  if (count > 0) {
    // Height for the lines after the first. Up to 6 goods stand 3 across, more stand 5 across: 5
    // goods add 83, 7 add 82 * (6 / 5) = 82, and 11 add 82 * 2 = 164. The division has to stay one
    // of integers.
    const float further = count <= 3 ? 0 : count <= 6 ? 83 : 82 * static_cast<float>((count - 1) / 5);
    board->setSize(480, text + 227 + further);
  }
  setBoard(board);
  addOk({this, &Pop::close}, {board->width() / 2, 50});
  board->add(caption, board->size().middle());
  if (count == 0) return;
  caption->setAnchor(0.5f, 1);
  caption->setPosition(board->width() / 2, board->height() - 40);
  // Keeps the lines centred on the board, whose middle is 240: two goods stand at 190 and 290,
  // three at 141, 240 and 339, and five across at 92, 166, 240, 314 and 388. A change of a step
  // below needs a new start here.
  const float middle = board->width() / 2, x = count == 1 ? middle : count == 2 ? middle - 50 : count <= 6 ? 141 : 92;
  showGoods(*board, goods,
            {.first = {x, board->height() - 95 - text},
             .width = 69,
             .step = count == 2   ? 100.0f
                     : count <= 6 ? 99.0f
                                  : 74.0f,
             .across = count <= 6 ? 3u : 5u,
             .down = 81,
             .tappable = tapForInfo,
             .origin = "2"});
  reveal();
}

void FootballPopLayer::addEquipment(const std::vector<Ref<ConfigEquipItem>>& items) {
  items_ = items;
  addWidgets(*board())
      ->add(make<MixedRowList>(kList, MixedRowList::Fill(this, &FootballPopLayer::showPieces)), kListPlace)
      ->setRows(linesOf(items_.size(), kPiecesAcross), 160);
}

void FootballPopLayer::showPieces(Widget& row, size_t index) {
  for (size_t i = 0; i < kPiecesAcross && index * kPiecesAcross + i < items_.size(); ++i) {
    const Ref<ConfigEquipItem>& item = items_[index * kPiecesAcross + i];
    const Vec place{91 + 167 * static_cast<float>(i), 80};
    // The list holds references, so this sets the level in the caller's record too.
    item->equipVo.setLevel(0);
    auto* piece = row.add(make<EquipSmallItem>(), place);
    piece->setShowRemould(false);
    piece->setConfigData(item, true);
    scaleToWidth(*piece, 102);
    auto* name = row.add(make<Label>(item->equipVo.getName(), 18.0f), place);
    // Puts the upper edge of the name 61 below the middle of the piece, however many lines the
    // name takes.
    name->setY(place.y - 61 - name->height() / 2);
  }
}
