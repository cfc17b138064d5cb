/*
 * Keeps one card for each occupied position in cards_, with the position as key and as the card's
 * tag. Starters and bench are loaded by separate calls, and both fill their cards through
 * putCard(), which asks placeOf() for the coordinates. A drag runs from touchBegan() to
 * touchEnded() and ends in swap(), which exchanges tags and keys but leaves the players' own
 * records as they are; then changed_ tells the screen. The visibility of the bench, its pages and
 * the choice of formations is settled in showBench(), which has to run after each change of the
 * state it reads.
 */
#include "Scenes/Common/Pitch/LineupView.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Data/Lineup/LineupHelp.h"
#include "Data/Lineup/SubPos.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Pages/TabHost.h"
#include "Scenes/Common/Pitch/FormationStrip.h"
#include "Scenes/Common/Pitch/LineupWidgets.h"
#include "Scenes/Common/Pitch/NewZongHeItem.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kOnFirstPage = 6, kHelperPosition = 12, kName = 1, kOutOfPlace = 2, kSentOff = 2;
constexpr float kCardWidth = 90, kSeatWidth = 85;

}  // namespace

bool LineupView::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  // The upper edge of the bench lies above the pitch's lower edge if "rise" is below 125. With a
  // middle at 500 and no bottom offset, rise is 85 and top is 40, so the bench covers the lowest
  // 40 units of the pitch.
  const float rise = layout.getMidCenterPoint().y - 415 - layout.getOffsetBottom(), top = 125 - rise;
  pitch_ = add(make<Sprite>("lineupBG2.png"));
  pitch_->setAnchor(0, 0);
  setSize(pitch_->width(), rise + pitch_->height());
  bench_ = add(make<Sprite>("lineuppanel.png"), 0, top);
  bench_->setAnchor(0, 1);
  for (int i = 0; i < 2; ++i) {
    const std::string picture = formatted("l_tibu%d_", i + 1);
    pages_[i] =
        add(GmControl::createButton(picture + "1t.png", picture + "2t.png", "", {this, &LineupView::tibuBtnCallback}),
            Vec{47 + 95 * static_cast<float>(i), top + 16}, 0, i);
  }
  strip_ = add(make<FormationStrip>(), Vec{0, top}, 1);
  strip_->onChoose({this, &LineupView::chooseFormation});
  // Needs the bench, both page buttons and the strip, so it comes after they are created.
  showBench();
  setTouchEnabled(true);
  return true;
}

void LineupView::setTouchEnabled(bool enabled) { enabled ? takeTouches(-2, false) : refuseTouches(); }

CardSmallItem* LineupView::cardAt(int position) const {
  const auto found = cards_.find(position);
  return found == cards_.end() ? nullptr : found->second;
}

std::map<int, long long> LineupView::getPositions() const {
  std::map<int, long long> positions;
  // The position is the key, not the one in the player's record, because swap() doesn't update the
  // record.
  for (const auto& [position, card] : cards_) positions[position] = card->item()->playerVo.getId();
  return positions;
}

Arrangement LineupView::arrangement() const {
  Arrangement players;
  // Passes the addresses of the records inside the cards. putCard() gives a card a new record, so
  // use the result before the cards are filled again.
  for (const auto& [position, card] : cards_) players.push_back({&card->item()->playerVo, position});
  return players;
}

void LineupView::showBonus(const SetBonus& bonus) {
  bonus_ = bonus;
  for (const auto& [position, card] : cards_) mark(*card);
}

// Creates the ratings at the first call. They start hidden, so a screen can fill them in before it
// calls showZongHeItem(true).
NewZongHeItem& LineupView::zongHeItem() {
  if (ratings_) return *ratings_;
  ratings_ = add(make<NewZongHeItem>(), 455, bench_->position().y + 25);
  ratings_->setName("ratings");
  // In a short window the bench covers a part of the pitch, so the ratings are beside the goalkeeper.
  if (benchTop() > 0) {
    ratings_->setScale(0.76f);
    ratings_->setX(502);
  }
  ratings_->setBtnState(false);
  ratings_->setVisible(false);
  return *ratings_;
}

