/*
 * Lets the user pick a champion's club and challenge its players one after the other. The model's
 * answers arrive in showMain(), which replaces main_ and calls choose(). That sets teamId_, index_
 * and team_ together and then redraws the club list, the heads, the arrows, the title and the
 * buttons from them. Taps on clubs and arrows lead to choose() as well, without a new request. A
 * confirmed reset does send a request, and its answer takes the same path as the first one.
 */
#include "Scenes/Matches/ChampionCome/ChampionComeLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Lineup/LineupHelp.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/ChampionCome/ChampionComeAwardPop.h"
#include "Scenes/Matches/ChampionCome/ChampionComeMatch.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kChampionRule = 98, kEleven = 11;
constexpr Vec kPitchTop{320, 615};  // position in the layout

const Door championDoor{"ChampionComeLayer", [](int) { return make<ChampionComeLayer>(); }};

// The texts hold a backslash followed by the letter n where a line should break. This turns the
// two characters into a real line break.
std::string inLines(const std::string& text) { return Util::replace(text, "\\n", "\n"); }

// The card only has the player table's values, since a champion's players are not trained.
Ref<ShownCard> cardOf(const ChanpionPlayerVo& player) {
  const auto card = make<ShownCard>();
  PlayerInstanceVo& shown = card->playerVo;
  // The table's values are loaded first, because the overall value and the VIP test below read
  // them from the card. Level and position are set afterwards, so the champion's own position wins
  // over the one in the table.
  PlayerData::getInstance()->getPlayerInfoById(player.getPlayerId(), shown);
  shown.setPlayerId(player.getPlayerId());
  shown.setLevel(1);
  shown.setZonghe(shown.getCommentBase());
  shown.setPosition(player.getPosition());
  // A VIP player is shown with the icon of the user's own club.
  if (PlayerUtil::getIsVipPlayer(shown.getPlayerId(), shown.getBindPlayer())) {
    shown.setClub(user().teamInfo.getIcon());
    shown.setClubAdd(user().teamInfo.getIcon());
  }
  card->equipSelectEnable = false;
  return card;
}

}  // namespace

// The layout must be loaded before addPitch(), which hangs the pitch and the field into it. Until
// the first answer arrives there is no opponent, so the award strip starts hidden.
bool ChampionComeLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  add(make<Sprite>("rl_bkg.jpg"), size().middle(), -1);
  addBackBar(*this);
  root_ = addLayout("ChampionComeLayer.json", {width() / 2, layout.getMidLayoutTop()}, {0.5f, 1});
  clubs_ = root_->get<ListView>("listView");
  root_->get("btn_left")->onTap(this, &ChampionComeLayer::turnBack);
  root_->get("btn_right")->onTap(this, &ChampionComeLayer::turnOn);
  addPitch();
  addButtons();
  showAward(nullptr);
  return true;
}

void ChampionComeLayer::addButtons() {
  const float high = LayoutHelp::getInstance()->getMidLayoutTop() - 55;
  auto* awards =
      add(GmControl::createButton("jl000_1t.png", "jl000_2t.png", {this, &ChampionComeLayer::awarrdCallback}),
          Vec{58, high});
  awards->setName("awards");
  tip_ = awards->add(make<TipItem>(3), Vec{awards->width() - 4, awards->height() - 4});
  auto* rules = add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &ChampionComeLayer::guizeCallback}),
                    Vec{width() - 58, high});
  rules->setName("rules");
  challenge_ = add(GmControl::createTextButton("tiaozhan", {this, &ChampionComeLayer::tiaozhanBtCallback}),
                   Vec{320, barButtonY()}, 2);
  challenge_->setEnabled(false);
  // The two reset buttons share one place. They start hidden, and updateBottomBtn() shows one of
  // them at most.
  freeReset_ = add(GmControl::createImageButton("btn_text_mfzz.png", {this, &ChampionComeLayer::resetForFree}),
                   Vec{560, barButtonY()}, 2);
  freeReset_->setName("free reset");
  paidReset_ = add(GmControl::createImageButton("btn_text_zszz.png", {this, &ChampionComeLayer::resetForDiamonds}),
                   Vec{560, barButtonY()}, 2);
  paidReset_->setName("paid reset");
  for (ControlButton* button : {freeReset_, paidReset_}) button->setVisible(false);
}

