#include "engine/net/httpclient.h"

#include <curl/curl.h>
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <sys/socket.h>

#include <algorithm>
#include <chrono>
#include <deque>
#include <map>
#include <memory>
#include <mutex>
#include <thread>
#include <unordered_map>

#include "engine/base/mainthread.h"
#include "engine/net/connections.h"
#include "engine/net/partialfile.h"

namespace {

using Clock = std::chrono::steady_clock;

// How often the download of a file can start over, because the server has another version of it, or can't send parts of
// files.
constexpr int kMostRestarts = 2;
// Seconds before the rest of a file is requested again. They double with each attempt that brings nothing.
constexpr double kPause = 0.5;
constexpr int kMostDoublings = 4;

struct Transfer {
  int number;
  HttpRequest request;
  std::shared_ptr<HttpResponse> response = std::make_shared<HttpResponse>();
  CURL* easy = nullptr;
  curl_slist* headers = nullptr;
  size_t given = 0;  // bytes of the request's body that were handed to curl
  curl_off_t moved = -1;
  double silence = 0;  // seconds since the last byte was sent or received

  std::unique_ptr<PartialFile> file;
  const char* fault = nullptr;                // why the rest of the file cannot be accepted
  bool isAccepted = false, isMisfit = false;  // about the current response
  bool hasBegun = false;                      // whether any response has brought bytes of the file
  int restarts = 0;
  int tries = 0;      // attempts since the last byte
  double tried = 0;   // value of "silence" at the last attempt
  double pause = -1;  // seconds until the next attempt; below 0: a request is under way
  int percent = -1;

  ~Transfer() {
    curl_easy_cleanup(easy);
    curl_slist_free_all(headers);
  }
};

bool isGood(long status) { return status >= 200 && status < 300; }

long statusOf(CURL* easy) {
  long status = 0;
  curl_easy_getinfo(easy, CURLINFO_RESPONSE_CODE, &status);
  return status;
}

// Returns whether the response has the file, and is no error page or login page of a café's or hotel's network.
bool bringsFile(CURL* easy) {
  const char* kind = nullptr;
  curl_easy_getinfo(easy, CURLINFO_CONTENT_TYPE, &kind);
  return isGood(statusOf(easy)) && !(kind && curl_strnequal(kind, "text/html", 9));
}

std::string headerOf(CURL* easy, const char* name) {
  curl_header* header = nullptr;
  return curl_easy_header(easy, name, 0, CURLH_HEADER, -1, &header) == CURLHE_OK ? header->value : "";
}

// Checks the headers of a response, once for each. Returns false if its content cannot be written to the file.
bool accept(Transfer& transfer) {
  if (std::exchange(transfer.isAccepted, true)) return true;
  PartialFile::Head head;
  curl_off_t size = -1;
  curl_easy_getinfo(transfer.easy, CURLINFO_CONTENT_LENGTH_DOWNLOAD_T, &size);
  head.status = static_cast<int>(statusOf(transfer.easy));
  head.size = size;
  head.tag = headerOf(transfer.easy, "ETag");
  head.modified = headerOf(transfer.easy, "Last-Modified");
  head.date = headerOf(transfer.easy, "Date");
  head.range = headerOf(transfer.easy, "Content-Range");
  const long long before = transfer.file->size();
  transfer.isMisfit = !transfer.file->accept(head);
  transfer.restarts += transfer.file->size() < before;
  if (!transfer.isMisfit && !transfer.file->hasRoom()) transfer.fault = connections::kUnwritten;
  return !transfer.isMisfit && !transfer.fault;
}

size_t onFileBytes(char* bytes, size_t size, size_t count, void* to) {
  auto* transfer = static_cast<Transfer*>(to);
  if (!bringsFile(transfer->easy)) return size * count;
  if (!accept(*transfer)) return 0;  // returning 0 ends the transfer
  transfer->hasBegun = true;
  const bool isWritten = transfer->file->write(bytes, size * count);
  if (isWritten && transfer->file->size() <= transfer->request.most) return size * count;
  transfer->fault = isWritten ? "the file is larger than expected" : connections::kUnwritten;
  PartialFile::remove(transfer->request.file);
  return 0;
}

size_t onBytes(char* bytes, size_t size, size_t count, void* to) {
  auto* transfer = static_cast<Transfer*>(to);
  std::string& body = transfer->response->body;
  if (static_cast<long long>(body.size() + size * count) > transfer->request.most) return 0;
  body.append(bytes, size * count);
  return size * count;
}

size_t onBody(char* to, size_t size, size_t count, void* from) {
  auto* transfer = static_cast<Transfer*>(from);
  const size_t given = transfer->request.body.copy(to, size * count, transfer->given);
  transfer->given += given;
  return given;
}

// A server may take long to respond, but its machine acknowledges each packet at once. If it does not, the network is
// gone, and the request fails early. The machine is asked several times, since any single packet may be lost. Downloads
// of files wait longer.
int onSocket(void* from, curl_socket_t socket, curlsocktype) {
  const auto& request = static_cast<Transfer*>(from)->request;
  const int dead = request.file.empty() ? int(connections::dead) : static_cast<int>(request.readSeconds);
  const int yes = 1, milliseconds = dead * 1000;
  const int pause = std::max(1, dead / 4);  // seconds between checks of a silent connection
  setsockopt(socket, IPPROTO_TCP, TCP_USER_TIMEOUT, &milliseconds, sizeof milliseconds);
  setsockopt(socket, IPPROTO_TCP, TCP_KEEPIDLE, &pause, sizeof pause);
  setsockopt(socket, IPPROTO_TCP, TCP_KEEPINTVL, &pause, sizeof pause);
  setsockopt(socket, SOL_SOCKET, SO_KEEPALIVE, &yes, sizeof yes);
  return CURL_SOCKOPT_OK;
}

class CurlClient : public HttpClient {
 public:
  CurlClient() {
    curl_global_init(CURL_GLOBAL_DEFAULT);
    multi_ = curl_multi_init();
    thread_ = std::thread([this] { work(); });
  }

