#pragma once
#include "sample/painter/drawing/palette.h"

// Whole views. Each fills the rectangle from 0, 0 to w, h.
namespace painter {

enum class Season { Usual, Winter, Gala, Festival };

void drawStadium(Canvas& canvas, double w, double h, double horizon, Season season = Season::Usual);
// Lamps and garlands alone, for a sky that is otherwise bare.
void drawFloodlights(Canvas& canvas, double w, double y);
// Those between two columns of its stand who jump up.
void drawFans(Canvas& canvas, double w, double horizon, double left, double right);
// Two strings of pennants under the ticker, and the beams of two lamps.
void drawBunting(Canvas& canvas, double w);
// From above. "middle" is the row of the centre line; the goal lines lie "half" away from it.
void drawPitch(Canvas& canvas, double w, double h, double middle, double half, bool lines = true);
// A wall with a window on the lit pitch, a row of furniture, a floor: "lockers", "shelves" or "weights".
void drawRoom(Canvas& canvas, double w, double h, std::string_view furniture);
// A plain wall for plates to lie on, with the furniture far down, where only a long window has room: also "medicine".
void drawHall(Canvas& canvas, double w, double h, double floor, double tall, std::string_view furniture);
// Night with a cone of light from above and a faint net: club, honour, training, vip, events, national.
void drawGround(Canvas& canvas, double w, double h, std::string_view tone);

}  // namespace painter
