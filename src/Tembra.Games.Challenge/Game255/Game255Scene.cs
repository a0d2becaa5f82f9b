using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game255;

/// <summary>
/// In the city, the child orders the builder's plans by height, and the street gains a tower for each row.
/// </summary>
public sealed class Game255Scene() : ChallengeScene(255, Setting.City, new SizeOrder(level: 3))
{
    /// <summary>Of the drawn towers, the one that has room under the board.</summary>
    private const int BuiltHeight = 2;

    /// <summary>By round, how high they are once the board is gone.</summary>
    private static readonly int[] FinalHeights = [1, 2, 3, 3, 4];

    public override Sprite Icon => Pictures.Builder;

    protected override Line Story =>
        new(
            "We are building towers, but our drawings are mixed up!",
            "Estamos construyendo torres, ¡pero los dibujos están revueltos!"
        );

    protected override void Build(Stage stage)
    {
        var board = stage.Prop(SlotRow.Board(850, 230, legs: 100), new Vector2(0, 1.6f), order: -9);
        stage.Ending.Before.Fade(board, 0);
        new SlotRow(hue => Cards.Blank(hue, 170, 220)) { SlotLevel = 1.6f, HomeLevel = -2.6f }.Build(stage);
        var towers = stage.Each(round => Tower(round, BuiltHeight, apart: 1.7f, size: 2));
        stage.Earns(round => towers[round.Index], Sounds.Thud);
        foreach (var (round, tower) in stage.Rounds.Zip(towers))
        {
            var finished = Tower(round, FinalHeights[round.Index], apart: 2, size: 4).Hidden();
            stage.Ending.Before.Hide(tower).Show(finished).Play(finished, Motions.PopIn);
        }

        SceneObject Tower(StagedRound round, int height, float apart, float size) =>
            stage.Standing(
                round.Lesson.Right.Single(plan => Equals(plan.Value, height)).Picture,
                new Vector2(stage.InRow(round, apart), -1.2f),
                size,
                order: -8
            );
    }
}
