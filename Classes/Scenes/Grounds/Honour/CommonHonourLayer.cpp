/*
 * Shows the honours of a club on one panel: cups, badges, title counts, ratings, a value and a
 * player's card. The same layer serves the player's own hall and that of another club, told apart
 * by getMySelf. The own hall requests its data on entry and joins the response with the user's
 * data in mySelfCb; for another club, showFriend fills the panel at once from the given model.
 * Both store their values through setters first and then pass through takeTitles, which draws
 * them.
 */
#include "Scenes/Grounds/Honour/CommonHonourLayer.h"

#include <algorithm>
#include <cmath>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Club/TeamClub.h"
#include "Data/Coaches/CoachData.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/Honour/BadgeWidgets.h"
#include "Scenes/Grounds/Honour/HonourHistorySeasonLayer.h"
#include "Scenes/Grounds/Honour/HonourSetPlayerLayer.h"
#include "Scenes/Grounds/Honour/LegendPalaceLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Phone/ShareUtil.h"
#include "Util/Team/UserData.h"

namespace {

// First numbers of the tag ranges: counters start at 100, texts at 200, and the badge at place 1
// has tag 301.
enum Tag { kCounters = 100, kTexts = 200, kBadges = 300 };
constexpr float kCupX[] = {-202, 0, 202}, kCupDepth = 281, kLowerCupDepth = 299;
constexpr int kPlaces = 4;

// The value that each title adds to a club, in the order of the counters on the screen.
struct Title {
  const int& (CommonHonourLayer::*count)() const;
  int value;
};
// An entry's index is also the index of its counter, so a change of the order here moves the
// numbers on the screen.
constexpr Title kTitles[] = {
    {&CommonHonourLayer::getCrossServerTop, 30000}, {&CommonHonourLayer::getChamCup, 20000},
    {&CommonHonourLayer::getFaCup, 8000},           {&CommonHonourLayer::getSuperLeague, 10000},
    {&CommonHonourLayer::getGradeALeague, 5000},    {&CommonHonourLayer::getGradeLiangmeng, 3500},
    {&CommonHonourLayer::getGradeBLeague, 2500},    {&CommonHonourLayer::getGradeCLeague, 1000}};

// The two doors share a name and differ in what they are given: a number opens the player's own
// hall, shown honours open another club's.
const Door commonHonourDoor{"CommonHonourLayer", [](int) {
                              auto hall = make<CommonHonourLayer>();
                              hall->setFriendUidOrSelf("", true);
                              return Ref<Layer>(hall);
                            }};
const Door foreignHonourDoor{"CommonHonourLayer", [](const ShownHonours& shown) {
                               auto hall = make<CommonHonourLayer>();
                               hall->showFriend(shown.uid, *shown.club);
                               return hall;
                             }};

}  // namespace

// Turns a depth below the panel's upper edge into its coordinates, which start in the middle and
// grow upwards. On a panel 1100 high, depth 141 becomes 550 - 141 = 409.
Vec CommonHonourLayer::fromTop(float x, float depth) const { return {x, panel_->height() / 2 - depth}; }

bool CommonHonourLayer::init() {
  setUp("bkg010.jpg", "rys", {.strip = true});
  panel_ = add(make<ImageView>("ho_panel.png"));
  // The heights on the panel: the part behind the title, and the part down to the last button.
  constexpr float kHidden = 115, kUsed = 1050;
  // On low windows the panel shrinks, so that it is fully visible.
  const float scale = std::min(1.0f, (top() - bottom()) / (kUsed - kHidden));
  panel_->setScale(scale);
  // Puts the panel's upper edge 115 scaled units above the top, which leaves the end of the used
  // part at the bottom or higher.
  panel_->setPosition(320, top() + (kHidden - panel_->height() / 2) * scale);
  panel_->setZ(-2);
  ownTitle_ = addTitleStrip("wdry");
  ownTitle_->setVisible(false);
  clubIcon_ = panel_->add(make<ImageView>("icondefault.png"), fromTop(-111, 141));
  clubName_ = panel_->add(make<TextView>("", 26.0f), fromTop(-82, 141));
  clubName_->setAnchor(0, 0.5f);
  crown_ = panel_->add(make<ImageView>("ho_three_2t.png"), fromTop(-82, 136));
  crown_->setAnchor(0, 0.5f);
  crown_->onTap(this, &CommonHonourLayer::threeBtnCallback);
  // Hidden until updateHonour knows the name, behind which it stands, and the status.
  crown_->setVisible(false);
  addCups();
  addBadges();
  addFigures();
  addButtons();
  cover_ = add(make<TouchCover>());
  return true;
}