  ~CurlClient() override {
    {
      std::lock_guard lock(guard_);
      over_ = true;
    }
    curl_multi_wakeup(multi_);
    thread_.join();
    curl_multi_cleanup(multi_);
  }

  int send(HttpRequest request, Done done) override {
    const int number = ++last_;
    (*waiting_)[number] = {std::move(done), std::exchange(request.progress, {})};
    auto transfer = std::make_unique<Transfer>();
    transfer->number = number;
    transfer->request = std::move(request);
    {
      std::lock_guard lock(guard_);
      sent_.push_back(std::move(transfer));
    }
    curl_multi_wakeup(multi_);
    return number;
  }

  void cancel(int request) override {
    if (!waiting_->erase(request)) return;
    {
      std::lock_guard lock(guard_);
      cancelled_.push_back(request);
    }
    curl_multi_wakeup(multi_);
  }

  size_t openRequests() const override { return waiting_->size(); }

 private:
  struct Wanted {
    Done done;
    Call<int> progress;
  };
  using Waiting = std::unordered_map<int, Wanted>;

  void work() {
    while (takeOrders()) {
      int running = 0;
      curl_multi_perform(multi_, &running);
      int left = 0;
      while (CURLMsg* message = curl_multi_info_read(multi_, &left))
        if (message->msg == CURLMSG_DONE) {
          Transfer* transfer = nullptr;
          curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &transfer);
          const CURLcode result = message->data.result;
          if (!transfer->file || !goesOn(*transfer, result))
            answer(*transfer, result == CURLE_OK ? "" : curl_easy_strerror(result));
        }
      watch();
      startNext();
      curl_multi_poll(multi_, nullptr, 0, running_.empty() ? 60000 : connections::asleep ? 5000 : 100, nullptr);
    }
    for (auto& [number, transfer] : running_) curl_multi_remove_handle(multi_, transfer->easy);
    running_.clear();
  }

  bool takeOrders() {
    std::vector<int> cancelled;
    {
      std::lock_guard lock(guard_);
      if (over_) return false;
      std::ranges::move(sent_, std::back_inserter(next_));
      sent_.clear();
      cancelled.swap(cancelled_);
    }
    for (int number : cancelled) {  // first, since the next request may be for the same file
      drop(number);
      std::erase_if(next_, [&](const auto& transfer) { return transfer->number == number; });
    }
    startNext();
    return true;
  }

