#pragma once

struct HonourPlayerVo;
struct PlayerInstanceVo;

// Level, star, grade, skill and bindings of the honour player on a card.
void takeHonourLevels(PlayerInstanceVo& card, const HonourPlayerVo& honour);
// What the honour player adds to the attributes. "base" is the player's template, and is changed; "boundType" the grow
// type of the player that the honour player is bound to, -1 for none.
void addHonour(PlayerInstanceVo& card, PlayerInstanceVo& base, int boundType);
