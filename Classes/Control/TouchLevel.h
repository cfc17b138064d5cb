#pragma once

// Touch priorities. Of several nodes under a touch, the one with the smallest number can take it first. If the numbers
// are equal, it is the one that entered the stage last and so lies in front. Most nodes therefore need no number, and a
// new pop works out its own.
namespace touchlevel {

constexpr int kScreen = 0;    // the default
constexpr int kDrags = -99;   // containers that can be dragged by their buttons or cards; taps still reach these
constexpr int kFront = -100;  // buttons on a container that can be dragged, or on a part of the screen that is rebuilt
constexpr int kPops = -129;   // each new pop has a smaller number than the previous one
constexpr int kCovers = -1000;   // lessons and animations, which nothing may disturb
constexpr int kNotices = -2000;  // messages that the player must answer even during a lesson or an animation

}  // namespace touchlevel
