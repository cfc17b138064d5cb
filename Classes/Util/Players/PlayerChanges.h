#pragma once
#include <span>

struct PlayerInstanceVo;

// Functions to call after a change of a player or the club. They compute powers and the lineup again.
//   player.setGradation(model.getGradation());
//   recomputeCard(player);          // also on a copy, for a preview
//   playerChanged(player);
//
//   playerChanged(model.getPid());  // after a change of what he wears
//
//   user().calePosterAddZhanli();
//   clubChanged();

// Computes the twelve attributes again, from the table and the card's growth; then its line ratings, power and rating.
void recomputeCard(PlayerInstanceVo& card);

// Computes the rating of a card that has none yet. Reserves are loaded without one.
void ensureRating(PlayerInstanceVo& card);

enum class Announce { Always, InLineup };
// Computes the player's power again, marks the lineup as changed, and posts "updatePlayer" with the player.
void playerChanged(PlayerInstanceVo& player, Announce announce = Announce::Always);
// Does the same for the owned card with this instance id, if there is one.
void playerChanged(long long id, Announce announce = Announce::Always);

// Removes cards that the club has used up, sold or given away. They also leave the squads of other competitions, and
// their fight spirits return to the club.
void removePlayers(std::span<const long long> ids);
inline void removePlayer(long long id) { removePlayers({&id, 1}); }

// Call it after a change of something that affects many players: buildings, staff, collections, kits, relations. Puts
// the lineup together again, and computes the powers of its players.
void clubChanged();

// playerChanged(), removePlayers() and clubChanged() also update the copies of the cards in the squads of other
// competitions.
