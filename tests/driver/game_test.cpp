/*
 * Builds a complete game around each test and takes it down again: a folder of its own, a fixed
 * clock, seeded random numbers and a fake network. start() creates the program, with or without a
 * login, and step() then moves clock, network, phone and stage together. Log lines and
 * notifications are collected on the way, and TearDown() checks the warnings against the expected
 * ones. Lookups that must succeed leave the test by an exception from end().
 */
#include "tests/driver/game_test.h"

#include <unistd.h>

#include <filesystem>
#include <map>

#include "Control/LayerController.h"
#include "Data/Table.h"
#include "Model/Start/Login/LoginModel.h"
#include "Model/Start/Update/Packages.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Util/Team/UserData.h"
#include "engine/base/clock.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/mainthread.h"
#include "engine/base/notifications.h"
#include "engine/base/settings.h"
#include "engine/net/packageupdater.h"
#include "host/desktop/places.h"
#include "sample/world/player.h"
#include "tests/support/gl_window.h"

namespace {

// How often each notification was posted. It lies outside the class, so the spy needs no capture,
// and the constructor must clear it for each test.
std::map<std::string, int, std::less<>> posts;

}  // namespace

// The process id in the folder's name keeps test processes that run at the same time apart.
GameTest::GameTest(Account account)
    : account_(account), folder_(testing::TempDir() + "goalmere-" + std::to_string(getpid())) {
  folderBefore_ = files::writableDirectory();
  setTime("2026-03-04 10:00:00");
  seedRandom(1);
  posts.clear();
  notifications::setSpy([](std::string_view name, Object*) { ++posts[std::string(name)]; });
  // Other threads may log too, hence the lock. The sink holds "this", so the destructor has to
  // remove it. Warnings go only to warnings_, where logged() does not look.
  setLogSink([this](LogLevel level, const std::string& line) {
    const std::lock_guard lock(guard_);
    (level == LogLevel::Warn ? warnings_ : log_).push_back(line);
  });
  net_ = std::make_unique<TestNet>();
  TestNet::answers().choose(account);
  files::removeTree(folder_);
  start(true);
}

// The program ends first, while the clock, the store and the folder that it may use are still in
// place.
GameTest::~GameTest() {
  program_ = nullptr;
  notifications::setSpy(nullptr);
  setLogSink(nullptr);
  secrets::setStore(nullptr);
  wallClock::set(-1);
  files::removeTree(folder_);
  files::setWritableDirectory(folderBefore_);
}

// Without a login only the settings are opened again, and the caller goes on with launch(). With
// one, forget() comes last, so that tests don't count what the login itself posted and logged.
void GameTest::start(bool loggedIn) {
  Program::Options options;
  options.data = folder_;
  options.world = TestNet::world();
  files::makeFolder(folder_);
  program_ = std::make_unique<Program>(options);
  if (!loggedIn) return config::reopen();
  const Ref<Object> login = sample::logIn(TestNet::world(), "http://sample/game/", static_cast<int>(account_));
  net_->deliver();
  endTrial();
  // As the login screens do before the home screen opens.
  user().setStaticUrl("http://sample/static/");
  LoginModel::addUpPowers();
  forget();
}

// The program ends before the lock is taken: its end may log, and the sink would then wait for the
// same mutex forever. Warnings from the end of the program are checked too. Each warning must
// contain an expected part, and each expected part must occur in a warning.
void GameTest::TearDown() {
  program_ = nullptr;
  const std::lock_guard lock(guard_);
  for (const std::string& line : warnings_)
    if (std::none_of(expected_.begin(), expected_.end(),
                     [&](const std::string& part) { return line.find(part) != std::string::npos; }))
      ADD_FAILURE() << "unexpected warning: " << line;
  for (const std::string& part : expected_)
    if (std::none_of(warnings_.begin(), warnings_.end(),
                     [&](const std::string& line) { return line.find(part) != std::string::npos; }))
      ADD_FAILURE() << "missing warning: " << part;
}

// The old program is destroyed explicitly, since otherwise make_unique would build the new one
// while the old one still lives. "prepare" runs after the account is chosen, so it changes the new
// account's club.
void GameTest::playAs(Account account, const std::string& prepare) {
  program_ = nullptr;
  TestNet::answers().choose(account_ = account);
  if (!prepare.empty()) onServer(prepare);
  start(true);
}

// Removes the folder and the secrets, so that restart() finds no saved data.
void GameTest::launch() {
  program_ = nullptr;
  files::removeTree(folder_);
  secrets::setStore(nullptr);
  restart();
}

void GameTest::restart() {
  program_ = nullptr;
  start(false);
  program_->launch();
  step();
}

void GameTest::showNode(const Ref<Node>& screen) {
  ASSERT_TRUE(screen) << "there is no screen to show";
  Ref<Scene> scene(as<Scene>(screen.get()));
  if (!scene) {
    scene = make<Scene>();
    scene->add(screen);
  }
  stage::run(scene);
  step();
}

void GameTest::close() {
  LayerController::getInstance()->purgeSelf();
  stage::run(make<Scene>());
  step();
}

