#pragma once
#include <vector>

#include "Model/Equipment/Package/PackageModel.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/ExpCards.h"
#include "Scenes/Common/Goods/PackagePops.h"
#include "Scenes/Common/Pages/StockList.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Equipment/Package/BagRow.h"
#include "Util/Team/ServerStamp.h"

// The bag: packages are opened, items are used or sold.
class PackageLayer : public SubLayer, private EditBox::Delegate {
 public:
  using Goods = std::vector<Ref<ConfigGoodsItem>>;

  bool init() override;
  void onEnter() override;
  const Goods& shown() const { return goodsArray_; }

 private:
  void requestPackageList();
  void onPackageListCb(PackageModel& model);
  void takeBag(const PackageModel& model);
  void showGoods();
  void fillRow(Widget& row, size_t index);
  void onUse(size_t index);

  void onOpen(size_t index);
  void onOpenTen(size_t index);
  void openChosen(const PackageChoosePop::Choice& choice);
  void onPackageOpenCb(PackageModel& model) { onOpened(model, false); }
  void onPackageOpenTenCb(PackageModel& model) { onOpened(model, true); }
  void onOpened(const PackageModel& model, bool several);
  void onPackageChooseCb(PackageModel& model);
  void takeOpening(const PackageModel& model);

  // ---- PackageSale.cpp
  void addSaleButtons();
  static bool isForSale(const ConfigGoodsItem& item);
  void chushou() { setMode(SaleButtons::Selling); }
  void onCancel() { setMode(SaleButtons::Browsing); }
  void setMode(SaleButtons::Mode mode);
  void onLess(size_t index) { choose(goodsArray_[index], goodsArray_[index]->getSaleNum() - 1LL); }
  void onMore(size_t index) { choose(goodsArray_[index], goodsArray_[index]->getSaleNum() + 1LL); }
  void onAll(size_t index) { choose(goodsArray_[index], goodsArray_[index]->goodsVo.getGoodsNum()); }
  void editBoxBegan(EditBox* box) override;
  void editBoxReturned(EditBox* box) override;
  void choose(const Ref<ConfigGoodsItem>& item, long long count);
  void dropChoice();
  void onOk();
  void saleCallback();
  void onSalepropertysCb();

  Dictionary<PropertyVo> priceDic_;   // prices of the items that can be sold
  Goods allGoodsArray_, goodsArray_;  // the whole bag, and the rows of the present mode
  Goods chosen_;                      // goods for sale, in the order of choosing
  Ref<ConfigGoodsItem> typedFor_;
  int openType_ = 0;         // type of the package that is being opened
  ServerStamp loadedState_;  // whether the shown bag may be out of date
  Weak<Pop> choosePop_;
  StockList* rows_ = nullptr;
  SaleButtons* buttons_ = nullptr;
  Pending<PackageModel> bag_;
  Pending<PropertyModel> sale_;
  ExpCards expCards_;
};
