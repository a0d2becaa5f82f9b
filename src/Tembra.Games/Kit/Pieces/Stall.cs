using Tembra.Art.Sketching;

namespace Tembra.Games.Kit.Pieces;

/// <summary>A stall under a striped awning. Its pivot is on the ground, and its goods stand on its counter.</summary>
public static class Stall
{
    /// <summary>How high the counter is, in units.</summary>
    public const float Counter = 1.25f;

    private const int PerShelf = 5;
    private const float ShelfGap = 1;
    private const float Ground = -1.3f;

    /// <summary>Shows each round's things on a stall's shelves, where they hop one by one for a right answer.</summary>
    public static SpriteRenderer[][] StockedStall(this Stage stage, Hue hue)
    {
        stage.OwnSubjects();
        stage.Prop(In(hue), new Vector2(0, Ground), order: -9);
        foreach (var shelf in (int[])[1, 2])
            stage.Prop(stage.Furniture.Table(660, 18), new Vector2(0, ShelfLevel(shelf) - 0.1f), order: -8);
        return stage.Each(round =>
            Enumerable.Range(0, round.Lesson.Quantities[0].Count).Select(place => Stock(stage, round, place)).ToArray()
        );
    }

    public static Sprite In(Hue hue) =>
        Drawn.Sprite(
            $"{hue} stall",
            s => s.MarketStall(0, 0, 692, height: 416, new Ink(hue.Color), Counter * Screen.PixelsPerUnit)
        );

    private static SpriteRenderer Stock(Stage stage, StagedRound round, int place)
    {
        var feet = new Vector2((place % PerShelf - 2) * 1.45f, ShelfLevel(place / PerShelf));
        var thing = stage.Standing(round.Lesson.Quantities[0].Thing, feet, size: 0.8f, round.Group);
        round.Correct.Before.Play(thing, Motions.Hop).Sound(Sounds.Count(place + 1)).Wait(0.12);
        return thing.Picture();
    }

    private static float ShelfLevel(int shelf) => Ground + Counter + shelf * ShelfGap;
}
