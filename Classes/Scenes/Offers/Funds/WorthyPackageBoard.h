#pragma once
#include "Model/Offers/Funds/ActivityWorthyPurchaseModel.h"
#include "engine/ui/widgets.h"

class LabelCoin;
class ProgressBar;

// A package in detail: its discounts, its price, its goods, and the button that buys it. The widget's position is the
// middle of the board.
//   board_ = page.add(make<WorthyPackageBoard>(), 320, 291);
//   board_->buy()->onTap(this, &WorthyPurchase::buy);
//   board_->show(package);
class WorthyPackageBoard : public ImageView {
 public:
  WorthyPackageBoard();
  void show(const WorPurPkgInfo& package);
  Button* buy() const { return buy_; }

  // Returns how far the purchases have come through the discounts, in percent.
  static double percentOf(const WorPurPkgInfo& package);

 private:
  void addPrices();
  void showDiscounts(const WorPurPkgInfo& package);

  TextView *name_, *countCaption_, *count_, *costCaption_, *price_ = nullptr, *nowPrice_ = nullptr;
  ImageView *track_, *strike_ = nullptr;
  ProgressBar* bar_;
  LabelCoin* cost_;
  Button* buy_;
  Widget* goods_ = nullptr;
};
