#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Answer.h"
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
class WordTradePop : public Pop {
 public:
  static WordTradePop* show(const Ref<GoodsVo>& word, const Ref<GoodsVo>& goods, const Answer& yes) {
    return Pop::show<WordTradePop>(word, goods, yes);
  }
  WordTradePop(const Ref<GoodsVo>& word, const Ref<GoodsVo>& goods, const Answer& yes)
      : word_(word), goods_(goods), yes_(yes) {}
  bool init() override;

 private:
  void duihuanBtnClick();

  const Ref<GoodsVo> word_, goods_;
  const Answer yes_;
};