void CommonHonourLayer::addCups() {
  for (int i = 0; i < 3; ++i) {
    // Starts with the picture of a cup that has not been won; updateHonour swaps it and turns on
    // the light.
    cups_[i] = panel_->add(make<ImageView>(formatted("ho_cup%d_2t.png", i + 1)), fromTop(kCupX[i], kCupDepth));
    lights_[i] = panel_->add(make<ImageView>("ho_light.png"), fromTop(kCupX[i], kCupDepth));
    lights_[i]->setVisible(false);
  }
}

void CommonHonourLayer::addBadges() {
  for (int i = 0; i < kPlaces; ++i) {
    auto* place =
        panel_->add(make<BadgeHonourItem>(), fromTop(-216 + 144 * static_cast<float>(i), 562), 0, kBadges + i + 1);
    place->setType(i + 1);
    place->plus().onTap(this, &CommonHonourLayer::openPalace);
  }
  auto palace = GmControl::createImageScanle9Button("EMPTY.png", {620, 130});
  // The plus of a slot is hidden once the slot holds a badge, so this button offers a second way
  // into the palace.
  palace->onTap(this, &CommonHonourLayer::openPalace);
  palace->setName("palace");
  panel_->addNode(palace, 0, 80);
}

void CommonHonourLayer::addFigures() {
  for (int i = 0; i < static_cast<int>(std::size(kTitles)); ++i) {
    auto counter = make<AtlasLabel>("0", "lottery_num001.png", 15.0f, 23.0f);
    counter->setAnchor(0, 0.5f);
    panel_->addNode(counter, -148, fromTop(0, 725 + 33 * static_cast<float>(i)).y, 0, kCounters + i);
  }
  const struct {
    float x, depth, size;
  } places[] = {{108, 749, 18}, {108, 801, 18}, {110, 852, 18}, {141, 908, 16},
                {203, 908, 16}, {267, 908, 16}, {110, 957, 18}};
  // The tags follow the order of the places, and updateHonour writes its texts in that same order.
  // A new text must be added at the same position in both lists.
  int tag = kTexts;
  for (const auto& place : places)
    panel_->add(make<TextView>("0", place.size), fromTop(place.x, place.depth), 0, tag++)->setAnchor(0, 0.5f);
  const struct {
    const char* line;
    float x;
    Color color;
  } lines[] = {{"FW", 110, colors::red}, {"MF", 175, colors::green}, {"DF", 240, {0, 255, 246}}};
  for (const auto& line : lines)
    panel_->add(make<TextView>(line.line, 16.0f, line.color), fromTop(line.x, 908))->setAnchor(0, 0.5f);
  auto* diamond = panel_->add(make<ImageView>("diamond.png"), fromTop(125, 957));
  diamond->setAnchor(0, 0.5f);
  diamond->setScale(0.6f);
  diamond->setName("zuanshi");
  card_ = panel_->addNode(make<CardItem>(), 0, fromTop(0, 838).y);
  // Makes the card 177 wide, whatever its own size.
  card_->setScale(177 / card_->width());
}

void CommonHonourLayer::addButtons() {
  const float foot = barButtonY();
  share_ = add(GmControl::createTextButton("fenxiang", {this, &CommonHonourLayer::share}), Vec{320, foot}, 2);
  ranking_ = add(GmControl::createImageButton("btn_text_phb.png"), Vec{560, foot}, 2);
  ranking_->onTap(this, &CommonHonourLayer::openRanking);
  // The picture's name is a prefix for the three states of the button, and the key serves both as
  // its name and as the key of its text.
  const auto inside = [&](const char* picture, const char* key, float depth, Tap tap) {
    const std::string name = picture;
    auto button = GmControl::createButton(name + "1t.png", name + "2t.png", name + "3t.png", tap);
    button->setName(key);
    button->setScale(0.8f);
    button->add(make<Label>(texts::stadium(key), 28.0f), button->width() / 2, button->height() / 2 + 2)
        ->setAnchor(0.5f, 0.5f);
    return panel_->addNode(button, 0, fromTop(0, depth).y, 2);
  };
  seasons_ = inside("re_btn_", "historySeason", 404, {this, &CommonHonourLayer::openSeasons});
  player_ = inside("rl_btn_", "setting", 1002, {this, &CommonHonourLayer::choosePlayer});
  share_->setVisible(false);
  ranking_->setVisible(false);
  showOwnButtons(false);
}

