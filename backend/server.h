#pragma once

#include "faults.h"
#include "http.h"

#include <boost/asio/awaitable.hpp>
#include <boost/asio/ip/tcp.hpp>
#include <boost/asio/steady_timer.hpp>
#include <boost/beast/core/flat_buffer.hpp>
#include <boost/beast/core/tcp_stream.hpp>

#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Takes HTTP requests from the network and sends the answers, for many clients at a time. Strangers can't shut the
// others out: the number of connections and the memory are limited, for each network and for all together. When a limit
// is reached, the server disconnects the client that has kept it waiting longest. The networks are answered in turn,
// one request of each.
class Server
{
public:
	using Handler = std::function<Answer(const Request&)>;

	// Returns what has happened since the last call, as whole lines.
	using News = std::function<std::string()>;
	// Returns a function if the request asks for news, and an empty one otherwise.
	std::function<News(const Request&)> follow;

	// How long the body of a request may be, by its header.
	std::function<std::size_t(const Request_Header&)> longestBody;

	// Port 0 takes a free one. The faults are those of a test; without them the control addresses don't exist.
	Server(
		boost::asio::io_context& context, const std::string& host, unsigned short port, Handler answer, Faults* faults);

	// As in "http://127.0.0.1:7410/".
	std::string Address() const;

private:
	struct Client;
	boost::asio::awaitable<void> Accept();
	// Disconnects the clients that have kept the server waiting longest, until all others together take no more than
	// `most`.
	void MakeRoom(const std::string& kind, std::size_t most, const std::function<std::size_t(const Client&)>& takes);
	// Notes how many bytes of a request or an answer the client has in memory, and makes room for them.
	void Hold(Client& client, std::size_t bytes);
	boost::asio::awaitable<void> Serve(std::shared_ptr<Client> client);
	struct Received
	{
		Request request;
		// If true, the body is missing or incomplete.
		bool isTooLong;
	};
	// None when the client has gone.
	boost::asio::awaitable<std::optional<Received>> Receive(Client& client, boost::beast::flat_buffer& buffer);
	boost::asio::awaitable<void> Send(Client& client, Answer reply, const Fault& fault, bool isHeaderOnly);
	boost::asio::awaitable<void> Tell(Client& client, News news);
	// Waits until the earlier requests of the network are answered. The network's next request waits until the result
	// is destroyed.
	boost::asio::awaitable<std::shared_ptr<void>> TakeTurn(const std::string& network);
	Answer TryToAnswer(const Request& request) const;
	bool IsControl(std::string_view target) const { return faults && target.starts_with("/control/"); }

	boost::asio::ip::tcp::acceptor acceptor;
	Handler answer;
	Faults* faults;
	std::vector<std::weak_ptr<Client>> clients;
	// The last turn of each network. The request that waits for it goes on when the timer is destroyed.
	std::map<std::string, std::weak_ptr<boost::asio::steady_timer>> turns;
	const std::size_t mostClients;
};
