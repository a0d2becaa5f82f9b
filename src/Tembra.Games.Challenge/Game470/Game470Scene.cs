using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game470;

/// <summary>On the ice, the child puts sounds together, and the sun frees that word's thing for the penguin.</summary>
public sealed class Game470Scene() : ChallengeScene(470, Setting.Ice, new Blending(level: 3))
{
    private const int Blocks = 3;
    private const float ShelfLevel = 0.85f;
    private static readonly Vector2 Sun = new(-3.6f, 3);

    public override Sprite Icon => Holders.IceBlock.With(Pictures.Penguin);

    protected override Line Story => new("The penguin's things have frozen!", "¡Las cosas del pingüino se congelaron!");

    /// <summary>
    /// The sun shines above, so it would look like one more answer. And nothing hot or woven is frozen in.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        !round.Offers(Pictures.Sun)
        && !round.Offers(Pictures.Cup)
        && !round.Offers(Pictures.Web)
        && round.Right.Concat(round.Wrong.Take(Blocks - 1)).All(MayFreeze);

    /// <summary>What the penguin has back already is not in the ice once more.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        var freed = Dealt.Take(challenge - 1).Select(other => other.Right[0].Value);
        return round with
        {
            Wrong = [.. round.Wrong.OrderBy(choice => freed.Contains(choice.Value) || !MayFreeze(choice))],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.Prop(Pictures.Sun, Sun, size: 1.6f).Animated(Motions.Breathe);
        var game = stage.Controller(
            new Game_470_ChallangeController
            {
                blocks = IceBlockSet.Freeze(
                    stage,
                    new()
                    {
                        Count = Blocks,
                        Size = new(2.5f),
                        Layout = Layout.Ground(y: -3.7f),
                    }
                ),
                TrailObject = SeekingTrail.Beam(stage, Sun),
            }
        );
        var penguin = stage.Standing(Pictures.Penguin, new Vector2(-2.2f, ShelfLevel), size: 1.7f);
        var shelf = stage.Shelf(680, new Vector2(0.95f, ShelfLevel), order: -9);
        var freed = stage.Earns(
            round =>
                stage.Standing(
                    round.Right.Choice.Picture,
                    new Vector2(1.5f + stage.InRow(round, 1.2f), ShelfLevel),
                    1.1f
                ),
            Sounds.Hop
        );
        foreach (var place in freed.Append(shelf))
            stage.TakesAnswers(place);
        stage.Every(round => round.Solved.Before).Hide(game.TrailObject.Owner).Play(penguin, Motions.Hop);
    }

    /// <summary>Nothing alive is.</summary>
    private static bool MayFreeze(Choice choice) => choice.Value is Thing { Topic: not (Topic.Animals or Topic.Body) };
}
