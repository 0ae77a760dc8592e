#include "server.h"

#include <boost/asio/as_tuple.hpp>
#include <boost/asio/co_spawn.hpp>
#include <boost/asio/detached.hpp>
#include <boost/asio/steady_timer.hpp>
#include <boost/asio/use_awaitable.hpp>
#include <boost/asio/write.hpp>
#include <boost/beast/core/flat_buffer.hpp>

#include <sys/resource.h>

#include <algorithm>
#include <array>
#include <chrono>
#include <limits>
#include <optional>
#include <sstream>

namespace asio = boost::asio;
namespace beast = boost::beast;

namespace
{

constexpr std::chrono::seconds time_out{60};
// A long body has more time, but must come as fast as over the slowest network.
constexpr std::size_t least_bytes_per_second = 10'000;

// A game has up to seven, and several players may share an address.
constexpr std::size_t most_of_an_address = 100;
constexpr std::size_t most_of_all = 10'000;
constexpr std::size_t files_beside = 50;

// Takes as many file handles as the system gives, and says for how many connections they are enough.
std::size_t TakeHandles()
{
	rlimit handles{};
	getrlimit(RLIMIT_NOFILE, &handles);
	handles.rlim_cur = handles.rlim_max;
	setrlimit(RLIMIT_NOFILE, &handles);
	getrlimit(RLIMIT_NOFILE, &handles);
	return std::min<std::size_t>(most_of_all, handles.rlim_cur - files_beside);
}

// Sends an answer as slowly, and only as far, as the fault says.
asio::awaitable<void> SendBadly(beast::tcp_stream& stream, const Answer& answer, const Fault& fault)
{
	constexpr int pieces_per_second = 10;
	std::ostringstream wire;
	wire << answer;
	const std::string text = wire.str();
	const std::size_t end = std::min({text.size(), fault.cutAfter, fault.freezeAfter});
	const std::size_t piece = std::max<std::size_t>(1, fault.bytesPerSecond / pieces_per_second);

	asio::steady_timer pause(stream.get_executor());
	stream.expires_never();
	for (std::size_t sent = 0; sent < end; sent += piece)
	{
		co_await asio::async_write(
			stream, asio::buffer(text.data() + sent, std::min(piece, end - sent)), asio::use_awaitable);
		if (piece >= end - sent)
			break;
		pause.expires_after(std::chrono::milliseconds(1000 / pieces_per_second));
		co_await pause.async_wait(asio::use_awaitable);
	}

	const std::string more(fault.isEndless ? 1 << 16 : 0, ' ');
	while (fault.isEndless)
		co_await asio::async_write(stream, asio::buffer(more), asio::use_awaitable);

	if (fault.freezeAfter == end)
	{
		// Whatever still comes is ignored until the client gives up.
		char ignored[1024];
		for (;;)
			co_await stream.async_read_some(asio::buffer(ignored), asio::use_awaitable);
	}
}

} // namespace

struct Server::Client
{
	beast::tcp_stream stream;
	asio::ip::address address;
	// Since when it owes us a request, or the rest of one. None while it gets its answer.
	std::optional<std::chrono::steady_clock::time_point> waitsSince = std::chrono::steady_clock::now();
};

Server::Server(asio::io_context& context, const std::string& host, unsigned short port, Handler answer, Faults* faults)
	: acceptor(context, {asio::ip::make_address(host), port}),
	  answer(std::move(answer)),
	  faults(faults),
	  most(TakeHandles())
{
	asio::co_spawn(context, Accept(), asio::detached);
}

std::string Server::Address() const
{
	std::ostringstream address;
	address << "http://" << acceptor.local_endpoint() << '/';
	return address.str();
}

asio::awaitable<void> Server::Accept()
{
	asio::steady_timer pause(acceptor.get_executor());
	for (;;)
	{
		auto [error, socket] = co_await acceptor.async_accept(asio::as_tuple(asio::use_awaitable));
		if (error)
		{
			pause.expires_after(std::chrono::milliseconds(100));
			co_await pause.async_wait(asio::use_awaitable);
			continue;
		}
		boost::system::error_code gone;
		const asio::ip::address address = socket.remote_endpoint(gone).address();
		const auto client = std::make_shared<Client>(beast::tcp_stream(std::move(socket)), address);
		// A connection that breaks ends its coroutine and nothing else.
		if (!gone && MakeRoomFor(*client))
		{
			clients.push_back(client);
			asio::co_spawn(acceptor.get_executor(), Serve(client), asio::detached);
		}
	}
}

