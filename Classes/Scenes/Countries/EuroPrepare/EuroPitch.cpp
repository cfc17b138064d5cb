/*
 * Puts a country's header, line ratings, head coach and friendly button on top of the general
 * pitch. init creates the widgets empty or hidden, showedSaved fills them from EuroCupData, and
 * showRatings sets out the badges from left to right. leads_ follows from the mode and decides
 * whether the lineup takes touches and whether the refill button and the price exist. After a
 * friendly match of the coach the squad is loaded again, which brings new data through the same
 * display methods.
 */
#include "Scenes/Countries/EuroPrepare/EuroPitch.h"

#include "Base/Texts.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pitch/CoachHead.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/TiliAllPop.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/ServerMark.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/EuroCupData.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kOnPitchZ = 3, kBeforeFormations = -4, kPitchRules = 7;
constexpr float kBadgeScale = 0.85f;

float middleTop() { return LayoutHelp::getInstance()->getMidLayoutTop(); }

// Swings between the given scale and 1 without end, half a second each way.
Ref<Action> pulse(float to) { return act::forEver(act::sequence({act::scaleTo(0.5f, 1), act::scaleTo(0.5f, to)})); }

}  // namespace

// Marks the squad as outdated, so that the next page loads it again.
EuroPitch::~EuroPitch() { EuroCupData::getInstance()->setPlayerSyncFlag(1); }

bool EuroPitch::init() {
  if (!SquadPitch::init()) return false;
  view().showZongHeItem(false);
  // The look is copied, changed in two fields and set back, so its other settings stay as
  // SquadPitch made them.
  LineupLook look = view().look();
  look.dragFrom = 20;
  look.opensCards = leads_;
  view().setLook(look);
  if (!leads_) view().setTouchEnabled(false);
  addBadges();
  addFriendly();
  addHeader();
  observe("lineupPlayerUpdateTili", &EuroPitch::onPlayerId);
  return true;
}

void EuroPitch::addBadges() {
  // In a low window the bench covers a part of the pitch.
  const float bench = view().position().y + view().benchTop(),
              foot = view().position().y + std::max(0.0f, view().benchTop() + 24);
  // foot does not drop below the view's own y: a benchTop of -40 adds max(0, -16) = 0, and one of
  // 30 adds 54.
  int line = 0;
  for (Badge& badge : badges_) {
    // The x of 0 is provisional. showBadge sets the real one, which depends on the arrows of the
    // badges before.
    badge.board = addFromLeft(*this, make<Sprite>(formatted("zonghebkg%d.png", ++line)), {0, foot + 30});
    badge.board->setScale(kBadgeScale);
    badge.value = addText(*badge.board, "", {44, badge.board->height() / 2}, {.size = 18});
    badge.value->setName(formatted("rating %d", line));
    // The arrows are added to the page and not to the board, so the board's scale does not shrink
    // them and their pulse does not move it.
    badge.up = add(make<Sprite>("up.png"), 0, foot + 30);
    badge.down = add(make<Sprite>("down.png"), 0, foot + 30);
    badge.up->run(pulse(1.2f));
    badge.down->run(pulse(0.8f));
    // Hidden until showRatings has numbers for them.
    for (Sprite* part : {badge.board, badge.up, badge.down}) {
      part->setZ(kOnPitchZ);
      part->setVisible(false);
    }
  }
  wound_ = addFromLeft(*this, make<Sprite>("homewound.png"), {0, foot + 30});
  wound_->setZ(kOnPitchZ);
  wound_->setVisible(false);

  coach_ = add(make<CoachHead>(true), Vec{580, foot + 89}, kOnPitchZ);
  coach_->onTap(this, &EuroPitch::showCoaches);
  add(GmControl::createButton("cseu_pre_btn19_1t.png", "cseu_pre_btn19_2t.png", "", {this, &EuroPitch::showRules},
                              kBeforeFormations),
      Vec{592, bench + 16}, kOnPitchZ)
      ->setName("rules");
  // For a member refillButton_ stays null, which is why showRatings tests it.
  if (!leads_) return;
  refillButton_ = add(GmControl::createButton("allup.png", "allup.png", {this, &EuroPitch::openRefill}),
                      Vec{60, foot + 88}, kOnPitchZ);
  refillButton_->setName("refill all");
  refillButton_->setVisible(false);
}

void EuroPitch::addFriendly() {
  auto* button =
      add(GmControl::createButton("cseu_pre_btn9_1t.png", "cseu_pre_btn9_2t.png", {this, &EuroPitch::playFriendly}),
          Vec{565, middleTop() - 150}, kOnPitchZ);
  button->setName("friendly");
  // The plate is beside the button, so that it does not cover the forwards.
  if (view().benchTop() > 0) bonusPlate()->setPosition(440, button->position().y);
  // free_ and price_ stay null for a member, and showedSaved returns before it would use them.
  if (!leads_) return;
  free_ = addText(*button, "", {66, 14}, {.size = 16, .color = {255, 255, 0}, .anchor = 0.5f});
  // Shares its place on the button with free_; showedSaved lets one of the two be seen.
  price_ = button->add(make<LabelCoin>("0", 20.0f, Currency::Diamond), 46, 14);
  price_->setColor({0, 255, 255});
  price_->setScale(0.8f);
}

