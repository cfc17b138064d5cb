/*
 * Shows a question with its options and judges the tap on the spot. The owner creates it with the
 * question, calls showTime() after adding it and then on every tick, and gets the choice through
 * onAnswer once the result picture has finished its animation. A page takes one answer; the next
 * question needs a new page.
 */
#include "Scenes/Games/Trivia/TriviaQuestion.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "engine/scene/actions.h"
#include "engine/scene/taps.h"

bool TriviaQuestion::init() {
  taps::allowDoubleTapsBelow(*this);
  constexpr Vec kOptions[] = {{-160, -55}, {160, -55}, {-160, -160}, {160, -160}};
  const int type = question_.getQuestionType();
  add(make<ImageView>(formatted("fc_quest_type_img%d.png", type >= 1 && type <= 3 ? type : 1)), 0, 232);
  const std::string texts[] = {texts::activity("downCount5"), "", texts::activity("miao")};
  for (int i = 0; i < 3; ++i) time_[i] = add(make<TextView>(texts[i], 20.0f, i == 1 ? colors::orange : colors::white));
  time_[1]->setName("seconds");
  add(make<ImageView>("fc_bkg3.png"), 0, 84);
  auto* title = add(make<TextView>(question_.getTitle(), 20.0f), -270, 140);
  title->setArea({540, 0});
  title->setAnchor(0, 1);
  title->setName("question");
  // An option's place picks its position: place 2 is the lower left one. Places from 4 on have no
  // position and are skipped.
  for (auto [place, option] : question_.triviaList)
    if (place < static_cast<long long>(std::size(kOptions))) addOption(option, kOptions[place]);
  result_ = add(make<ImageView>(), 0, -107);
  result_->setVisible(false);
  return true;
}

void TriviaQuestion::addOption(const TriviaListVo& option, Vec place) {
  constexpr const char* kPlain = "fc_answer_bkg1.png";
  auto* button = add(make<Button>(kPlain, kPlain, kPlain), place);
  options_.push_back(button);
  button->setTag(option.getId());
  // The button is already in the list, so the numbering starts at 1.
  button->setName(formatted("answer %d", options_.size()));
  button->onTap(this, &TriviaQuestion::answerCallback);
  button->add(make<TextView>(texts::activity(formatted("fc_anser_tag%d", options_.size())), 20.0f), -110, 32)
      ->setAnchor(0.5f, 1);
  auto* text = button->add(make<TextView>(option.getAnswer(), 20.0f), -90, 32);
  text->setArea({200, 0});
  text->setAnchor(0, 1);
}

void TriviaQuestion::showTime(int seconds) {
  time_[1]->setText(seconds);
  // Centres the three texts as one line. Widths of 100, 20 and 40 span -80 to 80, so their middles
  // are at -30, 30 and 60. This is done anew each time because the number's width changes.
  const float left = time_[0]->width(), middle = time_[1]->width(), right = time_[2]->width();
  time_[0]->setPosition(-(middle + right) / 2, 184);
  time_[1]->setPosition((left - right) / 2, 184);
  time_[2]->setPosition((left + middle) / 2, 184);
}

void TriviaQuestion::answerCallback(Widget* tapped) {
  constexpr int kRight = 1;
  constexpr const char *kGood = "fc_answer_bkg2.png", *kBad = "fc_answer_bkg3.png";
  answer_ = tapped->tag();
  // The option with id 1 is the right one, so the result can be shown without asking the server.
  const bool isRight = answer_ == kRight;
  for (Button* option : options_) {
    option->setTouchable(false);
    if (option == tapped)
      option->load(isRight ? kGood : kBad, isRight ? kGood : kBad, isRight ? kGood : kBad);
    else if (!isRight && option->tag() == kRight)
      option->load(kGood, kGood, kGood);
  }
  result_->load(isRight ? "ft_ok.png" : "ft_err.png");
  result_->setVisible(true);
  result_->setScale(0.0001f);
  // Grows past full size and settles after half a second; answer_ keeps the choice until then.
  result_->run(
      act::sequence({act::scaleTo(0.25f, 1.2f), act::scaleTo(0.25f, 1), act::call(this, &TriviaQuestion::tellAnswer)}));
}

void TriviaQuestion::tellAnswer() { onAnswer(answer_); }