  void startNext() {
    for (; !next_.empty() && !(connections::oneByOne && !running_.empty()); next_.pop_front())
      start(std::move(next_.front()));
  }

  void start(std::unique_ptr<Transfer> transfer) {
    const HttpRequest& request = transfer->request;
    if (!request.file.empty()) transfer->file = std::make_unique<PartialFile>(request.file, request.url);
    CURL* easy = transfer->easy = curl_easy_init();
    curl_easy_setopt(easy, CURLOPT_PRIVATE, transfer.get());
    curl_easy_setopt(easy, CURLOPT_URL, request.url.c_str());
    curl_easy_setopt(easy, CURLOPT_PROTOCOLS_STR, "http,https");
    // A request with a body does not follow redirects, since the body is meant for this server only.
    curl_easy_setopt(easy, CURLOPT_FOLLOWLOCATION, request.post ? 0L : 1L);
    if (curl_strnequal(request.url.c_str(), "https:", 6)) curl_easy_setopt(easy, CURLOPT_REDIR_PROTOCOLS_STR, "https");
    curl_easy_setopt(easy, CURLOPT_MAXREDIRS, 5L);
    curl_easy_setopt(easy, CURLOPT_NOSIGNAL, 1L);
    // A cancelled request closes its connection, which may be dead. With HTTP/2 the next request would use it again.
    curl_easy_setopt(easy, CURLOPT_HTTP_VERSION, static_cast<long>(CURL_HTTP_VERSION_1_1));
    curl_easy_setopt(easy, CURLOPT_QUICK_EXIT, 1L);
    curl_easy_setopt(easy, CURLOPT_CONNECTTIMEOUT_MS, static_cast<long>(request.connectSeconds * 1000));
    curl_easy_setopt(easy, CURLOPT_SOCKOPTFUNCTION, onSocket);
    curl_easy_setopt(easy, CURLOPT_SOCKOPTDATA, transfer.get());
    // Curl counts whole seconds: with 0 it still uses a connection that was idle for less than one.
    const long rest = static_cast<long>(connections::rest - roundTrip_);
    curl_easy_setopt(easy, CURLOPT_MAXAGE_CONN, std::max(0L, rest - 1));
    if (rest < 1) curl_easy_setopt(easy, CURLOPT_FRESH_CONNECT, 1L);
    if (!connections::certificates.empty()) curl_easy_setopt(easy, CURLOPT_CAINFO, connections::certificates.c_str());
    curl_easy_setopt(easy, CURLOPT_WRITEFUNCTION, transfer->file ? onFileBytes : onBytes);
    curl_easy_setopt(easy, CURLOPT_WRITEDATA, transfer.get());
    for (const std::string& header : request.headers)
      transfer->headers = curl_slist_append(transfer->headers, header.c_str());
    if (request.post) {
      transfer->headers = curl_slist_append(transfer->headers, "Expect:");  // does not wait for "100 Continue"
      curl_easy_setopt(easy, CURLOPT_POST, 1L);
      curl_easy_setopt(easy, CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(request.body.size()));
      // If an open connection breaks before the response, curl would repeat the request, and the server would handle it
      // twice. That is impossible if the body can be read only once, or if the connection is new.
      curl_easy_setopt(easy, CURLOPT_READFUNCTION, onBody);
      curl_easy_setopt(easy, CURLOPT_READDATA, transfer.get());
      if (request.body.empty()) curl_easy_setopt(easy, CURLOPT_FRESH_CONNECT, 1L);
    }
    curl_easy_setopt(easy, CURLOPT_HTTPHEADER, transfer->headers);
    if (transfer->file) {  // a download gets a connection of its own, since its time limits are longer
      curl_easy_setopt(easy, CURLOPT_FRESH_CONNECT, 1L);
      curl_easy_setopt(easy, CURLOPT_FORBID_REUSE, 1L);
      askForRest(*transfer);
    } else {
      curl_multi_add_handle(multi_, easy);
    }
    running_[transfer->number] = std::move(transfer);
  }

  // ---- files

