/*
 * Builds a player's small square from tagged layers on a board, with the kit, the glow and the
 * booking and rent marks beside the board. setConfigData() empties the board and adds the head
 * first, because the level is attached to it and several marks are placed by its size. The parts
 * are found again by tag when a setter shows or hides them. Status and glow are reset at the end,
 * so they have to be set after the record. The kit view hides the board and the glow without
 * removing them, so switching back needs no rebuild.
 */
#include "Scenes/Common/Cards/CardSmallItem.h"

#include "Control/GmControl.h"
#include "Scenes/Common/Cards/TiliBar.h"
#include "Scenes/Common/Effects/HeadGlow.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/Injury.h"
#include "Util/Players/PlayerUtil.h"
#include "engine/scene/actions.h"

namespace {

// An injury takes precedence over the condition. With neither, the result is empty, so that no
// mark is added; zt_0.png is only the default for a name that was formed.
std::string conditionPicture(int wound, int condition) {
  const std::string name = isInjury(wound)  ? formatted("zt_w_%d.png", wound)
                           : condition >= 1 ? formatted("zt_%d.png", condition)
                                            : "";
  return name.empty() ? "" : GmControl::getImageNameOrDefault(name, "zt_0.png");
}

// The first match wins: honour, then academy, then a type from 1 to 8 except 4. An empty result
// means no type picture, which also decides the shape of the grey layer.
std::string typePicture(const PlayerInstanceVo& player) {
  if (player.getHonourStaus()) return "headtype_glory.png";
  if (player.getAcademyId()) return "t_cardType1.png";
  const int type = player.getLegend();
  return type >= 1 && type <= 8 && type != 4 ? formatted("headtype%d.png", type) : "";
}

}  // namespace

CardSmallItem::CardSmallItem()
    : booking_(add(make<Sprite>("red_card_1.png"), 99, 102)),
      rent_(add(make<Sprite>("rent_card_1.png"), 102, 102)),
      board_(add(make<Sprite>("headbkg.png"))),
      mask_(nullptr),
      kit_(add(make<Node>())) {
  mask_ = add(make<Sprite>("head_mask.png"));
  setTouchOptions({.refusesHidden = true});
  for (Sprite* mark : {booking_, rent_}) mark->setAnchor(0, 1);
  for (Sprite* layer : {board_, mask_}) layer->setAnchor(0, 0);
  for (Node* hidden : std::initializer_list<Node*>{booking_, rent_, kit_, mask_}) hidden->setVisible(false);
  // The size comes from the default board picture; the layers are placed by it.
  setSize(board_->size());
}

template <class T>
T* CardSmallItem::put(const Ref<T>& layer, Vec place, Part tag, Vec anchor) {
  layer->setAnchor(anchor);
  return board_->add(layer, place, 0, tag);
}

void CardSmallItem::setConfigData(const Ref<ConfigCardItem>& item, bool showLevel, bool useSkinType) {
  board_->removeAll();
  // The head and the bar were children of the board and are gone. With tili_ null,
  // setTiliBarEnabled() only stores its choice until there is a card.
  head_ = nullptr;
  tili_ = nullptr;
  item_ = item;
  if (!item) return;
  addHead(useSkinType);
  addLevel(showLevel);
  addMarks();
  addCondition();
  addGrade();

  tili_ = board_->add(make<TiliBar>(TiliBar::Small), width() - 20, height() - 12);
  tili_->updateBar(player().getTili());
  // Applies the stored choice to the new bar. This comes after addLevel(), because a visible bar
  // moves the level text.
  setTiliBarEnabled(tiliShown_);
  // Must follow addMarks(), which adds the type picture that is looked up here.
  put(make<Sprite>(part(kType) ? "signinmask.png" : "signinmask2.png"), size().middle(), kGrey)->setVisible(false);
  // Hides the two status marks, which addMarks() creates visible.
  setPlayerStatus(0);
  // The glow belongs to the item and not to the board, so removing the layers did not end it.
  setClubAnim(false);
  setClothNum(player().getNumber());
}

