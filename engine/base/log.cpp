/*
 * Sends log lines to the sink, or to the error stream if there is none. One lock guards the sink
 * and the set of lines that were already said.
 */
#include "engine/base/log.h"

#include <cstdio>
#include <mutex>
#include <unordered_set>

namespace {

std::mutex guard;
LogSink sink;
std::unordered_set<std::string> said;

void writeOnce(LogLevel level, const std::string& line) {
  constexpr size_t kMost = 1000;  // a broken response may contain any number of unknown names
  std::unique_lock lock(guard);
  // The level is not part of the key: the same text as Info and later as Warn is written once.
  if (said.size() == kMost || !said.insert(line).second) return;
  const bool isLast = said.size() == kMost;
  // writeLog() takes the same lock, which cannot be locked twice by one thread.
  lock.unlock();
  writeLog(level, line);
  if (isLast) writeLog(LogLevel::Warn, "too many things are missing, broken or unknown: no others will be logged");
}

}  // namespace

void writeLog(LogLevel level, const std::string& line) {
  std::unique_lock lock(guard);
  // The copy is called without the lock, so a sink may itself write to the log or set another
  // sink.
  const LogSink current = sink;
  lock.unlock();
  if (current) return current(level, line);
  std::fprintf(stderr, "%s%s\n", level == LogLevel::Warn ? "warning: " : "", line.c_str());
}

void setLogSink(LogSink next) {
  std::lock_guard lock(guard);
  sink = std::move(next);
  // A new sink gets the lines again that an earlier one has already received.
  said.clear();
}

void logInfoOnce(const std::string& line) { writeOnce(LogLevel::Info, line); }
void logWarnOnce(const std::string& line) { writeOnce(LogLevel::Warn, line); }
