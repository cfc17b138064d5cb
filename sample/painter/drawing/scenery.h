#pragma once
#include "sample/painter/drawing/palette.h"

// Whole views. Each fills the rectangle from (0, 0) to (w, h).
namespace painter {

enum class Season { Usual, Winter, Gala, Festival };

void drawStadium(Canvas& canvas, double w, double h, double horizon, Season season = Season::Usual);
// Only the lamps and garlands, for an empty sky.
void drawFloodlights(Canvas& canvas, double w, double y);
// Only the fans who jump up, between two x positions of the stadium's stand.
void drawFans(Canvas& canvas, double w, double horizon, double left, double right);
// Two strings of pennants below the news ticker, and the beams of two lamps.
void drawBunting(Canvas& canvas, double w);
// A pitch from above. "middle" is the y of the centre line, "half" the distance from there to the goal lines.
void drawPitch(Canvas& canvas, double w, double h, double middle, double half, bool lines = true);
// A room with a window to the lit pitch, a row of furniture ("lockers", "shelves", "weights" or "medicine") and a
// floor.
void drawRoom(Canvas& canvas, double w, double h, std::string_view furniture);
// A plain wall as a background for plates, with the furniture of drawRoom(). It is so far down that only a tall window
// shows it.
void drawHall(Canvas& canvas, double w, double h, double floor, double tall, std::string_view furniture);
// A dark background with a cone of light from above and a faint net. "tone": club, honour, training, vip, events,
// national, dark, lilac.
void drawGround(Canvas& canvas, double w, double h, std::string_view tone);

}  // namespace painter
