/*
 * Runs HttpClient against servers on this machine: WireServer, which sends raw bytes or breaks off
 * as a test demands, and httplib servers. A test hands send() a request together with an Asker,
 * whose callback stores the response. Callbacks run while Asker::wait() lets the main thread do
 * its waiting work, so a test must wait before it looks at the answers. The limits in connections
 * are shared by the whole program, so tests that change them set them back at the end.
 */
#include <gtest/gtest.h>
#include <httplib.h>

#include <chrono>
#include <cstdlib>
#include <mutex>

#include "engine/base/files.h"
#include "engine/base/mainthread.h"
#include "engine/base/text.h"
#include "engine/net/connections.h"
#include "engine/net/httpclient.h"
#include "tests/support/wire_server.h"

namespace {

struct Asker : Object {
  std::vector<HttpResponse> answers;
  bool closes = false;
  void onAnswer(const HttpResponse& response) {
    answers.push_back(response);
    if (closes) HttpClient::shutdown();
  }
  // Runs the callbacks until "count" responses have arrived, or the time is over. Returns whether there are exactly so
  // many.
  bool wait(size_t count, double seconds = 5) {
    const auto end = std::chrono::steady_clock::now() + std::chrono::duration<double>(seconds);
    while (answers.size() < count && std::chrono::steady_clock::now() < end) {
      runWaitingOnMain();
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
    }
    // More responses than expected also give false: if one run of the main thread delivers five
    // while four are awaited, the loop ends, but the comparison fails.
    return answers.size() == count;
  }
};

HttpRequest get(const std::string& url) {
  HttpRequest request;
  request.url = url;
  request.readSeconds = 0.3;
  return request;
}

TEST(HttpClient, OnlyACompleteResponseWithAGoodStatusIsASuccess) {
  WireServer server([](const std::string& request) -> WireServer::Answer {
    const auto asks = [&](const char* path) { return request.find(path) != std::string::npos; };
    if (asks("/good")) return {WireServer::ok(request.substr(0, 4) + "好")};
    if (asks("/missing")) return {"HTTP/1.1 404 Not Found\r\nContent-Length: 2\r\n\r\nno"};
    // Only 7 of the announced 500 bytes come before the connection closes. The status line has
    // arrived, hence status 200 without success.
    if (asks("/cut")) return {"HTTP/1.1 200 OK\r\nContent-Length: 500\r\n\r\n{\"code\"", WireServer::Closes};
    if (asks("/silent")) return {};
    // The same 7 bytes, but the rest simply never comes, so the time limit of 0.3 seconds has to
    // end the request.
    if (asks("/stops")) return {"HTTP/1.1 200 OK\r\nContent-Length: 500\r\n\r\n{\"code\""};
    return {"nonsense"};
  });
  // Status 0 means that no valid status line came: nobody answered, the answer was nonsense or the
  // address can't be requested, as with the file address.
  const struct {
    std::string url;
    bool success;
    int status;
  } cases[] = {{server.url("good"), true, 200},   {server.url("missing"), false, 404},
               {server.url("cut"), false, 200},   {server.url("silent"), false, 0},
               {server.url("stops"), false, 200}, {server.url("other"), false, 0},
               {"http://127.0.0.1:1/", false, 0}, {"", false, 0},
               {"not an address", false, 0},      {"file:///etc/hostname", false, 0}};
  for (auto& c : cases) {
    SCOPED_TRACE(c.url);
    auto asker = make<Asker>();
    const int number = HttpClient::get().send(get(c.url), {asker.get(), &Asker::onAnswer});
    ASSERT_TRUE(asker->wait(1));
    const HttpResponse& answer = asker->answers[0];
    EXPECT_EQ(answer.request, number);
    EXPECT_EQ(answer.success, c.success);
    EXPECT_EQ(answer.status, c.status);
    EXPECT_EQ(answer.error.empty(), c.success);
    if (c.url.empty()) EXPECT_TRUE(answer.error.starts_with(connections::kUnsent));
    EXPECT_EQ(answer.body == "GET 好", c.success);
  }
}

TEST(HttpClient, AResponseThatIsTooLargeFails) {
  WireServer server([](const std::string& request) -> WireServer::Answer {
    // 1 << 20 is 1 MiB and must pass, 2 << 20 is 2 MiB and must fail. So the limit of a request
    // that sets none lies between them, for a body in memory as well as for a file.
    return {WireServer::ok(std::string(request.find("/much") == std::string::npos ? 1 << 20 : 2 << 20, '0'))};
  });
  for (const char* file : {"", "taken.bin"})
    for (const bool much : {false, true}) {
      auto asker = make<Asker>();
      HttpRequest request = get(server.url(much ? "much" : "little"));
      request.readSeconds = 5;  // large responses take longer
      if (*file) request.file = files::writableDirectory() + file;
      HttpClient::get().send(std::move(request), {asker.get(), &Asker::onAnswer});
      ASSERT_TRUE(asker->wait(1));
      EXPECT_EQ(asker->answers[0].success, !much) << file;
    }
}

TEST(HttpClient, ADownloadFailsIfItsFileCannotBeCreated) {
  // The body is empty, so there is nothing whose writing could fail. The missing folder has to be
  // noticed anyway, while an empty file counts as a success.
  WireServer server([](const std::string&) -> WireServer::Answer { return {WireServer::ok("")}; });
  const std::string folder = files::writableDirectory();
  for (const bool there : {false, true}) {
    auto asker = make<Asker>();
    HttpRequest request = get(server.url());
    request.file = folder + (there ? "empty.bin" : "nowhere/empty.bin");
    HttpClient::get().send(std::move(request), {asker.get(), &Asker::onAnswer});
    ASSERT_TRUE(asker->wait(1));
    EXPECT_EQ(asker->answers[0].success, there);
  }
}

TEST(HttpClient, PostsTheBodyWithItsHeaders) {
  std::string seen;
  WireServer server([&](const std::string& request) -> WireServer::Answer {
    seen = request;
    return {WireServer::ok("{}")};
  });
  HttpRequest request = get(server.url());
  request.post = true;
  // The text beyond ASCII and the final line break must arrive byte for byte. The check with
  // ends_with also fails if anything follows the body.
  request.body = "{\"data\":\"衬衫\"}\n";
  request.headers = {"X-Test: 1"};
  auto asker = make<Asker>();
  HttpClient::get().send(request, {asker.get(), &Asker::onAnswer});
  ASSERT_TRUE(asker->wait(1));
  EXPECT_TRUE(seen.starts_with("POST / "));
  EXPECT_NE(seen.find("X-Test: 1\r\n"), std::string::npos);
  EXPECT_TRUE(seen.ends_with("\r\n\r\n" + request.body));
}

TEST(HttpClient, APostIsSentOnlyOnceEvenIfItsConnectionBreaks) {
  std::vector<std::string> asked;
  const auto bodyOf = [](const std::string& request) { return request.substr(request.find("\r\n\r\n") + 4); };
  WireServer server([&](const std::string& request) -> WireServer::Answer {
    asked.push_back(request.substr(0, 5) + bodyOf(request));
    // A lost request that is repeated as a GET gets a good answer too, so it would show up as a
    // wrong success.
    if (request.starts_with("GET") || request.find("/lost") == std::string::npos) return {WireServer::ok("done")};
    // The connection closes after the request without a byte of response. On a connection that was
    // used before, this looks as if the server had closed it while it was idle, a case in which
    // HTTP clients commonly send again. A repeated POST could pay twice.
    return {"", WireServer::Closes};
  });
  const auto succeeds = [&](const std::string& path, const std::string& body) {
    HttpRequest request = get(server.url(path));
    request.readSeconds = 5;
    request.post = true;
    request.body = body;
    auto asker = make<Asker>();
    HttpClient::get().send(request, {asker.get(), &Asker::onAnswer});
    return asker->wait(1) && asker->answers[0].success;
  };
  for (const std::string& body : {std::string("pay"), std::string(), std::string(1 << 20, 'x')}) {
    SCOPED_TRACE(body.size());
    asked.clear();
    EXPECT_TRUE(succeeds("", "look"));
    // Counted after the first request, which may need a new connection because the lost request of
    // the previous round has broken the old one. The next two must not raise the number, so the
    // lost request also starts with a used connection at hand.
    const int before = server.connections();
    for (int i = 0; i < 2; ++i) EXPECT_TRUE(succeeds("", "look"));
    EXPECT_EQ(server.connections(), before) << "an open connection serves the next request";
    EXPECT_FALSE(succeeds("lost", body));
    EXPECT_EQ(asked, (std::vector<std::string>{"POST look", "POST look", "POST look", "POST " + body}));
  }
}

TEST(HttpClient, IdleAndDeadConnectionsAreNotUsedAgain) {
  WireServer server([](const std::string& request) -> WireServer::Answer {
    const auto asks = [&](const char* path) { return request.find(path) != std::string::npos; };
    return {asks("/unanswered") ? "" : WireServer::ok(""), asks("/good") ? WireServer::Stays : WireServer::Dies};
  });
  const int dead = connections::dead.exchange(1), rest = connections::rest;
  const auto ask = [&](const std::string& path) {
    HttpRequest request = get(server.url(path));
    request.post = true;
    request.body = "x";
    // Far more than the 10 seconds of wait(), so the limit in connections::dead has to end the
    // unanswered request.
    request.readSeconds = 60;
    auto asker = make<Asker>();
    HttpClient::get().send(request, {asker.get(), &Asker::onAnswer});
    EXPECT_TRUE(asker->wait(1, 10)) << "the request fails at once if the network has gone";
    return !asker->answers.empty() && asker->answers[0].success;
  };
  // The connection of the failed request is not used again, so the next request succeeds on a new
  // one. That one dies after its response but has hardly been idle, so the following POST is sent
  // into it and fails. After this failure a new connection is opened again.
  EXPECT_FALSE(ask("unanswered"));
  EXPECT_TRUE(ask("last"));
  EXPECT_FALSE(ask("good"));
  EXPECT_TRUE(ask("last"));
  // The last connection is dead as well. Idle for 1.1 seconds with a limit of 0, it must not be
  // taken, so "good" now succeeds where it failed above.
  std::this_thread::sleep_for(std::chrono::milliseconds(1100));
  connections::rest = 0;
  EXPECT_TRUE(ask("good"));
  connections::dead = dead;
  connections::rest = rest;
}

// A server closes connections that were idle for too long. For the server this time also includes the way of its last
// response and of the next request.
TEST(HttpClient, TheTravelTimeOfRequestsCountsAsIdleTimeOfTheConnection) {
  std::atomic<int> way = 0;  // milliseconds
  WireServer server([&](const std::string&) -> WireServer::Answer {
    std::this_thread::sleep_for(std::chrono::milliseconds(way));
    return {WireServer::ok("")};
  });
  HttpClient::shutdown();  // forgets what earlier tests have measured
  const int rest = connections::rest.exchange(2);
  const auto connectionsAfter = [&](int pause) {
    std::this_thread::sleep_for(std::chrono::milliseconds(pause));
    HttpRequest request = get(server.url());
    request.readSeconds = 5;
    request.post = true;
    request.body = "x";
    auto asker = make<Asker>();
    HttpClient::get().send(request, {asker.get(), &Asker::onAnswer});
    EXPECT_TRUE(asker->wait(1));
    return server.connections();
  };
  EXPECT_EQ(connectionsAfter(0), 1);
  EXPECT_EQ(connectionsAfter(700), 1);
  // The limit is 2 seconds, so a pause of 0.7 seconds alone keeps the connection. Once a request
  // has taken 1.4 seconds, the same pause counts as 0.7 + 1.4 = 2.1 seconds, and a second
  // connection is opened.
  way = 1400;
  EXPECT_EQ(connectionsAfter(0), 1);
  EXPECT_EQ(connectionsAfter(700), 2);
  connections::rest = rest;
}

TEST(HttpClient, ASlowResponseStillArrivesAfterAShortLossOfTheNetwork) {
  if (std::getenv("EMULATED")) GTEST_SKIP() << "an emulator can't bring the network back";
  WireServer server([](const std::string&) -> WireServer::Answer { return {WireServer::ok(""), WireServer::Dozes}; });
  // The request has to outlast the loss with this limit. Its readSeconds can't be what ends it,
  // since the test waits for 10 seconds at most.
  const int dead = connections::dead.exchange(4);
  HttpRequest request = get(server.url());
  request.readSeconds = 60;
  auto asker = make<Asker>();
  HttpClient::get().send(request, {asker.get(), &Asker::onAnswer});
  EXPECT_TRUE(asker->wait(1, 10) && asker->answers[0].success);
  connections::dead = dead;
}

// The first request takes the server the longest time.
TEST(HttpClient, RequestsThatAreSentOneByOneReachTheServerInTheirOrder) {
  constexpr int kRequests = 8;
  connections::oneByOne = true;
  httplib::Server server;
  std::mutex guard;
  std::vector<std::string> handled, sent;
  server.Get(".*", [&](const httplib::Request& request, httplib::Response&) {
    // Request 0 takes 3 * 8 = 24 ms and request 7 only 3 ms, so requests that were under way
    // together would finish in a different order.
    std::this_thread::sleep_for(std::chrono::milliseconds(3 * (kRequests - toInt(request.path.substr(1)))));
    const std::lock_guard lock(guard);
    handled.push_back(request.path);
  });
  const int port = server.bind_to_any_port("127.0.0.1");
  std::thread listening([&] { server.listen_after_bind(); });
  auto asker = make<Asker>();
  for (int i = 0; i < kRequests; ++i) {
    sent.push_back(formatted("/%d", i));
    HttpRequest request = get(formatted("http://127.0.0.1:%d/%d", port, i));
    request.readSeconds = 5;
    if (i % 4 == 2) request.file = files::writableDirectory() + "ordered.bin";
    HttpClient::get().send(request, {asker.get(), &Asker::onAnswer});
  }
  EXPECT_EQ(HttpClient::get().openRequests(), static_cast<size_t>(kRequests));
  EXPECT_TRUE(asker->wait(kRequests));
  EXPECT_EQ(HttpClient::get().openRequests(), 0u);
  EXPECT_EQ(handled, sent);
  connections::oneByOne = false;
  HttpClient::shutdown();  // closes the connections, for which the server would wait
  server.stop();
  listening.join();
}

TEST(HttpClient, OnlyAServerWithATrustedCertificateIsAccepted) {
  const std::string own = files::writableDirectory() + "server.pem", key = files::writableDirectory() + "server.key";
  const std::string command =
      "openssl req -x509 -newkey rsa:2048 -nodes -days 2 -subj /CN=127.0.0.1 -addext "
      "subjectAltName=IP:127.0.0.1 -keyout " +
      key + " -out " + own + " 2>/dev/null";
  ASSERT_EQ(std::system(command.c_str()), 0);
  httplib::SSLServer server(own.c_str(), key.c_str());
  server.Get("/",
             [](const httplib::Request&, httplib::Response& response) { response.set_content("safe", "text/plain"); });
  const int port = server.bind_to_any_port("127.0.0.1");
  std::thread listening([&] { server.listen_after_bind(); });
  for (const bool known : {false, true}) {
    HttpClient::shutdown();
    connections::certificates = known ? own : "";
    auto asker = make<Asker>();
    HttpRequest request = get("https://127.0.0.1:" + std::to_string(port) + "/");
    request.readSeconds = 5;
    HttpClient::get().send(request, {asker.get(), &Asker::onAnswer});
    EXPECT_TRUE(asker->wait(1) && asker->answers[0].body == (known ? "safe" : "")) << known;
  }
  HttpClient::shutdown();
  connections::certificates = "";
  server.stop();
  listening.join();
}

TEST(HttpClient, ARedirectIsFollowedForAGetButNotForAPost) {
  std::vector<std::string> asked;
  WireServer server([&](const std::string& request) -> WireServer::Answer {
    asked.push_back(request.substr(0, request.find(" HTTP")));
    if (request.find("/other") != std::string::npos) return {WireServer::ok("there")};
    // Status 307 asks for the same method and body at the new address. A POST that followed it
    // would appear in the list as "POST /other".
    return {"HTTP/1.1 307 Elsewhere\r\nLocation: /other\r\nContent-Length: 0\r\n\r\n"};
  });
  for (const bool post : {false, true}) {
    HttpRequest request = get(server.url());
    request.post = post;
    auto asker = make<Asker>();
    HttpClient::get().send(request, {asker.get(), &Asker::onAnswer});
    ASSERT_TRUE(asker->wait(1));
    EXPECT_EQ(asker->answers[0].success, !post);
  }
  EXPECT_EQ(asked, (std::vector<std::string>{"GET /", "GET /other", "POST /"}));
}

TEST(HttpClient, RequestsCanBeCancelledAndTheClientShutDownAtAnyTime) {
  WireServer server([](const std::string&) -> WireServer::Answer { return {WireServer::ok("x")}; });
  for (int round = 0; round < 8; ++round) {
    auto asker = make<Asker>(), gone = make<Asker>();
    for (int i = 0; i < 8; ++i) {
      const int number = HttpClient::get().send(get(server.url()), {asker.get(), &Asker::onAnswer});
      HttpClient::get().send(get(server.url()), {gone.get(), &Asker::onAnswer});
      // This leaves the requests 0, 2, 4 and 6, hence the 4 responses awaited below. A response
      // that came in before cancel() must not be delivered either.
      if (i % 2) HttpClient::get().cancel(number);
    }
    // Destroys the receiver of eight requests that may still be open. Their callbacks must not
    // reach it.
    gone = {};
    asker->closes = round % 2;
    // Rounds 0 and 4 shut down at once and get no response, rounds 2 and 6 get all four. In the
    // odd rounds the first callback shuts the client down and must remain the only one. The next
    // round shows that get() works again afterwards.
    if (round % 4 == 0) {
      HttpClient::shutdown();
      runWaitingOnMain();
      EXPECT_TRUE(asker->answers.empty());
    } else {
      EXPECT_TRUE(asker->wait(asker->closes ? 1 : 4));
      EXPECT_FALSE(asker->wait(100, 0.02));
    }
  }
}

}  // namespace
