#include "engine/net/httpclient.h"

#include <curl/curl.h>
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <sys/socket.h>

#include <algorithm>
#include <chrono>
#include <map>
#include <memory>
#include <mutex>
#include <thread>
#include <unordered_map>

#include "engine/base/mainthread.h"
#include "engine/net/connections.h"

namespace {

using Clock = std::chrono::steady_clock;

struct Transfer {
  int number;
  HttpRequest request;
  std::shared_ptr<HttpResponse> response = std::make_shared<HttpResponse>();
  CURL* easy = nullptr;
  curl_slist* headers = nullptr;
  size_t given = 0;  // bytes of the request's body
  curl_off_t moved = -1;
  Clock::time_point lastMove{};
  FILE* file = nullptr;
  long long taken = 0;  // bytes
  int percent = -1;

  ~Transfer() {
    if (file) fclose(file);
    curl_easy_cleanup(easy);
    curl_slist_free_all(headers);
  }
};

size_t onBytes(char* bytes, size_t size, size_t count, void* to) {
  auto* transfer = static_cast<Transfer*>(to);
  transfer->taken += static_cast<long long>(size * count);
  if (transfer->taken > transfer->request.most) return 0;  // ends the transfer
  if (!transfer->request.file.empty()) return transfer->file ? fwrite(bytes, 1, size * count, transfer->file) : 0;
  transfer->response->body.append(bytes, size * count);
  return size * count;
}

size_t onBody(char* to, size_t size, size_t count, void* from) {
  auto* transfer = static_cast<Transfer*>(from);
  const size_t given = transfer->request.body.copy(to, size * count, transfer->given);
  transfer->given += given;
  return given;
}

// A server may take its time, but its machine acknowledges at once: without that the network has gone, and nobody waits
// for the answer any longer. It is asked several times, since any single packet may be lost.
int onSocket(void*, curl_socket_t socket, curlsocktype) {
  const int yes = 1, milliseconds = connections::dead * 1000;
  const int pause = std::max(1, connections::dead / 4);  // seconds, between the questions whether it is still there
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
          answer(*transfer, result == CURLE_OK ? "" : curl_easy_strerror(result));
        }
      watch();
      curl_multi_poll(multi_, nullptr, 0, running_.empty() ? 60000 : 100, nullptr);
    }
    for (auto& [number, transfer] : running_) curl_multi_remove_handle(multi_, transfer->easy);
    running_.clear();
  }

  bool takeOrders() {
    std::vector<std::unique_ptr<Transfer>> sent;
    std::vector<int> cancelled;
    {
      std::lock_guard lock(guard_);
      if (over_) return false;
      sent.swap(sent_);
      cancelled.swap(cancelled_);
    }
    for (auto& transfer : sent) start(std::move(transfer));
    for (int number : cancelled) drop(number);
    return true;
  }

  void start(std::unique_ptr<Transfer> transfer) {
    const HttpRequest& request = transfer->request;
    if (!request.file.empty()) transfer->file = fopen(request.file.c_str(), "wb");
    CURL* easy = transfer->easy = curl_easy_init();
    curl_easy_setopt(easy, CURLOPT_PRIVATE, transfer.get());
    curl_easy_setopt(easy, CURLOPT_URL, request.url.c_str());
    curl_easy_setopt(easy, CURLOPT_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(easy, CURLOPT_FOLLOWLOCATION, request.post ? 0L : 1L);  // what is posted is meant for one server
    if (curl_strnequal(request.url.c_str(), "https:", 6)) curl_easy_setopt(easy, CURLOPT_REDIR_PROTOCOLS_STR, "https");
    curl_easy_setopt(easy, CURLOPT_MAXREDIRS, 5L);
    curl_easy_setopt(easy, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(easy, CURLOPT_QUICK_EXIT, 1L);
    curl_easy_setopt(easy, CURLOPT_CONNECTTIMEOUT_MS, static_cast<long>(request.connectSeconds * 1000));
    curl_easy_setopt(easy, CURLOPT_SOCKOPTFUNCTION, onSocket);
    curl_easy_setopt(easy, CURLOPT_MAXAGE_CONN, static_cast<long>(connections::rest));
    if (!connections::certificates.empty()) curl_easy_setopt(easy, CURLOPT_CAINFO, connections::certificates.c_str());
    curl_easy_setopt(easy, CURLOPT_WRITEFUNCTION, onBytes);
    curl_easy_setopt(easy, CURLOPT_WRITEDATA, transfer.get());
    for (const std::string& header : request.headers)
      transfer->headers = curl_slist_append(transfer->headers, header.c_str());
    if (request.post) {
      transfer->headers = curl_slist_append(transfer->headers, "Expect:");  // no waiting for "100 Continue"
      curl_easy_setopt(easy, CURLOPT_POST, 1L);
      curl_easy_setopt(easy, CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(request.body.size()));
      // When an open connection breaks before the answer, curl sends the request again by itself, and the server does
      // it twice. It can't with a body that is read once, nor on a new connection.
      curl_easy_setopt(easy, CURLOPT_READFUNCTION, onBody);
      curl_easy_setopt(easy, CURLOPT_READDATA, transfer.get());
      if (request.body.empty()) curl_easy_setopt(easy, CURLOPT_FRESH_CONNECT, 1L);
    }
    curl_easy_setopt(easy, CURLOPT_HTTPHEADER, transfer->headers);
    curl_multi_add_handle(multi_, easy);
    running_[transfer->number] = std::move(transfer);
  }

  void drop(int number) {
    auto found = running_.find(number);
    if (found == running_.end()) return;
    curl_multi_remove_handle(multi_, found->second->easy);
    running_.erase(found);
  }

  // The end of a transfer: what came goes to the main thread, which may have lost interest meanwhile.
  void answer(Transfer& transfer, const char* error) {
    const bool written =
        transfer.request.file.empty() || (transfer.file && fclose(std::exchange(transfer.file, nullptr)) == 0);
    if (!written && !*error) error = "file not written";
    HttpResponse& response = *transfer.response;
    long status = 0, sent = 0;  // bytes
    curl_easy_getinfo(transfer.easy, CURLINFO_RESPONSE_CODE, &status);
    curl_easy_getinfo(transfer.easy, CURLINFO_REQUEST_SIZE, &sent);
    response.request = transfer.number;
    response.status = static_cast<int>(status);
    response.error = error;
    if (*error && sent == 0) response.error.insert(0, connections::kUnsent);
    response.success = response.error.empty() && status >= 200 && status < 300;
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

  // Reports progress and ends the transfers that have gone silent.
  void watch() {
    std::vector<Transfer*> silent;
    for (auto& [number, transfer] : running_) {
      curl_off_t connected = 0, up = 0, down = 0, total = 0;
      curl_easy_getinfo(transfer->easy, CURLINFO_PRETRANSFER_TIME_T, &connected);
      if (!connected) continue;  // the connection has a limit of its own
      curl_easy_getinfo(transfer->easy, CURLINFO_SIZE_UPLOAD_T, &up);
      curl_easy_getinfo(transfer->easy, CURLINFO_SIZE_DOWNLOAD_T, &down);
      curl_easy_getinfo(transfer->easy, CURLINFO_CONTENT_LENGTH_DOWNLOAD_T, &total);
      if (transfer->file) reportProgress(*transfer, total > 0 ? static_cast<int>(down * 100 / total) : 0);
      const auto now = Clock::now();
      if (up + down != transfer->moved) {
        transfer->moved = up + down;
        transfer->lastMove = now;
      } else if (now - transfer->lastMove > std::chrono::duration<double>(transfer->request.readSeconds)) {
        silent.push_back(transfer.get());
      }
    }
    for (Transfer* transfer : silent) answer(*transfer, "no answer in time");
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

  // Main thread
  std::shared_ptr<Waiting> waiting_ = std::make_shared<Waiting>();
  int last_ = 0;

  // Both, under the lock
  std::mutex guard_;
  std::vector<std::unique_ptr<Transfer>> sent_;
  std::vector<int> cancelled_;
  bool over_ = false;

  // The thread's own
  std::map<int, std::unique_ptr<Transfer>> running_;
  CURLM* multi_ = nullptr;
  std::thread thread_;
};

// Made on first use, so that it ends before what its thread stands on.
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
