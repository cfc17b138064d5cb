/*
 * Shows the clubs of the day on a map and settles the event that comes before the current club's
 * match. Half a second after init the current club is looked up, and stepAt decides between a
 * dialog and moving straight on. A choice in a dialog is sent as a request whose answer updates
 * day_, and in the end nextPage hands day_ to the challenge page. So whatever a dialog changes
 * must be in day_ before nextPage runs.
 */
#include "Scenes/Matches/Haomen/NewHaomenMapPage.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Matches/Haomen/HaomenEntrance.h"
#include "Scenes/Matches/Haomen/HaomenTexts.h"
#include "Scenes/Matches/Haomen/NewHaomenPage.h"
#include "Util/Phone/AuditUtil.h"

namespace {

const Door haomenMapDoor{"NewHaomenMapPage",
                         [](const HaomenDay& day) { return make<NewHaomenMapPage>(*day.enterCbVo); }};

using MapClub = NewHaomenMatchListVo;
enum HaomenChoice { kFirstChoice = 1, kSecondChoice };  // the numbers that the server expects

constexpr float haomenChoiceX(int type) { return type == kFirstChoice ? 164 : 477; }

}  // namespace

// Decides from the club's number and its event status. For the boss, kNotDrawn leads to the normal
// dialog and any other status to the boss dialog. A club from 1 up to the one before the boss
// moves on if it has kNoEvent; everything else, a null club included, gets the normal dialog.
NewHaomenMapPage::Step NewHaomenMapPage::stepAt(const MapClub* current) {
  if (!current) return Step::NormalDialog;
  const int club = current->getClub(), event = current->getMatchEventStatus();
  if (club == MapClub::kBoss) return event == MapClub::kNotDrawn ? Step::NormalDialog : Step::BossDialog;
  return club >= 1 && club < MapClub::kBoss && event == MapClub::kNoEvent ? Step::MoveOn : Step::NormalDialog;
}

// The honours in "day" may still be those of the previous opponent.
NewHaomenMapPage::NewHaomenMapPage(const NewHaomenEnterCbVo& day) : day_(day) { day_.honorListDic.clear(); }

bool NewHaomenMapPage::init() {
  addGround("hm_bkg2.jpg");
  map_ = add(make<HaomenMap>(), size().middle() + Vec{0, 140});
  addBackBar(*this, 2);
  scheduleOnce(&NewHaomenMapPage::updataClubData, 0.5f);
  return true;
}

void NewHaomenMapPage::onEnter() {
  HaomenScreen::onEnter();
  followDay();
}

void NewHaomenMapPage::updataClubData() {
  map_->show(day_.matchListDic);
  // The boss may be absent from the list, so the pointer is tested before the status.
  if (const MapClub* boss = day_.matchListDic.at(MapClub::kBoss); boss && boss->getMatchStatus() > 0)
    map_->add(make<Sprite>("20999.png"), 240, 232)->setName("boss");
  for (auto [key, club] : day_.matchListDic)
    if (club.getMatchStatus() == MapClub::kCurrent) current_ = Ref<MapClub>(&club);
  switch (stepAt(current_.get())) {
    case Step::MoveOn:
      return scheduleOnce(&NewHaomenMapPage::nextPage, 2);
    case Step::BossDialog:
      return scheduleOnce(&NewHaomenMapPage::showBossDialog, 0.8f);
    case Step::NormalDialog:
      return scheduleOnce(&NewHaomenMapPage::showNormalDialog, 0.8f);
  }
}

void NewHaomenMapPage::setEventStatus(MapClub::Event status) {
  if (current_) current_->setMatchEventStatus(status);
}

void NewHaomenMapPage::nextPage() { replaceWith(make<NewHaomenPage>(day_)); }

// ---- dialogs

Sprite* NewHaomenMapPage::openDialog(float belowMiddle) {
  // At most one dialog is open: the normal dialog that follows a postponed boss takes the place of
  // the boss dialog.
  if (dialog_) dialog_->remove();
  dialog_ = add(make<ColorLayer>(Color{0, 0, 0, 180}));
  return dialog_->add(make<Sprite>("hm_bkg7.png"), size().middle() - Vec{0, belowMiddle});
}

Sprite* NewHaomenMapPage::ask(const char* promptKey) {
  Sprite* panel = openDialog(260);
  panel->add(make<Label>(texts::match(promptKey), 24.0f, Size{611, 68}), 320, 124);
  return panel;
}

