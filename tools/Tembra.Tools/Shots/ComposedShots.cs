/*
 * Collects sprites made by the art helpers and turns each into a picture shot. Some are written
 * out by hand, while holders, shapes and controls are taken from their collections, so additions
 * there appear without a change here. The position in the sequence becomes part of the shot's
 * name.
 */
using System.Reflection;
using Tembra.Art.Things;

namespace Tembra.Tools.Shots;

/// <summary>A sample of each kind of composed picture.</summary>
public sealed class ComposedShots() : ShotSource("composed")
{
    /// <summary>
    /// The index keeps names distinct and in order even where two labels are equal or empty.
    /// </summary>
    public override IEnumerable<Shot> Shots() =>
        Samples().Select((sprite, index) => PictureShots.Of($"{index:000} {Label(sprite)}", sprite, 170));

    /// <summary>
    /// Holders take a frog, "B" and "17" in turn. Public static fields of Controls must hold a
    /// Sprite, or the cast throws.
    /// </summary>
    private static IEnumerable<Sprite> Samples() =>
        [
            Cards.Letter('g'),
            Cards.Letter('Ñ', Hue.Green),
            Cards.Numeral(12, Hue.Orange),
            Cards.Word("happy", Hue.Pink),
            Cards.Picture(Groups.Of(Pictures.Duck, 5)),
            Cards.Labelled(Pictures.Zebra, "zebra", Hue.Purple),
            Cards.Back(),
            Lettering.Of("3 + 4"),
            .. Holders.All.Select(
                (holder, index) =>
                    index % 3 == 0 ? holder.With(Pictures.Frog) : holder.With(index % 3 == 1 ? "B" : "17")
            ),
            Groups.Of(Pictures.Apple, 3, roomFor: 9),
            Groups.Of(Pictures.Fish, 10),
            Groups.Rows(Pictures.Star, 7),
            Groups.Line(Pictures.Bear, Pictures.Bear.Sprite.Scaled(0.6f), Pictures.Cat.Sprite.Silhouette()),
            Groups.TenFrame(7),
            Groups.TenFrame(13, Pictures.Ladybug),
            Groups.Dice(5),
            Groups.Tally(8),
            Groups.Cubes(4, Hue.Green),
            Groups.Cubes(3, Hue.Red, lying: true),
            .. Shapes.Flat.Concat(Shapes.Solid).Select((shape, index) => shape.In(Hue.At(index))),
            Clocks.Analog(3),
            Clocks.Analog(7, 30),
            Clocks.Digital(12, 30),
            Props.Bin(Hue.Blue).With(Pictures.Carrot),
            Props.Frame(160, 160, Hue.Green),
            .. typeof(Controls)
                .GetFields(BindingFlags.Public | BindingFlags.Static)
                .Select(field => (Sprite)field.GetValue(null)!),
        ];

    /// <summary>
    /// Stops at the first character that is not a letter, digit or space, then keeps 14 at most:
    /// "ab-c" gives "ab".
    /// </summary>
    private static string Label(Sprite sprite) =>
        string.Concat(sprite.Name.TakeWhile(c => char.IsLetterOrDigit(c) || c == ' ').Take(14));
}
