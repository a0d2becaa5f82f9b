/*
 * Stages three rounds in which a jet lays a row of clouds that the child then counts. Build makes
 * one jet and one row of number badges for all rounds, and the controller lights the badges by
 * signal. For each round it shifts the badges to fit the row, has Fly script the flight and the
 * clouds, and adds the counting steps. The number of clouds is Spared plus one throughout, so the
 * badge that stays lit is the total.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Guided.Game344.GP_Game_344_challengeController;

namespace Tembra.Games.Guided.Game344;

/// <summary>Over the hills, a jet puffs a row of little clouds, and the child tells how many there are.</summary>
public sealed class Game344Scene()
    : GuidedScene(344, Setting.Hills.Without("pines"), new HowMany(level: 2, Pictures.Cloud))
{
    private const int MostClouds = 10;
    private const float Step = 1.08f;
    private const double PuffTime = 0.3;

    /// <summary>Where the jet comes to rest, in places after the last cloud.</summary>
    private const float Lead = 0.1f;

    /// <summary>
    /// PlaceOf takes its height from here, so a change of Y moves the clouds and badges along with
    /// the jet's path.
    /// </summary>
    private static readonly Vector2 Runway = new(-10.3f, 2.5f);

    private static readonly Sprite Jet = Drawn.Sprite(
        "jet from the side",
        s =>
        {
            // Later shapes cover earlier ones: the tail fin goes behind the body, and the wing
            // comes last, over it.
            s.Bold(Curve("M-112-10L-134-66H-100L-62-20Z"), Paints.Cobalt, 5);
            s.Bold(Curve("M-124-14Q-60-30 50-28Q112-26 130 6Q112 28 40 28H-50Q-108 18-124-14Z"), 0xF4F7FC, 5);
            s.Flat(Curve("M78-19Q104-16 116 0H84Q78 0 78-6Z"), Paints.Cobalt.Dark(0.2f));
            for (var x = -54; x <= 54; x += 27)
                s.Flat(Disc(x, -7, 7), new Ink(Palette.Sky));
            s.Bold(Curve("M34 8L-36 58H-68L-30 8Z"), Paints.Cobalt, 5);
        },
        Posture.Floats
    );

    public override Sprite Icon => Pictures.Airplane;
    protected override Line Story => new("This jet can puff little clouds!", "¡Este avión hace nubecitas!");
    protected override int RoundCount => Spared.Count;

    /// <summary>
    /// Spared holds indexes from 0, so the right answers are 10, 7 and 8.
    /// </summary>
    protected override bool Suits(Round round, int challenge) => round.Right[0].Value.Equals(Spared[challenge - 1] + 1);

    protected override void Build(Stage stage)
    {
        var jet = new SceneObject("Jet", stage.Play) { Position = Runway };
        stage.Prop(Jet, Runway + Vector2.UnitX, size: 2.4f, jet, order: 5);
        // Without the first badge, index 0 belongs to the first cloud, as the controller's indexes
        // require.
        var numbers = Badges.UpTo(MostClouds)[1..];
        // Stays at the origin while the badges are placed. Each round then moves this parent, and
        // all badges with it.
        var row = new SceneObject("Numbers", stage.Play);
        var game = stage.Controller(
            new GP_Game_344_challengeController
            {
                smokeTrial = stage.Each(_ => Fx.PuffTrail.Create(jet)),
                highlights =
                [
                    .. numbers.Select(
                        (number, place) => stage.Prop(number, PlaceOf(place) - 1.1f * Vector2.UnitY, 1, row).Unseen()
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
        stage.Reunites(stage.NumbersFound(_ => Holders.Sign()), level: -3.7f, step: 2.3f, size: 2);
        stage.OwnSubjects();
        stage.EndsWith(Kept.Question);
        stage.PointsAtOptionsWith(game.OptionWiggle);

        foreach (var round in stage.Rounds)
        {
            var clouds = Spared[round.Index] + 1;
            // Seven clouds shift the row by 1.08 and ten by -0.54. Either way its middle lies at
            // -0.54, half a step to the left, which leaves room for the jet in front.
            round.Prepare(() => row.Position = Middle(clouds));
            Fly(stage, game, round, jet, clouds);
            // The first round counts aloud right after its question. The later ones do so only in
            // the feedback to a wrong option, so that the answer isn't given away.
            var aloud = round.Number == 1 ? round.Question : round.Options.First(option => !option.IsRight).Feedback;
            for (var cloud = 1; cloud <= clouds; cloud++)
            {
                aloud.After.Signal(game.ActivateHighlight).Say(Patter.Count(cloud));
                // In later rounds a right answer is confirmed by a count in sounds, one highlight
                // to each. The first round has already been counted aloud.
                if (round.Number > 1)
                    round.Correct.Before.Signal(game.ActivateHighlight).Sound(Sounds.Count(cloud)).Wait(PuffTime);
            }
            aloud.After.Signal(game.DeactivateHighlight);
            round.Correct.Before.Wait(PuffTime).Signal(game.DeactivateHighlight);
        }
    }

    /// <summary>
    /// How far the places move for a row of so many clouds to lie in the middle, with the jet before it.
    /// </summary>
    private static Vector2 Middle(int clouds) => Vector2.UnitX * Step * (MostClouds - clouds - 1) / 2;

    /// <summary>
    /// Ten places centred on 0: place 0 lies at -4.86 and place 9 at 4.86.
    /// </summary>
    private static Vector2 PlaceOf(int cloud) => Runway with { X = Step * (cloud - (MostClouds - 1) / 2f) };

    /// <summary>
    /// The jet flies on one place at a time, leaves a cloud at each, and is off to the next row once the question has been answered.
    /// </summary>
    private static void Fly(
        Stage stage,
        GP_Game_344_challengeController game,
        StagedRound round,
        SceneObject jet,
        int clouds
    )
    {
        const int RunUp = 3;
        // The steps rely on an even speed of one place per PuffTime, hence the linear easing. For
        // seven clouds the jet needs 0.9 seconds to the first place and 2.13 for the remaining 7.1
        // places.
        var flight = round.Question.Before;
        flight
            .Signal(() => jet.Position = Runway, "line up")
            .Signal(game.PlayJettSmoke)
            .Sound(Sounds.Rocket)
            .Signal(() => jet.MoveTo(PlaceOf(0) + Middle(clouds), PuffTime * RunUp).Ease(Ease.Linear), "fly in")
            .Wait(PuffTime * RunUp)
            .Signal(
                () =>
                    jet.MoveTo(
                            PlaceOf(clouds) + new Vector2(Lead * Step, 0) + Middle(clouds),
                            PuffTime * (clouds + Lead)
                        )
                        .Ease(Ease.Linear),
                "fly on"
            );
        // The second move is already under way, and each wait lasts as long as the jet takes for
        // one place, so each cloud pops up where the jet is just then.
        for (var place = 0; place < clouds; place++)
        {
            var cloud = stage.Prop(Pictures.Cloud, PlaceOf(place) + Middle(clouds), size: Step, round.Group).Hidden();
            flight.Show(cloud).Play(cloud, Motions.PopIn).Wait(PuffTime);
        }
        round.Question.After.Signal(game.smokeTrial[round.Index].Stop);
        round.Correct.After.Play(jet, Motions.Spin);
        // Leaves on the right, as far from the middle as it came in. The next round's "line up"
        // puts it back on the left.
        if (!round.Stays)
            round.Solved.After.Move(jet, Runway with { X = -Runway.X }, PuffTime * RunUp);
    }
}