Dictionary<SubPosVo> LineupView::benchPlacesOf(const Players& players) {
  Dictionary<SubPosVo> places;
  for (auto [key, player] : players) {
    if (isStarter(player.getPosition())) continue;
    SubPosVo& place = places.need(player.getPosition());
    place.setPos(player.getPosition());
    place.setType(1);
    place.setLevel(1);
    // SubstituteItem shows no lock for status 1.
    place.setStatus(1);
  }
  return places;
}

float LineupView::benchTop() const { return bench_->position().y; }

void LineupView::showZongHeItem(bool shown) { zongHeItem().setVisible(shown); }

// A seat on the bench goes first, and its current coordinates include the shift by
// adjustPosition(). Other positions are looked up in the formation, and one that is found in
// neither gets the middle of the view.
Vec LineupView::placeOf(int position) const {
  if (const auto seat = seats_.find(position); seat != seats_.end()) return seat->second.item->position();
  const FormationData* formation = LineupHelp::getInstance()->getFormationById(formationId_);
  const PositionData* place = formation ? formation->positionDic.at(position) : nullptr;
  return place ? place->getPosPoint() : size().middle();
}

void LineupView::putCard(int position, const PlayerInstanceVo& player) {
  // A reference to the map's entry, so that the assignment below also stores a new card. A card
  // that is already there is filled again and keeps its tap handler.
  CardSmallItem*& card = cards_[position];
  if (!card) {
    card = add(make<CardSmallItem>(), Vec{}, 1, position);
    if (look_.opensCards) card->onTap(this, &LineupView::showCardInfo);  // otherwise the node below gets the touch
    card->setScale(kCardWidth / card->width());
    card->add(make<Label>("", 18.0f), Vec{card->width() / 2, -16}, 0, kName)->setAnchor(0.5f, 0.5f);
  }
  card->setItemType(look_.wounds ? 0 : CardSmallItem::kNoInjuries);
  card->setConfigData(make<ConfigCardItem>(player));
  card->setName(player.getName());
  card->child<Label>(kName)->setText(player.getName());
  card->setPositionEnabled(true);
  card->setZhuangTaiEnabled(true);
  card->setGradationEnabled(true);
  card->setTiliBarEnabled(look_.stamina);
  card->setCardType(bookings_);
  if (look_.rents) card->setRentStatus(player.getRentStatus());
  card->setClothStatus(clothStatus_);
  // A flight that is still running would carry the card away from the position set next.
  card->stopActions();
  card->setPosition(placeOf(position));
  // Comes after the new player is set, because the marks are computed from the card's player and
  // tag.
  mark(*card);
}

// Marks starters who play out of position, and those whose club (or country) brings the bonus.
void LineupView::mark(CardSmallItem& card) {
  const PlayerInstanceVo& player = card.item()->playerVo;
  const bool starts = isStarter(card.tag());
  // Substitutes get 0, which also clears the mark of a starter who was just dragged to the bench.
  card.setPlayerStatus(starts ? user().getPoistionMark(player.getSelfPosition(), card.tag(), formationId_) : 0);
  card.setClubAnim(starts && bonus_.marks(look_.byCountry ? player.getCountry() : player.getClubAdd()));
}

void LineupView::setDataWithArrayAndFormationId(const Players& players, int formationId, int bookings) {
  touchCancelled({});  // the card under the finger may be removed
  // Set before the cards are filled, because placeOf() and mark() read it.
  formationId_ = formationId;
  bookings_ = bookings;
  setLineupState(true);
  // Removes only starters whose position is now empty. With players at 1 to 10, the card at 11
  // goes, while the one at 12 stays for setDataTibu() to replace.
  std::erase_if(cards_, [&](const auto& entry) {
    if (!isStarter(entry.first) || players.has(entry.first)) return false;
    entry.second->remove();
    return true;
  });
  for (auto [position, player] : players) {
    if (!isStarter(static_cast<int>(position))) continue;
    putCard(static_cast<int>(position), player);
    // One starter who is sent off is enough to clear the state set above.
    if (player.getCardType() == kSentOff) setLineupState(false);
  }
  strip_->choose(formationId);
}

