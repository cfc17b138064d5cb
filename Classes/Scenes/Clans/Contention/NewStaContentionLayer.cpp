/*
 * Shows the entrance page of the contention and the pop with the record of one society. The page
 * requests its data on every entry and when its news clock calls; the response fills the player's
 * own record, decides whether the map can be entered and sets up the four contender slots. The map
 * type from that response is kept for the enter button, which stays disabled until a response
 * opens the map. A tap on another society's slot opens the pop, which requests that society by its
 * rank.
 */
#include "Scenes/Clans/Contention/NewStaContentionLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Contention/ContentionParts.h"
#include "Scenes/Clans/Contention/ContentionRanks.h"
#include "Scenes/Clans/Contention/NewStaBuildingLayer.h"
#include "Scenes/Clans/Contention/SocietyStadiumRulesPop.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kContenders = 4, kMapOpen = 1, kLastMatchStatus = 3;

const Door contentionDoor{"NewStaContentionLayer", [](int) { return make<NewStaContentionLayer>(); }};

// Serves both the page and the pop, so both layouts need an "infobg" with the same named parts.
void showSocietyRecord(Widget& layout, const StadiumMatchMainVo& record) {
  Widget* info = layout.get("infobg");
  const auto write = [info](const char* name, const auto& value) { info->get<TextView>(name)->setText(value); };
  info->get<ImageView>("icon")->load(societyEmblem(record.getClub()));
  putName(*info->get<TextView>("label1"), societyName(record.getClub(), record.getClubChannel(), record.getClubSid()));
  putName(*info->get<TextView>("label2"),
          Util::getStrBySid(record.getChairmanName(), record.getChairmanChannel(), record.getChairmanSid()));
  write("label3", record.getTypeName());
  write("label4", record.getScore());
  write("num1", record.getOneCount());
  write("num2", record.getTwoCount());
  write("num3", record.getThreeCount());
  write("num4", record.getFourCount());
}

}  // namespace

bool NewStaContentionLayer::init() {
  const float head = LayoutHelp::getInstance()->getMidLayoutTop();
  add(make<Sprite>("so_sta_bg.jpg"), size().middle(), -2);
  page_ = addLayout("soStadiumMain.json", {width() / 2, head}, {0.5f, 1});
  page_->setSize(size());
  auto* rules = add(make<Button>("gz000_1t.png", "gz000_2t.png"), width() - 80, head - 80);
  rules->setName("rules");
  rules->onTap(this, &NewStaContentionLayer::guizeBtnTouchEvent);

  addBackBar(*this, 0);
  enter_ = addBarButton(*this, GmControl::createTextButton("jrzd", {this, &NewStaContentionLayer::enterBtnCallback}),
                        "jrzd", 320);
  // mapType_ isn't known yet; showAccess enables the button once the map is open.
  enter_->setEnabled(false);
  add(make<NewsClock>(Call<>(this, &NewStaContentionLayer::requestMainInfo)));
  addBarButton(*this,
               GmControl::createImageButton("btn_text_zdphb.png", {this, &NewStaContentionLayer::rankBtnCallback}),
               "ranking", 560);
  return true;
}

void NewStaContentionLayer::onEnter() {
  SubLayer::onEnter();
  // Asked on each entry, so the page is also brought up to date after a return from the map.
  requestMainInfo();
  TipUtil::getInstance()->setStadiumContentionCount(0);
}

void NewStaContentionLayer::requestMainInfo() {
  request_.ask(this, &NewStaContentionLayer::onMainInfoCb, &SocietyStadiumModel::getMainInfo);
}

