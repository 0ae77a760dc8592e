/*
 * Rethrows the exception being handled to learn its type, then writes it to std::cerr.
 */
#include "platform/errors.h"

#include <exception>
#include <iostream>

void ReportException(std::string_view what)
{
	try
	{
		throw;
	}
	catch (const std::exception& error)
	{
		std::cerr << what << ": " << error.what() << '\n';
	}
	catch (...)
	{
		std::cerr << what << '\n';
	}
}
