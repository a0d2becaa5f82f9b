/*
 * Checks the things a child can tap to count with: that they rock or shake, come to rest, keep a
 * right tally and close again when a count is abandoned. A test plays to a chosen round, touches
 * the aid or an answer, lets simulated time pass, and reads rotation, colliders or the
 * controller's counters. The Playtester is created before World is searched, and the objects found
 * belong to the scene it opened. Longer runs without input stand for a child who has stopped
 * taking part.
 */
using Tembra.Games.Challenge.Game611;
using Tembra.Games.Guided.Game061;
using Tembra.Games.Guided.Game079;
using Tembra.Games.Guided.Game219;
using Tembra.Games.Guided.Game610;
using Tembra.Games.Guided.Sets.FruitCounting;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class CountingAidTests
{
    [Fact]
    public void A_shell_rocks_until_an_answer_stills_it()
    {
        using var tester = new Playtester("Game_611");
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;
        var shell = World.Find<Override_Game_611_wiggleShells>()!.Owner;

        tester.Tap(shell);
        // The shell has to be seen tilted first, or the zero checked below would also hold for one
        // that had never moved.
        tester.Host.RunUntil(() => shell.Rotation != 0, within: 0.2);
        tester.Tap(wrong);

        // Ten frames in a row are checked because a shell that still swings also passes through
        // zero for a moment.
        for (var frame = 0; frame < 10; frame++, tester.Host.Step())
            Assert.Equal(0, shell.Rotation);
    }

    [Theory]
    [InlineData("Game_598")]
    [InlineData("Game_599")]
    [InlineData("Game_601")]
    [InlineData("Game_613")]
    [InlineData("GP_Game_598")]
    [InlineData("GP_Game_601")]
    [InlineData("GP_Game_613")]
    public void Whatever_is_counted_stands_still_once_the_round_is_won_or_lost(string scene)
    {
        foreach (var isWon in new[] { true, false })
        {
            using var tester = new Playtester(scene);
            tester.PlayToTurn(2);
            // The collider condition applies to both kinds of component, so an aid that cannot be
            // touched at the moment is passed over.
            var aid = World
                .FindAll<Component>()
                .First(aid => aid is CountingAid or RockingButton && aid.Get<Collider>() is { IsLive: true })
                .Owner;
            // The movement may sit on the aid itself or on one of its direct children.
            bool Rocks() => tester.Rocks(aid) || aid.Children.Any(tester.Rocks);

            tester.Touch(aid);
            Assert.True(Rocks());
            if (isWon)
                tester.PlayUntil(() => tester.Course.IsChallengeOver);
            else if (!tester.Lose(2))
                continue;
            tester.Host.Run(0.1);

            Assert.False(Rocks());
        }
    }

    [Fact]
    public void Both_hands_can_count_at_once()
    {
        using var tester = Playing.At("GP_Game_063", 1, out FruitCounter game);
        var input = tester.Host.Loop.Input;
        Vector2[] fruits =
        [
            .. World
                .FindAll<Tappable>()
                .Where(fruit => fruit.IsOpen)
                .Take(2)
                .Select(fruit => TestHost.PlaceOf(fruit.Owner)),
        ];

        // Fingers 1 and 2 both go down before either is lifted, so the two taps overlap instead of
        // following each other.
        foreach (var (hand, place) in fruits.Index())
            input.PointerDown(place, finger: hand + 1);
        tester.Host.Step(2);
        foreach (var (hand, place) in fruits.Index())
            input.PointerUp(place, finger: hand + 1);
        tester.Host.Step();

        Assert.Equal(2, game.fruitSelected);
    }

    [Fact]
    public void Whoever_is_told_to_count_again_can_do_so_aloud_and_answer_at_any_time()
    {
        using var tester = new Playtester("GP_Game_100");
        tester.PlayUntil(() => tester is { Course.ChallengeId: 2, OpenTurn.Wrong: not null });
        var (game, turn) = ((FruitCounter)tester.Game, tester.OpenTurn!);
        // Index 1 is the second round. Its entries without a wrong answer are the counting steps,
        // and their right things are the oranges.
        SceneObject[] oranges =
        [
            .. World
                .Find<AnswerKey>()!
                .Rounds[1]
                .Where(counted => counted.Wrong is null)
                .Select(one => one.Right.Thing),
        ];

        tester.Answer(turn.Wrong!);
        tester.Tap(oranges[0]);
        Assert.Equal(1, game.fruitSelected);
        // A wrong answer in the middle of the count puts the tally back from one to zero and is
        // judged as usual, which gives the second 0.
        tester.Answer(turn.Wrong!);
        Assert.Equal((0, "00"), (game.fruitSelected, tester.Results));

        Array.ForEach(oranges, tester.Tap);
        tester.HearOut();
        tester.Make(turn.Right);
        Assert.Equal("001", tester.Results);
    }

    [Fact]
    public void A_count_that_is_left_half_done_is_given_up_and_leaves_nothing_open()
    {
        using var tester = new Playtester("GP_Game_061");
        var game = (GP061_ChallengeController)tester.Game;
        tester.Touch(tester.PlayToTurn(round: 5).Right.Thing);

        tester.Host.Run(12);
        // After twelve seconds without a tap the count is still running, with the prompt flag set.
        // The 24 seconds that follow are enough for it to be given up.
        Assert.Equal((true, true, 1), (game.IsCounting, game.isReferencePrompt, game.currentReferenceObjectIndex));
        tester.Host.Run(24);

        Assert.Equal((false, true), (game.IsCounting, StaticGameValues.CanClickGameOptions));
        Assert.DoesNotContain(game.upperReferenceObjects, thing => thing.Require<Collider>().Enabled);
    }

    [Fact]
    public void The_gems_that_are_left_to_count_are_as_many_as_the_answer_and_rock_from_press_to_press()
    {
        using var tester = new Playtester("GP_Game_610");
        tester.PlayToTurn(2);
        var game = (Override_GP_Game_610_ChallengeController)tester.Game;
        var (second, third) = (game.challenges[1], game.challenges[2]);
        Assert.Equal(second.UnderneathCave.Count, second.Below.Count(IsDim));

        var (right, gem) = (tester.PlayToTurn(3).Right.Thing, third.Below[^1]);
        // Each touch flips the state: the first starts the gem, the second stills it, the third
        // starts it again.
        foreach (var rocks in (bool[])[true, false, true])
        {
            tester.Touch(gem);
            Assert.Equal(rocks, tester.Rocks(gem));
        }

        tester.Touch(right);
        tester.Host.Run(0.5);
        Assert.False(tester.Rocks(gem));
        // Before the answer the dim gems matched the cave's count in the round before; half a
        // second after it, one fewer than InCave.Count is dim.
        Assert.Equal(third.InCave.Count - 1, third.Below.Count(IsDim));

        static bool IsDim(SceneObject gem) => gem.Require<SpriteRenderer>().Alpha < 0.8f;
    }

    [Fact]
    public void A_vegetable_shakes_about_its_own_place()
    {
        using var tester = new Playtester("GP_Game_219");
        tester.PlayToTurn(round: 2);
        var carrot = World.Find<GP_Game_219_VegetableWiggle>()!.Owner;
        var home = carrot.Position;

        tester.Touch(carrot);
        // Being away from home first shows that the shake began, so that the exact return a second
        // later means something.
        Assert.NotEqual(home, carrot.Position);
        tester.Host.Run(1);

        Assert.Equal(home, carrot.Position);
    }

    [Fact]
    public void A_count_that_is_abandoned_leaves_nothing_open_and_the_question_follows()
    {
        using var tester = new Playtester("GP_Game_079");
        var game = (GPGame079_ChallengeController)tester.Game;
        tester.Touch(tester.PlayToTurn(round: 2).Right.Thing);

        // The question has to come back within 48 seconds although nobody finishes the count.
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, 48);

        Assert.DoesNotContain(game.referenceObjects, rocket => rocket.Require<Collider>().Enabled);
    }
}
