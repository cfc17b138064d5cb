#pragma once

struct HonourPlayerVo;
struct PlayerInstanceVo;

// Copies the eight attributes of an honour player to the card.
void takeHonourAttributes(PlayerInstanceVo& card, const HonourPlayerVo& honour);