bool Server::MakeRoomFor(const Client& next)
{
	const auto makeRoom = [&](std::size_t limit, const auto& counts) {
		std::size_t count = 0;
		std::shared_ptr<Client> first;
		for (const auto& one : clients)
			if (const auto client = one.lock(); client && client->stream.socket().is_open() && counts(*client))
			{
				++count;
				if (client->waitsSince && (!first || client->waitsSince < first->waitsSince))
					first = client;
			}
		if (count >= limit && first)
			first->stream.close();
		return count < limit || first;
	};
	std::erase_if(clients, [](const auto& client) { return client.expired(); });
	return makeRoom(most_of_an_address, [&](const Client& client) { return client.address == next.address; }) &&
		   makeRoom(most, [](const Client&) { return true; });
}

Answer Server::TryToAnswer(const Request& request) const
{
	try
	{
		return answer(request);
	}
	catch (const std::exception& error)
	{
		std::clog << request.target() << ": " << error.what() << '\n';
		return MakeAnswer(http::status::internal_server_error, "The back end failed, its log says why.\n");
	}
}

// An answer that doesn't end, with an empty line now and then as a sign of life.
asio::awaitable<void> Server::Tell(beast::tcp_stream& stream, News news)
{
	constexpr int quiet_seconds = 20;
	asio::steady_timer pause(stream.get_executor());
	std::string text = "HTTP/1.1 200 OK\r\nContent-Type: text/plain\r\nConnection: close\r\n\r\n";
	for (int quiet = 0;; ++quiet)
	{
		if (!text.empty() || quiet == quiet_seconds)
		{
			stream.expires_after(time_out);
			text += '\n';
			co_await asio::async_write(stream, asio::buffer(text), asio::use_awaitable);
			quiet = 0;
		}
		pause.expires_after(std::chrono::seconds(1));
		co_await pause.async_wait(asio::use_awaitable);
		text = news();
	}
}

asio::awaitable<void> Server::Serve(std::shared_ptr<Client> client)
{
	beast::tcp_stream& stream = client->stream;
	const auto begin = [&client](std::chrono::seconds time, bool isWaiting) {
		client->stream.expires_after(time);
		client->waitsSince = isWaiting ? std::optional(std::chrono::steady_clock::now()) : std::nullopt;
	};
	stream.socket().set_option(asio::ip::tcp::no_delay(true));
	beast::flat_buffer buffer;
	for (bool again = true; again;)
	{
		http::request_parser<http::string_body> parser;
		parser.body_limit(boost::none);
		begin(time_out, true);
		auto [error, size] =
			co_await http::async_read_header(stream, buffer, parser, asio::as_tuple(asio::use_awaitable));
		if (error)
			co_return;

		const Request& request = parser.get();
		const bool control = faults && request.target().starts_with("/control/");
		const std::size_t longest = control ? std::numeric_limits<std::size_t>::max() : longestBody(request);
		const std::size_t length = parser.content_length().value_or(0);
		bool isTooLong = length > longest;
		if (!isTooLong)
		{
			parser.body_limit(longest);
			stream.expires_after(time_out + std::chrono::seconds(length / least_bytes_per_second));
			std::tie(error, size) =
				co_await http::async_read(stream, buffer, parser, asio::as_tuple(asio::use_awaitable));
			isTooLong = error == http::error::body_limit;
			if (error && !isTooLong)
				co_return;
		}

		begin(time_out, false);
		if (const News news = !isTooLong && follow ? follow(request) : News())
			co_return co_await Tell(stream, news);
		const Fault fault = faults && !control ? faults->Take(request) : Fault{};
		Answer reply = isTooLong       ? MakeAnswer(http::status::payload_too_large, "The request is too long.\n")
					   : control       ? faults->Control(request)
					   : fault.instead ? *fault.instead
									   : TryToAnswer(request);

		const bool isWhole = std::min(fault.cutAfter, fault.freezeAfter) == Fault::never && !fault.isEndless;
		again = !isTooLong && request.keep_alive() && isWhole;
		reply.keep_alive(again);
		if (!fault.contentEncoding.empty())
			reply.set(http::field::content_encoding, fault.contentEncoding);
		reply.prepare_payload();
		if (fault.isEndless)
			reply.erase(http::field::content_length);
		if (request.method() == http::verb::head)
			reply.body().clear(); // The header keeps telling its length.

		stream.expires_after(time_out);
		if (isWhole && fault.bytesPerSecond == Fault::never)
			co_await http::async_write(stream, reply, asio::use_awaitable);
		else
			co_await SendBadly(stream, reply, fault);
	}
	stream.socket().shutdown(asio::ip::tcp::socket::shutdown_send);

	// A connection that is closed while the client still sends takes the answer with it.
	begin(time_out, true);
	std::array<char, 1 << 14> rest;
	for (boost::system::error_code end; !end;)
		std::tie(end, std::ignore) =
			co_await stream.async_read_some(asio::buffer(rest), asio::as_tuple(asio::use_awaitable));
}
