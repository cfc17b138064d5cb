#pragma once
#include "Data/Names/Currency.h"
#include "engine/draw/label.h"

// An amount beside the picture of its currency. The text begins at the node's place, or the picture ends there.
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
  float gap_, least_;  // least_: the lowest height
  bool left_;
};

class LabelCoin : public CoinLabel {
 public:
  LabelCoin(const std::string& text, float fontSize, Currency currency, bool leftAligned = true);
  Label* getLabel() const { return static_cast<Label*>(label()); }
  void setColor(Color color) override { label()->setColor(color); }
};

// Shows what the club holds of a currency, and follows it: nobody writes into such a label. The text is a format for
// the amount.
//   add(make<BalanceLabel>(texts::treasure("diamond"), 20.0f, Currency::Diamond), 10, barLineY());
//   followBalance(*root_->get<TextView>("coinNum"), Currency::Coin);
class BalanceLabel : public LabelCoin {
 public:
  BalanceLabel(const std::string& text, float fontSize, Currency currency, bool leftAligned = true);
};
void followBalance(Node& label, Currency currency, const std::string& text = "%d");

class LabelAtlasCoin : public CoinLabel {
 public:
  LabelAtlasCoin(const std::string& text, Currency currency, bool leftAligned = true);
  AtlasLabel* getLabel() const { return static_cast<AtlasLabel*>(label()); }
  void setCurrency(Currency currency);
};

// The ratings of the three lines on a small board.
class CommonZonghe : public Node {
 public:
  CommonZonghe();
  void updateZonghe(int front, int middle, int back);

 private:
  Label* labels_[3];
};
