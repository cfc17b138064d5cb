#pragma once
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/MixedRowList.h"

// What the places of a competition win: one row for each band of ranks, or each stage.
//   prizes_ = add(make<PrizeList>(Size{640, top() - bottom()}), 0, bottom());
//   std::vector<PrizeBand> bands;
//   for (auto [level, award] : model.awardDic)
//     bands.push_back({.title = stageName(level), .picture = formatted("gj_award%d.png", level), .goods =
//     award.propDic});
//   prizes_->show(bands);
struct PrizeBand {
  int from = 0, to = 0;  // its ranks, "4-10"; shown when it has no title
  std::string title{}, titlePicture{};
  std::string picture{};  // a cup or medal before the goods
  GoodsList goods{};
};

// Places count from the lower left corner of the row's background.
struct PrizeKind {
  const char* background = "panel010.png";
  float left = 10, height = 136;
  Vec title{20, 112};     // its left end
  float titleMiddle = 0;  // not 0: a title in words is centred on this x
  float fontSize = 16;
  Vec picture{55, 48};
  float pictureScale = 1;
  GoodsRow goods{.first = {56, 48}, .width = 65, .step = 75};
  float pictureRoom = 100;  // the goods stand so much further right beside a picture
};

class PrizeList : public MixedRowList {
 public:
  explicit PrizeList(Size size, const PrizeKind& kind = {});
  void show(std::vector<PrizeBand> bands);  // from the top

 private:
  void showRow(Widget& line, size_t index);

  PrizeKind kind_;
  std::vector<PrizeBand> bands_;
};
