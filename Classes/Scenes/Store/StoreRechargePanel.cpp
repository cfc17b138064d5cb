/*
 * Lists the diamond packages in rows of two cards, filled from one table and a loaded layout.
 * Tapping a price only shows a tip; no purchase is started.
 */
#include "Scenes/Store/StoreRechargePanel.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/base/text.h"
#include "engine/ui/layout.h"

namespace {

// The order counts: the entry at place 0 takes recharge_gems1.png and the left half of the first
// row.
constexpr struct {
  int price, diamonds, extra;
} kPackages[] = {{6, 60, 0},       {30, 300, 30},    {68, 680, 100},   {98, 980, 160},
                 {128, 1280, 240}, {198, 1980, 450}, {328, 3280, 800}, {648, 6480, 2000}};
constexpr int kCount = std::size(kPackages);

std::string word(const char* key) { return StringHelp::get("store.xml", key); }

}  // namespace

bool StoreRechargePanel::init() {
  constexpr float kDiamonds = 35, kRow = 290;
  ListView* rows = addList(kDiamonds);
  // Four rows have three gaps, which share the spare height up to 40 each: at a height of 1250,
  // (1250 - 1160) / 3 gives 30.
  rows->setMargin(std::clamp((rows->height() - kRow * kCount / 2) / 3, 0.0f, 40.0f));
  Widget* row = nullptr;
  for (int i = 0; i < kCount; ++i) {
    // Even places open a row, and the odd place after them joins it on the right.
    if (i % 2 == 0) row = rows->append(make<Panel>(width(), kRow));
    addPackage(*row, i);
  }
  return true;
}

void StoreRechargePanel::addPackage(Widget& row, int place) {
  const auto& [price, diamonds, extra] = kPackages[place];
  Widget* card = row.add(loadLayout("rechargePack.json"), Vec{place % 2 ? 472.0f : 168.0f, row.height() / 2});
  card->get<ImageView>("gems")->load(format("recharge_gems%d.png", place + 1));
  card->get<TextView>("amount")->setText(format(word("gems"), diamonds));
  card->get("ribbon")->setVisible(extra > 0);
  card->get<TextView>("extra")->setText(extra ? format(word("extra"), extra) : "");
  auto* button = card->get<Button>("buy");
  button->setCaption(format(word("price"), price), 26);
  button->onTap(this, &StoreRechargePanel::buy);
}

void StoreRechargePanel::buy() { CommonTip::show(word("nopay")); }
