#pragma once
#include "Model/Trades/Words/WordMarketModel.h"
#include "Scenes/Trades/Words/WordChoicePop.h"

// The player chooses how many of each word he hands in. A tap adds one, a long press adds all.
class LegendSloganChoosePop : public WordChoicePop {
 public:
  enum Mode { ForGoods = 2, ForWords = 3 };  // ForWords takes three words, or six, nine ...
  LegendSloganChoosePop(Mode mode, const WordList& own);
  bool init() override;

  Call<long long, const std::string&> onChosen;  // gets the total number, and the words as "1502-3#1504-1"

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
  Word* pressed_ = nullptr;  // null after a long press was counted
  TextView* count_ = nullptr;
};