// In a short window the pitch is cut off, and the eleven players are closer together.
void ChampionComeLayer::addPitch() {
  constexpr float kAround = 395, kEleventhHead = 610;
  const auto picture = make<ImageView>("cti_ground.png");
  const float room = LayoutHelp::getInstance()->getMidLayoutSize().height - kAround;
  const bool tall = room > picture->height();
  const float high = std::min(room, picture->height()), rise = tall ? 60 : 10;
  picture->setPart({60, 0, 640, high});
  picture->setAnchor(0.5f, 1);
  pitch_ = root_->add(picture, kPitchTop, -1);
  field_ = root_->addNode(make<Node>(), 0, 0);
  // Example for a short window with high = 488 and rise = 10: the scale is 488 / 610 = 0.8.
  // Whenever the field is shrunk, its height 600 falls on the upper edge of the pitch.
  const float scale = std::min(1.0f, high / (kEleventhHead + rise - 10));
  field_->setScale(scale);
  // Moving x by 320 * scale keeps the middle of the field on the middle of the pitch. With scale
  // 0.8 and high 488, the field starts at x = 64 and y = 615 - 488 + 8 = 135, which is 8 above the
  // lower edge of the picture.
  field_->setPosition(kPitchTop.x - 320 * scale, kPitchTop.y - high + rise * scale);
}

// The data is requested again on each entry, so progress made on another screen shows up when the
// user comes back.
void ChampionComeLayer::onEnter() {
  SubLayer::onEnter();
  observe(ChampionComeAwardPop::kClaimed, &ChampionComeLayer::updateAwardTip);
  requestEnter();
}

// ---- responses

void ChampionComeLayer::requestEnter() {
  request_.ask(this, &ChampionComeLayer::enterCb, &ChampionComeModel::getMainInfo);
}

void ChampionComeLayer::enterCb(ChampionComeModel& model) {
  // A club that is already selected stays selected on a later entry. Today's club is the choice
  // for the first answer, or if the last choice was not in the list.
  showMain(model.mainVo, index_ != 0 ? teamId_ : model.mainVo->getTodayTeamId());
}

void ChampionComeLayer::resetMatchCb(ChampionComeModel& model) { showMain(model.mainVo, teamId_); }

void ChampionComeLayer::showMain(const Ref<ChampionMainVo>& info, int teamId) {
  main_ = info;
  // main_ must be replaced before this, because choose() looks the club up in the new list. The
  // old team_ would still hold the numbers from before the answer.
  choose(teamId);
  tip_->setShown(main_->getAwardStatus() == 1);
}

// An id that is not in the list leaves index_ at 0 and team_ null, and the update methods cope
// with both. updateIconList() has to run before arrowLogic(), which scrolls the rows made there.
void ChampionComeLayer::choose(int teamId) {
  teamId_ = teamId;
  index_ = 0;
  team_ = {};
  for (auto [place, team] : main_->teamList) {
    if (team.getTeamId() != teamId) continue;
    index_ = static_cast<int>(place) + 1;
    team_ = Ref(&team);
    break;
  }
  updateIconList();
  updateHeadInfo();
  arrowLogic();
  updateTopInfo();
  updateBottomBtn();
}

// ---- the clubs

