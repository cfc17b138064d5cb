/*
 * Chooses a text pattern by mode and starts the inherited countdown with it. The time is set last,
 * since setLeftTime() shows the text at once.
 */
#include "Scenes/Common/Labels/BashenTimer.h"

void BashenTimer::start(long long seconds, int mode) {
  const std::string pattern = texts::activity(mode == Challenge ? "tiaozhantime"
                                              : mode == Closing ? "guanbitime"
                                              : mode == Plain   ? "commontime"
                                                                : "huodongtime");
  setCustomFormat(pattern, Days);
  setEndText(formatted(pattern, 0, 0, 0, 0));
  setLeftTime(seconds);
}
