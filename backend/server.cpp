#include "server.h"

#include <boost/asio/as_tuple.hpp>
#include <boost/asio/co_spawn.hpp>
#include <boost/asio/detached.hpp>
#include <boost/asio/steady_timer.hpp>
#include <boost/asio/use_awaitable.hpp>
#include <boost/asio/write.hpp>
#include <boost/beast/core/flat_buffer.hpp>

#include <algorithm>
#include <array>
#include <sstream>

namespace asio = boost::asio;
namespace beast = boost::beast;

namespace
{

// A cloud save holds all that a player has.
constexpr std::size_t longest_request = 8 << 20;
constexpr std::chrono::seconds time_out{60};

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

Server::Server(asio::io_context& context, const std::string& host, unsigned short port, Handler answer, Faults* faults)
	: acceptor(context, {asio::ip::make_address(host), port}), answer(std::move(answer)), faults(faults)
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
	for (;;)
	{
		auto [error, socket] = co_await acceptor.async_accept(asio::as_tuple(asio::use_awaitable));
		// A connection that breaks ends its coroutine and nothing else.
		if (!error)
			asio::co_spawn(acceptor.get_executor(), Serve(beast::tcp_stream(std::move(socket))), asio::detached);
	}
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

asio::awaitable<void> Server::Serve(beast::tcp_stream stream)
{
	stream.socket().set_option(asio::ip::tcp::no_delay(true));
	beast::flat_buffer buffer;
	for (bool again = true; again;)
	{
		http::request_parser<http::string_body> parser;
		parser.body_limit(longest_request);
		stream.expires_after(time_out);
		const auto [error, size] =
			co_await http::async_read(stream, buffer, parser, asio::as_tuple(asio::use_awaitable));
		if (error && error != http::error::body_limit)
			co_return;

		const Request& request = parser.get();
		if (const News news = !error && follow ? follow(request) : News())
			co_return co_await Tell(stream, news);
		const bool control = faults && request.target().starts_with("/control/");
		const Fault fault = faults && !control ? faults->Take(request) : Fault{};
		Answer reply = error           ? MakeAnswer(http::status::payload_too_large, "The request is too long.\n")
					   : control       ? faults->Control(request)
					   : fault.instead ? *fault.instead
									   : TryToAnswer(request);

		const bool isWhole = std::min(fault.cutAfter, fault.freezeAfter) == Fault::never && !fault.isEndless;
		again = !error && request.keep_alive() && isWhole;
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
	std::array<char, 4096> rest;
	for (boost::system::error_code end; !end;)
		std::tie(end, std::ignore) =
			co_await stream.async_read_some(asio::buffer(rest), asio::as_tuple(asio::use_awaitable));
}
