#pragma once

// Who is asked first where several could take a touch: the smallest level. Of equals the one that came last is asked
// first, as it lies in front; so nearly everything needs no level, and a new pop finds its own.
namespace touchlevel {

constexpr int kScreen = 0;       // what has none
constexpr int kDrags = -99;      // hears a drag that begins on a button or a card, and lets these have the tap
constexpr int kFront = -100;     // buttons on something that drags, or on a part that is made anew
constexpr int kPops = -129;      // each new one before the last
constexpr int kCovers = -1000;   // lessons and animations, which nothing may disturb
constexpr int kNotices = -2000;  // what must be answered even then

}  // namespace touchlevel
