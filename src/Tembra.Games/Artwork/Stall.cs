/*
 * Draws a market stall and fills it with the things each round counts. StockedStall places the
 * stall and two boards, then has Stock set out a round's goods in rows from the counter upwards
 * and queue a hop for each. ShelfLevel gives boards and goods their common height.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Artwork;

/// <summary>A stall under a striped awning. Its pivot is on the ground, and its goods stand on its counter.</summary>
public static class Stall
{
    /// <summary>How high the counter is, in units.</summary>
    public const float Counter = 1.25f;

    private const int PerShelf = 5;
    private const float ShelfGap = 1.05f;
    private const float Ground = -1.3f;

    /// <summary>Shows each round's things on a stall's shelves, where they hop one by one for a right answer.</summary>
    public static SpriteRenderer[][] StockedStall(this Stage stage, Hue hue)
    {
        stage.OwnSubjects();
        stage.Prop(In(hue), new Vector2(0, Ground), order: -9);
        // Shelf 0 is the counter, which the stall's own picture includes, so only 1 and 2 need a
        // board. Places from 15 on would have none beneath them.
        foreach (var shelf in (int[])[1, 2])
            stage.Prop(stage.Furniture.Table(660, 18), new Vector2(0, ShelfLevel(shelf) - 0.1f), order: -8);
        // ToArray matters because Stock has side effects: it runs them now, once per place and in
        // counting order.
        return stage.Each(round =>
            Enumerable.Range(0, round.Lesson.Quantities[0].Count).Select(place => Stock(stage, round, place)).ToArray()
        );
    }

    public static Sprite In(Hue hue) =>
        Drawn.Sprite(
            $"{hue} stall",
            s =>
            {
                const float Stripe = 80;
                var (wood, cloth) = (new Ink(Palette.Wood), new Ink(hue.Color));
                s.Shadow(0, 0, 380);
                s.Flat(Box(-336, -370, 672, 280), new Ink(Palette.Paper));
                s.Bold(Box(328, -370, 18, 370, 4).Paired, wood.Dark(0.2f), 4);
                s.Bold(Box(-350, -92, 700, 92, 8), cloth.Light(0.35f), 8);
                s.Bold(Box(-364, -100, 728, 22, 8), wood, 4);
                for (var stripe = 0; stripe < 9; stripe++)
                {
                    // Nine stripes centred on zero run from -360 to 360, and the even ones take
                    // the cloth's colour, so both ends are coloured.
                    var left = (stripe - 4.5f) * Stripe;
                    s.Bold(
                        Box(left, -416, Stripe, 44) + Oval(left + Stripe / 2, -372, Stripe / 2, 22),
                        stripe % 2 == 0 ? cloth : Ink.White,
                        3
                    );
                }
            }
        );

    private static SpriteRenderer Stock(Stage stage, StagedRound round, int place)
    {
        // Place 7 is column 2 of shelf 1: x is (2 - 2) * 1.45 = 0, and the height is -1.3 + 1.25 +
        // 1.05 = 1.
        var feet = new Vector2((place % PerShelf - 2) * 1.45f, ShelfLevel(place / PerShelf));
        var thing = stage.Standing(round.Lesson.Quantities[0].Thing, feet, size: 0.88f, round.Group);
        // Steps queue up in order of place, so the hops and their sounds count from 1.
        round.Correct.Before.Play(thing, Motions.Hop).Sound(Sounds.Count(place + 1)).Wait(0.12);
        return thing.Picture();
    }

    private static float ShelfLevel(int shelf) => Ground + Counter + shelf * ShelfGap;
}
