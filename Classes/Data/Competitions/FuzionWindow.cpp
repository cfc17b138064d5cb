/*
 * Turns a response's list of clock times into windows numbered from 0 in list order.
 */
#include "Data/Competitions/FuzionWindow.h"

#include "engine/base/json.h"

void readFuzionTimes(const Json::Value& data, Dictionary<FuzionWindow>& windows) {
  if (member(data, "timeList").isNull()) return;
  // A list that is present but empty still gets here and removes the old windows.
  windows.clear();
  int place = 0;
  for (const Json::Value& entry : list(data, "timeList")) {
    auto window = make<FuzionWindow>();
    window->start.readClock(text(entry, "startTime"));
    window->end.readClock(text(entry, "endTime"));
    windows.set(place++, window);
  }
}
