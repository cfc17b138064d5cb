#pragma once
#include "Control/TapItem.h"
#include "Data/Records/DisplayRecords.h"
#include "Model/Trades/LegendMerchant/LegendMerchantModel.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Squads/Cloth/ClothDebrisListLayer.h"
#include "Util/Clock/SchedulerUtil.h"

// Hands in what one of the merchant's places wants, or pays for it. It sends nothing itself: the merchant's page is
// told what was decided.
class LegendMerchantTradePop : public Pop {
 public:
  static constexpr char kDiamonds[] = "*";
  struct Page {
    Call<const std::string&> trade;  // with the chosen thing's id, "0" for none, or kDiamonds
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
  std::string scoreText(long long count) const;  // what so many bring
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
