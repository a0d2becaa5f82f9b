using Tembra.Games.Sets.Readings;

namespace Tembra.Games.Guided.Game531;

/// <summary>
/// In the barn, the child reads the hen's word and finds the egg with its picture, out of which a chick hatches.
/// </summary>
public sealed class Game531Scene() : GuidedScene(531, Setting.Barn, new ReadTheWord(level: 4))
{
    private const float Perch = -0.95f;

    /// <summary>Of the hen and her chicks, who come closer to say goodbye.</summary>
    private const double ComingTime = 0.8;

    protected override Line Story => new("The hen's eggs are about to hatch!", "¡Los pollitos están a punto de nacer!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    /// <summary>The hen who asks stands by, so it would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Hen);

    protected override void Build(Stage stage)
    {
        stage.SharedSubjects(new() { On = Holders.SpeechBubble, Area = new(new(-2.6f, 0.9f), new(1.8f, 4)) });
        var game = stage.Controller(new GP_Game_531_ChallengeController());
        Fixtures.SharedRewards();
        stage.HintedOptions(
            game,
            new()
            {
                On = Holders.Egg,
                Size = new(2.4f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        var hen = stage.Standing(Pictures.Hen, new Vector2(-3.3f, Perch), size: 2.4f);
        // She looks at what she says.
        hen.Picture().FlipX = true;
        stage.Every(round => round.Correct.Before).Sound(Sounds.Cluck).Play(hen, Motions.Hop);
        var chicks = stage.Earns(
            round => stage.Standing(Pictures.Chick, new Vector2(1.2f * round.Index - 0.8f, Perch), size: 1),
            Sounds.Chirp
        );
        stage.Exhibits(
            stage.Each(round => Cards.Picture(round.Right.Choice.Picture, Hue.At(round.Index))),
            new Vector2(0, 2),
            step: 1.9f
        );
        stage.ExhibitsWords(Cards.Blank(Hue.Blue, 260, 126), new Vector2(0, 0.6f), step: 1.9f);
        stage.Ending.Before.Move(hen, new Vector2(-3.2f, -3.4f), ComingTime);
        foreach (var (place, chick) in chicks.Index())
            stage
                .Ending.Before.Move(chick, new Vector2(1.5f * place - 0.9f, -3.4f), ComingTime)
                .Signal(() => chick.ScaleTo(1.4f, ComingTime));
    }
}
