using Tembra.Games.Sets.Readings;

namespace Tembra.Games.Challenge.Game531;

/// <summary>In the barn, the child reads the hen's word, and a chick pops out of the egg with its picture.</summary>
public sealed class Game531Scene() : ChallengeScene(531, Setting.Barn, new ReadTheWord(level: 4))
{
    private const float Perch = -1.1f;
    private const double ComingTime = 0.8;

    protected override Line Story => new("The hen's eggs are about to hatch!", "¡Los pollitos están a punto de nacer!");

    /// <summary>The hen who asks stands by, so it would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Hen);

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { On = Holders.SpeechBubble, Area = new(new(-2.8f, 0.9f), new(1.6f, 3.9f)) });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Egg,
                Size = new(2.6f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        var game = stage.Controller(
            new Game_531_ChallangeController
            {
                Poof1 = new(stage.Rounds[0].Options[0].Home, size: 1.4f),
                Poof2 = new(size: 1.4f),
            }
        );
        var hen = stage.Standing(Pictures.Hen, new Vector2(-2.8f, Perch), size: 1.9f);
        foreach (var round in stage.Rounds)
        {
            round.Prepare(() => game.Poof2.Position = round.Right.Home);
            round.Correct.After.Signal(game.FadeOutAnswerChoices);
            round.Skip.After.Signal(game.Poof2.Play);
            round.Solved.After.Fade(round.Right.Object, 0).Play(hen, Motions.Hop);
        }
        stage
            .Ending.Before.Move(hen, new Vector2(-3.7f, -3.4f), ComingTime)
            .Signal(() => hen.ScaleTo(1.2f, ComingTime));
        stage.Earns(round => Hatch(stage, round), Sounds.Chirp);
        stage.Exhibits(
            stage.Each(round => Cards.Picture(round.Right.Choice.Picture, Hue.At(round.Index))),
            new Vector2(0, 2),
            step: 1.9f
        );
        stage.ExhibitsWords(Cards.Blank(Hue.Blue, 260, 126), new Vector2(0, 0.6f), step: 1.9f);
    }

    /// <summary>The chick joins the hen at the back, and comes closer with her to say goodbye.</summary>
    private static SceneObject Hatch(Stage stage, StagedRound round)
    {
        var chick = stage.Standing(Pictures.Chick, new Vector2(1.1f * round.Index - 1, Perch), size: 1, order: 30);
        stage
            .Ending.Before.Move(chick, new Vector2(1.45f * round.Index - 1.7f, -3.4f), ComingTime)
            .Signal(() => chick.ScaleTo(1.3f, ComingTime));
        return chick;
    }
}
