#include "Scenes/Start/Login/ChooseClub.h"

#include "Base/Texts.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Login/StartScreen.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kClubs[] = {11, 5, 10, 2, 9, 1, 7, 8, 6, 4, 12, 3};  // by the badge's place on the board
constexpr const char *kBoard = "teamselect/teamselect.ExportJson", *kFlight = "clubEft/clubEft.ExportJson",
                     *kGlow = "cardEft/cardEft.ExportJson";
constexpr int kStarAction = 1;
constexpr float kAside = 640;

Vec middle() { return LayoutHelp::getInstance()->getWinSize().middle(); }

// Three badges in each of four rows, from the upper left.
Vec placeOnBoard(int badge) {
  return {200.0f * static_cast<float>(badge % 3) - 200, 300 - 200.0f * static_cast<float>(badge / 3)};
}

Ref<Armature> armature(const char* file, const char* name) {
  Armature::removeFile(file);
  Armature::addFile(file);
  return make<Armature>(name);
}

Ref<ConfigCardItem> cardOf(int playerId) {
  auto item = make<ConfigCardItem>();
  PlayerData::getInstance()->getPlayerInfoById(playerId, item->playerVo);
  item->playerVo.setLevel(1);
  return item;
}

}  // namespace

Ref<Scene> ChooseClub::scene() { return startScreen::sceneOf(make<ChooseClub>()); }

ChooseClub::~ChooseClub() {
  Armature::removeFile(kBoard);
  Armature::removeFile(kFlight);
}

bool ChooseClub::init() {
  if (!LoginCommon::init()) return false;
  addBackground();
  createClubPage();
  constexpr int kAbove = 10;
  clubEffect_ = add(armature(kFlight, "clubEft"), middle(), kAbove);
  clubEffect_->onFrame({this, &ChooseClub::onFrameEvent});
  clubEffect_->setVisible(false);
  return true;
}

void ChooseClub::addBackground() {
  Sprite* background = add(make<Sprite>("tc_8.jpg"), middle());
  const Vec left = middle() - Vec{10, 0}, right = middle() + Vec{10, 0};
  background->run(act::forEver(act::sequence({act::scaleTo(5, 1.2f), act::moveTo(2.5f, left), act::moveTo(7.5f, right),
                                              act::moveTo(2.5f, middle()), act::scaleTo(5, 1), act::delay(2.5f)})));
}

void ChooseClub::createClubPage() {
  clubPage_ = add(make<WidgetLayer>(), middle());
  clubPage_->add(make<Particles>("tc_light.plist"));
  Armature* board = clubPage_->add(armature(kBoard, "teamselect"));
  const AuditUtil& pictures = *AuditUtil::getInstance();
  for (int badge = 0; badge < 12; ++badge) {
    const int club = kClubs[badge];
    auto button = make<Button>(pictures.getClubIcon(club, "icondefault.png"));
    button->setName(formatted("club %d", club));
    button->setTag(badge);
    button->onTap(this, &ChooseClub::clubCallback);
    if (pictures.getResFlag() == 1) button->addNode(make<Sprite>(formatted("tc_club_name%d.png", club)), 0, -75);
    if (Bone* bone = board->bone(formatted("club%d", badge + 1)))
      bone->setDisplay(button);
    else
      clubPage_->add(button, placeOnBoard(badge));
  }
  board->play("CLUB IN");
  clubPage_->add(make<Sprite>("tc_11.png"), 0, 427);
}

void ChooseClub::clubCallback(Widget* badge) {
  clubId_ = kClubs[badge->tag()];
  chosen_ = badge;
  if (Bone* bone = clubEffect_->bone("icon"))
    bone->setDisplay(make<Sprite>(AuditUtil::getInstance()->getClubIcon(clubId_, "icondefault.png")));
  clubPage_->setVisible(false);
  chosen_->setVisible(false);
  clubEffect_->setVisible(true);
  clubEffect_->setPosition(middle() + placeOnBoard(badge->tag()));
  clubEffect_->play("anim");
  clubEffect_->run(act::moveTo(0.4f, middle()));
}

void ChooseClub::onFrameEvent(const FrameEvent& event) {
  if (event.name == "frameEvent") {
    clubPage_->setPosition(middle() - Vec{kAside, 0});
    createClubInfoPage();
    if (!infoPage_) clubPage_->setPosition(middle());  // the table has no data about the club
  } else if (event.name == "frameEnd") {
    clubPage_->setVisible(true);
    chosen_->setVisible(true);
    clubEffect_->setVisible(false);
    clubEffect_->stop();
  }
}

