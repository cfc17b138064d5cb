#include "Data/Competitions/FuztionWindow.h"

#include "Util/Helpers/Util.h"
#include "engine/base/json.h"

void readFuztionTimes(const Json::Value& data, Dictionary<FuztionWindow>& windows) {
  if (member(data, "timeList").isNull()) return;
  windows.clear();
  int place = 0;
  for (const Json::Value& entry : list(data, "timeList")) {
    auto window = make<FuztionWindow>();
    Util::getTimeWithString(text(entry, "startTime"), window->start);
    Util::getTimeWithString(text(entry, "endTime"), window->end);
    windows.set(place++, window);
  }
}
