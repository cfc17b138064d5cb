#pragma once

struct HonourPlayerVo;
struct PlayerInstanceVo;

void takeHonourAttributes(PlayerInstanceVo& card, const HonourPlayerVo& honour);  // the eight of his record
