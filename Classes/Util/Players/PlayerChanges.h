#pragma once
#include <span>

struct PlayerInstanceVo;

// What follows a change of a player.
//   player.setGradation(model.getGradation());
//   recomputeCard(player);          // also on a copy, for a preview
//   playerChanged(player);
//
//   playerChanged(model.getPid());  // after a change of what he wears
//
//   user().calePosterAddZhanli();
//   clubChanged();

// The twelve attributes anew from the table's and the card's growth; then its line ratings, power and rating.
void recomputeCard(PlayerInstanceVo& card);

// Reserves come without a rating; it is computed when one is first shown.
void ensureRating(PlayerInstanceVo& card);

enum class Announce { Always, InLineup };
// His power is computed anew, the lineup has to be put together again, and "updatePlayer" is posted with him.
void playerChanged(PlayerInstanceVo& player, Announce announce = Announce::Always);
// The same for the owned card of this instance id, if there is one.
void playerChanged(long long id, Announce announce = Announce::Always);

// The club has used them up, sold them or given them away: they leave the squads of other competitions, too, and their
// fight spirits to the club.
void removePlayers(std::span<const long long> ids);
inline void removePlayer(long long id) { removePlayers({&id, 1}); }

// What the club as a whole brings its players has changed: buildings, staff, collections, kits, relations. The lineup
// is put together anew, with the powers of all who are in it.
void clubChanged();

// All of these reach the copies that the squads of other competitions have.
