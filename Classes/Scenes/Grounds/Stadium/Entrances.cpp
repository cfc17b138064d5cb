/*
 * Describes the four houses without levels as constant EntranceKind records and turns them into
 * nodes. Entrance itself is the plot image, with the house, the lock and the board as its
 * children. init() leaves these hidden, and redraw() picks between house and lock by isOpen(). A
 * tap on either goes through onHouse(), which explains a refusal or calls the virtual goIn(). The
 * training and academy entrances add a badge and their own goIn(); takeGrounds() brings them fresh
 * data, which their redraw() then reads back, largely through the shared TipUtil.
 */
#include "Scenes/Grounds/Stadium/Entrances.h"

#include "Base/Texts.h"
#include "Data/Names/Features.h"
#include "Model/Grounds/Facility/TaFacilityModel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/Stadium/GroundsBadge.h"
#include "Scenes/Grounds/Stadium/Site.h"
#include "Scenes/Grounds/Stadium/StadiumSceneModify.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

// The fixed description of one entrance. The records below use designated initializers, which must
// follow the order of these fields. A level left at 0 sets no condition, and both levels have to
// be met for the house to open.
struct EntranceKind {
  const char *name, *door;
  OpeningLevel teamLevel = 0;
  int stadiumLevel = 0;
  const char* closedText;
  bool closedInReview = false;
  bool coversNotices = false;  // whether the screen covers the notices at the top, as the grounds do
  const char *plot, *house, *title, *locked;
  // closedBoardAt falls back to boardAt, which works because boardAt is declared, and so
  // initialized, before it. An entrance that leaves it out keeps its board in one place whether
  // open or closed.
  Vec place, houseAt{}, boardAt, closedBoardAt = boardAt, lockedAt;
  int z = 0;
  float rotation = 0;
};

namespace {

constexpr EntranceKind kSocietyEntrance{.name = "society",
                                        .door = "SocietyLayer",
                                        .teamLevel = Feature::Society,
                                        .closedText = "societyopen",
                                        .coversNotices = true,
                                        .plot = "sd_0.png",
                                        .house = "sd_society.png",
                                        .title = "sd_so_title.png",
                                        .locked = "sd_open4.png",
                                        .place = {235, 232},
                                        .boardAt = {20, 86},
                                        .closedBoardAt = {10, 44},
                                        .lockedAt = {10, -21}};
// Depends on the stadium alone: teamLevel stays 0, so the house opens as soon as the stadium
// reaches level 1.
constexpr EntranceKind kHonourEntrance{.name = "honour",
                                       .door = "CommonHonourLayer",
                                       .stadiumLevel = 1,
                                       .closedText = "honouropen",
                                       .plot = "sd_1.png",
                                       .house = "so_honour.png",
                                       .title = "sd_hn_title.png",
                                       .locked = "sd_open5.png",
                                       .place = {-241, 251},
                                       .boardAt = {-7, 82},
                                       .closedBoardAt = {-14, 59},
                                       .lockedAt = {-7, -10},
                                       .z = 2};
// Without a closedBoardAt, the board stays at {21, 170} in both states. A team at level 44 sees
// the lock, one at level 45 the house.
constexpr EntranceKind kTrainingEntrance{.name = "club",
                                         .door = "TrainMainLayer",
                                         .teamLevel = 45,
                                         .closedText = "clubopen",
                                         .closedInReview = true,
                                         .plot = "sd_4.png",
                                         .house = "so_club.png",
                                         .title = "so_club_title.png",
                                         .locked = "sd_open6.png",
                                         .place = {214, -304},
                                         .houseAt = {-10, 39},
                                         .boardAt = {21, 170},
                                         .lockedAt = {17, 10},
                                         .z = 4};
// The rotation turns only the house picture; the plot, board and lock stay upright.
constexpr EntranceKind kAcademyEntrance{.name = "teens",
                                        .door = "TeensLayer",
                                        .teamLevel = 72,
                                        .closedText = "teensopen",
                                        .closedInReview = true,
                                        .plot = "sd_6.png",
                                        .house = "st_teens.png",
                                        .title = "st_teens_title.png",
                                        .locked = "sd_open7.png",
                                        .place = {-178, 453},
                                        .houseAt = {-17, 17},
                                        .boardAt = {33, 57},
                                        .lockedAt = {-12, -6},
                                        .z = 4,
                                        .rotation = 27};

// While training cards are ready, a tap collects them.
class TrainingEntrance : public Entrance {
 public:
  explicit TrainingEntrance(StadiumSceneModify& grounds) : Entrance(grounds, kTrainingEntrance) {}
  bool init() override {
    // The badge has z 2, which places it above the board at z 1.
    badge_ = add(make<GroundsBadge>("training badge"), Vec{}, 2);
    return Entrance::init();
  }
  void takeGrounds(const StadiumModel& grounds) override {
    TipUtil::getInstance()->setTaNewCardTip(grounds.getTaNewCardTip());
  }
  // Shows one badge at most, by priority: ready cards, then a task, then an unvisited place. With
  // both cards and a task waiting, tasktip4.png wins, and the task appears once the cards are
  // collected. A closed house shows none.
  void redraw() override {
    Entrance::redraw();
    const TipUtil& tips = *TipUtil::getInstance();
    const bool task = !hasCards() && tips.getPlayerAppoint() + tips.getFootBallClassAward() > 0;
    const int unvisited = tips.getFitnessCenterTip() + tips.getCulturalTourismTip();
    // The task badge hangs 20 lower than the others.
    badge_->setPosition(21, task ? 210 : 230);
    badge_->show(!isOpen()       ? nullptr
                 : hasCards()    ? "tasktip4.png"
                 : task          ? "tasktip2.png"
                 : unvisited > 0 ? "fittip.png"
                                 : nullptr);
  }

