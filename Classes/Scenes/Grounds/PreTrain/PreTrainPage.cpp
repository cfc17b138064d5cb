/*
 * Builds the frame that the training screens share, where setUp() has to run before
 * showTrainingsLeft(), because it creates the label which that method fills.
 */
#include "Scenes/Grounds/PreTrain/PreTrainPage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/RulePops.h"

SuperRichText& replaceRichText(Widget& on, const std::string& markup, float width) {
  constexpr int kTag = 1001;
  // Finds the text of an earlier call by the fixed tag, so children of the row under other tags
  // stay.
  on.removeByTag(kTag);
  SuperRichText* text = on.add(make<SuperRichText>(), Vec{}, 0, kTag);
  text->setFontSize(20);
  text->renderHtml(markup, width);
  return *text;
}

void PreTrainPage::setUp(std::string_view titleKey) {
  constexpr int kRule = 51;
  SubLayer::setUp("tx_bg.jpg", titleKey, {.strip = true});
  add(CommonRulePop::button(kRule), 560, bottom() - 48);
  left_ = add(make<TextView>(), Vec{10, bottom() + 15}, 1);
  left_->setName("trainings left");
  left_->setAnchor(0, 0.5f);
}

void PreTrainPage::addMainButton(std::string_view key, Tap tap) {
  add(GmControl::createTextButton(key, tap), 320, bottom() - 48);
}

void PreTrainPage::showTrainingsLeft(int count) { left_->setText(texts::train("left_count", count)); }
