// Which players each operation lists, and in which order.
#include <algorithm>

#include "Base/Texts.h"
#include "Data/Growth/CommonBreachInfo.h"
#include "Data/Growth/CommonSuperTrain.h"
#include "Data/Records/ConvertItemVo.h"
#include "Data/Records/LevelCap.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/Reinforce/PlayerUse.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

namespace {

using Listed = const PlayerInstanceVo&;

bool isHome(Listed p) { return p.getOutStatus() == 0; }
// Both limits are included.
bool hasStars(Listed p, int least, int most = 8) { return p.getStar() >= least && p.getStar() <= most; }
// The stars are tested first, so levelCap is not asked about a player without stars.
bool canLevelUp(Listed p) { return p.getStar() >= 1 && p.getLevel() < levelCap(p.getStar()) && isHome(p); }
bool canDevelop(Listed p) { return hasStars(p, 4) && isHome(p); }

// A player without an entry counts as level 1. The key is getPlayerId, not the id of the owned
// copy, so two copies of the same player share one level.
int favourOf(Listed p) {
  const PlayerFetterItemVo* favour = user().playerFetterDic.at(p.getPlayerId());
  return favour ? favour->getLevel() : 1;
}

// Passes only whether he has a place in the lineup; lineupThenLevel passes the place itself and
// also the level.
long long lineupThenStars(Listed p, bool ticked) {
  return PlayerUtil::getMajorPlayerScore(ticked, p.getPosition() > 0, p.getSex(), p.getStar(), p.getPlayerId());
}
long long lineupThenLevel(Listed p, bool ticked) {
  return PlayerUtil::getMajorPlayerScore2(ticked, p.getPosition(), p.getSex(), 0, p.getStar(), p.getLevel(),
                                          p.getPlayerId());
}
long long byRating(Listed p, bool ticked) {
  return PlayerUtil::getRemoudPlayerScore(ticked, p.getZonghe(), p.getPlayerId());
}

}  // namespace

void ReinforceListLayer::setBigCardList(long long uid) {
  setSingle({canLevelUp, lineupThenStars}, uid);
  // Takes back the tick that setSingle has just set. The present player is still the answer if
  // nobody is tapped.
  preset({});
}

void ReinforceListLayer::setEvolveCradList(long long uid) {
  setSingle({[](Listed p) { return hasStars(p, 4, 6) && isHome(p); }, lineupThenStars}, uid,
            {.empty = "evolveempty.png", .emptyScale = 0.5f});
}

void ReinforceListLayer::setDevelopCradList(long long uid) { setSingle({canDevelop, lineupThenLevel}, uid); }

void ReinforceListLayer::setSuperDevelopCradList(long long uid) {
  // The top level is read once, when the list is set up, and kept in the filter.
  const auto lists = [top = CommonSuperTrain::getInstance()->getMaxTrainLevel()](Listed p) {
    // Left out only when all three levels are at the top. If the top were 10, a player with 10, 10
    // and 9 would still be listed.
    return canDevelop(p) && !(p.getDAtkLevel() == top && p.getDDefLevel() == top && p.getDGkLevel() == top);
  };
  setSingle({lists, lineupThenLevel}, uid);
}

void ReinforceListLayer::setTransferCardList(long long uid) { setSingle({canLevelUp, lineupThenStars}, uid); }

void ReinforceListLayer::setTransferMaterialCardList(long long uid, long long otherUid, int otherPlayerId) {
  // The player in the other slot is left out, and so are further copies of him, recognised by
  // otherPlayerId. The caller's present choice is exempt from the second test, or he could vanish
  // from his own list.
  const auto lists = [=](Listed p) {
    return canDevelop(p) && p.getSex() == 0 && p.getId() != otherUid &&
           (p.getId() == uid || p.getPlayerId() != otherPlayerId);
  };
  const auto score = [](Listed p, bool ticked) {
    // Busy players are ordered by place, then stars, then the last four digits of the player
    // number. Place 3, 7 stars and number 20123 give 300,000 + 70,000 + 123 = 370,123. The
    // remainder keeps the number from outweighing a star, and up to 9 stars do not outweigh a
    // place.
    return isBusy(p) ? p.getPosition() * 100'000LL + p.getStar() * 10'000 + p.getPlayerId() % 10'000
                     : lineupThenStars(p, ticked);
  };
  setSingle({.lists = lists, .score = score, .locksBusy = true, .relationsOpen = false}, uid);
}

void ReinforceListLayer::setPromoteCardList(long long uid) {
  constexpr int kTopGrade = 20;
  const auto score = [](Listed p, bool ticked) {
    return PlayerUtil::getPromotePlayerScore(ticked, p.getPosition(), p.getStar(), p.getPlayerId());
  };
  setSingle({[](Listed p) { return p.getStar() >= 4 && p.getGradation() < kTopGrade && isHome(p); }, score}, uid);
}