// The type serves twice: it selects the column, 164 for the first choice and 477 for the second,
// and it becomes the button's tag, which the choose methods send in their requests.
void NewHaomenMapPage::addChoice(Node& panel, const char* picture, int type, float y, const Tap& tap) {
  panel
      .add(GmControl::createButton(formatted("hm_%s_btn1.png", picture), formatted("hm_%s_btn2.png", picture), tap),
           Vec{haomenChoiceX(type), y}, 0, type)
      ->setName(picture);
}

void NewHaomenMapPage::showNormalDialog() {
  Sprite& panel = *ask("hmTip1");
  for (const auto& [type, picture, caption] :
       {std::tuple(kFirstChoice, "yjxr", "hmTip9"), {kSecondChoice, "cmgg", "hmTip10"}}) {
    addChoice(panel, picture, type, 52, {this, &NewHaomenMapPage::chooseNormal});
    panel.add(make<Label>(texts::match(caption), 18.0f, Color{255, 255, 0}), haomenChoiceX(type), 15);
  }
  dialog_->add(make<Label>(texts::match("hmTip7"), 18.0f, Color{255, 127, 0}), 320, area().getMidLayoutBottom() + 14);
}

void NewHaomenMapPage::showBossDialog() {
  Sprite& panel = *ask("hmTip2");
  addChoice(panel, "cseg", kFirstChoice, 44, {this, &NewHaomenMapPage::chooseBoss});
  addChoice(panel, "ypgf", kSecondChoice, 44, {this, &NewHaomenMapPage::chooseBoss});
}

void NewHaomenMapPage::showEventDialog(const MatchesNewHaomenModel& event) {
  Sprite& panel = *openDialog(132);
  const Vec middle = size().middle();
  dialog_->add(make<Sprite>(AuditUtil::getInstance()->getHaomenEventIcon(event.getEventIcon())), middle + Vec{0, 158});
  panel.add(make<Label>(event.getEventDesc(), 24.0f, Size{611, 128}), 320, 90);
  if (isHaomenEffect(event.getEventType())) {
    Label* line =
        panel.add(make<Label>(haomenEffectText(event.getEventAddPos(), event.getEventAddType()), 24.0f), middle.x, 58);
    line->setName("effect");
    // The mark follows the centred line: if that is 200 wide around 320, the mark's left edge is
    // at 420.
    panel.add(make<Sprite>(haomenEffectMark(event.getEventType())), middle.x + line->width() / 2, 58)
        ->setAnchor(kLeftAnchor);
  }
  dialog_
      ->add(GmControl::createButton("hm_nextBtn.png", "hm_nextBtn.png", {this, &NewHaomenMapPage::nextPage}), 580,
            area().getMidLayoutBottom() + 39)
      ->setName("next");
}

// ---- requests

void NewHaomenMapPage::chooseNormal(Control* button) {
  request_.ask(this, &NewHaomenMapPage::onNormalEvent, &MatchesNewHaomenModel::haomenNormalEvent, button->tag());
}

void NewHaomenMapPage::chooseBoss(Control* button) {
  // Both answers use the same request, so the callback must be picked by the tag before it is
  // sent.
  const auto then = button->tag() == kFirstChoice ? &NewHaomenMapPage::onBossFaced : &NewHaomenMapPage::onBossPutOff;
  request_.ask(this, then, &MatchesNewHaomenModel::haomenBossEvent, button->tag());
}

void NewHaomenMapPage::onNormalEvent(MatchesNewHaomenModel& model) {
  // The challenge page draws its effects from this list, so the new ones are stored before the
  // player can go on.
  day_.statusListDic = model.statusListDic;
  // With kNotDrawn or kOpen the challenge page would send the player straight back to this map.
  setEventStatus(MapClub::kSettled);
  showEventDialog(model);
}

// Facing the boss takes a second request: the day is fetched anew, and haomenInfoCb moves on with
// it without an event dialog.
void NewHaomenMapPage::onBossFaced() {
  request_.ask(this, &NewHaomenMapPage::haomenInfoCb, &MatchesNewHaomenModel::haomenEnter);
}

void NewHaomenMapPage::onBossPutOff() {
  // This is the status for which stepAt gives the boss a normal dialog, so the data agrees with
  // the dialog opened next.
  setEventStatus(MapClub::kNotDrawn);
  showNormalDialog();
}

void NewHaomenMapPage::haomenInfoCb(MatchesNewHaomenModel& model) {
  day_ = *model.enterCbVo;
  // The fetched day replaces the one cleaned in the constructor, so its honours must be dropped
  // again.
  day_.honorListDic.clear();
  nextPage();
}
