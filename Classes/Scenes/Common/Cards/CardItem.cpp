/*
 * Builds a player's large card on a board sprite: background, portrait and frame are its layers,
 * and texts, stars and badge are children of the frame. setConfigData() removes the old card,
 * chooses the pictures of a plain or skinned card and passes them to build(), which takes the
 * positions from a Look. The rating is filled in last, because build() creates its label. frame_,
 * badge_ and rating_ point into the board's contents and are reset whenever these are removed. The
 * mask lies beside the board and stays through all of this.
 */
#include "Scenes/Common/Cards/CardItem.h"

#include <algorithm>

#include "Data/Records/LevelCap.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerUtil.h"

// Positions and sizes on a card: plain, or with a skin, whose pictures are 2.5 times as large.
struct CardItem::Look {
  // "level" is the distance from the upper right corner, "name" the x from the middle.
  Vec grade, name, level, stars, bigStar, rating, type, position, badge;
  // artHeight is measured on the board, whereas the positions, starStep and badgeWidth are
  // measured on the frame and shrink with it on a skinned card.
  float text, starStep, bigStarScale, artHeight, badgeWidth;
  const char *gradeFont, *ratingFont, *star, *positions;
};

const CardItem::Look CardItem::kPlain{.grade = {21, 298},
                                      .name = {-5, 60},
                                      .level = {13, 18},
                                      .stars = {21, 262},
                                      .bigStar = {25, 242},
                                      .rating = {111, 30},
                                      .type = {111, 22},
                                      .position = {38, 30},
                                      .badge = {202, 30},
                                      .text = 18,
                                      .starStep = 16,
                                      .bigStarScale = 1,
                                      .artHeight = 294,
                                      .badgeWidth = 38,
                                      .gradeFont = "numbercard02.fnt",
                                      .ratingFont = "numbercard01.fnt",
                                      .star = "cardstar.png",
                                      .positions = "cardposition_0_%d.png"};
// Coordinates on the large frame, which build() scales to a width of 228 together with its marks.
// "type" is unused here, as only plain cards get a type picture.
const CardItem::Look CardItem::kSkinned{.grade = {40, 708},
                                        .name = {-14, 131},
                                        .level = {26, 36},
                                        .stars = {44, 619},
                                        .bigStar = {48, 599},
                                        .rating = {256, 60},
                                        .type = {},
                                        .position = {88, 60},
                                        .badge = {481, 61},
                                        .text = 40,
                                        .starStep = 40,
                                        .bigStarScale = 2.1f,
                                        .artHeight = 317.52f,
                                        .badgeWidth = 90,
                                        .gradeFont = "numbercard03.fnt",
                                        .ratingFont = "numbercard04.fnt",
                                        .star = "cardstar1.png",
                                        .positions = "cardposition_1_%d.png"};

CardItem::CardItem() : board_(add(make<Sprite>("cardbkg0.png"))), mask_(nullptr) {
  // Order 2 puts the mask above the board with everything on it; it starts fully transparent.
  mask_ = add(make<Sprite>("cardmask001.png"), Vec{}, 2);
  for (Sprite* layer : {board_, mask_}) layer->setAnchor(0, 0);
  mask_->setOpacity(0);
  setSize(board_->size());
  setTouchOptions({.needsHandler = true});
}

// Adds a mark to the frame, centred on "place". frame_ must be set, so build() creates the frame
// before the first mark. Callers that need another anchor change it on the returned mark.
template <class T>
T* CardItem::put(const Ref<T>& mark, Vec place, float scale) {
  mark->setAnchor(0.5f, 0.5f);
  mark->setScale(scale);
  return frame_->add(mark, place, 4);
}

// Rebuilds the card from nothing. A player with less than one star also leaves it empty, although
// item() then still returns the record.
void CardItem::setConfigData(const Ref<ConfigCardItem>& item, bool useZonghe2) {
  board_->removeAll();
  // These nodes were removed with the board's children. With null here, updateZonghe() and
  // setCountryIcon() do nothing on an empty card.
  frame_ = badge_ = nullptr;
  rating_ = nullptr;
  empty_ = true;
  item_ = item;
  if (!item || player().getStar() < 1) return;

  const AuditUtil& art = *AuditUtil::getInstance();
  // A skin type of 0 leads to the plain card, even if the player has a skin id.
  const int skin = player().getSkinId() > 0 ? PlayerUtil::getInstance()->getPlayerSkinType(player().getSkinId()) : 0;
  const bool academy = player().getAcademyId() != 0, glory = player().getHonourStaus() != 0;
  if (skin >= 1) {
    // Academy players get the background and frame of skin 1, but a portrait by their own skin
    // type: type 3 gives cardbkg_1_0.png with TeensSkin_3s.png.
    const int shown = academy ? 1 : skin;
    build(kSkinned, formatted("cardbkg_%d_0.png", shown), formatted("cardbkg_%d_1.png", shown),
          academy ? formatted("TeensSkin_%ds.png", skin) : art.getSkinBigCard(player().getPlayerId(), skin));
    if (skin == 2)
      put(make<Sprite>("skin_t2_tag1.png"), {frame_->width() - 40, frame_->height() - 106})->setAnchor(1, 0.5f);
  } else {
    build(kPlain, glory ? "cardbkg_glory.png" : "cardbkg_0_0.png",
          glory ? "cardbkg_glory2.png" : formatted("cardbkg_0_%d.png", player().getStar()),
          art.getBigCard(player().getImage()));
    // The type picture is chosen from 1 to 8 without 4; other values get none. Honour and academy
    // come before it and have pictures of their own.
    const int type = player().getLegend();
    if (glory)
      put(make<Sprite>("cardtype_glory.png"), {111, 18});
    else if (!academy && type >= 1 && type <= 8 && type != 4)
      put(make<Sprite>(formatted("cardtype_0_%d.png", type)), kPlain.type);
    if (academy) put(make<Sprite>("t_cardType2.png"), kPlain.type);
  }
  updateZonghe(useZonghe2 ? player().getZonghe2() : player().getZonghe());
  empty_ = false;
}

