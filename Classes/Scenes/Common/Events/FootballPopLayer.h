#pragma once
#include "Data/Records/FootballPrizeVo.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Goods/PropertyPop.h"

// Shows the prizes that can still be won, the prize of a shot, or equipment to choose from. Without a screen, the pop
// is added to the running scene.
//   FootballPopLayer::show(model.awardDic, FootballPopLayer::Trials, this);
//   FootballPopLayer::showProperty(prizeTitle, goods, this, true);
//   FootballPopLayer::showEquipUpgrade(pieces);
class FootballPopLayer : public PropertyPop {
 public:
  enum Title { Trials = 100, WriteLegend = 101 };
  static FootballPopLayer* show(const Dictionary<FootballPrizeVo>& prizes, Title title, Node* screen = nullptr);
  static FootballPopLayer* showProperty(const std::string& title, const GoodsList& goods, Node* screen = nullptr,
                                        bool tapForInfo = false);
  static FootballPopLayer* showEquipUpgrade(const std::vector<Ref<ConfigEquipItem>>& items, Node* screen = nullptr);

  bool init() override { return setUp({.board = ""}); }

 private:
  struct Prize {
    Ref<GoodsVo> goods;
    int left, vip;
  };
  static FootballPopLayer* open(Node* screen);
  void addFrame(const char* title);
  void addPrizes(const Dictionary<FootballPrizeVo>& prizes);
  void addGoods(const std::string& title, const GoodsList& goods, bool tapForInfo);
  void addEquipment(const std::vector<Ref<ConfigEquipItem>>& items);
  void showPrizes(Widget& row, size_t index);
  void showPrize(Node& row, const Prize& prize, Vec place);
  void showPieces(Widget& row, size_t index);

  std::vector<Prize> prizes_;
  std::vector<Ref<ConfigEquipItem>> items_;
};