// An empty cell at each end of the list lets the first and the last club scroll to the middle.
void ChampionComeLayer::updateIconList() {
  constexpr Size kPlace{150, 128};
  constexpr int kClub = 301;
  const int count = main_->teamList.count();
  // The cells are built again only if the number of clubs has changed; otherwise the existing ones
  // are refreshed below. Five clubs need seven cells, with the clubs in rows 1 to 5.
  if (clubs_->count() != count + 2) {
    clubs_->removeAll();
    for (int i = 0; i < count + 2; ++i) {
      const auto place = make<Panel>(kPlace.width, kPlace.height);
      if (i > 0 && i <= count) {
        auto* club = place->add(loadLayout("ChampionClubItem.json"), kPlace.middle(), 0, kClub);
        club->setAnchor(0.5f, 0.5f);
        club->setName(formatted("club %d", i));
        // The tag is the club's number from 1, and clubIconCallback() subtracts 1 to find the club
        // in the list.
        club->get("icon")->setTag(i);
        club->get("icon")->onTap(this, &ChampionComeLayer::clubIconCallback);
      }
      clubs_->append(place);
    }
  }
  for (auto [place, team] : main_->teamList) {
    const int index = static_cast<int>(place) + 1;
    Widget& club = *clubs_->row(index)->child<Widget>(kClub);
    const bool open = team.getOpenStatus() == ChampionTeamVo::Open;
    club.get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(team.getIcon()));
    // clubIconCallback() does not check whether a club is open. It relies on closed ones not
    // taking touches.
    club.get("icon")->setTouchable(open);
    club.get("dark")->setVisible(!open);
    club.get("img_time_bg")->setVisible(!open);
    club.get("img_select")->setVisible(index == index_);
    club.get<TextView>("time")->setText(open ? ""
                                        : team.getOpenStatus() == ChampionTeamVo::Tomorrow
                                            ? texts::championCome("cc_tomorrow")
                                            : team.getComingTime() + texts::championCome("cc_come"));
  }
}

void ChampionComeLayer::clubIconCallback(Widget* icon) {
  const ChampionTeamVo* team = main_->teamList.at(icon->tag() - 1);
  if (team && team->getTeamId() != teamId_) choose(team->getTeamId());
}

void ChampionComeLayer::turnTo(int index) {
  // The inner max keeps the range of clamp valid for an empty list, where the upper limit would
  // otherwise be below the lower one. With five clubs, a step from 5 to 6 ends at 5 again and
  // returns below, since that club is already selected.
  const ChampionTeamVo* team = main_->teamList.at(std::clamp(index, 1, std::max(1, main_->teamList.count())) - 1);
  if (!team || team->getTeamId() == teamId_) return;
  if (team->getOpenStatus() == ChampionTeamVo::Open)
    choose(team->getTeamId());
  else
    CommonTip::show(texts::championCome("cc_not_open"));
}

void ChampionComeLayer::arrowLogic() {
  const int count = main_->teamList.count();
  const bool first = index_ <= 1, last = !first && index_ >= count;
  for (const auto& [arrow, shown] : {std::pair{"btn_left", !first}, {"btn_right", !last}}) {
    root_->get(arrow)->setVisible(shown);
    root_->get(arrow)->setTouchable(shown);
  }
  // Maps the first club to 0 percent and the last to 100; the third of five gives 50. A single
  // club is left out because the divisor would be 0.
  if (count > 1 && index_ > 0) clubs_->scrollTo(100 * static_cast<float>(index_ - 1) / static_cast<float>(count - 1));
}

// ---- the eleven

void ChampionComeLayer::updateHeadInfo() {
  field_->removeAll();
  opponent_ = 0;
  const FormationData* formation =
      team_ ? LineupHelp::getInstance()->getFormationById(team_->getFormationId()) : nullptr;
  const ChanpionPlayerVo* next = nullptr;
  if (team_)
    for (auto [index, player] : team_->playerList) {
      // The next opponent is found before the place is checked, so a player without a valid place
      // gets no head but can still be challenged. If no sequence number matches, opponent_ stays 0
      // and the award strip is hidden.
      if (player.getSequence() == team_->getChallengeNo()) next = &player;
      const PositionData* place = formation && player.getPosition() >= 1 && player.getPosition() <= kEleven
                                      ? formation->positionDic.at(player.getPosition())
                                      : nullptr;
      if (place) showHead(player, place->getPosPoint());
    }
  if (next) opponent_ = next->getChampionPlayerId();
  showAward(next);
}

