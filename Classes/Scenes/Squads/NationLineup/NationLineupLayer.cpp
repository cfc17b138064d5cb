/*
 * Sets up the squad editor for the nation's squad, which has a regular mode and a melee mode. The
 * constructor picks the mode, and the mode then decides on the requests, the last tab and the page
 * that counts as the cheer page. Changes of tab pass through mayLeave, which turns away players
 * without the rights or a squad without eleven players. The pitch page makes its own check and
 * reports a lack of players to the layer by a notification.
 */
#include "Scenes/Squads/NationLineup/NationLineupLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Features.h"
#include "Model/Squads/NationLineup/NationLineupModel.h"
#include "Scenes/Common/Chat/TeamChatRoom.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Squads/Cloth/ClothNumberPop.h"
#include "Scenes/Squads/Lineup/StadiumCheer.h"
#include "Scenes/Squads/Lineup/TacticsPage.h"
#include "Scenes/Squads/NationRecruit/NationRecruitLayer.h"
#include "Util/Team/NationUserData.h"

namespace {

constexpr int kManager = 1;
constexpr int kEleven = 11;
// Posted by NationLineupImage::accepts and observed by NationLineupLayer.
constexpr const char* kTooFewPlayers = "jumpToRecruitLayer";

// The door names are also the strings in cardScreen and kitScreen style settings: the kit screen
// of modeOf uses the second one.
const Door nationLineupDoor{"NationLineupLayer", [](int tab) { return make<NationLineupLayer>(tab); }};
const Door nationKitsDoor{"NationClothLayer", [](int) { return make<NationClothLayer>(); }};

constexpr TeamChatKind kNationChat{
    .commands = {.first = 1902, .poll = 1904, .send = 1903}, .room = {.serverMarks = true}, .coolsDown = false};

NationUserData& nation() { return *NationUserData::getInstance(); }
bool isManager() { return nation().getMyStatus() == kManager; }

SquadMode modeOf(const LineupRequests& requests, int cheerPage) {
  using Editor = NationLineupLayer;
  // The squad is given as a function, so the modes, which are built at program start, fetch the
  // nation's data only when it is used.
  return {.squad = []() -> Squad& { return nation(); },
          .requests = requests,
          .tactics = {&TacticsModel::getNationTacticsAtt, &TacticsModel::changeNationTacticsAtt},
          .cardScreen = "NationCardInfoLayer",
          .kitScreen = "NationClothLayer",
          .numbers = ClothNumberPop::Nation,
          .statusTip = {texts::nation, "lineup_tip"},
          .pages = {.pitch = Editor::kPitch, .list = 0, .tactics = Editor::kTactics, .cheer = cheerPage},
          .manages = &isManager,
          .rents = true,
          .bookings = 2,
          .pitchSkins = true};
}

// Returns whether the squad has eleven players. While it is being put together, the selected players count. A squad
// that couldn't be loaded passes.
bool isComplete() {
  constexpr int kPuttingTogether = 1, kArranging = 2;
  // Here ten selected players fail and eleven pass, whatever the lineup holds.
  if (nation().getTimeStatus() == kPuttingTogether) return nation().selectedPlayers().size() >= size_t{kEleven};
  // Time statuses other than these two pass without a count.
  return nation().getTimeStatus() != kArranging || nation().isStale() || nation().lineup().count() >= kEleven;
}

}  // namespace

// The two modes differ in their requests and in the cheer page, which is the last tab in the
// melee.
const SquadMode kNationMode = modeOf(NationLineupModel::kRequests, 0);
const SquadMode kMeleeMode = modeOf(NationLineupModel::kMeleeRequests, NationLineupLayer::kLast);

const KitMode kNationKits{.squad = []() -> SquadData& { return nation(); },
                          .use = &ClothModel::nationUse,
                          .noEvolving = {texts::nation, "cloth_tip1"},
                          .noMaking = {texts::nation, "cloth_tip2"},
                          .ownKits = []() -> Dictionary<ClothInfoVo>& { return nation().clothDic; },
                          .bag = &ClothModel::nationBag,
                          .answerDresses = false};

// The mode is chosen once, so a layer that is already open keeps it even if the melee begins or
// ends.
NationLineupLayer::NationLineupLayer(int firstTab)
    : SquadEditor(nation().inMelee() ? kMeleeMode : kNationMode), firstTab_(firstTab) {}

bool NationLineupLayer::init() {
  SquadEditor::init();
  // The tabs belong to the base class, so its init has to run before the jump.
  jumpToTag(firstTab_);
  return true;
}

void NationLineupLayer::onEnter() {
  SquadEditor::onEnter();
  observe(kTooFewPlayers, &NationLineupLayer::notifyJumpRecruitCallback);
}

std::vector<TabHost::Tab> NationLineupLayer::tabs() const {
  // Compares addresses, so mode() has to refer to the constant itself and not to a copy.
  const bool melee = &mode() == &kMeleeMode;
  const Maker last = melee ? pageOf<StadiumCheer>(mode().cheers) : pageOf<TeamChatRoom>(kNationChat);
  std::vector<Tab> tabs{{kRecruit, "zz", pageOf<NationRecruitLayer>()},
                        {kPitch, "zr", pageOf<NationLineupImage>(std::cref(mode()))}};
  // A manager sees four tabs in either mode. Other players see three in the regular mode, with the
  // chat last, and two in the melee, where tactics and cheering are left out.
  if (isManager()) {
    tabs.push_back({kTactics, "zs", pageOf<TacticsPage>(mode().tactics)});
    if (melee) tabs.push_back({kLast, "zw", last, openingLevel(Feature::StadiumCheer)});
  }
  if (!melee) tabs.push_back({kLast, "jl", last});
  return tabs;
}

bool NationLineupLayer::mayLeave(int toTag) {
  if (!isOnStage()) return true;  // the opener chooses the first tab before anything is loaded
  // The tag may come from a jump and not from a visible tab, so the right is checked here too. It
  // comes before the count, so that a player who isn't a manager gets the tip that concerns him.
  if (toTag == kTactics && !isManager()) {
    CommonTip::show(texts::nation("lineupTip2"));
    return false;
  }
  // Recruiting stays open to an incomplete squad, since that is where the missing players are
  // found.
  const bool needsEleven = toTag == kPitch || toTag == kTactics || toTag == mode().pages.cheer;
  if (needsEleven && !isComplete()) {
    CommonTip::show(texts::nation("lineupTip1"));
    return false;
  }
  // The base class has the last word on the change.
  return SquadEditor::mayLeave(toTag);
}

bool NationLineupImage::accepts() {
  // Counts the lineup itself, whatever the time status, and so is stricter than isComplete.
  if (squad().lineup().count() >= kEleven) return true;
  CommonTip::show(texts::nation("lineupTip1"));
  // The layer answers this with notifyJumpRecruitCallback. The page refuses in any case, whether
  // or not a layer is listening.
  notifications::post(kTooFewPlayers);
  return false;
}
