#pragma once
#include "engine/draw/label.h"

// A red dot. It is made hidden; as a rule it stands near the upper right corner of a button:
//   tip_ = TipItem::on(*button);  ...  tip_->setShown(count > 0);
class TipItem : public Sprite {
 public:
  static TipItem* on(Node& button, int type = 1, int tag = 1);  // at 0.7 of its width and height
  explicit TipItem(int type = 1);
  void show();
  void hide();
  void setShown(bool shown) { shown ? show() : hide(); }
  bool getIsVisible() const { return mark_ && mark_->isVisible(); }
  void setValue(int number);  // type 0 only: one digit

 private:
  Sprite* mark_ = nullptr;
  AtlasLabel* number_ = nullptr;
};

// A badge that widens with its text; it never shrinks.
class TipScaleItem : public Node {
 public:
  TipScaleItem();
  void setValue(int number) { setStringText(std::to_string(number)); }
  void setStringText(const std::string& text);

 private:
  NineSlice* board_;
  Label* label_;
};

// "Opens at level ...", in the middle of its place.
class CommonLevelImg : public ImageView {
 public:
  explicit CommonLevelImg(int level);
};
