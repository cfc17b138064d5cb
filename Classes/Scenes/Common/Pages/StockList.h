#pragma once
#include "Control/GmControl.h"
#include "engine/ui/rows.h"

// The two parts of a screen that lists what the club has and can sell.
//   rows_ = StockList::on(*this, "bagRow.json", {this, &Bag::showRow});
//   rows_->show(goods_.size());
//   buttons_ = add(make<SaleButtons>());
//   buttons_->addMiddle(SaleButtons::Browsing, "chushou", {this, &Bag::beginSale});
//   buttons_->addRight(SaleButtons::Selling, "btn_text_qx.png", {this, &Bag::endSale});

// The list between title and back bar. If it is empty, it shows a picture.
class StockList : public RowList {
 public:
  using RowList::RowList;
  static StockList* on(Node& page, std::string_view layout, const Fill& fill, float freeBelow = 0);
  void show(size_t count);  // keeps the scroll position

 private:
  Node* empty_ = nullptr;
};

// Buttons on the back bar. Each is only visible in its own mode.
class SaleButtons : public Node {
 public:
  enum Mode { Browsing, Selling };
  void addMiddle(Mode mode, std::string_view captionKey, const Tap& tap);
  void addRight(Mode mode, std::string_view captionPicture, const Tap& tap);
  void setMode(Mode mode);
  bool isSelling() const { return mode_ == Selling; }

 private:
  void put(Mode mode, const Ref<ControlButton>& button, float x);
  Mode mode_ = Browsing;
};