  void askForRest(Transfer& transfer) {
    curl_slist_free_all(std::exchange(transfer.headers, nullptr));
    std::vector<std::string> headers = transfer.file->ask();
    headers.insert(headers.end(), transfer.request.headers.begin(), transfer.request.headers.end());
    for (const std::string& header : headers) transfer.headers = curl_slist_append(transfer.headers, header.c_str());
    curl_easy_setopt(transfer.easy, CURLOPT_HTTPHEADER, transfer.headers);
    transfer.isAccepted = transfer.isMisfit = false;
    transfer.tried = transfer.silence;
    transfer.pause = -1;
    curl_multi_add_handle(multi_, transfer.easy);
  }

  void askLater(Transfer& transfer) {
    curl_multi_remove_handle(multi_, transfer.easy);
    transfer.pause = kPause * (1 << std::min(transfer.tries++, kMostDoublings));
  }

  // Called when a response for a file has ended. Requests the rest if the connection was broken, and returns false if
  // the download has ended.
  bool goesOn(Transfer& transfer, CURLcode result) {
    constexpr long kNoSuchRange = 416;
    const long status = statusOf(transfer.easy);
    const bool isAnswered = result == CURLE_OK, isFile = bringsFile(transfer.easy);
    if (transfer.fault) return false;
    // if the file is empty, no byte has arrived that would have called accept()
    if (isAnswered && isFile) accept(transfer);
    if (transfer.isMisfit || (isAnswered && status == kNoSuchRange)) {
      PartialFile::remove(transfer.request.file);
      ++transfer.restarts;
    } else {
      const bool isOver = isAnswered && (isFile ? transfer.file->isWhole() : status / 100 == 4);
      if (isOver || !transfer.hasBegun || !transfer.file->canGoOn()) return false;
    }
    if (transfer.restarts > kMostRestarts) return false;
    askLater(transfer);
    return true;
  }

  // Closes the file, and deletes an incomplete one that cannot be continued. Returns the error, or "".
  static const char* closeFile(Transfer& transfer, const char* error) {
    PartialFile& file = *transfer.file;
    const bool isClosed = file.close(), isThere = !*error && bringsFile(transfer.easy);
    if (!*error && !isThere && isGood(statusOf(transfer.easy)))
      error = "the server sent a web page instead of the file";
    if (isThere && !isClosed) transfer.fault = connections::kUnwritten;
    if (isThere && !file.isWhole()) error = "only a part of the file has arrived";
    if (!(isThere && file.isWhole()) && !file.canGoOn()) PartialFile::remove(transfer.request.file);
    return transfer.fault ? transfer.fault : error;
  }

  void drop(int number) {
    auto found = running_.find(number);
    if (found == running_.end()) return;
    curl_multi_remove_handle(multi_, found->second->easy);
    running_.erase(found);
  }

  // Ends a transfer and hands the response to the main thread. The request may have been cancelled there meanwhile.
  void answer(Transfer& transfer, const char* error) {
    if (transfer.file) error = closeFile(transfer, error);
    HttpResponse& response = *transfer.response;
    const long status = statusOf(transfer.easy);
    long sent = 0;  // bytes; 0: the request never left the phone
    curl_easy_getinfo(transfer.easy, CURLINFO_REQUEST_SIZE, &sent);
    if (!transfer.file) learnWay(transfer.easy);
    response.request = transfer.number;
    response.status = static_cast<int>(status);
    response.error = error;
    if (*error && sent == 0) response.error.insert(0, connections::kUnsent);
    response.success = response.error.empty() && isGood(status);
    if (response.error.empty() && !response.success) response.error = "status " + std::to_string(status);
    if (response.success && !transfer.request.file.empty()) reportProgress(transfer, 100);
    runOnMain([number = transfer.number, answered = transfer.response, waiting = std::weak_ptr(waiting_)] {
      const auto all = waiting.lock();
      if (!all) return;
      auto node = all->extract(number);
      if (!node.empty()) node.mapped().done(*answered);
    });
    drop(transfer.number);
  }

