// Measures how long a player waits, with the sample content and real drawing. Only the processor time of the main
// thread counts, except where it waits for other threads.
#include <benchmark/benchmark.h>
#include <malloc.h>

#include <chrono>
#include <filesystem>
#include <thread>

#include "Control/LayerController.h"
#include "Data/Table.h"
#include "Model/Start/Login/LoginModel.h"
#include "Model/Start/Login/LoginParser.h"
#include "Net/HttpManager.h"
#include "Scenes/Cards/Card/CardTabs.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Util/Team/UserData.h"
#include "bench/clock.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/scene/stage.h"
#include "engine/ui/rows.h"
#include "host/desktop/desktophost.h"
#include "host/desktop/places.h"
#include "host/desktop/program.h"
#include "host/desktop/window.h"
#include "sample/maker/maker.h"
#include "sample/server/answers.h"
#include "sample/server/server.h"
#include "sample/world/player.h"
#include "sample/world/screen.h"

namespace {

using bench::threadMilliseconds;

// Freed memory is kept for later use. On a virtual machine new memory from the system takes longer than decoding a
// picture into it.
const bool keepsMemory = mallopt(M_MMAP_THRESHOLD, 32 << 20) && mallopt(M_TRIM_THRESHOLD, 1 << 30);

// The game in a hidden window.
class Game {
 public:
  static const std::string& folder() {
    static const std::string made = [] {
      const std::string path = std::filesystem::temp_directory_path().string() + "/goalmere-bench";
      for (const std::string& fault : sample::makeWorld(places::sources() + "/sample", path + "/world"))
        std::fprintf(stderr, "%s\n", fault.c_str());
      files::removeTree(path + "/data");
      files::makeFolder(path + "/data");
      setLogSink([](LogLevel, const std::string&) {});
      return path;
    }();
    return made;
  }

  GlWindow window{640, 1386, true};
  DesktopHost app;
  double start = threadMilliseconds();
  Program program{{.data = folder() + "/data",
                   .resources = "",
                   .world = folder() + "/world",
                   .server = true,
                   .device = graphics::Device::OpenGl}};

  void frame() {
    stage::step(1 / 60.0f);
    stage::draw();
    window.show();
  }
  void show(const Ref<Scene>& scene) {
    stage::run(scene);
    frame();
  }
  // Opens a screen, and returns its longest frame until all responses have arrived.
  double open(const Screen& screen) {
    double before = threadMilliseconds();
    show(screen.open());
    double longest = threadMilliseconds() - before;
    for (int frames = 0; frames < 500 && HttpManager::getInstance()->openRequests() > 0; ++frames) {
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
      before = threadMilliseconds();
      frame();
      longest = std::max(longest, threadMilliseconds() - before);
    }
    return longest;
  }
  void logIn(sample::Account account = sample::Account::Manager) {
    const int server = static_cast<int>(account);
    login_ = sample::logIn(folder() + "/world", formatted("%ss%d/", program.server()->address(), server), server);
    for (int i = 0; i < 200; ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
      frame();
    }
  }

