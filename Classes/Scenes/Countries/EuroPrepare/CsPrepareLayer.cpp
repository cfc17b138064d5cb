/*
 * Builds the tabs for preparing a country's team and defines the squad modes that its pages share.
 * The page set passed through the door decides which tabs exist and whether the pitch gets the
 * mode of the coach or of a member. While there is no squad data, mayLeave holds back a change of
 * tab and requests the squad, and onLoaded then makes the jump.
 */
#include "Scenes/Countries/EuroPrepare/CsPrepareLayer.h"

#include "Control/Doors.h"
#include "Model/Squads/EuroSquad/CseuPrepareModel.h"
#include "Scenes/Common/Chat/TeamChatRoom.h"
#include "Scenes/Countries/EuroPrepare/CsPrepareCoachList.h"
#include "Scenes/Countries/EuroPrepare/CsPrepareCoachTactis.h"
#include "Scenes/Countries/EuroPrepare/EuroPitch.h"
#include "Scenes/Squads/EuroRecruit/RecruitEventsPage.h"
#include "Scenes/Squads/Lineup/LineupRows.h"
#include "Util/Helpers/ServerMark.h"
#include "Util/Team/EuroCupData.h"

namespace {

const Door prepareDoor{"CsPrepareLayer", [](int pageSet) { return make<CsPrepareLayer>(pageSet); }};

Parameters countryParameters() { return {{"countryId", EuroCupData::getInstance()->getCountryId()}}; }

constexpr TeamChatKind kCountryChat{
    .commands = {.first = 1399, .poll = 1420, .send = 1398, .parameters = &countryParameters},
    .room = {.horns = true, .serverMarks = true, .badges = ChatKind::Badges::Privileges},
    .locksButton = false,
    .notesNoTeam = false};

// Returns the sort key of a player. Outside the lineup, lent players come first.
long long euroScore(const PlayerInstanceVo& player, int position) {
  // The distance between the groups. Recruit 1 with honour 0 adds 10^12 to the plain score, 0 with
  // 1 subtracts as much, and equal values cancel out. The sum needs a 64-bit type, since 10^12
  // does not fit into an int of 32 bits.
  constexpr long long kGroup = 1'000'000'000'000;
  return plainLineupScore(player, position) + (player.getRecruit() - player.getHonourStaus()) * kGroup;
}

std::string lenderOf(const PlayerInstanceVo& player) {
  // The loan is looked up for recruit 1 alone. If there is no entry for the player, the name stays
  // empty.
  const RecruitPlayerVo* loan = player.getRecruit() == 1 ? user().isRecruitPlayer(player.getId()) : nullptr;
  return loan ? nameWithServerMark(loan->getProvideName(), loan->getChannel(), loan->getSid()) : "";
}

constexpr SquadMode modeFor(bool (*manages)()) {
  // The squad is given as a function, so building the constants below does not touch the
  // EuroCupData singleton.
  return {.squad = []() -> Squad& { return *EuroCupData::getInstance(); },
          .requests = CseuPrepareModel::kRequests,
          .loads = SquadMode::WhenStale,
          .cardScreen = "CseuCardInfoLayer",
          .pages = {.pitch = CsPrepareLayer::kCoachPitch, .list = CsPrepareLayer::kCoachList, .tactics = 0, .cheer = 0},
          .manages = manages,
          .refusalDiscards = true,
          .score = &euroScore,
          .sortsAfterSwap = false,
          .freshSquad = false,
          .lender = &lenderOf,
          .appointments = false,
          .plate = {"cp_club.png", "cp_club.png", 210, 16},
          .kits = false,
          .bookings = 2,
          .ownCards = true};
}

}  // namespace

// EuroPitch reads a null manages function as the right to lead, so the coach's mode has none and
// the members' mode has one that returns false. The pages get these modes through std::cref, so
// both must outlive them.
const SquadMode kEuroMode = modeFor(nullptr), kEuroMemberMode = modeFor([] { return false; });

bool CsPrepareLayer::init() {
  setTabs(tabs(), {.background = "rl_bkg.jpg", .freshPages = true});
  return true;
}

// Drops the squad, so that the next preparation loads it from the server.
CsPrepareLayer::~CsPrepareLayer() { EuroCupData::getInstance()->dropSquad(); }

std::vector<TabHost::Tab> CsPrepareLayer::tabs() const {
  const Tab coachPitch{kCoachPitch, "cseu_pre_btn4", pageOf<EuroPitch>(std::cref(kEuroMode))},
      memberPitch{kMemberPitch, "cseu_pre_btn1", pageOf<EuroPitch>(std::cref(kEuroMemberMode))},
      chat{kChat, "cseu_pre_btn3", pageOf<TeamChatRoom>(kCountryChat)},
      tactics{kCoachTactics, "cseu_pre_btn6", pageOf<CsPrepareCoachTactis>()};
  // Takes the tab by value, so the definitions above keep their own pictures: chat has
  // cseu_pre_btn3 for members, while its copy for the coach gets cseu_pre_btn8.
  const auto with = [](Tab tab, const char* picture) {
    tab.title = picture;
    return tab;
  };
  switch (pageSet_) {
    case kMember:
      return {
          memberPitch, {kMemberRecruit, "cseu_pre_btn2", pageOf<RecruitEventsPage>(std::cref(kMemberEvents))}, chat};
    case kCoach:
      return {coachPitch,
              {kCoachList, "cseu_pre_btn5", pageOf<CsPrepareCoachList>()},
              tactics,
              {kCoachRecruit, "cseu_pre_btn7", pageOf<RecruitEventsPage>(std::cref(kCoachEvents))},
              with(chat, "cseu_pre_btn8")};
    case kMemberInFinals:
      return {with(memberPitch, "cseu_pre_btn16"), with(chat, "cseu_pre_btn17")};
    case kCoachInFinals:
      return {with(coachPitch, "cseu_pre_btn1"), with(tactics, "cseu_pre_btn14"), chat};
    default:
      // The page set arrives as a plain int, so a number outside the enum is possible. It gives no
      // tabs.
      return {};
  }
}

// The other pages need the country, its coach and the lent players, so they open once the squad is loaded.
bool CsPrepareLayer::mayLeave(int toTag) {
  const EuroCupData& cup = *EuroCupData::getInstance();
  // Stale data with players in it is enough to open the other pages; the change is held back if
  // the squad is both stale and empty.
  if (!cup.isStale() || !cup.playerDic.empty()) return SquadEditor::mayLeave(toTag);
  // The tag is noted if ask returns true, and onLoaded uses it later. The false below keeps the
  // current page open until then.
  if (load_.ask(this, &CsPrepareLayer::onLoaded, &SquadLineupModel::load, CseuPrepareModel::kRequests)) wished_ = toTag;
  return false;
}

void CsPrepareLayer::onLoaded() {
  // If the squad is still stale after the response, the page stays, and a new attempt to change
  // goes through mayLeave again.
  if (!EuroCupData::getInstance()->isStale()) jumpToTag(wished_);
}

// A tab's title is the first part of the names of its pictures.
Ref<ControlButton> CsPrepareLayer::makeButton(const Tab& tab, int) {
  // The title "cseu_pre_btn4" gives cseu_pre_btn4_1t.png and cseu_pre_btn4_2t.png, so both
  // pictures must exist for each title used in tabs.
  const std::string stem = tab.title;
  auto button = GmControl::createButton(stem + "_1t.png", stem + "_2t.png");
  button->setName(stem);
  return button;
}