  // Estimates how long a request takes to the server and back. For requests with a body curl does not say when the
  // response began, so the whole time is taken. That is too long for a slow server or a large response, which only
  // costs new connections. One fast response lowers the estimate by half at most.
  void learnWay(CURL* easy) {
    constexpr double kFar = 4;                    // seconds; a larger value would change nothing
    curl_off_t sentAfter = 0, answeredAfter = 0;  // microseconds
    curl_easy_getinfo(easy, CURLINFO_PRETRANSFER_TIME_T, &sentAfter);
    curl_easy_getinfo(easy, CURLINFO_TOTAL_TIME_T, &answeredAfter);
    if (!sentAfter) return;  // there was no connection
    roundTrip_ = std::max(roundTrip_ / 2, std::min(kFar, static_cast<double>(answeredAfter - sentAfter) / 1e6));
  }

  // Reports progress, requests the rest of files, and ends the transfers that were silent for too long.
  void watch() {
    const auto now = Clock::now();
    // The program may have been frozen for hours. That counts as one second at most.
    const std::chrono::duration<double> since = now - std::exchange(watched_, now);
    const double passed = connections::asleep ? 0 : std::min(1.0, since.count());
    std::vector<Transfer*> silent;
    for (auto& [number, one] : running_) {
      Transfer& transfer = *one;
      const PartialFile* file = transfer.file.get();
      curl_off_t connected = 0, up = 0, down = 0;
      curl_easy_getinfo(transfer.easy, CURLINFO_PRETRANSFER_TIME_T, &connected);
      if (!connected && !transfer.hasBegun) continue;  // connecting has its own time limit
      curl_easy_getinfo(transfer.easy, CURLINFO_SIZE_UPLOAD_T, &up);
      curl_easy_getinfo(transfer.easy, CURLINFO_SIZE_DOWNLOAD_T, &down);
      if (file && transfer.isAccepted) reportProgress(transfer, file->percent());
      const curl_off_t moved = file ? file->size() : up + down;
      if (std::exchange(transfer.moved, moved) != moved)
        transfer.silence = transfer.tried = transfer.tries = 0;
      else if ((transfer.silence += passed) > transfer.request.readSeconds)
        silent.push_back(&transfer);
      if (transfer.pause >= 0) {
        if ((transfer.pause -= passed) < 0) askForRest(transfer);
      } else if (transfer.hasBegun && file->canGoOn()) {
        // A new connection may work sooner than the old one. Before the first byte the server may take longer, but only
        // half of the time limit, since the connection may be dead.
        const double most = transfer.isAccepted ? int(connections::dead) : transfer.request.readSeconds / 2;
        if (transfer.silence - transfer.tried > most) askLater(transfer);
      }
    }
    for (Transfer* transfer : silent) answer(*transfer, "no response in time");
  }

  void reportProgress(Transfer& transfer, int percent) {
    if (percent == transfer.percent) return;
    transfer.percent = percent;
    runOnMain([number = transfer.number, percent, waiting = std::weak_ptr(waiting_)] {
      const auto all = waiting.lock();
      const auto found = all ? all->find(number) : Waiting::iterator();
      if (!all || found == all->end()) return;
      const Call<int> progress = found->second.progress;
      progress(percent);
    });
  }

  // Used by the main thread.
  std::shared_ptr<Waiting> waiting_ = std::make_shared<Waiting>();
  int last_ = 0;

  // Used by both threads, under the lock.
  std::mutex guard_;
  std::vector<std::unique_ptr<Transfer>> sent_;
  std::vector<int> cancelled_;
  bool over_ = false;

  // Used by the client's thread.
  std::deque<std::unique_ptr<Transfer>> next_;  // not started yet
  std::map<int, std::unique_ptr<Transfer>> running_;
  CURLM* multi_ = nullptr;
  double roundTrip_ = 0;  // seconds to the server and back
  Clock::time_point watched_{};
  std::thread thread_;
};

// Created at the first use. So it is destroyed before the static objects that its thread uses.
std::unique_ptr<HttpClient>& own() {
  static std::unique_ptr<HttpClient> client;
  return client;
}
HttpClient* other = nullptr;

}  // namespace

HttpClient& HttpClient::get() {
  if (other) return *other;
  if (!own()) own() = std::make_unique<CurlClient>();
  return *own();
}
void HttpClient::use(HttpClient* next) { other = next; }
void HttpClient::shutdown() { own() = nullptr; }
void connections::cancel(int request) {
  if (other || own()) HttpClient::get().cancel(request);
}
