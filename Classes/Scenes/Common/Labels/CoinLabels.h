#pragma once
#include "Data/Names/Currency.h"
#include "engine/draw/label.h"

// Base of labels that show an amount and the picture of its currency. The node's position is the left end of the text,
// or the right end of the picture if "leftAligned" is false.
class CoinLabel : public Node, public TextTarget {
 public:
  void setText(const std::string& text) override;
  const std::string& text() const override;
  std::string shownText() const override { return text(); }

 protected:
  CoinLabel(Ref<Node> label, const std::string& picture, float scale, float gap, bool leftAligned, float least);
  Node* label() const { return label_; }
  Sprite* icon() const { return icon_; }

 private:
  void layOut();
  Node* label_;
  Sprite* icon_;
  float gap_, least_;  // distance between text and picture; smallest height
  bool leftAligned_;
};

// An amount in the usual font, such as a price.
class LabelCoin : public CoinLabel {
 public:
  LabelCoin(const std::string& text, float fontSize, Currency currency, bool leftAligned = true);
  Label* getLabel() const { return static_cast<Label*>(label()); }
  void setColor(Color color) override { label()->setColor(color); }
};

// Shows how much the club has of a currency, and is updated automatically. "text" is a format for the amount.
// followBalance() does the same for a label that exists already.
//   add(make<BalanceLabel>(texts::treasure("diamond"), 20.0f, Currency::Diamond), 10, barLineY());
//   followBalance(*root_->get<TextView>("coinNum"), Currency::Coin);
class BalanceLabel : public LabelCoin {
 public:
  BalanceLabel(const std::string& text, float fontSize, Currency currency, bool leftAligned = true);
};
void followBalance(Node& label, Currency currency, const std::string& text = "%d");

// An amount in digits from a picture.
class LabelAtlasCoin : public CoinLabel {
 public:
  LabelAtlasCoin(const std::string& text, Currency currency, bool leftAligned = true);
  AtlasLabel* getLabel() const { return static_cast<AtlasLabel*>(label()); }
  void setCurrency(Currency currency);
};

// Shows the ratings of attack, midfield and defence on a small board.
class CommonZonghe : public Node {
 public:
  CommonZonghe();
  void updateZonghe(int front, int middle, int back);

 private:
  Label* labels_[3];
};
