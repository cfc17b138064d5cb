/*
 * Builds a large card out of layers and lets it grow into view. init stacks the board, the art and
 * an overlay with the marks, all under card_, so that they move and scale as one piece. onEnter
 * then shrinks the card and runs it from from_ to the middle of the screen.
 */
#include "Scenes/Cards/PlayerSkin/PlayerSkinPop.h"

#include "Data/Records/LevelCap.h"
#include "Model/Cards/PlayerSkin/PlayerSkins.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "engine/base/text.h"
#include "engine/scene/actions.h"

bool PlayerSkinPop::init() {
  setUp({.board = "", .closesAnywhere = true});
  // Type 0 stands for no skin, so ids below 1 are not looked up. An academy player gets board 1
  // whatever he wears, and the type only picks his art: type 2 gives "cardbkg_1_0.png" with
  // "TeensSkin_2s.png".
  const int type = player_.getSkinId() >= 1 ? PlayerUtil::getInstance()->getPlayerSkinType(player_.getSkinId()) : 0;
  const bool youth = player_.getAcademyId() != 0;
  const int board = youth ? 1 : type;
  card_ = add(make<Sprite>(formatted("cardbkg_%d_0.png", board)), from_);
  card_->setName("skin preview");
  const Vec middle = card_->size().middle();
  Sprite* art = card_->add(make<Sprite>(youth ? formatted("TeensSkin_%ds.png", type)
                                              : AuditUtil::getInstance()->getSkinBigCard(player_.getImage(), type)),
                           middle, 2);
  // Width and height are scaled apart, so the art fills 530 by 753 whatever its shape; art of 265
  // by 753 gets 2 and 1. The test avoids a division by zero for an empty picture.
  if (art->width() > 0 && art->height() > 0) art->setScale(530 / art->width(), 753 / art->height());
  addMarks(*card_->add(make<Sprite>(formatted("cardbkg_%d_1.png", board)), middle, 3), type);
  return true;
}

// Marks are children of the overlay, so their places are in its coordinates. Most are fixed
// numbers, which hold only while the overlay pictures keep their size.
void PlayerSkinPop::addMarks(Node& overlay, int skinType) const {
  constexpr int kMostGradation = 20, kMostSmallStars = 7;
  constexpr Vec kRight{1, 0.5f};
  const auto put = [&overlay](const Ref<Node>& mark, Vec place, Vec anchor = {0.5f, 0.5f}) {
    mark->setAnchor(anchor);
    return overlay.add(mark, place, 4);
  };
  const auto [right, top] = overlay.size();
  // A gradation outside 0 to 20 gets no mark.
  if (player_.getGradation() >= 0 && player_.getGradation() <= kMostGradation)
    put(make<BitmapLabel>(formatted("+%d", player_.getGradation()), "numbercard03.fnt"), {40, 708});
  put(make<Label>(player_.getName(), 40.0f), {right / 2 - 14, 131});
  put(make<Label>(formatted("Lv%d/%d", player_.getLevel(), levelCap(player_.getStar())), 40.0f), {right - 26, top - 36},
      kRight);
  if (skinType == skins::kRemoulded) put(make<Sprite>("skin_t2_tag1.png"), {right - 40, top - 106}, kRight);
  // Up to seven stars go down in steps of 40, so three stand at 619, 579 and 539. From eight on, a
  // single large star replaces the column.
  if (player_.getStar() > kMostSmallStars)
    put(make<Sprite>("ak_star.png"), {48, 619})->setScale(2.1f);
  else
    for (int star = 0; star < player_.getStar(); ++star)
      put(make<Sprite>("cardstar1.png"), {44, 619 - 40 * static_cast<float>(star)});
  put(make<Sprite>(formatted("cardposition_1_%d.png", player_.getSelfPosition())), {88, 52});
  const int rating = clanRating_ ? player_.getZonghe3() : player_.getZonghe();
  put(make<BitmapLabel>(std::to_string(rating), "numbercard04.fnt"), {256, 60});
  Node* badge =
      put(make<Sprite>(AuditUtil::getInstance()->getClubIcon(player_.getClub(), "default002.png")), {481, 61});
  scaleToWidth(*badge, 90);
}

void PlayerSkinPop::onEnter() {
  constexpr float kSmallHeight = 294, kSeconds = 0.2f;
  Pop::onEnter();
  // The starting scale makes the card 294 high: one of 882 starts at a third. With no height, the
  // scale is left alone instead of dividing by zero.
  if (card_->height() > 0) card_->setScale(kSmallHeight / card_->height());
  card_->run(act::together({act::moveTo(kSeconds, size().middle()), act::scaleTo(kSeconds, 1)}));
}