void LineupView::setDataTibu(const Dictionary<SubPosVo>& places, const Players& players, int bookings) {
  touchCancelled({});  // the card under the finger may be removed
  bookings_ = bookings;
  for (const auto& [position, seat] : seats_) seat.item->remove();
  // The seats are built anew, so the bench starts unshifted and its old cards go, too. Starters
  // stay as they are.
  seats_.clear();
  benchOffset_ = 0;
  std::erase_if(cards_, [](const auto& entry) {
    if (isStarter(entry.first)) return false;
    entry.second->remove();
    return true;
  });
  // Places are numbered in the order of the dictionary, six to a page, and both pages use the same
  // coordinates. The eighth has index 7, so it is on page 1 in column 1, at x = 162.5.
  int index = 0;
  for (auto [key, place] : places) {
    auto* item = add(make<SubstituteItem>());
    item->setScale(kSeatWidth / item->width());
    item->setPosition(static_cast<float>(index % kOnFirstPage) * 105 + 57.5f, bench_->position().y - 50);
    item->setConfigData(&place);
    item->setClothStatus(clothStatus_);
    seats_[place.getPos()] = {item, index++ / kOnFirstPage};
  }
  // The seats have to exist by now, because placeOf() takes the cards' coordinates from them. A
  // player without a seat gets no card here.
  for (auto [position, player] : players)
    if (seats_.contains(static_cast<int>(position))) putCard(static_cast<int>(position), player);
  showBench();
}

void LineupView::updateItem(const PlayerInstanceVo& player) {
  for (const auto& [position, card] : cards_) {
    // Finds the card by the player's id and keeps it at its position in this view, even if the new
    // record names another one. An unknown player changes nothing.
    if (card->item()->playerVo.getId() != player.getId()) continue;
    putCard(position, player);
    return;
  }
}

void LineupView::showBench() {
  // The bench and the strip share one area and are never visible together: one needs showsBench(),
  // the other its opposite, and hidesBench_ turns off both.
  const bool bench = showsBench() && !hidesBench_ && !(look_.benchFits && seats_.empty());
  bench_->setVisible(bench);
  strip_->setShown(!showsBench() && !hidesBench_);
  for (int i = 0; i < 2; ++i) {
    // With benchFits the second button appears from the seventh seat on.
    pages_[i]->setVisible(bench && (i == 0 || !look_.benchFits || seats_.size() > kOnFirstPage));
    pages_[i]->setEnabled(i != page_);
    pages_[i]->setHighlighted(i == page_);
  }
  for (const auto& [position, seat] : seats_) {
    const bool shown = bench && seat.page == page_;
    seat.item->setVisible(shown);
    // A card on the bench follows its seat, since the cards of the two pages lie on top of each
    // other. A seat can be empty.
    if (CardSmallItem* card = cardAt(position)) card->setVisible(shown);
  }
}

void LineupView::tibuBtnCallback(Control* button) {
  page_ = button->tag();
  showBench();
}

void LineupView::setTibuStatus(bool bench) {
  showsBench_ = bench;
  showBench();
}

void LineupView::setTibuHide(bool hidden) {
  hidesBench_ = hidden;
  showBench();
}

