/*
 * Turns name patterns on the command line into game recipes for the commands that own such an
 * argument. The validator rejects a pattern that fits no game, so a misspelt name ends in an error
 * and not in an empty list.
 */
using System.CommandLine;
using System.IO.Enumeration;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Playing;

/// <summary>The games that a command is about; without a name, all of them.</summary>
internal sealed class GamesArgument : Argument<string[]>
{
    public GamesArgument()
        : base("NAME")
    {
        Description = "Scene names, in which * and ? match anything.";
        Validators.Add(result =>
        {
            foreach (var name in result.Tokens.Select(token => token.Value))
                if (!Playtester.Games.Any(game => Matches(name, game)))
                    result.AddError($"No game is named {name}.");
        });
    }

    /// <summary>
    /// A game that fits several patterns comes once, in the playtester's order. Matching ignores
    /// case.
    /// </summary>
    public IEnumerable<GameRecipe> In(ParseResult line) =>
        line.GetValue(this) is [_, ..] names
            ? Playtester.Games.Where(game => Array.Exists(names, name => Matches(name, game)))
            : Playtester.Games;

    private static bool Matches(string name, GameRecipe game) =>
        FileSystemName.MatchesSimpleExpression(name, game.Name);
}
