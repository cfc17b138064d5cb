/*
 * Draws one single match of a team match, with mirrored sides around a score or countdown. The
 * constructor creates every widget once, and setData() only refills them, so it can run again with
 * each response. The score and the countdown share one place, and just one of them is visible.
 * When the countdown runs out, timerCb() switches to the score and tells the owner through
 * onBegin.
 */
#include "Scenes/Countries/CupFinals/MatchViewItem.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

MatchViewItem::MatchViewItem(const MatchViewKind& kind) : kind_(kind) {
  auto* ground = add(make<ImageView>("ls_main_cell5.png"));
  ground->setTouchable(true);
  setSize(ground->size());
  home_ = addSide(-1);
  visiting_ = addSide(1);
  score_ = add(make<PictureTextView>(kNoScore, "ls_main_score.png", 65, 95, '0'), 0, 26);
  score_->setScale(0.4f);
  score_->setName("score");
  view_ = add(make<Button>(), 0, -24);
  view_->load("ls_main_zk_1t.png", "ls_main_zk_2t.png", "ls_main_zk_3t.png");
  view_->setName("view");
  view_->onTap(this, &MatchViewItem::btnCallback);
  view_->setEnabled(false);
  timer_ = addNode(make<CommonTimer>(), 0, 26);
  timer_->setZ(3);
  timer_->setColor({255, 255, 0});
  timer_->setVisible(false);
  timer_->onRunOut({this, &MatchViewItem::timerCb});
}

// A direction of -1 or 1 mirrors all x positions around the middle, so the home icon sits at -175
// and the visiting one at 175. If the kind has no inspiring, inspire and bonus stay null from the
// initialization, and later code has to allow for that.
MatchViewItem::Side MatchViewItem::addSide(float direction) {
  Side side{};
  side.icon = add(make<ImageView>(), 175 * direction, -17);
  side.won = add(make<ImageView>("t_status4.png"), 175 * direction, -17);
  side.won->setVisible(false);
  add(make<ImageView>("ls_main_cell_mask.png"), 175 * direction, 29);
  side.name = add(make<TextView>("", 18.0f), 175 * direction, 29);
  side.shootOut = add(make<PictureTextView>("", "t_score.png", 30, 44, '0'), 70 * direction, 26);
  side.shootOut->setScale(0.5f);
  side.type = add(make<ImageView>(), 288 * direction, 22);
  if (!kind_.inspires) return side;
  side.inspire = add(make<Button>(), 270 * direction, -34);
  side.inspire->setName(direction < 0 ? "inspire home" : "inspire visiting");
  side.inspire->onTap(this, &MatchViewItem::guwuBtnCallback);
  side.bonus = add(make<TextView>("", 16.0f, Color{255, 127, 0}), 150 * direction, -34);
  // The anchors make both texts grow towards the middle: the home bonus to the right from -150,
  // the visiting one to the left from 150.
  side.bonus->setAnchor(direction < 0 ? 0.0f : 1.0f, 0.5f);
  return side;
}

void MatchViewItem::setData(const Ref<TeamMatchVo>& match, Own own) {
  constexpr int kMayInspire = 1;
  // Must come before showSide(), which reads the penalty score and the type from match_.
  match_ = match;
  const int home = match->getHomeScore(), visiting = match->getVisitingScore();
  // Inspiring needs both the server's permission and a side of one's own, so at most one of the
  // two buttons can be active. With Own::Neither, neither is.
  const bool inspires = match->getMyInspire() == kMayInspire;
  showSide(home_, match->getHomeIcon(), match->getHomeName(), home, visiting, match->getHomeInspire(),
           inspires && own == Own::Home);
  showSide(visiting_, match->getVisitingIcon(), match->getVisitingName(), visiting, home, match->getVisitingInspire(),
           inspires && own == Own::Visiting);
  // Numbers appear once either side has scored; 0:0 shows the same text as a match without a
  // result.
  score_->setText(home > 0 || visiting > 0 ? formatted("%d:%d", home, visiting) : kNoScore);
  view_->setEnabled(match->getMatchId() >= 1);
  // A match that can be opened already, with an id of at least 1, shows its score despite time
  // left, unless the kind always counts down.
  const bool waits = match->getRemaingTime() > 0 && (kind_.countsAlways || match->getMatchId() < 1);
  timer_->setVisible(waits);
  score_->setVisible(!waits);
  if (!waits) return timer_->reset();
  timer_->setCustomFormat(texts::team("matchtimer"), CommonTimer::MinutesSeconds);
  timer_->setLeftTime(match->getRemaingTime());
}

void MatchViewItem::showSide(const Side& side, int icon, const std::string& name, int score, int other, int bonus,
                             bool mayInspire) {
  constexpr int kThird = 3;
  side.icon->load(AuditUtil::getInstance()->getCountryImage(icon, "zx_un.png"));
  side.icon->setScale(0.44f);
  putName(*side.name, name.empty() ? "???" : name);
  const int level = match_->getPeraltyScore(), type = match_->getType();
  // The scores include the shoot-out, and level is what each side had before it. With 5 against 4
  // and a level of 1, the sides show ":4;" and ":3;". A negative level means that there was no
  // shoot-out.
  side.shootOut->setText(level >= 0 && (score > 0 || other > 0) ? formatted(":%d;", score - level) : "");
  side.type->load(formatted("t_item_type%d.png", type == kThird ? kind_.thirdPicture : type));
  // Leaves before bonus is used, which is null for such a kind. The mark of the winner then stays
  // hidden, as addSide() left it.
  if (!kind_.inspires) return;
  side.won->setVisible(score > other);
  side.bonus->setText(bonus > 0 ? formatted("+%d%%", bonus) : "");
  showInspire(side, mayInspire);
}

void MatchViewItem::showInspire(const Side& side, bool may) {
  // timerCb() calls this for both sides whatever the kind, so a missing button has to be accepted
  // here.
  if (!side.inspire) return;
  if (may)
    side.inspire->load("t_btn15_1t.png", "t_btn15_2t.png", "t_btn15_3t.png");
  else
    side.inspire->load("t_btn15_3t.png", "t_btn15_3t.png", "t_btn15_3t.png");
  // The picture and the touch state change together: a side that may not be inspired has the third
  // picture in every state and takes no taps.
  side.inspire->setTouchable(may);
}

void MatchViewItem::timerCb() {
  // Inspiring ends when the match begins, without waiting for the next response.
  for (const Side& side : {home_, visiting_}) showInspire(side, false);
  score_->setText(kNoScore);
  score_->setVisible(true);
  timer_->setVisible(false);
  // Called last, when the item is already in its new state, so an owner that calls setData() from
  // here is not overwritten.
  onBegin();
}
