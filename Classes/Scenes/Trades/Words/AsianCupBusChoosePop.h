#pragma once
#include "Model/Trades/Words/WordMarketModel.h"
#include "Scenes/Trades/Words/WordChoicePop.h"

struct PropertyVo;

// The player chooses one word: of those that the club has, or of all words.
//   if (auto* pop = Pop::show<AsianCupBusChoosePop>(*words_, given_)) pop->onChosen = {this, &Offer::wordChosen};
class AsianCupBusChoosePop : public WordChoicePop {
 public:
  static constexpr int kNone = -1;  // as "chosen": no word is chosen, and an empty list shows another text
  AsianCupBusChoosePop(const WordList& own, int chosen);
  AsianCupBusChoosePop(const std::vector<Ref<PropertyVo>>& all, int chosen, int refused);
  bool init() override;

  Call<int> onChosen;

 private:
  struct Word {
    int id, count;
  };
  void cellItemClick(Widget* cell);
  void pick(Widget* cell);
  void sureBtnClick();

  bool isOwn_, isEmpty_;
  std::vector<Word> words_;
  int chosen_, refused_ = 0;
  Widget *picked_ = nullptr, *sure_ = nullptr;
};