void NewStaContentionLayer::onMainInfoCb(SocietyStadiumModel& model) {
  const StadiumMatchMainVo& record = model.mainInfo;
  mapType_ = record.getType();
  page_->get("time")->get<TextView>("label")->setText(record.getMatchDesc());
  page_->get<ImageView>("state")->load(formatted("so_sta_state%d.png", record.getDayStatus()));
  showSocietyRecord(*page_, record);
  showAccess(record.getMatchStatus());
  // Places count from 0 but the pictures on the board from 1, so place 0 fills picture 1. While
  // the map is closed, all slots are shown as empty, whatever the list holds.
  for (int place = 0; place < kContenders; ++place)
    showContender(*page_->get("board")->get<ImageView>(place + 1),
                  record.getMatchStatus() == kMapOpen ? record.clubListDic.at(place) : nullptr);
}

void NewStaContentionLayer::showAccess(int matchStatus) {
  // Only 0 to 3 are handled. For another status, such as 4, the mask, light and button stay as
  // they were.
  if (matchStatus < 0 || matchStatus > kLastMatchStatus) return;
  const bool open = matchStatus == kMapOpen;
  Widget* mask = page_->get("board")->get("mask");
  mask->setVisible(!open);
  mask->setTouchable(!open);
  // The open map has no mask text, so pictures are loaded for 0, 2 and 3 only.
  if (!open) mask->get<ImageView>("zi")->load(formatted("so_sta_mask_zi%d.png", matchStatus));
  page_->get("light")->setVisible(open);
  enter_->setEnabled(open);
}

void NewStaContentionLayer::showContender(ImageView& slot, ClubListVo* society) {
  // The names in the layout mislead: "channel" shows the society's name, and "name" its type.
  auto *name = slot.get<TextView>("channel"), *division = slot.get<TextView>("name");
  Widget* touch = slot.get("touch");
  slot.load(society ? societyEmblem(society->getClub()) : "so_sta_default_icon.png");
  slot.get("tip")->setVisible(!society);
  const bool own = society && society->getMyStatus() == 1;
  for (TextView* line : {name, division}) {
    line->setVisible(society != nullptr);
    line->setColor(own ? kOwnSocietyColor : colors::white);
  }
  // Set for an empty slot too, so a society from an earlier response doesn't stay attached.
  touch->setUserObject(Ref<Object>(society));
  touch->onTap(this, &NewStaContentionLayer::clubTouchEvent);
  // Only the slots of other societies react to taps; empty ones and the player's own don't.
  touch->setTouchable(society && !own);
  // An empty slot has to get this far, because the lines above clear what an earlier response
  // showed in it.
  if (!society) return;
  putName(*name, societyName(society->getClub(), society->getChannel(), society->getSid()));
  division->setText(society->getTypeName());
}

void NewStaContentionLayer::enterBtnCallback() {
  // Uses the type from the latest response, which has arrived by the time the button is enabled.
  LayerController::getInstance()->pushSubLayer(make<NewStaBuildingLayer>(mapType_));
}

void NewStaContentionLayer::rankBtnCallback() { NewStaRankPop::show(); }

void NewStaContentionLayer::clubTouchEvent(Widget* touch) {
  // The slot keeps the whole society, but the pop needs only its rank to request the record.
  if (const auto* society = as<ClubListVo>(touch->userObject())) NewStaClubInfoPop::show(society->getRank());
}

void NewStaContentionLayer::guizeBtnTouchEvent() { SocietyStadiumRulesPop::show(); }

NewStaClubInfoPop* NewStaClubInfoPop::show(int rank) { return Pop::show<NewStaClubInfoPop>(rank); }

bool NewStaClubInfoPop::init() {
  setUp({.board = "", .closesAnywhere = true});
  root_ = addLayout("soStadiumClubPop.json");
  return true;
}

void NewStaClubInfoPop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &NewStaClubInfoPop::onInfoCb, &SocietyStadiumModel::getStaClubInfo, rank_);
}

// The answer for a single society comes in the same mainInfo record as the main page's, so the
// same function can show it.
void NewStaClubInfoPop::onInfoCb(SocietyStadiumModel& model) { showSocietyRecord(*root_, model.mainInfo); }
