#pragma once
#include "engine/draw/label.h"

// A red dot, hidden at first, usually near the upper right corner of a button:
//   tip_ = TipItem::on(*button);  ...  tip_->setShown(count > 0);
class TipItem : public Sprite {
 public:
  static TipItem* on(Node& button, int type = 1, int tag = 1);  // at 0.7 of the button's width and height
  explicit TipItem(int type = 1);
  void show();
  void hide();
  void setShown(bool shown) { shown ? show() : hide(); }
  bool getIsVisible() const { return mark_ && mark_->isVisible(); }
  void setValue(int number);  // only for type 0: shows a digit

 private:
  Sprite* mark_ = nullptr;
  AtlasLabel* number_ = nullptr;
};

// A badge that gets wider with its text, but never narrower.
class TipScaleItem : public Node {
 public:
  TipScaleItem();
  void setValue(int number) { setStringText(std::to_string(number)); }
  void setStringText(const std::string& text);

 private:
  NineSlice* board_;
  Label* label_;
};

// The note "Opens at level ...", centred on its position.
class CommonLevelImg : public ImageView {
 public:
  explicit CommonLevelImg(int level);
};
