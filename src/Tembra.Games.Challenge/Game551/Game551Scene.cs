/*
 * Sets up a game of finding the helper for a job, with four options on billboards and a bus that
 * collects the right answers. Each helper found becomes a child of the bus, so when the ending
 * moves the bus off the stage, the passengers go with it. Adapted keeps those already aboard from
 * coming early among the wrong answers.
 */
namespace Tembra.Games.Challenge.Game551;

/// <summary>On the avenue, the child finds the helper for each job, who then takes a seat on the bus to work.</summary>
public sealed class Game551Scene() : ChallengeScene(551, Setting.Avenue, new CommunityHelpers(level: 3))
{
    private const float SeatStep = 1.25f;

    private static readonly Vector2 Stop = new(-0.3f, Setting.Avenue.Place.Lanes[^1].Center.Y);

    protected override Line Story =>
        new("The bus is waiting to take the helpers to work!", "¡El autobús espera para llevar a todos al trabajo!");

    /// <summary>Who sits on the bus already is offered last.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        // Holds the right answers of the rounds before this one: none for challenge 1, the first
        // two for challenge 3.
        var aboard = Dealt.Take(challenge - 1).Select(earlier => earlier.Right[0].Value);
        // False sorts before true and the sort is stable, so helpers not yet aboard come first in
        // their old order. Nobody is removed, which leaves the number of wrong answers unchanged.
        return round with { Wrong = [.. round.Wrong.OrderBy(helper => aboard.Contains(helper.Value))] };
    }

    protected override void Build(Stage stage)
    {
        stage.Controller(new Override_Game_551_ChallengeController());
        Fixtures.SharedRewards();
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Billboard,
                Size = new(2.6f),
                Layout = Layout.Ground(1.05f, width: 11.4f),
            }
        );

        var bus = stage.Prop(Cars.Bus, Stop, order: -4);
        stage.TakesAnswers(bus);
        // Seats go by the round's place in the row, 1.25 apart, and the bus is the parent.
        stage.Gathers(
            round =>
                stage.Prop(
                    round.Right.Choice.Picture,
                    Stop + new Vector2(stage.InRow(round, SeatStep), 1.8f),
                    size: 1.05f,
                    bus,
                    order: 30
                ),
            Sounds.Hop
        );
        // Only X changes, so the bus stays level as it leaves to the left.
        stage.Ending.After.Sound(Sounds.Horn).Move(bus, Stop with { X = -13 }, seconds: 2).Wait(2);
    }
}
