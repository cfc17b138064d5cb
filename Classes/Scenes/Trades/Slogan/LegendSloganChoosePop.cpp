/*
 * Lets the player set a number for each tradable word and hands the total and the choice to
 * onChosen. Each way of choosing ends in mark, which limits the number and updates the cell,
 * followed by showSums for the counter. The cells and their clear buttons carry the word's index
 * in words_ as their tag, and pressed_ connects the start of a touch with its end or with the long
 * press timer. Confirming checks the total before the pop closes.
 */
#include "Scenes/Trades/Slogan/LegendSloganChoosePop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

constexpr int kMask = 101, kDigits = 102, kAtOnce = 3;

}  // namespace

// isEmpty_ looks at all words, while words_ takes only the tradable ones. words_ must not grow
// after this, since pressed_ points into it.
LegendSloganChoosePop::LegendSloganChoosePop(Mode mode, const WordList& own)
    : mode_(mode), isEmpty_(own.words.empty()) {
  for (const auto& word : own.tradable()) words_.push_back({word->getGoodsId(), word->getGoodsNum()});
}

bool LegendSloganChoosePop::init() {
  if (!build("wp_img_title_1.png", "abus_text6", isEmpty_)) return false;
  Widget& layout = this->layout();
  layout.get("sureBtn")->setVisible(false);
  for (size_t i = 0; i < words_.size(); ++i) addCell(i);

  const auto* caption = addText<TextView>(layout, texts::activity("abus_choose"), {270, 270}, {.size = 18});
  count_ = addText<TextView>(layout, "", behind(*caption, 5), {.size = 18, .color = colors::green});
  count_->setName("chosen");
  auto* quick = layout.add(make<Button>("legendSlogan_quickBtn01.png", "legendSlogan_quickBtn02.png"), 205, 225);
  quick->setName("all");
  quick->onTap(this, &LegendSloganChoosePop::quickChooseBtnCallback);
  auto* sure = layout.add(make<Button>("legendSlogan_sureBtn01.png", "legendSlogan_sureBtn02.png"), 425, 225);
  sure->setName("sure");
  sure->onTap(this, &LegendSloganChoosePop::sureChooseBtnCallback);
  // A chosen number of 0 hides the mask, the digits and the selection picture of each new cell.
  for (Word& word : words_) mark(word, 0);
  showSums();
  return true;
}

void LegendSloganChoosePop::addCell(size_t index) {
  constexpr Vec kMiddle{76, 79};
  Word& word = words_[index];
  word.cell = addWord(word.id);
  word.cell->setTag(static_cast<int>(index));
  word.cell->onTouch(this, &LegendSloganChoosePop::cellItemClick);
  word.cell->get<TextView>("num")->setText(texts::activity("abus_haveNum", word.count));
  auto* mask = word.cell->add(make<ImageView>("propmask.png"), kMiddle, 1, kMask);
  auto* digits = word.cell->add(make<PictureTextView>("", "num003.png", 35.0f, 62.0f, '0'), kMiddle, 2, kDigits);
  digits->setScale(0.6f);
  // Taken from the size before the scale is set, as children are placed in the mask's own unscaled
  // coordinates.
  const Vec corner = Vec{mask->width() / 2, mask->height() / 2} - Vec{5, 5};
  mask->setScale(90 / mask->width());
  auto* clear = mask->add(make<Button>("legendSlogan_closeBtn.png", "legendSlogan_closeBtn.png"), corner, 0,
                          static_cast<int>(index));
  clear->setName(formatted("clear %d", word.id));
  clear->onTap(this, &LegendSloganChoosePop::closeMaskBtnCallback);
}

long long LegendSloganChoosePop::sum(int Word::*part) const {
  long long all = 0;
  for (const Word& word : words_) all += word.*part;
  return all;
}

void LegendSloganChoosePop::choose(Word& word, int count) {
  mark(word, count);
  showSums();
}

void LegendSloganChoosePop::mark(Word& word, int count) {
  // A tap on a word that is already fully chosen thus changes nothing.
  word.chosen = std::min(count, word.count);
  word.cell->get("selectImg")->setVisible(word.chosen > 0);
  for (const int part : {kMask, kDigits}) word.cell->child(part)->setVisible(word.chosen > 0);
  word.cell->child<PictureTextView>(kDigits)->setText(word.chosen);
}

void LegendSloganChoosePop::showSums() {
  count_->setText(formatted("%lld/%lld", sum(&Word::chosen), sum(&Word::count)));
}

// A press that slides off the word counts as a tap.
void LegendSloganChoosePop::cellItemClick(Widget* cell, TouchEvent event) {
  constexpr float kLongPress = 0.3f;
  if (event == TouchEvent::Moved) return;
  // Each event but a move stops the timer, so a short tap cannot be followed by a late long press.
  unschedule(&LegendSloganChoosePop::longClickWaitHandler);
  if (event == TouchEvent::Began) {
    pressed_ = &words_[static_cast<size_t>(cell->tag())];
    scheduleOnce(&LegendSloganChoosePop::longClickWaitHandler, kLongPress);
  } else if (Word* word = std::exchange(pressed_, nullptr)) {
    choose(*word, word->chosen + 1);
  }
}

void LegendSloganChoosePop::longClickWaitHandler() {
  // Clearing pressed_ makes the release after a long press find nothing, so it does not add one
  // more.
  if (Word* word = std::exchange(pressed_, nullptr)) choose(*word, word->count);
}

void LegendSloganChoosePop::closeMaskBtnCallback(Widget* button) {
  choose(words_[static_cast<size_t>(button->tag())], 0);
}

void LegendSloganChoosePop::quickChooseBtnCallback() {
  long long left = sum(&Word::count);
  // Counts of 4, 3 and 1 make 8, of which 6 can be used: the loop marks 4, 2 and 0.
  if (mode_ == ForWords) left -= left % kAtOnce;
  for (Word& word : words_) {
    mark(word, static_cast<int>(std::min<long long>(left, word.count)));
    left -= word.chosen;
  }
  showSums();
}

void LegendSloganChoosePop::sureChooseBtnCallback() {
  std::string pairs;
  for (const Word& word : words_)
    if (word.chosen) pairs += formatted(pairs.empty() ? "%d-%d" : "#%d-%d", word.id, word.chosen);
  const long long all = sum(&Word::chosen);
  if (!all) return void(CommonTip::show(texts::activity("abus_notChoose")));
  // In this mode a total of 5 is refused, while 6 passes.
  if (mode_ == ForWords && all % kAtOnce) return void(CommonTip::show(texts::activity("abus_chooseTip")));
  // Copied first, since close may free the pop and its member.
  const auto chosen = onChosen;
  close();
  chosen(all, pairs);
}