 private:
  Ref<Object> login_;
};

void firstFrame(benchmark::State& state) {
  Game::folder();
  for (auto _ : state) {
    Game game;
    game.program.launch();
    game.frame();
    state.SetIterationTime((threadMilliseconds() - game.start) / 1000);
  }
}
BENCHMARK(firstFrame)
    ->UseManualTime()
    ->Iterations(3)
    ->Unit(benchmark::kMillisecond)
    ->Name("from the graphics context to the first frame (budget 150 ms)");

// Opens each screen of the veteran's account several times. The screen before stays in memory, and so do its pictures.
void screens(benchmark::State& state) {
  Game game;
  game.logIn(sample::Account::Veteran);
  std::vector<const Screen*> all = Screen::all();
  std::erase_if(all, [](const Screen* s) { return s->account() != sample::Account::Veteran; });
  std::stable_partition(all.begin(), all.end(),
                        [](const Screen* s) { return !s->name().starts_with("login"); });  // these log the player out
  double slowest = 0, sum = 0;
  const Screen* which = nullptr;
  for (auto _ : state) {
    for (const Screen* screen : all) {
      double spent = 1e9;  // the shortest of several attempts, since a busy machine makes others longer
      for (int i = 0; i < 4 || (spent > 4 && i < 16); ++i) {
        const Ref<Scene> before(stage::running());
        game.show(make<Scene>());
        LayerController::getInstance()->purgeSelf();
        spent = std::min(spent, game.open(*screen));
      }
      sum += spent;
      if (spent > 4) std::fprintf(stderr, "%s %.1f\n", screen->name().c_str(), spent);
      if (spent > slowest) slowest = spent, which = screen;
    }
    state.SetIterationTime(sum / static_cast<double>(all.size()) / 1000);
  }
  state.counters["slowest, ms (budget 4)"] = slowest;
  if (which) state.SetLabel("slowest: " + which->name());
}
BENCHMARK(screens)->UseManualTime()->Iterations(1)->Unit(benchmark::kMillisecond)->Name("a screen opened, on average");

// Returns the sample's response to the login, with its cards and equipment repeated under new ids.
Json::Value grownClub() {
  Json::Value data =
      sample::Answers(Game::folder() + "/world", "").ask("1001", parseJson(R"({"uid":"1-100234"})"))["data"];
  const auto repeat = [](Json::Value& list, const char* id, Json::ArrayIndex count) {
    for (Json::ArrayIndex i = 0, own = list.size(); own > 0 && list.size() < count; ++i) {
      Json::Value one = list[i % own];
      one[id] = std::to_string(8000000000 + list.size());
      one["t"] = 0;  // in no lineup
      list.append(one);
    }
  };
  repeat(data["player"]["playerBattleInstance"], "i", 300);
  repeat(data["eqList"], "id", 400);
  return data;
}

// Each run starts at the server list, without pictures of the home screen in memory. The shortest time counts.
void fromLoginToHome(benchmark::State& state) {
  using Clock = std::chrono::steady_clock;
  Game game;
  game.logIn();
  const Json::Value data = grownClub();
  const Screen& login = **std::ranges::find(Screen::all(), "login", &Screen::name);
  for (auto _ : state) {
    std::chrono::duration<double> least{1e9};
    for (int i = 0; i < 20; ++i) {
      LayerController::getInstance()->purgeSelf();
      game.show(login.open());
      pictures::dropUnused();
      game.frame();
      int width, height;
      graphics::readFrame(width, height);  // returns when everything is drawn
      const auto model = make<LoginModel>();
      const auto before = Clock::now();
      LoginParser parser(data, *model);
      parser.readClock();
      parser.readAll();
      user().updatePlayersZhanli();
      user().calcAllPlayerZhanli();
      game.show(GmHomeScene::scene());
      least = std::min<std::chrono::duration<double>>(least, Clock::now() - before);
    }
    state.SetIterationTime(least.count());
  }
}
BENCHMARK(fromLoginToHome)
    ->UseManualTime()
    ->Iterations(1)
    ->Unit(benchmark::kMillisecond)
    ->Name("login answer with 300 cards and 400 pieces of equipment to the home screen (budget 30 ms)");

// Repeats or removes cards or pieces of equipment until the club has this number of them.
template <class Record>
void resize(Dictionary<Record>& owned, int count) {
  std::vector<Record> own;
  for (auto [id, record] : owned) own.push_back(record);
  owned.clear();
  for (size_t i = 0; i < static_cast<size_t>(count); ++i) {
    const auto record = make<Record>(own[i % own.size()]);
    if (i >= own.size()) record->setId(8000000000 + static_cast<long long>(i));
    owned.set(record->getId(), record);
  }
}

// Measures how long the list takes to open. The counters are for frames in which it scrolls by one row.
template <class List>
void ownedList(benchmark::State& state) {
  constexpr int kFrames = 20;
  constexpr float kRow = 121;
  Game game;
  game.logIn();
  resize(user().playerDic, static_cast<int>(state.range(0)));
  resize(user().equipmentDic, static_cast<int>(state.range(1)));
  user().setPlayerSyncFlag(0);
  user().setEquiptSyncFlag(0);
  double scrolling = 1e9, queries = 0;
  const auto openAndScroll = [&] {
    game.show(make<Scene>());
    const double before = threadMilliseconds();
    const auto scene = make<Scene>();
    RowList* rows = scene->add(make<List>())->template find<RowList>("stock");
    game.show(scene);
    const double opened = threadMilliseconds();
    const int asked = config::queriesRun();
    for (int i = 0; i < kFrames; ++i) {
      rows->setInnerPosition(rows->innerPosition() + Vec{0, kRow});
      game.frame();
    }
    scrolling = std::min(scrolling, (threadMilliseconds() - opened) / kFrames);
    queries = std::max(queries, static_cast<double>(config::queriesRun() - asked) / kFrames);
    return opened - before;
  };
  openAndScroll();  // loads the pictures
  for (auto _ : state) state.SetIterationTime(openAndScroll() / 1000);
  state.counters["scrolled frame, ms"] = scrolling;
  state.counters["queries a new row (budget 2)"] = queries;
}
void smallAndLargeClub(benchmark::internal::Benchmark* bench) {
  bench->ArgNames({"cards", "pieces"})->Args({30, 30})->Args({300, 400});
  bench->UseManualTime()->Iterations(10)->Unit(benchmark::kMillisecond);
}
BENCHMARK(ownedList<CardPlayerLayer>)->Apply(smallAndLargeClub)->Name("the list of players opened");
BENCHMARK(ownedList<CardEquipLayer>)->Apply(smallAndLargeClub)->Name("the list of equipment opened");

}  // namespace
