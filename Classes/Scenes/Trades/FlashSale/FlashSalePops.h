#pragma once
#include "Model/Trades/FlashSale/DoubleElevenModel.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks before a purchase; the goods carry the price. The answers are notifications with the object.
class DoubleElevelBuyPop : public Pop {
 public:
  static DoubleElevelBuyPop* show(const std::string& title, const Ref<GoodsExVo>& goods, const std::string& ok,
                                  const std::string& cancel = "", const Ref<Object>& object = {});
  bool init() override { return setUp({}); }

 private:
  void okBtnCallback() { answer(ok_); }
  void cancelBtnCallback() { answer(cancel_); }
  void answer(const std::string& notification);
  std::string ok_, cancel_;
};

// Who got the goods of a rush, the fastest first.
class DoubleElevenShouSuPop : public Pop {
 public:
  static DoubleElevenShouSuPop* show(const Dictionary<DoubleElevenShouSuVo>& buyers);
  explicit DoubleElevenShouSuPop(const Dictionary<DoubleElevenShouSuVo>& buyers) : buyers_(buyers) {}
  bool init() override;

 private:
  Dictionary<DoubleElevenShouSuVo> buyers_;
};
