#pragma once
#include <future>
#include <memory>

#include "host/desktop/desktophost.h"
#include "host/desktop/program.h"
#include "sample/tour/game.h"

// The whole program with its sample server, as the tour plays it. Time passes as fast as the machine can.
class TourGame : public sample::Game {
 public:
  explicit TourGame(const Program::Options& options);
  ~TourGame() override;
  void step(float seconds) override;
  void start() override;
  void forgetClubs() override;
  void changeClub(sample::Account account, const std::string& lua) override;
  void picture(const std::string& file) override;  // writes the file while the game continues
  std::vector<std::string> warnings() override;
  bool hasWrittenPictures();  // whether all were written; waits for the last one

 private:
  void awaitOtherThreads() const;
  struct Phone : DesktopHost {  // opens nothing outside the game
    bool call(const std::string& method, std::span<const Value> arguments, Value& result) override;
  };
  struct Log;
  Program::Options options_;
  Phone phone_;
  std::unique_ptr<Log> log_;
  std::unique_ptr<Program> program_;
  std::future<bool> writing_;
  bool isAllWritten_ = true;
};