void CommonHonourLayer::showOwnButtons(bool shown) {
  seasons_->setVisible(shown);
  player_->setVisible(shown);
}

// Must run before the layer is entered, because onEnter chooses between the two kinds of hall by
// this setting.
void CommonHonourLayer::setFriendUidOrSelf(const std::string& uid, bool self) {
  setFriendUid(uid);
  setMySelf(self);
  ownTitle_->setVisible(self);
  showOwnButtons(self);
}

void CommonHonourLayer::onEnter() {
  SubLayer::onEnter();
  if (!getMySelf()) {
    // In another club's hall the button for the seasons is hidden, so the cups and lights move
    // down by 18.
    for (int i = 0; i < 3; ++i)
      for (ImageView* part : {cups_[i], lights_[i]}) part->setPosition(fromTop(kCupX[i], kLowerCupDepth));
    return;
  }
  share_->setVisible(ShareUtil::getInstance()->getShared() != 0);
  ranking_->setVisible(true);
  showOwnButtons(true);
  request_.ask(this, &CommonHonourLayer::mySelfCb, &HonourModel::viewMyHonour);
}

// The club's name, coach and ratings come from the user's data, and only the titles, badges and
// chosen player from the response. The setters must come before takeTitles, since that draws the
// panel from them.
void CommonHonourLayer::mySelfCb(HonourModel& model) {
  user().updateCoachBattleDic();
  const CoachInstanceVo* coach = user().coachBattleDic.at(1);
  setClub(user().teamInfo.getClub());
  setClubName(user().getClubName());
  setTeamName(user().teamInfo.getTeamName());
  // Without a coach at this key the name stays empty.
  setCoachName(coach ? coach->getName() : "");
  setFormatId(user().teamInfo.getformationId());
  setZhanli(user().getTotalZonghe());
  setFwZonghe(user().getZongheQianchang());
  setMfZonghe(user().getZongheZhongchang());
  setDfZonghe(user().getZongheHouchang());
  setHomePlayerId(model.getPlayerId());
  setPlayerInstanceId(model.getPlayerInstanceId());
  takeTitles(model);
  updateLineup();
}

// Needs no request, since the given model holds all the values. The layer is marked as another
// club's before takeTitles, because setBadges depends on it.
void CommonHonourLayer::showFriend(const std::string& uid, const HonourModel& club) {
  TeamClubVo identity;
  TeamClub::getInstance()->getTeamClubById(club.getClub(), identity);
  CoachInstanceVo coach;
  CoachData::getInstance()->getCoachInfoById(club.getCoachId(), coach);
  setFriendUidOrSelf(uid, false);
  setClub(club.getClub());
  setClubName(identity.getName());
  setTeamName(club.getTeamName());
  setCoachName(coach.getName());
  setFormatId(club.getFormatId());
  setZhanli(club.getZhanli());
  setFwZonghe(club.getFwZonghe());
  setMfZonghe(club.getMfZonghe());
  setDfZonghe(club.getDfZonghe());
  takeTitles(club);
  updateCardInfo(&club.playerVo);
}

void CommonHonourLayer::takeTitles(const HonourModel& model) {
  setRegTime(model.getRegTime());
  setChamCup(model.getChamCup());
  setFaCup(model.getFaCup());
  setSuperLeague(model.getSuperLeague());
  setGradeALeague(model.getGradeALeague());
  setGradeLiangmeng(model.getGradeLianmen());
  setGradeBLeague(model.getGradeBLeague());
  setGradeCLeague(model.getGradeCLeague());
  setCrossServerTop(model.getCrossServerTop());
  setThreeStatus(model.getThreeStatus());
  setLeagueFall(model.getLeagueFall());
  updateHonour();
  setBadges(model.badgeDic);
}

// The rating to the power of 2.5 plus the worth of the titles. A rating of 10000 gives
// 10000000000, and two titles worth 20000 each raise it to 10000040000.
long long CommonHonourLayer::clubValue() const {
  constexpr int kHighestRating = 1000000;  // a limit, since the server sends the rating of other clubs
  // The lower limit avoids a negative base, for which this power is not a number. The upper one
  // keeps the result at 10 to the power of 15, which fits into 64 bits.
  auto value = static_cast<long long>(std::pow(std::clamp(getZhanli(), 0, kHighestRating), 2.5));
  // 1LL makes the product 64 bits wide, so a large count can't overflow an int.
  for (const Title& title : kTitles) value += 1LL * (this->*title.count)() * title.value;
  return value;
}

