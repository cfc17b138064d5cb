/*
 * Runs the society's home screen. init builds it from a layout and local user data, and the answer
 * to the request from onEnterLogic then fills in notice, chairman and panel marks through onInfo.
 * A new notice arrives as the notification "SocietyLayer", is sent to the server and waits in
 * modifyTitle_ until onModifyNotice puts it on the screen. The remaining handlers push sub layers
 * or open screens by name.
 */
#include "Scenes/Clans/Society/SocietyLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Features.h"
#include "Scenes/Clans/Contention/NewStaContentionLayer.h"
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleLayer.h"
#include "Scenes/Clans/Society/SocietyMaintenanceLayer.h"
#include "Scenes/Clans/Society/SocietyMemberLayer.h"
#include "Scenes/Clans/Society/SocietyNoticePop.h"
#include "Scenes/Clans/Society/SocietyPlayersTrainingLayer.h"
#include "Scenes/Common/Chat/ChatWish.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Matches/Story/LegendStoryLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/ClubIcons.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kSocietyRule = 19, kLastBattlePhase = 4, kOpenMaintenanceStage = 2405;

const Door societyDoor{"SocietyLayer", [](int) { return make<SocietyLayer>(); }};

}  // namespace

bool SocietyLayer::init() {
  addFrame("so_bkg1.jpg");
  root_ = addCentred("societyHome.json");
  putName(*root_->get<TextView>("club"), user().getClubName());
  setUpInfo();
  setUpPanels();
  addButtons();
  return true;
}

void SocietyLayer::setUpInfo() {
  constexpr float kCrestWidth = 132;
  // Club numbers count from 1, and one outside the table of icons falls back to 1: with 30 icons,
  // both 0 and 31 become 1.
  const int own = user().teamInfo.getClub(), club = own >= 1 && own <= std::ssize(kClubIcons) ? own : 1;
  auto* crest = root_->get<ImageView>("crest");
  // Scaled only if the picture has loaded, since the factor comes from its width: a crest 200 wide
  // gets 0.66 and appears 132 wide.
  if (crest->load(AuditUtil::getInstance()->getClubIcon(club))) crest->setScale(kCrestWidth / crest->width());
  // The chairman's name is placed by the caption's measured width, so a longer caption pushes it
  // further to the right.
  const Widget* caption = root_->get("caption");
  root_->get("chairman")->setPosition(caption->position() + Vec{caption->width(), 0});
  root_->get("edit")->onTap(this, &SocietyLayer::editNotice);
  // Hidden until updateInfo receives a title status of 1.
  root_->get("edit")->setVisible(false);
  root_->get("members")->onTap(this, &SocietyLayer::openMembers);
  root_->get("chat")->onTap(this, &SocietyLayer::openChat);
}

void SocietyLayer::setUpPanels() {
  root_->get("maintenance")->onTap(this, &SocietyLayer::openMaintenance);
  root_->get("battle")->onTap(this, &SocietyLayer::openGuildBattle);
  root_->get("training")->onTap(this, &SocietyLayer::openTraining);
  // While the feature is closed, the panel gets another picture and no handler, so a tap on it
  // does nothing.
  if (isOpen(Feature::Contention))
    root_->get("contention")->onTap(this, &SocietyLayer::openContention);
  else
    root_->get<ImageView>("contention")->load("so_panel4_2.png");
}

void SocietyLayer::addButtons() {
  add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &SocietyLayer::showRule}), 580,
      height() / 2 + 365);
  // Unlike the contention panel, this button keeps its handler while its feature is closed, and
  // clubBtnCallback answers with a tip.
  auto* story = add(GmControl::createTextButton("legend_story", {this, &SocietyLayer::clubBtnCallback},
                                                !isOpen(Feature::LegendStory)),
                    320, barLine());
  story->setVisible(!AuditUtil::getInstance()->getAuditFlag());
  storyTip_ = TipItem::on(*story);
  storyTip_->setPosition(story->width() - 13, story->height() - 13);
  add(GmControl::createImageButton("btn_text_gxsc.png", {this, &SocietyLayer::storeBtnCallback}), 560, barLine());
}

void SocietyLayer::onEnter() {
  SocietyPage::onEnter();
  observe("SocietyLayer", &SocietyLayer::notificationCallback);
  observe("SocietyLayerHelper", &SocietyLayer::helperCallback);
}

// ---- responses of the server

void SocietyLayer::onInfo(SocietyModel& model) {
  if (!CommonTip::showFailure(model)) {
    updateInfo(model);
    updatePanels(model);
  }
  // The lessons go on after a failed answer too, so that a failure doesn't hold up the tutorial.
  goOnWithLessons();
}

void SocietyLayer::updateInfo(const SocietyModel& info) {
  root_->get<TextView>("notice")->setText(info.getTitle());
  root_->get("edit")->setVisible(info.getTitleStatus() == 1);
  auto* chairman = root_->get<TextView>("chairman");
  putName(*chairman, info.getChairman());
  chairman->setColor(clubNameColor(info.getTeamUid()));
  root_->get<TextView>("contribution")->setText(texts::society("infocon", info.getFallCon()));
}