void EuroPitch::addHeader() {
  auto* header = add(make<Sprite>("cseu_pre_img4.png"), Vec{width() / 2, middleTop() - 84}, kOnPitchZ);
  constexpr float kLine = 23;
  country_ = addText(*header, "", {18, kLine}, {.size = 22});
  addText(*header, texts::cseurocup("prepare1"), {148, kLine}, {.size = 18});
  flag_ = header->add(make<Sprite>("icondefault.png"), 238, kLine);
  scaleToWidth(*flag_, 32);
  team_ = addText(*header, "", {264, kLine}, {.size = 18});
  tacit_ = addText(*header, texts::cseurocup("prepare2", 0), {505, kLine}, {.size = 18});
}

void EuroPitch::onEnter() {
  if (!squad().lineup().empty()) showedSaved();  // shows the known data until the response
  SquadPitch::onEnter();
  observe("updateWoundAndPower", &EuroPitch::updateWoundAndPower);
}

// ---- showing

void EuroPitch::showedSaved() {
  const EuroCupData& cup = *EuroCupData::getInstance();
  country_->setText(cup.getCountryName());
  // The temporary sprite serves to get the picture for the country's icon, and Ref holds it until
  // the call is over.
  flag_->setPictureAndSize(
      Ref(make<Sprite>(AuditUtil::getInstance()->getCountryImage(cup.getCountryIcon(), ""))->picture()));
  // The new picture may have another size than the old one, so the scale has to be worked out
  // again.
  scaleToWidth(*flag_, 32);
  putName(*team_, nameWithServerMark(cup.getTeamName(), cup.getChannel(), cup.getSid()));
  tacit_->setText(texts::cseurocup("prepare2", cup.getTacit()));
  coach_->updateData();
  if (!leads_) return;
  // With 2 free matches left the button shows their number and hides the price. With 0 the text is
  // empty and the price appears.
  const bool free = cup.getFriendCount() >= 1;
  free_->setText(free ? texts::cseurocup("friendcount", cup.getFriendCount()) : "");
  price_->setVisible(!free);
  price_->setText(std::to_string(cup.getFriendDiamond()));
}

// Arrows compare the ratings with those of the saved lineup.
void EuroPitch::showRatings(const SquadRatings& ratings) {
  // Without unsaved changes the present ratings are the saved ones, so no arrow shows. From the
  // first change on saved_ stands still and serves as the base for the comparison.
  if (!getLineupChanged()) saved_ = ratings;
  // Each badge starts where the one before it ends. A board 100 wide at x 10 ends at 10 + 85 = 95,
  // and an arrow 20 wide moves the next badge on to 115.
  float x = showBadge(badges_[0], saved_.front, ratings.front, 10);
  x = showBadge(badges_[1], saved_.middle, ratings.middle, x);
  x = showBadge(badges_[2], saved_.back, ratings.back, x);
  wound_->setVisible(ratings.wound);
  wound_->setX(x);
  // A refill is offered for the saved lineup, so the button goes away while there are unsaved
  // changes.
  if (refillButton_) refillButton_->setVisible(!getLineupChanged() && drinksNeeded() > 0);
}

// Returns the x position for the next badge.
float EuroPitch::showBadge(const Badge& badge, int saved, int now, float x) {
  badge.board->setVisible(true);
  badge.board->setX(x);
  badge.value->setText(now);
  x += badge.board->width() * kBadgeScale;
  badge.up->setVisible(now > saved);
  badge.down->setVisible(now < saved);
  if (now == saved) return x;
  Sprite* arrow = now > saved ? badge.up : badge.down;
  // A board is placed by its left edge but an arrow by its middle, hence the half width.
  arrow->setX(x + arrow->width() / 2);
  return x + arrow->width();
}

// ---- buttons. If there are unsaved changes, the player is asked about them first.

void EuroPitch::showRules() { CommonRulePop::show(kPitchRules); }

void EuroPitch::showCoaches() {
  if (!asksFirst()) coach_->showCoaches();
}

void EuroPitch::playFriendly() {
  if (asksFirst()) return;
  if (leads_ && squad().lineup().empty()) return;  // the price of a friendly match is loaded with the team
  // A member's match has no callback, so nothing is spent or reloaded for him here.
  if (leads_)
    startCSEUFriendPvpMatch(this, {this, &EuroPitch::onFriendly});
  else
    startCSEUFriendPvpMatch(nullptr);
}

void EuroPitch::onFriendly() {
  EuroCupData& cup = *EuroCupData::getInstance();
  // Count and price are read before load can replace them. With a count of 0 the price is taken
  // from the diamonds, with 1 or more nothing is taken.
  if (cup.getFriendCount() < 1) spendDiamonds(cup.getFriendDiamond());
  // The squad mode loads WhenStale, so the flag has to be set before load is called.
  cup.setPlayerSyncFlag(1);
  load();
}

void EuroPitch::openRefill() { TiliAllPop::show(drinksNeeded(), {this, &EuroPitch::requestTiliAllup}); }

void EuroPitch::requestTiliAllup() { refill_.send(this, &EuroPitch::tiliAllupCb, &CseuPrepareModel::tiliOneKey); }

void EuroPitch::tiliAllupCb(CseuPrepareModel& model) {
  // If takeRefill returns false, the button stays and the coach can try again. A member cannot get
  // here, as he has no button to start the request.
  if (takeRefill(model)) refillButton_->setVisible(false);
}
