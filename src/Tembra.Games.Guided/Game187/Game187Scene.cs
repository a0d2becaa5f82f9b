using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game187;

/// <summary>In the hills, the child finds the word that ends with a sound, and a helicopter lifts it away.</summary>
public sealed class Game187Scene() : GuidedScene(187, Setting.Hills, new LastSounds(level: 2))
{
    /// <summary>A helicopter with a hook on a rope. Its pivot is a little above the hook's end.</summary>
    private static readonly Sprite Lifter = Composed
        .Painted(
            "helicopter with a hook",
            300,
            340,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Line("M0 0V128", Paints.Bark, 5);
                s.Line("M0 128V142Q-16 146-14 156Q-8 168 6 162", Paints.Steel.Dark(0.3f), 7);
                canvas.DrawFitted(Pictures.Helicopter, Composed.Around(0, -40, 280, 280));
            },
            Posture.Floats
        )
        .WithPivot(0.5f, 0.16f);

    public override Sprite Icon => Pictures.Helicopter;
    protected override Line Story =>
        new("The helicopter has come to pick up our things!", "¡El helicóptero vino a recoger nuestras cosas!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var helicopter = new Courier(stage, Lifter, perch: new Vector2(0, 1.3f), size: Lifter.Size.Y);
        var game = stage.Controller(new GP_Game_187_ChallengeController { birdOption = helicopter.Load });
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Layout = Layout.Ground(),
                Children = OptionStyle.Cards,
            }
        );
        stage.Every(round => round.Correct.After).Sound(Sounds.Motor);
        helicopter.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
