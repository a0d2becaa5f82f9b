/*
 * Prints one tab-separated line for each chosen game. A playtester is opened for the game, and its
 * rounds, course and story are then read from the running world, without playing it. The pictures
 * come from the things that right and wrong moves touch, with measures cut from their names so
 * that variants count as one.
 */
using System.CommandLine;
using System.Text.RegularExpressions;
using Tembra.Games.Kit;
using Tembra.Games.Kit.Moves;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Playing;

/// <summary>Lists every game scene.</summary>
public sealed partial class GamesCommand : Command
{
    private readonly GamesArgument names = new();

    public GamesCommand()
        : base(
            "games",
            "List the game scenes, tab-separated: name, kind, language, lesson, setting, controller, story, and the "
                + "pictures of what is tapped and of what is carried."
        )
    {
        Add(names);
        SetAction(line =>
        {
            foreach (var game in names.In(line))
                Console.WriteLine(string.Join('\t', Describe(game)));
        });
    }

    private static IEnumerable<object> Describe(GameRecipe game)
    {
        using var tester = new Playtester(game);
        // A move without a way is a tap, any other carries the thing. The lookup gives an empty
        // sequence for a missing key, so a game without taps still fills its column.
        var moves = (
            from round in World.Find<Dresser>()!.Rounds
            from turn in round.Turns
            from move in new[] { turn.Right, turn.Wrong }
            where move is not null
            from picture in Pictures(round, move.Thing)
            select (IsTap: move.Way is null, picture)
        ).ToLookup(move => move.IsTap, move => move.picture);
        // The array is complete before the tester is disposed, so the caller may go through it
        // later.
        return
        [
            game.Name,
            game.Kind,
            game.Language,
            game.Lesson,
            game.Setting,
            tester.Course.GetType().Name,
            World.Find<AnswerKey>()!.Story[game.Language],
            string.Join(", ", moves[true].Distinct()),
            string.Join(", ", moves[false].Distinct()),
        ];
    }

    /// <summary>
    /// The look of a matching option comes first; otherwise all sprites under the thing count,
    /// inactive ones too. A name such as "#ff0000 cat 64x64" loses its colour and size and becomes
    /// "cat".
    /// </summary>
    private static IEnumerable<string> Pictures(StagedRound round, SceneObject thing) =>
        from sprite in round.Options.Find(option => option.Object == thing)?.Look is { } look
            ? [look.Whole]
            : thing.GetAllInChildren<SpriteRenderer>(includeInactive: true).Select(picture => picture.Sprite)
        where sprite is not null
        select Measures().Replace(sprite.Name, "");

    /// <summary>Sprites are named after all that makes them differ, sizes, places and colours included.</summary>
    [GeneratedRegex(@"^#\w+ |( \d+)? #\w+| \d+x\d+| at -?\d+,-?\d+| x[\d.]+(?= |$)|( -?\d+){2,}$| \d{3}$")]
    private static partial Regex Measures();
}
