#pragma once
#include <functional>
#include <string>
#include <string_view>

#include "engine/base/text.h"

// Info: ordinary messages. Warn: something that should not happen; a test fails if it did not expect the warning.
enum class LogLevel { Info, Warn };
using LogSink = std::function<void(LogLevel, const std::string&)>;

void writeLog(LogLevel level, const std::string& line);  // any thread may call it
void setLogSink(LogSink sink);                           // null: back to the error stream

template <class... A>
void logInfo(std::string_view text, const A&... arguments) {
  writeLog(LogLevel::Info, formatted(text, arguments...));
}
template <class... A>
void logWarn(std::string_view text, const A&... arguments) {
  writeLog(LogLevel::Warn, formatted(text, arguments...));
}
// Write the same line only once.
void logInfoOnce(const std::string& line);
void logWarnOnce(const std::string& line);
