/*
 * Draws the result of each act of help, picked by the round's right answer, from ready sprites or
 * by painting one picture over another. After pads that result to a common canvas, and Together
 * starts from After and shrinks only two of the cases. The offsets below count from the middle of
 * the canvas with y growing downwards, so a negative y lies above it.
 */
using Tembra.Art.Children;
using Tembra.Art.Stories;

namespace Tembra.Games.Sets.Neighbours;

/// <summary>How those look whom the child has helped.</summary>
public static class HelpedArt
{
    // In pixels from the middle of the pictures in which they are.
    private static readonly Vector2 OnNose = new(0, -42);
    private static readonly Vector2 OnPaper = new(0, 48);
    private static readonly Vector2 OnKnee = new(-17, 102);
    private static readonly Vector2 InHand = new(40, 50);

    /// <summary>In a picture as large as the one before, so that nobody grows by being helped.</summary>
    public static Sprite After(Round need)
    {
        // The first right answer must hold a Thing, or the cast throws.
        var (help, before) = ((Thing)need.Right[0].Value, need.Shown[0]);
        var helped = Helped(help, before);
        // Takes the larger width and the larger height separately: 200 by 300 and 240 by 260 give
        // 240 by 300. The picture is then fitted into its own size, so only the margin grows.
        var size = Vector2.Max(helped.PixelSize, before.PixelSize);
        return Composed.Painted(
            $"{helped.Name}, helped",
            size.X,
            size.Y,
            canvas => canvas.DrawFitted(helped, Composed.Around(0, 0, helped.PixelSize.X, helped.PixelSize.Y))
        );
    }

    /// <summary>As they stand side by side, where a dog and a plant are smaller than people.</summary>
    public static Sprite Together(Round need)
    {
        var (helped, help) = (After(need), (Thing)need.Right[0].Value);
        if (help != Pictures.Towel && help != Pictures.WateringCan)
            return helped;
        // At 0.7 of the height and moved down by 0.15 of it, the lower edge lands at 0.15 + 0.35 =
        // 0.5, the bottom of the canvas, so the smaller one still shares the ground line.
        var (width, height) = (helped.PixelSize.X, helped.PixelSize.Y);
        return Composed.Painted(
            $"{helped.Name}, beside people",
            width,
            height,
            canvas => canvas.DrawFitted(helped, Composed.Around(0, height * 0.15f, width * 0.7f, height * 0.7f))
        );
    }

    /// <summary>
    /// A thing without a case here leaves the earlier picture as it was. The crayon is the odd one:
    /// what gets painted is a tulip, on the picture shown before.
    /// </summary>
    private static Sprite Helped(Thing help, Sprite before) =>
        help == Pictures.Coat ? Clad.InCoat(Actor.Grandpa)
        : help == Pictures.Broom ? With(Holding(Actor.Man), help, InHand, size: 190)
        : help == Pictures.Glasses ? With(Helping.Reading(Actor.Grandma), help, OnNose, size: 108)
        : help == Pictures.Bottle ? BabyArt.Fed
        : help == Pictures.Bandage ? With(ChildPortrait.Whole(Playmates.Leo), help, OnKnee, size: 44)
        : help == Pictures.Crayon ? With(before, Pictures.Tulip, OnPaper, size: 40)
        : help == Pictures.WateringCan ? Greenery.WateredPlant
        : help == Pictures.Towel ? Pictures.Dog
        : before;

    private static Sprite Holding(Actor actor) => actor.In(Stance.Holds).WithPivot(0.5f, 0.5f);

    private static Sprite With(Sprite picture, Thing thing, Vector2 at, float size) =>
        Composed.Painted(
            $"{picture.Name} with {thing}",
            picture.PixelSize.X,
            picture.PixelSize.Y,
            canvas =>
            {
                // The picture goes first, since the thing has to lie on top of it.
                picture.Draw(canvas, Composed.Around(0, 0, picture.PixelSize.X, picture.PixelSize.Y));
                canvas.DrawFitted(thing, Composed.Around(at.X, at.Y, size, size));
            }
        );
}