void ReinforceListLayer::setSublimeCardList(long long uid) {
  constexpr int kTopSublime = 50;
  const auto lists = [](Listed p) {
    // One level below the top is enough: 50, 50 and 49 are listed, three times 50 is not.
    return hasStars(p, 7) && isHome(p) && std::min({p.getRAtkLevel(), p.getRDefLevel(), p.getRGkLevel()}) < kTopSublime;
  };
  setSingle({lists, lineupThenLevel}, uid);
}

void ReinforceListLayer::setConvertCardId(const ConvertItemVo& slot, int initStar, const ConvertItemVo& otherSlot) {
  const auto lists = [initStar, taken = slot.takenBy(otherSlot)](Listed p) {
    // Both star values must match, so a player who started with fewer stars and was raised to
    // initStar does not qualify. The last test leaves out the one already placed in the other
    // slot.
    return p.getInitStar() == initStar && p.getStar() == initStar && isHome(p) && !isBusy(p) && isEdible(p) &&
           p.getId() != taken;
  };
  const auto score = [](Listed p, bool) {
    return PlayerUtil::getEattenPlayerScore(p.getSex(), p.getStar(), p.getPlayerId());
  };
  // Uses the same score as the materials of setSmallCradList, but lists the lowest first.
  setSingle({lists, score}, slot.getCardId(), {.ascending = true});
  preset({});
}

void ReinforceListLayer::setOnRentOutList(const Ids& rentedOut) {
  // The ids are copied into the filter, which is used long after the caller's vector may be gone.
  const auto lists = [rentedOut](Listed p) {
    // Stricter than isOfAcademy: a player who has retired from the academy is not counted as one
    // there, but is still left out here.
    return p.getAcademyId() <= 0 && std::ranges::find(rentedOut, p.getId()) == rentedOut.end();
  };
  const auto score = [](Listed p, bool) {
    return PlayerUtil::getPlayerScore(p.getPosition(), p.getStar(), p.getSelfPosition(), p.getPlayerId(),
                                      p.getCommentBase());
  };
  // There is no present player, so OK without a tick calls nobody back.
  setSingle({lists, score, [](Listed p) { return ratingText(p.getZonghe3()); }, Mode::Row::Rent}, 0);
}

void ReinforceListLayer::setSkillBreakCradList(long long uid) {
  constexpr int kTopBreak = 40;
  // Players who are out are listed too, as isHome is not asked. Because a tick can be removed
  // here, answersNobody is needed: without it, OK after removing the tick would not call back at
  // all and the caller would keep the old player.
  setSingle({.lists = [](Listed p) { return p.getStar() >= 7 && p.getSkillBreakLv() < kTopBreak; },
             .score = lineupThenStars,
             .value = [](Listed p) { return valueText("jntp", p.getSkillBreakLv()); },
             .answersNobody = true},
            uid, {.unticks = true, .empty = "emptylist6.png"});
}

void ReinforceListLayer::setPlayerRemouldCardList(long long uid) {
  const auto lists = [](Listed p) {
    PlayerUtil& util = *PlayerUtil::getInstance();
    // Either kind of remoulding is enough, and the player need not be at home.
    return p.getLevel() >= 70 && (util.isRemouldPlayer(p.getPlayerId()) || util.isSeniorReformPlayer(p.getPlayerId()));
  };
  setSingle({lists, byRating}, uid, {.empty = "emptylist8.png"});
}

void ReinforceListLayer::setFetterCardList(long long uid) {
  const auto score = [](Listed p, bool ticked) {
    // The score and the text in the row both use favourOf, so the order fits the numbers shown.
    return PlayerUtil::getFetterPlayerScore(ticked, p.getStar(), favourOf(p), p.getCommentBase(), p.getPlayerId());
  };
  setSingle(
      {[](Listed p) { return p.getStar() >= 4; }, score, [](Listed p) { return valueText("fl_hgd", favourOf(p)); }},
      uid, {.unticks = true});
}

void ReinforceListLayer::setAwakeCardId(long long uid) {
  // Both are exact: 8 stars or level 71 do not qualify.
  setSingle({[](Listed p) { return p.getStar() == 7 && p.getLevel() == 70 && isHome(p); }, lineupThenStars}, uid);
}