void LineupView::adjustPosition(float dx) {
  // The bench can move left by "extent" and back to 0. Six seats give 0, so they stay put; twelve
  // give 575. At an offset of -560, a dx of -40 is cut to -575, and the seats move by only -15.
  const float extent = std::max(0.0f, 100 * static_cast<float>(seats_.size()) - 625);
  const float offset = std::clamp(benchOffset_ + dx, -extent, 0.0f);
  const float shift = offset - std::exchange(benchOffset_, offset);
  for (const auto& [position, seat] : seats_) {
    seat.item->setX(seat.item->position().x + shift);
    if (CardSmallItem* card = cardAt(position)) card->setPosition(seat.item->position());
  }
}

void LineupView::chooseFormation(int formationId) {
  // This is the way of the user's choice, so the screen is told. A direct call of
  // changeFormationById() doesn't report.
  changeFormationById(formationId);
  changed_(this);
}

void LineupView::changeFormationById(int formationId) {
  formationId_ = formationId;
  strip_->choose(formationId);
  float delay = 0.2f;
  for (const auto& [position, card] : cards_) {
    if (!isStarter(position)) continue;
    // Comes before the check of the place, because a card that stays where it is can still suit
    // the new formation better or worse.
    mark(*card);
    card->stopActions();
    const Vec place = placeOf(position);
    if (card->position() == place) continue;
    // Only cards that move add to the delay, so three of them start after 0.3, 0.4 and 0.5
    // seconds.
    delay += 0.1f;
    card->run(act::sequence({act::delay(delay), act::exponentialOut(act::moveTo(0.2f, place))}));
  }
}

void LineupView::flyIn(bool fromRight) {
  constexpr float kStay = 5;
  float delay = 0.2f;
  for (const auto& [position, card] : cards_) {
    card->stopActions();
    card->setVisible(true);
    card->setPosition(fromRight ? 740.0f : -100.0f, 376);
    // The last delay makes up for the first one, so that all cards disappear together after 5.2
    // seconds: 0.2 + 0.2 + 4.8 for the first card, 1.2 + 0.2 + 3.8 for the eleventh.
    card->run(act::sequence({act::delay(delay), act::exponentialOut(act::moveTo(0.2f, placeOf(position))),
                             act::delay(kStay - delay), act::hide()}));
    delay += 0.1f;
  }
}

void LineupView::putInPlace() {
  for (const auto& [position, card] : cards_) {
    // Also cancels the pending hide of flyIn(), so a card that is still visible stays visible.
    card->stopActions();
    card->setPosition(placeOf(position));
  }
}

void LineupView::showPitchOnly() {
  // putCard() attaches the tap handler only when it creates a card, so call this before the
  // players are shown.
  look_.opensCards = false;
  setTouchEnabled(false);
  pitch_->setPictureAndSize(Ref(Sprite("lineupBG.png").picture()));
  setSize(pitch_->size());
  setTibuHide(true);
}

// ---- kits

template <class F>
void LineupView::dress(F&& kit) {
  // Reaches only the cards that exist now. A club's kit or a picture is not remembered for cards
  // created later, unlike the cloth status, which putCard() applies.
  for (const auto& [position, card] : cards_) kit(*card);
}

void LineupView::setClothStatus(int status) {
  if (status == clothStatus_) return;
  clothStatus_ = status;
  dress([status](CardSmallItem& card) { card.setClothStatus(status); });
  for (const auto& [position, seat] : seats_) seat.item->setClothStatus(status);
  // Status 1 brings up the bench even while the formations are chosen, so the visibility has to be
  // settled again.
  showBench();
}

void LineupView::setClothClub(int clubId) {
  const int club = clubId > 12 ? AuditUtil::getIdByIcon(clubId) : clubId;
  dress([club](CardSmallItem& card) { card.setClothClub(club); });
}

void LineupView::setClothIcon(int clubId, int clothId) {
  TeamClothVo kit;
  TeamClothData::getInstance()->getTeamClothInfo(clothId, clubId > 12 ? AuditUtil::getIdByIcon(clubId) : clubId, kit);
  setAdvanceClothIcon(kit.getIcon() + ".png");
}

void LineupView::setAdvanceClothIcon(const std::string& picture) {
  dress([&](CardSmallItem& card) { card.setClothIcon(picture); });
}

