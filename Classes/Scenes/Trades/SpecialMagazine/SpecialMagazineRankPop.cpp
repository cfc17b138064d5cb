/*
 * Builds a pop-up that lists the goods for each rank, below a line with the required popularity.
 * init() sorts the rank numbers and creates the list, whose rows are filled by fillRow(); it turns
 * a row index into a rank through ranks_ and finds the goods under that rank in rankAwardDic_.
 */
#include "Scenes/Trades/SpecialMagazine/SpecialMagazineRankPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/MixedRowList.h"

bool SpecialMagazineRankPop::init() {
  constexpr Size kList{510, 602};
  constexpr float kRow = 130, kMiddle = 320;
  if (!setUp({.board = ""})) return false;
  // Row 0 gets the lowest rank number.
  std::ranges::sort(ranks_);
  Widget& root = *addLayout("SPRankPop.json");
  root.get<ImageView>("Image_1")->load("awaed_pop1.png");
  root.get<ImageView>("Image_2")->load("awaed_pop2.png");
  root.get<ImageView>("Image_3")->load("awaed_popTitle.png");
  root.get<TextView>("lab2")->setText(baseScore_);
  // The labels form one line centred on 320. Widths of 100, 60 and 40 put them at 220, 320 and
  // 380. lab2 needs its text first, since its width depends on it.
  float width = 0;
  for (const char* name : {"lab1", "lab2", "lab3"}) width += root.get(name)->width();
  float x = kMiddle - width / 2;
  for (const char* name : {"lab1", "lab2", "lab3"}) {
    root.get(name)->setX(x);
    x += root.get(name)->width();
  }
  auto* list = root.add(make<MixedRowList>(kList, MixedRowList::Fill{this, &SpecialMagazineRankPop::fillRow}), 65, 179);
  list->setRows(ranks_.size(), kRow);
  auto* closer = root.addNode(GmControl::createButton("close01_1t.png", "close01_2t.png", "close01_1t.png",
                                                      {static_cast<Pop*>(this), &Pop::close}, buttonPriority()),
                              kMiddle, 98, 2);
  closer->setName("close");
  return true;
}

void SpecialMagazineRankPop::fillRow(Node& row, size_t index) {
  const long long rank = ranks_[index];
  const std::string title = texts::activity("sm_rank", rank);
  ::addText(row, title, {85, 63}, {.size = 30, .color = colors::black, .anchor = 0.5f});
  ::addText(row, title, {85, 65}, {.size = 30, .anchor = 0.5f});
  showGoods(row, rankAwardDic_.at(rank)->goods, {.first = {260, 65}, .width = 82, .step = 93, .origin = "2"});
  row.add(make<Sprite>("t_cell_line.png"), 255, 1);
}