void SocietyLayer::updatePanels(const SocietyModel& info) {
  TipUtil& tips = *TipUtil::getInstance();
  // One value drives the state picture, the pulsing mark and the flag in TipUtil, so the three
  // agree after each update.
  const bool maintains = info.getActionCount() > 0;
  root_->get("maintenance")->get("state")->setVisible(maintains);
  showMark("maintenance", maintains);
  tips.setSocietyMaintenance(maintains);

  const bool trains = info.getTrainStatus() == SocietyModel::kRunning;
  root_->get("training")->get("state")->setVisible(trains);
  showMark("training", trains);

  auto* phase = root_->get("battle")->get<ImageView>("state");
  // Only statuses 0 to 4 have a picture: 2 loads so_guildbattle_text2.png, while -1 or 5 hides the
  // widget and loads nothing.
  phase->setVisible(info.getMatchStatus() >= 0 && info.getMatchStatus() <= kLastBattlePhase);
  if (phase->isVisible()) phase->load(formatted("so_guildbattle_text%d.png", info.getMatchStatus()));
  const bool awardWaits = info.getMatchAwardStatus() == 1;
  showMark("battle", awardWaits);
  tips.setSocietyGuildBattle(awardWaits);

  // This mark and the story tip depend on what TipUtil holds, not on the server's answer, and show
  // only while their feature is open.
  showMark("contention", isOpen(Feature::Contention) && tips.getStadiumContentionCount() >= 1);
  storyTip_->setShown(isOpen(Feature::LegendStory) && tips.getLegendPastStatus() == 1);
}

void SocietyLayer::showMark(const char* panel, bool shown) {
  Widget* mark = root_->get(panel)->get("mark");
  // The pulse never ends by itself. Without this stop, each further answer would start another one
  // on the same mark, and a hidden mark would go on pulsing.
  mark->stopActions();
  mark->setVisible(shown);
  if (shown) mark->run(act::forEver(act::sequence({act::scaleTo(0.5f, 0.9f), act::scaleTo(0.5f, 1)})));
}

void SocietyLayer::goOnWithLessons() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kSociety))
    guide.checkHelpStep(lesson::kSociety, 3, size().middle() + root_->get("maintenance")->position());
  // The layout is centred, so positions in it count from the middle of the screen, which has to be
  // added to get the point for the guide.
  if (guide.checkCurHelper(lesson::kLegendStory) && guide.isDue(lesson::kLegendStory))
    guide.checkSubHelpStep(lesson::kLegendStory, 2, {320, barLine()});
}

void SocietyLayer::helperCallback(int stage) {
  // Other stages of the tutorial also arrive here and are ignored.
  if (stage == kOpenMaintenanceStage) openMaintenance();
}

// ---- the notice

void SocietyLayer::editNotice() {
  // A text that hasn't been accepted yet is offered again in place of the old notice, so the
  // player needn't type it twice.
  SocietyNoticePop::show(modifyTitle_.empty() ? root_->get<TextView>("notice")->text() : modifyTitle_,
                         SocietyNoticePop::Society);
}

void SocietyLayer::notificationCallback(Object* notice) {
  // The cast gives null for a notice that isn't a boxed string, and nothing is sent. The text is
  // kept only if the request was taken, so modifyTitle_ can't hold one that never went out.
  const auto* typed = as<Box<std::string>>(notice);
  if (typed && model_.ask(this, &SocietyLayer::onModifyNotice, &SocietyModel::modifyNotice, typed->value))
    modifyTitle_ = typed->value;
}

// The exchange empties modifyTitle_ while handing its text to the label, so the next edit starts
// from the label again.
void SocietyLayer::onModifyNotice() { root_->get<TextView>("notice")->setText(std::exchange(modifyTitle_, {})); }

// ---- other screens

void SocietyLayer::showRule() { CommonRulePop::show(kSocietyRule); }
void SocietyLayer::openMembers() { LayerController::getInstance()->pushSubLayer(make<SocietyMemberLayer>()); }
void SocietyLayer::openChat() { openScreen("ChatLayer", ChatWish{.tab = ChatWish::kClub}); }
void SocietyLayer::openMaintenance() { LayerController::getInstance()->pushSubLayer(make<SocietyMaintenanceLayer>()); }
void SocietyLayer::openGuildBattle() { LayerController::getInstance()->pushSubLayer(make<SocietyGuildBattleLayer>()); }
void SocietyLayer::openTraining() { LayerController::getInstance()->pushSubLayer(make<SocietyPlayersTrainingLayer>()); }
void SocietyLayer::openContention() { LayerController::getInstance()->pushSubLayer(make<NewStaContentionLayer>()); }
void SocietyLayer::storeBtnCallback() { openScreen("SocietyStoreLayer"); }

void SocietyLayer::clubBtnCallback() {
  if (isOpen(Feature::LegendStory))
    LayerController::getInstance()->pushSubLayer(make<LegendStoryLayer>());
  else
    CommonTip::show(texts::story("not_open_tip"));
}
