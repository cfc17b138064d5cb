/*
 * Fits the shared squad editor to the squad in HonourUserData. kTacticalMode tells the shared
 * pages which squad, requests and sort order to use, and tabs() puts the pitch, the list and the
 * tactics together. The pitch differs from the shared one in loading the bench's places first if
 * there are none, and in passing the total rating on to its zongHeItem.
 */
#include "Scenes/Squads/TacticalLineup/TacticalLineupLayer.h"

#include "Control/Doors.h"
#include "Data/Records/HonorRoomVo.h"
#include "Model/Squads/TacticalLineup/TacticalLineupModel.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pitch/NewZongHeItem.h"
#include "Scenes/Squads/Cloth/ClothNumberPop.h"
#include "Scenes/Squads/Lineup/LineupRows.h"
#include "Scenes/Squads/Lineup/SquadList.h"
#include "Scenes/Squads/TacticalLineup/TacticalLineupTacLayer.h"
#include "Util/Team/HonourUserData.h"
#include "Util/Team/UserData.h"

namespace {

const Door tacticalLineup{"TacticalLineupLayer", [](int) { return make<TacticalLineupLayer>(); }};

// Sort key, highest first: the lineup by position, then the others by stars, natural position, rating and id. Players
// who are away on an appointment come last in their group.
long long tacticalScore(const PlayerInstanceVo& player, int position) {
  // Each value has its own decimal digits: stars and rating must stay below 100, the natural
  // position below 10 and ids below 100,000,000, or they spill into the next value. Position 1
  // gives 98 and position 11 gives 88 in the leading digits. Even 98 times 10^13 times the 1000
  // below fits into a long long.
  const long long score = (position > 0 ? 99 - position : position) * 10'000'000'000'000LL +
                          player.getStar() * 100'000'000'000LL +
                          frontToGoal(player.getSelfPosition()) * 10'000'000'000LL +
                          player.getCommentBase() * 100'000'000LL + player.getPlayerId();
  return score * (player.getOutStatus() == 0 ? 1000 : 1);
}

}  // namespace

// The squad is given as a function, so HonourUserData::getInstance() runs when a page asks for it
// and not while this global is initialised.
const SquadMode kTacticalMode{.squad = []() -> Squad& { return *HonourUserData::getInstance(); },
                              .requests = TacticalLineupModel::kRequests,
                              .loads = SquadMode::OnEntry,
                              .cardScreen = "GloryCardInfoLayer",
                              .numbers = ClothNumberPop::Honour,
                              .pages = {.cheer = 0},
                              .swipes = true,
                              .swipeLength = 100,
                              .ornament = 31,
                              .score = &tacticalScore,
                              .sortsAfterSwap = false,
                              .freshSquad = false,
                              .honourStars = true,
                              .plate = {.picture = ""}};

std::vector<TabHost::Tab> TacticalLineupLayer::tabs() const {
  return {{kPitch, "zr", pageOf<TacticalLineupImage>()},
          {kList, "md", pageOf<SquadList>(std::cref(kTacticalMode))},
          {kTactics, "zsb", pageOf<TacticalLineupTacLayer>()}};
}

void TacticalLineupLayer::onEnter() {
  SquadEditor::onEnter();
  observe("lineup", &TacticalLineupLayer::onLesson);
}

// ---- the pitch

bool TacticalLineupImage::init() {
  if (!SquadPitch::init()) return false;
  view().zongHeItem().setBtnState(true);
  return true;
}

void TacticalLineupImage::onEnter() {
  SquadPitch::onEnter();
  observe("updateWoundAndPower", &TacticalLineupImage::updateWoundAndPower);
}

void TacticalLineupImage::load() {
  // The base loads at once if the bench's places are known; otherwise it has to wait for
  // onSubPositionCb.
  if (squad().benchPlaces().empty())
    bench_.ask(this, &TacticalLineupImage::onSubPositionCb, &SubPosModel::getSubPosStatusList);
  else
    SquadPitch::load();
}

void TacticalLineupImage::onSubPositionCb(SubPosModel& model) {
  // The places and bookings are stored before the base loads, so that it finds them. It calls
  // SquadPitch::load and not load(), since an answer without places would otherwise send the same
  // request over and over.
  user().subPositionDic = model.alternateDic;
  bookings_ = model.getCardStatus();
  SquadPitch::load();
}

void TacticalLineupImage::showRatings(const SquadRatings& ratings) {
  SquadPitch::showRatings(ratings);
  view().zongHeItem().refreshValue(HonorRoomVo(), ratings.all);
}