 private:
  // Two separate records in TipUtil can announce cards, and either is enough. Whoever clears them
  // has to clear both.
  static bool hasCards() {
    return TipUtil::getInstance()->getTaNewCardTip() > 0 || TipUtil::getInstance()->getTaCardStatus();
  }
  // Reached only through onHouse(), so the house is already known to be open. With cards ready the
  // tap sends a request instead of entering.
  void goIn() override {
    if (!hasCards()) return Entrance::goIn();
    cards_.ask(this, &TrainingEntrance::onRequestTaCardCb, &TaFacilityModel::getAllFacCard);
  }
  // Both records behind hasCards() are cleared before redraw(), so the card badge goes away and
  // the next tap enters the house.
  void onRequestTaCardCb(TaFacilityModel& model) {
    TipUtil::getInstance()->setTaNewCardTip(0);
    TipUtil::getInstance()->removeAllTaCard();
    grounds_.showGain(StadiumSceneModify::Gain::Cards, model.getAddCardNum());
    redraw();
  }

  GroundsBadge* badge_ = nullptr;
  Pending<TaFacilityModel> cards_;
};

class AcademyEntrance : public Entrance {
 public:
  explicit AcademyEntrance(StadiumSceneModify& grounds) : Entrance(grounds, kAcademyEntrance) {}
  bool init() override {
    badge_ = add(make<GroundsBadge>("academy badge"), Vec{68, 96}, 2);
    badge_->add(make<ImageView>("t_tip_img.png"), 0, 5);
    return Entrance::init();
  }
  // The permission to enter stays in this object, while the status for the badge goes to TipUtil,
  // where redraw() looks it up.
  void takeGrounds(const StadiumModel& grounds) override {
    mayEnter_ = grounds.getTeensOpenStatus() == 1;
    TipUtil::getInstance()->setTeensStatus(grounds.getTeensStatus());
  }
  void redraw() override {
    Entrance::redraw();
    badge_->show(isOpen() && TipUtil::getInstance()->getTeensStatus() == 1 ? "st_tip_bg.png" : nullptr);
  }

 private:
  // A second gate after the team level: a team at level 72 sees the open house but gets only the
  // tip unless the grounds data gave an open status of 1.
  void goIn() override {
    if (mayEnter_) return Entrance::goIn();
    CommonTip::show(texts::stadium("teensnotopen"));
  }

  GroundsBadge* badge_ = nullptr;
  // Stays false until takeGrounds() delivers the status, so an early tap shows the tip.
  bool mayEnter_ = false;
};

}  // namespace

std::vector<Ref<Entrance>> Entrance::makeAll(StadiumSceneModify& grounds) {
  return {make<Entrance>(grounds, kSocietyEntrance), make<Entrance>(grounds, kHonourEntrance),
          make<TrainingEntrance>(grounds), make<AcademyEntrance>(grounds)};
}

// kind_ is kept as a reference, so the record must outlive the entrance; the constants above do.
Entrance::Entrance(StadiumSceneModify& grounds, const EntranceKind& kind)
    : ImageView(kind.plot), grounds_(grounds), kind_(kind) {}

bool Entrance::init() {
  setPosition(kind_.place);
  setZ(kind_.z);
  house_ = add(make<ImageView>(kind_.house), kind_.houseAt);
  house_->setRotation(kind_.rotation);
  locked_ = add(make<ImageView>(kind_.locked), kind_.lockedAt);
  // House and lock share one handler, so a tap on a closed entrance also gets an answer.
  for (Widget* tapped : {house_, locked_}) {
    tapped->setName(kind_.name);
    tapped->onTap(this, &Entrance::onHouse);
  }
  board_ = add(make<ImageView>("sd_board2.png"), Vec{}, 1);
  board_->add(make<ImageView>(kind_.title), 0, -5);
  for (Node* later : {house_, locked_, board_}) later->setVisible(false);
  return true;
}

// Computed anew on each call, so a risen level counts at once, though the pictures change only
// with the next redraw(). It asks the grounds for the stadium's site, which therefore has to exist
// by then.
bool Entrance::isOpen() const {
  return user().teamInfo.getLevel() >= kind_.teamLevel &&
         grounds_.site(Building::Stadium).level() >= kind_.stadiumLevel;
}

void Entrance::redraw() {
  const bool open = isOpen();
  house_->setVisible(open);
  locked_->setVisible(!open);
  board_->setVisible(true);
  board_->setPosition(open ? kind_.boardAt : kind_.closedBoardAt);
}

// The order of the checks matters: a house that is still closed names its own condition, and only
// an open one goes on to the review check. goIn() can thus rely on both having passed.
void Entrance::onHouse() {
  if (!isOpen())
    CommonTip::show(texts::stadium(kind_.closedText));
  else if (kind_.closedInReview && isUnderReview())
    CommonTip::show(texts::stadium("teensnotopen"));
  else
    goIn();
}

// The default way in; subclasses fall back to it when nothing else claims the tap.
void Entrance::goIn() { grounds_.leaveFor(kind_.door, kind_.coversNotices); }
