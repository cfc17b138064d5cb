#pragma once
#include "Scenes/Common/Events/PacketOpening.h"
#include "Scenes/Common/Goods/GoodsList.h"

// One packet or eight fly off, burst, and show their goods. When they burst, "ShowRedPanel" is posted.
class RedOpenEffectLayer : public PacketOpening {
 public:
  enum RedOpenType { One = 0, All = 1 };
  static void showOpenEffect(const GoodsList& awards, RedOpenType type, Vec from) {
    Pop::show<RedOpenEffectLayer>(awards, type, from);
  }
  RedOpenEffectLayer(const GoodsList& awards, RedOpenType type, Vec from) : awards_(awards), type_(type), from_(from) {}
  bool init() override;

 private:
  void opened() override;

  GoodsList awards_;
  RedOpenType type_;
  Vec from_;
};

// All goods that the player has won so far, in a pop over the panel. A tap beside the board closes it.
class RedUserAwardPop : public Pop {
 public:
  RedUserAwardPop(const GoodsList& goods, const std::string& text) : goods_(goods), text_(text) {}
  bool init() override;

 private:
  GoodsList goods_;
  std::string text_;
};
