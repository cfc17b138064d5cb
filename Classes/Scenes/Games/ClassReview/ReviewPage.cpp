/*
 * Builds what both screens of the matches share. The count stays empty until a subclass has filled
 * info_ and calls showCount, which needs the label that init creates; the button leads into the
 * subclass's own reviewBtnCb.
 */
#include "Scenes/Games/ClassReview/ReviewPage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"

bool ReviewPage::init() {
  add(make<Sprite>("wc_cr_bg.jpg"), size().middle(), -1);
  addBarStrip(*this);
  count_ = addText(*this, "", {10, barLineY()}, {.color = {240, 184, 5}});
  count_->setName("reviews left");
  addBackBar(*this, 1);
  review_ = add(GmControl::createTextButton("huigu", {this, &ReviewPage::reviewBtnCb}), Vec{320, barButtonY()}, 5);
  return true;
}

Node* ReviewPage::addCorner(const char* picture, Tap tap) {
  return add(GmControl::createImageButton(picture, tap), Vec{560, barButtonY()}, 5);
}

void ReviewPage::showCount() { count_->setText(texts::worldcup2018("wp_review_count", info_->getMatchCount())); }
