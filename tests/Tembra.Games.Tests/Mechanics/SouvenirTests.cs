/*
 * Plays whole scenes with a Playtester and checks what stays on the stage beside the current
 * question: pictures kept from earlier answers, things brought in after a lost round, and a block
 * that grows before the farewell. A test opens its own scene, plays to a given turn or state and
 * only then reads the live sprites, so playing has to come before looking. Pictures narrows a
 * thing to its live sprites and is used for past and present answers alike.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class SouvenirTests
{
    [Theory]
    [InlineData("GP_Game_161")]
    [InlineData("GP_Game_508")]
    [InlineData("GP_Game_513")]
    [InlineData("Game_470")]
    public void What_is_kept_of_earlier_answers_lies_apart_from_those_to_come(string scene)
    {
        using var tester = new Playtester(scene);
        var rounds = Playtester.Find(scene).Rounds.Count;
        var earlier = new HashSet<string>();
        // The right answer is read while its round is open. The last round stays out, because its
        // answers are those still to come.
        for (var round = 1; round < rounds; round++)
            earlier.UnionWith(Pictures(tester.PlayToTurn(round).Right.Thing).Select(picture => picture.Sprite!.Name));
        tester.PlayToTurn(rounds);

        var answers = tester.Course.Answers.Where(answer => answer.IsActive).ToList();
        // Aggregate has no seed, so it throws if no active answer shows a picture.
        var play = answers.SelectMany(Pictures).Select(picture => picture.Bounds).Aggregate((a, b) => a.Union(b));
        // An answer of the last round may use a sprite seen earlier, so pictures that belong to an
        // open answer are taken out again.
        var kept = World
            .FindAll<SpriteRenderer>()
            .Where(picture => picture.IsLive && earlier.Contains(picture.Sprite?.Name ?? ""))
            .Where(picture => !answers.Exists(answer => picture.Owner.IsWithin(answer)))
            .ToList();

        // Assert.All passes on an empty list, so this makes sure that something was kept at all.
        Assert.NotEmpty(kept);
        Assert.All(kept, picture => Assert.False(play.Contains(picture.Bounds.Center)));
    }

    /// <summary>Each of them brings something in a way of its own.</summary>
    [Theory]
    [InlineData("GP_Game_057")]
    [InlineData("GP_Game_128")]
    [InlineData("GP_Game_210")]
    [InlineData("GP_Game_329")]
    [InlineData("GP_Game_513")]
    [InlineData("GP_Game_585")]
    [InlineData("Game_042")]
    [InlineData("Game_128")]
    [InlineData("Game_242")]
    [InlineData("Game_252")]
    [InlineData("Game_436")]
    [InlineData("Game_524")]
    public void After_a_lost_round_all_is_there_that_a_right_answer_would_have_brought(string scene)
    {
        Assert.Equal(ThingsInRound3(isLost: false), ThingsInRound3(isLost: true));

        string ThingsInRound3(bool isLost)
        {
            using var tester = new Playtester(scene);
            // For a won round the && skips Lose, and false equals false; for a lost one Lose(2)
            // has to return true.
            Assert.Equal(isLost, isLost && tester.Lose(2));
            tester.PlayToTurn(3);
            return Sight.Things();
        }
    }

    [Fact]
    public void What_grows_on_its_way_to_the_farewell_stays_in_sight()
    {
        using var tester = new Playtester("Game_512");
        tester.PlayUntil(() => tester.IsEnding);
        var block = World
            .FindAll<SpriteRenderer>()
            .First(picture => picture.IsLive && picture.Owner.Name.Contains($"{Hue.Orange} block"));
        // Full opacity is the start, and Min only lowers it, so one fainter step within the second
        // is enough to fail.
        var faintest = 1f;
        tester.Host.Stepped += _ => faintest = Math.Min(faintest, block.Owner.WorldOpacity);

        tester.Host.Run(1);

        Assert.Equal(1, faintest);
    }

    private static IEnumerable<SpriteRenderer> Pictures(SceneObject thing) =>
        thing.GetAllInChildren<SpriteRenderer>().Where(picture => picture is { IsLive: true, Sprite: not null });
}