// Lays out the layers and marks for one Look. The rating label stays blank until updateZonghe() is
// called.
void CardItem::build(const Look& look, const std::string& back, const std::string& frame, const std::string& art) {
  // The look is recognised by its address, so "look" must be kPlain or kSkinned itself and not a
  // copy. Honour changes only the plain card.
  const bool skinned = &look == &kSkinned, glory = !skinned && player().getHonourStaus();
  const Vec middle = board_->size().middle();
  auto* ground = board_->add(make<Sprite>(back), middle, 1);
  frame_ = board_->add(make<Sprite>(frame), middle, 3, 11);
  // Order 2 puts the portrait between the background and the frame, though it is added last.
  auto* portrait = board_->add(make<Sprite>(art), middle, 2, 12);
  if (skinned) {
    scaleToWidth(*ground, 228);
    scaleToWidth(*frame_, 228);
  }
  // Scales by height, whatever the size of the picture; a portrait without height would cause a
  // division by zero.
  if (portrait->height() > 0) portrait->setScale(look.artHeight / portrait->height());

  // Honour players have their grade in thousands: 3500 is shown as +3. For others the value is
  // shown as it is from 0 to 20, and not at all above that.
  const int gradation = glory ? player().getGradation() / 1000 : player().getGradation();
  if (player().getGradation() >= 0 && (glory || gradation <= 20))
    put(make<BitmapLabel>(formatted("+%d", gradation), look.gradeFont), look.grade);

  const Color pale{255, 247, 173};
  auto* name = put(make<Label>(player().getName(), look.text), {frame_->width() / 2 + look.name.x, look.name.y});
  if (!skinned) name->setColor(glory ? Color{58, 48, 1} : pale);
  auto* level = put(make<Label>(glory ? formatted("Lv%d", player().getLevel())
                                      : formatted("Lv%d/%d", player().getLevel(), levelCap(player().getStar())),
                                look.text),
                    {frame_->width() - look.level.x, frame_->height() - look.level.y});
  // The right end is fixed, so longer levels such as "Lv100/120" grow to the left and stay on the
  // card.
  level->setAnchor(1, 0.5f);
  if (!skinned) level->setColor(pale);

  addStars(look);
  rating_ = put(make<BitmapLabel>("", look.ratingFont), look.rating);
  put(make<Sprite>(formatted(look.positions, player().getSelfPosition())), look.position);
  badge_ = put(make<Sprite>(AuditUtil::getInstance()->getClubIcon(player().getClub(), "default002.png")), look.badge);
  scaleToWidth(*badge_, look.badgeWidth);
}

// Shows a single big star in place of more than 7. Honour cards are exempt: they count their own
// honour stars, with kHighestStar as the limit.
void CardItem::addStars(const Look& look) {
  const bool glory = &look == &kPlain && player().getHonourStaus();
  if (!glory && player().getStar() > 7) {
    put(make<Sprite>("ak_star.png"), look.bigStar, look.bigStarScale);
    return;
  }
  const int stars = glory ? player().getHonourStar() : player().getStar();
  // The column runs downwards: on a plain card the third star is at 262 - 2 * 16 = 230. A count of
  // zero or less adds nothing.
  for (int i = 0; i < std::min(stars, kHighestStar); ++i)
    put(make<Sprite>(glory ? "cardstar_glory.png" : look.star),
        look.stars - Vec{0, look.starStep * static_cast<float>(i)});
}

void CardItem::updateZonghe(int rating) {
  constexpr int kMost = 9999;
  // A rating of 12000 is shown as 9999, which limits the text to four digits.
  if (rating_) rating_->setText(std::to_string(std::min(rating, kMost)));
}

// Changes the badge that build() made, so call it after setConfigData(), which brings the club's
// badge back.
void CardItem::setCountryIcon(int countryId) {
  if (!badge_) return;
  badge_->setVisible(countryId >= 1);
  if (countryId >= 1) badge_->load(AuditUtil::getInstance()->getBwcCounryIcon(countryId, "default002.png"));
}

// Works on the layers and marks that exist now; a card built later needs another call. Texts in
// picture fonts, such as grade and rating, keep their colours.
void CardItem::setGrayEnabled(bool grey) {
  for (const Ref<Node>& layer : board_->children()) {
    layer->setGrey(grey);
    for (const Ref<Node>& mark : layer->children())
      if (!as<BitmapLabel>(mark.get())) mark->setGrey(grey);
  }
}

void CardItem::setOpacity(int opacity) { mask_->setOpacity(opacity); }
