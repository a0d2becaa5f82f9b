/*
 * Plays the burger game in scene Game_953, where burgers are tapped or carried to animals that
 * then fall asleep. Targetobjects holds those still to be fed and shrinks as they eat, while the
 * course's answers lose the burgers used. The tests follow both lists, and the last one checks the
 * order of events at the ending.
 */
using Tembra.Games.Named.Burgers;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

public sealed class BurgerTests : IDisposable
{
    private readonly Playtester tester = new("Game_953");

    private BurgerGameChallengeController Game => (BurgerGameChallengeController)tester.Game;

    public void Dispose() => tester.Dispose();

    [Fact]
    public void Two_quick_taps_bring_the_first_burger_to_the_bear()
    {
        var (burger, bear) = (tester.PlayToTurn(1).Right.Thing, Game.Targetobjects[0]);
        // The midpoint is worked out before the first touch, because the burger moves with it.
        var halfway = (burger.Position + bear.Position) / 2;

        tester.Touch(burger);
        // One touch brings the burger only to half height at normal size; the second sends it on
        // to the bear.
        Assert.Equal(halfway.Y, burger.Position.Y, tolerance: 0.01);
        Assert.Equal(Vector2.One, burger.Scale);
        tester.Touch(burger);
        tester.LookOn(() => Game.ChallengeId == 2);

        Assert.True(bear.Require<Animator>().GetBool(BurgerGameChallengeController.SleepFlag));
        Assert.DoesNotContain(burger, tester.Course.Answers);
    }

    [Fact]
    public void Any_burger_goes_to_anyone_who_is_awake_and_to_nothing_else()
    {
        // The bear is taken from the list before round 1 is played, since fed animals are removed
        // from it.
        var bear = Game.Targetobjects[0];
        tester.PlayToTurn(2);
        var (burger, cat) = (Game.OptionObject(3), Game.Targetobjects[2]);

        // The targets are the sleeping bear, another burger and a point above the host. After each
        // drop the burger must still be usable and within the play area.
        foreach (var noEater in (Vector2[])[bear.Position, Game.OptionObject(0).Position, Floor.Host + Vector2.UnitY])
        {
            tester.Carry(burger, noEater);
            Assert.True(burger.Active && tester.Course.AwaitsAnswer && Floor.Play.Contains(burger.Position));
        }
        tester.Carry(burger, cat.Position);
        tester.LookOn(() => Game.ChallengeId == 3);

        Assert.DoesNotContain(cat, Game.Targetobjects);
        Assert.DoesNotContain(burger, tester.Course.Answers);
    }

    [Fact]
    public void Everyone_eats_though_the_child_only_watches_and_the_puppy_lets_the_host_finish()
    {
        var game = Game;
        tester.LookOn(() => tester.IsEnding && tester.OpenTurn is not null);
        var puppy = World.Find<HelperOptionInteraction>()!.Owner.Require<Animator>();
        // All the animals have been fed by the ending, even though nobody answered.
        Assert.Empty(game.Targetobjects);

        // At this point the timeline is still running and the puppy must not be eating. The waits
        // below then expect the pause first and the eating after it.
        tester.Host.Run(10.5);
        Assert.False(
            game.timeLineControllerInstance.isTimelinePaused || puppy.GetBool(HelperOptionInteraction.EatFlag)
        );
        tester.Host.RunUntil(() => game.timeLineControllerInstance.isTimelinePaused, within: 5);
        tester.Host.RunUntil(() => puppy.GetBool(HelperOptionInteraction.EatFlag), within: 5);

        tester.LookOn(() => tester.IsOver);
        Assert.Equal("0%", tester.Record.percentage);
    }
}