void ChooseClub::createClubInfoPage() {
  if (infoPage_) return;
  TeamClubVo club;
  TeamClub::getInstance()->getTeamClubById(clubId_, club);
  if (club.getAttType() < 1) return;
  infoPage_ = add(make<WidgetLayer>());
  const auto [x, y] = middle();
  const AuditUtil& pictures = *AuditUtil::getInstance();
  if (pictures.getResFlag() == 1) infoPage_->add(make<Sprite>(pictures.getClubDetailIcon(clubId_)), x, y + 360);
  infoPage_->add(make<Sprite>("clubpanel1.png"), x, y + 190);
  infoPage_->add(make<Sprite>("clubpanel2.png"), 145, y + 92);
  addStar(club);
  infoPage_->add(make<Sprite>("clubpanel3.png"), 440, y - 5);
  const float upper = y + 25, lower = y - 170;
  addPlayer(club.one, {335, upper});
  addPlayer(club.three, {553, upper});
  addPlayer(club.five, {444, lower});
  addPlayer(club.six, {553, lower});
  addPicture(formatted("club_%d_1.png", club.getIcon()), {444, upper - 24});
  addPicture(formatted("club_%d_2.png", club.getIcon()), {335, lower - 24});
  addInfoButtons();
}

void ChooseClub::addStar(const TeamClubVo& club) {
  const Ref<ConfigCardItem> item = cardOf(club.getPlayerId());
  user().calcPlayerZhanliNoFetter(item->playerVo, true);
  auto card = make<CardItem>();
  card->setConfigData(item);
  card->setScale(0.93f);
  star_ = infoPage_->add(make<Armature>("teamselect"), 145, middle().y - 84);
  star_->setVisible(false);
  if (Bone* bone = star_->bone("card")) bone->setDisplay(card);
  run(act::sequence({act::delay(0.1f), act::call(this, &ChooseClub::clubAnim)}), kStarAction);
}

void ChooseClub::clubAnim() {
  star_->setVisible(true);
  star_->play("CARDFX");
}

void ChooseClub::addPlayer(int playerId, Vec place) {
  if (playerId <= 0) return;
  const Ref<ConfigCardItem> item = cardOf(playerId);
  auto* card = infoPage_->add(make<CardSmallItem>(), place);
  card->setConfigData(item, true, false);
  card->setScale(88 / card->width());
  const Vec below = place - Vec{0, 63};
  const int star = item->playerVo.getStar();
  if (star == 4 || star == 5)
    infoPage_->add(make<Sprite>(star == 4 ? "clubpanel4.png" : "clubpanel5.png"), below)->setScale(1.2f);
  infoPage_->add(make<Label>(item->playerVo.getName(), 20), below)->setAnchor(0.5f, 0.5f);
}

void ChooseClub::addPicture(const std::string& picture, Vec place) {
  infoPage_->add(make<Sprite>(picture), place)->setScale(0.86f);
  Armature* glow = infoPage_->add(armature(kGlow, "cardEft"), place + Vec{0, 24});
  glow->setScale(0.8627451f);
  glow->play("anim");
}

void ChooseClub::addInfoButtons() {
  const float y = middle().y;
  auto* choose = infoPage_->add(make<Button>("tc_13_1t.png", "tc_13_2t.png"), 185, y - 356);
  choose->setName("choose club");
  choose->onTap(this, &ChooseClub::createBtnCallback);
  choose->addNode(make<Armature>("teamselect"))->play("btnfx");
  auto* back = infoPage_->add(make<Button>("tc_14_1t.png", "tc_14_2t.png"), 455, y - 356);
  back->setName("back");
  back->onTap(this, &ChooseClub::backBtnCallback);
  Label* tip = infoPage_->add(make<Label>(texts::login("clubtip"), 25, Color{0, 222, 255}), 320, y - 460);
  tip->setAnchor(0.5f, 0.5f);
}

bool ChooseClub::backKey() {
  if (!infoPage_) return false;
  backBtnCallback();
  return true;
}

void ChooseClub::backBtnCallback() {
  stopAction(kStarAction);
  if (infoPage_) infoPage_->remove();
  infoPage_ = nullptr;
  clubPage_->setPosition(middle());
}

void ChooseClub::createBtnCallback() {
  if (clubId_ == taken_) return loginGame();
  chooseModel_.send(this, &ChooseClub::onChooseClubCb, &ChoosePlayerModel::choosePlayer, clubId_);
}

void ChooseClub::onChooseClubCb(ChoosePlayerModel& model) {
  if (!CommonTip::showFailure(model)) {
    taken_ = clubId_;
    return loginGame();
  }
  // After a lost response, a refusal may mean that the club was already chosen. The login then says how far the player
  // is.
  if (!model.isRefused())
    mayBeTaken_ = true;
  else if (std::exchange(mayBeTaken_, false))
    loginGame();
}
