/*
 * Shows the figures of one board in a pop. show opens the pop, whose init builds the layout, and
 * then fills it from the board it is given, without a request of its own.
 */
#include "Scenes/Grounds/FanShop/BallfanShopInfo.h"

#include <algorithm>
#include <cmath>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Util/Helpers/Util.h"

namespace {

// Whole percent for the bar, kept within 0 and 100: 1 of 3 gives 33, 250 of 200 gives 100. A
// target of 0 or less is not divided by; there, any fans at all count as 100.
float fansPercent(long long fans, int needed) {
  if (needed <= 0) return fans > 0 ? 100 : 0;
  return std::clamp(std::trunc(static_cast<float>(fans) / static_cast<float>(needed) * 100), 0.0f, 100.0f);
}

}  // namespace

void BallfanShopInfo::show(const BallfanShopInfoVo& board) {
  // Pop::show may return null, so the result is tested. init must have set root_ before
  // showShopInfo writes to it.
  if (auto* pop = Pop::show<BallfanShopInfo>()) pop->showShopInfo(board);
}

bool BallfanShopInfo::init() {
  setUp({.board = ""});
  root_ = addLayout("ballfan_shopinfo.json");
  root_->get<ImageView>("titlebg")->load("awaed_popTitle1.png");
  root_->get<ImageView>("bg")->load("tili_pop_bkg.png");
  root_->get<ImageView>("Image_16")->load("storepop.png");
  root_->get<ImageView>("probg")->load("progress_005_bg.png");
  root_->get<LoadingBar>("pro")->load("ac_pro2_2t.png");
  root_->get<Button>("sureBtn")->load("ms_btn1_1t.png", "ms_btn1_2t.png", "ms_btn1_1t.png");
  root_->get("sureBtn")->onTap(this, &Pop::close);
  return true;
}

void BallfanShopInfo::showShopInfo(const BallfanShopInfoVo& board) {
  const auto write = [this](const char* label, const std::string& text) { root_->get<TextView>(label)->setText(text); };
  const long long fans = Util::getLongLong(board.getFansNum());
  write("name", texts::ballfanStore("shopName", board.getLevel()));
  // Adds a new label on each call, so the method should run once per pop.
  root_->addNode(make<LabelCoin>(board.getIncome(), 20.0f, Currency::Coin), 450, 383)->setColor(colors::yellow);
  root_->get<LoadingBar>("pro")->setPercent(fansPercent(fans, board.getNextFansNum()));
  write("jindu", texts::ballfanStore("shopPer", fans, board.getNextFansNum()));
  write("Label_keliu", texts::ballfanStore("shopmin", board.getPeople()));
  write("Label_salenum", std::to_string(board.getSaleNum()));
  write("Label_shopper", texts::ballfanStore("shopPer", board.getShopHas(), board.getShopAll()));
  write("Label_wareper", texts::ballfanStore("shopPer", board.getWarehouseHas(), board.getWarehouseAll()));
}
