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
  if (!mark_->isActing()) mark_->run(act::forEver(act::sequence({act::scaleTo(0.5f, 0.8f), act::scaleTo(0.5f, 1)})));
}

void TipItem::hide() {
  if (!mark_) return;
  mark_->stopActions();
  mark_->setVisible(false);
}

void TipItem::setValue(int number) {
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
  if (label_->width() + 14 <= board_->width()) return;
  board_->setSize(label_->width() + 14, board_->height());
  label_->setX(board_->width() / 2);
}

TipNumLabel::TipNumLabel(const std::string& prefix, const std::string& number, const std::string& suffix,
                         const TipColors& colors, float fontSize, From from)
    : labels_{add(make<Label>(prefix, fontSize, colors.prefix)), add(make<Label>(number, fontSize, colors.number)),
              add(make<Label>(suffix, fontSize, colors.suffix))},
      from_(from) {
  for (Label* label : labels_) label->setAnchor(from == From::Left ? 0 : from == From::Right ? 1 : 0.5f, 0.5f);
  layOut();
  setSize(labels_[0]->width() + labels_[1]->width() + labels_[2]->width(), labels_[0]->height());
}

void TipNumLabel::setString(const std::string& prefix, const std::string& number, const std::string& suffix) {
  labels_[0]->setText(prefix);
  labels_[2]->setText(suffix);
  setNumString(number);
}

void TipNumLabel::setNumString(const std::string& number) {
  labels_[1]->setText(number);
  layOut();
}

void TipNumLabel::layOut() {
  const float w1 = labels_[0]->width(), w2 = labels_[1]->width(), w3 = labels_[2]->width();
  const float places[][3] = {{-(w2 + w3) / 2, (w1 - w3) / 2, (w1 + w2) / 2}, {0, w1, w1 + w2}, {-(w3 + w2), -w3, 0}};
  for (int i = 0; i < 3; ++i) labels_[i]->setX(places[static_cast<int>(from_)][i]);
}
