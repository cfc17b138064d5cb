#pragma once
#include "Model/Trades/FlashSale/DoubleElevenModel.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Asks the player before a purchase. The price is shown on the goods.
class DoubleElevelBuyPop : public Pop {
 public:
  static DoubleElevelBuyPop* show(const std::string& title, const Ref<GoodsExVo>& goods, const PopCallback& ok,
                                  const PopCallback& cancel = {});
  bool init() override { return setUp({}); }

 private:
  void okBtnCallback();
  void cancelBtnCallback();
  PopCallback ok_, cancel_;
};

// The buyers in a rush, the fastest first.
class DoubleElevenShouSuPop : public Pop {
 public:
  static DoubleElevenShouSuPop* show(const Dictionary<DoubleElevenShouSuVo>& buyers);
  explicit DoubleElevenShouSuPop(const Dictionary<DoubleElevenShouSuVo>& buyers) : buyers_(buyers) {}
  bool init() override;

 private:
  Dictionary<DoubleElevenShouSuVo> buyers_;
};
