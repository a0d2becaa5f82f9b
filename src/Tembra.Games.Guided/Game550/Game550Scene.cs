using Tembra.Games.Sets.Dreams;

namespace Tembra.Games.Guided.Game550;

/// <summary>
/// On the hills, a sheep dreams of two things, and the child finds the one whose word starts like two others.
/// </summary>
public sealed class Game550Scene() : GuidedScene(550, Setting.Hills, new SameFirstSound(level: 2))
{
    private const float CloudWidth = 3.9f;
    private static readonly Vector2 Sign = new(0, 2.5f);
    private static readonly Vector2[] Places = [new(-3.1f, -0.1f), new(3.1f, -0.1f)];

    protected override Line Story => new("What is the sheep dreaming of?", "¿Con qué sueña la oveja?");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    /// <summary>A sheep stands on the stage, so it would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Sheep);

    protected override void Build(Stage stage)
    {
        var words = stage.Subjects(new() { IsBare = true, Area = Bounds.Around(Sign, new(4.4f, 1.3f)) });
        stage.Line(3.4f);
        stage.Ending.Before.Fade(stage.Prop(stage.Furniture.Board(400, 156), Sign, order: -12).Pegged(), 0);
        var game = stage.Controller(
            new Override_GP_Game_550_ChallengeController
            {
                correctAnswerCloud = [GreenCloud(side: -1), GreenCloud(side: 1)],
            }
        );
        Fixtures.SharedRewards();
        stage.Options(
            new()
            {
                Count = 2,
                On = DreamPuffs.Cloud,
                Size = new(CloudWidth),
                Layout = Layout.At(Places),
                Children = [OptionPart.Holder, OptionPart.Picture],
            }
        );
        foreach (var (place, cloud) in Places.Index())
        {
            // Both dreams rise from its head, which is on the left.
            if (cloud.X < 0)
                stage.AddPuffs(place, large: new(1.15f, -1.45f), small: new(1.5f, -1.85f));
            else
                stage.AddPuffs(place, large: new(-1.9f, -1.25f), small: new(-2.75f, -1.5f));
        }

        stage.DreamsOn(step: 2.1f, sleepers: -0.8f);
        stage.Effects.shouldWrongAnswerFade = false;
        stage.RocksHint(game.WiggleOptionInfinite);
        var sheep = stage
            .Standing(Pictures.Sheep.Asleep(), new Vector2(0, -3.7f), size: 2.3f)
            .Animated(Motions.Breathe);
        stage.Every(round => round.Correct.Before).Play(sheep, Motions.Hop);
        foreach (var round in stage.Rounds)
            round.Solved.Speech.PicksOut(
                [.. words[round.Index].Select(word => word.Owner), round.Right.Object],
                round.Lesson.Explanation
            );
    }

    /// <summary>With a green rim, and a tick on its outer side.</summary>
    private static Sprite GreenCloud(int side) =>
        Mounting
            .Compose(
                Mounting.Compose(Holders.Cloud.Sprite.Silhouette(Palette.Green), Holders.Cloud.Sprite, 0.9f, default),
                Controls.Tick,
                0.7f,
                new Vector2(1.1f * side, 0.3f)
            )
            .Fitted(CloudWidth, CloudWidth);
}
