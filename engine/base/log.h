#pragma once
#include <functional>
#include <string>
#include <string_view>

#include "engine/base/text.h"

// Info: the game's own lines. Warn: what should not happen; a test fails on one that it did not expect.
enum class LogLevel { Info, Warn };
using LogSink = std::function<void(LogLevel, const std::string&)>;

void writeLog(LogLevel level, const std::string& line);  // from any thread
void setLogSink(LogSink sink);                           // none: back to the error stream

template <class... A>
void logInfo(std::string_view text, const A&... arguments) {
  writeLog(LogLevel::Info, formatted(text, arguments...));
}
template <class... A>
void logWarn(std::string_view text, const A&... arguments) {
  writeLog(LogLevel::Warn, formatted(text, arguments...));
}
// One line for each text, however often it is said.
void logWarnOnce(const std::string& line);
