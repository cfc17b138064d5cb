/*
 * Draws the heart button with its count and rising hearts, and the anchor's line of words. A tap
 * just calls onPraise; the count and the hearts change when the owner calls updatePraiseLabel and
 * showPraiseAnim.
 */
#include "Scenes/Countries/Anchor/WorldCupAnchorPraisePanel.h"

#include "engine/base/clock.h"
#include "engine/base/text.h"
#include "engine/scene/actions.h"

WorldCupAnchorPraisePanel::WorldCupAnchorPraisePanel() {
  auto* button = add(make<Button>("wc_anchor_pra_1t.png", "wc_anchor_pra_2t.png", "wc_anchor_pra_1t.png"), 0, 0);
  button->setName("praise");
  button->onTap(this, &WorldCupAnchorPraisePanel::praiseBtnTouchCb);
  add(make<ImageView>("wc_anchor_pra_img1.png"), 0, 0);
  count_ = add(make<TextView>("", 16.0f), 0, -40);
  count_->setName("praises");
  hearts_ = add(make<Widget>(), 0, 0);
}

void WorldCupAnchorPraisePanel::onExit() {
  // Hearts that are still rising are dropped here instead of waiting for their own last step.
  hearts_->removeAll();
  Widget::onExit();
}

void WorldCupAnchorPraisePanel::updatePraiseLabel(int count) {
  count_->setText(count < 1 ? "" : std::to_string(count));
}

void WorldCupAnchorPraisePanel::showPraiseAnim() {
  constexpr int kPictures = 3, kSpread = 25;
  auto* heart = hearts_->add(make<ImageView>(formatted("wc_anchor_pra_tag%d.png", 1 + randomNumber(kPictures))),
                             static_cast<float>(kSpread - randomNumber(2 * kSpread + 1)), 0);
  // The fade outlasts the rise, so a heart is removed after 0.6 + 0.2 = 0.8 seconds. Each heart
  // runs alone, so quick taps show several.
  heart->run(act::sequence(
      {act::together({act::moveBy(0.5f, {0, 120}), act::fadeOut(0.6f)}), act::delay(0.2f), act::removeSelf()}));
}

WorldCupAnchorWordsItem::WorldCupAnchorWordsItem(const std::string& words) {
  constexpr float kGap = 5;
  setName("words");
  add(make<ImageView>("wc_anchor_words_bkg.png"), 0, 0);
  auto* text = add(make<TextView>(words, 24.0f), 0, 0);
  auto* heart = add(make<ImageView>("wc_heart.png"), text->width() / 2 + kGap, 0);
  // Centres text and heart together: with a text of 200 and a heart of 30, the line reaches from
  // -120 to 120.
  text->setX(-heart->width() / 2 - kGap);
}
