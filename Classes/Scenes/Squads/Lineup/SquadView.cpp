/*
 * Builds a screen that shows one lineup on the pitch without letting the user rearrange it. kind_
 * decides in init() which ratings, plate and coach exist; the members of absent parts stay null,
 * and the later methods test for that. onEnter() calls load() when there is no lineup yet, when it
 * is old, or when the kind asks for it each time. Both show() and showSaved() go through fill(),
 * which hands the lineup to the parts and notes that it was loaded, for the next onEnter().
 */
#include "Scenes/Squads/Lineup/SquadView.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pitch/CoachHead.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pitch/LineupWidgets.h"
#include "Scenes/Common/Pitch/NewZongHeItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/Squad.h"

namespace {

constexpr int kGroundZ = -2, kBarZ = -1, kAbovePitchZ = 3;

float viewTop() { return LayoutHelp::getInstance()->getMidLayoutTop(); }

}  // namespace

bool SquadView::init() {
  if (kind_.framed) {
    add(make<Sprite>("lineupBG2.jpg"), size().middle(), kGroundZ);
    addBackBar(*this, kBarZ);
  }
  if (kind_.titleBar) add(GmControl::createTitle(""), width() / 2, top() + 34);
  // The order of the calls below matters: the plate hangs under the header, whose height is
  // needed, and ratings and coach are placed by the position and bench of the pitch.
  const float headerHeight = addHeader();
  kitToggle_ = add(GmControl::createButton("zs_cloth_1t.png", "zs_cloth_2t.png", {this, &SquadView::clothCallback}),
                   Vec{55.5f, viewTop() - kind_.kitsDepth}, kAbovePitchZ);
  kitToggle_->setName("kits");
  addPitch();
  addRatings();
  if (*kind_.plate.picture) addPlate(viewTop() - headerHeight - 37);
  addCoach();
  return true;
}

float SquadView::addHeader() {
  auto* title = add(make<Sprite>(kind_.title), Vec{}, kAbovePitchZ);
  // A hidden title still gives its height, so the plate below it keeps its distance from the top.
  title->setVisible(kind_.titled);
  title->setPosition(width() / 2, viewTop() - title->height() * (kind_.titleBar ? 0.5f : 1));
  return title->height();
}

void SquadView::addPitch() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  pitch_ = add(make<LineupView>(LineupLook{.stamina = kind_.stamina, .opensCards = false}),
               Vec{0, layout.getMidCenterPoint().y - kind_.pitchDepth}, kGroundZ);
  pitch_->setName("pitch");
  const float room = viewTop() - layout.getMidLayoutBottom() - 80;
  // Squeezes the pitch in height alone: with room for 720 points, a pitch of 800 gets the scale
  // 0.9. A pitch that fits isn't stretched.
  if (room < pitch_->height()) pitch_->setScale(1, room / pitch_->height());
  pitch_->setTouchEnabled(false);
}

void SquadView::addRatings() {
  using enum SquadViewKind::Ratings;
  if (kind_.ratings == OnPitch) pitch_->showZongHeItem(true);
  if (kind_.ratings == Rolling) {
    counters_ = add(make<ScrollZongheItem>(), Vec{width() / 2, viewTop() - 152}, kAbovePitchZ);
    counters_->setName("ratings");
  }
  if (kind_.ratings == Board) {
    board_ = add(make<CommonZonghe>(), Vec{}, kAbovePitchZ);
    board_->setName("ratings");
    board_->setScale(0.9f);
    // In a low window the bench reaches into the pitch.
    board_->setPosition(board_->width() / 2 + 8, pitch_->position().y + std::max(30.0f, pitch_->benchTop() + 46));
  }
}

void SquadView::addPlate(float y) {
  auto* plate = add(make<Sprite>(kind_.plate.picture), Vec{565, y}, kAbovePitchZ);
  plate->setName("set bonus");
  bonusLabel_ = plate->add(make<Label>("", kind_.plate.fontSize), kind_.plate.label.value_or(plate->size().middle()));
  bonusLabel_->setAnchor(0.5f, 0.5f);
}

