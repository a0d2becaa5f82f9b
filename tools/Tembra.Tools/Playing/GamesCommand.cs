using System.CommandLine;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Playing;

/// <summary>Lists every game scene.</summary>
public sealed class GamesCommand : Command
{
    public GamesCommand()
        : base("games", "List the game scenes: name, kind, language, lesson, setting and controller, tab-separated.") =>
        SetAction(_ =>
        {
            foreach (var game in Playtester.Games)
            {
                using var tester = new Playtester(game);
                Console.WriteLine(
                    string.Join(
                        '\t',
                        game.Name,
                        game.Kind,
                        game.Language,
                        game.Lesson,
                        game.Setting,
                        tester.Course.GetType().Name
                    )
                );
            }
        });
}
