// Downloads over networks that break off and return.
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/base/files.h"
#include "engine/base/mainthread.h"
#include "engine/net/connections.h"
#include "engine/net/httpclient.h"
#include "engine/net/packageupdater.h"
#include "engine/net/partialfile.h"
#include "tests/support/wire_server.h"
#include "tests/support/zipped.h"

namespace {

constexpr int kSize = 300000;

// A complete and successful response that isn't the file, such as a network sends before its user
// has logged in. Neither the status nor the length gives it away.
const std::string kPage =
    "HTTP/1.1 200 OK\r\nContent-Type: text/html; charset=utf-8\r\nContent-Length: 6\r\n\r\n<html>";

// All bytes of a version are the same letter, so any single byte tells which version it belongs
// to. The server uses the first one as the ETag.
std::string version(char letter, int size = kSize) { return std::string(static_cast<size_t>(size), letter); }

// Serves one file. The first responses ("cuts" of them) break off after "cut" bytes of it.
struct FileServer {
  // How the server lets a client recognise a version and how it treats ranges. Tagged sends an
  // ETag, Dated and JustMade send dates, and Unnamed sends neither. NoRanges answers with the
  // whole file, NoConditions ignores If-Range, and Pieces sends at most a quarter of the file for
  // a range.
  enum Kind { Tagged, Dated, JustMade, Unnamed, NoRanges, NoConditions, Pieces };
  Kind kind = Tagged;
  std::string file = version('a');
  size_t cut = kSize / 3;
  int cuts = 1;
  WireServer::Then then = WireServer::Closes;
  void (*afterCut)(FileServer&) = nullptr;
  std::string inItsPlace = "";  // sent once after the cuts, instead of the rest
  size_t calledSize = 0;        // size of the file as partial responses give it; 0: the true one
  int computes = 0;             // milliseconds before each response
  size_t sent = 0;              // bytes of the file in all responses
  std::vector<std::string> asked{};

