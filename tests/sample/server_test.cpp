/*
 * Runs the sample server on a small world in a temporary folder and talks to it over HTTP, mostly
 * through SampleClient, which signs the requests. A short Lua script supplies the answers, so the
 * tests know the exact purse and the reply to expect. Besides the replies, they look at the
 * server's own records through run and requests, and at the warnings that the fixture collects
 * from the log. Packages, the choice of a port and failures made on purpose are tested too.
 */
#include "sample/server/server.h"

#include <gtest/gtest.h>
#include <linux/filter.h>
#include <linux/seccomp.h>
#include <sys/prctl.h>
#include <sys/syscall.h>

#include <filesystem>
#include <future>

#include "engine/base/clock.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "host/desktop/places.h"
#include "tests/driver/net.h"
#include "tests/sample/client.h"

namespace {

// The request's "ts" decides which key has to sign it. The cases below fit the index ts % 5:
// request 6 is accepted with key 1 and refused with key 2, and request 5 belongs to key 0.
const std::array<std::string, 5> kKeys{"0000000000000000", "1111111111111111", "2222222222222222", "3333333333333333",
                                       "4444444444444444"};

std::string envelope(const std::string& data, int ts, const std::string& key) {
  return SampleClient::envelope(data, ts, key);
}

// The order of the members matters: the world must exist before the server starts, and the client
// needs the server's port. The log sink uses mutex_ and warnings_, so the destructor removes it
// while both still exist.
class ServerTest : public testing::Test {
 protected:
  ServerTest() {
    setLogSink([this](LogLevel level, const std::string& line) {
      // The lock keeps the list intact when lines are logged from several threads.
      const std::lock_guard lock(mutex_);
      if (level == LogLevel::Warn) warnings_.push_back(line);
    });
  }
  ~ServerTest() override {
    setLogSink(nullptr);
    std::filesystem::remove_all(world_);
  }

  // Builds the world while world_ is being initialised, hence static. The script starts a club
  // with 100 coins and 5 diamonds; 1037 reports them, the coins as text, and 1047 spends the coins
  // asked for. The path ends with a slash because names are simply appended to it.
  static std::string makeWorld() {
    const std::string world = testing::TempDir() + "sample-server-" + std::to_string(getpid()) + "/";
    const std::pair<const char*, const char*> content[] = {{"answers/A/answers.lua", R"(
          function start.purse(club) club.coin, club.diamond = 100, 5 end
          answer[1037] = function(_, club) return {coin = tostring(club.coin), diamond = club.diamond} end
          answer[1047] = function(asked) spend{[COIN] = asked.num} return {num = asked.num} end
          answer.login = {})"},
                                                           {"serve/kq/db/android/00002/version", "00002 7"},
                                                           {"serve/kq/db/android/version", "00002"}};
    for (const auto& [name, bytes] : content) {
      files::makeFolder(std::filesystem::path(world + name).parent_path());
      files::writePath(world + name, bytes);
    }
    // The folder has to exist before the copy, which does not create missing parents.
    files::makeFolder(world + "answers/world");
    std::filesystem::copy(places::sources() + "/sample/world/club", world + "answers/world/club");
    // The databases are linked rather than copied. When the destructor clears the world,
    // remove_all deletes the link and not the files behind it.
    std::filesystem::create_directory_symlink(TestNet::world() + "/db", world + "db");
    return world;
  }
  httplib::Result send(const std::string& path, const std::string& body) { return client_.send(path, body); }
  Json::Value ask(const std::string& path, const std::string& more = "") { return client_.ask(path, more); }