// ---- touches

void LineupView::setNewHelper(bool on, int toPosition) {
  inTutorial_ = on;
  helperTarget_ = toPosition;
  if (on) page_ = 0;  // the card to drag is on the first page
  showBench();
}

bool LineupView::isInside(Vec place) const {
  // The area for touches reaches down to the lower edge of the bench, which can lie below the
  // node's own origin.
  const float bottom = bench_->position().y - bench_->height();
  if (!showsBench() && place.y < bench_->position().y) return false;  // the choice of formations takes touches there
  return place.x >= 0 && place.x <= width() && place.y >= bottom && place.y <= height();
}

CardSmallItem* LineupView::cardUnder(Vec place) const {
  CardSmallItem* found = nullptr;
  // Skips the dragged card, which would otherwise hide its own target, and the cards on the other
  // page of the bench. Where cards overlap, the highest position wins: 12 on the bench before 11
  // on the pitch.
  for (const auto& [position, card] : cards_)
    if (card != dragged_ && card->isVisible() && card->box().contains(place)) found = card;
  return found;
}

bool LineupView::touchBegan(const Touch& touch) {
  const Vec place = toOwn(touch.now);
  // Reset before any return, because showCardInfo() reads it even if cards can't be dragged.
  moved_ = false;
  if (!look_.moves || !isInside(place)) return false;
  dragged_ = cardUnder(place);
  if (inTutorial_ && dragged_ && dragged_->tag() != kHelperPosition) dragged_ = nullptr;
  if (!dragged_) return true;
  TabHost::keepTouch(*this);
  for (const auto& [position, card] : cards_) card->setZ(card == dragged_ ? 100 : 1);
  // Keeps the distance between finger and card, so that the card doesn't jump. Held at (200, 300),
  // a card at (190, 280) has a grip of (10, 20), and goes to (240, 280) when the finger is at
  // (250, 300).
  grip_ = place - dragged_->position();
  if (inTutorial_) helper_[0](this);
  return true;
}

void LineupView::touchMoved(const Touch& touch) {
  if (!dragged_) return;
  const float bottom = bench_->position().y - bench_->height();
  Vec place = toOwn(touch.now);
  place = {std::clamp(place.x, 0.0f, width()), std::clamp(place.y, bottom, height())};
  dragged_->setPosition(place - grip_);
  const Vec delta = touch.travelled();
  // The card follows the finger at once, but the touch counts as a drag only beyond dragFrom. With
  // 10, a way of (6, 8) is still a tap, since 100 <= 100, and (7, 8) is a drag. After that the
  // masks are not computed again.
  if (moved_ || delta.x * delta.x + delta.y * delta.y <= look_.dragFrom * look_.dragFrom) return;
  moved_ = true;
  showMasks(dragged_->item()->playerVo.getSelfPosition());
  // showMasks() may have darkened the dragged card as well, if its player is out of position.
  dragged_->showCardMask(false);
}

void LineupView::touchEnded(const Touch& touch) {
  if (!dragged_) return;
  const Vec place = toOwn(touch.now);
  // Has to run while dragged_ is still set, so that cardUnder() leaves out the card in the hand.
  CardSmallItem* target = isInside(place) ? cardUnder(place) : nullptr;
  if (inTutorial_ && target && target->tag() != helperTarget_) target = nullptr;
  CardSmallItem* card = std::exchange(dragged_, nullptr);
  showMasks(0);
  // The tag is unchanged here, so the card flies back to where it came from, and nothing is
  // reported.
  if (!target || !moved_) return moveTo(*card, 0.1f);
  swap(*card, *target);
  if (inTutorial_) helper_[1](this);
  changed_(this);
}

void LineupView::touchCancelled(const Touch&) {
  if (!dragged_) return;
  showMasks(0);
  moveTo(*std::exchange(dragged_, nullptr), 0.1f);
}

