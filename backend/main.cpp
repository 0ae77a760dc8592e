// The local back end of the game.
int main()
{
	return 0;
}
