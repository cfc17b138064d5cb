#pragma once
#include "Model/Cards/Decompose/Refunds.h"
#include "Scenes/Common/Labels/CoinLabels.h"

// Shows how much the club has of one currency or item.
class HeldLabel : public LabelCoin {
 public:
  HeldLabel(Currency currency, const char* name, long long count = 0);
  void show(long long count);
  void countTo(long long count);  // counts up or down to the new amount; amounts above a billion are shown at once

 private:
  void settle() { setText(std::to_string(count_)); }
  long long count_;
};

// Items, each with the number that a decomposition would give.
class RefundIcons : public Node {
 public:
  void addItem(int item, Vec place, float scale, float fontSize);
  void show(const refund::Items& items);

 private:
  std::map<int, Label*> labels_;
};
