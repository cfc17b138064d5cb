#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows what a package contains. A tap beside the pop closes it.
class PackagePreviewPop : public Pop {
 public:
  static PackagePreviewPop* show(const GoodsList& goods, Node* screen = nullptr);
  bool init() override { return setUp({.board = "emailpop002.png", .closesOutside = true}); }

 private:
  void addGoods(const GoodsList& goods);
};

// The player chooses one of the things in a package, and how many packages to open. The pop stays open until the caller
// closes it.
class PackageChoosePop : public Pop, public EditBox::Delegate {
 public:
  struct Choice {
    int package, optionalId, count;
  };
  using Chosen = Call<const Choice&>;
  static PackageChoosePop* show(const GoodsExVo& package, const Chosen& chosen, Node* screen = nullptr);
  PackageChoosePop(const GoodsExVo& package, const Chosen& chosen);
  bool init() override;
  void editBoxReturned(EditBox* box) override;

 private:
  void addOption(int place, const Ref<GoodsExVo>& goods);
  void btnEvent(Widget* button);
  void checkBoxEvent(Widget* box);
  void refreshPop();
  void changeCount(long long count);

  const Ref<GoodsExVo> package_;
  const Chosen confirmed_;
  int chosen_ = 0, count_ = 1;
  Weak<CheckBox> chosenBox_;
  Widget* root_ = nullptr;
  EditBox* edit_ = nullptr;
  Label* countLabel_ = nullptr;
};
