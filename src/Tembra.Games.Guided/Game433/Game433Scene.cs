namespace Tembra.Games.Guided.Game433;

/// <summary>At the pond, the child finds the picture that rhymes, and a swan carries it off.</summary>
public sealed class Game433Scene() : GuidedScene(433, Setting.Pond, new Rhymes(level: 1))
{
    public override Sprite Icon => Pictures.Swan;

    protected override Line Story => new("The swan is making up a poem!", "¡El cisne está inventando un poema!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding(clearsAnswers: true);
        var swan = new Courier(stage, Pictures.Swan, perch: new Vector2(0, -0.75f));
        var game = stage.Controller(new GP_Game_433ChallengeController { birdOption = swan.Load });
        stage.Subjects(new() { On = Holders.SpeechBubbleOf(0), Area = new(new(-3, 0.2f), new(3, 3.7f)) });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(2.1f),
                Layout = Layout.Row(y: -2.95f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );

        var hinted = stage.Rounds[1];
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        hinted.Question.After.Signal(() => game.ContinousOptionWiggle(hinted.Options.IndexOf(hinted.Right)));
        swan.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
