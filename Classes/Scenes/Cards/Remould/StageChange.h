#pragma once
#include <string>
#include <vector>

#include "Model/Cards/Remould/RemouldTree.h"
#include "Scenes/Cards/Remould/RemouldSelectPop.h"

// What a stage does, in words: one line, or two for a skin.
struct StageChange {
  struct Line {
    std::string before, after{};  // nothing after: no arrow
  };
  std::vector<Line> lines;
  bool pictures = false;  // the lines name pictures
};

// For a senior stage beside the main ones with what was chosen for it, if anything.
StageChange changeOf(const RemouldTree& tree, const PlayerReformAddVo& stage, PlayerInstanceVo& card,
                     const RemouldChoice& choice);
// What such a stage would replace, as the pop of its candidates needs it.
RemouldHeld heldAt(const RemouldTree& tree, const PlayerReformAddVo& stage, PlayerInstanceVo& card);