  const std::string world_ = makeWorld();
  std::mutex mutex_;
  std::vector<std::string> warnings_;
  sample::Server server_{{.world = world_, .signingKeys = kKeys}};
  SampleClient client_{server_.port(), kKeys};
};

TEST_F(ServerTest, MalformedOrWronglySignedRequestsAreRefused) {
  const std::string data = R"({"token":"t","uid":"1-2"})";
  // An empty fault marks a request that must be accepted. Any other text is how the reason must
  // begin after "refused: ".
  struct {
    std::string body, fault;
  } cases[] = {
      {envelope(data, 6, kKeys[1]), ""},
      {envelope(data, 6, kKeys[2]), "the signature of request 6"},
      {envelope(R"({"token":"t","uid":"1-2","n":5})", 5, kKeys[0]), "\"n\" is neither"},
      {envelope(R"({"list":{"a":"1"},"token":"t","uid":"1-2"})", 5, kKeys[0]), ""},
      {envelope(R"({"list":{"a":1},"token":"t","uid":"1-2"})", 5, kKeys[0]), "\"list\" holds"},
      {envelope(R"({"token":"t"})", 5, kKeys[0]), "\"data\" has no text \"uid\""},
      {envelope(data, 0, kKeys[0]), "\"ts\" is below 1"},
      {R"({"data": {"token":"t","uid":"1-2"}})", "the body is not"},
      {"", "the body is not"},
  };
  for (const auto& [body, fault] : cases) {
    const auto result = send("/game/game?acid=1037&ver=1", body);
    // Ends the test if no response came, since the lines below read through result.
    ASSERT_TRUE(result);
    const Json::Value answer = parseJson(result->body);
    EXPECT_EQ(number(answer, "code"), fault.empty() ? 200 : 400) << body;
    EXPECT_TRUE(text(answer, "msg").starts_with(fault.empty() ? "" : "refused: " + fault)) << result->body;
  }
  // Seven of the nine cases are refused, and each of them logs one warning; the two accepted ones
  // log nothing.
  EXPECT_EQ(warnings_.size(), 7u);
}

TEST_F(ServerTest, TheServerRemembersWhatAClubHasSpent) {
  EXPECT_EQ(ask("/game/game?acid=1047", R"("num":"30",)")["data"]["num"], 30);
  const Json::Value status = ask("/game/game?acid=1037")["data"];
  EXPECT_EQ(status["coin"], "70");
  EXPECT_EQ(status["diamond"], 5);
  // After 30 of 100 coins are spent, 70 remain, so 71 is too much: the answer is code 305 and the
  // purse stays at 70. The refused request is still recorded, which makes two.
  EXPECT_EQ(ask("/game/game?acid=1047", R"("num":"71",)")["code"], 305);
  EXPECT_EQ(server_.run("club.coin"), 70);
  EXPECT_EQ(server_.requests("1047").size(), 2u);
  EXPECT_EQ(server_.requests("1047")[1].data["num"], "71");
}

TEST_F(ServerTest, UnknownCommandsAreRefusedAndTestsCanSetResponses) {
  EXPECT_EQ(ask("/game/game?acid=2999")["code"], 500);
  EXPECT_EQ(warnings_, std::vector<std::string>{"sample server: 2999: no answer in any feature's answers.lua"});
  server_.answer("login", parseJson(R"({"code":4001,"msg":"no"})"));
  EXPECT_EQ(ask("/account/login/")["code"], 4001);
  // An empty value takes the set response away, and the script's own answer for login applies
  // again.
  server_.answer("login", {});
  EXPECT_EQ(ask("/account/login/")["code"], 200);
}

TEST_F(ServerTest, OnlyPackagesCanBeDownloaded) {
  EXPECT_EQ(client_.get("/cdn/kq/db/android/00002/version"), "00002 7");
  // The audit path leads to the package of version 00002, and the query after the question mark
  // does not matter.
  EXPECT_EQ(client_.get("/cdn/kq/db/audit/version?t=1"), "00002 7");
  EXPECT_EQ(client_.get("/cdn/kq/db/android/00003/version"), "");
  // The script does exist in the world, but outside the folder serve, so the empty text shows that
  // it is not delivered.
  EXPECT_EQ(client_.get("/cdn/../answers/A/answers.lua"), "");
}

TEST_F(ServerTest, ADownloadCanBeContinuedOnlyIfTheFileIsUnchanged) {
  httplib::Client client("127.0.0.1", server_.port());
  const std::string path = "/cdn/kq/db/android/00002/version", tag = client.Get(path)->get_header_value("ETag");
  EXPECT_NE(tag, client.Get("/cdn/kq/db/android/version")->get_header_value("ETag"));
  // "bytes=4-" asks for everything from the fifth byte on, which is "2 7" of "00002 7". With the
  // file's current tag the server sends just that part, with status 206; with another tag it sends
  // the whole file and 200, so that parts of two different files are never joined.
  const httplib::Headers same{{"Range", "bytes=4-"}, {"If-Range", tag}},
      other{{"Range", "bytes=4-"}, {"If-Range", "\"1\""}};
  EXPECT_EQ(client.Get(path, same)->status, 206);
  EXPECT_EQ(client.Get(path, same)->body, "2 7");
  EXPECT_EQ(client.Get(path, other)->status, 200);
  EXPECT_EQ(client.Get(path, other)->body, "00002 7");
}

TEST_F(ServerTest, TheStorysPackageIsSentSlowlyByTheGamesClock) {
  const std::string bytes(1000, 's');
  files::makeFolder(world_ + "serve/kq/story");
  files::writePath(world_ + "serve/kq/story/story.zip", bytes);
  wallClock::set(1000);
  {
    // The fixture's server runs without showsProgress, so this test starts its own. The block ends
    // that server before the clock is set to -1.
    sample::Server server{{.world = world_, .signingKeys = kKeys, .showsProgress = true}};
    // The download waits on another thread, because this one has to move the clock forward for it
    // to finish.
    auto answer = std::async(std::launch::async,
                             [&] { return SampleClient(server.port(), kKeys).get("/cdn/kq/story/story.zip"); });
    wallClock::advance(2.5);
    // After 2.5 seconds of the game's clock the package must still be on its way. The 100 ms are
    // real time, enough to notice a response that was sent at once.
    EXPECT_EQ(answer.wait_for(std::chrono::milliseconds(100)), std::future_status::timeout);
    while (answer.wait_for(std::chrono::milliseconds(1)) != std::future_status::ready) wallClock::advance(0.1);
    EXPECT_EQ(answer.get(), bytes);
  }
  wallClock::set(-1);
}

TEST_F(ServerTest, TheServerTakesAnotherPortIfItsOwnIsInUse) {
  // Asks for the port that server_ already holds, which forces the second server to find a
  // different one.
  const sample::Server second({.world = world_, .signingKeys = kKeys, .port = server_.port()});
  EXPECT_GT(second.port(), 0);
  EXPECT_NE(second.port(), server_.port());
  EXPECT_EQ(SampleClient(second.port(), kKeys).get("/cdn/kq/db/android/version"), "00002");
}

TEST(ServerWithoutPort, TheProgramEndsWithAMessageIfNoPortIsFree) {
  if (std::getenv("EMULATED")) GTEST_SKIP() << "the test starts this program again, which an emulator can't";
  // This style starts the program afresh for the death test instead of going on in a bare fork,
  // which is unreliable once other threads are running.
  GTEST_FLAG_SET(death_test_style, "threadsafe");
  // Runs in the child process only. A seccomp filter cannot be taken off again, so in the test
  // program itself it would break every later server.
  const auto start = [] {
    // Loads the number of the system call. For bind the jump skips nothing and reaches the line
    // that reports EADDRINUSE; for other calls it skips that line and allows them. So every port
    // looks taken, whatever is free on the machine.
    sock_filter refusal[] = {BPF_STMT(BPF_LD | BPF_W | BPF_ABS, offsetof(seccomp_data, nr)),
                             BPF_JUMP(BPF_JMP | BPF_JEQ | BPF_K, SYS_bind, 0, 1),
                             BPF_STMT(BPF_RET | BPF_K, SECCOMP_RET_ERRNO | EADDRINUSE),
                             BPF_STMT(BPF_RET | BPF_K, SECCOMP_RET_ALLOW)};
    const sock_fprog filter{std::size(refusal), refusal};
    // The kernel lets a process without privileges install a filter only after this.
    prctl(PR_SET_NO_NEW_PRIVS, 1, 0, 0, 0);
    prctl(PR_SET_SECCOMP, SECCOMP_MODE_FILTER, &filter);
    const sample::Server server({.world = "", .signingKeys = kKeys, .port = 8907});
  };
  EXPECT_EXIT(start(), testing::ExitedWithCode(1), "The sample server cannot listen");
}

TEST_F(ServerTest, ATestCanMakeTheServerFailHangOrCutItsResponseOff) {
  server_.trouble("1037", sample::Server::Trouble::Error);
  EXPECT_EQ(ask("/game/game?acid=1037"), Json::Value());
  server_.trouble("", sample::Server::Trouble::CutOff);
  EXPECT_EQ(ask("/game/game?acid=1037"), "no answer");
  server_.trouble("1037", sample::Server::Trouble::Hang);
  // The request blocks until release is called, so it runs on another thread. The timeout shows
  // that it hangs, and afterwards it gets the normal answer with the untouched 100 coins.
  auto late = std::async(std::launch::async, [&] { return ask("/game/game?acid=1037"); });
  EXPECT_EQ(late.wait_for(std::chrono::milliseconds(100)), std::future_status::timeout);
  server_.release();
  EXPECT_EQ(late.get()["data"]["coin"], "100");
}

}  // namespace
