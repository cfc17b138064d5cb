#pragma once

struct HonourPlayerVo;
struct PlayerInstanceVo;

// Copies the eight attributes of the record.
void takeHonourAttributes(PlayerInstanceVo& card, const HonourPlayerVo& honour);
