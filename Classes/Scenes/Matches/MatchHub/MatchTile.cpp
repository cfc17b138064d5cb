/*
 * Builds the button of a competition with its layers once, then changes them as a Look demands.
 * show() can be called as often as needed, since it sets each part anew and replaces the sign only
 * when it differs. The red dot is set apart from this by setNews(), because it isn't part of a
 * Look.
 */
#include "Scenes/Matches/MatchHub/MatchTile.h"

#include "Scenes/Common/Labels/TipItem.h"
#include "engine/base/text.h"

using matchModes::Look;

namespace {

std::string tilePicture(const matchModes::Entry& entry, int state) {
  return formatted("%s_%dt.png", entry.picture, state);
}

}  // namespace

// Keeps a reference to the entry, which therefore has to outlive the button. The entries of
// kEntries do.
MatchTile::MatchTile(const matchModes::Entry& entry)
    : Button(tilePicture(entry, 1), tilePicture(entry, 2), tilePicture(entry, 3)), entry_(entry) {
  setName(entry.picture);
  // The tag leads from a tapped button back to its entry through entryOf().
  setTag(entry.mode);
  setZooms(false);
  cover_ = add(make<ImageView>());

  const Vec corner{entry.place == matchModes::Entry::Whole ? -323.0f : -163.0f, 64};
  strip_ = add(make<ImageView>("match_time_mask.png"), corner, 2);
  strip_->setAnchor(0, 0.5f);
  strip_->setScale(0.9f, 1);
  time_ = add(make<TextView>("", 18.0f, Color{236, 172, 36}), corner + Vec{20, 0}, 2);
  time_->setAnchor(0, 0.5f);
  dot_ = addNode(make<TipItem>(3), width() / 2 - 30, height() / 2 - 30, 2);
}

void MatchTile::show(const Look& look) {
  setVisible(look.shown);
  setEnabled(look.open);
  // The cover has no picture until the button is busy for the first time.
  if (look.busy) cover_->load(tilePicture(entry_, 3));
  cover_->setVisible(look.busy);
  strip_->setVisible(look.time.has_value());
  time_->setText(look.time.value_or(""));
  if (look.sign != shownSign_) showSign(look.sign);
}

void MatchTile::setNews(bool news) { dot_->setShown(news); }

void MatchTile::showSign(Look::Sign sign) {
  shownSign_ = sign;
  // Clears the pointer along with the removal, so that None leaves no pointer to a removed sign.
  if (sign_) std::exchange(sign_, nullptr)->remove();
  if (sign == Look::None) return;
  if (sign == Look::Level)
    sign_ = add(make<CommonLevelImg>(entry_.level), Vec{}, 1);
  else
    sign_ = add(make<ImageView>(sign == Look::Tomorrow ? "tomorrow.png" : "ZanWeiKaiQi.png"), Vec{}, 1);
  if (sign == Look::Tomorrow) sign_->setScale(0.5f);
}
