#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// What a mission brings or has brought: goods under the number of times that they can still be had, or word cards.
class WordAwardPop : public Pop {
 public:
  enum Style { Goods, Cards };
  static WordAwardPop* show(const GoodsList& goods, int remainNum, Style style = Goods, const Call<>& closed = {}) {
    return Pop::show<WordAwardPop>(goods, remainNum, style, closed);
  }
  WordAwardPop(const GoodsList& goods, int remainNum, Style style, const Call<>& closed)
      : goods_(goods), remainNum_(remainNum), style_(style), closed_(closed) {}
  bool init() override;
  void close() override;

  // Of the icon at "index" among so many, on a board of that size; the title above them is so high.
  static Vec placeOf(int index, int count, Size board, float title, Style style);

 private:
  GoodsList goods_;
  int remainNum_;
  Style style_;
  Call<> closed_;
};

// Before words are handed in: the goods that they bring, and the word where it is a single kind.
// "AsianCupExchangeWorld" confirms it, with the word.
class WordTradePop : public Pop {
 public:
  static constexpr const char* kConfirmed = "AsianCupExchangeWorld";
  static WordTradePop* show(const Ref<GoodsVo>& word, const Ref<GoodsVo>& goods) {
    return Pop::show<WordTradePop>(word, goods);
  }
  WordTradePop(const Ref<GoodsVo>& word, const Ref<GoodsVo>& goods) : word_(word), goods_(goods) {}
  bool init() override;

 private:
  void duihuanBtnClick();

  Ref<GoodsVo> word_, goods_;
};
