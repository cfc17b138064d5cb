/*
 * Draws the day's clubs on a map and keeps each one's look in step with its match status.
 * HaomenMap makes one item per place and passes it the status from the match list; the item
 * switches its own pictures.
 */
#include "Scenes/Matches/Haomen/HaomenMap.h"

#include "Base/Texts.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

namespace {

std::string haomenClubIcon(int club, bool lit) {
  return AuditUtil::getInstance()->getHomemenClubIconByStatus(club, lit ? 2 : 1);
}

}  // namespace

HaomenClubItem::HaomenClubItem(int club)
    : club_(club),
      sign_(add(make<Sprite>("hm_sign.png"), 54, 0)),
      icon_(add(make<Sprite>(haomenClubIcon(club, false)))),
      name_(add(make<Label>(texts::club(AuditUtil::getInstance()->getClubNameById(club)), 16.0f), Vec{82, 20}, 1)),
      won_(add(make<Sprite>("hm_win.png"), 10, 0)),
      lost_(add(make<Sprite>("hm_fail.png"), 10, 0)) {
  for (Node* part : std::initializer_list<Node*>{sign_, name_, won_, lost_}) part->setVisible(false);
}

void HaomenClubItem::setStatus(int status) {
  using Club = NewHaomenMatchListVo;
  // The new status is stored even if nothing is redrawn. An unchanged one ends here, as does the
  // first kWaiting, whose look the constructor has already set.
  if (std::exchange(status_, status) == status || status < Club::kWaiting || status > Club::kCurrent) return;
  // Cancels a showSign() still waiting from an earlier kCurrent, which would otherwise light a
  // club already won or lost.
  unscheduleAll();
  sign_->setVisible(false);
  name_->setVisible(false);
  won_->setVisible(status == Club::kWon);
  lost_->setVisible(status == Club::kLost);
  if (status == Club::kWaiting) icon_->load(haomenClubIcon(club_, false));
  if (status == Club::kCurrent) scheduleOnce(&HaomenClubItem::showSign, 0.1f);
}

void HaomenClubItem::showSign() {
  icon_->load(haomenClubIcon(club_, true));
  sign_->setVisible(true);
  name_->setVisible(true);
  setZ(1);  // in front of the neighbours, which the sign overlaps
}

HaomenMap::HaomenMap(const Places& places) : Sprite("hm_map.png") {
  for (const Vec place : places) {
    // Clubs are numbered from 1 in the order of the places, so the first place belongs to club 1.
    const int club = items_.count() + 1;
    const auto item = make<HaomenClubItem>(club);
    add(item, place)->setName(formatted("club %d", club));
    items_.set(club, item);
  }
}

void HaomenMap::show(const Dictionary<NewHaomenMatchListVo>& clubs) {
  for (auto [key, club] : clubs)
    if (HaomenClubItem* item = items_.at(club.getClub())) item->setStatus(club.getMatchStatus());
}