void CardSmallItem::addHead(bool useSkinType) {
  const Vec middle = size().middle();
  if (player().getHonourStaus())
    put(make<Sprite>("headlight_glory.png"), middle, kLight);
  else if (player().getStar() >= 1)
    put(make<Sprite>(formatted("headlight%d.png", player().getStar())), middle, kLight);

  // A player's own skin decides. Without one, the type stored in the item is used, but only if the
  // caller asks for it.
  int skin = player().getSkinId() >= 1 ? PlayerUtil::getInstance()->getPlayerSkinType(player().getSkinId())
             : useSkinType             ? getSkinType()
                                       : 0;
  if (player().getSkinId() >= 1) {
    // Academy players with any skin get the background of skin 1. The result is stored, so
    // getSkinType() returns what is shown; without an own skin the stored type stays as it was.
    if (skin >= 1 && player().getAcademyId()) skin = 1;
    setSkinType(skin);
  }
  if (skin >= 1) put(make<Sprite>(formatted("head_bkg_skin%d.png", skin)), middle, kSkin);

  head_ = put(make<Sprite>(AuditUtil::getInstance()->getSmallCard(player().getImage())), middle, kHead);
  head_->setScale((width() - 8) / width());
}

// Shows a count or a level. Without showLevel, 5 cards give "x5", and a single card gives its
// level, or "x1" if getSex() is 1. With showLevel the count is ignored. A level below 1, or a
// count below 1 without showLevel, adds no label.
void CardSmallItem::addLevel(bool showLevel) {
  const int count = item_->getCardNum();
  std::string text;
  if (!showLevel && (count > 1 || (count == 1 && player().getSex() == 1)))
    text = formatted("x%d", count);
  else if ((showLevel || count == 1) && player().getLevel() >= 1)
    text = formatted("Lv%d", player().getLevel());
  if (text.empty()) return;
  auto label = make<Label>(text, 22.0f);
  label->setAnchor(0.5f, 0.5f);
  // The label is a child of the head and scales with it, so it has to be looked up there and not
  // on the board.
  head_->add(label, Vec{head_->width() - label->width() / 2 - 5, head_->height() - label->height() / 2 - 2}, 0, kLevel);
}

void CardSmallItem::addMarks() {
  const int position = player().getSelfPosition();
  if (position >= 1)
    put(make<Sprite>(
            GmControl::getImageNameOrDefault(formatted("headposition_%d.png", position), "headposition_0.png")),
        {-4, height() + 3}, kPosition, {0, 1});
  if (const std::string type = typePicture(player()); !type.empty()) put(make<Sprite>(type), {width() / 2, 5}, kType);
  put(make<Sprite>("up.png"), {head_->width() + 2, head_->height() - 2}, kUp, {0, 1});
  auto tip = make<Sprite>("tipMark.png");
  put(tip, {head_->width() - tip->width() / 2, head_->height() + tip->height() / 2}, kTip, {0, 1});
}

// For kNoInjuries the wound counts as 0, so the condition can show where an injury would hide it.
// The mark is created hidden, like the grade.
void CardSmallItem::addCondition() {
  const std::string picture =
      conditionPicture(getItemType() == kNoInjuries ? 0 : player().getWound(), player().getZhuangTai());
  if (!picture.empty()) put(make<Sprite>(picture), {head_->width() - 5, 5}, kCondition, {1, 0})->setVisible(false);
}

// Honour players with status 1 have their grade in thousands: 3500 gives "+3", and 500 gives a
// label without text. For other players only 1 to 20 adds a label.
void CardSmallItem::addGrade() {
  const int gradation = player().getGradation();
  std::string text;
  if (!player().getHonourStaus()) {
    if (gradation < 1 || gradation > 20) return;
    text = formatted("+%d", gradation);
  } else {
    if (player().getHonourStaus() != 1 || gradation < 1) return;
    if (gradation / 1000 >= 1) text = formatted("+%d", gradation / 1000);
  }
  auto* label = put(make<BitmapLabel>(text, "txt_grade.fnt"), {16, 21}, kGrade);
  label->setScale(0.7f);
  label->setVisible(false);
}

// Parts that this player does not have are skipped, so callers need not check which ones were
// added.
void CardSmallItem::showPart(Part tag, bool shown) {
  if (Node* found = board_->child(tag)) found->setVisible(shown);
}

// 1 shows the first mark, 2 the second, and other values hide both.
void CardSmallItem::setPlayerStatus(int status) {
  showPart(kUp, status == 1);
  showPart(kTip, status == 2);
}

// The choice is kept for later records. A visible bar needs room, so the level gets smaller and
// moves 16 lower, from 2 to 18 below the top edge, and stays there until the next record.
void CardSmallItem::setTiliBarEnabled(bool shown) {
  tiliShown_ = shown;
  if (!tili_) return;
  tili_->setVisible(shown);
  Label* level = head_->child<Label>(kLevel);
  if (!shown || !level) return;
  // The size is changed before the position, which is worked out from the label's new width and
  // height.
  level->setFontSize(18);
  level->setPosition(head_->width() - level->width() / 2 - 5, head_->height() - level->height() / 2 - 18);
}

