using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Shots;

/// <summary>
/// Whole games, played rightly, as picture stories: the opening, the first round, one in the middle, the last one and
/// the farewell. Two runs without a change between them give the same pictures to the byte.
/// </summary>
public class StoryShots(string name, Language language) : ShotSource(name, isShared: true)
{
    public StoryShots()
        : this("stories", Language.English) { }

    public override bool IsPage => true;

    public override IEnumerable<Shot> Shots() =>
        from game in Playtester.Games
        where game.Language == language
        select PictureStory.Shot(game.Name, () => Tell(game));

    private static PictureStory Tell(GameRecipe game)
    {
        using var tester = new Playtester(game) { LooksClosely = false };
        var heard = new SpokenMoments(tester);
        tester.PlayUntil(() => tester.IsOver);

        var farewell = heard.FindAll(moment => moment.IsEnding);
        var rounds = heard.Except(farewell).ToLookup(moment => Math.Max(1, moment.Round));
        var (middle, last) = ((game.Rounds.Count + 1) / 2, game.Rounds.Count);
        return new(
            heard,
            [
                .. rounds[1].Take(2),
                .. rounds[1].Skip(2).TakeLast(3),
                .. middle > 1 && middle < last ? rounds[middle].TakeLast(3) : [],
                .. last > 1 ? rounds[last].TakeLast(2) : [],
                .. farewell.TakeLast(2),
            ]
        );
    }
}

/// <summary>The same for those who play in Spanish.</summary>
public sealed class SpanishStoryShots() : StoryShots("spanish-stories", Language.Spanish);
