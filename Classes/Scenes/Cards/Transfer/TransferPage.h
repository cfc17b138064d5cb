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
    int secondButtons;                // number of buttons in the layout
    std::array<int, 2> countedItems;  // the items whose counts are loaded
    // Both pages use an item. When its count has changed, a page posts the notification "tells", and the other page
    // observes it as "hears".
    const char* tells = nullptr;
    const char* hears = nullptr;
    int firstButtons = 6;
    float cardsY = 751, coinsY = 22;
  };

  // The options must have been read before.
  void setUp(const Kind& kind);
  template <class Card>
  CardSlot<Card>* addSlot(Side side, const TapItem::Handler& tap) {
    const CardSlotLook look{.sign = side == kSource ? "tr_add1.png" : "tr_add2.png", .pulses = false};
    auto* slot = root_->addNode(make<CardSlot<Card>>(tap, look), side == kSource ? 146 : 503, kind_.cardsY);
    slot->card().setName(side == kSource ? "source" : "target");
    return slot;
  }

  virtual void showCards() = 0;  // also updates the price
  virtual void toggle(TransferItemVo& option, TransferOptions::Group) { options_.toggle(option); }
  virtual bool isReady() const = 0;         // whether everything that the options need is chosen
  virtual TransferPrice price() const = 0;  // while isReady() is false: 0 of the usual items
  virtual void onPreview() = 0;
  virtual void onTransfer() = 0;

  void updateCost();
  bool canPay() const;  // if not, shows what is missing
  void setCount(int item, int count);
  void celebrate(const GoodsList& returned);
  // To be called before a list opens. Coming back from the list then doesn't count as a new visit.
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
  std::vector<std::pair<Widget*, TransferOptions::Group>> buttons_;  // each button's tag is the type of its option
  CostStrip* items_ = nullptr;
  LabelCoin* coinCost_ = nullptr;
};
