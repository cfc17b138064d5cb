/*
 * Builds the strip once in init() and refills it from user() on entering and whenever "teaminfo"
 * arrives. updateLayer() passes through the parts one after the other, while the skin is checked
 * only on entering. Taps lead to other screens, except that the experience mark shows or hides a
 * small pop in the strip itself.
 */
#include "Scenes/Home/HomeScreen/NewPlayerInfoLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Club/TeamClub.h"
#include "Data/Club/UserLevel.h"
#include "Data/Names/Tabs.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

bool NewPlayerInfoLayer::init() {
  board_ = add(make<Sprite>("new_info_board1.png"));
  root_ = add(loadLayout("newInfoPanel.json"));
  // The size has to be taken from the layout first, since the board is placed by width() and
  // height().
  setSize(root_->size());
  board_->setPosition(width() / 2, height() / 2 + 83);
  ring_ = root_->addNode(make<RingBar>("ex_pro1.png", "ex_pro2.png", "ex_pro3.png"), 25, 103);
  titles_ = root_->addNode(make<NewPrivilegeLabel>("", 20.0f), 80, 58);
  titles_->setAnchor(0, 0.5f);
  root_->get("touch")->onTap(this, &NewPlayerInfoLayer::infoCallback);
  for (const char* name : {"addCoin", "addDiamond"}) root_->get(name)->onTap(this, &NewPlayerInfoLayer::moneyCallback);
  root_->get("expUp")->onTouch(this, &NewPlayerInfoLayer::expUpTouchCb);
  root_->get("expupPop")->get<ImageView>("icon")->load("1147.png");
  root_->get("expupPop")->get("addBtn")->onTap(this, &NewPlayerInfoLayer::expUpAddTouchCb);
  return true;
}

void NewPlayerInfoLayer::onEnter() {
  WidgetLayer::onEnter();
  // HonourInfoPop posts this after it has replaced the titles in honourDic, so a new choice
  // appears without entering again.
  observe("teaminfo", &NewPlayerInfoLayer::updateLayer);
  updateLayer();
  updateSkin();
}

void NewPlayerInfoLayer::updateLayer() {
  const TeamInfoVo& team = user().teamInfo;
  auto* name = root_->get<TextView>("name");
  putName(*name, team.getTeamName());
  name->setColor(user().getCrossServerChampion() ? kChampionColor : colors::white);
  root_->get<PictureTextView>("vipNum")->setText(team.getVip());
  updateClub();
  root_->get<TextView>("level")->setText(team.getLevel());
  root_->get<TextView>("coinNum")->setText(team.getCoin());
  root_->get<TextView>("diamondNum")->setText(Util::getFormatIntText(team.getDiamond()));
  titles_->setHonourInfo(user().honourDic);
  updateBars();
  updateExperience();
  updateCards();
}

void NewPlayerInfoLayer::updateClub() {
  // Only ids 1 to 12 are used. Another value, such as 0, falls back to club 1, whose icon is then
  // shown and whose name is stored in user().
  const int own = user().teamInfo.getClub(), id = own >= 1 && own <= 12 ? own : 1;
  root_->get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(id));
  TeamClubVo club;
  TeamClub::getInstance()->getTeamClubById(id, club);
  user().setClubName(club.getName());
}

// Shows for how many days the experience bonus still lasts.
void NewPlayerInfoLayer::updateCards() {
  const int days = ExpCards::days();
  Widget* pop = root_->get("expupPop");
  root_->get("expUp")->setVisible(days > 0);
  // With no days left the mark that toggles the pop is hidden, so a pop that is still open has to
  // be hidden with it.
  if (days < 1) pop->setVisible(false);
  pop->get<TextView>("numLa")->setText(texts::reinforce("card_dayCount", days));
}

// The mark is enlarged while it is pressed. Any later event except Moved restores its size, but
// only Ended toggles the pop.
void NewPlayerInfoLayer::expUpTouchCb(Widget* mark, TouchEvent event) {
  if (event == TouchEvent::Moved) return;
  mark->setScale(event == TouchEvent::Began ? 1.1f : 1.0f);
  if (event != TouchEvent::Ended) return;
  Widget* pop = root_->get("expupPop");
  pop->setVisible(!pop->isVisible());
}

void NewPlayerInfoLayer::updateBars() {
  const TeamInfoVo& team = user().teamInfo;
  const int stamina = std::clamp(team.getTili(), 0, 999), energy = std::clamp(team.getJingli(), 0, 99);
  root_->get<TextView>("hlNum")->setText(stamina);
  root_->get<TextView>("jlNum")->setText(energy);
  // The bars are full at 120 and 10, although the numbers beside them can go up to 999 and 99.
  // Stamina 90 fills 75 percent; stamina 150 is shown as 150 with a full bar.
  root_->get<LoadingBar>("hlPro")->setPercent(static_cast<float>(std::min(stamina * 100 / 120, 100)));
  root_->get<LoadingBar>("jlPro")->setPercent(static_cast<float>(std::min(energy * 100 / 10, 100)));
}

void NewPlayerInfoLayer::updateExperience() {
  const TeamInfoVo& team = user().teamInfo;
  const UserLevel::Progress level = UserLevel::getInstance()->getProgress(team.getLevel(), team.getExperience());
  // A part() of 0.3 gives 0.7. If needed is 0, the ring gets 0 and part() is not asked.
  ring_->setValue(level.needed ? 1 - level.part() : 0);  // the part of the level that is still missing
}

void NewPlayerInfoLayer::updateSkin() {
  const int skin = user().getNewSkinType();
  // Board pictures are chosen by the numbers 1 to 4. Any other value leaves the present board in
  // place.
  if (skin == skin_ || skin < 1 || skin > 4) return;
  skin_ = skin;
  board_->load(formatted("new_info_board%d.png", skin));
}

void NewPlayerInfoLayer::infoCallback() { openScreen("PlayerInfoPop"); }

void NewPlayerInfoLayer::moneyCallback(Widget* sender) {
  // The two buttons that init() connects here are told apart by name; whatever is not "addCoin"
  // leads to the recharge tab.
  if (sender->name() == "addCoin")
    openScreen("ActivityZanzhushangLayer");
  else
    goToTab(tab::kRecharge);
}
