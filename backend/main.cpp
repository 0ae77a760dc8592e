// The local back end of the game: the command server below /command/, the game server below /game/, the requests that
// come as forms below /forms/, the content server below /content/, and the web pages that the game opens or probes
// below /pages/. README.md tells how to use it.
#include "command_server.h"
#include "content_server.h"
#include "form_server.h"
#include "server.h"

#include <boost/asio/co_spawn.hpp>
#include <boost/asio/detached.hpp>
#include <boost/asio/io_context.hpp>
#include <boost/asio/signal_set.hpp>
#include <boost/asio/steady_timer.hpp>
#include <boost/asio/use_awaitable.hpp>
#include <sys/prctl.h>
#include <sys/stat.h>

#include <cerrno>
#include <charconv>
#include <csignal>
#include <iostream>

namespace
{

constexpr const char* usage = R"(Usage: backend [OPTION VALUE]... [--control]
  --settings FILE    the game's settings, for the network key and the port (resources/settings/environment.json)
  --data FOLDER      the answers, as JSON files to edit (backend/data)
  --content FOLDER   what the content build writes (build/content)
  --state FOLDER     where to keep what players change (build/backend-state)
  --host ADDRESS     where to listen (127.0.0.1)
  --port NUMBER      0 for a free port (the one in the settings)
  --control          lets a test choose faults
)";

struct Options
{
	std::map<std::string, std::string, std::less<>> values = {
		{"--settings", "resources/settings/environment.json"},
		{"--data", "backend/data"},
		{"--content", "build/content"},
		{"--state", "build/backend-state"},
		{"--host", "127.0.0.1"},
		{"--port", ""},
	};
	bool control = false;
	bool help = false;
};

Options ReadOptions(int argc, char** argv)
{
	Options options;
	for (int i = 1; i < argc; ++i)
	{
		const std::string_view name = argv[i];
		const auto option = options.values.find(name);
		if (name == "--help")
			options.help = true;
		else if (name == "--control")
			options.control = true;
		else if (option != options.values.end() && i + 1 < argc)
			option->second = argv[++i];
		else
			throw std::runtime_error(std::string(name) + " is unknown or lacks its value\n" + usage);
	}
	return options;
}

unsigned short ReadPort(std::string_view text)
{
	unsigned short port = 0;
	const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), port);
	if (error != std::errc() || end != text.data() + text.size())
		throw std::runtime_error("\"" + std::string(text) + "\" is no port");
	return port;
}

// The port in an address such as "http://127.0.0.1:7410/command/".
unsigned short PortOf(std::string_view address)
{
	address.remove_prefix(std::min(address.size(), address.rfind(':') + 1));
	return ReadPort(address.substr(0, address.find('/')));
}

// The readers of the sample data give flowers too, so that the players hear of each other.
boost::asio::awaitable<void> LetReadersGive(Command_Server& commands)
{
	boost::asio::steady_timer pause(co_await boost::asio::this_coro::executor);
	for (std::chrono::minutes wait(3);; wait = std::chrono::hours(1))
	{
		pause.expires_after(wait);
		co_await pause.async_wait(boost::asio::use_awaitable);
		try
		{
			commands.GiveAsReader();
		}
		catch (const std::exception& error)
		{
			Log("readers", error.what()); // The next time, there may be room on the disk again.
		}
	}
}

void Run(const Options& options)
{
	if (options.help)
	{
		std::cout << usage;
		return;
	}

	const auto& values = options.values;
	const json::object settings = ParseJson(ReadFile(values.at("--settings"))).as_object();
	const std::string& port = values.at("--port");

	Game_Server game(Member(settings, "ServerKey", std::string()), values.at("--data"), values.at("--state"));
	Command_Server commands(
		Member(settings, "NetworkKey", std::string()), values.at("--data"), values.at("--state"), game.accounts);
	Form_Server forms(values.at("--data"), values.at("--state"), game);
	const Content_Server content(values.at("--content"));
	const auto answer = [&](const Request& request) {
		std::string_view path = request.target();
		path = path.substr(0, path.find('?'));
		const auto isBelow = [&](std::string_view folder) {
			const bool below = path.starts_with(folder);
			path.remove_prefix(below ? folder.size() : 0);
			return below;
		};
		const bool reads = request.method() == http::verb::get || request.method() == http::verb::head;
		if (reads && isBelow("/content/"))
			return content.Get(path);
		if (reads && isBelow("/pages/"))
			return MakeAnswer(http::status::ok, "This page stands in for one on the internet.\n");
		const bool posts = request.method() == http::verb::post;
		if (posts && isBelow("/command/"))
			return commands.Post(path, request.body());
		if (posts && isBelow("/game/"))
			return game.Post(path, request);
		if (posts && isBelow("/forms/"))
			return forms.Post(path, request);
		return MakeAnswer(http::status::not_found, "There is nothing here.\n");
	};

	boost::asio::io_context context;
	Faults faults;
	Server server(context, values.at("--host"),
		port.empty() ? PortOf(Member(settings, "CommandUrl", std::string())) : ReadPort(port), answer,
		options.control ? &faults : nullptr);
	server.longestBody = [&](const Request_Header& header) { return game.LongestBody(header); };
	server.follow = [&](const Request& request) {
		return request.target() == "/game/notices" ? game.Follow(request) : Server::News();
	};
	if (!options.control)
		boost::asio::co_spawn(context, LetReadersGive(commands), boost::asio::detached);
	boost::asio::signal_set signals(context, SIGINT, SIGTERM);
	signals.async_wait([&](auto, int) { context.stop(); });
	// The game may have ended before main() asked to end with it. Then nobody reads this line, and writing it fails
	// with EPIPE. Other errors, such as a log on a full disk, mustn't keep players out.
	if (!(std::cout << "Back end ready at " << server.Address() << std::endl) && errno == EPIPE)
		throw std::runtime_error("nobody waits for it any more");
	context.run();
}

} // namespace

int main(int argc, char** argv)
{
	prctl(PR_SET_PDEATHSIG, SIGTERM); // Ends with the process that started it.
	std::signal(SIGPIPE, SIG_IGN);    // Otherwise it ends with whoever reads its log.
	umask(S_IRWXG | S_IRWXO);         // Other users of this machine can't read the players' files.
	try
	{
		Run(ReadOptions(argc, argv));
		return 0;
	}
	catch (const boost::system::system_error& error)
	{
		std::cerr << "backend: " << error.code().message() << '\n'; // what() adds a place in the library.
		return 1;
	}
	catch (const std::exception& error)
	{
		std::cerr << "backend: " << error.what() << '\n';
		return 1;
	}
}
