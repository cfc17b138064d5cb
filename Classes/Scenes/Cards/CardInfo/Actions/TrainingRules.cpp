/*
 * Decides which training a card offers and in what state. factsOf() gathers what matters from the
 * player, the club and the feature switches, and offersFor() turns those facts into one offer per
 * kind, so the rules themselves need no player record. refusedOffers() is the simpler variant for
 * cards that cannot train: it marks what is complete and leaves the rest open.
 */
#include "Scenes/Cards/CardInfo/Actions/TrainingRules.h"

#include "Data/Names/Features.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

#include "Data/Records/LevelCap.h"

namespace cardTraining {

namespace {

constexpr int kEvolveLevel = 10, kMostSublimation = 50, kMostGradation = 20;
constexpr int kTrainedStar = 4, kTopStar = 7, kTopLevel = 70;

Offer openIf(bool open) { return open ? Offer::Open : Offer::Locked; }

// Fills the first position of the row: the level-up, or the training that follows once the level is at its limit.
void offerLevels(const Facts& f, Offers& offers) {
  // atLimit needs the exact cap of the star, while top accepts anything from star 7 and level 70
  // upwards.
  const bool atLimit = f.level == levelCap(f.star), top = f.star >= kTopStar && f.level >= kTopLevel;
  // A top player with the new remould never reaches the older one below, even if the inner
  // condition fails. The new remould opens at star 7 or 8, not at star 9.
  if (top && f.newRemould) {
    if (atLimit && f.star <= kTopStar + 1) offers[NewRemould] = Offer::Open;
  } else if (top && f.remoulds && atLimit) {
    offers[Remould] = f.remouldDone ? Offer::MaxOpen : Offer::Open;
  }
  // The breakthrough's button covers that of the remould. Once no stage is left, it is only shown if there is no
  // remould.
  if (f.breaches && atLimit && (f.breachLeft || offers == Offers{}))
    offers[Breach] = f.breachLeft ? Offer::Open : Offer::Max;
  // Applies when nothing above was offered. With a cap of 40, level 39 is Open and level 40 is
  // Max.
  if (offers == Offers{}) offers[LevelUp] = f.level < levelCap(f.star) ? Offer::Open : Offer::Max;
}

bool isSublimedFully(const PlayerInstanceVo& player) {
  // All three levels must be exactly 50; 50, 50 and 49 do not count as full.
  return player.getRAtkLevel() == kMostSublimation && player.getRDefLevel() == kMostSublimation &&
         player.getRGkLevel() == kMostSublimation;
}

}  // namespace

Facts factsOf(const PlayerInstanceVo& player) {
  PlayerUtil& util = *PlayerUtil::getInstance();
  const int playerId = player.getPlayerId();
  // A player can belong to both groups. remouldDone then needs both remoulds finished, because a
  // group he is not in counts as done.
  const bool plain = util.isRemouldPlayer(playerId), senior = util.isSeniorReformPlayer(playerId);
  // breachLeft asks about the stage after the present one: at breach level 2 it asks about 3.
  const bool breaches = util.isBreachPlayer(playerId);
  return {.level = player.getLevel(),
          .star = player.getStar(),
          .gradation = player.getGradation(),
          .sublimedFully = isSublimedFully(player),
          .evolveOpen = user().teamInfo.getLevel() >= kEvolveLevel,
          .sublimeOpen = isOpen(Feature::Sublimation),
          .promoteOpen = isOpen(Feature::Promotion),
          .developOpen = isOpen(Feature::Develop),
          .remoulds = plain || senior,
          .remouldDone = (!plain || util.isPlayerRemouldEnd(player.getId())) &&
                         (!senior || util.isPlayerSeniorRemouldEnd(player.getId())),
          .newRemould = util.isNewRemouldPlayer(playerId),
          .breaches = breaches,
          .breachLeft = breaches && util.isMaxBreach(playerId, player.getBreachLevel() + 1)};
}

Offers offersFor(const Facts& f) {
  Offers offers{};
  offerLevels(f, offers);
  const bool trained = f.star >= kTrainedStar;
  // Below star 7 the place belongs to evolving, which is Locked at star 3 and can open from star
  // 4. From star 7 on it belongs to sublimation, which becomes Max once it is unlocked and full.
  if (f.star < kTopStar)
    offers[Evolve] = openIf(trained && f.evolveOpen);
  else
    offers[Sublime] = f.sublimeOpen && f.sublimedFully ? Offer::Max : openIf(f.sublimeOpen);
  // Gradation 20 gives Max whatever the star, as long as promotion is unlocked; below 20 the
  // player also needs star 4.
  offers[Promote] = f.promoteOpen && f.gradation >= kMostGradation ? Offer::Max : openIf(trained && f.promoteOpen);
  offers[Develop] = openIf(trained && f.developOpen);
  return offers;
}

Offers refusedOffers(const PlayerInstanceVo& player, int teamLevel) {
  // Completion counts from these club levels on: a fully sublimed player of star 7 is still Open
  // at club level 67 and Max at 68.
  constexpr int kSublimesFrom = 68, kPromotesFrom = 32;
  const auto until = [](bool most) { return most ? Offer::Max : Offer::Open; };
  Offers offers{};
  offers[LevelUp] = until(player.getLevel() >= levelCap(player.getStar()));
  if (player.getStar() < kTopStar)
    offers[Evolve] = Offer::Open;
  else
    offers[Sublime] = until(teamLevel >= kSublimesFrom && isSublimedFully(player));
  offers[Promote] = until(teamLevel >= kPromotesFrom && player.getGradation() >= kMostGradation);
  offers[Develop] = Offer::Open;
  return offers;
}

}  // namespace cardTraining