void CommonHonourLayer::updateHonour() {
  clubIcon_->load(AuditUtil::getInstance()->getClubIcon(getClub()));
  scaleToWidth(*clubIcon_, 42);
  clubName_->setText(getClubName());
  // Measured after the name is set, because the crown stands 5 units behind it.
  crown_->setX(clubName_->position().x + clubName_->width() + 5);
  crown_->load(getThreeStatus() == 1 ? "ho_three_1t.png" : "ho_three_2t.png");
  crown_->setVisible(true);
  // The order is that of the cup pictures: the first cup stands for the super league.
  const int won[] = {getSuperLeague(), getChamCup(), getFaCup()};
  for (int i = 0; i < 3; ++i) {
    lights_[i]->setVisible(won[i] > 0);
    if (won[i] > 0) cups_[i]->load(formatted("ho_cup%d_1t.png", i + 1));
  }
  int tag = kCounters;
  for (const Title& title : kTitles) panel_->child<AtlasLabel>(tag++)->setText(std::to_string((this->*title.count)()));
  constexpr float kTextRoom = 190;  // width up to the edge of the frame
  tag = kTexts;
  for (const std::string& text :
       {getTeamName(), getCoachName(), getRegTime(), std::to_string(getFwZonghe()), std::to_string(getMfZonghe()),
        std::to_string(getDfZonghe()), std::to_string(clubValue())})
    putName(*panel_->get<TextView>(tag++), text, kTextRoom);
  // The last text, the club's value, starts at 110, so the diamond stands 9 units behind its end:
  // a width of 80 puts it at 199.
  panel_->get("zuanshi")->setX(panel_->get<TextView>(kTexts + 6)->width() + 119);
}

void CommonHonourLayer::updateLineup() {
  if (const PlayerInstanceVo* own = user().playerDic.at(getPlayerInstanceId())) return updateCardInfo(own);
  PlayerInstanceVo player;
  PlayerData::getInstance()->getPlayerInfoById(getHomePlayerId(), player);
  player.setZonghe(player.getCommentBase());
  player.setLevel(1);
  updateCardInfo(&player);
}

void CommonHonourLayer::updateCardInfo(const PlayerInstanceVo* player) {
  // Without a player the card keeps what it shows.
  if (player) card_->setConfigData(make<ConfigCardItem>(*player));
}

void CommonHonourLayer::setBadges(const Dictionary<BadgeListlVo>& badges) {
  for (int place = 1; place <= kPlaces; ++place) {
    auto* item = panel_->get<BadgeHonourItem>(kBadges + place);
    const BadgeListlVo* badge = badges.at(place);
    item->setData(badge);
    // An empty slot is useful only in the own hall, where its plus invites a choice; other clubs
    // show just the filled ones.
    item->setVisible(badge || getMySelf());
  }
}

void CommonHonourLayer::openPalace() {
  // In another club's hall the taps do nothing, since its badges can't be changed from here.
  if (getMySelf()) LayerController::getInstance()->pushSubLayer(make<LegendPalaceLayer>());
}
void CommonHonourLayer::openRanking() { openScreen("MainRankLayer"); }
void CommonHonourLayer::openSeasons() {
  LayerController::getInstance()->pushSubLayer(make<HonourHistorySeasonLayer>(getLeagueFall()));
}
void CommonHonourLayer::choosePlayer() {
  // Passes on the player that the card shows, or 0 while the card is empty.
  const long long shown = card_->item() ? card_->item()->playerVo.getId() : 0;
  LayerController::getInstance()->pushSubLayer(make<HonourSetPlayerLayer>(shown));
}
void CommonHonourLayer::threeBtnCallback() { CommonTip::show(texts::friends("threestatus")); }

// Hides the buttons first, so that the shared picture is without them.
void CommonHonourLayer::share() {
  cover_->show();
  showOwnButtons(false);
  // The short delay lets the screen be drawn without the buttons before the picture is taken;
  // meanwhile the cover is up.
  scheduleOnce(&CommonHonourLayer::shareCb, 0.05f);
}

void CommonHonourLayer::shareCb() {
  ShareUtil::getInstance()->shareHonour();
  cover_->hide();
  // The buttons can be shown without a check, because onEnter makes the share button visible only
  // in the own hall.
  showOwnButtons(true);
}
