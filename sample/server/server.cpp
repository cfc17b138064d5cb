#include "sample/server/server.h"

#include <httplib.h>

#include <atomic>
#include <condition_variable>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <future>
#include <mutex>
#include <thread>

#include "engine/base/clock.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/mainthread.h"
#include "sample/server/answers.h"
#include "sample/server/envelope.h"

namespace sample {
namespace {

Json::Value plainAnswer(int code, const std::string& message) {
  Json::Value answer;
  answer["code"] = code;
  answer["msg"] = message;
  answer["data"] = Json::Value{Json::objectValue};
  return answer;
}

}  // namespace

class Server::Body {
 public:
  explicit Body(const Options& options) : options_(options) {
    if (!listenAt(options.port) && !listenAt(0)) {
      std::fflush(stdout);
      std::fputs("The sample server cannot listen: 127.0.0.1 has no free port.\n", stderr);
      std::_Exit(1);  // the program cannot end normally without a server
    }
    answers_ = std::make_unique<Answers>(options.world, address(), options.clubs,
                                         [this](const Json::Value& login) { return reckon(login); });
    thread_ = std::thread([this] { http_->listen_after_bind(); });
    while (!http_->is_running()) std::this_thread::sleep_for(std::chrono::milliseconds(1));
  }

  ~Body() {
    ending_ = true;
    release();
    http_->stop();
    closeConnections();
    if (thread_.joinable()) thread_.join();
  }

