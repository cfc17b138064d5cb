/*
 * Draws the head coach's badge from a mask, a portrait and a name. CoachHead follows the coach of
 * its team and looks again whenever it enters the stage; CoachHeadTwo shows the id it is given. In
 * CoachHead, coachId_ is the coach on show, with 0 for none, and spares loading the same portrait
 * again.
 */
#include "Scenes/Common/Pitch/CoachHead.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Power/CoachTeam.h"
#include "Util/Team/UserData.h"

namespace {

constexpr char kNoHeadCoach[] = "coachhead1.png";

bool coachesAreOpen() { return user().teamInfo.getLevel() >= CoachHead::kOpenLevel; }
std::string portraitOr(const std::string& picture) {
  return GmControl::getImageNameOrDefault(picture, "coachhead2.png");
}

Label* addCoachName(Node& badge, float below) {
  auto* name = badge.add(make<Label>("", 16.0f, Color{255, 167, 0}), badge.size().middle() - Vec{0, below}, 1);
  name->setAnchor(0.5f, 0.5f);
  return name;
}

// The temporary sprite only loads the picture; the icon takes over its size as well.
void showPortrait(Sprite& icon, const std::string& picture) {
  icon.setPictureAndSize(Ref(make<Sprite>(picture)->picture()));
}

}  // namespace

// Members are initialised in the order of their declaration in the class, so that order also
// decides which child is added first.
CoachHead::CoachHead(bool euroCup)
    : TapItem("coachhead0.png"),
      euroCup_(euroCup),
      mask_(add(make<Sprite>("coachmask0.png"), size().middle())),
      icon_(add(make<Sprite>(kNoHeadCoach), size().middle())),
      name_(addCoachName(*this, 59)) {
  setName("head coach");
  updateData();
}

void CoachHead::onEnter() {
  TapItem::onEnter();
  updateData();
}

void CoachHead::updateData() {
  // Below the level the badge keeps the mask and picture from the constructor.
  if (!coachesAreOpen()) return;
  // opened_ makes the mask change only once.
  if (!std::exchange(opened_, true)) mask_->load("coachmask1.png");
  const CoachInstanceVo* coach = CoachTeam::of(euroCup_).coaches.at(CoachTeam::kHeadCoach);
  // A coach who has left is replaced by the empty picture, and a new one by his portrait. If the
  // id is the same, neither line acts.
  if (!coach && coachId_ != 0) show(0, kNoHeadCoach, "");
  if (coach && coach->getCoachId() != coachId_)
    show(coach->getCoachId(), portraitOr(AuditUtil::getInstance()->getHeadCoach(coach->getImage())), coach->getName());
}

// Once coaches are open, the next updateData() brings back the team's own coach, so call this
// after the badge has entered.
void CoachHead::setIconWithCoachId(int coachId) {
  if (coachId == coachId_) return;
  CoachInstanceVo coach;
  CoachData::getInstance()->getCoachInfoById(coachId, coach);
  show(coachId, portraitOr(AuditUtil::getInstance()->getHeadCoach(coach.getImage())), coach.getName());
}

void CoachHead::show(int coachId, const std::string& picture, const std::string& name) {
  coachId_ = coachId;
  showPortrait(*icon_, picture);
  name_->setText(name);
}

void CoachHead::showCoaches() {
  if (coachesAreOpen())
    openScreen("CoachInfoPop", euroCup_);
  else
    CommonTip::show(texts::stadium("coachinfoopen"));
}

CoachHeadTwo::CoachHeadTwo() : Sprite("coachhead0.png") {
  add(make<Sprite>("coachmask1.png"), size().middle());
  icon_ = add(make<Sprite>(kNoHeadCoach), size().middle());
  name_ = addCoachName(*this, 50);
}

void CoachHeadTwo::updateData(int coachId) {
  CoachInstanceVo coach;
  // For 0 nothing is looked up, and the name is that of a newly constructed CoachInstanceVo.
  if (coachId != 0) CoachData::getInstance()->getCoachInfoById(coachId, coach);
  showPortrait(*icon_, coachId ? portraitOr(AuditUtil::getInstance()->getHeadCoach(coach.getImage())) : kNoHeadCoach);
  name_->setText(coach.getName());
}
