#pragma once
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/MixedRowList.h"

// One row of a PrizeList: what a range of ranks, or a stage, wins in a competition.
//   prizes_ = add(make<PrizeList>(Size{640, top() - bottom()}), 0, bottom());
//   std::vector<PrizeBand> bands;
//   for (auto [level, award] : model.awardDic)
//     bands.push_back({.title = stageName(level), .picture = formatted("gj_award%d.png", level),
//                      .goods = award.propDic});
//   prizes_->show(bands);
struct PrizeBand {
  int from = 0, to = 0;  // first and last rank, shown as "4-10" if there is no title
  std::string title{}, titlePicture{};
  std::string picture{};  // a cup or medal before the goods
  GoodsList goods{};
};

// The look of the rows. Positions count from the lower left corner of the row's background.
struct PrizeKind {
  const char* background = "panel010.png";
  float left = 10, height = 136;
  Vec title{20, 112};     // left end of the title
  float titleMiddle = 0;  // not 0: a title in words is centred on this x
  float fontSize = 16;
  Vec picture{55, 48};
  float pictureScale = 1;
  GoodsRow goods{.first = {56, 48}, .width = 65, .step = 75};
  float pictureRoom = 100;  // beside a picture, the goods are this much further to the right
};

// Lists the prizes of a competition. The comment of PrizeBand has an example.
class PrizeList : public MixedRowList {
 public:
  explicit PrizeList(Size size, const PrizeKind& kind = {});
  void show(std::vector<PrizeBand> bands);  // scrolls to the top

 private:
  void showRow(Widget& line, size_t index);

  PrizeKind kind_;
  std::vector<PrizeBand> bands_;
};
