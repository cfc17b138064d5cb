/*
 * Provides the two pops of the flash sale. The first asks whether goods are to be bought at the
 * price set in them, and passes the answer on through the callbacks it was given. The second lists
 * the buyers of a finished rush with rank, name and time. Neither sends a request itself: the
 * caller does that before or after.
 */
#include "Scenes/Trades/FlashSale/FlashSalePops.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"
#include "engine/ui/scroll.h"

// ---- before a purchase

DoubleElevelBuyPop* DoubleElevelBuyPop::show(const std::string& title, const Ref<GoodsExVo>& goods,
                                             const PopCallback& ok, const PopCallback& cancel) {
  auto* pop = Pop::show<DoubleElevelBuyPop>();
  // The pop may not come up at all, so callers have to expect null.
  if (!pop) return nullptr;
  Node& board = *pop->board();
  const float middle = board.width() / 2;
  // The title is optional, and an empty one leaves its place free.
  if (!title.empty()) pop->Pop::addText(title, 24, middle, board.height() - 55);
  showGoods(board, goods, {.first = {middle, board.height() - 115}, .tappable = false});
  pop->Pop::addText(texts::activity("de_buy_something", goods->getPrice(), goods->getName()), 20, middle, 120);
  // The buttons lead to the pop's own methods, which run the caller's callback and then close. The
  // callbacks are stored below, before a tap can arrive.
  pop->addOkAndCancel({pop, &DoubleElevelBuyPop::okBtnCallback}, {pop, &DoubleElevelBuyPop::cancelBtnCallback});
  pop->ok_ = ok;
  pop->cancel_ = cancel;
  return pop;
}

// The callback is a member of the pop, so it has to run before close(), after which the pop should
// not be used.
void DoubleElevelBuyPop::okBtnCallback() {
  ok_();
  close();
}

void DoubleElevelBuyPop::cancelBtnCallback() {
  cancel_();
  close();
}

// ---- after a rush

DoubleElevenShouSuPop* DoubleElevenShouSuPop::show(const Dictionary<DoubleElevenShouSuVo>& buyers) {
  return Pop::show<DoubleElevenShouSuPop>(buyers);
}

bool DoubleElevenShouSuPop::init() {
  constexpr Size kRow{420, 50};
  setUp({.board = ""});
  Widget& root = *addLayout("DoubleElevenShouSuPop.json");
  for (const char* ground : {"img_bg", "img_list_bg"}) root.get<ImageView>(ground)->load("gl_panel3.png");
  auto* close = root.get<Button>("btn_close");
  close->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  close->onTap(this, &DoubleElevenShouSuPop::close);
  auto* list = root.get<ListView>("listView");
  // Rows appear in the order of the dictionary, and the rank is read from the record and not
  // counted here. An empty dictionary gives an empty list.
  for (auto [place, buyer] : buyers_) {
    auto* row = list->append(make<Panel>(kRow.width, kRow.height));
    const float middle = kRow.height / 2;
    addText<TextView>(*row, std::to_string(buyer.getRank()), {10, middle}, {.size = 18});
    keepClear(addText<TextView>(*row, Util::getStrBySid(buyer.getName(), buyer.getChannelId(), buyer.getSid()),
                                {35, middle}, {.size = 18}));
    // Anchor 1 lines up the times at their right end, 10 before the edge of the 420 wide row.
    addText<TextView>(*row, buyer.getTime(), {410, middle}, {.size = 18, .anchor = 1});
    row->add(make<ImageView>("awa_line2.png"), 200, 1)->setScale(0.9f, 1);
  }
  return true;
}