void ChampionComeLayer::showHead(const ChanpionPlayerVo& player, Vec place) {
  constexpr float kHead = 0.9f;
  auto* head = field_->add(make<CardSmallItem>(), place, 1);
  head->setItemType(CardSmallItem::kNoInjuries);
  head->setAnchor(0.5f, 0.5f);
  head->setScale(kHead);
  head->setConfigData(cardOf(player));
  head->setName(formatted("head %d", player.getSequence()));
  head->onTap(this, &ChampionComeLayer::showCardInfo);
  // With a challenge number of 4, player 4 gets the selection mark, players from 5 on are
  // darkened, and 1 to 3 stay plain. The dark picture has order 2, so it lies over the head, which
  // has 1. team_ is not null here, since updateHeadInfo() has tested it.
  if (player.getSequence() == team_->getChallengeNo()) {
    field_->add(make<Sprite>("cti_select.png"), place)->setName("opponent");
  } else if (player.getSequence() > team_->getChallengeNo()) {
    field_->add(make<Sprite>("cti_dark.png"), place, 2)->setScale(0.7f, 0.85f);
  }
}

void ChampionComeLayer::showAward(const ChanpionPlayerVo* opponent) {
  Widget& strip = *root_->get("img_award");
  const GoodsList goods = opponent ? GoodsList(opponent->propList) : GoodsList();
  strip.setVisible(!goods.empty());
  showGoods(strip, goods, {.first = {-18, 0}, .width = 55, .step = 64});
}

void ChampionComeLayer::updateTopInfo() {
  root_->get<TextView>("lab_time")->setText(formatted("%s--%s", main_->getStartTime(), main_->getEndTime()));
  // Title pictures are numbered one below the club ids: club 2 loads cti_title1.png. Without a
  // club the picture is left as it is.
  if (team_) root_->get<ImageView>("img_show_title")->load(formatted("cti_title%d.png", team_->getTeamId() - 1));
}

void ChampionComeLayer::updateBottomBtn() {
  const int used = team_ ? team_->getUseResetNum() : 0, free = team_ ? team_->getTotalFreeNum() : 0;
  const int paid = team_ ? team_->getTotalDiamondNum() : 0;
  challenge_->setEnabled(team_ && team_->getChallengeStatus() == 1);
  freeReset_->setVisible(used < free);
  // Free resets are used up before paid ones. With 1 free and 2 paid, the free button shows at 0
  // used, the paid one at 1 and 2, and neither from 3 on. Without a club the three numbers are 0,
  // which hides both.
  paidReset_->setVisible(used >= free && used < free + paid);
}

// Called by the notification of the award pop. The status is also written to main_ and TipUtil, so
// that they agree with the mark on the button.
void ChampionComeLayer::updateAwardTip(int status) {
  main_->setAwardStatus(status);
  tip_->setShown(status == 1);
  TipUtil::getInstance()->setChampionAward(status);
}

// ---- taps

void ChampionComeLayer::awarrdCallback() { Pop::show<ChampionComeAwardPop>(main_->getActivityId()); }
void ChampionComeLayer::guizeCallback() { CommonRulePop::show(kChampionRule); }

void ChampionComeLayer::tiaozhanBtCallback() {
  // opponent_ is the champion player's id, not his place in the sequence.
  if (opponent_ >= 1) startCTIPveMatch(this, opponent_, main_->getActivityId(), {});
}

void ChampionComeLayer::resetForFree() {
  CsCommonPop::show("", inLines(texts::championCome("cc_free_reset_tip")),
                    {this, &ChampionComeLayer::resetCallBack, 0});
}

void ChampionComeLayer::resetForDiamonds() {
  if (!team_) return;
  const int price = team_->getDiamond();
  CsCommonPop::show("", inLines(texts::championCome("cc_diamond_reset_tip", price)),
                    {this, &ChampionComeLayer::resetCallBack, price});
}

void ChampionComeLayer::resetCallBack(int price) {
  // The club is tested again, because this runs after the user has confirmed and resetForFree()
  // does not test it. The price serves for the check of the diamonds and is not part of the
  // request.
  if (!team_ || !affordsDiamonds(price, OutOfMoneyPop::Matches)) return;
  request_.ask(this, &ChampionComeLayer::resetMatchCb, &ChampionComeModel::resetMatch, main_->getActivityId(),
               team_->getTeamId());
}

void ChampionComeLayer::showCardInfo(Node* head) {
  openScreen("NewCardInfoLayer", Ref<Object>(as<CardSmallItem>(head)->item()));
}