  // Returns whether the port was free; 0 takes any. The library lets each server object try only once, so this makes a
  // new one.
  bool listenAt(int port) {
    http_ = std::make_unique<httplib::Server>();
    // Connections stay open, as with real servers. Each needs a thread, and the game can have ten open requests.
    http_->set_keep_alive_max_count(1000);
    http_->set_keep_alive_timeout(60);
    http_->new_task_queue = [] { return new httplib::ThreadPool(24); };
    http_->set_tcp_nodelay(true);
    http_->Post(".*", [this](const httplib::Request& q, httplib::Response& a) { post(q, a); });
    http_->Get(".*", [this](const httplib::Request& q, httplib::Response& a) { get(q, a); });
    // By default the library would let two servers use the same port.
    http_->set_socket_options([](socket_t socket) {
      const int yes = 1;
      setsockopt(socket, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
    });
    if (port == 0)
      port_ = std::max(0, http_->bind_to_any_port("127.0.0.1"));
    else
      port_ = http_->bind_to_port("127.0.0.1", port) ? port : 0;
    return port_ > 0;
  }

  std::string address() const { return formatted("http://127.0.0.1:%d/", port_); }

  // The library does not give access to its connections, so they are found among the program's sockets by their port.
  void closeConnections(int client = 0) const {  // port of one client, or 0 for all
    std::error_code none;
    for (const auto& file : std::filesystem::directory_iterator("/proc/self/fd", none)) {
      const int socket = toInt(file.path().filename().string());
      sockaddr_in here{}, there{};
      socklen_t size = sizeof here, sizeThere = sizeof there;
      if (getsockname(socket, reinterpret_cast<sockaddr*>(&here), &size) == 0 && here.sin_family == AF_INET &&
          ntohs(here.sin_port) == port_ && getpeername(socket, reinterpret_cast<sockaddr*>(&there), &sizeThere) == 0 &&
          (client == 0 || ntohs(there.sin_port) == client))
        shutdown(socket, SHUT_RDWR);
    }
  }

  void release() {
    const std::lock_guard lock(mutex_);
    ++released_;
    wake_.notify_all();
  }

  // Calculates powers with the game's formulas, which must run on the game's thread.
  Json::Value reckon(const Json::Value& login) {
    if (!options_.gameRuns || std::this_thread::get_id() == gameThread_) return reckonPowers(login);
    const auto powers = std::make_shared<std::promise<Json::Value>>();
    std::future<Json::Value> result = powers->get_future();
    runOnMain([powers, login] {
      if (powers.use_count() > 1) powers->set_value(reckonPowers(login));
    });
    while (result.wait_for(std::chrono::milliseconds(1)) != std::future_status::ready)
      if (ending_) return {};
    return result.get();
  }

  // Locks the making of responses. Another thread may have the lock and wait for the game's thread, so that one handles
  // what is waiting for it until the lock is free.
  std::unique_lock<std::mutex> holdAnswers() {
    std::unique_lock lock(answering_, std::defer_lock);
    if (!options_.gameRuns || std::this_thread::get_id() != gameThread_)
      lock.lock();
    else
      while (!lock.try_lock()) runWaitingOnMain();
    return lock;
  }

  void post(const httplib::Request& request, httplib::Response& response) {
    const std::string name = nameOfAnswer(request.target);
    const Envelope envelope = openEnvelope(request.body, options_.signingKeys);
    const Trouble trouble = note({name, envelope.data, envelope.fault}, response);
    if (isAnswered(trouble)) return;
    Json::Value answer;
    if (!envelope.fault.empty()) {
      logWarn("sample server: %s refused: %s", name, envelope.fault);
      answer = plainAnswer(400, "refused: " + envelope.fault);
    } else {
      const auto lock = holdAnswers();
      answer = answers_->ask(name, envelope.data);
    }
    if (trouble == Trouble::Lost) closeConnections(request.remote_port);
    response.set_content(compactJson(answer), "application/json");
  }

  void get(const httplib::Request& request, httplib::Response& response) {
    std::string name = nameOfAnswer(request.target);
    const Trouble trouble = note({name, {}, ""}, response);
    if (isAnswered(trouble)) return;
    if (trouble == Trouble::Lost) return closeConnections(request.remote_port);
    if (const auto lock = holdAnswers(); answers_->has(name))
      return response.set_content(compactJson(answers_->ask(name, parametersOf(request.target))), "application/json");
    // Reviewers of an app store get the same packages, from an address without a version.
    if (const size_t audit = name.find("/audit/"); audit != std::string::npos) {
      const std::string place = options_.world + "/serve/" + name.substr(0, audit) + "/android/";
      name.replace(audit, 7, "/android/" + files::readPath(place + "version").value_or("") + "/");
    }
    const auto bytes =
        name.find("..") == std::string::npos ? files::readPath(options_.world + "/serve/" + name) : std::nullopt;
    if (bytes) bind(request, *bytes, response);
    if (bytes && options_.showsProgress && name.ends_with("story.zip"))
      sendSlowly(*bytes, response);
    else if (bytes)
      response.set_content(*bytes, "application/octet-stream");
    else
      response.status = 404;
  }

  // Lets a client continue a download if the file is still the same. The library supports ranges, but not this
  // condition.
  static void bind(const httplib::Request& request, const std::string& bytes, httplib::Response& response) {
    const std::string tag = formatted("\"%s\"", std::to_string(std::hash<std::string>()(bytes)));
    response.set_header("ETag", tag);
    if (request.has_header("If-Range") && request.get_header_value("If-Range") != tag)
      const_cast<httplib::Request&>(request).ranges.clear();
  }

  // Sends the file within three seconds of the game's time, so that the progress can be seen.
  void sendSlowly(const std::string& bytes, httplib::Response& response) const {
    constexpr size_t kPieces = 30;
    constexpr long long kMilliseconds = 100;  // for each piece
    const auto provide = [this, bytes, next = wallClock::milliseconds()](size_t at, size_t,
                                                                         httplib::DataSink& sink) mutable {
      for (next += kMilliseconds; wallClock::milliseconds() < next;) {
        if (ending_) return false;
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
      }
      return sink.write(bytes.data() + at, std::min(bytes.size() - at, bytes.size() / kPieces + 1));
    };
    response.set_content_provider(bytes.size(), "application/octet-stream", provide);
  }

  static bool isAnswered(Trouble trouble) { return trouble == Trouble::Error || trouble == Trouble::CutOff; }

  // Records the request, and causes the trouble that a test has ordered for it.
  Trouble note(const Request& request, httplib::Response& response) {
    std::unique_lock lock(mutex_);
    requests_.push_back(request);
    Trouble trouble = Trouble::None;
    for (const std::string& name : {request.name, std::string()})
      if (const auto found = troubles_.find(name); found != troubles_.end() && trouble == Trouble::None) {
        trouble = found->second;
        troubles_.erase(found);
      }
    if (trouble == Trouble::Hang) {
      const int before = released_;
      wake_.wait(lock, [&] { return ending_ || released_ != before; });
    } else if (trouble == Trouble::Error) {
      response.status = 500;
      response.set_content("<html>Internal Server Error</html>", "text/html");
    } else if (trouble == Trouble::CutOff) {
      response.set_content_provider(1000, "application/json", [](size_t at, size_t, httplib::DataSink& sink) {
        return at == 0 && sink.write("{\"code\":2", 9);
      });
    }
    return trouble;
  }

  const Options options_;
  int port_ = 0;
  std::unique_ptr<httplib::Server> http_;
  std::thread thread_;
  const std::thread::id gameThread_ = std::this_thread::get_id();
  std::mutex answering_;
  std::unique_ptr<Answers> answers_;
  mutable std::mutex mutex_;  // for the members below
  std::condition_variable wake_;
  std::atomic<bool> ending_ = false;
  int released_ = 0;
  std::map<std::string, Trouble> troubles_;
  std::vector<Request> requests_;
};

Server::Server(const Options& options) : body_(std::make_unique<Body>(options)) {}
Server::~Server() = default;

int Server::port() const { return body_->port_; }
std::string Server::address() const { return body_->address(); }

void Server::answer(const std::string& name, const Json::Value& answer) {
  const auto lock = body_->holdAnswers();
  body_->answers_->set(name, answer);
}

void Server::trouble(const std::string& name, Trouble next) {
  const std::lock_guard lock(body_->mutex_);
  body_->troubles_[name] = next;
}

void Server::release() { body_->release(); }

std::vector<Server::Request> Server::requests() const {
  const std::lock_guard lock(body_->mutex_);
  return body_->requests_;
}

std::vector<Server::Request> Server::requests(const std::string& name) const {
  std::vector<Request> found = requests();
  std::erase_if(found, [&](const Request& request) { return request.name != name; });
  return found;
}

Json::Value Server::run(const std::string& lua, Account account) {
  const auto lock = body_->holdAnswers();
  body_->answers_->choose(account);
  const Json::Value result = body_->answers_->run(lua);
  body_->answers_->choose(Account::ByServer);
  return result;
}

}  // namespace sample
