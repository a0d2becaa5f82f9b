namespace Tembra.Games.Guided.Game407;

/// <summary>In the park, the child finds the balloon with the spoken number, and it pops.</summary>
public sealed class Game407Scene() : GuidedScene(407, Setting.Park, new NumeralNames(level: 1))
{
    public override Sprite Icon => Pictures.Balloon;

    protected override Line Story => new("Look at all the balloons!", "¡Mira cuántos globos!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_407ChallengeController());
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Size = new(3, 4.4f),
                Layout = Layout.Scatter(Floor.Play.Grown(-0.3f), optionHeight: 5.4f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );

        // At the end there are new ones with all the numbers found.
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, 1.4f), step: 2.1f);

        stage.Intro.After.Signal(game.SwitchMouthResolver);
        foreach (var round in stage.Rounds)
            round
                .Correct.After.Effect(Fx.Confetti, round.Right.Object)
                .Sound(Sounds.Pop)
                .Signal(game.DeactivateCorrectOption)
                .Wait(0.6);
    }
}
