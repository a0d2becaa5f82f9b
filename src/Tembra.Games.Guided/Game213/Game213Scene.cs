/*
 * Stages a listening game in which the child taps the airplane whose banner shows the spoken word.
 * Build places the options first, since the controller needs the animators made from them, and
 * then writes the speech of round 1, each solved airplane's flight and the reunion at the end.
 */
namespace Tembra.Games.Guided.Game213;

/// <summary>Over the beach, airplanes tow words on banners, and the one with the spoken word zooms away.</summary>
public sealed class Game213Scene() : GuidedScene(213, Setting.Beach, new SightWords(level: 1))
{
    private const double FlightTime = 1.2;

    /// <summary>
    /// Starts and ends at 0 degrees, so the airplane is level again after 0.8 seconds. The
    /// controller plays it by the name given here.
    /// </summary>
    private static readonly AnimationClip Wiggle = new AnimationClip(
        GP_Game_213_ChallengeController.WiggleClip,
        0.8f
    ).Rotate("", (0, 0), (0.15f, 5), (0.35f, -5), (0.6f, 3), (0.8f, 0));

    public override Sprite Icon => Pictures.Airplane;

    protected override Line Story =>
        new("Look up! An airplane is pulling a word!", "¡Mira arriba! ¡Un avión lleva una palabra!");

    protected override void Build(Stage stage)
    {
        var style = new OptionStyle
        {
            OnHue = Aircraft.BannerPlane,
            Size = new(6.4f, 2),
            Motion = Motions.Bob,
            Input = () => new GP_Game_213InteractionManager(),
        };
        // Round 1 has a single airplane, and later rounds have three places.
        stage.Options(style with { Count = 1, Layout = Layout.Row(y: 2.4f), In = round => round.Number == 1 });
        stage.Options(
            style with
            {
                Layout = Layout.At(new(-2.6f, 2.8f), new(2.7f, 3.3f), new(0.2f, 1.15f)),
                In = round => round.Number > 1,
            }
        );
        // One set of animators serves every round after the first. The controller looks it up at
        // ChallengeId - 2, so challenge 2 reads entry 0, and challenge 1 finds nothing and rocks
        // no wings.
        AnimationClips wiggles = new([
            .. stage.Rounds[1].Options.Select(option => option.Object.Animated(null, Wiggle).Require<Animator>()),
        ]);
        stage.Controller(
            new GP_Game_213_ChallengeController { animationClips = [.. stage.Rounds.Skip(1).Select(_ => wiggles)] }
        );

        stage.Decoration(Pictures.Bucket, new Vector2(-0.7f, -2.9f), size: 1.5f);
        stage.Decoration(Pictures.Ball, new Vector2(0.9f, -3.1f), size: 1.2f);

        // The first airplane flies alone.
        var word = stage.Rounds[0].Right.Choice.Value;
        stage
            .Rounds[0]
            .Question.Speech.Clear()
            .Say(new Line($"This is the word | {word}. Tap it!", $"Aquí dice | {word}. ¡Tócalo!"));
        foreach (var round in stage.Rounds)
        {
            // The wait equals the flight time, so what follows starts once the airplane has
            // arrived at x = -12.
            round
                .Solved.After.Sound(Sounds.Engine)
                .Move(round.Right.Object.Parent!, new Vector2(-12, 4), FlightTime, hop: -1)
                .Wait(FlightTime);

            // In the end, all airplanes with words are back.
            var back = new Vector2(stage.InRow(round, 2) - 0.25f, 1.4f + 1.3f * (round.Index % 2));
            // Stays hidden until the ending; heights alternate between 1.4 and 2.7 by round.
            var airplane = stage.Prop(round.Answer, back, size: 2.9f, stage.Backdrop).Hidden();
            stage.Ending.Before.Enters(airplane);
        }
    }
}
