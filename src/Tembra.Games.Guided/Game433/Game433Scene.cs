using Tembra.Games.Sets.Matches;

namespace Tembra.Games.Guided.Game433;

/// <summary>
/// At the pond, the child finds the picture that rhymes, and a bird brings it to the swan that makes up a poem.
/// </summary>
public sealed class Game433Scene() : GuidedScene(433, Setting.Pond, new Rhymes(level: 1))
{
    public override Sprite Icon => Pictures.Swan;

    protected override Line Story => new("The swan is making up a poem!", "¡El cisne está inventando un poema!");

    protected override void Build(Stage stage)
    {
        // Between two answers, since the bird comes to sit on them.
        stage.Prop(Pictures.Swan, new Vector2(-1.7f, -1.05f), size: 2, order: -5).Animated(Motions.Bob);
        var bird = new Courier(stage, Creatures.FlyingBird, perch: new Vector2(4.6f, 2.6f), size: 1.5f);
        var game = stage.Controller(new GP_Game_433ChallengeController { birdOption = bird.Load });
        stage.Subjects(new() { On = Holders.SpeechBubbleOf(0), Area = new(new(-4.7f, 0.2f), new(1.3f, 3.7f)) });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(2.1f),
                Layout = Layout.Row(y: -2.9f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );

        stage.Exhibits(stage.Each(round => Holders.Bubble.With(round.Matched())), new Vector2(0, -2.8f), step: 1.9f);
        var hinted = stage.Rounds[1];
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        hinted.Question.After.Signal(() => game.ContinousOptionWiggle(hinted.Options.IndexOf(hinted.Right)));
        bird.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
