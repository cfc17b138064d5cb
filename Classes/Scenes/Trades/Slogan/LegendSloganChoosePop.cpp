#include "Scenes/Trades/Slogan/LegendSloganChoosePop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Trades/Words/AsianCupBusChoosePop.h"
#include "Scenes/Trades/Words/WordPieces.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr int kMask = 101, kDigits = 102, kAtOnce = 3;

}  // namespace

LegendSloganChoosePop::LegendSloganChoosePop(Mode mode, const WordList& own)
    : mode_(mode), isEmpty_(own.words.empty()) {
  constexpr int kAnyWord = 1501;
  for (const auto& word : own.words)
    if (word->getGoodsId() != kAnyWord && word->getGoodsNum() > 0)
      words_.push_back({word->getGoodsId(), word->getGoodsNum()});
}

bool LegendSloganChoosePop::init() {
  if (!setUp({.board = "", .priority = -130})) return false;
  Widget& layout = *addLayout("WorldPuzzleChoose.json");
  layout.setAnchor(0.5f, 1);
  layout.setPosition(width() / 2, LayoutHelp::getInstance()->getMidLayoutTop());
  loadWordBoards(layout, "bigbg", "desbg", "titlebg");
  layout.get<ImageView>("title")->load("wp_img_title_1.png");
  auto* close = layout.get<Button>("closeButton");
  close->load("tx_close.png", "tx_close.png", "tx_close.png");
  close->onTap(this, &Pop::close);
  layout.get("sureBtn")->setVisible(false);
  layout.get<TextView>("lab_tip")->setText(texts::activity("abus_text6"));
  layout.get("lab_tip")->setVisible(isEmpty_);
  auto* list = layout.get<ListView>("listview");
  list->removeAll();
  for (size_t i = 0; i < words_.size(); ++i) addWord(*list, i);

  const auto* caption = addText<TextView>(layout, texts::activity("abus_choose"), {270, 270}, {.size = 18});
  count_ = addText<TextView>(layout, "", behind(*caption, 5), {.size = 18, .color = colors::green});
  count_->setName("chosen");
  auto* quick = layout.add(make<Button>("legendSlogan_quickBtn01.png", "legendSlogan_quickBtn02.png"), 205, 225);
  quick->setName("all");
  quick->onTap(this, &LegendSloganChoosePop::quickChooseBtnCallback);
  auto* sure = layout.add(make<Button>("legendSlogan_sureBtn01.png", "legendSlogan_sureBtn02.png"), 425, 225);
  sure->setName("sure");
  sure->onTap(this, &LegendSloganChoosePop::sureChooseBtnCallback);
  for (Word& word : words_) choose(word, 0);
  return true;
}

void LegendSloganChoosePop::addWord(ListView& list, size_t index) {
  constexpr Vec kMiddle{76, 79};
  Word& word = words_[index];
  GoodsVo shown;
  shown.setGoodsType(goods::kItem);
  shown.setGoodsId(word.id);
  word.cell = addWordCell(list, index, shown);
  word.cell->setName(format("word %d", word.id));
  word.cell->setTag(static_cast<int>(index));
  word.cell->onTouch(this, &LegendSloganChoosePop::cellItemClick);
  word.cell->get<TextView>("num")->setText(texts::activity("abus_haveNum", word.count));
  auto* mask = word.cell->add(make<ImageView>("propmask.png"), kMiddle, 1, kMask);
  auto* digits = word.cell->add(make<PictureTextView>("", "num003.png", 35.0f, 62.0f, '0'), kMiddle, 2, kDigits);
  digits->setScale(0.6f);
  const Vec corner = Vec{mask->width() / 2, mask->height() / 2} - Vec{5, 5};
  mask->setScale(90 / mask->width());
  auto* clear = mask->add(make<Button>("legendSlogan_closeBtn.png", "legendSlogan_closeBtn.png"), corner, 0,
                          static_cast<int>(index));
  clear->setName(format("clear %d", word.id));
  clear->onTap(this, &LegendSloganChoosePop::closeMaskBtnCallback);
}

int LegendSloganChoosePop::sum() const {
  int all = 0;
  for (const Word& word : words_) all += word.chosen;
  return all;
}

void LegendSloganChoosePop::choose(Word& word, int count) {
  int total = 0;
  word.chosen = std::min(count, word.count);
  for (const char* part : {"selectImg"}) word.cell->get(part)->setVisible(word.chosen > 0);
  for (const int part : {kMask, kDigits}) word.cell->child(part)->setVisible(word.chosen > 0);
  word.cell->child<PictureTextView>(kDigits)->setText(word.chosen);
  for (const Word& one : words_) total += one.count;
  count_->setText(format("%d/%d", sum(), total));
}

// A press that slides off the word counts as a tap.
void LegendSloganChoosePop::cellItemClick(Widget* cell, TouchEvent event) {
  constexpr float kLongPress = 0.3f;
  if (event == TouchEvent::Moved) return;
  unschedule(&LegendSloganChoosePop::longClickWaitHandler);
  if (event == TouchEvent::Began) {
    pressed_ = &words_[static_cast<size_t>(cell->tag())];
    scheduleOnce(&LegendSloganChoosePop::longClickWaitHandler, kLongPress);
  } else if (Word* word = std::exchange(pressed_, nullptr)) {
    choose(*word, word->chosen + 1);
  }
}

void LegendSloganChoosePop::longClickWaitHandler() {
  if (Word* word = std::exchange(pressed_, nullptr)) choose(*word, word->count);
}

void LegendSloganChoosePop::closeMaskBtnCallback(Widget* button) {
  choose(words_[static_cast<size_t>(button->tag())], 0);
}

void LegendSloganChoosePop::quickChooseBtnCallback() {
  int left = 0;
  for (const Word& word : words_) left += word.count;
  if (mode_ == ForWords) left -= left % kAtOnce;
  for (Word& word : words_) {
    choose(word, std::min(left, word.count));
    left -= word.chosen;
  }
}

void LegendSloganChoosePop::sureChooseBtnCallback() {
  std::string pairs;
  for (const Word& word : words_)
    if (word.chosen) pairs += format(pairs.empty() ? "%d-%d" : "#%d-%d", word.id, word.chosen);
  const int all = sum();
  if (!all) return void(CommonTip::show(texts::activity("abus_notChoose")));
  if (mode_ == ForWords && all % kAtOnce) return void(CommonTip::show(texts::activity("abus_chooseTip")));
  const auto chosen = onChosen;
  close();
  chosen(all, pairs);
}
