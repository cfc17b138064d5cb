#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Shows what a mission wins: goods, with the number of times that they can still be had, or word cards.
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

  // Returns the position of the icon at "index" out of "count", on a board of the given size. "title" is the height of
  // the text above the icons.
  static Vec placeOf(int index, int count, Size board, float title, Style style);

 private:
  GoodsList goods_;
  int remainNum_;
  Style style_;
  Call<> closed_;
};

// Asks the player before words are handed in. Shows the goods that he gets, and the word if all words are of one kind.
class WordTradePop : public Pop {
 public:
  static WordTradePop* show(const Ref<GoodsVo>& word, const Ref<GoodsVo>& goods, const PopCallback& yes) {
    return Pop::show<WordTradePop>(word, goods, yes);
  }
  WordTradePop(const Ref<GoodsVo>& word, const Ref<GoodsVo>& goods, const PopCallback& yes)
      : word_(word), goods_(goods), yes_(yes) {}
  bool init() override;

 private:
  void duihuanBtnClick();

  const Ref<GoodsVo> word_, goods_;
  const PopCallback yes_;
};