void SquadView::addCoach() {
  using enum SquadViewKind::Coach;
  if (kind_.coach == None) return;
  // In a low window the bench reaches into the pitch, and so do the ratings above it.
  const float aboveBench = kind_.ratings == SquadViewKind::Ratings::OnPitch ? 105 : 70;
  // With benchTop() at 20, the badge is 125 points up if the ratings are on the pitch and 90
  // otherwise.
  const Vec place{580, pitch_->position().y + std::max(80.0f, pitch_->benchTop() + aboveBench)};
  Node* badge = nullptr;
  if (kind_.coach == Foreign) {
    badge = foreignCoach_ = add(make<CoachHeadTwo>(), place, kAbovePitchZ);
  } else {
    CoachHead* head = add(make<CoachHead>(), place, kAbovePitchZ);
    // savedCoach_ is set for this kind alone, so fill() leaves the other badge as it is; that one
    // opens the coaches on a tap.
    if (kind_.coach == Saved)
      savedCoach_ = head;
    else
      head->onTap(head, &CoachHead::showCoaches);
    badge = head;
  }
  badge->setName("coach");
}

ControlButton* SquadView::addTextButton(const char* key, const Tap& tap) {
  return add(GmControl::createTextButton(key, tap), width() / 2, barButtonY());
}

ControlButton* SquadView::addImageButton(const char* picture, const Tap& tap) {
  return add(GmControl::createImageButton(picture, tap), 560, barButtonY());
}

void SquadView::onEnter() {
  SubLayer::onEnter();
  // On entering, the badge shows the user's present coach.
  if (savedCoach_ && lineupInited_) savedCoach_->setIconWithCoachId(coachId_);
  if (kind_.reloads || !lineupInited_ || loadedState_.isOld()) load();
}

void SquadView::show(const ShownLineup& lineup) {
  fill(lineup, setBonusOf(arrangementOf(lineup.players), kind_.bonus, lineup.club));
}

void SquadView::showSaved(const ShownLineup& lineup) {
  // With savesPresent the bonus comes from the club's squad instead of being worked out from the
  // lineup's players.
  if (kind_.savesPresent)
    fill(lineup, clubSquad().bonus());
  else
    show(lineup);
  CommonTip::show(texts::lineup("saveOk"));
}

void SquadView::fill(const ShownLineup& lineup, const SetBonus& bonus) {
  bonus_ = bonus;
  pitch_->showBonus(bonus);
  pitch_->setDataWithArrayAndFormationId(lineup.players, lineup.formationId, lineup.cardType);
  pitch_->setDataTibu(LineupView::benchPlacesOf(lineup.players), lineup.players, ShownLineup::kNoBookings);
  if (lineup.kit)
    pitch_->setClothIcon(lineup.club, *lineup.kit);
  else
    pitch_->setClothClub(lineup.club);
  if (bonusLabel_) showBonusText();
  coachId_ = lineup.coachId;
  if (savedCoach_) savedCoach_->setIconWithCoachId(coachId_);
  // An id of 0 or less leaves the badge as it was.
  if (foreignCoach_ && lineup.coachId > 0) foreignCoach_->updateData(lineup.coachId);
  showRatings(lineup);
  lineupInited_ = true;
  loadedState_.note();
}

void SquadView::showBonusText() {
  constexpr float kMargin = 6;
  bonusLabel_->setText(bonus_.text());
  // The label is centred on x, so the nearer edge limits it: on a plate 120 wide with x = 50, the
  // text may be 2 * (50 - 6) = 88 wide.
  const float x = bonusLabel_->position().x;
  shrinkToWidth(*bonusLabel_, 2 * (std::min(x, bonusLabel_->parent()->width() - x) - kMargin));
}

void SquadView::showRatings(const ShownLineup& lineup) {
  // Ratings below 0 are shown as 0 and those above mostRating as mostRating. The power further
  // down isn't limited here.
  const auto capped = [this](int rating) { return std::clamp(rating, 0, kind_.mostRating); };
  const int front = capped(lineup.front), middle = capped(lineup.middle), back = capped(lineup.back);
  if (counters_) counters_->setZongHeValue(front, middle, back);
  if (board_) board_->updateZonghe(front, middle, back);
  if (kind_.ratings != SquadViewKind::Ratings::OnPitch) return;
  pitch_->zongHeItem().refreshZongHe(front, middle, back);
  pitch_->zongHeItem().refeshWorth(lineup.power);
}

// The toggle shows what the next tap brings.
void SquadView::clothCallback() {
  // Any status but 1 counts as heads, so a tap then brings the kits.
  const bool kits = pitch_->getClothStatus() != 1;
  pitch_->setClothStatus(kits);
  kitToggle_->setPicture(kits ? "zs_zx_1t.png" : "zs_cloth_1t.png", ControlState::Normal);
  kitToggle_->setPicture(kits ? "zs_zx_2t.png" : "zs_cloth_2t.png", ControlState::Highlighted);
}
