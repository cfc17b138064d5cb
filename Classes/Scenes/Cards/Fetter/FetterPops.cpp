/*
 * Builds the contents of two pops about a bond: one shows either goods or a newly reached stage,
 * the other previews what a stage will unlock. Which view the first one gets follows from the
 * constructor that was used, and texts are looked up by stage number.
 */
#include "Scenes/Cards/Fetter/FetterPops.h"

#include "Base/Texts.h"
#include "Scenes/Cards/Fetter/FetterTexts.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Helpers/LayoutHelp.h"

bool FetterGiftPop::init() {
  // The goods constructor leaves stage_ at 0, so a positive stage is what marks the other view.
  stage_ > 0 ? addStage() : addGoods();
  return true;
}

void FetterGiftPop::addGoods() {
  constexpr size_t kMostInOneRow = 4;
  constexpr float kIcon = 80;
  const bool many = goods_.size() > kMostInOneRow;
  setUp({.board = ""});
  Widget& root = *addLayout(many ? "FetterGetPop1.json" : "FetterGetPop2.json");
  const int count = static_cast<int>(goods_.size());
  int placed = 0;
  for (const Ref<GoodsVo>& goods : goods_) {
    const auto icon = goodsIcon(*goods, {.counts = true});
    if (!icon) continue;
    // Up to four goods stand 100 apart around x 220: two go to 170 and 270, three to 120, 220 and
    // 320. With more, rows of three start at 115, so the fourth lands at 115, 168.
    const int x = many ? 115 + placed % 3 * 100 : 270 - 50 * count + 100 * placed;
    const int y = many ? 273 - placed / 3 * 105 : 162;
    root.addNode(icon, static_cast<float>(x), static_cast<float>(y), 1)->setScale(kIcon / icon->width());
    ++placed;
  }
  addOk({this, &Pop::close}, {222, many ? 63.0f : 57.0f});
}

void FetterGiftPop::addStage() {
  setUp({});
  const Label* reached = addFromLeft(*board(), make<Label>(texts::reinforce("fl_gift_reach_next"), 20.0f), {75, 210});
  addFromLeft(*board(), make<Label>(texts::reinforce(formatted("fl_add_title%d", stage_)), 20.0f),
              {75 + reached->width() + 1, 210})
      ->setColor(colors::green);
  addFromLeft(*board(), make<Label>(fetterUnlockText(stage_, stage_ > 1), 20.0f), {75, 163});
  addOk({this, &Pop::close});
}

bool FetterInfoPop::init() {
  setUp({.board = "", .closesOutside = true});
  setOpacity(0);
  setBoard(make<NineSlice>("fl_info_bg.png"));
  board()->setAnchor(0.5f, 0.5f);
  board()->setPosition(width() - 220, LayoutHelp::getInstance()->getMidLayoutTop() - 65 - 348);
  const std::string bonus = stage_ > 1 ? fetterBonusText(stage_) : texts::reinforce("fl_add_none");
  addFromLeft(*board(), make<Label>(texts::reinforce("fl_next_unlock"), 16.0f), {10, 56})->setColor(colors::black);
  addFromLeft(*board(), make<Label>(bonus, 16.0f), {10, 34})->setColor(colors::black);
  return true;
}
