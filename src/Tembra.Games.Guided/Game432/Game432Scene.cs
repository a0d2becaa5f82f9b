namespace Tembra.Games.Guided.Game432;

/// <summary>
/// Under water, the child finds the picture that starts with a sound, and a dolphin swims off with it.
/// </summary>
public sealed class Game432Scene() : GuidedScene(432, Setting.UnderWater, new FirstSounds(level: 1))
{
    public override Sprite Icon => Pictures.Dolphin;

    protected override Line Story => new("The dolphin has found some bubbles!", "¡El delfín encontró unas burbujas!");

    /// <summary>The dolphin swims above the answers, so it is none of them.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Dolphin);

    protected override void Build(Stage stage)
    {
        var perch = new Vector2(3.6f, 3);
        var dolphin = new Courier(stage, Pictures.Dolphin, perch);
        var game = stage.Controller(new GP_Game_432ChallengeController { birdOption = dolphin.Load });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Layout = Layout.Arc(y: -0.8f, rise: -0.8f),
                Motion = Motions.Bob,
                From = new SceneObject("Snout of the dolphin", stage.Play) { Position = perch },
                Children = OptionStyle.Cards,
            }
        );

        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, -0.2f), step: 2.1f);
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        dolphin.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
