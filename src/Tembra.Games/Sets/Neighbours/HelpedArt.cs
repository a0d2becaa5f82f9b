using Tembra.Art.Stories;

namespace Tembra.Games.Sets.Neighbours;

/// <summary>How those look whom the child has helped.</summary>
public static class HelpedArt
{
    // In pixels from the middle of the pictures in which they are.
    private static readonly Vector2 OnNose = new(0, -82);
    private static readonly Vector2 OnPaper = new(0, 48);
    private static readonly Vector2 OnKnee = new(-17, 102);
    private static readonly Vector2 InHand = new(40, 50);
    private static readonly Vector2 AtMouth = new(-24, 54);

    public static Sprite After(Round need)
    {
        var (help, before) = ((Thing)need.Right[0].Value, need.Shown[0]);
        return help == Pictures.Coat ? CloseUp(Setting.Ice, new Role(Pictures.Grandpa, Deed.Wears, help))
            : help == Pictures.Broom ? With(Actor.Man.In(Stance.Holds).WithPivot(0.5f, 0.5f), help, InHand, size: 190)
            : help == Pictures.Glasses
                ? With(
                    CloseUp(Setting.Playroom, new Role(Pictures.Grandma, Deed.Holds, Pictures.Book)),
                    help,
                    OnNose,
                    size: 84
                )
            : help == Pictures.Bottle ? With(before, help, AtMouth, size: 0.45f * before.PixelSize.X)
            : help == Pictures.Bandage ? With(before, help, OnKnee, size: 44)
            : help == Pictures.Crayon ? With(before, Pictures.Tulip, OnPaper, size: 40)
            : help == Pictures.WateringCan ? Pictures.Plant
            : help == Pictures.Towel ? Pictures.Dog
            : before;
    }

    private static Sprite CloseUp(Setting where, Role role)
    {
        const float Side = 240;
        const float Zoom = 1.6f;
        var picture = new Tableau(where, role).Picture;
        return Composed.Painted(
            $"{role} from close by",
            Side,
            Side,
            canvas =>
            {
                canvas.ClipRect(Composed.Around(0, 0, Side, Side));
                picture.Draw(canvas, Composed.Around(0, -0.1f * Zoom * Side, Zoom * Side, Zoom * Side));
            }
        );
    }

    private static Sprite With(Sprite picture, Thing thing, Vector2 at, float size) =>
        Composed.Painted(
            $"{picture.Name} with {thing}",
            picture.PixelSize.X,
            picture.PixelSize.Y,
            canvas =>
            {
                picture.Draw(canvas, Composed.Around(0, 0, picture.PixelSize.X, picture.PixelSize.Y));
                canvas.DrawFitted(thing, Composed.Around(at.X, at.Y, size, size));
            }
        );
}
