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
