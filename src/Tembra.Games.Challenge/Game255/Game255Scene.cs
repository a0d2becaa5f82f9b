using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game255;

/// <summary>
/// In the city, the child orders the builder's plans by height, and the street gains a tower for each row.
/// </summary>
public sealed class Game255Scene() : ChallengeScene(255, Setting.City, new SizeOrder(level: 3))
{
    /// <summary>Of the drawn towers, the one that has room under the board.</summary>
    private const int BuiltHeight = 2;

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
        stage.Sprouts(
            round =>
                stage.Standing(
                    round.Lesson.Right.Single(plan => plan.Value is BuiltHeight).Picture,
                    new Vector2(stage.InRow(round, 1.7f), -1.2f),
                    size: 2,
                    order: -8
                ),
            Sounds.Thud
        );
    }
}