void ReinforceListLayer::setNewRemouldCardId(long long uid) {
  const auto lists = [](Listed p) {
    // Level 70 alone is not enough, he must also be at the cap of his stars. At level 75 with a
    // cap of 80 he is not listed, nor at a cap of 60 that he has reached.
    return p.getLevel() >= 70 && p.getLevel() == levelCap(p.getStar()) && isHome(p) &&
           PlayerUtil::getInstance()->isNewRemouldPlayer(p.getPlayerId());
  };
  setSingle({lists, byRating}, uid);
}

void ReinforceListLayer::setBreachCardList(const std::vector<Ref<BreachLevelInfoVo>>& stages, long long uid) {
  // The stages are copied with their references, which keeps them alive as long as the list.
  const auto lists = [stages, uid](Listed p) {
    return p.getLevel() == levelCap(p.getStar()) &&
           std::ranges::any_of(stages, [&](const Ref<BreachLevelInfoVo>& stage) {
             // A player at breach level 2 is listed if a stage 3 exists for him, and no longer
             // once he has reached 3. The present player skips that comparison, so he stays
             // visible after his last stage, but he still needs a stage of his own and the full
             // level.
             return stage->getPlayerId() == p.getPlayerId() &&
                    (p.getId() == uid || p.getBreachLevel() < stage->getStage());
           });
  };
  const auto score = [](Listed p, bool ticked) {
    // The parts are weighted so that a tick outweighs the club, and the user's own club any other.
    // Own club 12 gives 100,000,012 and another club 500 gives 500; a tick adds
    // 100,000,000,000,000. Club numbers have to stay below 100,000,000 for this.
    return ticked * 100'000'000'000'000 + (p.getClub() == user().teamInfo.getIcon()) * 100'000'000 + p.getClub();
  };
  setSingle({lists, score}, uid);
}

void ReinforceListLayer::setDecomposeCradList(const Ids& chosen, long long shownUid) {
  const auto lists = [shownUid](Listed p) {
    return canDevelop(p) && p.getSex() == 0 && p.getId() != shownUid && isEdible(p);
  };
  const auto score = [](Listed p, bool ticked) {
    constexpr long long kStar = 1'000'000'000'000'000, kPlace = 10 * kStar;
    // The list is ascending, so 99 minus the place puts high places first and place 0, for those
    // who are only locked or play elsewhere, last among the busy. Place 3 with 6 stars and number
    // 20123 gives 966,000,000,000,020,123. One place is worth ten stars, so the stars cannot spill
    // into it, and even place 0 stays within a long long.
    if (isBusy(p)) return (99 - p.getPosition()) * kPlace + p.getStar() * kStar + p.getPlayerId();
    // The tick is negated because the list is ascending: ticked players need the lower score to
    // come first.
    return PlayerUtil::getMajorPlayerScore(!ticked, true, p.getSex(), p.getStar(), p.getLevel(), p.getZonghe());
  };
  setMode({.lists = lists, .score = score, .locksBusy = true},
          {.most = 6,
           .unticks = true,
           .ascending = true,
           .tooMany = texts::reinforce("fullcount"),
           .empty = "emptylist3.png"},
          chosen);
}

void ReinforceListLayer::setTrainCradList(const Ids& chosen) {
  const auto score = [](Listed p, bool ticked) {
    const int place = p.getPosition();
    // The highest score comes first: place 1 with 1000, then the starters, place 5 with 105, then
    // the rest, place 14 with 14 if it is no starter's. A tick adds 10,000 and so lifts a player
    // above all who are not ticked.
    return ticked * 10'000 + (place == 1 ? 1000 : isStarter(place) ? place + 100 : place);
  };
  // The text for too many gets no number, unlike the one in setOutSideCardList, so it has to be
  // checked when the limit of 8 changes.
  setMode({[](Listed p) { return p.getPosition() >= 1 && p.getStar() >= 6; }, score},
          {.most = 8,
           .least = 4,
           .unticks = true,
           .closes = false,
           .tooMany = texts::reinforce("fullcount3"),
           .tooFew = texts::reinforce("notfull")},
          chosen);
}

void ReinforceListLayer::setOutSideCardList(const Ids& chosen, int most, int positionKind) {
  const auto score = [positionKind](Listed p, bool ticked) {
    // positionKind only affects the order; players of other positions are listed as well.
    return PlayerUtil::getOutSidePlayerScore(ticked, p.getSelfPosition(), positionKind, p.getStar(), p.getLevel(),
                                             p.getPlayerId());
  };
  // The limit is raised to at least 1 before the cast, since a negative number would become a huge
  // size_t and lift the limit altogether.
  setMode({[](Listed p) { return canDevelop(p) && p.getPosition() == 0 && p.getWound() == 0; }, score},
          {.most = static_cast<size_t>(std::max(most, 1)),
           .unticks = true,
           .tooMany = texts::reinforce("fullOutSizdCount", most)},
          chosen);
}
