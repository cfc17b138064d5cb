#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows what a package offers. A tap beside it closes it.
class PackagePreviewPop : public Pop {
 public:
  static PackagePreviewPop* show(const GoodsList& goods, Node* screen = nullptr);
  bool init() override { return setUp({.board = "emailpop002.png", .closesOutside = true}); }

 private:
  void addGoods(const GoodsList& goods);
};

// The choice that the player has made: "ChooseCallback" carries it.
struct ParamConfig : Object {
  FIELD(int, Id)          // the package
  FIELD(int, OptionalId)  // the thing taken from it
  FIELD(int, Num)         // packages to open
};

// The player takes one of the things in a package, from as many packages as he likes. It stays until the screen that
// observes "ChooseCallback" posts "HidePop".
class PackageChoosePop : public Pop, public EditBox::Delegate {
 public:
  static PackageChoosePop* show(const GoodsExVo& package, Node* screen = nullptr);
  explicit PackageChoosePop(const GoodsExVo& package);
  bool init() override;
  void onEnter() override;
  void editBoxReturned(EditBox* box) override;

 private:
  void addOption(int place, const Ref<GoodsExVo>& goods);
  void btnEvent(Widget* button);
  void checkBoxEvent(Widget* box);
  void refreshPop();
  void changeCount(long long count);

  Ref<GoodsExVo> package_;
  int chosen_ = 0, count_ = 1;
  Weak<CheckBox> chosenBox_;
  Widget* root_ = nullptr;
  EditBox* edit_ = nullptr;
  Label* countLabel_ = nullptr;
};