void CardSmallItem::setBackground(const std::string& picture) {
  board_->load(GmControl::getImageNameOrDefault(picture, "headbkg.png"));
}

void CardSmallItem::setClubAnim(bool glows) {
  // Repeated calls change nothing, so there is at most one glow and a running one is not
  // restarted.
  if (glows == bool(glow_)) return;
  if (glows) {
    glow_ = add(make<Sprite>(), size().middle());
    // A glow that is switched on during the kit view waits hidden until setClothStatus() shows the
    // board again.
    glow_->setVisible(!kitView_);
    glow();
  } else {
    glow_->remove();
    glow_ = nullptr;
  }
}

void CardSmallItem::glow() { runHeadGlow(*glow_); }

void CardSmallItem::setAnimaColor(Color color) {
  if (glow_) glow_->setColor(color);
}

void CardSmallItem::onEnter() {
  TapItem::onEnter();
  // Starts the effect again on each entry, if the glow is on.
  if (glow_) glow();
}

// 1 shows the kit, other values the card. The booking mark stays visible in both views and only
// moves to fit.
void CardSmallItem::setClothStatus(int status) {
  if (kitView_ == (status == 1)) return;
  kitView_ = status == 1;
  kit_->setVisible(kitView_);
  board_->setVisible(!kitView_);
  if (glow_) glow_->setVisible(!kitView_);
  booking_->setPosition(kitView_ ? Vec{90, 95} : Vec{99, 102});
}

void CardSmallItem::setClothNum(int number) {
  if (number == clothNum_) return;
  clothNum_ = number;
  auto* label = kit_->child<AtlasLabel>(kKitNumber);
  // The label is made at the first number and then reused; it belongs to the kit, so it outlives
  // the board's layers.
  if (!label) {
    label = kit_->add(make<AtlasLabel>("", "headnum.png", 36.0f, 68.0f), Vec{width() - 40, 5}, 2, kKitNumber);
    label->setAnchor(0, 0);
    label->setScale(0.5f);
  }
  label->setText(std::to_string(number));
}

void CardSmallItem::setClothClub(int club) {
  const AuditUtil& art = *AuditUtil::getInstance();
  // The club's own kit needs both the audit flag off and a resource flag of 1; otherwise a neutral
  // shirt is shown.
  const bool real = !art.getAuditFlag() && art.getResFlag() == 1;
  setKitPicture(real ? formatted("cloth%d.png", club) : "audit_cloth.png", 1);
}

void CardSmallItem::setClothIcon(const std::string& picture) {
  if (picture == clothIcon_) return;
  clothIcon_ = picture;
  const AuditUtil& art = *AuditUtil::getInstance();
  const bool real = !art.getAuditFlag() && art.getResFlag() == 1;
  setKitPicture(real ? picture : "audit_cloth.png", 0.5f);
}

void CardSmallItem::setKitPicture(const std::string& picture, float scale) {
  const std::string name = GmControl::getImageNameOrDefault(picture, "clothlock.png");
  if (auto* shirt = kit_->child<Sprite>(kKitPicture)) {
    shirt->load(name);
    return;
  }
  kit_->add(make<Sprite>(name), size().middle(), 1, kKitPicture)->setScale(scale);
}

// The suffix is the style plus 1: type 1 with style 0 loads yellow_card_1.png, type 2 with style 1
// loads red_card_2.png. Other types or styles, or no record, hide the mark.
void CardSmallItem::setCardType(int style) {
  const int type = item_ ? player().getCardType() : 0;
  const bool shown = (type == 1 || type == 2) && (style == 0 || style == 1);
  if (shown) booking_->load(formatted(type == 1 ? "yellow_card_%d.png" : "red_card_%d.png", style + 1));
  booking_->setVisible(shown);
}

void CardSmallItem::setRentStatus(int status) {
  // Values outside 0 to 3 leave the mark as it is, while 0 hides it.
  if (status < 0 || status > 3) return;
  if (status > 0) rent_->load(formatted("rent_card_%d.png", status));
  rent_->setVisible(status > 0);
}

void CardSmallItem::setOpacity(int opacity) {
  board_->setOpacity(opacity);
  for (const Ref<Node>& child : board_->children()) {
    // The grade and the bar keep their opacity. The level is reached by the inner loop, as a child
    // of the head.
    if (as<BitmapLabel>(child.get()) || child == tili_) continue;
    child->setOpacity(opacity);
    for (const Ref<Node>& inner : child->children()) inner->setOpacity(opacity);
  }
}
