using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game254;

/// <summary>
/// In the kitchen, the child lines up plates by the size of their pictures, and a cake rises bigger and bigger.
/// </summary>
public sealed class Game254Scene()
    : ChallengeScene(254, Setting.Kitchen.Without("window", "pot"), new SizeOrder(level: 1))
{
    private const float ShelfTop = 0.3f;
    private const int ShelfWidth = 1040;

    public override Sprite Icon => Pictures.Cake;

    protected override Line Story =>
        new("The cake grows each time we line up the plates!", "¡El pastel crece cada vez que acomodamos los platos!");

    protected override void Build(Stage stage)
    {
        // A leg in its middle would stand behind a plate.
        stage.Shelf(ShelfWidth, new Vector2(-1.2f, ShelfTop), order: -8).Picture().Sprite = stage.Scene.Setting.Shelf(
            ShelfWidth,
            ShelfTop,
            legs: 474
        );
        var bench = stage.Prop(stage.Furniture.Table(820, 70).WithPivot(0.5f, 0.93f), new Vector2(0, -3.2f), order: -8);
        stage.Ending.Before.Fade(bench, 0);
        new SlotRow(FrameProps.Dish)
        {
            SlotLevel = ShelfTop + 0.96f,
            HomeLevel = -2.1f,
            Width = 9.8f,
            IsRound = true,
        }.Build(stage);
        stage.Reunites(
            Mounting
                .All([.. stage.Rounds[^1].Lesson.Right.Select(thing => thing.Picture)], _ => FrameProps.Dish(Hue.Blue))
                .Select(plate => plate.Whole),
            ShelfTop,
            step: 2.45f,
            size: 1.9f
        );
        stage.Grows(stage.Standing(Pictures.Cake, new Vector2(-6.3f, ShelfTop), size: 2.3f), Sounds.SlideUp);
    }
}