void GameTest::step(float seconds) {
  constexpr double kFrame = 1 / 60.0;
  // The limit absorbs rounding. The default of 1 / 60.0f is a float slightly above kFrame, and
  // without the limit the tiny rest would run as a second frame. With 0 seconds nothing moves, but
  // a frame is still drawn.
  for (double left = seconds; left > 0.0005;) {
    const double now = std::min(left, kFrame);
    left -= now;
    // The clock goes first and the stage last, so a frame already sees the new time and the
    // responses delivered for it.
    wallClock::advance(now);
    net_->deliver();
    phone_.deliver();
    stage::step(static_cast<float>(now));
  }
  draw();
}

// The unpacking thread needs real time, which step() does not give it. Work that it leaves for the
// main thread has to run here, as this loop blocks that thread.
void GameTest::awaitUnpacking() {
  while (PackageUpdater::unpacking() > 0) {
    usleep(100);
    runWaitingOnMain();
  }
}

// has() finds a name or a whole text, shows() also a part of one. The seconds are game time: 20 of
// them make about 200 rounds, and real time spent on unpacking does not count.
bool GameTest::waitFor(const std::string& what, float seconds, Here here) {
  for (; seconds > 0; seconds -= 0.1f) {
    if (has(what) || shows(what)) return true;
    step(0.1f);
    awaitUnpacking();
  }
  ADD_FAILURE_AT(here.file, here.line) << what << " does not come; on the screen:\n" << seen::list();
  return false;
}

Node* GameTest::need(const std::string& what, int which, Here here) {
  std::string fault;
  Node* const node = seen::need(what, which, fault);
  if (!node) end(fault, here);
  return node;
}

void GameTest::tap(Node* node, Here here) {
  check(node ? finger_.tap(*node) : "what was to be tapped is not there", here);
}

Node* GameTest::need(const Node* whole, const std::string& name, Here here) {
  Node* const found = whole ? whole->find(name) : nullptr;
  if (!found) end((whole ? seen::describe(*whole) : "what is not there") + " holds no " + name, here);
  return found;
}

// GoogleTest knows this exception as a failure that is already reported, so the line above must
// record it first.
void GameTest::end(const std::string& fault, Here here) {
  ADD_FAILURE_AT(here.file, here.line) << fault;
  throw testing::AssertionException({testing::TestPartResult::kFatalFailure, here.file, here.line, fault.c_str()});
}

bool GameTest::canTap(const std::string& what, int which) {
  std::string fault;
  Node* const node = seen::need(what, which, fault);
  return node && finger_.reach(*node).empty();
}

bool GameTest::shows(const std::string& text) {
  const std::vector<std::string> all = texts();
  return std::any_of(all.begin(), all.end(), [&](const auto& shown) { return shown.find(text) != std::string::npos; });
}

std::string GameTest::text(const std::string& what, Here here) { return seen::text(*need(what, 1, here)); }

// The text is Chinese time. It is read as if it were UTC and then moved back by 8 hours, so 10:00
// becomes 02:00 UTC whatever the zone of the computer. The clock takes milliseconds.
void GameTest::setTime(const std::string& local) {
  std::tm time{};
  ASSERT_TRUE(strptime(local.c_str(), "%Y-%m-%d %H:%M:%S", &time)) << local;
  wallClock::set((static_cast<long long>(timegm(&time)) - 8 * 3600) * 1000);
}

Canvas::Counts GameTest::draw() {
  stage::draw();
  return graphics::canvas().counts();
}

// Only this drawing uses OpenGL; afterwards the device that draws nothing is opened again for the
// following steps.
void GameTest::picture(const std::string& file) {
  ASSERT_TRUE(glWindow().isOpen());
  const std::filesystem::path folder = places::build() + "/pictures";  // not used if "file" is an absolute path
  files::makeFolder(folder);
  graphics::open(graphics::Device::OpenGl);
  stage::draw();
  EXPECT_TRUE(savePng(folder / file));
  graphics::open(graphics::Device::Null);
}

int GameTest::posted(const std::string& notification) const {
  const auto found = posts.find(notification);
  return found == posts.end() ? 0 : found->second;
}

bool GameTest::logged(const std::string& part) const {
  const std::lock_guard lock(guard_);
  return std::any_of(log_.begin(), log_.end(),
                     [&](const std::string& line) { return line.find(part) != std::string::npos; });
}

void GameTest::expectWarning(const std::string& part) { expected_.insert(part); }

// Empties the list, so TearDown() no longer sees these warnings. One that was taken can't fulfil
// expectWarning() either.
std::vector<std::string> GameTest::takeWarnings() {
  const std::lock_guard lock(guard_);
  return std::exchange(warnings_, {});
}

// Leaves warnings_ alone, so earlier warnings still count in TearDown().
void GameTest::forget() {
  posts.clear();
  const std::lock_guard lock(guard_);
  log_.clear();
}

void GameTest::showHome() {
  user().setAffiche(true);
  stage::run(GmHomeScene::scene());
  step(1);
}

void GameTest::expectMoneyAsOnServer() {
  EXPECT_EQ(user().teamInfo.getCoin(), onServer("club.coin").asInt64());
  EXPECT_EQ(user().teamInfo.getDiamond(), onServer("club.diamond").asInt());
}
