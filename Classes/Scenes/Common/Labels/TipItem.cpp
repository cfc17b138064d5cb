/*
 * Provides small marks for buttons and boards: a pulsing tip, a text on a board that widens, and a
 * level number beside a picture of words. A TipItem of an unknown type has no mark, and only type
 * 0 has a number, so its methods check for these parts first.
 */
#include "Scenes/Common/Labels/TipItem.h"

#include "engine/scene/actions.h"

TipItem* TipItem::on(Node& button, int type, int tag) {
  return button.add(make<TipItem>(type), Vec{button.width() * 0.7f, button.height() * 0.7f}, 100, tag);
}

TipItem::TipItem(int type) {
  static const char* const pictures[] = {"tipBg.png", "tipMark.png", "tipMark2.png", "tipMark3.png"};
  if (type < 0 || type > 3) return;
  mark_ = add(make<Sprite>(pictures[type]));
  mark_->setVisible(false);
  if (type != 0) return;
  number_ = mark_->add(make<AtlasLabel>("0", "tipNum.png", 31.0f, 34.0f, '/'), 15, 15);
  number_->setScale(0.5f);
}

void TipItem::show() {
  if (!mark_) return;
  mark_->setVisible(true);
  // Repeated calls must not add a second pulse to the running one. hide() stops the actions, so
  // the next show() starts afresh.
  if (!mark_->hasActions()) mark_->run(act::forEver(act::sequence({act::scaleTo(0.5f, 0.8f), act::scaleTo(0.5f, 1)})));
}

void TipItem::hide() {
  if (!mark_) return;
  mark_->stopActions();
  mark_->setVisible(false);
}

void TipItem::setValue(int number) {
  // The atlas begins with '/', the character just before '0', so numbers outside 1 to 9 show its
  // first picture.
  if (number_) number_->setText(number >= 1 && number <= 9 ? std::to_string(number) : "/");
}

TipScaleItem::TipScaleItem()
    : board_(add(make<NineSlice>("kf_sid_bkg.9.png"))), label_(board_->add(make<Label>("", 18.0f))) {
  board_->setAnchor(0.5f, 0.5f);
  label_->setAnchor(0.5f, 0.5f);
  label_->setPosition(board_->width() / 2, board_->height() / 2 + 1);
}

void TipScaleItem::setStringText(const std::string& text) {
  label_->setText(text);
  // The board only grows: a text 100 wide needs 114, and a shorter text later keeps that width.
  if (label_->width() + 14 <= board_->width()) return;
  board_->setSize(label_->width() + 14, board_->height());
  label_->setX(board_->width() / 2);
}

CommonLevelImg::CommonLevelImg(int level) {
  auto* board = add(make<ImageView>("open_bg.png"));
  board->setScale(0.5f);
  auto* digits = board->addNode(make<AtlasLabel>(std::to_string(level), "open_num.png", 35.0f, 47.0f));
  auto* words = board->add(make<ImageView>("open_decs.png"));
  // Centres the pair: digits of 40 and words of 60 start at -50 and -10, and end at 50.
  const float left = -(digits->width() + words->width()) / 2;
  digits->setAnchor(0, 0.5f);
  words->setAnchor(0, 0.5f);
  digits->setPosition(left, 0);
  words->setPosition(left + digits->width(), 0);
}
