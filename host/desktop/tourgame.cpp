#include "host/desktop/tourgame.h"

#include <png.h>

#include <chrono>
#include <cstdio>
#include <mutex>
#include <thread>

#include "Net/HttpManager.h"
#include "engine/base/clock.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/mainthread.h"
#include "engine/draw/canvas.h"
#include "engine/net/connections.h"
#include "engine/net/httpclient.h"
#include "engine/net/packageupdater.h"
#include "engine/scene/stage.h"
#include "sample/server/server.h"

struct TourGame::Log {
  std::mutex guard;
  std::vector<std::string> warnings;
};

bool TourGame::Phone::call(const std::string& method, std::span<const Value> arguments, Value& result) {
  return method.starts_with("showWebView") || method == "copyStrToClipBoard" ||
         DesktopHost::call(method, arguments, result);
}

// Each tour begins on Wednesday, 4 March 2026, 10:00 Chinese time, with the same random numbers. Its time stands still
// while the game waits for other threads, and the server gets one request after the other. So the same taps always lead
// to the same screens, however busy the machine is.
TourGame::TourGame(const Program::Options& options) : options_(options), log_(std::make_unique<Log>()) {
  constexpr long long kStart = 1772589600000;
  wallClock::set(kStart);
  seedRandom(1);
  connections::oneByOne = !options_.showsProgress;  // other requests can't wait for a slow package
  setLogSink([this](LogLevel level, const std::string& line) {
    if (level != LogLevel::Warn) return;
    const std::lock_guard lock(log_->guard);
    log_->warnings.push_back(line);
  });
}

TourGame::~TourGame() {
  program_ = nullptr;
  setLogSink(nullptr);
}

void TourGame::start() {
  program_ = nullptr;
  program_ = std::make_unique<Program>(options_);
  program_->launch();
}

void TourGame::forgetClubs() {
  program_ = nullptr;
  files::removeTree(options_.data + Program::kClubs);
}

void TourGame::changeClub(sample::Account account, const std::string& lua) { program_->server()->run(lua, account); }

// Other threads send requests and unpack packages, which takes real time.
void TourGame::awaitOtherThreads() const {
  const auto isWaiting = [&] {
    // A package whose progress is shown waits for the game's time, so that only the other requests can be awaited.
    if (options_.showsProgress) return HttpManager::getInstance()->openRequests() > 0;
    return HttpClient::get().openRequests() > 0 || PackageUpdater::unpacking() > 0;
  };
  while (isWaiting()) {
    std::this_thread::sleep_for(std::chrono::microseconds(100));
    runWaitingOnMain();
  }
}

void TourGame::step(float seconds) {
  constexpr float kFrame = 1 / 30.0f;
  for (; seconds > 0.0005f; seconds -= kFrame) {
    const float now = std::min(seconds, kFrame);
    awaitOtherThreads();
    wallClock::advance(now);
    stage::step(now);
    awaitOtherThreads();
  }
}

void TourGame::picture(const std::string& file) {
  stage::draw();
  Pixels frame;
  frame.bytes = graphics::readFrame(frame.width, frame.height);
  hasWrittenPictures();
  writing_ = std::async(std::launch::async, [file, frame = std::move(frame)] {
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.width = static_cast<png_uint_32>(frame.width);
    image.height = static_cast<png_uint_32>(frame.height);
    image.format = PNG_FORMAT_RGBA;
    image.flags = PNG_IMAGE_FLAG_FAST;
    const bool isWritten = png_image_write_to_file(&image, file.c_str(), 0, frame.bytes.data(), 0, nullptr);
    if (!isWritten) std::fprintf(stderr, "cannot write %s\n", file.c_str());
    return isWritten;
  });
}

bool TourGame::hasWrittenPictures() {
  if (writing_.valid()) isAllWritten_ &= writing_.get();
  return isAllWritten_;
}

std::vector<std::string> TourGame::warnings() {
  const std::lock_guard lock(log_->guard);
  return std::exchange(log_->warnings, {});
}
