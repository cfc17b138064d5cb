/*
 * Builds a club's badge with its home mark and tip, and changes their look on request. The club
 * record is shared with the layer, which writes the home flag into it. Nothing here watches the
 * record, so updateView must follow such a change.
 */
#include "Scenes/Collections/Palace/GuideGloryItem.h"

#include "Scenes/Common/Labels/TipItem.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"
#include "engine/scene/actions.h"

GuideGloryItem::GuideGloryItem(const Ref<GuideGloryItemVo>& club) : Sprite("palace_clubBg.png"), club_(club) {
  setName(formatted("club %d", club->getClubId()));
  badge_ = add(make<Sprite>(AuditUtil::getInstance()->getClubIcon(club->getClubId())), width() / 2, 160);
  badge_->setScale(1.15f);
  homeMark_ = add(make<Sprite>("palace_zhudui.png"), width() / 2, 53);
  homeMark_->setName("home team");
  tip_ = add(make<TipItem>(3), Vec{202, 252}, 2);
  updateView();
}

void GuideGloryItem::updateView() {
  homeMark_->setVisible(club_->getHomeTeam() != 0);
  tip_->setShown(club_->getBackTips() != 0);
}

void GuideGloryItem::setDark(bool dark) {
  for (Sprite* part : {static_cast<Sprite*>(this), badge_, homeMark_})
    part->setColor(dark ? Color{140, 140, 140} : colors::white);
}

void GuideGloryItem::playScaleAni() {
  // Ends a pulse that is already running, or repeated calls would set several scale actions
  // against each other.
  stopActions();
  run(act::forEver(act::sequence({act::scaleTo(0.5f, 1.05f), act::scaleTo(0.5f, 1)})));
}
