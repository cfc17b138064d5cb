#pragma once
#include "Model/Trades/Words/WordMarketModel.h"
#include "Scenes/Trades/Words/WordChoicePop.h"

// How many of each word are handed in: a tap adds one, a long press all of them.
class LegendSloganChoosePop : public WordChoicePop {
 public:
  enum Mode { ForGoods = 2, ForWords = 3 };  // for words: three, six, nine ...
  LegendSloganChoosePop(Mode mode, const WordList& own);
  bool init() override;

  Call<long long, const std::string&> onChosen;  // how many in all, and "1502-3#1504-1"

 private:
  struct Word {
    int id, count;
    Widget* cell = nullptr;
    int chosen = 0;
  };
  void addCell(size_t index);
  void cellItemClick(Widget* cell, TouchEvent event);
  void longClickWaitHandler();
  void closeMaskBtnCallback(Widget* button);
  void quickChooseBtnCallback();
  void sureChooseBtnCallback();
  void choose(Word& word, int count);
  static void mark(Word& word, int count);
  void showSums();
  long long sum(int Word::*part) const;  // over all words

  Mode mode_;
  bool isEmpty_;
  std::vector<Word> words_;
  Word* pressed_ = nullptr;  // none once a long press has counted
  TextView* count_ = nullptr;
};
