#pragma once

#include "faults.h"
#include "http.h"

#include <boost/asio/awaitable.hpp>
#include <boost/asio/ip/tcp.hpp>
#include <boost/beast/core/tcp_stream.hpp>

#include <functional>
#include <string>

// Takes HTTP requests from the network and sends the answers, for many clients at a time.
class Server
{
public:
	using Handler = std::function<Answer(const Request&)>;

	// What has happened since it was asked last: whole lines.
	using News = std::function<std::string()>;
	// Gives news to those whose request asks for them, and nothing to all others.
	std::function<News(const Request&)> follow;

	// Port 0 takes a free one. The faults are those of a test; without them the control addresses don't exist.
	Server(
		boost::asio::io_context& context, const std::string& host, unsigned short port, Handler answer, Faults* faults);

	// As in "http://127.0.0.1:7410/".
	std::string Address() const;

private:
	boost::asio::awaitable<void> Accept();
	boost::asio::awaitable<void> Serve(boost::beast::tcp_stream stream);
	boost::asio::awaitable<void> Tell(boost::beast::tcp_stream& stream, News news);
	Answer TryToAnswer(const Request& request) const;

	boost::asio::ip::tcp::acceptor acceptor;
	Handler answer;
	Faults* faults;
};
