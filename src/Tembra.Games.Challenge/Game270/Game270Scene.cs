/*
 * Sets up a tap game with parcels beside a running toy belt. Build creates the controller, the
 * belt and two groups of options, one for the ordinary rounds and one for the flying challenge.
 * The local Run ties the belt to the timeline: it sets speed and movement before the intro and
 * before the praise of a round, and lets go afterwards.
 */
namespace Tembra.Games.Challenge.Game270;

/// <summary>
/// In the toy factory, the child finds the parcel with a number, and each one found sets the belt going faster.
/// </summary>
public sealed class Game270Scene() : ChallengeScene(270, Setting.SpaceStation.Cleared, new NumeralNames(level: 3))
{
    private const int FlyingBoxes = 3;
    private const float SlowestBelt = 2;
    private const float BeltStep = 0.5f;

    /// <summary>
    /// The last keys lie at 2 seconds, equal to FlightTime, which the controller waits for before
    /// it goes on.
    /// </summary>
    private static readonly AnimationClip Flight = new AnimationClip(
        "flight",
        Game_270_ChallengeController.FlightTime,
        ClipEnd.Hold
    )
        .Rotate("", (0, 0), (0.3f, 8), (0.6f, -8), (2, -25))
        .Eased(Ease.InQuad)
        .Move("", (0, 0, 0), (2, 2, 10));

    public override Sprite Icon => Pictures.Gift;

    protected override Line Story =>
        new("Welcome to my toy factory!", "¡Te doy la bienvenida a mi fábrica de juguetes!");

    /// <summary>
    /// Listing the same right answer three times gives the flying round three right boxes; other
    /// rounds pass through unchanged.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge != Game_270_ChallengeController.FlyingChallenge
            ? round
            : round with
            {
                Question = round.Question + new Line("It is on three boxes.", "Está en tres cajas."),
                Right = [.. Enumerable.Repeat(round.Right[0], FlyingBoxes)],
            };

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_270_ChallengeController { boxFlyingsfxClip = Sounds.Rocket });
        var belt = ToyBelt.Build(stage);
        var flying = stage.Rounds[Game_270_ChallengeController.FlyingChallenge - 1];
        var parcels = new OptionStyle
        {
            Count = 4,
            OnHue = FrameProps.Present,
            Size = new(2.2f),
            Layout = Layout.Ground(y: -3.8f),
        };
        stage.Options(parcels with { In = round => round != flying });
        stage.Options(parcels with { In = round => round == flying, Count = FlyingBoxes + 2, FreshEachRound = true });
        // The animator starts disabled and the controller enables it on a tap or a skip. Wrong
        // boxes have none, so FlightOf may be called for right ones only.
        foreach (var box in flying.Options.Where(option => option.IsRight))
            box.Object.Add(new Animator { States = new(Flight), Enabled = false });

        stage.Reunites(round => round.Answer, level: -3.8f, step: 2.1f, size: 2);

        Run(stage.Intro, SlowestBelt);
        // Round 1 runs at 2.5 and round 2 at 3; from round 3, at 3.5, the belt exceeds FastBelt
        // and the toys fall faster.
        foreach (var round in stage.Rounds)
            Run(round.Correct, SlowestBelt + BeltStep * round.Number);

        void Run(Section section, float speed)
        {
            section.Before.Signal(() => belt.SetSpeed(speed)).Signal(() => belt.SetShouldMove(true));
            // This only permits a stop: the belt rolls on until the row is loaded and in full
            // view.
            section.After.Wait(0.8).Signal(() => belt.SetShouldMove(false));
        }
    }
}
