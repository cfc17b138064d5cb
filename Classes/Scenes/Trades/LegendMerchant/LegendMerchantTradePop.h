#pragma once
#include "Control/TapItem.h"
#include "Model/Trades/LegendMerchant/LegendMerchantModel.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Squads/Cloth/ClothDebrisListLayer.h"
#include "Util/Clock/SchedulerUtil.h"

// The player hands in goods at one of the merchant's places, or pays for them. The pop sends no request: its callbacks
// report the decision to the merchant's page.
class LegendMerchantTradePop : public Pop {
 public:
  static constexpr char kDiamonds[] = "*";
  struct Page {
    Call<const std::string&> trade;  // gets the id of the chosen goods, "0" without a choice, or kDiamonds
    Call<> showAgain, closed;
  };
  explicit LegendMerchantTradePop(const Ref<LRGoodsVo>& place, const Page& page = {})
      : place_(place), page_(page), haveNum_(place->getNum()) {}
  bool init() override;

 private:
  bool choosesKit() const;
  bool wantsEquipment() const;
  void addChooser();
  void showName(const std::string& name, int count);
  std::string scoreText(long long count) const;  // text about the score for a number of goods
  void showScore(long long count);
  void showChosen(const Ref<TapItem>& item);
  int getInitStatEquipNum() const;
  void itemTouchCallback();
  void selectKit(Object* item);
  void selectEquipment(const Ref<ConfigEquipItem>& item);
  void submitBtnCallback();
  void diamondBtnCallback();
  void closeBtnCallback();

  Ref<LRGoodsVo> place_;
  Page page_;
  Widget* bgImg_ = nullptr;
  long long chosenId_ = 0;
  int haveNum_;
  const long long day_ = serverDay();
};