void LineupView::moveTo(CardSmallItem& card, float seconds) { card.run(act::moveTo(seconds, placeOf(card.tag()))); }

// Both tags change before the loop, because moveTo() and mark() read them. After a swap of 9 and
// 14, both map entries are overwritten, so none has to be erased.
void LineupView::swap(CardSmallItem& first, CardSmallItem& second) {
  const int position = first.tag();
  first.setTag(second.tag());
  second.setTag(position);
  for (CardSmallItem* card : {&first, &second}) {
    cards_[card->tag()] = card;
    moveTo(*card, 0.1f);
    mark(*card);
  }
}

void LineupView::handleZhanli(const CardSmallItem& first, const CardSmallItem& second, bool atEuroCup) const {
  UserData& club = user();
  const EuroCupData& cup = *EuroCupData::getInstance();
  const auto coaches = [&](int position, int formation) {
    return atEuroCup ? cup.calcCoachTeamPlayerZhanli(position, formation)
                     : club.calcCoachTeamPlayerZhanli(position, formation);
  };
  const auto gain = [&](const CardSmallItem& card, int to) {
    if (card.getEmpty()) return 0;
    const PlayerInstanceVo& player = card.item()->playerVo;
    // The power without the coaches' share, which is taken off for the saved position and
    // formation. powerAt() adds the share for the position and formation in question.
    const int own = atEuroCup ? player.getZhanLi2() - coaches(player.getPosition2(), cup.getFormationId())
                              : player.getZhanLi() - coaches(player.getPosition(), club.teamInfo.getformationId());
    const float healthy = static_cast<float>(club.getWoundRate(player.getWound())) / 100;
    const auto powerAt = [&](int position) {
      // A place on the bench counts as 0. On the pitch, 900 of the player's own and 100 from
      // coaches at a rate of 80 give 800 if the wound rate is 100.
      const int rate = isStarter(position) ? club.getPositionRate(player.getSelfPosition(), position, formationId_) : 0;
      const auto whole = static_cast<float>(coaches(position, formationId_) + own);
      return static_cast<int>(whole * healthy * static_cast<float>(rate) / 100);
    };
    return powerAt(to) - powerAt(card.tag());
  };
  // Each player is valued at the other's position. If a starter with 800 leaves for a substitute
  // who would have 950 there, the result is -800 + 950 = 150.
  notifications::post("deltaZhanli", gain(first, second.tag()) + gain(second, first.tag()));
}

// Darkens the positions that don't suit a player whose own position is "selfPosition"; 0: darkens none.
void LineupView::showMasks(int selfPosition) {
  for (const auto& [position, card] : cards_)
    card->showCardMask(selfPosition && isStarter(position) &&
                       user().getPoistionMark(selfPosition, position, formationId_) == kOutOfPlace);
}

void LineupView::showCardInfo(Node* node) {
  auto* card = as<CardSmallItem>(node);
  // The end of a drag must not open the card, so moved_ stays set until the next touch begins.
  if (moved_ || !card) return;
  if (clothStatus_ == 1) {
    NumberedCards numbered{{}, look_.numbers};
    for (const auto& [position, one] : cards_) numbered.cards.push_back(Ref<CardSmallItem>(one));
    return void(openScreen("ClothNumberPop", numbered));
  }
  const auto shown = make<ShownCard>(*card->item());
  shown->equipSelectEnable = look_.equipment;
  // Without "manages", only the card and the equipment setting are passed on, and the other fields
  // keep their defaults.
  if (!look_.manages) return void(openScreen(look_.cardScreen, shown));
  shown->canManage = true;
  shown->tiliBtEnabled = look_.ownCards;
  shown->showSkinEnable = look_.skins;
  shown->addClubId = bonus_.club;
  shown->addClubValue = bonus_.value;
  // The tag is the position in this view, including swaps that are not saved yet.
  shown->slotPosition = card->tag();
  shown->formationId = formationId_;
  openScreen(look_.cardScreen, shown);
}
