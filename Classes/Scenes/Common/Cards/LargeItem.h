#pragma once
#include <algorithm>

#include "Data/Records/LevelCap.h"
#include "Scenes/Common/Cards/BoardItem.h"

// Base of the large cards of equipment, coaches and clerks. Their "opacity" is that of a dark layer over the card.
template <class R>
class LargeItem : public RecordItem<R> {
 public:
  void setGrayEnabled(bool grey) { this->greyBoard(grey); }
  void setOpacity(int opacity) override { mask_->setOpacity(opacity); }

 protected:
  LargeItem() : RecordItem<R>("cardbkg0.png") {
    mask_ = this->add(make<Sprite>("cardmask001.png"), Vec{}, 2);
    mask_->setAnchor(0, 0);
    mask_->setOpacity(0);
  }
  // Writes the name down the left edge, one character per line.
  void putName(const std::string& name, float fontSize) {
    this->putAt(make<Label>(name, fontSize, Size{fontSize, 0}), {12, this->height() - 50}, {0, 1}, -1, 4);
  }
  // Returns "Lv12/60" in the picture font of the cards.
  static Ref<AtlasLabel> levelDigits(int level, int most) {
    auto digits = make<AtlasLabel>(levelText(level, most), "cardnum3.png", 8.0f, 15.0f, '/');
    digits->setAnchor(1, 0.5f);
    return digits;
  }
  static std::string levelText(int level, int most) {
    return ":;" + std::to_string(level) + "/" + std::to_string(most);
  }
  void putPicture(const std::string& picture, int tag) {
    Sprite* shown = this->put(picture, tag, 3);
    if (shown->height() > 0) shown->setScale(294 / shown->height());
  }
  static void addStars(Node& bar, int count, const char* star, float from, float step, float scale = 1) {
    for (int i = 0; i < std::min(count, kHighestStar); ++i)
      bar.add(make<Sprite>(star), from + step * static_cast<float>(i), bar.height() / 2)->setScale(scale);
  }

 private:
  Sprite* mask_;
};