  std::string head() const {
    if (kind == Unnamed) return "";
    if (kind != Dated && kind != JustMade) return "ETag: \"" + file.substr(0, 1) + "\"\r\n";
    // Dated was changed an hour before the response, JustMade in the very second of it. A file
    // that has just changed may change again within that second, so such a date can't prove that
    // two responses are of the same version.
    return "Date: Mon, 28 Dec 2026 08:00:00 GMT\r\nLast-Modified: Mon, 28 Dec 2026 0" +
           std::string(kind == Dated ? "7" : "8") + ":00:00 GMT\r\n";
  }
  WireServer::Answer operator()(const std::string& request) {
    size_t from = 0;
    std::this_thread::sleep_for(std::chrono::milliseconds(computes));
    // std::exchange empties the text, so it is sent once and the next request gets the file again.
    // This response is counted neither in "asked" nor in "sent".
    if (cuts <= 0 && !inItsPlace.empty()) return {std::exchange(inItsPlace, "")};
    const size_t range = request.find("Range: bytes="), condition = request.find("If-Range: \"");
    // The search text is 11 characters long, so condition + 11 is the first letter of the tag. A
    // condition with a date has no quotation mark, isn't found and counts as met.
    const bool isOurs = condition == std::string::npos || kind == NoConditions || request[condition + 11] == file[0];
    const bool isPart = range != std::string::npos && isOurs && kind != NoRanges;
    if (isPart) from = std::stoul(request.substr(range + 13));
    // Six characters are enough for the offsets used here: a request that starts at 99999 is noted
    // as "from 99999-".
    asked.push_back(range == std::string::npos ? "all" : "from " + request.substr(range + 13, 6));
    if (from >= file.size()) return {"HTTP/1.1 416 No\r\nContent-Length: 2\r\n\r\nno"};
    std::string bytes = file.substr(from, kind == Pieces && isPart ? kSize / 4 : std::string::npos);
    std::string answer = isPart ? "HTTP/1.1 206 Part\r\nContent-Range: bytes " + std::to_string(from) + "-" +
                                      std::to_string(from + bytes.size() - 1) + "/" +
                                      std::to_string(calledSize ? calledSize : file.size())
                                : "HTTP/1.1 200 OK";
    // The length is written before the body is cut. The client is thus promised more than it gets
    // and can notice the break.
    answer += "\r\n" + head() + "Content-Length: " + std::to_string(bytes.size()) + "\r\n\r\n";
    const bool isCut = cuts-- > 0;
    if (isCut) bytes.resize(std::min(cut, bytes.size()));
    sent += bytes.size();
    // The answer is already made, so a change of the file takes effect from the next request on.
    if (isCut && afterCut) afterCut(*this);
    return {answer + bytes, isCut ? then : WireServer::Stays};
  }
};

struct Receiver : Object {
  HttpResponse response;
  bool isAnswered = false;
  void onAnswer(const HttpResponse& given) { response = given, isAnswered = true; }
};

class Download : public testing::Test {
 protected:
  void TearDown() override { PartialFile::remove(path); }
  HttpRequest request(const WireServer& server) {
    HttpRequest made;
    made.url = server.url("story.zip");
    // A file that a test leaves behind would be continued by the next one, hence the removal in
    // TearDown().
    made.file = path;
    made.readSeconds = 6;
    return made;
  }
  // Waits for the response, or until the file has "enough" bytes. Returns whether the request has succeeded.
  bool fetch(const HttpRequest& wanted, size_t enough = kSize * 10) {
    // Responses are delivered on the main thread, so this loop has to run its waiting tasks
    // itself. When it returns because of "enough" or after 20 seconds, the result is false and the
    // request is still under way; tests that want a partial file call HttpClient::shutdown() next.
    auto receiver = make<Receiver>();
    HttpClient::get().send(wanted, {receiver.get(), &Receiver::onAnswer});
    const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(20);
    while (!receiver->isAnswered && size() < enough && std::chrono::steady_clock::now() < end) {
      runWaitingOnMain();
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
    }
    error = receiver->response.error;
    return receiver->response.success;
  }
  // A missing file has size 0, which is also how the tests recognise a deleted one.
  size_t size() const {
    std::error_code none;  // the client may delete the file at any moment
    const auto bytes = std::filesystem::file_size(path, none);
    return none ? 0 : bytes;
  }
  bool holds(const std::string& file) const { return files::readPath(path) == file; }
  std::string path = files::writableDirectory() + "download.zip", error;
};

TEST_F(Download, ADownloadContinuesWhereTheConnectionBroke) {
  const auto renew = [](FileServer& server) { server.file = version('b'); };
  const auto shorten = [](FileServer& server) { server.file = version('b', 1000); };
  // "most" proves that data was reused. After a cut at 100000 the client asks again from 99999, so
  // one byte comes twice: 100000 + 200001 = kSize + 1. The repeated byte reveals another version
  // where the server ignores conditions: it is "b" instead of "a", so all is loaded anew, 100000 +
  // 200001 + 300000 = kSize * 2 + 1. A server without ranges sends the whole file after the cut,
  // which makes 4/3 of its size. The limits are upper bounds; five breaks, for example, need less
  // than the five extra bytes allowed.
  const struct {
    const char* what;
    FileServer server;
    bool succeeds;
    size_t most;  // bytes that may be sent
  } cases[] = {
      {"a short break", {}, true, kSize + 1},
      {"many breaks", {.cuts = 5}, true, kSize + 5},
      {"known by its date", {.kind = FileServer::Dated}, true, kSize + 1},
      {"made a moment ago", {.kind = FileServer::JustMade}, false, kSize / 3},
      {"nothing tells versions apart", {.kind = FileServer::Unnamed}, false, kSize / 3},
      {"knows no ranges", {.kind = FileServer::NoRanges}, true, kSize * 4 / 3},
      {"knows no ranges, and always cuts", {.kind = FileServer::NoRanges, .cuts = 99}, false, kSize * 2 / 3},
      {"sends piece by piece", {.kind = FileServer::Pieces}, true, kSize + 5},
      {"calls the file shorter than it is", {.calledSize = 5}, true, kSize * 2 + 1},
      {"calls the file longer than it is", {.calledSize = kSize * 2}, true, kSize * 2 + 2},
      {"another version meanwhile", {.afterCut = renew}, true, kSize * 4 / 3},
      {"the same, without conditions", {.kind = FileServer::NoConditions, .afterCut = renew}, true, kSize * 2 + 1},
      {"a short one, without conditions", {.kind = FileServer::NoConditions, .afterCut = shorten}, true, kSize},
      {"a hotel's page", {.inItsPlace = kPage}, true, kSize + 1},
      {"a server that starts anew", {.inItsPlace = "HTTP/1.1 503 No\r\nContent-Length: 2\r\n\r\nno"}, true, kSize + 1},
      {"silence", {.then = WireServer::Dies}, true, kSize * 4 / 3 + 1},
      {"silence in place of the rest", {.inItsPlace = "HTTP/1.1"}, true, kSize + 1},
      {"a server that takes its time", {.computes = 1500}, true, kSize + 1},
  };
  // exchange() returns the old setting, which is put back after the loop, as it applies to all
  // connections.
  const int dead = connections::dead.exchange(1);
  for (const auto& c : cases) {
    SCOPED_TRACE(c.what);
    // A copy, since the server changes its state. It is declared outside the block because the
    // server refers to it and the checks after the block still read it.
    FileServer file = c.server;
    {
      WireServer server([&](const std::string& asked) { return file(asked); });
      EXPECT_EQ(fetch(request(server)), c.succeeds) << error;
    }
    EXPECT_TRUE(c.succeeds ? holds(file.file) : size() == 0) << "a partial file that can't be continued is deleted";
    EXPECT_LE(file.sent, c.most) << testing::PrintToString(file.asked);
    PartialFile::remove(path);
  }
  connections::dead = dead;
}

TEST_F(Download, ADownloadContinuesAfterARestart) {
  for (const bool isNewer : {false, true}) {
    // The server keeps the connection open after the cut, so the client waits for more and the
    // download is still running when it is shut down.
    FileServer file{.then = WireServer::Stays};
    WireServer server([&](const std::string& asked) { return file(asked); });
    EXPECT_FALSE(fetch(request(server), kSize / 3));
    HttpClient::shutdown();
    EXPECT_EQ(size(), kSize / 3);
    if (isNewer) file.file = version('b');
    EXPECT_TRUE(fetch(request(server)));
    EXPECT_TRUE(holds(file.file));
    // The client asks for the rest in both rounds, since it can't know that there is a newer
    // version. The condition that it sends makes the server answer with the whole new file.
    EXPECT_EQ(file.asked, (std::vector<std::string>{"all", "from 99999-"}));
    EXPECT_TRUE(fetch(request(server))) << "a complete file is requested as well, since there may be a newer one";
    // The same version takes 100000 + 200001 bytes, a newer one 100000 + 300000. The last byte
    // belongs to the request for the complete file, which starts at its final byte.
    EXPECT_EQ(file.sent, kSize / 3 + (isNewer ? kSize : kSize * 2 / 3 + 1) + 1);
    PartialFile::remove(path);
  }
}

TEST_F(Download, ALoginPageOfTheNetworkDoesNotReplaceAPartialDownload) {
  // The first response is cut, and the page takes the place of the second.
  FileServer file{.then = WireServer::Stays, .inItsPlace = kPage};
  WireServer server([&](const std::string& asked) { return file(asked); });
  fetch(request(server), kSize / 3);
  HttpClient::shutdown();
  // In the table above a page in the middle of a request did no harm to its success. Here it is
  // the first response after a restart, and the request fails, but the partial file stays and the
  // next request completes it.
  EXPECT_FALSE(fetch(request(server)));
  EXPECT_EQ(size(), kSize / 3);
  EXPECT_TRUE(fetch(request(server)));
  EXPECT_TRUE(holds(file.file));
}

// So many players download a new package at once that frequent attempts would keep the server down.
TEST_F(Download, ADownloadIsRetriedLessAndLessOftenWhileTheServerFails) {
  FileServer file;
  int requests = 0;
  WireServer server([&](const std::string& asked) -> WireServer::Answer {
    // The first request gets a third of the file, and all later ones get an error.
    return ++requests == 1 ? file(asked) : WireServer::Answer{"HTTP/1.1 503 No\r\nContent-Length: 2\r\n\r\nno"};
  });
  EXPECT_FALSE(fetch(request(server)));
  // More than two requests show that it does retry, fewer than seven that the pauses between
  // attempts are long enough. The part received at the start must be left on the disk.
  EXPECT_GT(requests, 2);
  EXPECT_LT(requests, 7);
  EXPECT_EQ(size(), kSize / 3);
}

// The phone is locked for a night.
TEST_F(Download, ADownloadDoesNotFailWhileTheGameIsInTheBackground) {
  FileServer file;
  WireServer server([&](const std::string& asked) {
    return asked.starts_with("GET /time ") ? WireServer::Answer{WireServer::ok("1")} : file(asked);
  });
  HttpRequest wanted = request(server);
  // Shorter than the 4 seconds that are waited below, so a time limit that went on counting in the
  // background would end the request there.
  wanted.readSeconds = 3;
  auto receiver = make<Receiver>(), other = make<Receiver>();
  // Runs the main thread for some seconds, or until the download is answered.
  const auto pass = [&](double seconds) {
    const auto end = std::chrono::steady_clock::now() + std::chrono::duration<double>(seconds);
    while (!receiver->isAnswered && std::chrono::steady_clock::now() < end) {
      runWaitingOnMain();
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
    }
  };
  connections::asleep = true;
  HttpClient::get().send(wanted, {receiver.get(), &Receiver::onAnswer});
  pass(4);
  EXPECT_FALSE(receiver->isAnswered);
  EXPECT_EQ(file.asked.size(), 1u) << "the phone sleeps, too";
  connections::asleep = false;
  // The server answers this request apart from the file, so it isn't counted in "asked".
  HttpRequest first;  // the game's first request after its return
  first.url = server.url("time");
  HttpClient::get().send(first, {other.get(), &Receiver::onAnswer});
  pass(10);
  EXPECT_TRUE(receiver->response.success && holds(file.file));
}

struct Owner : Object {
  // -1 stands for no error, so a test can tell success from failure after isDone.
  int error = -1;
  bool isDone = false;
  void onError(int which) { error = which, isDone = true; }
  void onSuccess() { isDone = true; }
};

// A player who cancels a download on his way to work can continue it in the evening, after a restart.
TEST_F(Download, ACancelledDownloadOfAPackageCanBeContinued) {
  const std::string folder = files::writableDirectory() + "package/";
  std::string picture(kSize, ' ');
  // Fills the picture with pseudo-random bytes, the top 8 bits of each number; the unsigned
  // multiplication wraps around by definition. A uniform picture would shrink to almost nothing in
  // the zip, and the cut after 100000 bytes would not be reached.
  for (unsigned n = 1; char& c : picture) c = static_cast<char>((n = n * 1664525 + 1013904223) >> 24);
  files::makeFolder(folder);
  FileServer file{.then = WireServer::Stays};
  file.file = zipped(folder + "made.zip", {{"plot.png", picture}});
  WireServer server([&](const std::string& asked) { return file(asked); });
  auto owner = make<Owner>();
  const auto updater = [&] {
    auto made = make<PackageUpdater>(
        PackageUpdater::Plan{.package = server.url("story.zip"), .folder = folder, .temporary = "download.zip"});
    made->onError = {owner.get(), &Owner::onError};
    made->onSuccess = {owner.get(), &Owner::onSuccess};
    made->update();
    return made;
  };
  // From here on size() and TearDown() look at the updater's temporary file.
  path = folder + "download.zip";
  const auto wait = [&](auto until) {
    // Waits for up to about 10 seconds (5000 times 2 ms) and then checks the condition once more,
    // so that running out of time fails the test.
    for (int tries = 0; tries < 5000 && !until(); ++tries) {
      runWaitingOnMain();
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
    }
    EXPECT_TRUE(until());
  };
  auto first = updater();
  // The cut has to be reached before cancelling, or there would be nothing to continue.
  wait([&] { return size() == kSize / 3; });
  first->cancel();
  EXPECT_EQ(owner->error, PackageUpdater::Cancelled);
  first = {};
  HttpClient::shutdown();
  *owner = Owner();
  const auto next = updater();
  wait([&] { return owner->isDone; });
  EXPECT_EQ(owner->error, -1);
  // The two downloads together sent the package once, plus the one byte that is repeated to
  // compare versions.
  EXPECT_EQ(file.sent, file.file.size() + 1);
  EXPECT_TRUE(files::readPath(folder + "plot.png") == picture);
  // The temporary file is gone once the package is unpacked.
  EXPECT_EQ(size(), 0u);
  files::removeTree(folder);
  files::setSearchPaths({});
}

TEST_F(Download, ADownloadUsesNoDataOfACancelledRequest) {
  FileServer file{.cuts = 0};
  std::atomic<bool> isAsked = false;
  WireServer server([&](const std::string& asked) {
    // The answer is made from version "a" before the file changes, so the cancelled request is
    // given old data and the one after it gets "b".
    const WireServer::Answer answer = file(asked);
    file.file = version('b');
    // Holds back the first answer alone, so that it is still on its way when the request is
    // cancelled and the next one starts.
    if (!isAsked.exchange(true)) std::this_thread::sleep_for(std::chrono::milliseconds(200));
    return answer;
  });
  auto first = make<Receiver>();
  // The loop below waits until the server has this request. Cancelling earlier could stop it
  // before anything was sent.
  const int number = HttpClient::get().send(request(server), {first.get(), &Receiver::onAnswer});
  while (!isAsked) std::this_thread::yield();
  HttpClient::get().cancel(number);
  EXPECT_TRUE(fetch(request(server)));
  EXPECT_TRUE(holds(version('b')));
  EXPECT_FALSE(first->isAnswered);
}

TEST_F(Download, AllPartsOfADownloadTogetherMustKeepTheSizeLimit) {
  FileServer file{.cuts = 2};
  WireServer server([&](const std::string& asked) { return file(asked); });
  HttpRequest wanted = request(server);
  // Each part is at most 100000 bytes and would pass on its own. The limit is one byte less than
  // the whole file, so it is exceeded by the sum alone.
  wanted.most = kSize - 1;
  EXPECT_FALSE(fetch(wanted));
  EXPECT_EQ(size(), 0u);
  // A file of exactly the permitted size is accepted.
  wanted.most = kSize;
  EXPECT_TRUE(fetch(wanted));
}

TEST_F(Download, ADownloadThatDoesNotFitOnTheDiskIsRefusedAtOnce) {
  WireServer server([](const std::string&) -> WireServer::Answer {
    return {"HTTP/1.1 200 OK\r\nContent-Length: 900000000000000\r\n\r\nx"};
  });
  HttpRequest wanted = request(server);
  // Raised far above the announced length, so that the refusal comes from the space on the disk
  // and not from the size limit.
  wanted.most = 1LL << 60;
  EXPECT_FALSE(fetch(wanted));
  EXPECT_EQ(error, connections::kUnwritten);
}

TEST_F(Download, WithoutANetworkADownloadFailsAtOnceAndKeepsItsPartialFile) {
  FileServer file{.then = WireServer::Stays};
  // Declared outside the block, because the request is used again after the server is gone. Its
  // address then has nobody listening.
  HttpRequest wanted;
  {
    WireServer server([&](const std::string& asked) { return file(asked); });
    wanted = request(server);
    fetch(wanted, kSize / 3);
    HttpClient::shutdown();
  }
  const auto before = std::chrono::steady_clock::now();
  EXPECT_FALSE(fetch(wanted));
  // A missing network must be reported quickly instead of being retried with growing pauses, as is
  // done for a failing server.
  EXPECT_LT(std::chrono::steady_clock::now() - before, std::chrono::seconds(3));
  EXPECT_EQ(size(), kSize / 3);
}

}  // namespace
