/*
 * Builds the frame that the honour store and its exchange share, and shows the score in it.
 * setUp() must run before updateMyScore(), which writes to the label created there.
 */
#include "Scenes/Cards/HonourStore/HonourScorePage.h"

#include "Base/Texts.h"

void HonourScorePage::setUp(const Ref<ControlButton>& middle, const Ref<Node>& right) {
  add(make<Sprite>("hs_bg.png"), Vec{width() / 2, height() / 2}, -2);
  addBackBar(*this);
  add(middle, Vec{320, bottom() - 48}, 2);
  add(right, Vec{560, bottom() - 48}, 2);
  auto* caption = add(make<Label>(texts::activity("hs_honor_score"), 18.0f), 10, bottom() + 15);
  caption->setAnchor(0, 0.5f);
  // Starts where the caption ends, since the caption's width depends on its text.
  scoreLabel_ = add(make<Label>("0", 18.0f), 10 + caption->width(), bottom() + 15);
  scoreLabel_->setAnchor(0, 0.5f);
  scoreLabel_->setColor({255, 255, 0});
  scoreLabel_->setName("my score");
}

void HonourScorePage::updateMyScore(int score) {
  score_ = score;
  scoreLabel_->setText(std::to_string(score));
}
