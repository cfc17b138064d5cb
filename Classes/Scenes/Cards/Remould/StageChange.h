#pragma once
#include <string>
#include <vector>

#include "Model/Cards/Remould/RemouldTree.h"
#include "Scenes/Cards/Remould/RemouldSelectPop.h"

// What a stage does, as shown to the player: mostly one line, two if it changes both attributes of a skin, none if it
// has no effect to show.
struct StageChange {
  struct Line {
    std::string before, after{};  // "after" is empty: no arrow is shown
  };
  std::vector<Line> lines;
  bool pictures = false;  // for a change of position: the line has the names of two pictures
};

// "choice": the value picked for a side stage of the senior tree, if there is one.
StageChange changeOf(const RemouldTree& tree, const PlayerReformAddVo& stage, PlayerInstanceVo& card,
                     const RemouldChoice& choice);
// Returns the values that a side stage of the senior tree would replace, for the pop in which new ones are picked.
RemouldHeld heldAt(const RemouldTree& tree, const PlayerReformAddVo& stage, PlayerInstanceVo& card);
