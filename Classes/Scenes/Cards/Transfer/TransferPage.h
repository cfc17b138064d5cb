#pragma once
#include "Model/Cards/Transfer/TransferOptions.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class CostStrip;
class LabelCoin;

// The frame of a transfer: a source and a target card, two groups of options, the price, and the buttons for the
// preview, the transfer and the rules. TransferPlayerLayer is the example.
class TransferPage : public ScreenPage {
 public:
  static constexpr const char* kPreviewShown = "updateShowPopFlag";
  void onEnter() override;

 protected:
  enum Side { kSource, kTarget };
  struct Kind {
    const char* layout;
    const char* button;  // key of "button.xml"
    int rule;
    int secondButtons;            // in the layout
    std::array<int, 2> asked;     // the items to count
    const char* tells = nullptr;  // the pages share an item, and keep each other up to date
    const char* hears = nullptr;
    int firstButtons = 6;
    float cardsY = 751, coinsY = 22;
  };

  // With the options read.
  void setUp(const Kind& kind);
  template <class Card>
  CardSlot<Card>* addSlot(Side side, const TapItem::Handler& tap) {
    const CardSlotLook look{.sign = side == kSource ? "tr_add1.png" : "tr_add2.png", .pulses = false};
    auto* slot = root_->addNode(make<CardSlot<Card>>(tap, look), side == kSource ? 146 : 503, kind_.cardsY);
    slot->card().setName(side == kSource ? "source" : "target");
    return slot;
  }

  virtual void showCards() = 0;  // and the price
  virtual void toggle(TransferItemVo& option, TransferOptions::Group) { options_.toggle(option); }
  virtual bool isReady() const = 0;         // all that the options need is chosen
  virtual TransferPrice price() const = 0;  // until then nothing, of the usual items
  virtual void onPreview() = 0;
  virtual void onTransfer() = 0;

  void updateCost();
  bool canPay() const;  // else it says what is short
  void setCount(int item, int count);
  void celebrate(const GoodsList& returned);
  // Coming back from a list or from a preview's card is no new visit.
  void leaveForList() { inList_ = true; }
  bool isAway() const { return inList_ || previewOpen_; }

  TransferOptions options_;

 private:
  void addOptions(TransferOptions::Group group, Widget& holder, int buttons);
  void onOption(Widget* button);
  void onCounts();
  void tellCount();
  void updateCoin(Object* goods);
  void onPreviewShown(Object* shown);
  void showReturned();

  Kind kind_{};
  bool inList_ = false, previewOpen_ = false;
  GoodsList returned_;
  Widget* root_ = nullptr;
  std::vector<std::pair<Widget*, TransferOptions::Group>> buttons_;  // tagged with their option
  CostStrip* items_ = nullptr;
  LabelCoin* coinCost_ = nullptr;
};
