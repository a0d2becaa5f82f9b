using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Games.Guided.Game344.GP_Game_344_challengeController;

namespace Tembra.Games.Guided.Game344;

/// <summary>Over the hills, a jet puffs a row of smoke rings, and the child tells how many there are.</summary>
public sealed class Game344Scene() : GuidedScene(344, Setting.Hills, new HowMany(level: 2, Ring))
{
    private const int MostRings = 10;
    private const float Step = 1.25f;
    private const double PuffTime = 0.3;

    private static readonly Vector2 Runway = new(-9.5f, 2.5f);

    private static readonly Thing Ring = new(
        Topic.Weather,
        "ring",
        "el aro",
        Composed.Drawn(
            "smoke ring",
            Thing.Size,
            Thing.Size,
            s => s.Bold(Forms.Disc(0, 0, 54) - Forms.Disc(0, 0, 28), Paints.Rose, 5)
        )
    );

    public override Sprite Icon => Pictures.Airplane;
    protected override Line Story => new("This jet can puff rings of smoke!", "¡Este avión hace aros de humo!");
    protected override int RoundCount => Spared.Count;

    protected override bool Suits(Round round, int challenge) => round.Right[0].Value.Equals(Spared[challenge - 1] + 1);

    protected override void Build(Stage stage)
    {
        var jet = new SceneObject("Jet", stage.Play) { Position = Runway };
        stage.Prop(Pictures.Airplane, Runway + Vector2.UnitX, size: 2, jet, order: 5).Rotation = -45;
        var numbers = Badges.UpTo(MostRings)[1..];
        var row = new SceneObject("Numbers", stage.Play);
        var game = stage.Controller(
            new GP_Game_344_challengeController
            {
                smokeTrial = stage.Each(_ => Fx.SparkleTrail.Create(jet)),
                highlights =
                [
                    .. numbers.Select(
                        (number, place) =>
                            stage.Prop(number, PlaceOf(place) - 1.2f * Vector2.UnitY, 1.05f, row).Unseen()
                    ),
                ],
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Sign(),
                Size = new(3.2f, 3.4f),
                Layout = Layout.Ground(),
            }
        );
        stage.OwnSubjects();
        stage.PointsAtOptionsWith(game.OptionWiggle);

        foreach (var round in stage.Rounds)
        {
            var rings = Spared[round.Index] + 1;
            round.Prepare(() => row.Position = Middle(rings));
            Fly(stage, game, round, jet, rings);
            var aloud = round.Number == 1 ? round.Question : round.Options.First(option => !option.IsRight).Feedback;
            for (var ring = 1; ring <= rings; ring++)
            {
                aloud.After.Signal(game.ActivateHighlight).Say(Patter.Count(ring));
                if (round.Number > 1)
                    round.Correct.Before.Signal(game.ActivateHighlight).Sound(Sounds.Count(ring)).Wait(PuffTime);
            }
            aloud.After.Signal(game.DeactivateHighlight);
            round.Correct.Before.Wait(PuffTime).Signal(game.DeactivateHighlight);
        }
    }

    /// <summary>How far the places move for a row of so many rings to lie in the middle.</summary>
    private static Vector2 Middle(int rings) => Vector2.UnitX * Step * (MostRings - rings) / 2;

    private static Vector2 PlaceOf(int ring) => Runway with { X = Step * (ring - (MostRings - 1) / 2f) };

    /// <summary>The jet crosses the sky one place at a time, and leaves a ring at each of the first.</summary>
    private static void Fly(
        Stage stage,
        GP_Game_344_challengeController game,
        StagedRound round,
        SceneObject jet,
        int rings
    )
    {
        const int RunUp = 3;
        var flight = round.Question.Before;
        flight
            .Signal(() => jet.Position = PlaceOf(-RunUp) + Middle(rings), "line up")
            .Signal(game.PlayJettSmoke)
            .Sound(Sounds.Rocket)
            .Signal(
                () =>
                    jet.MoveTo(PlaceOf(MostRings + RunUp) + Middle(rings), PuffTime * (MostRings + 2 * RunUp))
                        .Ease(Ease.Linear),
                "fly"
            )
            .Wait(PuffTime * RunUp);
        for (var place = 0; place < rings; place++)
        {
            var ring = stage.Prop(Ring, PlaceOf(place) + Middle(rings), size: 1.15f, round.Group).Hidden();
            flight.Show(ring).Play(ring, Motions.PopIn).Wait(PuffTime);
        }
        round.Question.After.Signal(game.smokeTrial[round.Index].Stop);
    }
}
